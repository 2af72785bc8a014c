import { GameConfig } from '../../core';
import { frames, type Sprite, scrollBegan, stopTweens } from '../../engine';
import { NewGuideManager } from '../../ui/guide';

/** A finger that goes less far taps, and the painting stays still. */
const THRESHOLD = 10;
/** A finger that rests so long before it is lifted throws nothing. */
const PAUSE = 100;

/**
 * A painting wider than the stage that the player drags sideways: the point that was grabbed stays under the finger.
 * While the guide points at something on it, it stays where it is.
 */
export class DragStrip {
  private isHeld = false;
  private isDragged = false;
  /** The finger's places on the panel: at the press, and where it has taken the painting. */
  private mouseDownX = 0;
  private lastMoveX = 0;
  private lastStep = { length: 0, time: 0 };

  constructor(
    private readonly panel: Sprite,
    private readonly strip: Sprite,
  ) {}

  /** The last step of a finger that still moves; 0 where the painting ends. */
  get distanceX(): number {
    const { length, time } = this.lastStep;
    return this.isDragged && frames.time - time < PAUSE ? length : 0;
  }

  /** The nearest place where the painting still fills the stage. */
  clamp(x: number): number {
    return Math.min(0, Math.max(GameConfig.STAGE_WIDTH - this.strip.width, x));
  }

  /** Answers whether the painting is now in the player's hand. */
  press(): boolean {
    this.isDragged = false;
    this.isHeld = !this.isFixed;
    this.mouseDownX = this.panel.pointer().x;
    return this.isHeld;
  }

  /** Takes the painting along, also out of a motion that it is in. */
  move(): void {
    if (!this.isHeld || this.isFixed) return;
    const finger = this.panel.pointer().x;
    if (!this.isDragged && !this.begin(finger - this.mouseDownX)) return;
    const x = this.clamp(this.strip.x + finger - this.lastMoveX);
    const length = x - this.strip.x;
    this.lastStep = { length, time: frames.time };
    if (length === 0) return;
    stopTweens(this.strip);
    this.strip.x = x;
    this.lastMoveX += length;
  }

  /** Ends the drag, wherever the finger is. Answers whether the painting was in the player's hand. */
  release(): boolean {
    const wasHeld = this.isHeld && !this.isFixed;
    this.isHeld = false;
    return wasHeld;
  }

  private begin(way: number): boolean {
    if (Math.abs(way) < THRESHOLD) return false;
    this.isDragged = true;
    this.lastMoveX = this.mouseDownX + Math.sign(way) * THRESHOLD;
    scrollBegan();
    return true;
  }

  private get isFixed(): boolean {
    return NewGuideManager.ins.isBtnGuiding;
  }
}
