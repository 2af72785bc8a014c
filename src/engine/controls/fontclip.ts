/*
 * Draws a string as a row of cells cut from one image and hands them to a `Quads` view. Changes to
 * the image, sheet, value or spacing go through `sizeChanged`, since each can alter the natural
 * size, while alignment only calls `onResize` to place the glyphs again. Measuring and drawing
 * both derive the glyph size and indexes from the current skin and sheet, so these can be set in
 * any order.
 */
import type { Size } from '../geometry';
import { finite } from '../numbers';
import { type Quad, Quads } from '../quads';
import { Sprite } from '../sprite';
import { type TextValue, textOf } from '../text/textControl';
import { Skin } from './skin';

/** Text made from an image of equally wide glyphs. `sheet` lists their characters in order; others are omitted. */
export class FontClip extends Sprite {
  readonly #skin = new Skin(() => this.sizeChanged());
  #sheet = '';
  #value = '';
  #align: 'left' | 'center' | 'right' = 'left';
  #space = 0;

  constructor(private readonly view = new Quads()) {
    super(view);
  }

  get skin(): string {
    return this.#skin.path;
  }
  set skin(path: string | undefined) {
    if (!this.destroyed) this.#skin.set(path);
  }

  get sheet(): string {
    return this.#sheet;
  }
  set sheet(glyphs: string) {
    this.#sheet = glyphs;
    this.sizeChanged();
  }

  get value(): string {
    return this.#value;
  }
  set value(value: TextValue) {
    const text = textOf(value);
    if (text === this.#value) return;
    this.#value = text;
    this.sizeChanged();
  }

  /** Alignment if a width is set. */
  get align(): 'left' | 'center' | 'right' {
    return this.#align;
  }
  set align(align: 'left' | 'center' | 'right') {
    this.#align = align;
    this.onResize();
  }

  /** Space between glyphs. */
  get spaceX(): number {
    return this.#space;
  }
  set spaceX(space: number) {
    this.#space = finite(space);
    this.sizeChanged();
  }

  override naturalSize(): Size {
    const { width, height, overlap } = this.#glyph;
    const count = width ? this.#glyphs.length : 0;
    // Neighbouring glyphs share `overlap`, and no space follows the last one: four glyphs 20 wide
    // with overlap 2 and space 3 advance by 21 each and take 4 × 21 − 3 = 81.
    const step = width - overlap + this.#space;
    return count ? { width: count * step - this.#space, height } : { width: 0, height: 0 };
  }

  protected override onResize(): void {
    const { texture } = this.#skin;
    const { width, height, overlap } = this.#glyph;
    // Negative if the set width is too small; centred or right-aligned text then starts left of 0.
    const spare = this.width - this.naturalSize().width;
    const start = this.#align === 'left' ? 0 : this.#align === 'right' ? spare : spare / 2;
    const quads = this.#glyphs.map(
      (index, i): Quad | undefined =>
        texture && {
          texture: texture.cut(index * width, 0, width, height),
          x: start - overlap / 2 + i * (width - overlap + this.#space),
          y: 0,
          width,
          height,
        },
    );
    this.view.show(quads.filter((quad) => quad !== undefined));
  }

  protected override onDestroy(): void {
    this.#skin.release();
  }

  /** The indexes of the value's characters in the image. */
  get #glyphs(): number[] {
    // Characters missing from the sheet leave no gap: with the sheet "0123456789", "1,250" gives
    // 1, 2, 5, 0.
    return Array.from(this.#value, (character) => this.#sheet.indexOf(character)).filter((index) => index >= 0);
  }

  /** The size of a glyph's cell. `overlap` is how far it extends into the neighbouring cells. */
  get #glyph(): Size & { overlap: number } {
    const { texture } = this.#skin;
    const [, , overlap = 0] = texture?.cells ?? [];
    // 0 without a texture or sheet, which `naturalSize` treats as having no glyphs.
    const width = texture && this.#sheet ? texture.width / this.#sheet.length : 0;
    return { width, height: texture?.height ?? 0, overlap };
  }
}
