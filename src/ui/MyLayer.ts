import { GameConfig } from '../core';
import { Sprite } from '../engine';

/** One display layer: its single view, and a dark mask that its modal views share. */
export class MyLayer extends Sprite {
  /** Takes all taps beneath the modal views; screens listen on it to close on a tap outside. */
  maskSprite: Sprite | undefined;
  maskCount = 0;
  curView: Sprite | undefined;

  add(view: Sprite, isMask = false, isMany = false): void {
    if (isMask) this.raiseMask();
    if (!isMany) {
      if (this.curView !== view) this.curView?.removeSelf();
      this.curView = view;
    }
    this.addChild(view);
  }

  /** Takes a view off with the flags it was added with. */
  remove(view: Sprite | undefined, isMask = false, isMany = false): void {
    if (!view) return;
    if (isMask) this.lowerMask();
    if (!isMany && this.curView === view) this.curView = undefined;
    view.removeSelf();
  }

  private raiseMask(): void {
    this.maskSprite ??= darkSprite();
    if (this.maskSprite.parent !== this) this.addChild(this.maskSprite);
    this.maskCount++;
  }

  private lowerMask(): void {
    this.maskCount--;
    if (this.maskCount > 0) return;
    this.maskSprite?.destroy();
    this.maskSprite = undefined;
  }
}

function darkSprite(): Sprite {
  const dark = new Sprite();
  dark.width = GameConfig.STAGE_WIDTH;
  dark.height = GameConfig.STAGE_HEIGHT;
  dark.mouseEnabled = true;
  dark.draw.rect(0, 0, GameConfig.STAGE_WIDTH, GameConfig.STAGE_HEIGHT, '#000000', 0.5);
  return dark;
}
