/*
 * Opens the board's frame at once and asks the server for its contents; both halves are built when
 * the answer comes. Until then top and bottom are undefined, so tab presses and donation answers
 * pass over them through optional calls. Later donation answers give level and experience to the
 * upper half and today's values to the lower one.
 */
import { ClientSender, Protocol, type ResClansDonate, type ResClansNoticeInfo } from '../../net';
import { pages } from '../../state';
import { Screen, type TabRow } from '../../ui';
import { BoardBottomView } from './BoardBottomView';
import { BoardTopView } from './BoardTopView';
import { BoradMainUI } from './BoradMainUI';

/** The clan's board: name, texts and donations. */
export class BoardMainMediator extends Screen<BoradMainUI> {
  protected override readonly page = pages.MEDIATOR_CLAN_NOTICE;
  private tabs: TabRow | undefined;
  private top: BoardTopView | undefined;
  private bottom: BoardBottomView | undefined;

  constructor(private readonly job: number) {
    super();
  }

  protected initView(): void {
    const view = this.show(new BoradMainUI());
    this.closeWith(view.btn_Close);
    this.tabs = this.bindTabs([view.clip_clan_message, view.clip_donate], (page) => this.top?.turn(page), {
      again: true,
    });
    this.answer(Protocol.RES_CLANS_NOTICE_INFO, this.onWebSocketResClansNoticeInfo);
    this.answer(Protocol.RES_CLANS_DONATE, this.onWebSocketResClansDonate);
    // Asked last, once the handlers for the answers are in place.
    ClientSender.reqClansNoticeInfo();
  }

  private onWebSocketResClansDonate({ lv, exp, logInfo, todayValue, todayMoney, doanteInfo }: ResClansDonate): void {
    this.top?.updateClanInfo(lv, exp);
    if (logInfo) this.top?.addDonateLog(logInfo);
    this.bottom?.updateDonateData(lv, todayValue, todayMoney);
    if (doanteInfo) this.bottom?.addDonateInfo(doanteInfo);
  }

  /** Ignores the second of two answers, which arrive if the player has closed and reopened the board meanwhile. */
  onWebSocketResClansNoticeInfo(board: ResClansNoticeInfo): void {
    const { spr_Top, spr_Button } = this.view;
    if (this.top) return;
    // Both halves get the same answer object, and the upper one writes later changes of level and
    // texts into it.
    this.top = this.openChild(new BoardTopView(spr_Top, board, this.job));
    // The player may have chosen the second tab while waiting, so the new half starts at the tab's
    // index and not at 0.
    this.top.turn(this.tabs?.index ?? 0);
    this.bottom = this.openChild(new BoardBottomView(spr_Button, board));
  }
}
