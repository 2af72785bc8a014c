import { BattleType, EventManager } from '../../core';
import { guarded, timers } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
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
  /** Fights without a result yet, oldest first. */
  private unsettled: FightLogInfo[] = [];

  take(log: FightLogInfo, show: Show): void {
    this.waiting.push({ log, show });
    this.unsettled.push(log);
    if (!this.isBusy) this.next();
  }

  /**
   * The fight of a result that has just arrived. Results only name the kind of fight, so it is the fight that has just been
   * played, or else the oldest one without a result, played or not.
   */
  resultOf(...kinds: readonly BattleType[]): FightLogInfo | undefined {
    const open = this.unsettled.filter(({ fightType }) => kinds.includes(fightType));
    return open.find((log) => log === this.current && log.isOver) ?? open[0];
  }

  /** Also marks the fight as settled, so that the next result belongs to another one. */
  claimResult(...kinds: readonly BattleType[]): FightLogInfo | undefined {
    const found = this.resultOf(...kinds);
    const last = found ? this.unsettled.indexOf(found) : -1;
    this.unsettled = this.unsettled.filter((log, index) => index > last || !kinds.includes(log.fightType));
    return found;
  }

  /** Ends the playback: unlocks the tabs, and notifies the server once. */
  end(log: FightLogInfo): void {
    if (log.isOver) return;
    log.isOver = true;
    GameDataManager.ins.isChallengeBoss = false;
    if (log.fightType !== BattleType.PVE_EXERCISE) ClientSender.reqTureFightEnd();
  }

  /** Called when the player closes a fight: starts the next one. A fight that is still queued will not be shown. */
  release(log: FightLogInfo): void {
    const entry = this.waiting.find((one) => one.log === log);
    if (entry) entry.show = () => false;
    if (log !== this.current) return;
    this.isBusy = false;
    timers.onceFrames(1, this, this.next);
  }

  clear(): void {
    timers.stopOwner(this);
    this.waiting.length = 0;
    this.unsettled = [];
    this.current = undefined;
    this.isBusy = false;
    GameDataManager.ins.isChallengeBoss = false;
  }

  /** Shows mode screens that were hidden for a fight. */
  showModes({ fightType }: FightLogInfo): void {
    if (modesToHide.includes(fightType)) EventManager.ins.dispatchEvent(EventManager.BATTLE_VISIBLE_VIEW);
  }

  private next(): void {
    if (this.isBusy) return;
    const entry = this.waiting.shift();
    if (!entry) return;
    const { log, show } = entry;
    this.isBusy = true;
    this.current = log;
    GameDataManager.ins.fightLogInfo = log;
    GameDataManager.ins.isChallengeBoss = true;
    if (modesToHide.includes(log.fightType)) EventManager.ins.dispatchEvent(EventManager.BATTLE_VISIBLE_VIEW, false);
    let isShown: unknown = false;
    guarded(() => {
      isShown = show(log.fightType);
    }, undefined);
    if (isShown === false) this.skip(log);
  }

  private skip(log: FightLogInfo): void {
    this.end(log);
    this.showModes(log);
    this.release(log);
  }
}
