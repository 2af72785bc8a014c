/*
 * Wires the entrance buttons to their screens and keeps the red dots up to date. The constructor
 * registers the taps, the server messages and ENTRIES_UPDATE once, while `show` and `hide` attach
 * and detach the view and manage two player events. The daily and activity dots mirror flags held
 * by managers, so a tap has to clear the flag. The friend, handbook and VIP dots have no flag here
 * and are set directly by events and messages.
 */
import { EventManager, GameConfig, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { ActivityManager } from '../../events/activity/ActivityManager';
import { ResQuestEveryDayInfoHandler } from '../../events/quests/handlers';
import { ClientSender, handlerOf, Protocol, WebSocketManager } from '../../net';
import { ENTRIES_UPDATE, GameDataManager } from '../../state';
import { GoStrengthenDialog, ModuleManager, ModuleRegister, type Overlay } from '../../ui';
import { QuestEnterViewUI } from './QuestEnterViewUI';

const Y = 60;

const VIP_PAGE = 1;
const FIRST_TAB = 0;

/** A reward of the handbook can be claimed. */
class ResSkinNewMsgHandler extends handlerOf(Protocol.RES_SKIN_NEW_MSG) {}

/**
 * The entrances over the village and the world map, with a red dot on each that has something new. The single instance
 * exists for the whole run and also receives updates while it is hidden.
 */
export class QuestEnterView extends QuestEnterViewUI implements Overlay {
  private static instance: QuestEnterView | undefined;
  static get ins(): QuestEnterView {
    QuestEnterView.instance ??= new QuestEnterView();
    return QuestEnterView.instance;
  }

  constructor() {
    super();
    // `width` comes from the layout, so this has to follow `super()`. The view ends flush with the
    // right edge of the stage.
    Object.assign(this, { x: GameConfig.STAGE_WIDTH - this.width, y: Y, keepAlive: true });
    this.bindTaps();
    this.bindEvents();
    // The flags may have been set before this instance existed, so the dots are read once without
    // waiting for an event.
    this.updateMarks();
  }

  show(host: Sprite): void {
    this.btnDaily.gray = !ModuleManager.ins.getModuleOpenById(ModuleRegister.growTaksInfoMediator);
    const events = EventManager.ins;
    // `show` can run again without a `hide`, and `hide` leaves the friend listener in place.
    // Removing both first keeps each from being registered twice.
    for (const type of [EventManager.UPDATE_PLAYER_INFO, EventManager.FRIEND_APPLY_NEW]) events.removeEvent(type, this);
    events.addEvent(EventManager.UPDATE_PLAYER_INFO, this, this.updateVipRed);
    events.addEvent(EventManager.FRIEND_APPLY_NEW, this, this.friendApplyNew);
    host.addChild(this);
  }

  hide(): void {
    // Only the VIP dot stops following while the view is hidden. FRIEND_APPLY_NEW stays
    // registered, so a request that arrives meanwhile still shows its dot.
    EventManager.ins.removeEvent(EventManager.UPDATE_PLAYER_INFO, this);
    this.removeSelf();
  }

  /** Removes the red dots when the account changes. */
  clear(): void {
    // The flags behind the daily and activity dots stay as they are, so the next `updateMarks`
    // shows those dots again if their flags are still set.
    for (const mark of [this.activity_red, this.friend_red, this.imgRed, this.img_newRed, this.handbook_red])
      mark.visible = false;
  }

  private bindTaps(): void {
    this.btnDaily.on('click', this, this.onBtnDailyClick);
    this.btn_activity.on('click', this, this.onBtnActivity);
    this.btn_friend.on('click', this, this.onBtnFriendClick);
    this.btn_Recharge.on('click', this, () => ModuleManager.ins.showScreen('VipRechargeEnterMediator', VIP_PAGE));
    this.btn_Setting.on('click', this, () => this.openWindow('SettingMediator'));
    this.btn_Strength.on('click', this, () => GoStrengthenDialog.ins.show());
    this.btn_rank.on('click', this, () => this.openWindow('RankMediator', FIRST_TAB));
    this.btn_handbook.on('click', this, this.onBtnHandbook);
  }

  private bindEvents(): void {
    const connection = WebSocketManager.ins;
    connection.registerHandler(
      Protocol.RES_QUEST_EVERYDAY_INFO,
      new ResQuestEveryDayInfoHandler(this, this.resQuestEvenrDayInfo),
    );
    connection.registerHandler(Protocol.RES_SKIN_NEW_MSG, new ResSkinNewMsgHandler(this, this.resSkinNewMsg));
    EventManager.ins.addEvent(ENTRIES_UPDATE, this, this.updateMarks);
    GameDataManager.ins.clearWithAccount(this);
  }

  // Taps

  /** The server's answer opens the quests. */
  private onBtnDailyClick(): void {
    SoundsManager.ins.playEffect('window_popup');
    // If the module is closed, the tap ends here: the dot stays and no request is sent.
    if (!ModuleManager.ins.getModuleOpenById(ModuleRegister.growTaksInfoMediator, this.btnDaily)) return;
    GameDataManager.ins.isDailyNewMsg = false;
    this.updateMarks();
    ClientSender.reqQuestEveryDayInfo();
  }

  /**
   * Runs for each answer of this type, whether or not a tap asked for it.
   */
  private resQuestEvenrDayInfo(): void {
    ModuleManager.ins.showScreen('QuestMediator');
  }

  private onBtnActivity(): void {
    this.openWindow('ActivityMediator');
    // Hiding the dot alone would not last, because the next ENTRIES_UPDATE would read the flag and
    // show it again.
    ActivityManager.ins.isNewMsg = false;
    this.updateMarks();
  }

  private onBtnFriendClick(): void {
    const { friendMainMediator } = ModuleRegister;
    // Unlike the daily dot, this one goes away even if the module turns out to be closed.
    this.friend_red.visible = false;
    if (ModuleManager.ins.getModuleOpenById(friendMainMediator, this.btn_friend))
      ModuleManager.ins.showModuleMediator(friendMainMediator);
  }

  private onBtnHandbook(): void {
    this.openWindow('HandbookMediator', FIRST_TAB);
    this.handbook_red.visible = false;
  }

  private openWindow(name: string, datas?: unknown): void {
    SoundsManager.ins.playEffect('window_popup');
    ModuleManager.ins.showScreen(name, datas);
  }

  // Red dots

  private updateMarks(): void {
    this.imgRed.visible = GameDataManager.ins.isDailyNewMsg;
    this.activity_red.visible = ActivityManager.ins.isNewMsg;
  }

  private friendApplyNew(): void {
    this.friend_red.visible = true;
  }

  private resSkinNewMsg(): void {
    this.handbook_red.visible = true;
  }

  /** A red dot shows that today's VIP reward can be claimed. */
  private updateVipRed(): void {
    const { vip_today_award } = GameDataManager.ins.selfPlayerData;
    // An undefined award leaves the dot as it is: 0n shows it, a following undefined keeps it, and
    // 1n hides it.
    if (vip_today_award !== undefined) this.img_newRed.visible = vip_today_award === 0n;
  }
}
