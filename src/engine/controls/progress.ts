/*
 * Draws two images on top of each other, the background at full width and the fill up to the
 * current value. Changes to the value, the grid or a texture all end in the same redraw, which
 * rebuilds both layers. Only the background decides the natural size.
 */
import type { Size } from '../geometry';
import { finite } from '../numbers';
import { Quads } from '../quads';
import { Sprite } from '../sprite';
import { Skin } from './skin';
import { stretched } from './stretch';

/**
 * A progress bar. The fill has the path of `skin` with "_bar" before the extension. It is cut off at the value, not
 * squeezed.
 */
export class ProgressBar extends Sprite {
  readonly #background = new Skin(() => this.sizeChanged());
  readonly #fill = new Skin(() => this.onResize());
  #sizeGrid: string | undefined;
  #value = 0;

  constructor(private readonly view = new Quads()) {
    super(view);
  }

  get skin(): string {
    return this.#background.path;
  }
  set skin(path: string | undefined) {
    // Both skins are released on destruction, and setting a path again would start watching for
    // pictures anew.
    if (this.destroyed) return;
    this.#background.set(path);
    // "res/bar.png" becomes "res/bar_bar.png". Without an extension the suffix goes at the end,
    // and dots in folder names don't count.
    this.#fill.set(path?.replace(/(\.[^./]*)?$/, '_bar$1'));
  }

  get sizeGrid(): string | undefined {
    return this.#sizeGrid;
  }
  set sizeGrid(grid: string | undefined) {
    this.#sizeGrid = grid;
    this.onResize();
  }

  /** From 0 to 1. */
  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    this.#value = Math.min(1, Math.max(0, finite(value)));
    this.onResize();
  }

  override naturalSize(): Size {
    return this.#background.texture ?? { width: 0, height: 0 };
  }

  protected override onResize(): void {
    const sizeGrid = this.#sizeGrid;
    const background = this.#background.texture;
    const fill = this.#fill.texture;
    this.view.show([
      ...(background ? stretched(background, this, { sizeGrid }) : []),
      ...(fill ? stretched(fill, this, { sizeGrid, shown: Math.round(this.width * this.#value) }) : []),
    ]);
  }

  protected override onDestroy(): void {
    this.#background.release();
    this.#fill.release();
  }
}
