import { GameConfig, MusicBGType, SoundsManager } from '../../core';
import { stage, stopTweens } from '../../engine';
import { Screen } from '../../ui';
import { FarmViewUI } from './FarmViewUI';

/** Seeds in the tray; all are of one kind. */
const SEEDS = 3;
/** How far the field glides on when it is let go. */
const GLIDE = 50;

/** A field to look at. */
export class FarmMediator extends Screen<FarmViewUI> {
  private isHeld = false;
  /** The grabbed point, in the field's own coordinates. */
  private lastMoveX = 0;
  /** The last step of the finger. A mere tap lets the field glide on the same way. */
  private distanceX = 0;

  protected override assets(): readonly string[] {
    return [
      'unpack/farm/bg.png',
      'unpack/farm/bgzhongzhi.png',
      'unpack/farm/caijimap.png',
      'unpack/farm/huawen.png',
      'res/atlas/farm.atlas',
    ];
  }

  protected initView(): void {
    const view = this.show(new FarmViewUI());
    this.closeWith(view.btnClose);
    view.zhongzhiList.array = Array(SEEDS).fill({});
    this.listenTo(view.panlePlant, 'press', this.onPress);
    this.listenTo(stage, 'move', this.onMouseMove);
    this.listenTo(stage, 'release', this.onRelease);
  }

  protected override closing(): void {
    SoundsManager.ins.playerMusicByEnum(MusicBGType.WORLD_MAP);
  }

  private onPress(): void {
    const { panlePlant } = this.view;
    stopTweens(panlePlant);
    this.isHeld = true;
    this.lastMoveX = panlePlant.pointer().x;
  }

  /** The grabbed point stays under the finger; at its ends the field stops. */
  private onMouseMove(): void {
    if (!this.isHeld) return;
    const { panlePlant } = this.view;
    const way = panlePlant.pointer().x - this.lastMoveX;
    this.distanceX = this.isInside(panlePlant.x + way) ? way : 0;
    panlePlant.x += this.distanceX;
  }

  private onRelease(): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    const { panlePlant } = this.view;
    const x = panlePlant.x + GLIDE * Math.sign(this.distanceX);
    if (this.distanceX !== 0 && x !== 0 && this.isInside(x)) this.move(panlePlant, { x }, 200, { ease: 'backOut' });
  }

  private isInside(x: number): boolean {
    return x <= 0 && x >= GameConfig.STAGE_WIDTH - this.view.panlePlant.width;
  }
}
