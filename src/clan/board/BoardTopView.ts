/*
 * Keeps the clan's data from the server's answer and redraws from it. Answers and calls from the
 * board first change info or logs, then call showClanInfo or updateLogsShow, so a later redraw,
 * such as after a change of tab, shows the latest state. Edits go through child windows that send
 * a request; the text here changes when RES_CLANS_NOTICE_CHANGE brings it back. The full log
 * window hands its newest entries over through UPDATE_DONATE_LOGS.
 */
import { EventManager } from '../../core';
import type { Sprite } from '../../engine';
import { type ClansDonateLogInfo, Protocol, type ResClansNoticeChange, type ResClansNoticeInfo } from '../../net';
import { ConfigManager } from '../../tables';
import { Page, type Screen, TipsManager } from '../../ui';
import { tidy } from '../../ui/tidy';
import { rightsOf } from '../parts';
import { BoardTopUI } from './BoardTopUI';
import { ChangeNameMediator } from './ChangeNameMediator';
import { ChangeNoticeMediator } from './ChangeNoticeMediator';
import { DonateLogsMediator } from './DonateLogsMediator';
import { donationLine, latestFirst } from './donationLine';

const GAP = 3;
/** Difference between the bar's frame and its fill on each side. */
const FRAME = 5;

/** The field that an answer changes, by its type. */
const texts = { 1: 'clansName', 2: 'notice', 3: 'outNotice' } as const;

/** The clan's name, level and texts, and the latest donations. */
export class BoardTopView extends Page<BoardTopUI> {
  /**
   * Newest first, which updateLogsShow relies on because it draws from the front. It may hold more
   * entries than there are rows.
   */
  private logs: ClansDonateLogInfo[];

  constructor(
    host: Sprite,
    private readonly info: ResClansNoticeInfo,
    private readonly job: number,
  ) {
    super(host);
    this.logs = latestFirst(info.logList);
  }

  protected initView(): void {
    const view = this.show(new BoardTopUI());
    const open = (button: typeof view.btn_LookMore, right: 'isChangeName' | 'isChangeInfo', make: () => Screen) =>
      this.tapWithSound(button, 'common_click_2', () => {
        // The rights are looked up at each tap, for the job given at construction. A job without
        // an entry gets the refusal.
        if (rightsOf(this.job)?.[right]) this.openChild(make());
        else TipsManager.ins.showCenterFloatMsg('权限不足');
      });
    open(view.btn_ChangeName, 'isChangeName', () => new ChangeNameMediator());
    open(view.btn_ChangeManifesto, 'isChangeInfo', () => new ChangeNoticeMediator('manifesto'));
    open(view.btn_ChangeNotice, 'isChangeInfo', () => new ChangeNoticeMediator('notice'));
    this.tapWithSound(view.btn_LookMore, 'common_click_2', () => this.openChild(new DonateLogsMediator()));
    this.answer(Protocol.RES_CLANS_NOTICE_CHANGE, this.onWebSocketResClansNoticeChange);
    this.listen(EventManager.UPDATE_DONATE_LOGS, this.updateLogs);
    this.showClanInfo();
    this.updateLogsShow();
  }

  /** Page 0 shows the clan, page 1 the latest donations. */
  turn(page: number): void {
    const { pan_Info, pan_Logs } = this.view;
    pan_Info.visible = page === 0;
    pan_Logs.visible = page === 1;
    if (page === 0) this.showClanInfo();
    else this.updateLogsShow();
  }

  updateClanInfo(lv: number, exp: number): void {
    Object.assign(this.info, { lv, exp });
    this.showClanInfo();
  }

  addDonateLog(entry: ClansDonateLogInfo): void {
    // Put in front without sorting, so the entry is taken to be newer than those already held.
    this.logs = [entry, ...this.logs];
    this.updateLogsShow();
  }

  private updateLogs(logs: readonly ClansDonateLogInfo[]): void {
    this.logs = [...logs];
    this.updateLogsShow();
  }

  private onWebSocketResClansNoticeChange({ type, content }: ResClansNoticeChange): void {
    // The cast only satisfies the type checker: a type other than 1, 2 or 3 yields undefined and
    // leaves the board as it is.
    const text = texts[type as keyof typeof texts];
    if (!text) return;
    this.info[text] = content;
    this.showClanInfo();
  }

  private showClanInfo(): void {
    const { view, info } = this;
    const next = ConfigManager.ins.getClanLevel(info.lv)?.exp ?? 0;
    view.lab_ClanName.text = tidy(info.clansName);
    view.lab_clanID.text = `(${info.clansId})`;
    // Comes after the name is set, because textWidth depends on it. A name 100 wide puts the id at
    // 296 + 100 + 3 = 399, and the id gets the 562 - 399 = 163 that remain before the button.
    view.lab_clanID.x = view.lab_ClanName.x + view.lab_ClanName.textWidth + GAP;
    view.lab_clanID.width = view.btn_ChangeName.x - view.lab_clanID.x;
    view.lab_ClanLv.text = info.lv;
    view.lab_ExpVal.text = `${info.exp}/${next}`;
    // A full fill is 354 - 2 * 5 = 344 wide, so 50 of 200 experience gives 86. If the table has no
    // goal for the level, next is 0; the bar is then drawn full and nothing is divided by zero.
    view.img_lvEX.width = (view.img_lvexBg.width - 2 * FRAME) * (next ? info.exp / next : 1);
    view.lab_Manifesto.text = info.outNotice;
    view.lab_Notice.text = info.notice;
  }

  private updateLogsShow(): void {
    const { view, logs } = this;
    const lines = [view.html_0, view.html_1, view.html_2, view.html_3, view.html_4];
    for (const [i, line] of lines.entries()) {
      // Undefined past the end of a short log, which blanks the row instead of keeping its former
      // text.
      const entry = logs[i];
      line.innerHTML = entry ? donationLine(entry) : '';
    }
    view.lab_NoneLogs.visible = logs.length === 0;
  }
}
