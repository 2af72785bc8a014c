import { GameConfig } from '../core';
import { loader, Sprite, type Texture } from '../engine';
import { CommonUtil } from './CommonUtil';

/** Picture that scrolls endlessly: its beginning is drawn again after its right edge. */
export class TextureLoopMove extends Sprite {
  /** Column of the picture at the view's left edge. */
  fx = 0;
  private url = '';
  private texture: Texture | undefined;
  private readonly picture = this.addChild(new Sprite());

  /** `visualWidth` is the visible width, which is drawn again after the right edge. */
  show(url: string, visualWidth = GameConfig.STAGE_WIDTH): void {
    if (url === this.url) return;
    this.dispose();
    this.url = url;
    const done = () => {
      const texture = loader.texture(url);
      if (texture && this.url === url) this.loadMapCompleted(texture, visualWidth);
    };
    // A preloaded picture is already in the next frame.
    if (loader.texture(url)) done();
    else loader.load(url, { done });
  }

  get mapWidth(): number {
    return this.texture?.width ?? 0;
  }

  /** Scrolls by that many pixels. Does nothing before the picture is loaded. */
  onScroll(pixels: number): void {
    if (!this.texture) return;
    this.fx = (this.fx + pixels) % this.mapWidth;
    this.picture.x = -this.fx;
  }

  /** Releases the picture. Another one can be shown afterwards. */
  dispose(): void {
    this.releasePicture();
    this.fx = 0;
    this.picture.x = 0;
    this.picture.draw.clear();
  }

  protected loadMapCompleted(texture: Texture, visualWidth: number): void {
    const { width, height } = texture;
    this.texture = texture;
    this.picture.draw.picture(texture, 0, 0);
    this.picture.draw.pictureArea(texture, { x: 0, y: 0, width: visualWidth, height }, width, 0);
  }

  protected override onDestroy(): void {
    this.releasePicture();
  }

  private releasePicture(): void {
    if (this.url) CommonUtil.disposeTexture(this.url);
    this.url = '';
    this.texture = undefined;
  }
}
