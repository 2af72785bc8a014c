import { GameConfig } from '../../core';
import { Image } from '../../engine';
import { Bubble } from './Bubble';
import { GuideView } from './GuideView';

/** A step that fills the middle of the stage until it is tapped, anywhere. */
abstract class StillView extends GuideView {
  /** Told when the player has seen enough. */
  onDone: (() => unknown) | undefined;

  protected delayShow(): void {
    this.maskSpr.alpha = 0.6;
    const content = this.addChild(this.content());
    content.mouseEnabled = false;
    content.x = Math.floor((GameConfig.STAGE_WIDTH - content.width) / 2);
    content.y = Math.floor((GameConfig.STAGE_HEIGHT - content.height) / 2);
    this.maskSpr.on('click', this, () => {
      const { onDone } = this;
      this.followed();
      onDone?.();
    });
  }

  protected abstract content(): Image | InstanceType<typeof Bubble>;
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
    const bubble = new Bubble();
    bubble.lbl.text = this.curGuideConfig.desc;
    return bubble;
  }
}
