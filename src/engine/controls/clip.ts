import type { Area } from '../geometry';
import { finite } from '../numbers';
import type { Texture } from '../textures';
import { Skinned } from './skinned';

/**
 * Shows one frame of an image that is a grid of equal frames, or nothing if the index is out of range. `clipX` and
 * `clipY` (columns and rows) are used only if the atlas doesn't define the grid.
 */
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

  /** Row by row, from 0. */
  get index(): number {
    return this.#index;
  }
  set index(value: number) {
    this.#index = finite(value);
    this.sizeChanged();
  }

  protected override partOf(texture: Texture): Area | undefined {
    const [columns, rows, overlap] = texture.cells ?? [this.#columns, this.#rows, 0];
    const column = this.#index % columns;
    const row = Math.floor(this.#index / columns);
    if (!(column >= 0 && row >= 0 && row < rows)) return undefined;
    const width = texture.width / columns;
    const height = texture.height / rows;
    return { x: column * width + overlap / 2, y: row * height, width: width - overlap, height };
  }
}
