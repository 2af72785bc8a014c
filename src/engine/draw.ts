import { Graphics, type Texture as PixiTexture } from 'pixi.js';
import type { Area } from './geometry';
import type { Texture } from './textures';

const DEGREE = Math.PI / 180;

/** Graphics with the textures that they use, so that these can be kept in memory. */
class Drawing extends Graphics {
  textures: PixiTexture[] = [];
}

/**
 * Drawing commands of a node. Drawings accumulate below its children. Colours are "#rrggbb", angles are in degrees
 * clockwise from the right.
 */
export class Draw {
  private graphics: Drawing | undefined;

  /** `attach` is called with the first drawing command and adds the graphics to the node. */
  constructor(private readonly attach: (graphics: Graphics) => void) {}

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
    return this.#texture(texture.raw, x, y);
  }

  pictureArea(texture: Texture, { x: left, y: top, width, height }: Area, x: number, y: number): this {
    return this.#texture(texture.cut(left, top, width, height), x, y);
  }

  /** Draws a texture with its trimmed edges left empty. */
  #texture(texture: PixiTexture, x: number, y: number): this {
    const { x: left, y: top, width, height } = texture.trim ?? texture.orig;
    this.canvas.textures.push(texture);
    this.canvas.texture(texture, '#ffffff', x + left, y + top, width, height);
    return this;
  }

  clear(): this {
    this.graphics?.clear();
    if (this.graphics) this.graphics.textures = [];
    return this;
  }

  private get canvas(): Drawing {
    if (!this.graphics) {
      this.graphics = new Drawing();
      this.attach(this.graphics);
    }
    return this.graphics;
  }
}
