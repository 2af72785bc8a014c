/*
 * Runs a fixed smelting animation without changing any player data. A tap on the button resets the
 * scene and sends six flames to the furnace mouth; the last one starts the melting animation,
 * whose 'end' event lets the gain float up and the total change.
 */
import { MusicBGType, SoundsManager } from '../../core';
import { stopTweens } from '../../engine';
import { Screen } from '../../ui';
import { PIECES, SmeltViewUI } from './SmeltViewUI';

/**
 * Measured inside smeltPanel, which sits at 55, 380: on the page this is 373, 688, right by the
 * melting animation.
 */
const MOUTH = { x: 318, y: 308 } as const;
const GAIN = { y: 920, end: 101 } as const;
/** Fixed amounts: this preview does not smelt anything yet. */
const [BEFORE, AFTER] = ['2000', '3350'];

/** A preview of smelting: pieces fly into the furnace, and its amount rises. */
export class EquipSmeltMediator extends Screen<SmeltViewUI> {
  protected initView(): void {
    const view = this.show(new SmeltViewUI());
    this.tap(view.btnSmelt, this.smelt);
    this.tap(view.btnClose, this.dispose);
    this.listenTo(view.ainrong, 'end', this.onMolten);
  }

  protected override closing(): void {
    SoundsManager.ins.playerMusicByEnum(MusicBGType.WORLD_MAP);
  }

  /** Another tap restarts the animation. */
  private smelt(): void {
    const { view } = this;
    const { ani1, ani2, ani3, ani4, ani5, ani6, ainrong, smeltNum, displyLable } = view;
    // Everything from an earlier run is stopped and hidden first, or its tweens would finish in
    // the middle of the new run.
    for (const part of [ani1, ani2, ani3, ani4, ani5, ani6, smeltNum]) stopTweens(part);
    ainrong.stop();
    ainrong.visible = false;
    smeltNum.visible = false;
    displyLable.text = BEFORE;
    for (const [i, flame] of [ani1, ani2, ani3, ani4, ani5, ani6].entries()) {
      const [x = 0, y = 0] = PIECES[i] ?? [];
      Object.assign(flame, { x, y, visible: true });
      const done = () => {
        flame.visible = false;
        // The six flights take the same 500 ms, so letting one flame trigger the melting starts it
        // once, when the others arrive too.
        if (flame === ani6) this.melt();
      };
      this.move(flame, MOUTH, 500, { done });
    }
  }

  private melt(): void {
    this.view.ainrong.visible = true;
    this.view.ainrong.play();
  }

  private onMolten(): void {
    const { ainrong, smeltNum, displyLable } = this.view;
    ainrong.visible = false;
    Object.assign(smeltNum, { visible: true, alpha: 1, y: GAIN.y });
    const done = () => {
      smeltNum.visible = false;
      displyLable.text = AFTER;
    };
    this.move(smeltNum, { y: GAIN.end, alpha: 0 }, 1000, { done });
  }
}
