/*
 * Plays a wave as a generator of timed steps that a sequence runs. Each pass pauses briefly, asks
 * the battle data for the next turns, applies their hits and waits until the attack motions have
 * ended; this repeats until the data reports an end. Hits count at once, before their motions
 * start.
 */
import { BattleReportDataType } from '../../core';
import { timers } from '../../engine';
import { GameDataManager } from '../../state';
import { RoleSpineAinName } from '../../ui/roles';
import type { BaseRole } from '../display';
import { flinch, motion, pose } from '../playback/poses';
import { type AsyncStep, pause, Sequence, type Steps } from '../playback/Sequence';
import { BattleReportData } from '../report/BattleReportData';
import { type BattleTurn, LoopBattleData } from './LoopBattleData';

const BEFORE_TURN = 34;
/** Milliseconds from a hit to its number. */
const NUMBER_DELAY = 500;

/** Plays one wave of the idle fight. */
export class Wave {
  private readonly data: LoopBattleData<BaseRole>;
  private readonly sequence: Sequence;

  /** `done` is called once, unless the wave is cancelled. */
  constructor(heroes: readonly BaseRole[], enemies: readonly BaseRole[], done: () => void) {
    this.data = new LoopBattleData(heroes, enemies);
    this.sequence = new Sequence(this.play(), done);
  }

  start(): void {
    this.sequence.run();
  }

  cancel(): void {
    this.sequence.cancel();
  }

  private *play(): Steps {
    while (!this.data.isEnd) {
      yield pause(BEFORE_TURN);
      const turns = this.data.nextTurns();
      for (const turn of turns) this.applyHit(turn);
      yield together(turns.map(({ attacker }) => motion(attacker, RoleSpineAinName.ATTACK)));
    }
  }

  private applyHit({ attacker, target }: BattleTurn<BaseRole>): void {
    // Only for show: the random number goes to the report and the floating text, not to
    // `data.hit`, so it can't change who falls.
    const hurt = GameDataManager.ins.getCurSceneRandomAtk();
    const [atkName, defName] = [attacker.baseRoleVo?.name, target.baseRoleVo?.name];
    const isFallen = this.data.hit(target);
    const line = isFallen ? BattleReportDataType.BATTLE_DIE : BattleReportDataType.HURT;
    BattleReportData.ins.addBattleReportVo(line, { atkName, defName, hurt });
    timers.once(NUMBER_DELAY, this.sequence, () => target.showFloatFont(`-${hurt}`));
    if (isFallen) {
      pose(target, RoleSpineAinName.DEATH, false);
      target.setVisible(false);
    } else flinch(target);
  }
}

/** Ends when all of the steps have ended; at once if there are none. */
const together =
  (steps: readonly AsyncStep[]): AsyncStep =>
  (resume, owner) => {
    // Filled before a step starts, so one that ends at once can't resume early. With two attackers
    // the first end leaves 1 open and the second 0, which resumes; a repeated end deletes nothing
    // and is ignored.
    const open = new Set(steps);
    if (open.size === 0) resume();
    for (const step of steps) step(() => open.delete(step) && open.size === 0 && resume(), owner);
  };
