/*
 * Runs the chat panel: it picks a channel, opens the child mediator that fills the shared column,
 * and closes that child before another takes over. `initView` builds the view and registers
 * listeners, while `showInit` and `hideClear` put the view on the stage and take it off again, so
 * the view must exist before either is called. The chosen channel and the window size live in
 * `ChatDataManager`; tab taps, showing the panel and clan changes all pass through `enter`.
 */
import { ChatChannelType, EventManager, fire, GameConfig, SoundsManager } from '../../core';
import type { Sprite } from '../../engine';
import { ENTRIES_UPDATE, type EquipVo, GameDataManager, type HeroVo } from '../../state';
import { type BaseMediator, ModuleManager, ModuleRegister, Screen, TipsManager } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { BattleReportMediator } from '../notice/BattleReportMediator';
import { ChatNoticeMediator } from '../notice/ChatNoticeMediator';
import { SystemNoticeView } from '../notice/SystemNoticeView';
import { ChatDataManager } from './ChatDataManager';
import { ChatLinesMediator } from './ChatLinesMediator';
import { ChatViewUI } from './ChatViewUI';
import { ResChatLookEquipHandler, ResChatLookPetHandler } from './handlers';
import type { LineColumn } from './lines/LineColumn';
import { hasReached, showTalkGateTip, TALK_GATE } from './talkGate';

const { WORLD, TRIBE, NOTICE, BATTLE_REPORT } = ChatChannelType;

const QUICK_BATTLE_GATE = 10002;
const NOTICE_Y = -20;
/** Additional height of the enlarged panel. */
const EXTRA_HEIGHT = 400;

const NO_CLAN = '还没加入部落，赶快去加入吧！';
const NO_LINES = '还没有人说话，来打个招呼吧！';

const ownClan = (): bigint => GameDataManager.ins.selfPlayerData.clanId ?? 0n;
/**
 * A missing clan id is read as 0n, so both count as having no clan.
 */
const hasNoClan = (): boolean => ownClan() === 0n;

/** Shown in a channel without lines. */
const emptyNotes: Readonly<Record<ChatChannelType, () => string>> = {
  // The notes are functions so that the clan is checked each time a channel is entered, not once
  // at load.
  [WORLD]: () => NO_LINES,
  [TRIBE]: () => (hasNoClan() ? NO_CLAN : NO_LINES),
  [NOTICE]: () => '暂无公告',
  [BATTLE_REPORT]: () => '战斗马上开始……',
};

/**
 * Builds a new mediator for each visit to a channel; `leaveChannel` closes the old one.
 */
const channels: Readonly<Record<ChatChannelType, (column: LineColumn) => BaseMediator>> = {
  [WORLD]: (column) => new ChatLinesMediator(column, WORLD),
  [TRIBE]: (column) => new ChatLinesMediator(column, TRIBE),
  [NOTICE]: (column) => new ChatNoticeMediator(column),
  [BATTLE_REPORT]: (column) => new BattleReportMediator(column),
};

/** The chat panel below the battle. Created when the battle tab first opens, then shown and hidden with it. */
export class ChatMediator extends Screen<ChatViewUI> {
  /**
   * Undefined while the panel is hidden, which `followClan` uses to avoid opening a channel then.
   */
  private channel: BaseMediator | undefined;
  /**
   * The clan last seen, kept to tell a change of clan from other updates of the player.
   */
  private clanId = ownClan();

  constructor(private readonly host: Sprite) {
    super();
  }

  /** Shows the panel, with the lines that arrived while it was hidden. */
  showInit(host: Sprite): void {
    const { view } = this;
    host.addChild(view);
    GameConfig.SYSTEM_NOTICE_LOOPBATTLE_Y = NOTICE_Y;
    SystemNoticeView.ins.show(view.sysNoticeView);
    if (GameConfig.isNewPlayer) fire(EventManager.TOP_VIEW_SHOW, false);
    const known = ChatDataManager.ins.chatChannelType || WORLD;
    // New players and players below the talk gate start on the battle report, whatever channel was
    // stored.
    this.enter(hasReached(TALK_GATE) && !GameConfig.isNewPlayer ? known : BATTLE_REPORT);
    // Set again at each showing, so the controls unlock the next time the panel is shown after the
    // player stops being new.
    for (const control of [view.tabBtn, view.btnGrow, view.btnChangeHeight]) control.disabled = GameConfig.isNewPlayer;
    this.showTask();
    this.updateFastBattle();
  }

  hideClear(): void {
    this.leaveChannel();
    this.view.removeSelf();
  }

  protected initView(): void {
    const view = this.show(new ChatViewUI(), this.host);
    view.keepAlive = true;
    this.animateFire();
    new FrameAnimation(view.spr_taskAni).playAni('task_main', true);
    view.chatInput.initView();
    this.listenTo(view.tabBtn, 'change', this.onTabBtnSelect);
    this.tapWithSound(view.btnChangeHeight, 'common_click_2', this.onBtnChangeHeightClick);
    this.tapWithSound(view.btnGrow, 'window_popup', this.onBtnGrowClick);
    this.tapWithSound(view.btnFastBattle, 'common_click_2', this.onBtnFastBattle);
    this.answer(ResChatLookPetHandler, this.lookPetHanlder);
    this.answer(ResChatLookEquipHandler, this.lookEquioHanlder);
    this.listen(ENTRIES_UPDATE, this.showTask);
    this.listen(EventManager.SCENE_ID_CHANGED, this.updateFastBattle);
    this.listen(EventManager.UPDATE_PLAYER_INFO, this.followClan);
    SystemNoticeView.ins.playSystemNotice();
  }

  /** The flame's height and width change at different intervals, so the motion does not visibly repeat. */
  private animateFire(): void {
    const { img_Fire, img_Light } = this.view;
    this.move(img_Fire, { scaleY: 1.22 }, 310, { yoyo: true });
    this.move(img_Fire, { scaleX: 0.88 }, 470, { yoyo: true });
    this.move(img_Light, { alpha: 0.9, scaleX: 1.15, scaleY: 1.15 }, 730, { yoyo: true });
  }

  private onTabBtnSelect(index: number): void {
    const { tabBtn } = this.view;
    // Tab indexes start at 0 and channel types at 1: index 1 is type 2, the clan channel.
    if (!hasReached(TALK_GATE) && index + 1 !== BATTLE_REPORT) {
      showTalkGateTip();
      // Puts the selection back on the channel that is still open, without raising another
      // `change` that would lead back here.
      tabBtn.setIndexSilently(ChatDataManager.ins.chatChannelType - 1);
      return;
    }
    SoundsManager.ins.playEffect('cutover_click');
    this.enter(index + 1);
    if (index + 1 === TRIBE && hasNoClan()) TipsManager.ins.showCenterFloatMsg(NO_CLAN);
  }

  private enter(type: ChatChannelType): void {
    const { tabBtn, panelMask, chatInput } = this.view;
    // The old child has to close and the column has to be emptied before the new mediator fills
    // the same column.
    this.leaveChannel();
    ChatDataManager.ins.chatChannelType = type;
    tabBtn.setIndexSilently(type - 1);
    panelMask.note.text = emptyNotes[type]();
    this.channel = this.openChild(channels[type](panelMask));
    // Notices and battle reports are read-only, so the input works only in the world and clan
    // channels.
    chatInput.disabled = type === NOTICE || type === BATTLE_REPORT;
  }

  private leaveChannel(): void {
    // The check allows repeated calls: `hideClear` leaves the channel, and the next `enter` leaves
    // again with nothing open.
    if (this.channel) this.closeChild(this.channel);
    this.channel = undefined;
    this.view.panelMask.clear();
    this.view.chatInput.closePopups();
  }

  /** Clears the clan channel when the player leaves the clan or joins one. */
  private followClan(): void {
    const chat = ChatDataManager.ins;
    if (this.clanId === ownClan()) return;
    this.clanId = ownClan();
    // Emptied before `enter`, because the new mediator reads this list as it opens. With the panel
    // hidden, emptying the list is enough.
    chat.tribeChatInfos = [];
    if (this.channel && chat.chatChannelType === TRIBE) this.enter(TRIBE);
  }

  /** The upper edge moves; the rest of the panel keeps its position on the stage. */
  private onBtnChangeHeightClick(): void {
    const chat = ChatDataManager.ins;
    chat.isBigWindow = !chat.isBigWindow;
    const growth = chat.isBigWindow ? EXTRA_HEIGHT : -EXTRA_HEIGHT;
    const { view } = this;
    // When enlarging, `view.y` drops by 400 while the height goes from 400 to 800, so the lower
    // edge stays put. `boxBottom` moves from 353 to 753 inside the view to cancel the shift.
    // Shrinking applies the same steps with -400.
    view.y -= growth;
    view.btnChangeHeight.rotation = chat.isBigWindow ? 180 : 0;
    view.panelMask.growUp(growth);
    for (const part of [view, view.boxChat, view.imgBg1]) part.height += growth;
    view.boxBottom.y += growth;
  }

  private onBtnGrowClick(): void {
    ModuleManager.ins.showModuleMediator(ModuleRegister.growTaksInfoMediator);
  }

  private onBtnFastBattle(): void {
    ModuleManager.ins.showScreen('QuickAdventureMediator');
    this.guideStepDone();
  }

  private showTask(): void {
    const { spr_taskAni, imgRed } = this.view;
    spr_taskAni.visible = imgRed.visible = GameDataManager.ins.isTaskMainOk;
  }

  private updateFastBattle(): void {
    const { btnFastBattle, btnChangeHeight, imgHandle, chatInput } = this.view;
    btnFastBattle.disabled = GameConfig.isNewPlayer || !hasReached(QUICK_BATTLE_GATE);
    // The resize button and its handle appear together, once the talk gate is reached.
    btnChangeHeight.visible = imgHandle.visible = hasReached(TALK_GATE);
    // The prompt depends on the talk gate as well, so it is refreshed with the buttons when the
    // scene changes.
    chatInput.updatePrompt();
  }

  private lookPetHanlder(heroVo: HeroVo | undefined): void {
    // The value is undefined when the reply held no dragon; no screen opens then.
    if (heroVo) ModuleManager.ins.showScreen('LookHeroView', heroVo);
  }

  private lookEquioHanlder(equipVo: EquipVo | undefined): void {
    if (equipVo) ModuleManager.ins.showScreen('LookEquipView', equipVo);
  }
}
