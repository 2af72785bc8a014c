import { Sprite } from './sprite';

/** An emitter from a ".part" file; it starts by itself. */
export declare class Particle2D extends Sprite {
  url: string | undefined;
}
