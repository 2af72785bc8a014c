import { GameConfig } from '../../core';
import { Image } from '../../engine';
import { TipsManager } from '../TipsManager';
import { Bubble } from './Bubble';
import { GuideView } from './GuideView';

/** A step with content in the middle of the stage. It closes on a tap anywhere. */
abstract class CentredView extends GuideView {
  /** Called when the player has closed the view. */
  onDone: (() => unknown) | undefined;

  protected delayShow(): void {
    this.dim(0.6);
    const content = this.addChild(this.content());
    content.mouseEnabled = false;
    content.x = Math.floor((GameConfig.STAGE_WIDTH - content.width) / 2);
    content.y = Math.floor((GameConfig.STAGE_HEIGHT - content.height) / 2);
    TipsManager.ins.avoidArea(content);
    this.maskSpr.on('click', this, () => {
      const { onDone } = this;
      this.complete();
      onDone?.();
    });
  }

  protected abstract content(): Image | Bubble;
}

export class NewGuideImgView extends CentredView {
  protected content(): Image {
    const img = new Image();
    img.skin = this.curGuideConfig.value;
    return img;
  }
}

export class NewGuideTxtView extends CentredView {
  protected content(): InstanceType<typeof Bubble> {
    return new Bubble(this.curGuideConfig.desc);
  }
}
