import { LG, TimerManager } from '../../core';
import { type ArenaDefLogInfo, ClientSender, Protocol, type ResArenaDefLog } from '../../net';
import { Screen, TipsManager } from '../../ui';
import { FightLogUI } from './FightLogUI';

const looks = {
  up: { arrow: 'arena/imh_up.png', colour: '#29E67A' },
  same: { arrow: '', colour: '#494f64' },
  down: { arrow: 'arena/img_down.png', colour: '#fc7157' },
} as const;

type Row = FightLogUI['list_Logs']['cells'][number];

function drawLog(row: Row, { atkName, isWin, lastRank, rank, time }: ArenaDefLogInfo): void {
  const change = lastRank - rank;
  const look = looks[change > 0 ? 'up' : change < 0 ? 'down' : 'same'];
  row.img_DefState.skin = isWin ? 'arena/img_txt_jjcsl.png' : 'arena/img_txt_jjcsb.png';
  row.lab_Name.text = atkName;
  row.lab_Rank.text = `${LG.getTXT('arena.curranktip')}${rank}`;
  row.img_rankArrows.skin = look.arrow;
  row.lab_RankChange.text = change || '';
  row.lab_RankChange.color = look.colour;
  const ago = TimerManager.getVagueTimeStr(TimerManager.getServerTime() - time);
  row.lab_time.text = `${ago}${LG.getTXT('arena.timetip')}`;
}

/** Who has challenged the player in the arena, and how it went. */
export class FightLogMediator extends Screen<FightLogUI> {
  protected initView(): void {
    const view = this.show(new FightLogUI());
    this.closeWith(view.btn_Close);
    this.closeBeside();
    view.lab_NoneLog.text = LG.getTXT('arena.nonelog');
    this.answer(Protocol.RES_ARENA_DEFLOG, this.resArenaDefLog);
    ClientSender.reqArenaDefLog();
  }

  private resArenaDefLog({ logList }: ResArenaDefLog): void {
    const { list_Logs, lab_NoneLog } = this.view;
    lab_NoneLog.visible = logList.length === 0;
    this.fill(list_Logs, logList, drawLog, (_log, hit, row) => {
      if (hit === row.btn_PlayBack) TipsManager.ins.showCenterFloatMsg('此功能暂未开放');
    });
  }
}
