import { ChatChannelType, EventManager, GameConfig, SoundsManager } from '../../core';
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
import { hasReached, TALK_GATE, tellTalkGate } from './talkGate';

const { WORLD, TRIBE, NOTICE, BATTLE_REPORT } = ChatChannelType;

const QUICK_BATTLE_GATE = 10002;
const NOTICE_Y = -20;
/** How much higher the large panel is. */
const GROWTH = 400;

const NO_CLAN = '还没加入部落，赶快去加入吧！';
const SILENCE = '还没有人说话，来打个招呼吧！';

const isAlone = (): boolean => !GameDataManager.ins.selfPlayerData.clanId;

/** What a channel reads as long as it has no lines. */
const notes: Readonly<Record<ChatChannelType, () => string>> = {
  [WORLD]: () => SILENCE,
  [TRIBE]: () => (isAlone() ? NO_CLAN : SILENCE),
  [NOTICE]: () => '暂无公告',
  [BATTLE_REPORT]: () => '战斗马上开始……',
};

const channels: Readonly<Record<ChatChannelType, (column: LineColumn) => BaseMediator>> = {
  [WORLD]: (column) => new ChatLinesMediator(column, WORLD),
  [TRIBE]: (column) => new ChatLinesMediator(column, TRIBE),
  [NOTICE]: (column) => new ChatNoticeMediator(column),
  [BATTLE_REPORT]: (column) => new BattleReportMediator(column),
};

/** The chat under the battle: it is made when the battle tab first shows, and then goes and comes with it. */
export class ChatMediator extends Screen<ChatViewUI> {
  private channel: BaseMediator | undefined;

  constructor(private readonly host: Sprite) {
    super();
  }

  /** Shows the panel with all that was said meanwhile. */
  showInit(host: Sprite): void {
    const { view } = this;
    host.addChild(view);
    GameConfig.SYSTEM_NOTICE_LOOPBATTLE_Y = NOTICE_Y;
    SystemNoticeView.ins.show(view.sysNoticeView);
    if (GameConfig.isNewPlayer) EventManager.ins.dispatchEvent(EventManager.TOP_VIEW_SHOW, false);
    const known = ChatDataManager.ins.chatChannelType || WORLD;
    this.enter(hasReached(TALK_GATE) && !GameConfig.isNewPlayer ? known : BATTLE_REPORT);
    for (const control of [view.tabBtn, view.btnGrow, view.btnChangeHeight]) control.disabled = GameConfig.isNewPlayer;
    this.showTask();
    this.updateFastBattle();
  }

  hideClear(): void {
    this.leaveChannel();
    this.view.chatInput.fold();
    this.view.removeSelf();
  }

  protected initView(): void {
    const view = this.show(new ChatViewUI(), this.host);
    view.keepAlive = true;
    this.lightFire();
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
    SystemNoticeView.ins.playSystemNotice();
  }

  /** Its flame licks up in one rhythm and narrows in another, so that it never looks the same. */
  private lightFire(): void {
    const { img_Fire, img_Light } = this.view;
    this.move(img_Fire, { scaleY: 1.22 }, 310, { yoyo: true });
    this.move(img_Fire, { scaleX: 0.88 }, 470, { yoyo: true });
    this.move(img_Light, { alpha: 0.9, scaleX: 1.15, scaleY: 1.15 }, 730, { yoyo: true });
  }

  private onTabBtnSelect(index: number): void {
    const { tabBtn } = this.view;
    if (!hasReached(TALK_GATE) && index + 1 !== BATTLE_REPORT) {
      tellTalkGate();
      tabBtn.setIndexSilently(ChatDataManager.ins.chatChannelType - 1);
      return;
    }
    SoundsManager.ins.playEffect('cutover_click');
    this.enter(index + 1);
    if (index + 1 === TRIBE && isAlone()) TipsManager.ins.showCenterFloatMsg(NO_CLAN);
  }

  private enter(type: ChatChannelType): void {
    const { tabBtn, panelMask, chatInput } = this.view;
    this.leaveChannel();
    ChatDataManager.ins.chatChannelType = type;
    tabBtn.setIndexSilently(type - 1);
    panelMask.note.text = notes[type]();
    this.channel = this.openChild(channels[type](panelMask));
    chatInput.disabled = type === NOTICE || type === BATTLE_REPORT;
  }

  private leaveChannel(): void {
    if (this.channel) this.closeChild(this.channel);
    this.channel = undefined;
    this.view.panelMask.clear();
  }

  /** The panel grows upwards, so nothing on it moves. */
  private onBtnChangeHeightClick(): void {
    const chat = ChatDataManager.ins;
    chat.isBigWindow = !chat.isBigWindow;
    const growth = chat.isBigWindow ? GROWTH : -GROWTH;
    const { view } = this;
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
    btnChangeHeight.visible = imgHandle.visible = hasReached(TALK_GATE);
    chatInput.invite();
  }

  private lookPetHanlder(heroVo: HeroVo | undefined): void {
    if (heroVo) ModuleManager.ins.showScreen('LookHeroView', { heroVo });
  }

  private lookEquioHanlder(equipVo: EquipVo | undefined): void {
    if (equipVo) ModuleManager.ins.showScreen('LookEquipView', equipVo);
  }
}
