import { expect, test, vi } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import { Game } from '../game.ts';

const { GUIDEID, LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;

const game = await Game.shared();
const { site } = game;

const step = () => site.page.evaluate(`import('/src/ui/index.ts').then((ui) => ui.NewGuideManager.ins.curGuideId)`);

/** Waits until the guide shows a step: before, its veil is there already, but can't be seen. */
const shows = (sid: number) =>
  vi.waitUntil(async () => (await step()) === sid && Number(await site.read('maskSpr', 'alpha')) > 0, {
    timeout: 60_000,
    interval: 50,
  });

async function follow(sid: number, control: string): Promise<void> {
  await shows(sid);
  await game.tap(control);
}

/** A picture or a text goes with a tap anywhere. */
async function readOn(sid: number): Promise<void> {
  await shows(sid);
  await site.tap('maskSpr');
}

test('the guide leads to the first hunt and into the lineup; a lost line costs no more than the step', async () => {
  await game.comeBack('newcomer', { [GUIDEID]: 0 });
  await shows(2);
  // All but the way that it shows is closed.
  await site.tap('btnBag');
  await site.rest(500);
  expect(await step()).toBe(2);
  await follow(2, 'btnHunting');
  await follow(3, 'btnBuyOne');
  await follow(4, 'btnGetSure');
  await follow(5, 'btnSure');
  await follow(6, 'btnClose');
  await shows(7);
  game.server.disconnect();
  await game.tap('btnConfirSure');
  await game.play(game.player?.state.name ?? '');
  await follow(7, 'btnHero');
  await follow(8, 'btnLineup');
  await follow(9, 'btn_AutoUp');
  await follow(10, 'btnBattle');
  await follow(11, 'btnGrow');
  expect(game.player?.attribute(GUIDEID)).toBe(10);
  expect(site.faults).toEqual([]);
});

test('the guide goes on where it was left: over the map and a sweep to a dragon made of fragments', async () => {
  await game.comeBack('traveller', { [GUIDEID]: 85, [LV]: 30, [MAP_MAX_ID]: 1002, [MAP_SCENE_MAX_ID]: 10012 });
  const before = game.player?.state.pets.length ?? 0;
  await follow(85, 'btnWorldMap');
  await follow(86, 'imgBlock1');
  await shows(87);
  await site.tapCell('listGate', 0, 'btnSweep');
  await follow(88, 'btn_Sure');
  await readOn(89);
  await follow(90, 'btnBag');
  await follow(91, 'clip_Debris');
  await readOn(92);
  await shows(93);
  await site.tapCell('pan_Goods', 0);
  await follow(94, 'btnConfirSure');
  await follow(95, 'btnGetSure');
  await shows(96);
  expect(game.player?.state.pets).toHaveLength(before + 1);
  expect(site.faults).toEqual([]);
});
