/*
 * Shows clans to a player who has none, along with the time left until joining is allowed. The
 * offer brings the first list and the waiting time; answers to the refresh button bring later
 * lists. Rows and the detail window receive the function wait, so they can ask for the time left
 * when they need it instead of holding an old number. The screen closes on ENTER_IN_CLAN, which
 * the clan's hall fires when it opens.
 */
import { EventManager, TimerManager } from '../../core';
import { loader } from '../../engine';
import { type ClansInfo, ClientSender, Protocol, type ResClansList, type ResClansListRefresh } from '../../net';
import type { ModuleConfig } from '../../tables';
import { countDown, Screen } from '../../ui';
import { HALL } from '../parts';
import { ClanApplyUI } from './ClanApplyUI';
import { ClanDetailMediator } from './ClanDetailMediator';
import { ClanSearchMediator } from './ClanSearchMediator';
import { CreateClanMediator } from './CreateClanMediator';
import { showClans } from './clanList';

const waitWords = (left: number): string => `等待${TimerManager.toHourMinSecond(left)}才能加入公会`;

/** Lets a player without a clan join one, search for one or found one. */
export class ClanApplyMediator extends Screen<ClanApplyUI> {
  /** Time from which the player may join, in seconds of the server's clock. */
  private joinableAt = 0;
  private isNoCheck = false;
  private detail: ClanDetailMediator | undefined;

  constructor(
    row?: ModuleConfig,
    private readonly offer: Partial<ResClansList> = {},
  ) {
    super(row);
  }

  protected initView(): void {
    const view = this.show(new ClanApplyUI());
    // Without an offer the player may join at once, and the list starts empty.
    const { joinTime = 0, clansInfoList = [] } = this.offer;
    // Kept as a moment because joinTime goes stale while the screen is open. At server time 1000
    // with 60 to wait this is 1060; at 1030 wait gives 30, and from 1060 on it gives zero or less.
    this.joinableAt = TimerManager.getServerTime() + joinTime;
    this.closeWith(view.btn_Close);
    // Reads isNoCheck at the tap, so the choice as it then stands goes into the request.
    this.tapWithSound(view.btn_Refresh, 'common_click_2', () => ClientSender.reqClansListRefresh(this.isNoCheck));
    this.tapWithSound(view.btn_Create, 'common_click_2', () => this.openChild(new CreateClanMediator()));
    this.tapWithSound(view.btn_Search, 'common_click_2', () => this.openChild(new ClanSearchMediator()));
    this.tap(view.btn_DisCheck, this.onDisCheck);
    this.listen(EventManager.SHOW_CLAN_DETAIL, this.showDetail);
    this.listen(EventManager.ENTER_IN_CLAN, this.dispose);
    this.answer(Protocol.RES_CLANS_LIST_REFRESH, this.onWebSocketResClansListRefresh);
    if (joinTime > 0) countDown(view.lab_JoinWait, joinTime, { words: waitWords, over: '可立即加入' });
    else view.lab_JoinWait.text = '可立即加入';
    this.showClans(clansInfoList);
    // A clan that needs no approval opens its hall at once.
    loader.load(HALL);
  }

  /** Seconds until the player may join a clan. */
  private readonly wait = (): number => this.joinableAt - TimerManager.getServerTime();

  private onWebSocketResClansListRefresh({ clansInfoList }: ResClansListRefresh): void {
    this.showClans(clansInfoList);
    // Comes after the filling, so that the new list starts at its first clan even if the player
    // had scrolled down the old one.
    this.view.pan_ClanList.scrollTo(0);
  }

  private showClans(clans: readonly ClansInfo[]): void {
    this.view.lab_NoneClan.visible = clans.length === 0;
    // Calls the function from clanList, not this method. As an arrow function, wait keeps its this
    // when it is handed on.
    showClans(this.view.pan_ClanList, clans, this.wait);
  }

  private showDetail(clan: ClansInfo): void {
    // Closes the details shown before, so that choosing several clans in turn does not pile up
    // windows.
    if (this.detail) this.closeChild(this.detail);
    this.detail = this.openChild(new ClanDetailMediator(undefined, clan, this.wait));
  }

  /** Takes effect with the next refresh. */
  private onDisCheck(): void {
    this.isNoCheck = !this.isNoCheck;
    this.view.img_check.visible = this.isNoCheck;
  }
}
