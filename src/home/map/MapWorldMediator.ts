/*
 * Runs the world map: it builds the lands, lets the player drag the board, and opens the gate list
 * of a tapped land. Signs, clouds and the player's head are put in below the mist before the
 * opening animation starts, since that animation destroys the mist in the end. Beside this runs a
 * loop with the server: each answer about the giant beasts starts a countdown or places them, and
 * the end of either one requests the next answer.
 */
import { GameConfig, SoundsManager } from '../../core';
import { Image, type Point, type Sprite, stage } from '../../engine';
import { ClientSender, handlerOf, Protocol, type ResBossListInfo } from '../../net';
import { CollectionDataManager, GameDataManager, pages } from '../../state';
import {
  BaseMediator,
  CommonUtil,
  type Disposable,
  ModuleManager,
  ModuleRegister,
  NewGuideManager,
  TipsManager,
} from '../../ui';
import { DragStrip } from '../DragStrip';
import { RightFunctionButtons } from '../entrances/RightFunctionButtons';
import { BossArrival } from './BossArrival';
import { type BossManager, newBossManager } from './beasts';
import { cloudsOver } from './clouds';
import { Land } from './Land';
import { LandSign } from './LandSign';
import { MapWorldViewUI } from './MapWorldViewUI';

const HEAD_SIZE = 0.7;
/** Distance and time that the board continues to move after a drag. */
const GLIDE = { length: 50, ms: 200 };
const BEASTS_PAUSE = 500;

class BossListInfoHandler extends handlerOf(Protocol.RES_BOSS_LISTINFO) {}

/** The world map: its lands lead to the gates of the campaign. */
export class MapWorldMediator extends BaseMediator<MapWorldViewUI> {
  static readonly layout = MapWorldViewUI;
  private drag!: DragStrip;
  /** In the order of the map table. */
  private lands: readonly Land[] = [];
  /**
   * Kept so that closing the map also closes a list that is still open above it.
   */
  private gateListMediator: Disposable | undefined;
  /**
   * Stays undefined until the beasts have arrived, and also when no factory was provided. Hence
   * the optional calls.
   */
  private bossManager: BossManager | undefined;
  private arrival: BossArrival | undefined;

  protected initView(): void {
    const { panelBlock, sprElements } = this.show(new MapWorldViewUI());
    this.drag = new DragStrip(panelBlock, sprElements);
    this.showLands();
    this.listenTo(panelBlock, 'press', () => this.drag.press());
    // Move and release are heard on the stage, so a drag goes on and ends properly when the
    // pointer has left the panel.
    this.listenTo(stage, 'move', () => this.drag.move());
    this.listenTo(stage, 'release', this.onRelease);
    // Registered before the request, so that the answer finds its handler.
    this.answer(BossListInfoHandler, this.handlerBoss);
    this.sendBossListInfo();
    this.worldmapEffect();
    RightFunctionButtons.ins.show(this.view);
    CollectionDataManager.ins.setCurrentPage(pages.MEDIATOR_MAP);
  }

  protected override closing(): void {
    RightFunctionButtons.ins.hide();
    this.gateListMediator?.dispose();
    this.bossManager?.destroyArr_Boss();
  }

  // Lands

  private showLands(): void {
    const { blocks, imgVillage } = this.view;
    // Pairs the map table with the images by index. A map without an image gets no land.
    this.lands = GameConfig.GATE_MAP_KEYS.flatMap((mapId, i) => (blocks[i] ? new Land(mapId, blocks[i]) : []));
    // The village is an image of its own, so it has to be attached to move with the first land.
    this.lands[0]?.attach(imgVillage);
    for (const land of this.lands) this.tap(land.block, this.onBlockClick, land);
    const { sprElements, wumaiImage } = this.view;
    // Puts a thing directly below the mist and above all that was put there before. The index is
    // looked up each time, because every insertion moves the mist up by one.
    const above = (thing: Sprite) => sprElements.addChildAt(thing, sprElements.childIndex(wumaiImage));
    // These clouds are not attached to their land, as a tap does not raise a closed one. The signs
    // follow later and so lie above them.
    for (const land of this.lands) if (!land.isOpen) for (const cloud of cloudsOver(land.block)) above(cloud);
    for (const land of this.lands) land.attach(above(new LandSign(land)));
    const { mapId } = GameDataManager.ins.selfPlayerData;
    const current = this.lands.find((land) => BigInt(land.mapId) === mapId);
    if (current) this.showPlayer(current);
  }

  /** The player's head above the tower of the land where the idle fight is. */
  private showPlayer(land: Land): void {
    const { sprElements, wumaiImage } = this.view;
    const head = sprElements.addChildAt(new Image(), sprElements.childIndex(wumaiImage));
    head.skin = GameDataManager.ins.selfPlayerData.gender === 1 ? 'rolehead/img_man.png' : 'rolehead/img_woman.png';
    Object.assign(head, { ...land.towerTop, anchorX: 0.5, anchorY: 1, scaleX: HEAD_SIZE, scaleY: HEAD_SIZE });
    // Only after the head has its position, because `attach` records it as the place to return to.
    land.attach(head);
  }

  private onBlockClick(land: Land): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (!land.isOpen) {
      TipsManager.ins.showCenterFloatMsg('关卡未开启，请通关上一地图所有关卡', 30);
      return;
    }
    // Includes the tapped land. Its tweens stop and it returns to its place, so a second tap
    // raises it from there.
    for (const other of this.lands) other.lower();
    land.raise(100, () => this.openGateListView(land.mapId));
  }

  private openGateListView(mapId: number): void {
    this.gateListMediator = ModuleManager.ins.showModuleMediator(ModuleRegister.gateListMediator, mapId);
  }

  private onRelease(): void {
    if (!this.drag.release()) return;
    const { sprElements } = this.view;
    // Only the direction of the drag counts: from x -400, a drag to the left aims at -450. If
    // `clamp` changes the target, the ease is one that does not overshoot, so the board stops at
    // its end.
    const target = sprElements.x + Math.sign(this.drag.distanceX) * GLIDE.length;
    const x = this.drag.clamp(target);
    // No motion where the board already is at its end.
    if (x !== sprElements.x) this.move(sprElements, { x }, GLIDE.ms, { ease: x === target ? 'backOut' : 'expoOut' });
  }

  // Opening

  /** Clouds move off while the board slides into place. The map takes no taps until then. */
  private worldmapEffect(): void {
    const { view } = this;
    const { sprElements, wumaiImage } = view;
    // Taps return after 2000 ms, the delay plus the slide, while the clouds take up to 4000 ms.
    view.mouseEnabled = false;
    this.clear(wumaiImage, { x: 1500 }, 3500);
    this.clear(view.yun1, { x: -326, y: -927 }, 3000, 1000);
    this.clear(view.yun2, { x: -1497, y: 1377 }, 3000, 1000);
    this.clear(view.yun3, { x: -2004, y: 116 }, 3000, 1000);
    this.clear(view.yun4, { x: 2165, y: 1031 }, 3000, 1000);
    this.move(sprElements, { x: -240, y: 0 }, 1000, { delay: 1000, done: this.sprMoveComplete });
    // Without a callback, so the first land is raised but no gate list opens.
    this.lands[0]?.raise(0);
  }

  private clear(cloud: Image, to: Partial<Point>, ms: number, delay = 0): void {
    // The skin is read before `destroy`. From then on, the view's field for this cloud must not be
    // used.
    const done = () => {
      if (cloud.skin) CommonUtil.disposeMemeryByUrl(cloud.skin);
      cloud.destroy();
    };
    this.move(cloud, { ...to, alpha: 0 }, ms, { delay, done });
  }

  private sprMoveComplete(): void {
    this.view.mouseEnabled = true;
    NewGuideManager.ins.initGuide();
  }

  // Giant beasts

  private sendBossListInfo(): void {
    // Must not use `this`: `BossArrival` calls it as its own `refresh`, with itself as `this`.
    ClientSender.reqBossListInfo();
  }

  /** Shows a countdown until the giant beasts arrive, then the beasts themselves. */
  private handlerBoss({ startTime, bossList }: ResBossListInfo): void {
    const { panelBlock, sprElements } = this.view;
    this.arrival ??= new BossArrival(panelBlock, this.sendBossListInfo);
    // With 150 seconds left the bar counts from 153 and requests again at 120. That answer comes
    // back here and sets the next minute.
    this.arrival.show(startTime);
    // The list of beasts is ignored as long as the countdown runs.
    if (startTime > 0) return;
    this.bossManager ??= newBossManager();
    const whenOver = () => this.bossEnd();
    for (const beast of bossList) this.bossManager?.setBossArrayInfo(sprElements, beast, this.view, whenOver);
  }

  private bossEnd(): void {
    this.bossManager?.destroyArr_Boss();
    // The next answer brings a new countdown or new beasts, for which the same manager is used
    // again.
    this.after(BEASTS_PAUSE, this.sendBossListInfo);
  }
}
