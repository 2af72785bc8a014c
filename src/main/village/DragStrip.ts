import { GameConfig } from '../../core';
import { type Sprite, stopTweens } from '../../engine';
import { NewGuideManager } from '../../ui/guide';

/**
 * A painting wider than the stage that the player drags sideways: the point that was grabbed stays under the finger.
 * While the guide points at something on it, it stays where it is.
 */
export class DragStrip {
  /** The last step of the finger; 0 where the painting ends. */
  distanceX = 0;
  /** The finger's places on the panel: at the last press, at the last step that moved the painting, at the last release. */
  private mouseDownX = 0;
  private lastMoveX = 0;
  private mouseUpX = 0;
  private isHeld = false;

  constructor(
    private readonly panel: Sprite,
    private readonly strip: Sprite,
  ) {}

  /** How far the finger went between press and release. */
  get travel(): number {
    return Math.abs(this.mouseDownX - this.mouseUpX);
  }

  /** Whether the click after a release is meant for what lies under it. */
  get isTap(): boolean {
    return this.travel === 0 || this.isFixed;
  }

  /** Whether the painting still fills the stage there. */
  reaches(x: number): boolean {
    return x <= 0 && x >= GameConfig.STAGE_WIDTH - this.strip.width;
  }

  /** Answers whether the painting is now in the player's hand. */
  press(): boolean {
    if (this.isFixed) return false;
    this.isHeld = true;
    this.mouseDownX = this.panel.pointer().x;
    this.lastMoveX = this.mouseDownX;
    return true;
  }

  /** Takes the painting along, also out of a motion that it is in. */
  move(): void {
    if (!this.isHeld || this.isFixed) return;
    const finger = this.panel.pointer().x;
    const step = finger - this.lastMoveX;
    const x = this.strip.x + step;
    this.distanceX = this.reaches(x) ? step : 0;
    if (this.distanceX === 0) return;
    stopTweens(this.strip);
    this.strip.x = x;
    this.lastMoveX = finger;
  }

  /** Ends the drag, wherever the finger is. Answers whether there was one. */
  release(): boolean {
    const wasHeld = this.isHeld && !this.isFixed;
    this.isHeld = false;
    if (wasHeld) this.mouseUpX = this.panel.pointer().x;
    return wasHeld;
  }

  private get isFixed(): boolean {
    return NewGuideManager.ins.isBtnGuiding;
  }
}
