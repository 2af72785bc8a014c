import { EventManager, fire } from '../core/EventManager';
import { BattleType, GameButtomTabIndex, RoleAttributeType } from '../core/enums';
import { GameConfig } from '../core/GameConfig';
import { consoleLog } from '../core/log';
import { Dictionary } from '../engine/platform/dictionary';
import { ServerResFailure, ServerResSuccessed } from '../net/generalAnswers';
import type {
  PlayerAttribute,
  ResAttribute,
  ResAttributeUp,
  ResClansEnterInfo,
  ResClansList,
  ResOffLineAwardInfo,
  ResPlayerInfo,
} from '../net/messages';
import { Protocol } from '../net/Protocol';
import { type HandlerClass, handlerOf } from '../net/SocketHandler';
import { WebSocketManager } from '../net/WebSocketManager';
import { provideTableHooks } from '../tables/hooks';
import type { ModuleConfig } from '../tables/rows';
import { GateStore } from './GateStore';
import { hooks, provideStateHooks } from './hooks';
import { PlayerData } from './PlayerData';

class ResPlayerAttributeHandler extends handlerOf(Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL) {}
class ResPlayerAttributeUpHanlder extends handlerOf(Protocol.RESP_PLAYER_ATTRIBUTE_UPDATE) {}

/** Handlers that stay registered for the whole run, whatever screen is open. */
export type AlwaysOn = readonly HandlerClass<any>[];

/** The part of a server fight's log that is used outside the fight screens. */
export interface FightLog {
  readonly fightType: number;
}

/** Values of the `ENTER_CLAN` event: the player is in a clan, or gets the list of clans. */
const IN_CLAN = 2;
const WITHOUT_CLAN = 1;
const SWEEP = 3;

/** Account state kept by features, cleared together with the store. */
const featureStates: { clear(): void }[] = [];

/**
 * Everything the server has sent about the player. Answers update it whatever screen is open; screens read it and
 * listen for change events.
 */
export class GameDataManager extends GateStore {
  /** The selected tab of the bottom bar; -1 for none. */
  static showModuleViewInd = -1;

  static readonly ins = new GameDataManager();

  /** The latest earnings of the idle fight, and whether they are the first since the login. */
  hookAwardInfo: ResOffLineAwardInfo | undefined;
  isFirstHookEarningShow = false;

  /** The current or latest server fight. */
  fightLogInfo: FightLog | undefined;
  /** Whether a fight is shown on top of the idle fight. */
  isChallengeBoss = false;
  /** The gate whose map the next boss fight shows; -1 for the current gate. */
  pveMap = -1;
  /** The last challenged stage of the crusade. */
  curAgainstId = 0n;
  /** Set when the player selects a gate for the idle fight. The battle tab opens once the server confirms it. */
  isHandSwitchGate = false;

  /** Server time at which the mystery merchant leaves; 0 while absent. */
  isOpenShoper = 0n;
  /** The latest completed payment. */
  payId = 0;
  payOrderId = 0n;

  /** Scroll position of the village. */
  villageCurPos = -270;
  /** Modules to open one after another to reach a quest's target, and the index of the next one. */
  jumpSubModuleConfigs: ModuleConfig[] = [];
  jumpSubModuleConfigsInd = 0;

  /** Registers the general handlers. */
  registerComSocketHandler(): void {
    const connection = WebSocketManager.ins;
    connection.registerHandler(Protocol.RESP_OPREATE_FAIL, new ServerResFailure(this));
    connection.registerHandler(Protocol.RESP_OPREATE_SUCCESS, new ServerResSuccessed(this));
    connection.registerHandler(
      Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL,
      new ResPlayerAttributeHandler(this, this.setPlayerAttributes),
    );
    connection.registerHandler(
      Protocol.RESP_PLAYER_ATTRIBUTE_UPDATE,
      new ResPlayerAttributeUpHanlder(this, this.addPlayerAttributes),
    );
    EventManager.ins.addEvent(EventManager.SHOW_SHOPER, this, this.showShoper);
  }

  registerHandlers(answers: AlwaysOn): void {
    for (const Handler of answers) WebSocketManager.ins.registerHandler(Handler.id, new Handler(this));
  }

  /** Registers state of a feature that is cleared together with the account. */
  clearWithAccount(state: { clear(): void }): void {
    featureStates.push(state);
  }

  /**
   * Resets everything to its initial value except the servers and the scroll position of the village. Dictionaries are
   * cleared in place, because other objects keep references to them.
   */
  clearAll(): void {
    const { serverList, curServerInfo, villageCurPos } = this;
    const fields = this as unknown as Record<string, unknown>;
    for (const [name, start] of Object.entries(new GameDataManager())) {
      const held = fields[name];
      if (held instanceof Dictionary) held.clear();
      else fields[name] = start;
    }
    Object.assign(this, { serverList, curServerInfo, villageCurPos });
    GameConfig.ISNEW_GOODS_ARRAY.fill(false);
    for (const state of featureStates) state.clear();
  }

  /** Creates the player's record after login. Dragons, items and the rest arrive in separate messages. */
  enterPlayer({ playerInfo, playerAttributeList }: ResPlayerInfo): void {
    const player = new PlayerData();
    this.selfPlayerData = player;
    if (playerInfo) {
      const { userId, playerId, playerName, createTime, gender, clansName, vipAwardList, payList } = playerInfo;
      Object.assign(player, { userId, playerId, playerName, createTime, gender, clansName });
      Object.assign(player, { vipAwardList: [...vipAwardList], payList: [...payList] });
    }
    for (const { attType, attValue } of playerAttributeList) player.setAttribute(attType, attValue);
    announceMerchant(playerAttributeList);
  }

  /** Opens the battle tab once the idle fight has moved to the gate that the player selected. */
  setPlayerAttributes({ playerAttributeList }: ResAttribute): void {
    const player = this.selfPlayerData;
    let isGateNew = false;
    for (const { attType, attValue } of playerAttributeList) {
      if (attType === RoleAttributeType.MAP_SCENEID) isGateNew = attValue !== player.mapSceneId;
      player.setAttribute(attType, attValue);
    }
    announceMerchant(playerAttributeList);
    if (!isGateNew || !this.isHandSwitchGate) return;
    this.isHandSwitchGate = false;
    fire(EventManager.BOTTOM_BTN_SELECT, GameButtomTabIndex.BATTLE);
  }

  addPlayerAttributes({ playerAttributeList }: ResAttributeUp): void {
    for (const { attType, attValue } of playerAttributeList) {
      this.selfPlayerData.setAttributeAdd(attType, attValue);
      consoleLog(String(attType), attValue);
    }
    this.rolePropertyCharge();
  }

  rolePropertyCharge(): void {
    fire(EventManager.EROLE_PROPERTY_CHANGE);
  }

  gemsCompare(gems: number | bigint): boolean {
    return (this.selfPlayerData.gems ?? 0n) >= gems;
  }

  goldCompare(gold: number | bigint): boolean {
    return (this.selfPlayerData.gold ?? 0n) >= gold;
  }

  isGiantBoss(): boolean {
    const fight = this.fightLogInfo?.fightType;
    return fight === BattleType.PVE_GAINT || fight === BattleType.PVE_CLAN_GAINT;
  }

  /** Returns the next module on the way to a quest's target, or undefined after the last one. */
  getJumpSubModuleConfig(): ModuleConfig | undefined {
    return this.jumpSubModuleConfigs[this.jumpSubModuleConfigsInd++];
  }

  showShoper(endTime: bigint): void {
    this.isOpenShoper = endTime;
  }

  /** Earnings received before the player enters the village are shown there. */
  onWebSocketResOffLineAwardInfo(message: ResOffLineAwardInfo): void {
    if (!message.type) return;
    this.isFirstHookEarningShow = this.hookAwardInfo === undefined;
    this.hookAwardInfo = message;
    if (!this.firstIntoMain) hooks.showEarnings();
    if (message.type === SWEEP) fire(EventManager.SWEEP_RES_TIME_CHANGE);
  }

  onWebSocketResClansEnterInfo(message: ResClansEnterInfo): void {
    fire(EventManager.ENTER_CLAN, [IN_CLAN, message]);
  }

  onWebSocketResClansList(message: ResClansList): void {
    fire(EventManager.ENTER_CLAN, [WITHOUT_CLAN, message]);
  }
}

/** Announces the mystery merchant, who may appear at login or at any later time. */
function announceMerchant(attributes: readonly PlayerAttribute[]): void {
  for (const { attType, attValue } of attributes)
    if (attType === RoleAttributeType.SHOP_MYSTERY_END_TIME) fire(EventManager.SHOW_SHOPER, attValue);
}

provideStateHooks({ currentServer: () => GameDataManager.ins.curServerInfo });

provideTableHooks({
  playerLevel: () => Number(GameDataManager.ins.selfPlayerData.level ?? 0n),
  highestGate: () => Number(GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0n),
});
