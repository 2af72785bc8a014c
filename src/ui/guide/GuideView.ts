import { GameConfig } from '../../core';
import { Sprite, timers, tween } from '../../engine';
import { ClientSender } from '../../net/ClientSender';
import { CollectionDataManager, moduleEvents } from '../../state';
import type { NewGuideConfig } from '../../tables';
import { LayerManager } from '../LayerManager';
import { TipsManager } from '../TipsManager';

const FADE_MS = 150;

/** Base of the views that show a guide step. It blocks taps immediately, and becomes visible after the step's delay. */
export abstract class GuideView extends Sprite {
  protected readonly maskSpr = new Sprite();

  constructor(protected readonly curGuideConfig: NewGuideConfig) {
    super();
    const { STAGE_WIDTH: width, STAGE_HEIGHT: height } = GameConfig;
    this.maskSpr.draw.rect(0, 0, width, height, '#000000');
    this.maskSpr.hitArea = { hit: { kind: 'rect', area: { x: 0, y: 0, width, height } } };
    this.maskSpr.mouseEnabled = true;
    this.maskSpr.alpha = 0;
    this.addChild(this.maskSpr);
    this.alpha = 0;
  }

  show(): void {
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER, false, true, false);
    timers.once(this.curGuideConfig.delayTime, this, this.delayShow);
  }

  dispose(): void {
    TipsManager.ins.avoidArea();
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
    this.destroy();
  }

  protected abstract delayShow(): void;

  /** Dims the stage and fades in the step. */
  protected dim(alpha: number): void {
    this.maskSpr.alpha = alpha;
    tween(this, { alpha: 1 }, FADE_MS);
  }

  /** The player has completed the step. The server stores the step at which the guide resumes after the next login. */
  protected complete(): void {
    const { isSave, sid } = this.curGuideConfig;
    if (isSave > 1) ClientSender.reqGuideUpdate(isSave);
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_NEWBIE_GUIDE, String(sid));
    this.dispose();
  }
}
