/*
 * Checks the moment of the callback by its effect: the logo is served as a plain red picture, and
 * the middle of the canvas must already be red when `shown` runs.
 */
import { expect, test } from 'vitest';
import { stage } from '../engine';
import { pixelOf, serveFiles, testPicture } from '../engine/testFiles';
import { hideLogo, showLogo } from './logo';

test('the logo calls back when it is drawn, not when it is loaded', async () => {
  await stage.start();
  serveFiles({ 'res/outside/logo/bg.png': testPicture(750, 1334, '#ff0000') });
  const { canvas } = stage;
  const colour = await new Promise((shown) => {
    showLogo(() => shown(pixelOf(canvas, canvas.width / 2, canvas.height / 2)));
  });
  expect(colour).toBe('255,0,0');
  hideLogo();
});
