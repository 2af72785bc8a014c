/*
 * Runs the arena screen. It connects the buttons and the handlers for replies first and requests
 * the arena's data last; the reply then fills the rank, the fights left and the rivals. The place
 * in fighterArr is also the place of the card, so a tap on a card finds its rival by index. The
 * player's own rank goes into the shared arenaRanks, where the cards and the reward window read
 * it.
 */
import { LG, LookPlayerType, ShopType, VipBuyType } from '../../core';
import { type ArenaFighterInfo, ClientSender, Protocol, type ResArenaBuyNum, type ResArenaInfo } from '../../net';
import { arenaRanks, GameDataManager, pages, priceAfter } from '../../state';
import { ClientComData } from '../../tables';
import { BuybyVipDialog, LayerManager, ModuleManager, Screen } from '../../ui';
import { ArenaMainUI } from './ArenaMainUI';
import { FightLogMediator } from './FightLogMediator';
import { RewardExplainMediator } from './RewardExplainMediator';

const RULE = 2;
const RANK_PVP = 1;

/** The arena: winning a fight takes the rival's rank. */
export class ArenaMediator extends Screen<ArenaMainUI> {
  static readonly layout = ArenaMainUI;
  protected override readonly page = pages.MEDIATOR_ARENA;
  /** Challenges bought today; undefined until the server has answered. */
  private buyNum: number | undefined;
  /**
   * In the order of the cards. A place beyond its end has no rival, and a tap there sends nothing.
   */
  private fighterArr: readonly ArenaFighterInfo[] = [];
  /**
   * Made at the first tap on btn_AddTime and kept, so that its confirm button is connected just
   * once.
   */
  private buyTimeDialog: BuybyVipDialog | undefined;

  protected initView(): void {
    const view = this.show(new ArenaMainUI());
    view.lab_SurTimeTip.text = LG.getTXT('arena.surtimetip');
    this.tap(view.btn_Close, this.dispose);
    this.explainWith(view.btn_Rule, RULE);
    this.tapWithSound(view.btn_AddTime, 'add_click', this.onAddTime);
    this.tapWithSound(view.btn_Flush, 'refresh_click', ClientSender.reqArenaMatch);
    this.tapWithSound(view.btn_Log, 'common_click_2', () => this.openChild(new FightLogMediator()));
    this.tapWithSound(view.btm_reward, 'common_click_2', () => this.openChild(new RewardExplainMediator()));
    this.tapWithSound(view.btn_rank, 'common_click_2', () => ModuleManager.ins.showScreen('RankMediator', RANK_PVP));
    this.tap(view.btn_Shop, this.onShop);
    for (const [i, { btn_Challenge, img_click }] of view.rivals.entries()) {
      this.tapWithSound(btn_Challenge, 'common_click_2', () => this.onChallenge(i));
      this.tap(img_click, this.onDetail, i);
    }
    this.hideInFights();
    this.answer(Protocol.RES_ARENA_INFO, this.onWebSocketResArenaInfo);
    // New rivals come without a rank or a count, so those stay as they are.
    this.answer(Protocol.RES_ARENA_MATCH, ({ fighterList }) => this.updateFighters(fighterList));
    // A purchase answers with the two counts that the arena's data also carries, hence the shared
    // method.
    this.answer(Protocol.RES_ARENA_BUY_NUM, this.updateSurTime);
    ClientSender.reqArenaInfo();
  }

  // Server messages

  private onWebSocketResArenaInfo(info: ResArenaInfo): void {
    // Has to be set before updateFighters, because the cards compare the rivals' ranks with it to
    // decide who can be challenged.
    arenaRanks.SELF_RANK = info.rank;
    this.view.lab_CurRankVal.text = info.rank;
    this.updateSurTime(info);
    this.updateFighters(info.fighterList);
  }

  // Display

  private updateSurTime({ num, buyNum }: ResArenaBuyNum): void {
    const { lab_SurTimeVal, btn_AddTime, btn_Flush } = this.view;
    this.buyNum = buyNum;
    lab_SurTimeVal.text = num;
    // The two buttons share one spot, so exactly one is visible: with 0 fights left the one for
    // buying more, with 3 left the one for new rivals.
    btn_AddTime.visible = num <= 0;
    btn_Flush.visible = num > 0;
    // A dialog that has been made follows the new count, so that after a purchase it does not keep
    // the old one.
    this.buyTimeDialog?.updateView(buyNum);
  }

  /**
   * Goes over the cards and not over the list: with two rivals the third card gets undefined and
   * hides itself, and with an empty list the note lab_None appears instead of the cards.
   */
  private updateFighters(fighters: readonly ArenaFighterInfo[]): void {
    this.fighterArr = fighters;
    this.view.lab_None.visible = fighters.length === 0;
    for (const [i, card] of this.view.rivals.entries()) card.InitView(fighters[i]);
  }

  // Actions

  private onChallenge(place: number): void {
    const rival = this.fighterArr[place];
    if (rival) ClientSender.reqArenaFight(rival.playerId, rival.rank, arenaRanks.SELF_RANK);
  }

  private onDetail(place: number): void {
    const rival = this.fighterArr[place];
    if (!rival) return;
    ClientSender.reqFriendMoreInfo(LookPlayerType.ARENA, rival.playerId);
    // Set in the same run as the request, so it is there before a reply can be handled.
    arenaRanks.LOOK_PLAYER_RANK = rival.rank;
  }

  /**
   * May open before the server has answered; the dialog then gets undefined as the count, and
   * buyAddTime refuses to buy.
   */
  private onAddTime(): void {
    if (!this.buyTimeDialog) {
      this.buyTimeDialog = this.place(new BuybyVipDialog(VipBuyType.ARENA), LayerManager.UI_LAYER, { many: true });
      this.tap(this.buyTimeDialog.btn_Sure, this.buyAddTime);
    }
    this.buyTimeDialog.show();
    this.buyTimeDialog.updateView(this.buyNum);
  }

  /**
   * The price depends on how many challenges were bought today, so there is none to compare before
   * that count is known. The request goes out only if gemsCompare accepts the price.
   */
  private buyAddTime(): void {
    if (this.buyNum === undefined) return;
    const price = priceAfter(this.buyNum, ClientComData.arenaPrice, ClientComData.arenaPriceLimit);
    if (GameDataManager.ins.gemsCompare(price)) ClientSender.reqArenaBuyNum();
  }

  private onShop(): void {
    const shop = ModuleManager.ins.showScreen('ShopMediator', ShopType.SHOP_ARENA);
    if (shop) this.subMediators.push(shop);
  }
}
