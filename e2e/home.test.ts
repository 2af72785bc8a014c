import { beforeAll, expect, test } from 'vitest';
import { RoleAttributeType } from '../src/core/enums/index.ts';
import { Game } from './game.ts';

const game = await Game.shared();
const { site } = game;

beforeAll(async () => {
  const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID, SWEEP_NUM } = RoleAttributeType;
  await game.comeBack('home', { [LV]: 40, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10025, [SWEEP_NUM]: 5 });
  await closeEarnings();
});

/** What the idle fight brought meanwhile is reported over everything. */
async function closeEarnings(): Promise<void> {
  await site.rest(1500);
  if (await site.isShown('btn_Sure')) await game.tap('btn_Sure');
}

test('the player goes through all five tabs and back', async () => {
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
    await site.rest(600);
    await closeEarnings();
  }
});

test('a finger that drifts by 5 px opens buildings and lands, and the ground stays still', async () => {
  await game.tap('btnHome');
  await game.bring('btnMail');
  const place = await site.read('sprElements', 'x');
  await site.tapDrifting('btnMail', 5);
  await game.sees('btn_DeleteAll');
  expect(await site.read('sprElements', 'x')).toBe(place);
  await game.tap('btn_Close');
  await game.tap('btnWorldMap');
  await game.sees('imgBlock0');
  // The map takes no taps while it comes in.
  await site.rest(2500);
  await site.tapDrifting('imgBlock0', 5);
  await game.sees('listGate');
  await game.tap('btnClose');
  await game.misses('listGate');
});

test('the village is dragged from end to end, and every building answers a tap', async () => {
  await game.tap('btnHome');
  await game.sees('btnDragonHouse');
  const visited = new Set<string>();
  for (const way of [600, 600, 600, -600, -600, -600, -600]) {
    await site.dragBy(way, 0);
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

test('a gate is swept, its gains arrive, and quick adventure is left half way', async () => {
  await game.tap('btnWorldMap');
  await game.sees('imgBlock0');
  // The map takes no taps while it comes in.
  await site.rest(2500);
  await game.tap('imgBlock0');
  await game.sees('listGate');
  const left = Number(await site.read('lab_ResSweep', 'text'));
  await site.rest(500);
  await game.tap('btnSweep');
  await expect.poll(() => site.read('lab_ResSweep', 'text'), { timeout: 10_000 }).toBe(String(left - 1));
  await closeEarnings();
  await game.tap('btnClose');
  await game.misses('listGate');

  // The way there lies on the chat panel, which is still to come.
  await site.openScreen('QuickAdventureMediator');
  await game.tap('btn_Close');
  await game.misses('btn_Go');
  expect(site.faults).toEqual([]);
});
