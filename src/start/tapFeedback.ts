import { SoundEffectType, SoundsManager } from '../core';
import { Button, type PointerNews, type Sprite, stage, timers } from '../engine';

const GROWTH = 0.2;
const GROWN_FOR = 200;
const LOCKED_FOR = 500;

const owner = {};

/** The pivot as a distance from the left or top edge, unscaled. */
const pivot = (size: number, anchor: number | undefined, offset: number): number =>
  anchor === undefined ? offset : anchor * size;

/** Grows a button about its centre by a share of its own scale; the negative share takes it back. */
function grow(button: Sprite, by: { x: number; y: number; scaleX: number; scaleY: number }, sign: 1 | -1): void {
  if (button.destroyed) return;
  button.scaleX += by.scaleX * sign;
  button.scaleY += by.scaleY * sign;
  button.x -= by.x * sign;
  button.y -= by.y * sign;
}

function answerTap(button: Button): void {
  const { width, height, scaleX, scaleY } = button;
  const by = {
    scaleX: scaleX * GROWTH,
    scaleY: scaleY * GROWTH,
    x: (width / 2 - pivot(width, button.anchorX, button.pivotX)) * scaleX * GROWTH,
    y: (height / 2 - pivot(height, button.anchorY, button.pivotY)) * scaleY * GROWTH,
  };
  SoundsManager.ins.playerSoundByEnum(button.name === 'btnClose' ? SoundEffectType.CLOSE : SoundEffectType.CLICK, 1);
  button.lockTaps(LOCKED_FOR);
  grow(button, by, 1);
  timers.once(GROWN_FOR, owner, grow, [button, by, -1], { apart: true });
}

/** Every button on the stage answers a tap with a sound and a short growth; every tap shows where it fell. */
export function feelTaps(showTap: () => void): void {
  stage.on('click', owner, ({ target }: PointerNews) => {
    if (target instanceof Button) answerTap(target);
    showTap();
  });
}
