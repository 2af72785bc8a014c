/*
 * Shows two pages in one popup: power targets with their claim buttons, and the gift for the first
 * recharge. `initView` wires the controls, decides which tabs exist, selects a page and fills both
 * pages once. After that the server's answers drive it: a claim only sends a request, and the
 * event that follows redraws the list or the gift button and floats the goods. The shared state is
 * `hasBoth`, set by `updatePage` and read by `switchPage`, and `claimed`, the list against which
 * new claims are found.
 */
import { EventManager, TimerManager } from '../../core';
import type { Sprite } from '../../engine';
import { ClientSender } from '../../net';
import { GameDataManager, pages } from '../../state';
import { ConfigManager, type PowerRewardConfig } from '../../tables';
import { GoStrengthenDialog, InfoTips, iconOf, LayerManager, Screen, showItems } from '../../ui';
import { FrameAnimation, UIRole } from '../../ui/roles';
import { ActivityManager } from '../activity/ActivityManager';
import { Award, floatAwards, type GetAwardItem, goodsOf } from '../GetAwardItem';
import { ownForce } from './nextForceTarget';
import { RewardMainViewUI } from './RewardMainViewUI';

/**
 * The values double as indexes into `LIGHT.pages`, so their order must match the positions there.
 */
export enum RewardPage {
  FORCE = 0,
  FIRST_GIFT = 1,
}

/** The dragon shown for the first recharge, and the reward box with its fragments. */
const SHOW_DRAGON_SID = 110000032;
const GIFT = 65;
/** Position of the light below the selected tab, or below a single tab. */
const LIGHT = { alone: 373, pages: [230, 548] } as const;
/**
 * Left edge of a tab shown alone. The light at 373 is 91 to its right, much as 230 is to the first
 * tab's usual 139.
 */
const ALONE = 282;

const { ACTIVITY_FIRST_RECHARGE_GIFT } = ActivityManager;
/** Rewards for power in the first weeks, and the first recharge gift. */
export class RewardMainView extends Screen<RewardMainViewUI> {
  protected override readonly page = pages.MEDIATOR_MILITARY_STENGTH;
  /**
   * Created with the view, attached in `updateInfo` and released in `closing`.
   */
  private readonly role = new UIRole(SHOW_DRAGON_SID, false, 11);
  private hasBoth = false;
  /** Claims known so far. New ones float their goods. */
  private claimed: readonly number[] = GameDataManager.ins.ForceReceivedIDs;

  /**
   * The page to open with; `switchPage` keeps it up to date afterwards.
   */
  constructor(private pageIndex = RewardPage.FORCE) {
    super();
  }

  protected initView(): void {
    const view = this.show(new RewardMainViewUI(), LayerManager.TIP_LAYER);
    this.closeForOthers();
    this.closeWith(view.btn_close);
    this.tapWithSound(view.clip_force, 'cutover_click', () => this.switchPage(RewardPage.FORCE));
    this.tapWithSound(view.clip_openGift, 'cutover_click', () => this.switchPage(RewardPage.FIRST_GIFT));
    this.tap(view.btn_left, () => this.switchPage(RewardPage.FORCE));
    this.tap(view.btn_right, () => this.switchPage(RewardPage.FIRST_GIFT));
    this.tap(view.btn_forceUp, () => GoStrengthenDialog.ins.show());
    this.tapWithSound(view.btn_recharge, 'common_click_2', this.firstRecharge);
    this.listen(EventManager.UPDATE_FORCE_REWARD, this.updateUI);
    this.listen(EventManager.UPDATE_FRIST_REWARD, this.updatefristUI);
    this.every(1000, this.updateTime);
    new FrameAnimation(view.spr_lineAni).playAni('bg_lineEffect', true);
    // Must come before `switchPage`, which reads `hasBoth` to choose the tab frames and the
    // position of the light.
    this.updatePage();
    this.switchPage(this.pageIndex);
    this.showitem();
    this.updateInfo();
    this.updateTime();
  }

  protected override closing(): void {
    this.role.dispose();
  }

  /** Hides the tab of a finished offer and centres the other one. */
  private updatePage(): void {
    const { view } = this;
    const isForceOn = GameDataManager.ins.ForceRewardTime > 0;
    const isGiftOn = ActivityManager.ins.firstActivityId === ACTIVITY_FIRST_RECHARGE_GIFT;
    // True when both offers run and also when neither does, so the view never ends up without a
    // tab. With only one running, its tab alone stays visible and the arrows disappear.
    this.hasBoth = isForceOn === isGiftOn;
    for (const arrow of [view.btn_left, view.btn_right]) arrow.visible = this.hasBoth;
    view.clip_force.visible = isForceOn || !isGiftOn;
    view.clip_openGift.visible = isGiftOn || !isForceOn;
    if (!this.hasBoth) for (const tab of [view.clip_force, view.clip_openGift]) tab.x = ALONE;
  }

  /**
   * Frame 1 of a tab is its unselected look. A tab shown alone keeps frame 0, and the light then
   * stays at 373 instead of 230 or 548.
   */
  private switchPage(page: RewardPage): void {
    const { view, hasBoth } = this;
    this.pageIndex = page;
    view.spr_forcePage.visible = page === RewardPage.FORCE;
    view.spr_openGifts.visible = page === RewardPage.FIRST_GIFT;
    view.clip_force.index = hasBoth && page !== RewardPage.FORCE ? 1 : 0;
    view.clip_openGift.index = hasBoth && page !== RewardPage.FIRST_GIFT ? 1 : 0;
    view.spr_lineAni.x = hasBoth ? LIGHT.pages[page] : LIGHT.alone;
  }

  // Rewards for power

  private updateTime(): void {
    // Runs each second and after each power update, so the text switches to the end notice once no
    // time is left.
    const { ForceRewardTime } = GameDataManager.ins;
    this.view.lab_Count_down.text = ForceRewardTime > 0 ? TimerManager.toDayHourMin(ForceRewardTime) : '活动已结束';
  }

  /** Claimable targets come first, then the claimed ones in the order of their claims. */
  private showitem(): void {
    const { powerDic } = ConfigManager.ins;
    const { ForceReceivedIDs } = GameDataManager.ins;
    const open = powerDic.values.filter(({ sid }) => !ForceReceivedIDs.includes(sid));
    // Walks the claimed ids rather than the table, which keeps the order of the claims. An id
    // without a table row adds an empty list and so drops out.
    const claimed = ForceReceivedIDs.flatMap((sid) => powerDic.get(sid) ?? []);
    this.fill(this.view.pan_ForceList, [...open, ...claimed], this.drawTarget, this.onReceive);
  }

  private drawTarget(row: GetAwardItem, { sid, power, rewardId }: PowerRewardConfig): void {
    const { ForceReceivedIDs, ForceRewardTime } = GameDataManager.ins;
    // Reaching the power is not enough: once the time has run out, an unclaimed target counts as
    // unreached.
    const isDue = ownForce() >= power && ForceRewardTime > 0;
    // The claimed state is tested first, so a target stays claimed even if the player's power
    // falls or the offer ends.
    const state = ForceReceivedIDs.includes(sid) ? Award.CLAIMED : isDue ? Award.CLAIMABLE : Award.UNREACHED;
    row.updateView(`战力目标: ${power}`, rewardId, state);
    if (state === Award.UNREACHED) row.lab_title.color = '#d8321e';
  }

  private onReceive({ sid }: PowerRewardConfig, hit: Sprite | undefined, row: GetAwardItem): void {
    // The list reports taps anywhere on a row; only one on the row's own button claims.
    if (hit === row.btn_get) ClientSender.reqForceGetDonateReward(sid);
  }

  private updateUI(): void {
    const { ForceReceivedIDs } = GameDataManager.ins;
    // With 1 and 2 known and 1, 2 and 5 received, only the goods of 5 float. This works because
    // the handler stores a new array for each answer and leaves the old one, still held in
    // `claimed`, untouched.
    const added = ForceReceivedIDs.filter((sid) => !this.claimed.includes(sid));
    // Updated before the next event, or the same goods would float again.
    this.claimed = ForceReceivedIDs;
    floatAwards(added.flatMap((sid) => goodsOf(ConfigManager.ins.powerDic.get(sid)?.rewardId ?? 0)));
    this.showitem();
    this.updateTime();
  }

  // First recharge gift

  private get isGiftDue(): boolean {
    // The recharge needed for the gift comes from the activity's `arg1`, or is 1 without a table
    // row or value. A player without a `money` value counts as having 0.
    const least = Number(ConfigManager.ins.getActivityConfig(ACTIVITY_FIRST_RECHARGE_GIFT)?.arg1 ?? 1);
    return Number(GameDataManager.ins.selfPlayerData.money ?? 0) >= least;
  }

  private updateInfo(): void {
    const { view } = this;
    const kind = ConfigManager.ins.getHeroTypeConfig(SHOW_DRAGON_SID);
    const skill = ConfigManager.ins.getHeroSkillConfig(kind?.skillKey ?? 0);
    this.role.addParent(view.boxRoleUI, 0, 0, -1.5, 1.5);
    showItems(view.spr_prop, goodsOf(GIFT));
    view.btn_recharge.label = this.isGiftDue ? '领取' : '充值';
    // The dragon, the goods and the button are set by now, so a missing skill leaves only the
    // skill row unfilled.
    if (!skill) return;
    view.img_skill.skin = iconOf.skill(skill.icon);
    view.lab_skillName.text = skill.name;
    view.lab_skillInfo.text = skill.skillDesc;
    this.tap(view.img_skill, () => InfoTips.ins.showBySkill(skill));
  }

  private firstRecharge(): void {
    if (this.isGiftDue) ClientSender.ReqActivityFirstPayAward();
  }

  private updatefristUI(): void {
    this.view.btn_recharge.label = '已领取';
    // Keeps the button from sending another claim while the view stays open.
    this.view.btn_recharge.disabled = true;
    floatAwards(goodsOf(GIFT));
    ClientSender.ReqActivityList();
  }
}
