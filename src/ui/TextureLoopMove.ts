import { GameConfig } from '../core';
import { loader, Sprite, type Texture } from '../engine';
import { CommonUtil } from './CommonUtil';

/** A picture that moves past without end: behind its right edge its beginning is shown once more. */
export class TextureLoopMove extends Sprite {
  /** The column of the picture that lies at the view's left edge. */
  fx = 0;
  private url = '';
  private texture: Texture | undefined;
  private readonly picture = this.addChild(new Sprite());

  /** `visualWidth` is how much of the beginning follows the end: as much as can be seen at once. */
  show(url: string, visualWidth = GameConfig.STAGE_WIDTH): void {
    if (url === this.url) return;
    this.dispose();
    this.url = url;
    loader.load(url, {
      done: () => {
        const texture = loader.texture(url);
        if (texture && this.url === url) this.loadMapCompleted(texture, visualWidth);
      },
    });
  }

  get mapWidth(): number {
    return this.texture?.width ?? 0;
  }

  /** Goes on by so many pixels; without a picture nothing moves. */
  onScroll(way: number): void {
    if (!this.texture) return;
    this.fx = (this.fx + way) % this.mapWidth;
    this.picture.x = -this.fx;
  }

  /** Lets the picture go; another one can be shown. */
  dispose(): void {
    this.forget();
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
    this.forget();
  }

  private forget(): void {
    if (this.url) CommonUtil.disposeTexture(this.url);
    this.url = '';
    this.texture = undefined;
  }
}
