import { BattleType, EventManager } from '../../core';
import { timers } from '../../engine';
import { GameDataManager } from '../../state';
import type { FightLogInfo } from './FightLogInfo';

/** Brings a fight to its screen; false when no screen takes it. */
type Show = (kind: BattleType) => unknown;

/** Their screens hide while the fight plays. */
const hiding: readonly BattleType[] = [BattleType.PVP_AREAM, BattleType.PVE_CRUSADE, BattleType.PVP_EXPEDITION];

/**
 * The fights that the server has sent. One at a time is waited for, played and looked at until its result is closed; what
 * arrives meanwhile waits for its turn.
 */
export class FightLogs {
  private static instance: FightLogs | undefined;
  static get ins(): FightLogs {
    FightLogs.instance ??= new FightLogs();
    return FightLogs.instance;
  }

  /** The fight that is played or was played last. */
  current: FightLogInfo | undefined;
  /** A fight is on its way, played, or its result still stands. */
  isTaken = false;
  private readonly waiting: { log: FightLogInfo; show: Show }[] = [];

  take(log: FightLogInfo, show: Show): void {
    this.waiting.push({ log, show });
    if (!this.isTaken) this.next();
  }

  /** The current fight is over, with all that was shown of it. */
  release(): void {
    this.isTaken = false;
    timers.onceFrames(1, this, this.next);
  }

  clear(): void {
    timers.stopOwner(this);
    this.waiting.length = 0;
    this.current = undefined;
    this.isTaken = false;
    GameDataManager.ins.isChallengeBoss = false;
  }

  private next(): void {
    if (this.isTaken) return;
    const entry = this.waiting.shift();
    if (!entry) return;
    const { log, show } = entry;
    this.isTaken = true;
    this.current = log;
    GameDataManager.ins.fightLogInfo = log;
    GameDataManager.ins.isChallengeBoss = true;
    if (hiding.includes(log.fightType)) EventManager.ins.dispatchEvent(EventManager.BATTLE_VISIBLE_VIEW, false);
    if (show(log.fightType) === false) this.giveUp();
  }

  private giveUp(): void {
    GameDataManager.ins.isChallengeBoss = false;
    EventManager.ins.dispatchEvent(EventManager.BATTLE_VISIBLE_VIEW);
    this.release();
  }
}
