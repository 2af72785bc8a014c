/*
 * Plays a flash over the result of a strengthened piece, then slides the old and new values in
 * from the left and closes by itself. The texts must be filled before anything moves, because the
 * final positions are measured from the rendered text widths. The end of the flash starts slideIn,
 * which schedules onSlideEnd, which schedules the closing. A tap shares the aniIsEnd flag with
 * this chain: before the end it jumps to the final picture, afterwards it closes the screen.
 */
import { SoundsManager } from '../../core';
import { type Sprite, stopTweens } from '../../engine';
import { type EquipVo, pages } from '../../state';
import { Screen, TipsManager } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { type Attribute, amountOf, attributeName } from '../attributes';
import { IntensifySucceedUI } from './IntensifySucceedUI';

/**
 * Left edge of the settled lines; the arrow and the new value are measured onward from here.
 */
const LEFT = 215;
/**
 * Space on both sides of the arrow.
 */
const GAP = 50;
/** Distance that the lines slide in. */
const SLIDE_DISTANCE = 515;
/** Width of the text outline, which would cover the preceding character. */
const OUTLINE = 7;
/**
 * Heights of the dark band, which starts at y 513 in the layout. 115 reaches down to 628, just
 * past the values; 260 reaches 773 and so covers the extra attribute's box, which begins at 634.
 */
const BAND = { plain: 115, withExtra: 260 } as const;
const CLOSE_DELAY = 3000;

/**
 * Keeps the decimal even for whole numbers, so 3 becomes "3.0".
 */
const tenths = (percent: number): string => percent.toFixed(1);

/** Shows a successful attempt: a flash, then the new attributes. A tap skips the animation. */
export class IntensifySucceedMediator extends Screen<IntensifySucceedUI> {
  protected override readonly page = pages.MEDIATOR_EQUIP_INTENSIFY_SUCCEED;
  private animation: FrameAnimation | undefined;
  /**
   * True once the lines stand in their final places, by themselves or after a tap; from then on a
   * tap closes the screen.
   */
  private aniIsEnd = false;

  constructor(
    /** The piece with its new level. */
    private readonly piece: EquipVo,
    /** An extra attribute from this level. */
    private readonly extra: Attribute | undefined,
    /** Called when the flash has ended or was skipped. */
    private readonly setAniEnd: () => unknown,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new IntensifySucceedUI());
    this.closeBeside(this.onTap);
    this.fillTexts();
    TipsManager.ins.avoidArea(view.img_ProMask);
    SoundsManager.ins.playEffect('equipment_strengthen_success');
    this.animation = new FrameAnimation(view.spr_ani);
    this.animation.playAni('IntensifySuc', false, this, this.whileOpen(this.slideIn));
  }

  protected override closing(): void {
    TipsManager.ins.avoidArea();
  }

  private fillTexts(): void {
    const { view, piece, extra } = this;
    const type = piece.att?.type ?? 0;
    // Percentages keep the text from amountOf. Flat amounts above level 0 are formatted again with
    // one decimal, so small gains between levels stay visible.
    const bonus = (level: number) => {
      const value = piece.bonusAt(level);
      const text = amountOf({ type, value }, tenths);
      return level > 0 && !text.endsWith('%') ? tenths(value) : text;
    };
    view.lab_curProType.text = `${attributeName(type)}+`;
    view.lab_nextProType.text = `${attributeName(type)}+`;
    // The piece already has its new level, so the old value is one level below; after the first
    // success that is level 0.
    view.lab_curProVal.text = bonus(piece.addLv - 1);
    view.lab_nextProVal.text = bonus(piece.addLv);
    view.spr_AddProperty.visible = extra !== undefined;
    if (extra) view.lab_AddProDes.text = `${attributeName(extra.type)}增加${amountOf(extra, tenths)}`;
    view.img_ProMask.height = extra ? BAND.withExtra : BAND.plain;
  }

  /** Final positions of the lines, and the delays before they move. */
  private get finalPositions(): readonly (readonly [part: Sprite, x: number, delay: number])[] {
    // With a type text 80 wide and an old value 40 wide, the value starts at 215 + 80 + 7 = 302,
    // the arrow at 302 + 40 + 50 = 392 and the next type at 392 + 52 + 50 = 494.
    const { view } = this;
    const now = LEFT + view.lab_curProType.textWidth + OUTLINE;
    const arrow = now + view.lab_curProVal.textWidth + GAP;
    const next = arrow + view.img_ToArrow.width + GAP;
    return [
      [view.lab_basePro, LEFT, 0],
      [view.lab_nextProType, next, 300],
      [view.lab_nextProVal, next + view.lab_nextProType.textWidth + OUTLINE, 300],
      [view.img_ToArrow, arrow, 400],
      [view.lab_curProType, LEFT, 500],
      [view.lab_curProVal, now, 500],
      [view.spr_AddProperty, LEFT, 800],
    ];
  }

  private slideIn(): void {
    this.setAniEnd();
    this.view.img_ProMask.visible = true;
    for (const [part, x, delay] of this.finalPositions) {
      // Lines at 215 start at -300, off the stage, but parts further right may start on it; the
      // zero alpha from the layout hides those until they move.
      part.x = x - SLIDE_DISTANCE;
      this.move(part, { x, alpha: 1 }, 300, { ease: 'expoOut', delay });
    }
    // The last line waits 800 ms and moves for 300 ms, so 1100 ms is when everything stands still.
    // Change this along with the delays.
    this.after(1100, this.onSlideEnd);
  }

  private onSlideEnd(): void {
    this.aniIsEnd = true;
    this.after(CLOSE_DELAY, this.dispose);
  }

  private onTap(): void {
    if (this.aniIsEnd) {
      // A flash that was skipped has not reported through slideIn, so it is reported here. After a
      // full flash this is a second call, which the callback has to tolerate.
      this.setAniEnd();
      this.dispose();
      return;
    }
    this.animation?.dispose();
    this.view.img_ProMask.visible = true;
    for (const [part, x] of this.finalPositions) {
      // A tween still running or waiting would move the part again after it has been placed.
      stopTweens(part);
      Object.assign(part, { x, alpha: 1 });
    }
    this.aniIsEnd = true;
  }
}
