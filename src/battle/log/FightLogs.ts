import { BattleType, EventManager, fire } from '../../core';
import { timers } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import { ModuleLoadingView } from '../../ui';
import type { FightLogInfo } from './FightLogInfo';

/** Opens the screen of a fight. Returns false if there is none. */
type Show = (kind: BattleType) => unknown;

/** Modes whose screens are hidden during their fights. */
const modesToHide: readonly BattleType[] = [BattleType.PVP_AREAM, BattleType.PVE_CRUSADE, BattleType.PVP_EXPEDITION];

/**
 * The queue of server fights. One fight at a time is played, until its result is closed; later ones wait. The server is
 * notified of their ends in the order in which it has sent them.
 */
export class FightLogs {
  static readonly ins = new FightLogs();

  /** The current or last fight. */
  current: FightLogInfo | undefined;
  /** A fight is pending or playing, or its result is still open. */
  isBusy = false;
  private readonly waiting: { log: FightLogInfo; show: Show }[] = [];

  take(log: FightLogInfo, show: Show): void {
    this.waiting.push({ log, show });
    if (!this.isBusy) this.next();
  }

  /** The fight of a result, which only names its kind. */
  resultOf(...kinds: readonly BattleType[]): FightLogInfo | undefined {
    return this.current && kinds.includes(this.current.fightType) ? this.current : undefined;
  }

  /** The playback has ended: unlocks the tabs, and notifies the server. */
  end({ fightType }: FightLogInfo): void {
    GameDataManager.ins.isChallengeBoss = false;
    if (fightType !== BattleType.PVE_EXERCISE) ClientSender.reqTureFightEnd();
  }

  /** Called when the player closes a fight, perhaps before the end of its playback: starts the next one. */
  release(log: FightLogInfo): void {
    if (log !== this.current) return;
    this.isBusy = false;
    GameDataManager.ins.isChallengeBoss = false;
    timers.onceFrames(1, this, this.next);
  }

  clear(): void {
    timers.stopOwner(this);
    this.waiting.length = 0;
    this.current = undefined;
    this.isBusy = false;
    GameDataManager.ins.isChallengeBoss = false;
  }

  /** Shows mode screens that were hidden for a fight. */
  showModes({ fightType }: FightLogInfo): void {
    if (modesToHide.includes(fightType)) fire(EventManager.BATTLE_VISIBLE_VIEW);
  }

  private next(): void {
    if (this.isBusy) return;
    // A screen that is still loading would cover the fight.
    if (ModuleLoadingView.isLoading) {
      timers.onceFrames(1, this, this.next);
      return;
    }
    const entry = this.waiting.shift();
    if (!entry) return;
    const { log, show } = entry;
    this.isBusy = true;
    this.current = log;
    GameDataManager.ins.fightLogInfo = log;
    GameDataManager.ins.isChallengeBoss = true;
    if (modesToHide.includes(log.fightType)) fire(EventManager.BATTLE_VISIBLE_VIEW, false);
    if (show(log.fightType) === false) this.skip(log);
  }

  private skip(log: FightLogInfo): void {
    this.end(log);
    this.showModes(log);
    this.release(log);
  }
}
