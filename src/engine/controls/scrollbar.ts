import type { Size } from '../geometry';
import { type Quad, Quads } from '../quads';
import { Sprite } from '../sprite';
import type { Texture } from '../textures';
import type { Axis } from './drags';
import type { Scroller } from './scroller';
import { Skin } from './skin';
import { stretched } from './stretch';

/** Minimum length of the thumb. */
const MIN_THUMB = 24;

/** Controls the scroll position of a panel or list. The thumb shows only if the content is longer than the window. */
export abstract class ScrollBar extends Sprite {
  abstract readonly axis: Axis;
  readonly #skin = new Skin(() => this.#scroller?.content.onMove());
  #scroller: Scroller | undefined;
  #isElastic = false;

  constructor(private readonly view = new Quads()) {
    super(view);
  }

  /** Connects the bar to the scroll position of its panel or list. */
  attach(scroller: Scroller): void {
    this.#scroller = scroller;
    scroller.elastic = this.#isElastic;
  }

  /** The image of the thumb. Content scrolls without it too. */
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

  /** The scroll position, clamped to the range. */
  get scrollValue(): number {
    return this.#scroller?.value ?? 0;
  }
  set scrollValue(value: number) {
    if (this.#scroller) this.#scroller.value = value;
  }

  get max(): number {
    return this.#scroller?.max ?? 0;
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

  drawThumb(): void {
    const { texture } = this.#skin;
    this.view.show(texture && this.#scroller?.max ? this.#thumb(texture, this.#scroller) : []);
  }

  /** The bar is part of the scrolled content, so the offset is added to its position. */
  #thumb(texture: Texture, { max, value, offset, windowLength }: Scroller): Quad[] {
    const length = Math.max(MIN_THUMB, (windowLength * windowLength) / (windowLength + max));
    const start = offset + ((windowLength - length) * value) / max;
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
