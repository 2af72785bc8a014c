import { EventManager, GameConfig } from '../../core';
import { HtmlText, layout, type Sprite, tween } from '../../engine';
import { LayerManager, UIManager } from '../../ui';
import { image } from '../../ui/parts';
import { ChatDataManager } from '../chat/ChatDataManager';

/** Time in ms for a notice to cross the strip. */
const PASSAGE_MS = 15_000;
const SCENE_ALPHA = 0.5;

/** Keeps the text readable above scenes of any colour. */
const OUTLINE = { stroke: 5, strokeColor: '#2b1420' };

const SystemNoticeViewUI = layout({
  type: 'View',
  props: { width: 750, height: 32, mouseEnabled: false },
  child: [image('imgBg', { width: 750, height: 32, skin: 'unpack/comp/img_notice.png', sizeGrid: '4,4,4,4' })],
});

/**
 * The marquee, which shows one notice after the other. It moves between tabs without interrupting the current notice.
 */
export class SystemNoticeView extends SystemNoticeViewUI {
  private static instance: SystemNoticeView | undefined;
  static get ins(): SystemNoticeView {
    SystemNoticeView.instance ??= new SystemNoticeView();
    return SystemNoticeView.instance;
  }

  private readonly words = this.addChild(Object.assign(new HtmlText(), { y: 4, visible: false, ...OUTLINE }));
  private isPlaying = false;
  private isOnPanel = false;

  constructor() {
    super();
    this.keepAlive = true;
    UIManager.ins.add(this, ['UIObjs']);
    EventManager.ins.addEvent(EventManager.SYSTEM_NOTICE_UPDATE, this, this.playSystemNotice);
    // Fights hide the head bar, and have the dragons' health right below its place.
    EventManager.ins.addEvent(EventManager.TOP_VIEW_SHOW, this, (isShown) => {
      if (!this.isOnPanel) this.y = isShown ? GameConfig.SYSTEM_NOTICE_UI_Y : 0;
    });
  }

  /** Shows the strip on the chat panel, or below the head bar without one. */
  show(panel?: Sprite): void {
    this.isOnPanel = panel !== undefined;
    this.y = panel ? GameConfig.SYSTEM_NOTICE_LOOPBATTLE_Y : GameConfig.SYSTEM_NOTICE_UI_Y;
    if (panel) panel.addChild(this);
    else LayerManager.ins.topLayer.addChildAt(this, 0);
    this.updateBackground();
  }

  playSystemNotice(): void {
    if (this.isPlaying) return;
    const notice = ChatDataManager.ins.systemNoticeInfos.shift();
    this.words.visible = notice !== undefined;
    if (notice) {
      this.words.innerHTML = notice.getNoticeDataHtml();
      this.isPlaying = true;
      this.words.x = this.width;
      tween(this.words, { x: -this.words.contentWidth }, PASSAGE_MS, { owner: this, done: this.onPassed });
    }
    this.updateBackground();
  }

  dispose(): void {
    SystemNoticeView.instance = undefined;
    UIManager.ins.remove(this);
    EventManager.ins.removeOwner(this);
    this.destroy();
  }

  private onPassed(): void {
    this.isPlaying = false;
    this.playSystemNotice();
  }

  /** Above a scene the background is visible only while a notice is shown. */
  private updateBackground(): void {
    const { isOnPanel, isPlaying } = this;
    this.imgBg.alpha = isOnPanel ? 1 : isPlaying ? SCENE_ALPHA : 0;
  }
}
