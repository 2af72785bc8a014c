/*
 * Lets the player leaf through the VIP levels and claim their gifts. Two panels take turns: the
 * spare one is filled with the neighbouring level, slides in and becomes the visible one. The
 * field grade follows the level on show and decides the state of the buttons and which level gift
 * is claimed. A claim only sends a request; the buttons are refreshed from the player data when
 * the answer comes.
 */
import { stage } from '../../engine';
import { ClientSender, type ResVipAward } from '../../net';
import { GameDataManager, pages } from '../../state';
import { ConfigManager } from '../../tables';
import { floatGains, gainsOf, Page } from '../../ui';
import { ResVipAwardHandler } from '../handlers';
import { dailyGift, gradeGift } from './gifts';
import { ownGrade, showProgress } from './progress';
import type { VipPanel } from './VipPanel';
import { vipUI } from './vipUI';

/**
 * The award types of the protocol. GRADE has to agree with GRADE_AWARD in the handlers, which
 * sorts the answers by the same number.
 */
enum Award {
  DAILY = 1,
  GRADE = 2,
}

/**
 * The width of a VipPanel and thus the length of a slide, so one panel leaves exactly as the other
 * arrives.
 */
const WIDTH = 670;

/** The privileges and gifts of each VIP level. */
export class VipMediator extends Page<vipUI> {
  protected override readonly page = pages.MEDIATOR_VIP;
  /** The table row of the level that is shown. */
  private grade = 1;
  /** The visible panel, then the spare one. */
  private panels!: [VipPanel, VipPanel];

  protected initView(): void {
    const view = this.show(new vipUI());
    this.panels = [view.sprite_msg1, view.sprite_msg2];
    this.tap(view.btn_Left, () => this.changeSprite(-1));
    this.tap(view.btn_Right, () => this.changeSprite(1));
    for (const panel of this.panels) {
      this.tap(panel.btn_GetDaily, this.onDaily);
      this.tap(panel.btn_GetVip, this.onGetVip);
    }
    this.answer(ResVipAwardHandler, this.onWebSocketResvipAward);
    this.updataUI(this.panels[0], ownGrade());
  }

  /**
   * Closing the page during a slide could otherwise leave input switched off for the whole stage.
   */
  protected override closing(): void {
    stage.mouseEnabled = true;
  }

  private updataUI(panel: VipPanel, grade: number): void {
    const row = ConfigManager.ins.getVipConfig(grade);
    // For a level without a table row, both the panel and grade stay as they were.
    if (!row) return;
    this.grade = grade;
    showProgress(this.view);
    panel.fill(row);
    this.updateBtn();
  }

  private updateBtn(): void {
    const { vip_today_award = 0n, vipAwardList } = GameDataManager.ins.selfPlayerData;
    const isReached = this.grade <= ownGrade();
    for (const panel of this.panels)
      panel.updateBtn(isReached, vip_today_award > 0n, vipAwardList.includes(this.grade));
  }

  /** Slides to the previous or next level. Input is off until the slide ends. */
  private changeSprite(way: -1 | 1): void {
    const [old, next] = this.panels;
    // Stops at the first and last level before anything moves or input is switched off.
    if (!ConfigManager.ins.getVipConfig(this.grade + way)) return;
    this.panels = [next, old];
    this.updataUI(next, this.grade + way);
    // Going forward, way is 1: the next panel starts at 670 and moves to 0 while the old one moves
    // to -670. Going back mirrors this.
    next.x = way * WIDTH;
    next.visible = true;
    stage.mouseEnabled = false;
    this.move(old, { x: -way * WIDTH }, 1000, { ease: 'expoOut' });
    this.move(next, { x: 0 }, 1000, { ease: 'expoOut', done: () => this.onTween(old) });
  }

  private onTween(old: VipPanel): void {
    old.visible = false;
    stage.mouseEnabled = true;
  }

  private onDaily(): void {
    // The daily gift belongs to the player's own level, whichever level is on show; the gift in
    // onGetVip belongs to the level on show.
    ClientSender.reqVipAward(Award.DAILY, ownGrade());
  }

  private onGetVip(): void {
    ClientSender.reqVipAward(Award.GRADE, this.grade);
  }

  private onWebSocketResvipAward({ type, vipId }: ResVipAward): void {
    const row = ConfigManager.ins.getVipConfig(vipId);
    // A level missing from the table gives an empty list of gains, but the buttons are still
    // refreshed.
    const gifts = row ? (type === Award.DAILY ? dailyGift(row) : gradeGift(row)) : [];
    floatGains(gainsOf(gifts, { before: '恭喜你获得了', times: '×' }), 22);
    this.updateBtn();
  }
}
