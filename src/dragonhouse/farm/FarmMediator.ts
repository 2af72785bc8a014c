import { GameConfig, MusicBGType, SoundsManager } from '../../core';
import { stage, stopTweens } from '../../engine';
import { Screen } from '../../ui';
import { FarmViewUI } from './FarmViewUI';

/** Seeds in the tray, all of one kind. */
const SEEDS = 3;
/** Distance that the field keeps moving after its release. */
const GLIDE = 50;

/** A scrollable field without further functions. */
export class FarmMediator extends Screen<FarmViewUI> {
  private isHeld = false;
  /** The grabbed point, in the field's own coordinates. */
  private lastMoveX = 0;
  /**
   * Last movement of the finger. It is kept after the release, so a mere tap moves the field on in the same direction.
   */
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

  /** Keeps the grabbed point under the finger, within the ends of the field. */
  private onMouseMove(): void {
    if (!this.isHeld) return;
    const { panlePlant } = this.view;
    const offset = panlePlant.pointer().x - this.lastMoveX;
    this.distanceX = this.isInside(panlePlant.x + offset) ? offset : 0;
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
