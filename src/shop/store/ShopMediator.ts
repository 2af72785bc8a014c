/*
 * Runs one shop screen: it reads the shop's table row, asks the server for the goods and redraws
 * the view from the answers. The row, the goods and the refresh count are the shared state, and
 * updateView with its two helpers derives the display from them. Refreshing and buying only send
 * requests, so the list stays as it is until an answer arrives. Answers that carry the id of
 * another shop are ignored.
 */
import { EventManager, fire, ShopType } from '../../core';
import { ClientSender, Protocol, type ResShopBuy, type ResShopInfo, type ShopGoodsInfo } from '../../net';
import { CollectionDataManager, GameDataManager, moduleEvents, ownedCount, priceAfter } from '../../state';
import { ClientComData, ConfigManager, type ModuleConfig, type ShopConfig } from '../../tables';
import { CommonUtil, canPay, ModuleRegister, Screen, TipsManager } from '../../ui';
import { ShopBackGroundViewUI } from './ShopBackGroundViewUI';
import type { ShopItem } from './ShopItem';
import { ShopVo } from './ShopVo';
import { linesOf, shops } from './shops';

const RULE = 12;

/** The height of the list with and without the refresh row. */
const [LOW, HIGH] = [770, 816];

/** Any of the seven shops. */
export class ShopMediator extends Screen<ShopBackGroundViewUI> {
  static readonly layout = ShopBackGroundViewUI;
  /**
   * While this is undefined, the coin box and the refresh row are hidden and the list is empty.
   */
  private shopConfig: ShopConfig | undefined;
  private goodsList: ShopGoodsInfo[] = [];
  /** Today's refreshes; undefined until the server has answered. */
  private reNum: number | undefined;

  /**
   * Without an explicit shop type, the module row decides: the sid of the mystery merchant opens
   * SHOP_SHADOM, and any other row, or none, opens SHOP_BLACK.
   */
  constructor(
    row: ModuleConfig | undefined,
    private readonly shopType: ShopType = row?.sid === ModuleRegister.shopMysteryMediator
      ? ShopType.SHOP_SHADOM
      : ShopType.SHOP_BLACK,
  ) {
    super(row);
  }

  protected override assets(): readonly string[] {
    return ['unpack/shop/stall.jpg'];
  }

  /**
   * The view comes first because the display methods read it, and the answers are registered
   * before setShopType sends the request they wait for.
   */
  protected initView(): void {
    const view = this.show(new ShopBackGroundViewUI());
    this.closeWith(view.btn_exit);
    this.explainWith(view.btn_Rule, RULE);
    this.tap(view.btn_Fresh, this.onFresh);
    this.answer(Protocol.RES_SHOP_INFO, this.resShopInfo);
    this.answer(Protocol.RES_SHOP_BUY, this.resShopBuy);
    this.setShopType(this.shopType);
  }

  private setShopType(shopType: ShopType): void {
    this.shopConfig = ConfigManager.ins.getShopConfig(shopType);
    // A first drawing before the answer, with the title and coin in place but no goods, since
    // reNum is still undefined.
    this.updateView();
    ClientSender.reqShopInfo(shopType);
  }

  // Server messages

  private resShopInfo({ id, reNum, goodsList }: ResShopInfo): void {
    if (id !== this.shopType) return;
    this.reNum = reNum;
    this.goodsList = goodsList;
    this.updateView();
    this.view.pan_Items.scrollTo(0);
    CollectionDataManager.ins.setCurrentPage(shops[id]?.page ?? 0);
  }

  private resShopBuy({ id, goods }: ResShopBuy): void {
    if (id !== this.shopType) return;
    // Swaps in the server's new copy of the bought line and keeps the order of the others. An
    // answer without goods matches no line and leaves the list as it was.
    this.goodsList = this.goodsList.map((line) => (line.goodsId === goods?.goodsId ? goods : line));
    this.updateGoods();
    this.updateCoin();
    TipsManager.ins.showCenterFloatMsg('购买成功', 28, '#EDE8DA');
    fire(EventManager.UPDATE_GOODS_BUY);
  }

  // Display

  private updateView(): void {
    const { view, shopType, shopConfig, reNum } = this;
    const isRefresh = shopConfig?.isRefresh === 1;
    view.lab_ShopTitle.text = shops[shopType]?.title ?? '';
    view.box_Fresh.visible = isRefresh;
    view.pan_Items.height = isRefresh ? LOW : HIGH;
    // Keeps the fade on the bottom edge of the list: 319 + 770 - 40 = 1049 with the refresh row,
    // 319 + 816 - 40 = 1095 without it.
    view.img_Fade.y = view.pan_Items.y + view.pan_Items.height - view.img_Fade.height;
    view.lab_BottomInfor.align = isRefresh ? 'left' : 'center';
    view.lab_SurTime.text = reNum === undefined ? '' : `今日剩余次数: ${this.refreshesLeft}`;
    // A price of 0 is falsy, so the text for "free" is shown in its place.
    view.lab_FreshMoney.text = reNum === undefined ? '' : priceAfter(reNum, ClientComData.shopTimesPrice) || '免费';
    this.updateCoin();
    this.updateGoods();
  }

  private updateCoin(): void {
    const { box_Coin, img_Coin, lab_CoinCount } = this.view;
    const { moneyType = 0 } = this.shopConfig ?? {};
    box_Coin.visible = moneyType > 0;
    img_Coin.skin = CommonUtil.getCointIconByType(moneyType) ?? '';
    lab_CoinCount.text = ownedCount(moneyType);
  }

  private updateGoods(): void {
    const { shopConfig, reNum, goodsList } = this;
    // Before the first answer goodsList is empty, and linesOf could then return the whole table as
    // locked goods, so nothing is listed until reNum is known.
    const lines = shopConfig && reNum !== undefined ? linesOf(shopConfig, goodsList) : [];
    this.fill(this.view.pan_Items, lines, this.drawLine, this.onLine);
  }

  /**
   * Goods made from the table have buyNum 0, so updateView stamps them as sold out; in the clan
   * shop the tip then replaces the stamp with the required level.
   */
  private drawLine(cell: ShopItem, line: ShopGoodsInfo | ShopVo): void {
    cell.updateView(line);
    if (this.shopType === ShopType.SHOP_CLAN && line instanceof ShopVo)
      cell.setCanNotBuyTip(`部落商店达到${line.OpenCondition}级解锁`);
  }

  /**
   * The daily allowance of the player's VIP row minus the refreshes used: 5 allowed and 2 used
   * leave 3. A vipId of 0 reads row 1. Before the first answer the result is 0, which makes
   * onFresh refuse the tap.
   */
  private get refreshesLeft(): number {
    const { vipId } = GameDataManager.ins.selfPlayerData;
    const grade = ConfigManager.ins.getVipConfig(vipId || 1);
    return this.reNum === undefined ? 0 : (grade?.shopRefreshTimes ?? 0) - this.reNum;
  }

  // Taps

  private onFresh(): void {
    // The default of 0 only serves the usage event below; refreshesLeft reads the field itself.
    const { shopType, reNum = 0 } = this;
    const { masteryLv = 0n } = GameDataManager.ins.selfPlayerData;
    if (shopType === ShopType.SHOP_SMELT) record(moduleEvents.ID_MELTING_SHOP, `${masteryLv}_${reNum}`);
    if (shopType === ShopType.SHOP_ARENA) record(moduleEvents.ID_ARENA_SHOP_REFRESH, reNum);
    if (this.refreshesLeft > 0) ClientSender.reqShopRefresh(shopType);
    else TipsManager.ins.showCenterFloatMsg('刷新次数不足');
  }

  private onLine(line: ShopGoodsInfo, hit: unknown, cell: ShopItem): void {
    // The list reports taps anywhere on a cell, but only the button buys.
    if (hit === cell.btn_BuyGoods) this.buy(line);
  }

  /**
   * The usage events go out before the checks, so they count attempts, not purchases. The clan
   * shop also needs a clan, and a clanId of 0 means there is none. The stock on screen changes
   * later, in resShopBuy.
   */
  private buy({ goodsId, configId, moneyType, money }: ShopGoodsInfo): void {
    const { shopType } = this;
    const { masteryLv = 0n, clanId = 0n } = GameDataManager.ins.selfPlayerData;
    if (shopType === ShopType.SHOP_SMELT) record(moduleEvents.ID_BUY_DRAWING, `${configId}_${masteryLv}`);
    if (shopType === ShopType.SHOP_ARENA) record(moduleEvents.ID_ARENA_SHOP, configId);
    if (!canPay(moneyType, money)) return;
    if (shopType === ShopType.SHOP_CLAN && clanId <= 0n) TipsManager.ins.showCenterFloatMsg('部落不存在');
    else ClientSender.reqShopBuy(shopType, goodsId);
  }
}

const record = (event: number, text: string | number): void => CollectionDataManager.ins.moduleEventSend(event, text);
