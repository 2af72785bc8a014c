/*
 * Prepares a repeatable fight and measures its frames. The fight is simulated with the server's
 * code first, and the battle engine then replays its log. Measuring starts once the figures on
 * both sides have loaded.
 */
import { Chance } from '../server/Chance.ts';
import { anyTeam } from '../server/fight/anyFight.ts';
import { type Side, simulateFight } from '../server/fight/index.ts';
import { BattleEngine } from '../src/battle/index.ts';
import { FightLogInfo } from '../src/battle/log/FightLogInfo.ts';
import { castOf, prepareTables } from '../src/battle/testStage.ts';
import { BattleType } from '../src/core/index.ts';
import { TestClock } from '../src/engine/testClock.ts';
import { LayerManager } from '../src/ui/index.ts';
import { againstBareScene, filesArrive, startQuarter } from './bareScene.ts';
import type { Times } from './measurements.ts';

/**
 * The 61 rounds of 8 frames in bareScene.ts advance the fight by 488 steps, 7,808 ms in all.
 */
const FRAME = 16;

/** A fight between two teams of five dragons, each with its keeper. */
function fullFight(): FightLogInfo {
  const chance = Chance.seeded(7);
  const team = (id: bigint): Side => {
    const side = anyTeam(id, chance);
    // Draws again until a team has five fighters. Each try takes new values from the same
    // `chance`, so the fixed seed still gives the same fight in each run.
    return side.fighters.length === 5 ? side : team(id);
  };
  return new FightLogInfo(simulateFight([team(10_000_001n), team(10_000_002n)], BattleType.PVP_AREAM, chance).log);
}

async function beginFight(): Promise<TestClock> {
  await startQuarter();
  LayerManager.ins.init();
  await prepareTables();
  const clock = new TestClock();
  const log = fullFight();
  const { heroes, enemies } = castOf(log);
  BattleEngine.ins.challegenBoss(heroes, enemies, log);
  while (![...heroes, ...enemies].every(({ isLoaded }) => isLoaded)) {
    clock.step(FRAME);
    // Gives pending loads a turn. Stepping the clock alone would never let them finish.
    await filesArrive();
  }
  return clock;
}

/** Frames of a fight of twelve figures with all effects, against a plain scene of the same pictures. */
export async function twelveFigures(): Promise<Times> {
  const clock = await beginFight();
  return againstBareScene(() => clock.step(FRAME));
}
