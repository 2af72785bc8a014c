import { SoundEffectType, SoundsManager } from '../core';
import { Button, type StagePointerEvent, stage, tween } from '../engine';

const GROWTH = 0.2;
const GROW_MS = 80;
const SHRINK_MS = 120;
const LOCK_MS = 500;

const owner = {};

/** Distance of the pivot from the left or top edge, unscaled. */
const pivot = (size: number, anchor: number | undefined, offset: number): number =>
  anchor === undefined ? offset : anchor * size;

/**
 * Scales a button up about its centre, relative to its own scale. Other animations of the button can run at the same
 * time.
 */
class Growth {
  private current = 0;
  private readonly full: { scaleX: number; scaleY: number; x: number; y: number };

  constructor(private readonly button: Button) {
    const { width, height, scaleX, scaleY } = button;
    this.full = {
      scaleX: scaleX * GROWTH,
      scaleY: scaleY * GROWTH,
      x: (pivot(width, button.anchorX, button.pivotX) - width / 2) * scaleX * GROWTH,
      y: (pivot(height, button.anchorY, button.pivotY) - height / 2) * scaleY * GROWTH,
    };
  }

  get progress(): number {
    return this.current;
  }
  set progress(progress: number) {
    const { button, full } = this;
    const step = progress - this.current;
    this.current = progress;
    if (button.destroyed) return;
    button.scaleX += full.scaleX * step;
    button.scaleY += full.scaleY * step;
    button.x += full.x * step;
    button.y += full.y * step;
  }
}

function answerTap(button: Button): void {
  SoundsManager.ins.playerSoundByEnum(button.name === 'btnClose' ? SoundEffectType.CLOSE : SoundEffectType.CLICK, 1);
  button.lockTaps(LOCK_MS);
  const growth = new Growth(button);
  tween(growth, { progress: 1 }, GROW_MS, { ease: 'expoOut', done: () => tween(growth, { progress: 0 }, SHRINK_MS) });
}

/** Adds a sound and a short animation to taps on buttons, and an effect at the pointer to all taps. */
export function addTapFeedback(showTap: () => void): void {
  stage.on('click', owner, ({ target }: StagePointerEvent) => {
    if (target instanceof Button) answerTap(target);
    showTap();
  });
}
