import { EventManager, SoundsManager, TimerManager } from '../../core';
import { loader } from '../../engine';
import { type ClansInfo, ClientSender, Protocol, type ResClansList } from '../../net';
import { GameDataManager } from '../../state';
import type { ModuleConfig } from '../../tables';
import { countDown, Screen } from '../../ui';
import { HALL } from '../parts';
import { applyFor, whyFull, whyUnfit } from './application';
import { ClanApplyUI } from './ClanApplyUI';
import { ClanDetailMediator } from './ClanDetailMediator';
import { ClanSearchMediator } from './ClanSearchMediator';
import { CreateClanMediator } from './CreateClanMediator';
import { drawClan } from './clanList';

/** The news of a new clan comes shortly before the answer that leads into its hall. */
const ANSWER_PAUSE = 500;

const waitWords = (left: number): string => `等待${TimerManager.toHourMinSecond(left)}才能加入公会`;

/** Lets a player without a clan choose one, look for one, or found his own. */
export class ClanApplyMediator extends Screen<ClanApplyUI> {
  private clans: readonly ClansInfo[];
  private readonly joinTime: number;
  /** When the player may join, by the server's clock in seconds. */
  private readonly free: number;
  private readonly applied = new Set<bigint>();
  private isNoCheck = false;
  private isTaken = false;
  private detail: ClanDetailMediator | undefined;

  constructor(row?: ModuleConfig, { joinTime, clansInfoList }: Partial<ResClansList> = {}) {
    super(row);
    this.clans = clansInfoList ?? [];
    this.joinTime = joinTime ?? 0;
    this.free = TimerManager.getServerTime() + this.joinTime;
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
    this.listen(EventManager.UPDATE_PLAYER_INFO, this.enterIfTaken);
    this.answer(Protocol.RES_CLANS_LIST_REFRESH, this.onWebSocketResClansListRefresh);
    if (this.joinTime > 0) countDown(view.lab_JoinWait, this.joinTime, { words: waitWords, over: '可立即加入' });
    else view.lab_JoinWait.text = '可立即加入';
    this.updateClanList();
    // Whoever is taken at once walks straight into the hall.
    loader.load(HALL);
  }

  private get wait(): number {
    return Math.max(0, this.free - TimerManager.getServerTime());
  }

  /** A leader has accepted the player meanwhile. Joining or founding a clan is answered at once, which closes this screen. */
  private enterIfTaken(): void {
    if (this.isTaken || !GameDataManager.ins.selfPlayerData.clanId) return;
    this.isTaken = true;
    this.after(ANSWER_PAUSE, () => ClientSender.reqClansEnterInfo(false));
  }

  private onWebSocketResClansListRefresh({ clansInfoList }: { clansInfoList: readonly ClansInfo[] }): void {
    this.clans = clansInfoList;
    this.applied.clear();
    this.updateClanList();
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
    if (applyFor(clan, whyUnfit(clan, this.wait) ?? whyFull(clan))) this.mark(clan);
  }

  private mark({ clansId }: ClansInfo): void {
    this.applied.add(clansId);
    this.view.pan_ClanList.refresh();
  }

  private showDetail(clan: ClansInfo): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (this.detail) this.closeChild(this.detail);
    const card = new ClanDetailMediator(undefined, clan, () => this.wait, this.whileOpen(this.mark));
    this.detail = this.openChild(card);
  }

  /** The next refresh keeps to it. */
  private onDisCheck(): void {
    this.isNoCheck = !this.isNoCheck;
    this.view.img_check.visible = this.isNoCheck;
  }
}
