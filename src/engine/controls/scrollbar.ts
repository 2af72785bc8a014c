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
export class ScrollBar extends Sprite {
  readonly #skin = new Skin(() => this.scroller.content.onMove());

  constructor(
    readonly axis: Axis,
    private readonly scroller: Scroller,
    private readonly view = new Quads(),
  ) {
    super(view);
  }

  /** The image of the thumb. Content scrolls without it too. */
  get skin(): string {
    return this.#skin.path;
  }
  set skin(path: string | undefined) {
    if (!this.destroyed) this.#skin.set(path);
  }

  /** The scroll position, clamped to the range. */
  get scrollValue(): number {
    return this.scroller.value;
  }
  set scrollValue(value: number) {
    this.scroller.value = value;
  }

  get max(): number {
    return this.scroller.max;
  }

  override naturalSize(): Size {
    return this.#skin.texture ?? { width: 0, height: 0 };
  }

  drawThumb(): void {
    const { texture } = this.#skin;
    this.view.show(texture && this.scroller.max ? this.#thumb(texture) : []);
  }

  /** The bar is part of the scrolled content, so the offset is added to its position. */
  #thumb(texture: Texture): Quad[] {
    const { max, value, offset, windowLength } = this.scroller;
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
