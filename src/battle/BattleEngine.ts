import type { BaseRole } from './display';
import type { FightLogInfo } from './log/FightLogInfo';
import { BossBattleEngine } from './playback/BossBattleEngine';

/** The entry point for screens to control fights. */
export class BattleEngine {
  private static instance: BattleEngine | undefined;
  static get ins(): BattleEngine {
    BattleEngine.instance ??= new BattleEngine();
    return BattleEngine.instance;
  }

  private readonly bossBattleEngine = new BossBattleEngine();

  /** Plays a fight log with the given figures, which are already placed and animated. */
  challegenBoss(heroes: readonly BaseRole[], enemies: readonly BaseRole[], log: FightLogInfo): void {
    this.bossBattleEngine.startBattle(heroes, enemies, log);
  }

  /** Skips to the end of the log. The result opens and the server is notified, as after a full playback. */
  fastEndBattle(): void {
    this.bossBattleEngine.fastEndBattle();
  }

  /** Removes what is left of a fight. Other fights are not affected. */
  challegenBossFastEnd(log: FightLogInfo | undefined): void {
    this.bossBattleEngine.endBattle(log);
  }

  /** Shows the rewards of a fight against a gate boss. */
  showBossBattleResultView(items: readonly unknown[]): void {
    this.bossBattleEngine.showBattleResultView(items);
  }

  dispose(): void {
    this.bossBattleEngine.dispose();
    BattleEngine.instance = undefined;
  }
}
