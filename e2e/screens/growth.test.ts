/*
 * Takes players through talents, training places and the skills of a dragon, as seen on the
 * client's screens. Each test calls `comeBack` with a player name of its own and a prepared state,
 * taps through the screens, and compares them with `game.player`, the state on the server's side.
 * All tests share one game, so none should build on what another left behind.
 */
import { expect, test } from 'vitest';
import { createDragon } from '../../server/rules/dragons.ts';
import { setLevel } from '../../server/rules/levels.ts';
import { TalentSet } from '../../server/rules/talents.ts';
import { RoleAttributeType } from '../../src/core/enums/index.ts';
import type { PetInfo } from '../../src/net/messages.ts';
import { Game } from '../game.ts';

const { LV, GOLD, GEMS, MAP_MAX_ID, MAP_SCENE_MAX_ID } = RoleAttributeType;
const game = await Game.shared();
const { site } = game;

const HOURS = 3_600_000;
const grown = { [LV]: 40, [GOLD]: 50_000, [MAP_MAX_ID]: 1003, [MAP_SCENE_MAX_ID]: 10027 };

test('talents are learned, equipped for fights, and reset', async () => {
  await game.comeBack('talented', grown);
  await site.openScreen('100021');
  await game.reads('39');
  // Waiting for each counter before the next tap ties one tap to one level. At 4/4 the talent is
  // full, so the fifth tap brings a message instead of a level.
  for (const level of ['1/4', '2/4', '3/4', '4/4']) {
    await game.tap('btn_Up');
    await game.reads(level);
  }
  await game.tap('btn_Up');
  await game.reads('该技能已经满级啦');
  await game.tap('skill_0');
  await game.tap('btn_Up');
  await game.reads('1/5');
  await game.tap('btn_UpFightSkill');
  await game.tap('pve_0');
  await game.tap('btn_Select');
  await game.misses('btn_Select');
  await game.tap('btn_UpClose');
  const { talents } = game.player?.state ?? {};
  await expect.poll(() => talents?.sets[TalentSet.PVE]?.[0]).toBe(talents?.learned[1]);
  await game.tap('btn_Rest');
  await game.tap('btnConfirSure');
  await game.reads('39');
  expect(game.player?.state.talents.learned).toEqual([]);
  expect(site.faults).toEqual([]);
});

/**
 * Counts the places whose `view_close` is hidden. The filter is passed as text and evaluated on
 * `sprite_Items`, so it can't use variables of this test.
 */
const openPlaces = () => site.read('sprite_Items', 'children.filter(({ view_close }) => !view_close.visible).length');

test('a new level brings a training place to the open screen', async () => {
  await game.comeBack('riser', { ...grown, [LV]: 19 });
  await site.openScreen('100015');
  await expect.poll(openPlaces).toBe(4);
  // The level rises from 19 to 20 while the screen stays open, so the fifth place appears only if
  // the open screen reacts to the change.
  game.change((player) => setLevel(player, 20));
  await expect.poll(openPlaces).toBe(5);
  expect(site.faults).toEqual([]);
});

/** Talents that the player uses in the current fight, from the client's state. */
const usedTalents = (): Promise<number[]> =>
  site.page.evaluate(`import('/src/state/index.ts').then(({ GameDataManager }) => {
    const { challenge, vsList = [] } = GameDataManager.ins.fightLogInfo ?? {};
    const acts = vsList.flatMap(({ atkList }) => atkList.map(({ atk }) => atk));
    return acts.filter((act) => act?.fighterId === challenge?.playerId).map(({ skillId }) => skillId);
  })`);

test('a replaced talent is no longer used in the next fight', async () => {
  const [spark, breath] = [150010111, 150010311];
  await game.comeBack('tactician', { [LV]: 5, [MAP_MAX_ID]: 1001, [MAP_SCENE_MAX_ID]: 10002 }, ({ state }) => {
    state.talents = { learned: [spark, breath], spent: 2, sets: { [TalentSet.PVE]: [spark] } };
  });
  await game.enter('imgRole', 'btn_UpFightSkill');
  await game.tap('btn_UpFightSkill');
  await game.tap('btn_DownSkill');
  await game.misses('btn_DownSkill');
  await game.tap('pve_0');
  await game.sees('btn_Select');
  await game.tapCell('list_Skills', 1, 'btn_Select');
  await game.sees('btn_DownSkill');
  await game.tap('btn_UpClose');
  await game.misses('btn_UpClose');
  await game.tap('btn_Close');
  await game.challenge();
  await game.reads('龙息');
  // A talent can be used several times in a fight, so the set drops repeats. The comparison fails
  // if `spark` is still used, and also if no talent was used at all.
  expect(new Set(await usedTalents())).toEqual(new Set([breath]));
  expect(site.faults).toEqual([]);
});

test('a finished training shows the experience gained', async () => {
  await game.comeBack('trainer', grown, (player) => {
    player.state.pets.push(createDragon(player, { configId: 110000009 }));
  });
  const pet = () => game.player?.state.pets.at(-1);
  await site.openScreen('100015');
  await game.tap('view_AddHero');
  await game.tap('icon');
  await game.tap('btn_sure');
  await game.tap('btn_Junior');
  await game.tap('btnConfirSure');
  // Matches a remaining time from 01:50 to 01:59, just under the two hours that `game.pass` skips
  // below. It also makes sure that the training has begun before the clock moves.
  await expect.poll(() => site.read('time_LeaveTraining', 'text')).toMatch(/^01:5/);
  // The idle fight keeps earning gold in the meantime.
  expect(game.player?.attribute(GOLD)).toBeLessThan(49_000);
  game.pass(2 * HOURS);
  await game.reads('宠物经验：720');
  await game.tap('btn_Training');
  await game.reads('经验：720');
  await game.tap('btnSure');
  expect(pet()?.lv).toBeGreaterThan(1);
  expect(site.faults).toEqual([]);
});

test('resetting a dragon’s skills keeps the locked one', async () => {
  const [lost, kept] = [131112411, 131110411];
  // Missing attributes count as 0, so the comparison in `shown` doesn't yield NaN, which would
  // upset the order.
  const power = ({ attInfo }: PetInfo) => attInfo?.force ?? 0;
  // The dragon screen opens with the strongest dragon.
  const shown = () => game.player?.state.pets.toSorted((a, b) => power(b) - power(a))[0];
  await game.comeBack('forgetful', { ...grown, [GEMS]: 300 }, () => {
    const learned = [lost, kept].map((skillId) => ({ skillId, exp: 0, type: 3, upCount: 0 }));
    shown()?.skillList.push(...learned);
  });
  const skills = () => shown()?.skillList.map(({ skillId }) => skillId);
  const [own] = skills() ?? [];
  await game.tap('btnHero');
  await game.tap('btnSkill');
  await game.tap('btnResetSkill');
  await game.sees('btnLock');
  // Cell 1 must be the skill `kept`, since the expected result below depends on locking that one.
  await game.tapCell('listItem', 1, 'btnLock');
  await game.reads('已锁定');
  await game.tap('btnReset');
  await game.tap('btnConfirSure');
  await game.reads('重置成功');
  await game.misses('btnReset');
  expect(skills()).toEqual([own, kept]);
  // The 300 gems given at the start are exactly the price of this reset with one skill locked.
  expect(game.player?.attribute(GEMS)).toBe(0);
  expect(site.faults).toEqual([]);
});
