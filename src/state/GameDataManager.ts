import { EventManager, fire } from '../core/EventManager';
import { BattleType, GameButtomTabIndex, RoleAttributeType } from '../core/enums';
import { GameConfig } from '../core/GameConfig';
import { consoleLog } from '../core/log';
import { Dictionary } from '../engine/platform/dictionary';
import { timers } from '../engine/time';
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

export class ResPlayerAttributeHandler extends handlerOf(Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL) {}
export class ResPlayerAttributeUpHanlder extends handlerOf(Protocol.RESP_PLAYER_ATTRIBUTE_UPDATE) {}

/** Answers that are heard for the whole run, whatever is open. */
export type AlwaysOn = readonly HandlerClass<any>[];

/** A fight that the server has decided, as far as it concerns more than the fight screens. */
export interface FightLog {
  readonly fightType: number;
}

/** The player is in a clan, or is shown the clans that there are. */
const IN_CLAN = 2;
const WITHOUT_CLAN = 1;
const SWEEP = 3;
const SECOND = 1000;

/** What features keep of the account beside the store. */
const featureStates: { clear(): void }[] = [];

/**
 * All that the server has told about the player. Answers change it, whatever screen is open; screens read it and hear of
 * changes through events.
 */
export class GameDataManager extends GateStore {
  /** The bottom tab that is shown; -1 for none. */
  static showModuleViewInd = -1;

  static readonly ins = new GameDataManager();

  /** What the idle fight earned last, and whether it is the first report since the login. */
  hookAwardInfo: ResOffLineAwardInfo | undefined;
  isFirstHookEarningShow = false;

  /** The server fight that is played or was played last. */
  fightLogInfo: FightLog | undefined;
  /** It is played over the idle fight. */
  isChallengeBoss = false;
  /** The gate whose map the next boss fight shows; -1 for the current one. */
  pveMap = -1;
  /** The crusade's stage that was challenged last. */
  curAgainstId = 0n;
  /** The player has picked the idle fight's gate; the battle tab follows. */
  isHandSwitchGate = false;

  /** When the mystery merchant leaves, in server time; 0 when he is away. */
  isOpenShoper = 0n;
  /** The last completed payment. */
  payId = 0;
  payOrderId = 0n;

  /** How far the village is scrolled. */
  villageCurPos = -270;
  /** Modules to open one after the other on the way from a quest, and which is next. */
  jumpSubModuleConfigs: ModuleConfig[] = [];
  jumpSubModuleConfigsInd = 0;

  /** Starts what runs as long as the client: the general answers and the countdowns of rewards. */
  registerComSocketHandler(): void {
    const link = WebSocketManager.ins;
    link.registerHandler(Protocol.RESP_OPREATE_FAIL, new ServerResFailure(this));
    link.registerHandler(Protocol.RESP_OPREATE_SUCCESS, new ServerResSuccessed(this));
    link.registerHandler(
      Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL,
      new ResPlayerAttributeHandler(this, this.setPlayerAttributes),
    );
    link.registerHandler(
      Protocol.RESP_PLAYER_ATTRIBUTE_UPDATE,
      new ResPlayerAttributeUpHanlder(this, this.addPlayerAttributes),
    );
    EventManager.ins.addEvent(EventManager.SHOW_SHOPER, this, this.showShoper);
    EventManager.ins.addEvent(EventManager.UPDATE_FORCE_REWARD, this, this.forceTimeTick);
    this.onlineTimeTick();
  }

  registerHandlers(answers: AlwaysOn): void {
    for (const Handler of answers) WebSocketManager.ins.registerHandler(Handler.id, new Handler(this));
  }

  /** A feature's own state is forgotten together with the account. */
  clearWithAccount(state: { clear(): void }): void {
    featureStates.push(state);
  }

  /**
   * Forgets the account: everything but the servers and the place in the village starts anew. Dictionaries are emptied in
   * place, so that nobody who holds one sees the former player's.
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

  /** A player's record after the login; what belongs to it follows in messages of its own. */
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

  /** The battle tab comes up once the idle fight has moved to the gate that the player picked. */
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

  /** The next module on the way from a quest; past the last one there is none. */
  getJumpSubModuleConfig(): ModuleConfig | undefined {
    return this.jumpSubModuleConfigs[this.jumpSubModuleConfigsInd++];
  }

  showShoper(endTime: bigint): void {
    this.isOpenShoper = endTime;
  }

  /** Before the village is entered the report waits there. */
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

  forceTimeTick(): void {
    timers.every(SECOND, this, this.countForceTime);
  }

  onlineTimeTick(): void {
    timers.every(SECOND, this, this.countOnlineTime);
  }

  private countForceTime(): void {
    this.ForceRewardTime--;
  }

  private countOnlineTime(): void {
    this.OnlineRewardTime--;
  }
}

/** The mystery merchant also comes while somebody plays. */
function announceMerchant(attributes: readonly PlayerAttribute[]): void {
  for (const { attType, attValue } of attributes)
    if (attType === RoleAttributeType.SHOP_MYSTERY_END_TIME) fire(EventManager.SHOW_SHOPER, attValue);
}

provideStateHooks({ currentServer: () => GameDataManager.ins.curServerInfo });

provideTableHooks({
  playerLevel: () => Number(GameDataManager.ins.selfPlayerData.level ?? 0n),
  highestGate: () => Number(GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0n),
});
