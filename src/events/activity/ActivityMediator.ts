import { type Sprite, stopTween, type Tween } from '../../engine';
import { type ActivityInfo, ClientSender, type HandlerClass } from '../../net';
import { ENTRIES_UPDATE } from '../../state';
import { LayerManager, Screen } from '../../ui';
import { ActivityManager } from './ActivityManager';
import type { ActivityPage } from './ActivityPage';
import { ActivityViewUI } from './ActivityViewUI';
import * as answers from './handlers';
import { ExpendRankMediator } from './pages/ExpendRankMediator';
import { ImpactGrade } from './pages/ImpactGrade';
import { LoginRewardMediator } from './pages/LoginRewardMediator';
import { QuotaShopMediator } from './pages/QuotaShopMediator';
import { RechargRankMediator } from './pages/RechargRankMediator';
import { DailyRechargeMediator, SelfAddUpRechargeMediator } from './pages/recharges';
import { SignInMediator } from './pages/SignInMediator';
import { SingleRechargeView } from './pages/SingleRechargeView';
import { SelfExpendMediator, ServiceExpendMediator } from './pages/spending';

type PageClass = new (host: Sprite) => ActivityPage<any>;

const A = ActivityManager;

/** Distance and duration of the arrows' animation. */
const ARROW_SHIFT = { by: 10, ms: 500 } as const;

/** Each server answer with the page that shows it, and its activity. Any activity can have the recharge ranking. */
const pages = [
  [answers.ResActivityLinitShopInfo, QuotaShopMediator, A.ACTIVITY_SHOP],
  [answers.ResActivityConsumeSoloInfo, SelfExpendMediator, A.ACTIVITY_SELF_EXPEND],
  [answers.ResActivityConsumeServerInfo, ServiceExpendMediator, A.ACTIVITY_FULL_SERVICE_EXPEND],
  [answers.ResActivityConsumeSoloRankInfo, ExpendRankMediator, A.ACTIVITY_SELF_EXPEND_RANK],
  [answers.ResActivitySignUpInfo, SignInMediator, A.ACTIVITY_SIGN_IN],
  [answers.ResActivityEveryDayPayInfo, DailyRechargeMediator, A.ACTIVITY_DAILY_RECHARGE],
  [answers.ResActivityTotalDayLoginInfo, LoginRewardMediator, A.ACTIVITY_LOGIN_REWARD],
  [answers.ResActivityTotalPayInfo, SelfAddUpRechargeMediator, A.ACTIVITY_ADD_UP_RECHARGE],
  [answers.ResActivityPaySoloRankInfo, RechargRankMediator, undefined],
  [answers.ResActivityFixedPayHandler, SingleRechargeView, A.ACTIVITY_SINGLE_RECHARGE],
  [answers.ResActivityLevelRewardInfo, ImpactGrade, A.ACTIVITY_IMPACT_GRADE],
] as const;

/** The activity centre. It covers the head bar and the tabs. */
export class ActivityMediator extends Screen<ActivityViewUI> {
  private activities: readonly ActivityInfo[] = [];
  private currentidx = -1;
  private shown: ActivityPage<unknown> | undefined;
  /** Tab for which `shown` was opened. */
  private shownidx = -1;
  private readonly animatedArrows = new Map<Sprite, { tween: Tween; rest: number }>();

  protected initView(): void {
    const view = this.show(new ActivityViewUI(), LayerManager.TIP_LAYER);
    this.closeForOthers();
    this.closeWith(view.btn_close);
    this.tap(view.a_left, () => this.selectBy(-1));
    this.tap(view.a_right, () => this.selectBy(1));
    for (const [handler, page, activity] of pages)
      this.answer<object>(handler as HandlerClass<any>, (message) => this.addView(page, activity, message));
    this.listen(ENTRIES_UPDATE, this.loadActivities);
    this.loadActivities();
  }

  /** If the list arrives after the centre has opened, fills the tabs then. Later updates don't change them. */
  private loadActivities(): void {
    const { lab_None, a_left, a_right } = this.view;
    if (this.activities.length > 0) return;
    this.activities = [...ActivityManager.ins.activityList];
    const isEmpty = this.activities.length === 0;
    lab_None.visible = isEmpty;
    for (const arrow of [a_left, a_right]) arrow.visible = !isEmpty;
    this.onSelect(0);
  }

  private onSelect(index: number): void {
    const activity = this.activities[index];
    if (!activity || index === this.currentidx) return;
    this.currentidx = index;
    activity.isNewMsg = false;
    this.setPageVisible(index === this.shownidx);
    ClientSender.ReqActivityInfo(activity.activityId);
    this.drawTabs();
  }

  /** Without a page, the ribbon shows the centre's own title. */
  private setPageVisible(isVisible: boolean): void {
    if (this.shown) this.shown.getView().visible = isVisible;
    this.view.lab_title.visible = !isVisible;
  }

  /** The arrows scroll the tab strip. A tapped tab stays in place, so that a second tap hits the same one. */
  private selectBy(by: number): void {
    const index = this.currentidx + by;
    this.onSelect(index);
    if (index === this.currentidx) this.view.m_list.scrollTo(Math.max(0, index - 1));
  }

  private drawTabs(): void {
    const { m_list, a_left, a_right } = this.view;
    this.fill(
      m_list,
      this.activities,
      (cell, { activityId, isNewMsg }, index) => {
        cell.clip_activity.skin = `Activity/${activityId}.png`;
        cell.clip_activity.index = index === this.currentidx ? 0 : 1;
        cell.title_red.visible = isNewMsg;
      },
      (activity) => this.onSelect(this.activities.indexOf(activity)),
    );
    this.animateArrow(a_left, -ARROW_SHIFT.by, this.currentidx > 0);
    this.animateArrow(a_right, ARROW_SHIFT.by, this.currentidx < this.activities.length - 1);
  }

  /** An arrow is animated while there is another tab in its direction. */
  private animateArrow(arrow: Sprite, by: number, isActive: boolean): void {
    const running = this.animatedArrows.get(arrow);
    arrow.gray = !isActive;
    if (isActive === (running !== undefined)) return;
    if (running) {
      stopTween(running.tween);
      arrow.x = running.rest;
      this.animatedArrows.delete(arrow);
    } else {
      const tween = this.move(arrow, { x: arrow.x + by }, ARROW_SHIFT.ms, { ease: 'backIn', yoyo: true });
      this.animatedArrows.set(arrow, { tween, rest: arrow.x });
    }
  }

  /** Ignores answers for a tab that the player has left. */
  private addView(page: PageClass, activity: number | undefined, message: object): void {
    const current = this.activities[this.currentidx]?.activityId;
    const isLate = activity
      ? activity !== current && this.activities.some(({ activityId }) => activityId === activity)
      : pages.some(([, , own]) => own === current);
    if (isLate) return;
    if (!(this.shown instanceof page) || this.shown.disposed) {
      this.shown?.dispose();
      this.shown = this.openChild(new page(this.view.A_ViewStack));
    }
    this.shownidx = this.currentidx;
    this.setPageVisible(true);
    if (hasContent(message) || activity === A.ACTIVITY_LOGIN_REWARD) this.shown.update(message);
  }
}

/** Whether any field differs from its default. Answers for an activity without state are empty. */
const hasContent = (message: object): boolean =>
  Object.values(message).some((value) => (Array.isArray(value) ? value.length > 0 : Boolean(value)));
