import { BattleReportDataType } from '../../core';
import { guarded, timers } from '../../engine';
import { GameDataManager } from '../../state';
import { RoleSpineAinName } from '../../ui/roles';
import type { BaseRole } from '../display';
import { flinch, motion, pose } from '../playback/poses';
import { type AsyncStep, pause, Sequence, type Steps } from '../playback/Sequence';
import { BattleReportData } from '../report/BattleReportData';
import { type BattleTurn, LoopBattleData } from './LoopBattleData';

const BEFORE_TURN = 34;
/** Milliseconds from the start of an attack to the hit. */
const HIT_DELAY = 500;
/** Milliseconds after the last attack, in which the enemies that it has killed fall and fade out. */
const LAST_FALL = 700;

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
      yield together(turns.flatMap((turn) => [motion(turn.attacker, RoleSpineAinName.ATTACK), this.scheduleHit(turn)]));
    }
    yield pause(LAST_FALL);
  }

  private scheduleHit(turn: BattleTurn<BaseRole>): AsyncStep {
    return (resume, owner) =>
      timers.once(HIT_DELAY, owner, () => {
        guarded(this.applyHit, this, turn);
        resume();
      });
  }

  private applyHit({ attacker, target }: BattleTurn<BaseRole>): void {
    const hurt = GameDataManager.ins.getCurSceneRandomAtk();
    const [atkName, defName] = [attacker.baseRoleVo?.name, target.baseRoleVo?.name];
    const isFallen = this.data.hit(target);
    const line = isFallen ? BattleReportDataType.BATTLE_DIE : BattleReportDataType.HURT;
    BattleReportData.ins.addBattleReportVo(line, { atkName, defName, hurt });
    target.showFloatFont(`-${hurt}`);
    if (!isFallen) {
      flinch(target);
      return;
    }
    pose(target, RoleSpineAinName.DEATH, false);
    target.setVisible(false);
  }
}

/** Ends when all of the moments have ended; at once if there are none. */
const together =
  (moments: readonly AsyncStep[]): AsyncStep =>
  (resume, owner) => {
    const open = new Set(moments);
    if (open.size === 0) resume();
    for (const moment of moments) moment(() => open.delete(moment) && open.size === 0 && resume(), owner);
  };
