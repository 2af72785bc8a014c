/*
 * Runs the donation half of the clan board. The board message supplies the starting counts and
 * claimed chests, and later changes come in through updateDonateData, addDonateInfo and the answer
 * to a claimed chest. Taps only send requests; the counts and chests are redrawn when new data
 * arrives. Chests and reward rows are matched by index, so the table's order must follow the
 * chests from left to right.
 */
import { RoleAttributeType, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import {
  type ClansDonateInfo,
  ClientSender,
  Protocol,
  type ResClansGetDonateReward,
  type ResClansNoticeInfo,
} from '../../net';
import { CollectionDataManager, GameDataManager, moduleEvents } from '../../state';
import { type ClanDonateConfig, ClientComData, ConfigManager, goodsIn } from '../../tables';
import { CommonUtil, floatGains, GoodsPreviewDialog, gainsOf, Page, TipsManager } from '../../ui';
import { ChestState, placeChests } from '../chest';
import { BAR, BoardBottomUI, times } from './BoardBottomUI';

/** Kinds of donations by table row. The layout's controls carry these names. */
const kinds = { 1: 'Normal', 2: 'Hight', 3: 'Super' } as const;
/**
 * The union of the three names, which lets the compiler check control names built from a kind.
 */
type Kind = (typeof kinds)[keyof typeof kinds];

/**
 * The id runs one ahead of the level it is compared with. For a vipLv of 5, id 5 gives 4 and is
 * too low, while id 6 passes. A missing id counts as -1 and fails even a vipLv of 0.
 */
const isTooLow = ({ vipLv }: ClanDonateConfig): boolean =>
  Number(GameDataManager.ins.selfPlayerData.vipId ?? 0n) - 1 < vipLv;

/** Donations of the day, and the chests that all members fill together. */
export class BoardBottomView extends Page<BoardBottomUI> {
  /** The player's donations of today, by kind. */
  private readonly given: Map<number, number>;
  /**
   * Ids of the reward rows whose chests were already opened today.
   */
  private readonly claimed: Set<number>;
  private todayValue = 0;

  constructor(
    host: Sprite,
    private readonly board: ResClansNoticeInfo,
  ) {
    super(host);
    this.given = new Map(board.donateList.map(({ donateId, num }) => [donateId, num]));
    this.claimed = new Set(board.todayIdList);
  }

  protected initView(): void {
    const view = this.show(new BoardBottomUI());
    const { lv, todayValue, todayMoney } = this.board;
    for (const [sid, kind] of Object.entries(kinds)) this.addKind(ConfigManager.ins.getClanDonate(sid), kind);
    placeChests(
      this.chests,
      this.rewards.map(({ count }) => count),
      BAR,
    );
    for (const [i, chest] of this.chests.entries()) this.tap(chest, () => this.onOpenBx(i));
    // The handler is set up with the view, before any tap can send a claim.
    this.answer(Protocol.RES_CLANS_GET_DONATE_REWARD, this.onWebSocketResClansGetDonateReward);
    this.updateDonateData(lv, todayValue, todayMoney);
    // This sets the gray state that the loop below reads, so it has to run first.
    this.updateDonateSurTimes();
    // Buttons without donations left at opening take no taps. Those used up later do, and say why they refuse.
    for (const button of [view.btn_NormalDon, view.btn_HightDon, view.btn_SuperDon]) button.mouseEnabled = !button.gray;
  }

  updateDonateData(lv: number, todayValue: number, todayMoney: number): void {
    const { view } = this;
    const limit = ConfigManager.ins.getClanLevel(lv)?.donateLimitMoney ?? 0;
    // A missing row or a goal of 0 becomes 1, which keeps the division for the bar from having a
    // zero divisor.
    const full = ConfigManager.ins.getClanDonateReward(ClientComData.clanDonateRewardMax + 1)?.count || 1;
    this.todayValue = todayValue;
    view.lab_ExpVal.text = `${todayMoney}/${limit}`;
    view.lab_TodayDonate.text = todayValue;
    // Values past the last goal are capped. Half of the goal gives a width of 289, and anything
    // from the goal upwards gives 578.
    view.probar_Exp.width = BAR.width * Math.min(1, todayValue / full);
    this.updateRewardState();
  }

  addDonateInfo({ donateId, num }: ClansDonateInfo): void {
    // The number replaces the old one, as it is the day's total for this kind and not an increase.
    this.given.set(donateId, num);
    this.updateDonateSurTimes();
  }

  private get rewards() {
    return ConfigManager.ins.clanDonateRewardDic.values;
  }

  private get chests() {
    const { img_box_0, img_box_1, img_box_2, img_box_3 } = this.view;
    return [img_box_0, img_box_1, img_box_2, img_box_3];
  }

  private addKind(row: ClanDonateConfig | undefined, kind: Kind): void {
    // A kind without a table row keeps its layout defaults and gets no tap handler.
    if (!row) return;
    const { view } = this;
    view[`lab_${kind}Price`].text = row.costNum;
    view[`img_${kind}Coin`].skin = CommonUtil.getCointIconByType(row.costType);
    view[`lab_${kind}GHB`].text = `+${row.clanGx}`;
    view[`lab_${kind}GXZ`].text = `+${row.clanGx}`;
    view[`lab_${kind}Pro`].text = `捐献度+${row.progress}`;
    this.tapWithSound(view[`btn_${kind}Don`], 'common_click_2', () => this.donate(row));
  }

  private leftOf({ sid, count }: ClanDonateConfig): number {
    // Never below 0: with a count of 3 and 4 given, none are left. A kind not yet given today
    // counts as 0.
    return Math.max(0, count - (this.given.get(sid) ?? 0));
  }

  private updateDonateSurTimes(): void {
    const { view } = this;
    for (const [sid, kind] of Object.entries(kinds)) {
      const row = ConfigManager.ins.getClanDonate(sid);
      if (!row) continue;
      view[times[kind]].text = `剩余次数:${this.leftOf(row)}`;
      view[`btn_${kind}Don`].gray = this.leftOf(row) === 0 || isTooLow(row);
    }
    const luxury = ConfigManager.ins.getClanDonate(3);
    // The note and the price line share one place, so exactly one of them shows. Without a row for
    // the third kind the price line stays.
    const isClosed = luxury !== undefined && isTooLow(luxury);
    view.lab_isVIP5.visible = isClosed;
    for (const control of [view.lab_SuperJx, view.lab_SuperPrice, view.img_SuperCoin]) control.visible = !isClosed;
  }

  private donate(row: ClanDonateConfig): void {
    // The level is checked before the count, so a player who fails both is told about the level.
    if (isTooLow(row)) TipsManager.ins.showCenterFloatMsg('VIP等级不足，请提升VIP等级后再试');
    else if (this.leftOf(row) === 0) TipsManager.ins.showCenterFloatMsg('今日捐献次数不足，请明天在试');
    else {
      // The remaining count is not lowered here; it changes when addDonateInfo is called with the
      // new total.
      ClientSender.reqClansDonate(row.sid);
      CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_DONATE, '0');
    }
  }

  private updateRewardState(): void {
    for (const [i, chest] of this.chests.entries()) {
      const reward = this.rewards[i];
      if (!reward) continue;
      const isOpened = this.claimed.has(reward.sid);
      // Reaching the goal exactly is enough. A claimed chest shows as opened whatever the day's
      // value is.
      const state = this.todayValue >= reward.count ? ChestState.DUE : ChestState.CLOSED;
      chest.show(isOpened ? ChestState.OPENED : state, reward.count);
      // Opened chests take no taps, so onOpenBx needs to tell apart only goals reached and not
      // reached.
      chest.mouseEnabled = !isOpened;
    }
  }

  private onOpenBx(index: number): void {
    const reward = this.rewards[index];
    if (!reward) return;
    // Below the goal a tap previews the contents; from the goal upwards it asks the server for
    // them.
    if (this.todayValue < reward.count) {
      this.openChild(new GoodsPreviewDialog('奖励预览', goodsIn(reward.reward)));
      return;
    }
    SoundsManager.ins.playEffect('treasure_open');
    ClientSender.reqClansGetDonateReward(reward.sid);
  }

  private onWebSocketResClansGetDonateReward({ rewardId, goodsList }: ResClansGetDonateReward): void {
    // A repeated answer for the same chest stops here, so its gains do not float twice.
    if (this.claimed.has(rewardId)) return;
    this.claimed.add(rewardId);
    // The chest must be in the claimed set by now, or it would be drawn as due again.
    this.updateRewardState();
    floatGains(gainsOf(goodsList, { before: '您获得了', names: { [RoleAttributeType.EXP_HERO]: '经验' } }), 22);
  }
}
