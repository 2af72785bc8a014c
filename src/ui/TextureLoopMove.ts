import { GameConfig } from '../core';
import { loader, Sprite, type Texture } from '../engine';
import { CommonUtil } from './CommonUtil';

/** A picture that moves past without end: behind its right edge its beginning is shown once more. */
export class TextureLoopMove extends Sprite {
  /** Pixels per step. */
  scrollXSpeed = 0;
  scrollYSpeed = 0;
  /** The point of the picture that lies in the view's corner. */
  fx = 0;
  fy = 0;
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

  /** One step, at the given speeds from now on; without a picture nothing moves. */
  onScroll(speedX = 0, speedY = 0): void {
    if (!this.texture) return;
    this.scrollXSpeed = speedX || this.scrollXSpeed;
    this.scrollYSpeed = speedY || this.scrollYSpeed;
    this.fx += this.scrollXSpeed;
    this.fy += this.scrollYSpeed;
    if (this.fx > this.mapWidth) this.fx = 0;
    this.moveWindow();
  }

  /** Lets the picture go; another one can be shown. */
  dispose(): void {
    this.forget();
    this.fx = 0;
    this.fy = 0;
    this.picture.draw.clear();
    this.moveWindow();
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

  private moveWindow(): void {
    this.picture.x = -this.fx;
    this.picture.y = -this.fy;
  }
}
