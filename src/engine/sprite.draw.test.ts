import { expect, test } from 'vitest';
import { Box } from './controls/boxes';
import { Sprite } from './sprite';

test('a container ends at the far edge of its visible children, and what is tied to it follows', () => {
  const stage = new Box();
  stage.width = 750;
  stage.height = 1334;
  const box = stage.addChild(new Box());
  box.centerX = 0;
  const child = box.addChild(new Sprite());
  child.width = 100;
  child.scaleX = 2;
  child.x = 10;
  expect(box.width).toBe(210);
  expect(box.x).toBe((750 - 210) / 2);
  child.visible = false;
  expect([box.width, box.x]).toEqual([0, 375]);
});

test('a destroyed node answers defaults and takes nothing', () => {
  const parent = new Sprite();
  const node = parent.addChild(new Sprite());
  node.x = 5;
  node.width = 50;
  node.destroy();
  node.x = 7;
  node.addChild(new Sprite());
  node.destroy();
  expect([node.x, node.width, node.childCount, node.parent, parent.childCount]).toEqual([0, 0, 0, undefined, 0]);
});

test('what outlives its screen is only taken off, with all that lies in it', () => {
  const screen = new Sprite();
  const host = screen.addChild(new Sprite());
  const kept = host.addChild(new Sprite());
  kept.outlives = true;
  const inside = kept.addChild(new Sprite());
  screen.destroy();
  expect([host.destroyed, kept.destroyed, inside.destroyed, kept.parent]).toEqual([true, false, false, undefined]);
  const next = new Sprite();
  expect(next.addChild(kept).parent).toBe(next);
  kept.destroy();
  expect([kept.destroyed, inside.destroyed]).toEqual([true, true]);
});
