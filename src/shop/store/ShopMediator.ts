import { EventManager, ShopType } from '../../core';
import { ClientSender, Protocol, type ResShopBuy, type ResShopInfo, type ShopGoodsInfo } from '../../net';
import { CollectionDataManager, GameDataManager, held, moduleEvents, priceAfter } from '../../state';
import { ClientComData, ConfigManager, type ModuleConfig, type ShopConfig } from '../../tables';
import { CommonUtil, canPay, ModuleRegister, Screen, TipsManager } from '../../ui';
import { ShopBackGroundViewUI } from './ShopBackGroundViewUI';
import type { ShopItem, ShopLine } from './ShopItem';
import { linesOf, shops } from './shops';

const RULE = 12;

/** The goods reach further down where they cannot be exchanged. */
const [LOW, HIGH] = [770, 816];

/** Any of the seven shops. */
export class ShopMediator extends Screen<ShopBackGroundViewUI> {
  private row: ShopConfig | undefined;
  private goodsList: ShopGoodsInfo[] = [];
  /** Exchanges of today, once the server has told them. */
  private reNum: number | undefined;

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

  protected initView(): void {
    const view = this.show(new ShopBackGroundViewUI());
    this.closeWith(view.btn_exit);
    this.explainWith(view.btn_Rule, RULE);
    this.tap(view.btn_Fresh, this.onFresh);
    this.answer(Protocol.RES_SHOP_INFO, this.resShopInfo);
    this.answer(Protocol.RES_SHOP_BUY, this.resShopBuy);
    this.row = ConfigManager.ins.getShopConfig(this.shopType);
    this.updateView();
    ClientSender.reqShopInfo(this.shopType);
  }

  // The server's answers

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
    this.goodsList = this.goodsList.map((line) => (line.goodsId === goods?.goodsId ? goods : line));
    this.updateGoods();
    this.updateCoin();
    TipsManager.ins.showCenterFloatMsg('购买成功', 28, '#EDE8DA');
    EventManager.ins.dispatchEvent(EventManager.UPDATE_GOODS_BUY);
  }

  // What is shown

  private updateView(): void {
    const { view, shopType, row, reNum } = this;
    const isRefresh = row?.isRefresh === 1;
    view.lab_ShopTitle.text = shops[shopType]?.title ?? '';
    view.box_Fresh.visible = isRefresh;
    view.pan_Items.height = isRefresh ? LOW : HIGH;
    view.img_Fade.y = view.pan_Items.y + view.pan_Items.height - view.img_Fade.height;
    view.lab_BottomInfor.align = isRefresh ? 'left' : 'center';
    view.lab_SurTime.text = reNum === undefined ? '' : `今日剩余次数: ${this.refreshesLeft}`;
    view.lab_FreshMoney.text = reNum === undefined ? '' : priceAfter(reNum, ClientComData.shopTimesPrice) || '免费';
    view.btn_Fresh.disabled = reNum === undefined;
    this.updateCoin();
    this.updateGoods();
  }

  private updateCoin(): void {
    const { box_Coin, img_Coin, lab_CoinCount } = this.view;
    const { moneyType = 0 } = this.row ?? {};
    box_Coin.visible = moneyType > 0;
    img_Coin.skin = CommonUtil.getCointIconByType(moneyType) ?? '';
    lab_CoinCount.text = held(moneyType);
  }

  private updateGoods(): void {
    const isKnown = this.row && this.reNum !== undefined;
    const lines = isKnown && this.row ? linesOf(this.row, this.goodsList) : [];
    this.fill(this.view.pan_Items, lines, drawLine, this.onLine);
  }

  private get refreshesLeft(): number {
    const { vipId } = GameDataManager.ins.selfPlayerData;
    const grade = ConfigManager.ins.getVipConfig(vipId || 1) ?? ConfigManager.ins.getVipConfig(1);
    return this.reNum === undefined ? 0 : (grade?.shopRefreshTimes ?? 0) - this.reNum;
  }

  // Taps

  private onFresh(): void {
    const { shopType, reNum = 0 } = this;
    const { masteryLv = 0n } = GameDataManager.ins.selfPlayerData;
    if (shopType === ShopType.SHOP_SMELT) record(moduleEvents.ID_MELTING_SHOP, `${masteryLv}_${reNum}`);
    if (shopType === ShopType.SHOP_ARENA) record(moduleEvents.ID_ARENA_SHOP_REFRESH, reNum);
    if (this.refreshesLeft > 0) ClientSender.reqShopRefresh(shopType);
    else TipsManager.ins.showCenterFloatMsg('刷新次数不足');
  }

  private onLine(line: ShopLine, hit: unknown, cell: ShopItem): void {
    if (hit === cell.btn_BuyGoods) this.buy(line);
  }

  private buy({ goodsId, configId, moneyType, money }: ShopLine): void {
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

function drawLine(cell: ShopItem, line: ShopLine): void {
  cell.updateView(line);
}
