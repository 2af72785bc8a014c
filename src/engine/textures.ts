import { Texture as PixiTexture, Rectangle } from 'pixi.js';
import type { AtlasFrame } from './formats';
import { PictureSource } from './pictureSource';
import { textureMemory } from './textureMemory';

/** A loaded image or a part of one. */
export class Texture {
  private readonly cuts = new Map<string, PixiTexture>();

  constructor(
    readonly url: string,
    /** The renderer's texture. For internal use by the engine. */
    readonly raw: PixiTexture,
    /** The atlas of the texture. The reference keeps it alive as long as one of its frames. */
    readonly origin?: object,
    /** For an image that is a grid of equal cells. */
    readonly cells?: AtlasFrame['cells'],
  ) {}

  get width(): number {
    return this.raw.width;
  }

  get height(): number {
    return this.raw.height;
  }

  /** Prepares the texture for drawing, after those that the next frame needs. Never rejects. */
  async decode(): Promise<void> {
    const { source } = this.raw;
    if (source instanceof PictureSource) await textureMemory.decodeLater([source]);
  }

  /** Allows the texture to be unloaded from graphics memory early. It is loaded again when it is shown. */
  unload(): void {
    const { source } = this.raw;
    if (source instanceof PictureSource) textureMemory.release(source);
  }

  /** A cached texture of a part of the image, including trimmed edges. */
  cut(x: number, y: number, width: number, height: number): PixiTexture {
    const key = `${x},${y},${width},${height}`;
    let part = this.cuts.get(key);
    if (!part) {
      part = cutTexture(this.raw, new Rectangle(x, y, width, height));
      this.cuts.set(key, part);
    }
    return part;
  }
}

function cutTexture({ source, frame, trim }: PixiTexture, area: Rectangle): PixiTexture {
  const kept = trim ?? new Rectangle(0, 0, frame.width, frame.height);
  const left = Math.min(Math.max(area.x, kept.x), kept.right);
  const top = Math.min(Math.max(area.y, kept.y), kept.bottom);
  const width = Math.max(0, Math.min(area.right, kept.right) - left);
  const height = Math.max(0, Math.min(area.bottom, kept.bottom) - top);
  return new PixiTexture({
    source,
    orig: new Rectangle(0, 0, area.width, area.height),
    frame: new Rectangle(frame.x + left - kept.x, frame.y + top - kept.y, width, height),
    trim: new Rectangle(left - area.x, top - area.y, width, height),
  });
}
