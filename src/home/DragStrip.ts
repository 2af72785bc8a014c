import { GameConfig } from '../core';
import { frames, type Sprite, scrollBegan, stopTweens } from '../engine';
import { NewGuideManager } from '../ui/guide';

/** Distance in px below which a press counts as a tap. */
const THRESHOLD = 10;
/** A finger that rests for so many ms before its release starts no glide. */
const HOLD_MS = 100;

/**
 * A layer wider than the stage that the player drags sideways. The grabbed point stays under the finger. Dragging is
 * disabled while the guide points at a control.
 */
export class DragStrip {
  private isHeld = false;
  private isDragged = false;
  /** x of the press, and x that the layer has followed so far. */
  private mouseDownX = 0;
  private lastMoveX = 0;
  private lastStep = { length: 0, time: 0 };

  constructor(
    private readonly panel: Sprite,
    private readonly layer: Sprite,
  ) {}

  /** The last step, if the finger still moves; 0 at the ends of the layer. */
  get distanceX(): number {
    const { length, time } = this.lastStep;
    return this.isDragged && frames.time - time < HOLD_MS ? length : 0;
  }

  /** The nearest position at which the layer covers the stage. */
  clamp(x: number): number {
    return Math.min(0, Math.max(GameConfig.STAGE_WIDTH - this.layer.width, x));
  }

  /** Returns whether a drag can begin. */
  press(): boolean {
    this.isDragged = false;
    this.isHeld = !this.isFixed;
    this.mouseDownX = this.panel.pointer().x;
    return this.isHeld;
  }

  /** Follows the finger, and stops a running animation of the layer. */
  move(): void {
    if (!this.isHeld || this.isFixed) return;
    const fingerX = this.panel.pointer().x;
    if (!this.isDragged && !this.begin(fingerX - this.mouseDownX)) return;
    const x = this.clamp(this.layer.x + fingerX - this.lastMoveX);
    const length = x - this.layer.x;
    this.lastStep = { length, time: frames.time };
    if (length === 0) return;
    stopTweens(this.layer);
    this.layer.x = x;
    this.lastMoveX += length;
  }

  /** Ends the drag, wherever the finger is. Returns whether the layer was held. */
  release(): boolean {
    const wasHeld = this.isHeld && !this.isFixed;
    this.isHeld = false;
    return wasHeld;
  }

  private begin(distance: number): boolean {
    if (Math.abs(distance) < THRESHOLD) return false;
    this.isDragged = true;
    this.lastMoveX = this.mouseDownX + Math.sign(distance) * THRESHOLD;
    scrollBegan();
    return true;
  }

  private get isFixed(): boolean {
    return NewGuideManager.ins.isBtnGuiding;
  }
}
