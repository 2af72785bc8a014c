/*
 * Changes three settings, then closes and reopens the window to see that they were kept.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../game.ts';

const game = await Game.shared();
const { site } = game;

beforeEach(() => game.comeBack('listener'));

const shown = () =>
  Promise.all([
    site.read('voice_Progress', 'width'),
    site.read('music_Move', 'visible'),
    site.read('PK_Move', 'visible'),
  ]);

test('settings are kept; a tap on the text beside a tick switches it', async () => {
  await game.tap('btn_Setting');
  await game.sees('btn_PK');
  const before = await shown();
  for (const control of ['voice_reduce', 'btn_Music']) await game.tap(control);
  await game.tapWords('自动拒绝陌生人PK');
  const after = await shown();
  // Collects the values that stayed the same. An empty list means that all three controls took
  // effect, whatever their settings were at the start.
  expect(after.filter((one, i) => one === before[i])).toEqual([]);
  await game.tap('btn_Close');
  await game.misses('btn_PK');
  await game.tap('btn_Setting');
  await game.sees('btn_PK');
  expect(await shown()).toEqual(after);
  expect(site.faults).toEqual([]);
});
