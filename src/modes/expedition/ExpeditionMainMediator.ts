/*
 * Runs the map of the daily expedition. The server's info sets the current stage, the claimed
 * chests and the opponent, and the camps and chests are redrawn from these fields. Tapping a camp
 * opens the lineup screen for the current opponent, and tapping a chest claims or previews it.
 * Stages count from 1 while the stops are indexed from 0, hence the `i + 1` throughout.
 */
import { ShopType, SoundsManager } from '../../core';
import {
  ClientSender,
  type ExpeditionEnemyInfo,
  Protocol,
  type ResExpeditionAward,
  type ResExpeditionInfo,
} from '../../net';
import { CollectionDataManager, GameDataManager, moduleEvents, pages } from '../../state';
import { ConfigManager } from '../../tables';
import { floatGains, ModuleManager, Screen } from '../../ui';
import { BattleArrayMediator } from './BattleArrayMediator';
import { BoxRewardDialog } from './BoxRewardDialog';
import { ExpeditionMainUI } from './ExpeditionMainUI';
import { chestGains } from './gains';

const RULE = 3;
/**
 * Frames of the chest picture.
 */
const [OPENED, CLOSED] = [0, 1];

/** The daily expedition: fifteen stages, each held by another player's team, with a chest for each. */
export class ExpeditionMainMediator extends Screen<ExpeditionMainUI> {
  static readonly layout = ExpeditionMainUI;
  protected override readonly page = pages.MEDIATOR_EXPEDITION;
  /** The current stage, from 1; 0 until the server has answered. */
  private curLevel = 0;
  /** Claimed chests. */
  private awardlist: readonly number[] = [];
  /**
   * The opponent of the current stage; undefined until the server has sent one, and until then
   * tapping a camp opens nothing.
   */
  private enemy: ExpeditionEnemyInfo | undefined;
  private battleArrayMediator: BattleArrayMediator | undefined;

  protected override assets(): readonly string[] {
    return ['unpack/expedition/img_bg_hm.png'];
  }

  protected initView(): void {
    const view = this.show(new ExpeditionMainUI());
    this.closeWith(view.btn_Back);
    this.explainWith(view.btn_Rule, RULE);
    this.tapWithSound(view.btn_Shop, 'common_click_2', this.onShop);
    for (const [i, { glow, camp }] of view.stops.entries()) {
      this.tap(glow, this.onClickBox, i + 1);
      this.tapWithSound(camp.spr_Info, 'common_click_2', this.onPlayInfo);
    }
    this.answer(Protocol.RES_EXPEDITION_INFO, this.resExpeditionInfo);
    this.answer(Protocol.RES_EXPEDITION_AWARD, this.resExpeditionAward);
    this.hideInFights();
    // Draws the map before the answer arrives, with no stage reached and the chests closed.
    this.updateExpeditionPlayers();
    this.updateAllBoxState();
    const { scrollBar } = view.pan_map;
    // The map starts scrolled to its far end.
    if (scrollBar) scrollBar.scrollValue = scrollBar.max;
    ClientSender.reqExpeditionInfo();
  }

  protected override closing(): void {
    const { level = 0n } = GameDataManager.ins.selfPlayerData;
    // Reports the player's level and the stage, such as 45_3. The stage is 0 if the screen closes
    // before the server has answered.
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_EXPEDITION, `${level}_${this.curLevel}`);
  }

  /** An empty list means no change. */
  private resExpeditionInfo({ index, awardlist, enemy }: ResExpeditionInfo): void {
    // An open lineup screen belongs to the previous stage's opponent, so it closes when the stage
    // changes. An answer for the same stage leaves it open.
    if (index !== this.curLevel) this.closeEnemy();
    this.curLevel = index;
    if (awardlist.length > 0) this.awardlist = awardlist;
    // An answer without an opponent keeps the known one.
    this.enemy = enemy ?? this.enemy;
    this.updateExpeditionPlayers();
    this.updateAllBoxState();
  }

  private updateExpeditionPlayers(): void {
    // Before the first answer, 0 becomes -Infinity, so each difference below is Infinity and the
    // stops all count as ahead.
    const current = this.curLevel || -Infinity;
    // The difference is negative for passed stages, 0 for the current one and positive for later
    // ones. At stage 3 the first stops get -2, -1, 0 and 1.
    for (const [i, { camp }] of this.view.stops.entries()) camp.updateState(i + 1 - current, this.enemy);
  }

  private updateAllBoxState(): void {
    for (const [i, { glow, chest }] of this.view.stops.entries()) {
      const isOpened = this.awardlist.includes(i + 1);
      glow.visible = !isOpened;
      chest.index = isOpened ? OPENED : CLOSED;
    }
  }

  private onPlayInfo(): void {
    // Closes an earlier lineup screen first, so that two can't be open at once.
    this.closeEnemy();
    if (this.enemy) this.battleArrayMediator = this.openChild(new BattleArrayMediator(this.enemy));
    this.guideStepDone();
  }

  private closeEnemy(): void {
    if (this.battleArrayMediator) this.closeChild(this.battleArrayMediator);
    // Forgotten after closing, so a second call has nothing left to close.
    this.battleArrayMediator = undefined;
  }

  /** Claims the chest of a passed stage; other chests show a preview. */
  private onClickBox(level: number): void {
    // At stage 3, chests 1 and 2 are requested, while 3 and later ones open the preview. At 0,
    // before the server has answered, each chest is a preview.
    if (this.curLevel > level) ClientSender.reqExpeditionAward(level);
    else this.openChild(new BoxRewardDialog(level));
  }

  private resExpeditionAward({ boxId }: ResExpeditionAward): void {
    SoundsManager.ins.playEffect('treasure_open');
    // Builds a new list instead of changing the readonly one, which may be the array of a server
    // message.
    this.awardlist = [...this.awardlist, boxId];
    const row = ConfigManager.ins.getExpeditionConfig(boxId);
    // Without a config row no gains float up, but the chest is still shown as opened.
    if (row) floatGains(chestGains(row), 30, 400);
    this.updateAllBoxState();
  }

  private onShop(): void {
    const shop = ModuleManager.ins.showScreen('ShopMediator', ShopType.SHOP_FAR_AWAY);
    // `showScreen` may return nothing, so just an opened shop joins this screen's `subMediators`.
    if (shop) this.subMediators.push(shop);
  }
}
