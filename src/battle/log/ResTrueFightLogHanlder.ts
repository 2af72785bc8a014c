import { BattleType } from '../../core';
import { type HandlerClass, handlerOf, Protocol, type ResFightLogInfo } from '../../net';
import { NoticeBtnViewMgr } from '../../ui';
import { FightLogInfo } from './FightLogInfo';
import { FightLogs } from './FightLogs';

/** Queues a fight log. The owner is called with its kind when it is due, and returns false if no screen plays it. */
export class ResTrueFightLogHanlder extends (handlerOf(Protocol.RES_TRUE_FIGHT_LOG_INFO) as HandlerClass<any>) {
  override success({ logInfo }: ResFightLogInfo): void {
    if (!logInfo) return;
    // A duel can't be cancelled any more, even if its playback has to wait.
    if (logInfo.fightType === BattleType.PVP_PK) NoticeBtnViewMgr.ins.duels?.pkApplyTimerDispose();
    FightLogs.ins.take(new FightLogInfo(logInfo), (kind) => this.tell(kind));
  }

  private tell(kind: number): unknown {
    return this.caller && this.callBack ? this.callBack.call(this.caller, kind) : false;
  }
}
