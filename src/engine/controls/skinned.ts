import type { Area, Size } from '../geometry';
import { Quads } from '../quads';
import { Sprite } from '../sprite';
import type { Texture } from '../textures';
import { tween } from '../tweens';
import { Skin } from './skin';
import { stretched } from './stretch';

const nothing: Size = { width: 0, height: 0 };
/** Duration of the fade-in for images that load after their control was shown, in milliseconds. */
const FADE_IN = 180;

/** A control that shows an image or a part of it. By default it has the size of the image. */
export abstract class Skinned extends Sprite {
  readonly #skin = new Skin(
    (isLate) => {
      if (isLate && this.isStaged) void this.#fadeIn();
      this.sizeChanged();
    },
    (isLoaded, path) => this.emit(isLoaded ? 'loaded' : 'failed', path),
  );
  #sizeGrid: string | undefined;
  /** A late texture that is being decoded. Frames don't wait for it. */
  #decoding: Texture | undefined;

  constructor(private readonly view = new Quads()) {
    super(view);
  }

  /** The path of the image. Undefined or "" shows nothing. */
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

  /** The visible part of the image, or undefined to show nothing. */
  protected partOf({ width, height }: Texture): Area | undefined {
    return { x: 0, y: 0, width, height };
  }

  override naturalSize(): Size {
    const { texture } = this.#skin;
    return (texture && this.partOf(texture)) ?? nothing;
  }

  async #fadeIn(): Promise<void> {
    const { texture } = this.#skin;
    this.#decoding = texture;
    await texture?.decode();
    if (this.#decoding === texture) this.#decoding = undefined;
    if (this.destroyed || this.#skin.texture !== texture) return;
    this.onResize();
    this.view.opacity = 0;
    tween(this.view, { opacity: 1 }, FADE_IN, { owner: this });
  }

  protected override onResize(): void {
    const { texture, placeholder } = this.#skin;
    const isHere = texture && texture !== this.#decoding;
    const part = isHere && this.partOf(texture);
    if (part) this.view.show(stretched(texture, this, { part, sizeGrid: this.#sizeGrid }));
    else this.view.show(!isHere && placeholder ? stretched(placeholder, this) : []);
  }

  protected override onDestroy(): void {
    this.#skin.release();
  }
}
