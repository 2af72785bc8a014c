import { BattleType, EventManager } from '../../core';
import { guarded, timers } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager } from '../../state';
import type { FightLogInfo } from './FightLogInfo';

/** Brings a fight to its screen; false when no screen takes it. */
type Show = (kind: BattleType) => unknown;

/** The screens of these modes hide while their fight is shown. */
const hiding: readonly BattleType[] = [BattleType.PVP_AREAM, BattleType.PVE_CRUSADE, BattleType.PVP_EXPEDITION];

/**
 * The fights that the server has decided. One at a time is waited for, played and looked at until its result is closed;
 * what arrives meanwhile waits for its turn. The server is told of their ends in the order in which it has sent them.
 */
export class FightLogs {
  static readonly ins = new FightLogs();

  /** The fight that is played or was played last. */
  current: FightLogInfo | undefined;
  /** A fight is on its way, played, or its result still stands. */
  isTaken = false;
  private readonly waiting: { log: FightLogInfo; show: Show }[] = [];
  /** Those whose results have not come, the oldest first. */
  private unsettled: FightLogInfo[] = [];
  private readonly postponed = new Map<object, () => unknown>();

  take(log: FightLogInfo, show: Show): void {
    this.waiting.push({ log, show });
    this.unsettled.push(log);
    if (!this.isTaken) this.next();
  }

  /**
   * The fight of which a result tells that has come now. Results name no more than their kind: it is the fight that was
   * played just now, or else the oldest one without a result, which may be over for long or still wait for its turn.
   */
  resultOf(...kinds: readonly BattleType[]): FightLogInfo | undefined {
    const open = this.unsettled.filter(({ fightType }) => kinds.includes(fightType));
    return open.find((log) => log === this.current && log.isOver) ?? open[0];
  }

  /** The same, and the next result tells of another fight. */
  claimResult(...kinds: readonly BattleType[]): FightLogInfo | undefined {
    const found = this.resultOf(...kinds);
    const last = found ? this.unsettled.indexOf(found) : -1;
    this.unsettled = this.unsettled.filter((log, index) => index > last || !kinds.includes(log.fightType));
    return found;
  }

  /** The log was played to its end, skipped or called off: the tabs are free again, and the server pays, once. */
  end(log: FightLogInfo): void {
    if (log.isOver) return;
    log.isOver = true;
    GameDataManager.ins.isChallengeBoss = false;
    if (log.fightType !== BattleType.PVE_EXERCISE) ClientSender.reqTureFightEnd();
  }

  /** The player has seen enough of a fight. The next one gets its turn; one that still waits will not be shown. */
  release(log: FightLogInfo): void {
    const entry = this.waiting.find((one) => one.log === log);
    if (entry) entry.show = () => false;
    if (log !== this.current) return;
    this.isTaken = false;
    timers.onceFrames(1, this, this.next);
  }

  clear(): void {
    timers.stopOwner(this);
    this.waiting.length = 0;
    this.unsettled = [];
    this.postponed.clear();
    this.current = undefined;
    this.isTaken = false;
    GameDataManager.ins.isChallengeBoss = false;
  }

  /** Calls back as soon as no fight and no result covers the game; an owner's later call takes the place of the former. */
  whenFree(owner: object, show: () => unknown): void {
    if (this.isTaken) this.postponed.set(owner, show);
    else show.call(owner);
  }

  /** The screens of modes that hid for a fight come back. */
  showModes({ fightType }: FightLogInfo): void {
    if (hiding.includes(fightType)) EventManager.ins.dispatchEvent(EventManager.BATTLE_VISIBLE_VIEW);
  }

  private next(): void {
    if (this.isTaken) return;
    const entry = this.waiting.shift();
    if (!entry) {
      this.showPostponed();
      return;
    }
    const { log, show } = entry;
    this.isTaken = true;
    this.current = log;
    GameDataManager.ins.fightLogInfo = log;
    GameDataManager.ins.isChallengeBoss = true;
    if (hiding.includes(log.fightType)) EventManager.ins.dispatchEvent(EventManager.BATTLE_VISIBLE_VIEW, false);
    let isShown: unknown = false;
    guarded(() => {
      isShown = show(log.fightType);
    }, undefined);
    if (isShown === false) this.giveUp(log);
  }

  private showPostponed(): void {
    const entries = [...this.postponed];
    this.postponed.clear();
    for (const [owner, show] of entries) guarded(show, owner);
  }

  private giveUp(log: FightLogInfo): void {
    this.end(log);
    this.showModes(log);
    this.release(log);
  }
}
