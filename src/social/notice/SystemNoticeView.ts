import { EventManager, GameConfig } from '../../core';
import { HtmlText, layout, type Sprite, timers, tween } from '../../engine';
import { LayerManager, overlays, UIManager } from '../../ui';
import { image } from '../../ui/parts';
import { ChatDataManager } from '../chat/ChatDataManager';

/** How long a notice takes from the right edge until it has gone. */
const PASSAGE = 15_000;
const OVER_SCENES = 0.5;
/** Where the plate with the player's name ends. */
const NAME_PLATE = 250;

/** Scenes of any colour lie behind the words. */
const OUTLINE = { stroke: 5, strokeColor: '#2b1420' };

const SystemNoticeViewUI = layout({
  type: 'View',
  props: { width: 750, height: 32, mouseEnabled: false },
  child: [image('imgBg', { width: 750, height: 32, skin: 'unpack/comp/img_notice.png', sizeGrid: '4,4,4,4' })],
});

/** The strip through which notices pass, one after the other. It moves with the tabs, and the notice on it goes on. */
export class SystemNoticeView extends SystemNoticeViewUI {
  private static instance: SystemNoticeView | undefined;
  static get ins(): SystemNoticeView {
    SystemNoticeView.instance ??= new SystemNoticeView();
    return SystemNoticeView.instance;
  }

  private readonly words = this.addChild(Object.assign(new HtmlText(), { y: 4, visible: false, ...OUTLINE }));
  private isPlaying = false;
  private isOnPanel = false;
  private hasHeadBar = true;

  constructor() {
    super();
    this.keepAlive = true;
    UIManager.ins.add(this, ['UIObjs']);
    EventManager.ins.addEvent(EventManager.SYSTEM_NOTICE_UPDATE, this, this.playSystemNotice);
    EventManager.ins.addEvent(EventManager.TOP_VIEW_SHOW, this, (isShown) => {
      this.hasHeadBar = isShown;
    });
    // Windows open and close over the entrances while a notice passes.
    timers.everyFrames(1, this, this.place);
  }

  /** On the chat panel, or else beneath the figures of the head bar. */
  show(panel?: Sprite): void {
    this.isOnPanel = panel !== undefined;
    this.place();
    if (panel) panel.addChild(this);
    else LayerManager.ins.topLayer.addChildAt(this, 0);
    this.showGround();
  }

  playSystemNotice(): void {
    if (this.isPlaying) return;
    const notice = ChatDataManager.ins.systemNoticeInfos.shift();
    this.words.visible = notice !== undefined;
    if (notice) {
      this.words.innerHTML = notice.getNoticeDataHtml();
      this.isPlaying = true;
      this.words.x = this.width;
      tween(this.words, { x: -this.words.contentWidth }, PASSAGE, { owner: this, done: this.passed });
    }
    this.showGround();
  }

  dispose(): void {
    SystemNoticeView.instance = undefined;
    UIManager.ins.remove(this);
    EventManager.ins.removeOwner(this);
    this.destroy();
  }

  private place(): void {
    const [left, top] = this.isOnPanel ? [0, GameConfig.SYSTEM_NOTICE_LOOPBATTLE_Y] : this.laneOnStage();
    if (this.x === left && this.y === top) return;
    Object.assign(this, { x: left, y: top });
    this.scrollRect = { x: left, y: 0, width: this.width - left, height: this.height };
  }

  /**
   * Titles and close buttons begin right under the head bar, so notices pass along the lower edge of the bar itself, as far
   * as the player's name. Only open entrances reach up there: notices pass below them. Fights have no head bar.
   */
  private laneOnStage(): [left: number, top: number] {
    if (!this.hasHeadBar) return [0, 0];
    const { entrancesDepth } = overlays;
    const hasEntrances = entrancesDepth > 0 && !LayerManager.ins.uiLayer.hasWindow;
    const { SYSTEM_NOTICE_UI_Y } = GameConfig;
    return hasEntrances ? [0, SYSTEM_NOTICE_UI_Y + entrancesDepth] : [NAME_PLATE, SYSTEM_NOTICE_UI_Y - this.height];
  }

  private passed(): void {
    this.isPlaying = false;
    this.playSystemNotice();
  }

  /** Over a scene there is a ground only where words pass. */
  private showGround(): void {
    const { isOnPanel, isPlaying } = this;
    this.imgBg.alpha = isOnPanel ? 1 : isPlaying ? OVER_SCENES : 0;
  }
}
