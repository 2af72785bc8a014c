import type { Area, Size } from '../placed';
import { Quads } from '../quads';
import { Sprite } from '../sprite';
import type { Texture } from '../textures';
import { Skin } from './skin';
import { stretched } from './stretch';

const nothing: Size = { width: 0, height: 0 };

/** A control that shows a picture, or a part of one, and is as large as this unless it has a size. */
export abstract class Skinned extends Sprite {
  readonly #view: Quads;
  readonly #skin = new Skin(
    () => this.sizeChanged(),
    (isLoaded, path) => this.emit(isLoaded ? 'loaded' : 'failed', path),
  );
  #sizeGrid: string | undefined;

  constructor() {
    const view = new Quads();
    super(view);
    this.#view = view;
  }

  /** A picture by path; none shows nothing. */
  get skin(): string {
    return this.#skin.path;
  }
  set skin(path: string | undefined) {
    if (!this.destroyed) this.#skin.set(path);
  }

  /** Nine-slice borders "top,right,bottom,left". */
  get sizeGrid(): string | undefined {
    return this.#sizeGrid;
  }
  set sizeGrid(grid: string | undefined) {
    this.#sizeGrid = grid;
    this.onResize();
  }

  /** The part of the picture that shows now, if any. */
  protected partOf({ width, height }: Texture): Area | undefined {
    return { x: 0, y: 0, width, height };
  }

  override naturalSize(): Size {
    const { texture } = this.#skin;
    return (texture && this.partOf(texture)) ?? nothing;
  }

  protected override onResize(): void {
    const { texture } = this.#skin;
    const part = texture && this.partOf(texture);
    this.#view.show(part ? stretched(texture, this, { part, sizeGrid: this.#sizeGrid }) : []);
  }

  protected override onDestroy(): void {
    this.#skin.release();
  }
}
