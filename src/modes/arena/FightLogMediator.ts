/*
 * Requests the log of attacks when it opens and fills the list from the reply, with a LogItem for
 * each entry. The note for an empty log has its text from the start, and the reply decides whether
 * it shows.
 */
import { LG } from '../../core';
import { ClientSender, Protocol, type ResArenaDefLog } from '../../net';
import { Screen, TipsManager } from '../../ui';
import { FightLogUI } from './FightLogUI';

/** The log of attacks on the player in the arena. */
export class FightLogMediator extends Screen<FightLogUI> {
  protected initView(): void {
    const view = this.show(new FightLogUI());
    this.closeWith(view.btn_Close);
    this.closeBeside();
    view.lab_NoneLog.text = LG.getTXT('arena.nonelog');
    this.answer(Protocol.RES_ARENA_DEFLOG, this.onWebSocketResArenaDefLog);
    ClientSender.reqArenaDefLog();
  }

  private onWebSocketResArenaDefLog({ logList }: ResArenaDefLog): void {
    const { list_Logs, lab_NoneLog } = this.view;
    lab_NoneLog.visible = logList.length === 0;
    // The first function writes an entry into its row. The second handles clicks for the list as a
    // whole, so it has to compare the control that was hit with the row's button.
    this.fill(
      list_Logs,
      logList,
      (row, log) => row.updateView(log),
      (_log, hit, row) => {
        if (hit === row.btn_PlayBack) TipsManager.ins.showCenterFloatMsg('此功能暂未开放');
      },
    );
  }
}
