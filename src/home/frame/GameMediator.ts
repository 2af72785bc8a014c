/*
 * Builds the frame around the screens and ties it to server messages and events. The view is shown
 * first, then the tab bar opens, handlers are bound, timers start and the first tabs are entered;
 * the head bar comes last and borrows the player's figure from the tab bar. Fight results, spoils,
 * friend details and chat notices arrive through the bound handlers. Closing takes down both bars
 * and also the shared managers for battle, modules, guide and chat.
 */
import { BattleEngine, BattleReportData, FightLogs, ResTrueFightLogHanlder } from '../../battle';
import { ResFightEndHander, type Spoil } from '../../battle/handlers';
import { BattleReportDataType, BattleType, EventManager, GameButtomTabIndex, GameConfig } from '../../core';
import { ClientSender, Protocol, WebSocketManager } from '../../net';
import { ChatDataManager } from '../../social/chat/ChatDataManager';
import type { FriendDetailVo } from '../../social/FriendDetailVo';
import { ResFriendMoreInfoHandler } from '../../social/handlers';
import { CollectionDataManager, GameDataManager } from '../../state';
import { ClientComData } from '../../tables';
import { BaseMediator, LayerManager, ModuleManager, NewGuideManager, prepareNext, TipsManager } from '../../ui';
import { AnimationManager } from '../../ui/roles';
import { RoleHeadMediator } from '../head/RoleHeadMediator';
import { BottomBtnView } from './BottomBtnView';
import { GameViewUI } from './GameViewUI';
import { namedSpoils } from './spoils';

const PAGES_REPORT_INTERVAL = 300_000;
/** Interval in which pictures of the next screens are prepared. */
const PREPARE_INTERVAL = 400;

/** The frame of the game, open from login to logout. It handles messages that belong to no single screen. */
export class GameMediator extends BaseMediator<GameViewUI> {
  private btnView!: BottomBtnView;
  private roleHead!: RoleHeadMediator;

  protected initView(): void {
    const view = this.show(new GameViewUI(), LayerManager.TOP_LAYER);
    // System notices start at the lower edge of the head bar, so this needs the view to exist
    // already.
    GameConfig.SYSTEM_NOTICE_UI_Y = view.headView.y + view.headView.height;
    this.btnView = new BottomBtnView(view.btnView).open();
    // Handlers are bound before any tab is entered, so an event or answer caused by opening a tab
    // finds its listener.
    this.bindEvents();
    this.reportRegularly();
    this.every(PREPARE_INTERVAL, prepareNext);
    this.enterTabs();
    // The figure is passed as a function because the head bar asks for it anew at each level-up,
    // when the battle may have replaced or lost it.
    this.roleHead = new RoleHeadMediator(view.headView, () => this.btnView.playerRole).open();
  }

  protected override closing(): void {
    // Registered by hand in bindEvents, not through `answer`, so it is also removed by hand.
    WebSocketManager.ins.unregisterHandler(Protocol.RES_TRUE_FIGHT_LOG_INFO, this);
    NewGuideManager.ins.disposeView();
    ModuleManager.ins.dispose();
    AnimationManager.ins.removeBattleRainEffect();
    BattleEngine.ins.dispose();
    this.btnView.dispose();
    this.roleHead.dispose();
    ChatDataManager.ins.dispose();
  }

  private bindEvents(): void {
    this.answer(ResFightEndHander, this.resFightEndHanlder);
    this.answer(ResFriendMoreInfoHandler, this.onResFriendMoreInfo);
    // Gives false once the frame is closed, the same answer as for a kind of fight that has no
    // screen.
    const showFight = (kind: number) => !this.disposed && this.btnView.resTrueFightLogHanlder(kind);
    WebSocketManager.ins.registerHandler(Protocol.RES_TRUE_FIGHT_LOG_INFO, new ResTrueFightLogHanlder(this, showFight));
    this.listen(EventManager.BOTTOM_BTN_VIEW_SHOW, this.showBottomView);
    this.listen(EventManager.TOP_VIEW_SHOW, this.showHeadView);
    this.listen(EventManager.PRIVATE_CHAT_NEW_UPDATE, this.privateChatNewUpdate);
    this.tap(this.view.btnNewChat, this.onBtnNewChat);
    // Messages may have arrived while the game was loading.
    this.privateChatNewUpdate();
  }

  private reportRegularly(): void {
    ClientSender.reqMapNormalFight();
    // The table's limit is in seconds. A limit of 60 would repeat the request every 62,000 ms.
    this.every((ClientComData.handupTimeLimit + 2) * 1000, () => ClientSender.reqMapNormalFight());
    this.every(PAGES_REPORT_INTERVAL, () => CollectionDataManager.ins.sendPageData());
  }

  /** The battle tab opens first, because the idle fight always runs. Only new players stay there. */
  private enterTabs(): void {
    // No tab has the index -1. With an index left from an earlier session, TabScreens could take
    // the battle for the open tab and treat the call as a repeated tap, opening nothing.
    GameDataManager.showModuleViewInd = -1;
    this.btnView.onBtnBattle();
    if (!GameConfig.isNewPlayer) this.btnView.onBtnHome();
  }

  private resFightEndHanlder({ type, items }: { type: number; items: readonly Spoil[] }): void {
    if (type === BattleType.PVE_BOSS) BattleEngine.ins.showBossBattleResultView(items);
    else if (type === BattleType.PVE_FALSE) this.showSpoils(items);
  }

  /** Rewards of a wave are shown only while the idle fight is watched. The opening fight has none. */
  private showSpoils(items: readonly Spoil[]): void {
    const isWatched = GameDataManager.showModuleViewInd === GameButtomTabIndex.BATTLE;
    // A wave stopped here is not kept for later: it gives neither a tip nor an entry in the battle
    // report.
    if (!isWatched || GameConfig.isNewPlayer || FightLogs.ins.isBusy) return;
    const rewardDatas = namedSpoils(items);
    // A reward named 金贝 with a count of 70 becomes the line 金贝*70. The report below gets the full
    // entries, with their quality.
    const lines = rewardDatas.map(({ id, name, num }) => ({ id, text: `${name}*${num}` }));
    TipsManager.ins.showFightGains(lines, '#EDE8DA');
    BattleReportData.ins.addBattleReportVo(BattleReportDataType.REWARD, { rewardDatas });
  }

  private onResFriendMoreInfo(info: { lookType: number; playerDetailInfo: FriendDetailVo } | undefined): void {
    if (info) ModuleManager.ins.showScreen('LookPlayerView', info);
  }

  private showBottomView(isShown: boolean): void {
    this.view.btnView.visible = isShown;
  }

  private showHeadView(isShown: boolean): void {
    this.view.headView.visible = isShown;
  }

  private privateChatNewUpdate(): void {
    this.view.btnNewChat.visible = ChatDataManager.ins.isNewPrivateMsg();
  }

  private onBtnNewChat(): void {
    // Hidden at once, whatever is still unread. The next chat update decides anew.
    this.view.btnNewChat.visible = false;
    ModuleManager.ins.showScreen('PrivateChatView');
  }
}
