import type { Size } from '../placed';
import { type Quad, Quads } from '../quads';
import { Sprite } from '../sprite';
import type { Texture } from '../textures';
import type { Axis } from './drags';
import type { Scroller } from './scroller';
import { Skin } from './skin';
import { stretched } from './stretch';

/** The shortest thumb that is still seen. */
const SHORTEST = 24;

/** The place of a scrolling panel or list, with a thumb while the content is longer than its window. */
export abstract class ScrollBar extends Sprite {
  abstract readonly axis: Axis;
  readonly #view: Quads;
  readonly #skin = new Skin(() => this.#scroller?.content.moved());
  #scroller: Scroller | undefined;
  #isElastic = false;

  constructor() {
    const view = new Quads();
    super(view);
    this.#view = view;
  }

  /** The panel or list that the bar belongs to hands it its place. */
  serve(scroller: Scroller): void {
    this.#scroller = scroller;
    scroller.elastic = this.#isElastic;
  }

  /** The thumb's picture; without one the content scrolls all the same. */
  get skin(): string {
    return this.#skin.path;
  }
  set skin(path: string | undefined) {
    if (!this.destroyed) this.#skin.set(path);
  }

  get hide(): boolean {
    return !this.visible;
  }
  set hide(value: boolean) {
    this.visible = !value;
  }

  /** Clamped to the range. */
  get scrollValue(): number {
    return this.#scroller?.value ?? 0;
  }
  set scrollValue(value: number) {
    if (this.#scroller) this.#scroller.value = value;
  }

  get max(): number {
    return this.#scroller?.max ?? 0;
  }

  /** The maximum holds until the content next changes. */
  setScroll(max: number, value: number): void {
    this.#scroller?.setRange(max, value);
  }

  /** Whether the content can be pulled past its ends. */
  get elastic(): boolean {
    return this.#isElastic;
  }
  set elastic(value: boolean) {
    this.#isElastic = value;
    if (this.#scroller) this.#scroller.elastic = value;
  }

  override naturalSize(): Size {
    return this.#skin.texture ?? { width: 0, height: 0 };
  }

  /** Draws the thumb where the content stands now. */
  follow(): void {
    const { texture } = this.#skin;
    this.#view.show(texture && this.#scroller?.max ? this.#thumb(texture, this.#scroller) : []);
  }

  /** The bar lies in the content that moves, so the thumb moves the other way. */
  #thumb(texture: Texture, { max, value, shift, track }: Scroller): Quad[] {
    const length = Math.max(SHORTEST, (track * track) / (track + max));
    const start = shift + ((track - length) * value) / max;
    const isUpright = this.axis === 'y';
    const size = isUpright ? { width: texture.width, height: length } : { width: length, height: texture.height };
    const end = Math.floor((isUpright ? texture.width : texture.height) / 2);
    const thumb = stretched(texture, size, { sizeGrid: isUpright ? `${end},0,${end},0` : `0,${end},0,${end}` });
    return thumb.map((quad) => ({ ...quad, [this.axis]: quad[this.axis] + start }));
  }

  protected override onDestroy(): void {
    this.#skin.release();
  }
}

export class VScrollBar extends ScrollBar {
  readonly axis = 'y';
}

export class HScrollBar extends ScrollBar {
  readonly axis = 'x';
}
