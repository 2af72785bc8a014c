import { BattleType } from '../../core';
import { type HandlerClass, handlerOf, Protocol, type ResFightLogInfo } from '../../net';
import { NoticeBtnViewMgr } from '../../ui';
import { FightLogInfo } from './FightLogInfo';
import { FightLogs } from './FightLogs';

/** A fight log has arrived. When its turn has come, the owner gets its kind and answers false if no screen plays it. */
export class ResTrueFightLogHanlder extends (handlerOf(Protocol.RES_TRUE_FIGHT_LOG_INFO) as HandlerClass<any>) {
  override success({ logInfo }: ResFightLogInfo): void {
    if (!logInfo) return;
    // The duel is decided, even if it has to wait for another fight: nobody can call it off any more.
    if (logInfo.fightType === BattleType.PVP_PK) NoticeBtnViewMgr.ins.duels?.pkApplyTimerDispose();
    FightLogs.ins.take(new FightLogInfo(logInfo), (kind) => this.tell(kind));
  }

  private tell(kind: number): unknown {
    return this.caller && this.callBack ? this.callBack.call(this.caller, kind) : false;
  }
}
