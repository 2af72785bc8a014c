import { consoleLog, EventManager, GameConfig, SoundsManager, TimerManager } from '../../core';
import { frames, type Sprite, stage, stopTween, stopTweens, type Tween, timers } from '../../engine';
import { ClientSender, Protocol } from '../../net';
import { CollectionDataManager, GameDataManager, pages } from '../../state';
import { hooks } from '../../state/hooks';
import { BaseMediator, countDown, type Disposable, ModuleManager, ModuleRegister, TextureLoopMove } from '../../ui';
import { UISpine } from '../../ui/roles';
import { DragStrip } from '../DragStrip';
import { cloud, coverWithMist } from '../mist';
import { type Entrance, entrancesOf, questEntrance } from './entrances';
import { figures } from './figures';
import { PlayerVillageViewUI } from './PlayerVillageViewUI';
import { canRaiseAltar, hasEggs, hasSpecialDraw } from './reminders';

/** Limits of the middle layer's x at rest. Dragged beyond them, it springs back. */
const REST_MAX_X = -270;
const REST_MIN_X = -1180;
const REBOUND_X = -1156;

const REBOUND_MS = 1000;

/** The resting position for a target x. */
function restingX(x: number): number {
  if (x > REST_MAX_X) return REST_MAX_X;
  return x < REST_MIN_X ? REBOUND_X : x;
}

/** A last step of at least 2 px starts a glide of 15 times its length. */
const GLIDE = { steps: 15, msPerPixel: 150, leastStep: 2 };

/** Where a building meets the ground, as a share of its control's height. */
const GROUND_Y = 0.88;

/** In pixels per millisecond. */
const CLOUD_SPEED = 0.1;

const OFFLINE_EARNINGS = 1;
const NEW_EGG = 1;
const WITHOUT_CLAN = 1;

const MAILBOX = 'MailMainMediator';

type Reminder = 'img_email' | NonNullable<Entrance['reminder']>;

/** The home village: a wide scene to drag, whose buildings lead to the features. */
export class PlayerVillageMediator extends BaseMediator<PlayerVillageViewUI> {
  static readonly layout = PlayerVillageViewUI;
  /** Closed buildings have their own look, and the entrances above the village handle their own locks. */
  protected override readonly followsLocks = false;
  private drag!: DragStrip;
  private eleTween: Tween | undefined;
  private entrances: ReadonlyMap<number, Entrance> = new Map();
  private readonly marked = new Set<Reminder>();
  private clanApplyMed: Disposable | undefined;

  protected initView(): void {
    const view = this.show(new PlayerVillageViewUI());
    view.sprElements.x = GameDataManager.ins.villageCurPos;
    this.drag = new DragStrip(view.panelView, view.sprElements);
    for (const build of figures) build(view);
    this.bindDragging();
    this.openBuildings();
    this.addClouds();
    if (GameDataManager.ins.firstIntoMain) this.enterFirst();
    this.bindMerchant();
    // A quest's target may replace the village, so the village must be complete first.
    this.after(0, this.jumpModuleHandler);
    CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_VILLAGE);
  }

  /** Runs after the locks have been updated. */
  protected override opened(): void {
    this.coverClosed();
    this.initNewState();
  }

  // Dragging

  private bindDragging(): void {
    this.listenTo(this.view.panelView, 'press', this.onPress);
    this.listenTo(stage, 'move', () => this.drag.move());
    this.listenTo(stage, 'release', this.onRelease);
    timers.everyFrames(1, this, this.revisePos);
  }

  private onPress(): void {
    if (this.drag.press()) stopTween(this.eleTween);
  }

  private onRelease(): void {
    if (this.drag.release()) this.settle(this.drag.distanceX);
  }

  /** Continues the finger's last step as a glide, and returns to the nearest resting position. */
  private settle(step: number): void {
    const { sprElements } = this.view;
    const { x } = sprElements;
    const glides = Math.abs(step) >= GLIDE.leastStep;
    const target = glides ? x + step * GLIDE.steps : x;
    const rest = restingX(target);
    if (rest === x) return;
    const motion =
      rest === target
        ? this.move(sprElements, { x: rest }, Math.abs(step) * GLIDE.msPerPixel, { ease: 'expoOut' })
        : this.move(sprElements, { x: rest }, REBOUND_MS, { ease: 'backOut' });
    // A press stops a glide, but not a return to the resting position.
    this.eleTween = glides ? motion : undefined;
  }

  /** The near layer follows the middle one in proportion to its own width. */
  private revisePos(): void {
    const { sprElements, imgBgNear } = this.view;
    imgBgNear.x = (sprElements.x / sprElements.width) * imgBgNear.width;
  }

  /** Centres a building that the guide points at. */
  moveToComponet(component: Sprite): void {
    if (this.disposed) return;
    const { sprElements, btnAltar } = this.view;
    const x = GameConfig.STAGE_WIDTH / 2 - component.x - (component === btnAltar ? 60 : 0);
    const end = GameConfig.STAGE_WIDTH - sprElements.width;
    stopTweens(sprElements);
    sprElements.x = x < end ? end + 10 : Math.min(x, 0);
    this.revisePos();
  }

  // Buildings

  private openBuildings(): void {
    const { view } = this;
    this.entrances = entrancesOf(view);
    for (const entrance of this.entrances.values())
      if (entrance.building !== view.btn_Clan) this.onBtnClick(entrance.building, () => this.visit(entrance));
    this.onBtnClick(view.btn_Clan, this.visitClan);
    this.onBtnClick(view.btnMail, this.visitMailbox);
    this.listen(EventManager.ENTER_CLAN, this.openClan);
  }

  private onBtnClick(building: Sprite, visit: () => unknown): void {
    this.tap(building, visit);
    this.listenTo(building, 'release', this.savePosition);
  }

  /** Closed buildings are covered by mist and have a lock on the sign. */
  private coverClosed(): void {
    const { sprElements, imgBgNear } = this.view;
    for (const building of [...sprElements.children, ...imgBgNear.children]) {
      const sign = building.childNamed('imgName');
      const lock = sign?.childNamed('imgLock');
      if (!building.gray || !sign || !lock) continue;
      const { width, height } = building;
      lock.visible = true;
      building.addChildAt(cloud(width / 2, height * GROUND_Y, width), building.childIndex(sign));
      coverWithMist(building);
    }
  }

  /** The village opens at this position next time. */
  private savePosition(): void {
    GameDataManager.ins.villageCurPos = this.view.sprElements.x;
  }

  private visit(entrance: Entrance): void {
    const { isQuietWhileLocked, reminder } = entrance;
    if (!isQuietWhileLocked) this.playClick();
    if (reminder) this.view[reminder].visible = false;
    this.enter(entrance);
  }

  private enter({ module, building, datas, isOpenToAll, isQuietWhileLocked }: Entrance): void {
    if (!isOpenToAll && !ModuleManager.ins.getModuleOpenById(module, building)) return;
    if (isQuietWhileLocked) this.playClick();
    if (ModuleManager.ins.showModuleMediator(module, datas)) building.mouseEnabled = false;
  }

  private visitMailbox(): void {
    this.playClick();
    this.view.img_email.visible = false;
    const mailbox = ModuleManager.ins.showScreen(MAILBOX);
    if (mailbox) this.subMediators.push(mailbox);
  }

  /** The server's answer decides between the hall and the list of clans. */
  private visitClan(): void {
    if (!ModuleManager.ins.getModuleOpenById(ModuleRegister.clanApplyMediator, this.view.btn_Clan)) return;
    this.playClick();
    ClientSender.reqClansEnterInfo(false);
  }

  private openClan([kind, message]: readonly [kind: number, message: unknown]): void {
    if (kind !== WITHOUT_CLAN) {
      ModuleManager.ins.showModuleMediator(ModuleRegister.clanMainMediator, message);
      return;
    }
    this.clanApplyMed?.dispose();
    this.clanApplyMed = ModuleManager.ins.showModuleMediator(ModuleRegister.clanApplyMediator, message);
    if (this.clanApplyMed) this.subMediators.push(this.clanApplyMed);
  }

  override jumpModuleHandler(): void {
    const target = GameDataManager.ins.getJumpSubModuleConfig()?.sid;
    if (target === undefined) return;
    const entrance = questEntrance(this.entrances, target);
    if (target === ModuleRegister.friendMainMediator) this.openFriend();
    else if (entrance) this.enter(entrance);
  }

  private openFriend(): void {
    const friends = ModuleRegister.friendMainMediator;
    if (ModuleManager.ins.getModuleOpenById(friends, this.view)) ModuleManager.ins.showModuleMediator(friends);
  }

  private playClick(): void {
    SoundsManager.ins.playEffect('common_click_1');
  }

  // What there is to see

  private addClouds(): void {
    const { sprElements, spr_Cloud } = this.view;
    const clouds = new TextureLoopMove();
    clouds.show('unpack/playervillage/img_cloud1.png', sprElements.width);
    Object.assign(clouds, { x: 800, y: 950, scaleX: 1.5 });
    sprElements.addChildAt(clouds, sprElements.childIndex(spr_Cloud) + 1);
    timers.everyFrames(1, this, () => clouds.onScroll(CLOUD_SPEED * frames.delta));
  }

  private enterFirst(): void {
    const state = GameDataManager.ins;
    const { hookAwardInfo } = state;
    if (hookAwardInfo && hookAwardInfo.type !== OFFLINE_EARNINGS) consoleLog('离线奖励类型错误', hookAwardInfo.type);
    if (hookAwardInfo) hooks.showEarnings();
    state.firstIntoMain = false;
  }

  private bindMerchant(): void {
    this.showShoper(GameDataManager.ins.isOpenShoper);
    this.listen(EventManager.SHOW_SHOPER, this.showShoper);
  }

  /** The mystery merchant is shown with the time left until `endTime`. */
  private showShoper(endTime: bigint): void {
    const { btnShoper, labTimer } = this.view;
    btnShoper.visible = endTime > TimerManager.getServerMillisecond();
    const over = () => {
      btnShoper.visible = false;
    };
    if (btnShoper.visible) countDown(labTimer, endTime, { over });
  }

  private initNewState(): void {
    const state = GameDataManager.ins;
    this.remind('img_dragon', hasEggs());
    this.remind('img_hunting', hasSpecialDraw());
    this.remind('img_email', state.vaildMailHasNew());
    this.answer(Protocol.RES_DRILL_NEW_MSG, (message) => this.remind('img_traing', message.isNewMsg));
    this.answer(Protocol.RESP_ALL_SKILL_INFO, (all) => this.remind('img_roleSkill', all.skillCount > 0));
    this.answer(Protocol.RES_ALTAR_INFO, (altar) => this.remind('img_altar', canRaiseAltar(altar.altarId)));
    ClientSender.reqDrillNewMsg();
    ClientSender.reqAllSkillInfo();
    ClientSender.reqAltarInfo();
    this.listen(EventManager.PLAYERVIAGE_HAVE_NEW, (kind: number) => this.remind('img_dragon', kind === NEW_EGG));
  }

  private remind(anchor: Reminder, hasNews: boolean): void {
    if (!hasNews || this.marked.has(anchor)) return;
    this.marked.add(anchor);
    new UISpine('tixingbiaozhi', 'village').addParent(this.view[anchor], 0, 0);
  }
}
