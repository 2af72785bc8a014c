import { Graphics, type Texture as PixiTexture } from 'pixi.js';
import type { Area } from './placed';
import type { Texture } from './textures';

const DEGREE = Math.PI / 180;

/** A drawing, with the pictures that are stamped into it. */
class Canvas extends Graphics {
  stamps: PixiTexture[] = [];
}

/** Drawings of a node: they add up and lie under its children. Colours are "#rrggbb", angles degrees clockwise from the right. */
export class Draw {
  private graphics: Canvas | undefined;

  /** `place` puts the drawing into the node when there is something to see. */
  constructor(private readonly place: (graphics: Graphics) => void) {}

  rect(x: number, y: number, width: number, height: number, colour: string, opacity = 1): this {
    this.canvas.rect(x, y, width, height).fill({ color: colour, alpha: opacity });
    return this;
  }

  circle(x: number, y: number, radius: number, colour: string, opacity = 1): this {
    this.canvas.circle(x, y, radius).fill({ color: colour, alpha: opacity });
    return this;
  }

  polygon(points: readonly number[], colour: string, opacity = 1): this {
    this.canvas.poly([...points]).fill({ color: colour, alpha: opacity });
    return this;
  }

  sector(x: number, y: number, radius: number, from: number, to: number, colour: string, opacity = 1): this {
    if (to - from >= 360) return this.circle(x, y, radius, colour, opacity);
    this.canvas
      .moveTo(x, y)
      .arc(x, y, radius, from * DEGREE, to * DEGREE)
      .closePath()
      .fill({ color: colour, alpha: opacity });
    return this;
  }

  picture(texture: Texture, x: number, y: number): this {
    return this.#stamp(texture.raw, x, y);
  }

  pictureArea(texture: Texture, { x: left, y: top, width, height }: Area, x: number, y: number): this {
    return this.#stamp(texture.cut(left, top, width, height), x, y);
  }

  /** Edges that were trimmed off the picture stay empty. */
  #stamp(texture: PixiTexture, x: number, y: number): this {
    const { x: left, y: top, width, height } = texture.trim ?? texture.orig;
    this.canvas.stamps.push(texture);
    this.canvas.texture(texture, '#ffffff', x + left, y + top, width, height);
    return this;
  }

  clear(): this {
    this.graphics?.clear();
    if (this.graphics) this.graphics.stamps = [];
    return this;
  }

  private get canvas(): Canvas {
    if (!this.graphics) {
      this.graphics = new Canvas();
      this.place(this.graphics);
    }
    return this.graphics;
  }
}
