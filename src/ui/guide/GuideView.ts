import { GameConfig } from '../../core';
import { Sprite, timers, tween } from '../../engine';
import { ClientSender } from '../../net/ClientSender';
import { CollectionDataManager, moduleEvents } from '../../state';
import type { NewGuideConfig } from '../../tables';
import { LayerManager } from '../LayerManager';
import { TipsManager } from '../TipsManager';

const ENTRANCE = 150;

/** What shows a step of the guide. It takes all taps from the start, and shows itself after the step's delay. */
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
    TipsManager.ins.keepOff();
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
    this.destroy();
  }

  protected abstract delayShow(): void;

  /** Dims the stage, which brings in all that the step shows. */
  protected dim(alpha: number): void {
    this.maskSpr.alpha = alpha;
    tween(this, { alpha: 1 }, ENTRANCE);
  }

  /** The player has done as he was told: the server keeps where the guide goes on after the next login. */
  protected followed(): void {
    const { isSave, sid } = this.curGuideConfig;
    if (isSave > 1) ClientSender.reqGuideUpdate(isSave);
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_NEWBIE_GUIDE, String(sid));
    this.dispose();
  }
}
