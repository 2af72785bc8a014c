import { Texture as PixiTexture, Rectangle } from 'pixi.js';
import type { AtlasFrame } from './formats';
import { PictureSource } from './pictureSource';
import { supply } from './supply';

/** A picture that can be shown; its size is right as soon as it is loaded. */
export class Texture {
  private readonly cuts = new Map<string, PixiTexture>();

  constructor(
    readonly url: string,
    /** The renderer's texture; only the engine touches it. */
    readonly raw: PixiTexture,
    /** What this picture was loaded with: it lives as long as one of its pictures does. */
    readonly origin?: object,
    /** The equal fields that it is made of, where the file says so. */
    readonly cells?: AtlasFrame['cells'],
  ) {}

  get width(): number {
    return this.raw.width;
  }

  get height(): number {
    return this.raw.height;
  }

  /** Makes it ready to be drawn; ends in any case. */
  async unpack(): Promise<void> {
    const { source } = this.raw;
    if (source instanceof PictureSource) await source.unpack();
  }

  /** Lets it leave graphics memory as soon as it is not on the screen; shown again, it is back by itself. */
  unload(): void {
    const { source } = this.raw;
    if (source instanceof PictureSource) supply.giveBack(source);
  }

  /** A part of the picture as a texture of its own, made once; an atlas's trimmed edges are put back. */
  cut(x: number, y: number, width: number, height: number): PixiTexture {
    const key = `${x},${y},${width},${height}`;
    let part = this.cuts.get(key);
    if (!part) {
      part = cutOut(this.raw, new Rectangle(x, y, width, height));
      this.cuts.set(key, part);
    }
    return part;
  }
}

function cutOut({ source, frame, trim }: PixiTexture, area: Rectangle): PixiTexture {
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
