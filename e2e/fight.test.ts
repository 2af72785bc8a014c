/*
 * Plays fights through the real client and server: a won gate, a lost gate, and two fights at
 * once. Each test enters through `comeBack`, which also empties the shared site's list of faults,
 * so the check at the end concerns that test alone.
 */
import { expect, test } from 'vitest';
import type { Player } from '../server/Player.ts';
import { fight, sideOf } from '../server/rules/fights.ts';
import { TalentSet } from '../server/rules/talents.ts';
import { BattleType, RoleAttributeType } from '../src/core/enums/index.ts';
import { Game } from './game.ts';

const { LV, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

/** Enters as a player whose next gate is `gate`, and challenges it. */
async function challenge(name: string, gate: number): Promise<void> {
  await game.comeBack(name, { [LV]: 10, [MAP_MAX_ID]: 1001, [MAP_SCENE_MAX_ID]: gate });
  await game.challenge();
}

test('a won gate fight shows its rewards, and the idle fight continues', async () => {
  await challenge('winner', 10001);
  await game.sees('lblModuleOpen');
  await game.tap('btnSure');
  await game.misses('lblModuleOpen');
  await game.sees('btnHome');
  expect(site.faults).toEqual([]);
});

test('a lost gate fight shows how to get stronger', async () => {
  // The player has the same level as the winner above; only the later gate makes the fight a loss.
  await challenge('loser', 10010);
  await game.sees('btnGiveup');
  await game.tap('btnGiveup');
  await game.misses('btnGiveup');
  await game.sees('btnHome');
  expect(site.faults).toEqual([]);
});

test('fights that arrive together are shown one after another, each with its own result', async () => {
  await game.comeBack('sparrer', { [LV]: 20 });
  const residents = game.server.world.all.filter((one) => one.isResident);
  // Both fights start in one transaction, so the second is already waiting while the first is
  // shown.
  game.change((player) => {
    const weakest = sideOf(residents[0] as Player, TalentSet.PVP);
    // Copies with 1 hp make the first fight a sure win and leave the fighters in `weakest` as they
    // were. The second opponent keeps full strength, hence the order win, then lose.
    const dying = weakest.fighters.map((one) => ({ ...one, info: { ...one.info, hp: 1 } }));
    fight(player, BattleType.PVP_FRIEND, { ...weakest, fighters: dying });
    fight(player, BattleType.PVP_FRIEND, sideOf(residents.at(-1) as Player, TalentSet.PVP));
  });
  for (const verdict of ['pan_win', 'pan_lose']) {
    await game.skipFight(verdict);
    await game.tap('btn_Sure');
    await game.misses(verdict);
  }
  await game.sees('btnHome');
  // Polled, because the server's list may empty slightly after the village is back.
  await expect.poll(() => game.player?.state.fights).toEqual([]);
  expect(site.faults).toEqual([]);
});
