/*
 * Shows a guide step as a picture or a bubble in the middle of the dimmed stage. The base class
 * dims, centres and listens for the tap once the step's delay is over, while its subclasses only
 * supply the content from the step's row.
 */
import { GameConfig } from '../../core';
import { Image } from '../../engine';
import { TipsManager } from '../TipsManager';
import { Bubble } from './Bubble';
import { GuideView } from './GuideView';

/** A step that fills the middle of the stage until it is tapped, anywhere. */
abstract class StillView extends GuideView {
  /** Told when the player has seen enough. */
  onDone: (() => unknown) | undefined;

  protected delayShow(): void {
    this.dim(0.6);
    const content = this.addChild(this.content());
    // Lets taps on the content fall through to the mask, which holds the click handler.
    content.mouseEnabled = false;
    content.x = Math.floor((GameConfig.STAGE_WIDTH - content.width) / 2);
    content.y = Math.floor((GameConfig.STAGE_HEIGHT - content.height) / 2);
    TipsManager.ins.keepOff(content);
    this.maskSpr.on('click', this, () => {
      const { onDone } = this;
      this.followed();
      onDone?.();
    });
  }

  protected abstract content(): Image | Bubble;
}

export class NewGuideImgView extends StillView {
  protected content(): Image {
    const img = new Image();
    img.skin = this.curGuideConfig.value;
    return img;
  }
}

export class NewGuideTxtView extends StillView {
  protected content(): InstanceType<typeof Bubble> {
    return new Bubble(this.curGuideConfig.desc);
  }
}
