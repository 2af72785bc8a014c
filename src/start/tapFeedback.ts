import { SoundEffectType, SoundsManager } from '../core';
import { Button, type StagePointerEvent, stage, tween } from '../engine';

const GROWTH = 0.2;
const GROWS = 80;
const SHRINKS = 120;
const LOCKED_FOR = 500;

const owner = {};

/** The pivot as a distance from the left or top edge, unscaled. */
const pivot = (size: number, anchor: number | undefined, offset: number): number =>
  anchor === undefined ? offset : anchor * size;

/** A button's growth about its centre by a share of its own scale. Where others move the button meanwhile, both count. */
class Growth {
  private reached = 0;
  private readonly whole: { scaleX: number; scaleY: number; x: number; y: number };

  constructor(private readonly button: Button) {
    const { width, height, scaleX, scaleY } = button;
    this.whole = {
      scaleX: scaleX * GROWTH,
      scaleY: scaleY * GROWTH,
      x: (pivot(width, button.anchorX, button.pivotX) - width / 2) * scaleX * GROWTH,
      y: (pivot(height, button.anchorY, button.pivotY) - height / 2) * scaleY * GROWTH,
    };
  }

  get share(): number {
    return this.reached;
  }
  set share(share: number) {
    const { button, whole } = this;
    const step = share - this.reached;
    this.reached = share;
    if (button.destroyed) return;
    button.scaleX += whole.scaleX * step;
    button.scaleY += whole.scaleY * step;
    button.x += whole.x * step;
    button.y += whole.y * step;
  }
}

function answerTap(button: Button): void {
  SoundsManager.ins.playerSoundByEnum(button.name === 'btnClose' ? SoundEffectType.CLOSE : SoundEffectType.CLICK, 1);
  button.lockTaps(LOCKED_FOR);
  const growth = new Growth(button);
  tween(growth, { share: 1 }, GROWS, { ease: 'expoOut', done: () => tween(growth, { share: 0 }, SHRINKS) });
}

/** Every button on the stage answers a tap with a sound and a short growth; every tap shows where it fell. */
export function feelTaps(showTap: () => void): void {
  stage.on('click', owner, ({ target }: StagePointerEvent) => {
    if (target instanceof Button) answerTap(target);
    showTap();
  });
}
