import { Image } from '../engine';
import { overlays } from './overlays';

/** Covers the stage below the head bar, and what stands there: notices need not pass under that any more. */
export class Backdrop extends Image {
  protected override onEnter(): void {
    overlays.lowerNotices(this, 0);
  }

  protected override onLeave(): void {
    overlays.lowerNotices(this);
  }
}
