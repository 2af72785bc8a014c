/*
 * Runs a shop with two rows of offers, one limited across the server and one per player. The
 * server's message brings only the times shown at the top; the offers themselves come from
 * ActivityManager, which refresh reads again after each message and each answered purchase. A tap
 * on an offer is checked here against stock and the player's money before a request goes out.
 */
import { RoleAttributeType, TimerManager } from '../../../core';
import type { Sprite } from '../../../engine';
import { type ActivityLimitGoodsInfo, ClientSender, type Message, type Protocol } from '../../../net';
import { ownedCount } from '../../../state';
import { countDown, TipsManager } from '../../../ui';
import { rowSkins } from '../../../ui/parts';
import { ActivityManager } from '../ActivityManager';
import { ActivityPage, openUntil } from '../ActivityPage';
import { ResActivityLimitShopBuy } from '../handlers';
import { type OfferCell, QuotaShopViewUI } from './QuotaShopViewUI';

type Info = Message<typeof Protocol.RES_ACTIVITY_LIMIT_SHOP_INFO>;

const RULE = 102;
const { GOLD, GEMS } = RoleAttributeType;
/**
 * Currencies an offer can be priced in, with the icon and the text for too little money. An offer
 * in another currency gets no icon, and onOffer ignores taps on it.
 */
const coins: Partial<Record<number, { skin: string; short: string }>> = {
  [GEMS]: { skin: 'comp/icon_zhenszhu.png', short: '钻石不足！' },
  [GOLD]: { skin: 'comp/icon_beike.png', short: '金贝不足！' },
};

/** A shop with limited stock. */
export class QuotaShopMediator extends ActivityPage<Info, QuotaShopViewUI> {
  protected override readonly ending = openUntil('活动日期：');

  protected initView(): void {
    const view = this.show(new QuotaShopViewUI());
    this.showEnd(view.item0_endTime);
    this.explainWith(view.btn_ruleExplain, RULE);
    this.tap(view.btn_topUp, () => TipsManager.ins.showNotOpenYet());
    this.answer(ResActivityLimitShopBuy, this.refresh);
  }

  update({ endTime, nextUpdateTime }: Info): void {
    const { item0_endTime, refresh_time } = this.view;
    // A refresh time that has passed counts as 0, so left is never negative, unlike the endTime of
    // a shop without end. With nextUpdateTime 5000 and server time 1400, left is 3600 seconds.
    const left = Math.max(0, nextUpdateTime - TimerManager.getServerTime());
    const words = (seconds: number) => `下次刷新时间：${TimerManager.toHourMin(seconds)}`;
    this.showEnd(item0_endTime, endTime);
    // Only a shop that ends counts down.
    countDown(refresh_time, endTime < 0 ? endTime : left, { words, endless: words(left) });
    this.refresh();
  }

  private refresh(): void {
    const { fullServiceLimitGoods, selfLimitGoods } = ActivityManager.ins;
    this.fill(this.view.fullService_shopList, fullServiceLimitGoods, this.drawOffer, this.onOffer);
    this.fill(this.view.self_shopList, selfLimitGoods, this.drawOffer, this.onOffer);
  }

  private drawOffer(cell: OfferCell, offer: ActivityLimitGoodsInfo): void {
    const { itemId, itemNum, num, buyNum, moneyType, moneyNum } = offer;
    // Uses the same test as onOffer, so the sold-out look and the refusal to buy agree. With num
    // -1 and buyNum 2 the offer is open and has no stock line; with num 0 it is sold out whatever
    // buyNum says.
    const isSold = isSoldOut(offer);
    cell.img_row.skin = isSold ? rowSkins.done : rowSkins.open;
    cell.goodsIcon.setGoodIdData(itemId, { id: itemId, num: itemNum });
    cell.left_num.text = num < 0 ? '' : `剩余${num}个`;
    cell.moneyType.skin = coins[moneyType]?.skin ?? '';
    cell.moneyNum.text = moneyNum;
    cell.buy_num.text = buyNum;
    // The buy button and its counter give way to the sold-out mark. Both states are set on each
    // draw, so a cell can be reused for another offer.
    for (const part of [cell.a_buy, cell.img_red, cell.buy_num]) part.visible = !isSold;
    cell.a_mask.visible = isSold;
  }

  private onOffer(offer: ActivityLimitGoodsInfo, hit: Sprite | undefined, cell: OfferCell): void {
    const coin = coins[offer.moneyType];
    // Only the buy button starts a purchase; taps elsewhere on the cell do nothing.
    if (hit !== cell.a_buy || !coin || isSoldOut(offer)) return;
    // Owning exactly the price is enough. Nothing is deducted or redrawn here: the page changes
    // when ResActivityLimitShopBuy arrives and calls refresh.
    if (ownedCount(offer.moneyType) >= offer.moneyNum) ClientSender.ReqActivityLimitShopBuy(offer.sid);
    else TipsManager.ins.showCenterFloatMsg(coin.short);
  }
}

/** A negative stock means no server-wide limit, only one per player. */
const isSoldOut = ({ num, buyNum }: ActivityLimitGoodsInfo): boolean => num === 0 || buyNum <= 0;
