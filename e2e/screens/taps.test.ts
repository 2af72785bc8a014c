/*
 * Measures how long a freshly opened button refuses taps while the page runs slowly. A first
 * opening only tells where the button lies. In each round `watch` then installs its listeners
 * while the screen is closed, clicks go to that place before and after the screen opens, and the
 * page collects the delays in the global `counted`. The test polls this list from outside and
 * judges its first entry.
 */
import { beforeAll, expect, test } from 'vitest';
import { give, goodsOf } from '../../server/rules/rewards.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { LV, GOLD, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

beforeAll(() => {
  const grown = { [LV]: 20, [GOLD]: 20_000, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10020 };
  return game.comeBack('hasty', grown, (player) => give(player, goodsOf('401041001,90')));
});

/** Records the time between the first picture of a control and each tap it accepts. */
const watch = (control: string) =>
  site.page.evaluate(`import('/src/engine/index.ts').then(({ stage, frames }) => {
    const find = (node) => node.${control} ?? node.children.reduce((found, child) => found ?? find(child), undefined);
    const owner = {};
    let seen;
    globalThis.counted = [];
    const look = () => {
      if (!find(stage)) return;
      frames.remove('lists', look);
      stage.afterRender(() => (seen = performance.now()));
    };
    frames.add('lists', look);
    stage.on('click', owner, ({ target }) => {
      if (target && target === find(stage)) counted.push(seen === undefined ? -1 : performance.now() - seen);
    });
  })`);

test('on a slow page a control ignores all taps until it has been visible for a moment', async () => {
  await site.openScreen('AltarMediator');
  await game.reaches('btn_Up');
  const [x, y] = await site.middle('btn_Up');
  const device = await site.page.context().newCDPSession(site.page);
  // The delays are in real milliseconds, so the game has to run at real speed here, not at the 4
  // of other tests.
  await site.hurry(1);
  // Two pauses are shorter than the 290 ms limit and one is longer, so both quick and slow tapping
  // are covered.
  for (const pause of [40, 130, 320]) {
    await site.closeScreen();
    await site.rest(1500);
    await watch('btn_Up');
    await device.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await site.page.mouse.click(x, y);
    await site.openScreen('AltarMediator');
    const counted = () => site.page.evaluate('counted') as Promise<number[]>;
    // Ends with the first accepted tap, or after 20 seconds. If none was accepted, the first entry
    // is undefined and the expectation fails. It also fails on -1, which stands for a tap accepted
    // before any picture.
    for (const end = Date.now() + 20_000; Date.now() < end && (await counted()).length === 0; ) {
      await site.page.mouse.click(x, y);
      await site.rest(pause);
    }
    await device.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    expect((await counted())[0], `${pause} ms apart`).toBeGreaterThan(290);
  }
  await site.hurry();
  expect(site.faults).toEqual([]);
});
