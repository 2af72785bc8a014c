/*
 * Walks through the village with one shared game: its tabs, its buildings, dragging, and sweeping
 * a gate. The account `home` comes back once before the tests, so they run on the same player and
 * page, and each begins by tapping the tab it needs.
 */
import { beforeAll, expect, test } from 'vitest';
import { RoleAttributeType } from '../src/core/enums/index.ts';
import { Game } from './game.ts';

const game = await Game.shared();
const { site } = game;

const buildings = [
  'btn_Clan',
  'btn_Expedition',
  'btn_Tf',
  'btnAbattoir',
  'btnAltar',
  'btnBlackMarket',
  'btnDragonHouse',
  'btnForgin',
  'btnHunting',
  'btnMail',
  'btnTrain',
];

beforeAll(async () => {
  const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID, SWEEP_NUM } = RoleAttributeType;
  await game.comeBack('home', { [LV]: 40, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10_035, [SWEEP_NUM]: 5 });
});

test('all five tabs open', async () => {
  // `btnHome` comes twice: at first the village may be open already, but the last tap has to lead
  // back from the bag.
  for (const [tab, sign] of [
    ['btnHome', 'sprElements'],
    ['btnWorldMap', 'imgBlock0'],
    ['btnBattle', 'btnGrow'],
    ['btnHero', 'btn_switchBoard'],
    ['btnBag', 'clip_Equip'],
    ['btnHome', 'btnDragonHouse'],
  ] as const) {
    await game.tap(tab);
    await game.sees(sign);
  }
});

test('a tap that drifts by 5 px opens a building or a region, and doesn’t drag the village', async () => {
  await game.tap('btnHome');
  await game.bring('btnMail');
  // Read only after `bring`, which may move the village itself. From here on, x must stay the
  // same.
  const position = await site.read('sprElements', 'x');
  await site.tapDrifting('btnMail', 5);
  await game.sees('btn_DeleteAll');
  expect(await site.read('sprElements', 'x')).toBe(position);
  await game.tap('btn_Close');
  await game.tap('btnWorldMap');
  await game.reaches('imgBlock0');
  await site.tapDrifting('imgBlock0', 5);
  await game.sees('listGate');
  await game.tap('btnClose');
  await game.misses('listGate');
});

test('every building can be reached by dragging the village, and opens on a tap', async () => {
  await game.tap('btnHome');
  for (const building of buildings) {
    await game.bring(building);
    await game.tap(building);
    // Waits until something else takes the taps at the building's centre. Without this, `btnHome`
    // could be tapped before the building has opened.
    await game.until(`${building} covered by its screen`, async () => !(await site.isInReach(building)));
    await game.tap('btnHome');
  }
  expect(site.faults).toEqual([]);
});

test('sweeping a gate uses up one sweep, and quick adventure can be cancelled', async () => {
  await game.tap('btnWorldMap');
  await game.tap('imgBlock0');
  await game.sees('listGate');
  const left = Number(await site.read('lab_ResSweep', 'text'));
  await game.tap('btnSweep');
  // The label follows the server's answer, so it is polled: if it showed 5 before, it must come to
  // show 4.
  await expect.poll(() => site.read('lab_ResSweep', 'text'), { timeout: 10_000 }).toBe(String(left - 1));
  await game.tap('btn_Sure');
  await game.tap('btnClose');
  await game.misses('listGate');

  // Opened by name, since its button is on the chat panel.
  await site.openScreen('QuickAdventureMediator');
  await game.tap('btn_Close');
  await game.misses('btn_Go');
  expect(site.faults).toEqual([]);
});
