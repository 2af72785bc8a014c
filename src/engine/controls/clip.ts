import { finite } from '../numbers';
import type { Area } from '../placed';
import type { Texture } from '../textures';
import { Skinned } from './skinned';

/** One frame of a picture cut into `clipX` columns and `clipY` rows; an index outside shows nothing. */
export class Clip extends Skinned {
  #columns = 1;
  #rows = 1;
  #index = 0;

  get clipX(): number {
    return this.#columns;
  }
  set clipX(value: number) {
    this.#columns = finite(value);
    this.sizeChanged();
  }

  get clipY(): number {
    return this.#rows;
  }
  set clipY(value: number) {
    this.#rows = finite(value);
    this.sizeChanged();
  }

  /** Counted row by row from 0. */
  get index(): number {
    return this.#index;
  }
  set index(value: number) {
    this.#index = finite(value);
    this.sizeChanged();
  }

  protected override partOf(texture: Texture): Area | undefined {
    const column = this.#index % this.#columns;
    const row = Math.floor(this.#index / this.#columns);
    if (!(column >= 0 && row >= 0 && row < this.#rows)) return undefined;
    const width = texture.width / this.#columns;
    const height = texture.height / this.#rows;
    return { x: column * width, y: row * height, width, height };
  }
}
