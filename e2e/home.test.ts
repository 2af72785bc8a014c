import { beforeAll, expect, test } from 'vitest';
import { RoleAttributeType } from '../src/core/enums/index.ts';
import { Game } from './game.ts';

const game = await Game.shared();
const { site } = game;

beforeAll(async () => {
  const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID, SWEEP_NUM } = RoleAttributeType;
  await game.comeBack('home', { [LV]: 40, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10025, [SWEEP_NUM]: 5 });
});

test('all five tabs open', async () => {
  for (const [tab, sign] of [
    ['btnHome', 'sprElements'],
    ['btnWorldMap', 'imgBlock0'],
    ['btnBattle', 'btnHome'],
    ['btnHero', 'btnHome'],
    ['btnBag', 'btnHome'],
    ['btnHome', 'btnDragonHouse'],
  ] as const) {
    await game.tap(tab);
    await game.sees(sign);
  }
});

test('a tap that drifts by 5 px opens a building or a region, and doesn’t drag the village', async () => {
  await game.tap('btnHome');
  await game.bring('btnMail');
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
  await game.sees('btnDragonHouse');
  const visited = new Set<string>();
  for (const distance of [600, 600, 600, -600, -600, -600, -600]) {
    await site.dragBy(distance, 0);
    await site.rest(700);
    for (const building of await site.fieldsInView(/^btn_?[A-Z]/, 'sprElements')) {
      if (visited.has(building)) continue;
      visited.add(building);
      await site.tap(building);
      await site.rest(700);
      if (!(await site.isShown('btnDragonHouse'))) await game.tap('btnHome');
      await game.sees('btnDragonHouse');
    }
  }
  expect(visited.size).toBeGreaterThan(10);
  expect(site.faults).toEqual([]);
});

test('sweeping a gate uses up one sweep, and quick adventure can be cancelled', async () => {
  await game.tap('btnWorldMap');
  await game.tap('imgBlock0');
  await game.sees('listGate');
  const left = Number(await site.read('lab_ResSweep', 'text'));
  await game.tap('btnSweep');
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
