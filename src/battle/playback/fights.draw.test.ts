/*
 * Plays generated fights through the whole screen and checks what remains afterwards. The long
 * test queues valid and damaged logs, ends some of them early, and expects all pooled objects back
 * and no timers or loops left. The others compare the final hit points with the log and the gate
 * named in the report with the progress of the player. Requests that report a result are replaced
 * by spies.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { anyFight } from '../../../server/fight/anyFight';
import { BattleType, BattleReportDataType as Line, LoopManager } from '../../core';
import { timers } from '../../engine';
import type { TestClock } from '../../engine/testClock';
import { ClientSender, type FightLogInfo as LogMessage } from '../../net';
import { GameDataManager } from '../../state';
import { ObjectPoolUtil } from '../../ui';
import { BattleEngine } from '../BattleEngine';
import { FightLogInfo } from '../log/FightLogInfo';
import { BattleReportData } from '../report/BattleReportData';
import { FightScreen, filesArrive, prepareFights } from '../testStage';

const FIGHTS = 500;
const pools = ['hero', 'enemy', 'skill', 'floatFontTips'];
/**
 * The idle objects of each pool; equal counts before and after mean that every figure and effect
 * has been returned.
 */
const idle = () => pools.map((kind) => ObjectPoolUtil.idleCount(kind));

let clock: TestClock;

beforeAll(async () => {
  clock = await prepareFights();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

/** Valid and invalid logs. */
function oddFight(seed: number): LogMessage {
  const log = anyFight(seed);
  const actors = log.vsList.flatMap(({ atkList }) => atkList.flatMap(({ atk }) => atk ?? []));
  // The conditions overlap: seed 13 gives every second actor skill 7 and also removes the enemies.
  if (seed % 4 === 1) for (const [i, atk] of actors.entries()) if (i % 2) atk.skillId = 7;
  if (seed % 10 === 3) log.toChallengePetList = [];
  if (seed % 10 === 6) log.challengePetList = [];
  if (seed % 10 === 9) log.vsList = [];
  if (seed % 15 === 2) delete log.challenge;
  return log;
}

/** The last hit points in the log of each affected fighter. */
function lastHitPoints({ vsList, challengePetList, toChallengePetList }: FightLogInfo): Map<bigint, number> {
  // Fighters that no entry touches keep their starting value.
  const hp = new Map([...challengePetList, ...toChallengePetList].map((pet) => [pet.petId, pet.hp]));
  for (const { atkList } of vsList)
    for (const { atk, friendList, enemyList } of atkList) {
      // Entries without a skill are not played, so their hit points do not count.
      if (!atk?.skillId) continue;
      // Later values replace earlier ones; a fighter in several lists of one entry ends with the
      // value from the enemy list.
      for (const sprite of [atk, ...friendList, ...enemyList])
        if (hp.has(sprite.fighterId)) hp.set(sprite.fighterId, sprite.hp);
    }
  return hp;
}

test('500 fights of all kinds are played to the end, one after the other', async () => {
  const full = idle();
  const told = vi.spyOn(ClientSender, 'reqTureFightEnd').mockImplementation(() => {});
  const screen = new FightScreen(4.5);
  const logs = Array.from({ length: FIGHTS }, (_, seed) => oddFight(seed));
  for (const log of logs) screen.receive(log);

  let results = 0;
  let began = 0;
  // Goes on until the last fight has been counted and no challenge is running.
  for (let step = 0, fight = 0; screen.fights < FIGHTS || GameDataManager.ins.isChallengeBoss; step++) {
    clock.step(100);
    // Files arrive only at every fourth step, so the fights also run while loads are pending.
    if (step % 4 === 0) await filesArrive();
    if (fight !== screen.fights) began = step;
    fight = screen.fights;
    // Some fights are skipped, and some screens close during the fight.
    if (step === began + 40 && fight % 9 === 4) BattleEngine.ins.fastEndBattle();
    // Forty steps are four seconds of clock time after the fight began. Fights 7, 16, 25 and so on
    // close the screen then, and 4, 13, 22 are skipped.
    if (step === began + 40 && fight % 9 === 7) screen.close();
    // Goes on only when a result has been sent; a second one in the same step would be handled in
    // the next.
    if (told.mock.calls.length === results) continue;
    results++;
    BattleEngine.ins.challegenBossFastEnd(screen.log);
  }
  // Five more seconds let delayed work run out before the counts are compared.
  for (let rest = 0; rest < 50; rest++) clock.step(100);

  const exercises = logs.filter(({ fightType }) => fightType === BattleType.PVE_EXERCISE);
  // Exercise fights send no result.
  expect(told).toHaveBeenCalledTimes(FIGHTS - exercises.length);
  expect(idle()).toEqual(full);
  expect([timers.count, LoopManager.ins.count]).toEqual([0, 0]);
  screen.dispose();
});

test.each([1, 2, 4, 5, 8, 9])(
  'after a fight of kind %i all fighters have the last hit points of the log',
  async (kind) => {
    vi.spyOn(ClientSender, 'reqTureFightEnd').mockImplementation(() => {});
    const screen = new FightScreen(4.5);
    screen.receive(anyFight(kind, kind));
    // Must be computed before the fight is played, because the hit points of the same log are read
    // again afterwards as the outcome.
    const expected = screen.log && lastHitPoints(screen.log);
    while (GameDataManager.ins.isChallengeBoss) {
      clock.step(20);
      await filesArrive();
    }
    const { challengePetList = [], toChallengePetList = [] } = screen.log ?? {};
    expect(new Map([...challengePetList, ...toChallengePetList].map(({ petId, hp }) => [petId, hp]))).toEqual(expected);
    screen.dispose();
  },
);

// A victory names the gate before the one reached, so 10005 gives the fourth, and a defeat names
// the reached gate itself. At 10001 there is none before it, so the first is named.
test.each([
  { isWin: true, reached: 10005n, line: [Line.SUCCESS, '边陲之地4'] },
  { isWin: false, reached: 10005n, line: [Line.FAIL, '边陲之地5'] },
  { isWin: true, reached: 10001n, line: [Line.SUCCESS, '边陲之地1'] },
])('at gate $reached the report names the fight for $line.1', ({ isWin, reached, line }) => {
  vi.spyOn(ClientSender, 'reqTureFightEnd').mockImplementation(() => {});
  Object.assign(GameDataManager.ins.selfPlayerData, { mapSceneId: 10002n, mapSceneMaxId: reached });
  BattleEngine.ins.challegenBoss([], [], new FightLogInfo({ ...anyFight(1, BattleType.PVE_BOSS), isWin }));
  BattleEngine.ins.fastEndBattle();
  // Takes the newest entry, since the shared report may hold lines of earlier tests.
  const { type, sceneName } = BattleReportData.ins.reportVos.at(-1) ?? {};
  expect([type, sceneName]).toEqual(line);
  BattleEngine.ins.dispose();
});
