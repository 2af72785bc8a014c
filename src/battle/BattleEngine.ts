import { GameDataManager } from '../state';
import type { BaseRole } from './display';
import type { FightLogInfo } from './log/FightLogInfo';
import { BossBattleEngine } from './playback/BossBattleEngine';

/** The one way by which screens drive fights. */
export class BattleEngine {
  private static instance: BattleEngine | undefined;
  static get ins(): BattleEngine {
    BattleEngine.instance ??= new BattleEngine();
    return BattleEngine.instance;
  }

  private readonly bossBattleEngine = new BossBattleEngine(() => this.loopBattleRun());

  /** Plays a fight log with the figures that were set up for it; each has been told to play a first motion. */
  challegenBoss(heroes: readonly BaseRole[], enemies: readonly BaseRole[], log: FightLogInfo): void {
    this.bossBattleEngine.startBattle(heroes, enemies, log);
  }

  /** Skips to the end of the log, as if it had been played: the settlement opens, the server is told. */
  fastEndBattle(): void {
    this.bossBattleEngine.fastEndBattle();
  }

  /** The player has seen enough of a fight: what still stands of it goes. Any other fight goes on. */
  challegenBossFastEnd(log: FightLogInfo | undefined): void {
    this.bossBattleEngine.endBattle(log);
  }

  /** What a fight against a gate boss has brought. */
  showBossBattleResultView(items: readonly unknown[]): void {
    this.bossBattleEngine.showBattleResultView(items);
  }

  /** The idle fight goes on from the places where everybody stands in it. */
  loopBattleRun(): void {
    GameDataManager.ins.resetRolePoint();
  }

  dispose(): void {
    this.bossBattleEngine.dispose();
    BattleEngine.instance = undefined;
  }
}
