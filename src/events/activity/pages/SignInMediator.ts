/*
 * Runs the monthly sign-in calendar and the five chests for accumulated days. A server message
 * sets the month and whether today is signed; the count of signed days and the claimed chests live
 * in ActivityManager. draw rebuilds the calendar and then the chests from these, and runs on each
 * message and after a successful sign-in. Table rows are found by an id made of the month's offset
 * and the day, the same id the server uses in its answers.
 */
import { TimerManager } from '../../../core';
import type { Sprite } from '../../../engine';
import { ClientSender, type Message, type Protocol } from '../../../net';
import { GameDataManager } from '../../../state';
import { ConfigManager, goodsIn } from '../../../tables';
import { GoodsPreviewDialog } from '../../../ui';
import { floatAwards } from '../../GetAwardItem';
import { ActivityManager } from '../ActivityManager';
import { ActivityPage } from '../ActivityPage';
import { ResActivitySignUp, ResActivitySignUpAddUp } from '../handlers';
import { BAR, type DayCell, SignInViewUI } from './SignInViewUI';
import { Day, daysOf, monthLength, monthOffset } from './signInDays';

type Info = Message<typeof Protocol.RES_ACTIVITY_SIGN_UP_INFO>;

/** Signed days for the last chest, and from one chest to the next. */
const FULL = 25;
/**
 * The chests stand at 5, 10, 15, 20 and 25 days; the captions in SignInViewUI repeat this step as
 * a plain 5, so change both together.
 */
const STEP = 5;
/**
 * Scale of the award icon on days that cannot be signed now; the signable day shows it at full
 * size.
 */
const SMALL = 0.65;
/**
 * Scale of the background of the signable day, which makes it stand out.
 */
const RAISED = 1.2;

/** The monthly sign-in calendar. One cell can be signed each day. */
export class SignInMediator extends ActivityPage<Info, SignInViewUI> {
  /**
   * Set by update and used for each table id, so it must be current before draw or rowOf runs.
   */
  private month = 1;

  protected initView(): void {
    const view = this.show(new SignInViewUI());
    const { signIn_giftBag0, signIn_giftBag1, signIn_giftBag2, signIn_giftBag3, signIn_giftBag4 } = view;
    const chests = [signIn_giftBag0, signIn_giftBag1, signIn_giftBag2, signIn_giftBag3, signIn_giftBag4];
    for (const [i, chest] of chests.entries())
      this.tapWithSound(chest, 'treasure_open', () => this.getOrShowGift(STEP * (i + 1)));
    this.answer(ResActivitySignUp, this.signInSuccess);
    this.answer(ResActivitySignUpAddUp, this.signInAddUpAward);
  }

  update({ month, isSign }: Info): void {
    this.month = month;
    this.view.signIn_month.text = `${month}月签到`;
    this.draw(isSign === 1);
    // Scrolls to the first cell after the signed days: indexes start at 0, so after 7 signed days
    // index 7 is the cell of day 8.
    this.view.signIn_list.scrollTo(ActivityManager.ins.signInDays);
  }

  private draw(isSignedToday: boolean): void {
    const { signInDays } = ActivityManager.ins;
    const isLeapYear = TimerManager.isLeapYear(TimerManager.toYear()) === 1;
    // One state per day of the month; the leap year matters for the length of February.
    const days = daysOf(monthLength(this.month, isLeapYear), signInDays, isSignedToday);
    this.view.signIn_day.text = `${signInDays}天`;
    this.fill(this.view.signIn_list, days, this.drawDay, this.onDay);
    this.updataAddUpAward();
  }

  /**
   * Expects a day counted from 1, hence the index + 1 in drawDay. The result is undefined if the
   * table has no such row, and callers allow for that.
   */
  private rowOf(day: number) {
    return ConfigManager.ins.getSignInConfig(monthOffset(this.month) + day);
  }

  private drawDay(cell: DayCell, state: Day, index: number): void {
    const row = this.rowOf(index + 1);
    const [award] = goodsIn(row?.normalReward ?? '');
    const isOpen = state === Day.SIGNABLE;
    cell.day_num.text = `第${index + 1}天`;
    cell.day_num.y = isOpen ? -2 : 11;
    cell.signIn_award.visible = award !== undefined;
    if (award) cell.signIn_award.setGoodIdData(award.id, award, false, true);
    // On the signable day the icon lets the press through to signIn_bg, the one part onDay
    // accepts. On other days the icon takes the mouse itself.
    cell.signIn_award.mouseEnabled = !isOpen;
    cell.signIn_award.scaleX = cell.signIn_award.scaleY = isOpen ? 1 : SMALL;
    cell.signIn_bg.skin = `Activity/img_bg_mrqd${isOpen ? 'b' : 's'}.png`;
    cell.signIn_bg.scaleX = cell.signIn_bg.scaleY = isOpen ? RAISED : 1;
    // A vipRequest above 0 marks a day with a doubled reward, and the badge shows the level
    // needed.
    cell.signIn_double.visible = (row?.vipRequest ?? 0) > 0;
    cell.Fclip_vip.value = row?.vipRequest ?? 0;
    cell.signIn_get.visible = state === Day.SIGNED;
  }

  private onDay(state: Day, hit: Sprite | undefined, cell: DayCell): void {
    if (state === Day.SIGNABLE && hit === cell.signIn_bg) ClientSender.ReqActivitySignUp();
  }

  /** Some days pay twice from a VIP level on. */
  private signInSuccess({ sid }: { sid: number }): void {
    // Redraws with today as signed; the new count has to be in ActivityManager by now, as draw
    // reads it from there.
    this.draw(true);
    const row = ConfigManager.ins.getSignInConfig(sid);
    // vipId is one above the actual level, and a missing one counts as level 0. With vipId 4 the
    // grade is 3, so on a day with vipRequest 3 an award of 2 floats up as 4.
    const grade = Number(GameDataManager.ins.selfPlayerData.vipId ?? 1) - 1;
    const times = row && row.vipRequest > 0 && grade >= row.vipRequest ? 2 : 1;
    floatAwards(goodsIn(row?.normalReward ?? '').map(({ id, num }) => ({ id, num: num * times })));
  }

  // Chests for signed days

  private updataAddUpAward(): void {
    const { view } = this;
    const { signInDays, AddUpGotList } = ActivityManager.ins;
    // Ten signed days fill 10/25 of 556, about 222. The cap keeps the bar inside its frame on days
    // 26 to 31.
    view.img_Fill.width = BAR * Math.min(1, signInDays / FULL);
    const chests = [
      [view.signIn_giftBag0, view.img_boxBg0],
      [view.signIn_giftBag1, view.img_boxBg1],
      [view.signIn_giftBag2, view.img_boxBg2],
      [view.signIn_giftBag3, view.img_boxBg3],
      [view.signIn_giftBag4, view.img_boxBg4],
    ] as const;
    for (const [i, [chest, background]] of chests.entries()) {
      const days = STEP * (i + 1);
      // AddUpGotList holds row ids, not day counts, so the month's offset is added first. Frame 0
      // is for a claimed chest, frame 1 for one still to be claimed.
      chest.index = AddUpGotList.includes(monthOffset(this.month) + days) ? 0 : 1;
      background.skin = `clan/img_bg_ghgx${days <= signInDays ? 3 : ''}.png`;
    }
  }

  /** Claims a chest, or previews its contents if that is not possible. */
  private getOrShowGift(days: number): void {
    const row = this.rowOf(days);
    const { AddUpGotList, signInDays } = ActivityManager.ins;
    if (!row) return;
    // A chest already claimed or not yet reached opens the preview instead, so each chest with a
    // row responds to a tap.
    if (!AddUpGotList.includes(row.sid) && signInDays >= row.day) ClientSender.ReqActivitySignUpAddUp(row.sid);
    else this.openChild(new GoodsPreviewDialog('奖励预览', goodsIn(row.specialReward)));
  }

  /**
   * Only the chests change after such a claim, so the calendar is not redrawn.
   */
  private signInAddUpAward({ sid }: { sid: number }): void {
    this.updataAddUpAward();
    floatAwards(goodsIn(ConfigManager.ins.getSignInConfig(sid)?.specialReward ?? ''));
  }
}
