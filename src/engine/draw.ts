import type { Area } from './sprite';
import type { Texture } from './textures';

/** Drawings of a node: they add up and lie under its children. Colours are "#rrggbb", angles degrees clockwise from the right. */
export declare class Draw {
  rect(x: number, y: number, width: number, height: number, colour: string, opacity?: number): this;
  circle(x: number, y: number, radius: number, colour: string, opacity?: number): this;
  polygon(points: readonly number[], colour: string, opacity?: number): this;
  sector(x: number, y: number, radius: number, from: number, to: number, colour: string, opacity?: number): this;
  picture(texture: Texture, x: number, y: number): this;
  pictureArea(texture: Texture, area: Area, x: number, y: number): this;
  clear(): this;
}
