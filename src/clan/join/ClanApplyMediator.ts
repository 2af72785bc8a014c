import { EventManager, SoundsManager, TimerManager } from '../../core';
import { loader } from '../../engine';
import { type ClansInfo, ClientSender, Protocol, type ResClansList } from '../../net';
import { GameDataManager } from '../../state';
import type { ModuleConfig } from '../../tables';
import { countDown, Screen } from '../../ui';
import { HALL } from '../parts';
import { applyFor } from './application';
import { ClanApplyUI } from './ClanApplyUI';
import { ClanDetailMediator } from './ClanDetailMediator';
import { ClanSearchMediator } from './ClanSearchMediator';
import { CreateClanMediator } from './CreateClanMediator';
import { drawClan } from './clanList';

/** Time in ms for the answer that opens the hall, which follows shortly after the update of the player's clan. */
const ANSWER_PAUSE = 500;

/** Success code of an application that a leader has to approve. */
const APPLIED = 10003;

const waitWords = (left: number): string => `等待${TimerManager.toHourMinSecond(left)}才能加入公会`;

/** Lets a player without a clan join one, search for one or found one. */
export class ClanApplyMediator extends Screen<ClanApplyUI> {
  private clans: readonly ClansInfo[];
  private readonly joinTime: number;
  /** Time from which the player may join, in seconds of the server's clock. */
  private readonly joinableAt: number;
  private readonly applied = new Set<bigint>();
  /** Applications without an answer. The server answers in the order of the requests. */
  private readonly pending: bigint[] = [];
  private isNoCheck = false;
  private isAccepted = false;
  private detail: ClanDetailMediator | undefined;

  constructor(row?: ModuleConfig, { joinTime, clansInfoList }: Partial<ResClansList> = {}) {
    super(row);
    this.clans = clansInfoList ?? [];
    this.joinTime = joinTime ?? 0;
    this.joinableAt = TimerManager.getServerTime() + this.joinTime;
  }

  protected initView(): void {
    const view = this.show(new ClanApplyUI());
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_Refresh, 'common_click_2', () => ClientSender.reqClansListRefresh(this.isNoCheck));
    this.tapWithSound(view.btn_Create, 'common_click_2', () => this.openChild(new CreateClanMediator()));
    this.tapWithSound(view.btn_Search, 'common_click_2', () => this.openChild(new ClanSearchMediator()));
    this.tap(view.btn_DisCheck, this.onDisCheck);
    this.listen(EventManager.SHOW_CLAN_DETAIL, this.showDetail);
    this.listen(EventManager.ENTER_IN_CLAN, this.dispose);
    this.listen(EventManager.UPDATE_PLAYER_INFO, this.enterIfAccepted);
    this.answer(Protocol.RES_CLANS_LIST_REFRESH, this.onWebSocketResClansListRefresh);
    this.answer(Protocol.RESP_OPREATE_SUCCESS, ({ code }) => code === APPLIED && this.pending.shift());
    this.answer(Protocol.RESP_OPREATE_FAIL, this.onRefused);
    if (this.joinTime > 0) countDown(view.lab_JoinWait, this.joinTime, { words: waitWords, over: '可立即加入' });
    else view.lab_JoinWait.text = '可立即加入';
    this.updateClanList();
    // A clan that needs no approval opens its hall at once.
    loader.load(HALL);
  }

  private get wait(): number {
    return Math.max(0, this.joinableAt - TimerManager.getServerTime());
  }

  /**
   * A leader has accepted an earlier application. After joining or founding a clan, the server's answer closes this
   * screen before the pause ends.
   */
  private enterIfAccepted(): void {
    if (this.isAccepted || !GameDataManager.ins.selfPlayerData.clanId) return;
    this.isAccepted = true;
    this.after(ANSWER_PAUSE, () => ClientSender.reqClansEnterInfo(false));
  }

  private onWebSocketResClansListRefresh({ clansInfoList }: { clansInfoList: readonly ClansInfo[] }): void {
    this.clans = clansInfoList;
    this.applied.clear();
    this.updateClanList();
    this.view.pan_ClanList.scrollTo(0);
  }

  private updateClanList(): void {
    const { pan_ClanList, lab_NoneClan } = this.view;
    lab_NoneClan.visible = this.clans.length === 0;
    this.fill(
      pan_ClanList,
      this.clans,
      (row, clan) => drawClan(row, clan, this.applied.has(clan.clansId)),
      (clan, hit, row) => {
        if (hit === row.btn_Apply) this.apply(clan);
        else if (hit === row.btn_Detail) EventManager.ins.dispatchEvent(EventManager.SHOW_CLAN_DETAIL, clan);
      },
    );
  }

  private apply(clan: ClansInfo): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (applyFor(clan, this.wait)) this.mark(clan);
  }

  private mark({ clansId }: ClansInfo): void {
    this.pending.push(clansId);
    this.applied.add(clansId);
    this.view.pan_ClanList.refresh();
  }

  private onRefused(): void {
    const clansId = this.pending.shift();
    if (clansId !== undefined && this.applied.delete(clansId)) this.view.pan_ClanList.refresh();
  }

  private showDetail(clan: ClansInfo): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (this.detail) this.closeChild(this.detail);
    const card = new ClanDetailMediator(undefined, clan, () => this.wait, this.whileOpen(this.mark));
    this.detail = this.openChild(card);
  }

  /** Takes effect with the next refresh. */
  private onDisCheck(): void {
    this.isNoCheck = !this.isNoCheck;
    this.view.img_check.visible = this.isNoCheck;
  }
}
