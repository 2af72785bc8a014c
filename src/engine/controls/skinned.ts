import type { Area, Size } from '../placed';
import { Quads } from '../quads';
import { Sprite } from '../sprite';
import type { Texture } from '../textures';
import { tween } from '../tweens';
import { Skin } from './skin';
import { stretched } from './stretch';

const nothing: Size = { width: 0, height: 0 };
/** Milliseconds in which a picture appears that was loaded after its control came on the stage. */
const FADE = 180;

/** A control that shows a picture, or a part of one, and is as large as this unless it has a size. */
export abstract class Skinned extends Sprite {
  readonly #view: Quads;
  readonly #skin = new Skin(
    (isLate) => {
      if (isLate && this.isStaged) void this.#fadeIn();
      this.sizeChanged();
    },
    (isLoaded, path) => this.emit(isLoaded ? 'loaded' : 'failed', path),
  );
  #sizeGrid: string | undefined;
  /** A late picture that is being unpacked; frames don't wait for it. */
  #coming: Texture | undefined;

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

  async #fadeIn(): Promise<void> {
    const { texture } = this.#skin;
    this.#coming = texture;
    await texture?.decode();
    if (this.#coming === texture) this.#coming = undefined;
    if (this.destroyed || this.#skin.texture !== texture) return;
    this.onResize();
    this.#view.opacity = 0;
    tween(this.#view, { opacity: 1 }, FADE, { owner: this });
  }

  protected override onResize(): void {
    const { texture, placeholder } = this.#skin;
    const isHere = texture && texture !== this.#coming;
    const part = isHere && this.partOf(texture);
    if (part) this.#view.show(stretched(texture, this, { part, sizeGrid: this.#sizeGrid }));
    else this.#view.show(!isHere && placeholder ? stretched(placeholder, this) : []);
  }

  protected override onDestroy(): void {
    this.#skin.release();
  }
}
