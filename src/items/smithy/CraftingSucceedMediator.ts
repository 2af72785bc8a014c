/*
 * Presents a crafted piece in stages: a first light effect, then a second one while the icon and
 * title appear, then the attribute lines, the turning shine and the confirm button. The lines are
 * filled and stacked before the first effect, so the later stages just move them sideways. The
 * button stays hidden until the last stage, so the `done` callback can't run earlier.
 */
import { BagItemType, SoundsManager } from '../../core';
import type { Label, Sprite } from '../../engine';
import { type EquipVo, pages } from '../../state';
import { Screen } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { type Attribute, amountOf, attributeName } from '../attributes';
import { setOf } from '../sets';
import { CraftingSucceedUI, LEFT } from './CraftingSucceedUI';

const TITLE_Y = 205;
const LINES_Y = 750;
/**
 * Height of one line; BLOCK is the additional space after a block.
 */
const LINE = 34;
const BLOCK = 14;
/** Margin of the dark band around the lines. */
const MARGIN = 14;
/** Positions of the confirm button: without and with extra attributes. */
const BUTTON_Y = { plain: 1005, withExtras: 1080 } as const;

/** Presents a new piece of equipment, with two light effects. */
export class CraftingSucceedMediator extends Screen<CraftingSucceedUI> {
  protected override readonly page = pages.MEDIATOR_FORGE_SUCCEED;
  /** Lines in the order in which they slide in. */
  private lines: Sprite[] = [];

  constructor(
    private readonly piece: EquipVo,
    private readonly done: () => unknown,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new CraftingSucceedUI());
    const { piece } = this;
    this.tap(view.btn_Sure, this.onBtnSure);
    view.view_GoodIcon.setData(BagItemType.EQUIP, { id: piece.configId });
    this.stackLines();
    // With four extras the band ends at 1064, just above the lower button position of 1080.
    view.btn_Sure.y = piece.attList.length > 0 ? BUTTON_Y.withExtras : BUTTON_Y.plain;
    SoundsManager.ins.playEffect('equipment_strengthen_success');
    this.playLight('craftSucceedPre', this.ContinueFrame);
  }

  private playLight(name: string, next: () => unknown): void {
    new FrameAnimation(this.view.spr_ani).playAni(name, false, this, this.whileOpen(next));
  }

  /** Stacks the visible blocks of lines without gaps. */
  private stackLines(): void {
    const { view, piece } = this;
    const rows = [view.AddPro_0, view.AddPro_1, view.AddPro_2, view.AddPro_3];
    const types = [view.AddProType_0, view.AddProType_1, view.AddProType_2, view.AddProType_3];
    const amounts = [view.AddProVal_0, view.AddProVal_1, view.AddProVal_2, view.AddProVal_3];
    // The view has four rows, so further extras are not shown. Rows without an extra keep their
    // hidden start position.
    const extras = piece.attList.slice(0, rows.length);
    const extraRows = rows.slice(0, extras.length);
    if (piece.att) showAttribute(view.lab_baseProType, view.lab_baseProValue, piece.att);
    for (const [i, extra] of extras.entries()) showAttribute(types[i], amounts[i], extra);
    view.lab_AddPro.visible = extras.length > 0;
    view.lab_SuitName.text = setOf(piece.getEquipConfig())?.name;
    const blocks = [[view.lab_basePro, view.spr_baseProVal], [view.lab_AddPro, ...extraRows], [view.lab_SuitName]];
    this.lines = blocks.flat();
    let y = LINES_Y;
    // A block counts as hidden when its first line, the caption, is hidden; it then takes no
    // space. Without extras the base lines are at 750 and 784, and the set name moves up to 750 +
    // 2 * 34 + 14 = 832.
    for (const block of blocks.filter(([first]) => first?.visible)) {
      for (const [i, line] of block.entries()) line.y = y + i * LINE;
      y += block.length * LINE + BLOCK;
    }
    // y already includes the space after the last block, so BLOCK is taken off again. In the case
    // without extras y ends at 880, which gives a band from 736 with a height of 880 - 14 + 28 -
    // 750 = 144.
    Object.assign(view.img_Band, { y: LINES_Y - MARGIN, height: y - BLOCK + 2 * MARGIN - LINES_Y });
  }

  private ContinueFrame(): void {
    const { view } = this;
    this.playLight('craftSucceed', this.showLastFrame);
    this.move(view.view_GoodIcon, { alpha: 1 }, 500);
    // The title starts at 1500, below the stage, and bounces up.
    this.move(view.img_Title, { y: TITLE_Y }, 800, { ease: 'bounceOut' });
  }

  private showLastFrame(): void {
    const { view } = this;
    view.img_tx.visible = true;
    this.turnLight();
    this.move(view.img_Band, { alpha: 0.8 }, 300);
    // Lines follow one another every 400 ms, the duration of one move, so each starts as the
    // previous one settles.
    for (const [i, line] of this.lines.entries())
      this.move(line, { x: LEFT, alpha: 1 }, 400, { ease: 'expoOut', delay: 100 + i * 400 });
    view.btn_Sure.visible = true;
    this.guideStepDone();
  }

  private turnLight(): void {
    const { img_tx } = this.view;
    // Back to 0 before each turn; otherwise the next tween would start at its own target of -360
    // and stand still.
    img_tx.rotation = 0;
    this.move(img_tx, { rotation: -360 }, 8000, { done: this.turnLight });
  }

  private onBtnSure(): void {
    // The screen is closed before the caller hears of it. This is the second guide step reported
    // here; the first comes when the button appears.
    this.dispose();
    this.done();
    this.guideStepDone();
  }
}

function showAttribute(type: Label | undefined, amount: Label | undefined, attribute: Attribute): void {
  // Lookups by index may be undefined for the type checker, so the check is made once here.
  if (!type || !amount) return;
  type.text = `${attributeName(attribute.type)}+`;
  amount.text = amountOf(attribute, Math.round);
  // Read after the text is set, because the width depends on it.
  amount.x = type.textWidth;
}
