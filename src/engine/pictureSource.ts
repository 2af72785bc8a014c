import { ExtensionType, extensions, type GlTexture, type Renderer, RendererType, TextureSource } from 'pixi.js';
import type { Size } from './placed';
import { frames } from './time';
import { unpack } from './unpacking';

let renderer: Renderer | undefined;

/** Whoever draws takes the pictures from here on. */
export function drawPicturesBy(next: Renderer): void {
  renderer = next;
}

const hasHardware = (): boolean => renderer?.type === RendererType.WEBGL;

/**
 * The pixels of a picture file. The file stays in memory as it came, which is a fiftieth of its pixels; they stand in
 * graphics memory alone, and only while somebody looks.
 */
export class PictureSource extends TextureSource<ImageBitmap> {
  /** All that can be drawn now. */
  static readonly unpacked = new Set<PictureSource>();
  /** How often graphics memory was lost. */
  private static losses = 0;

  /** Phones take the graphics memory from a game in the background, with all that lay there. */
  static loseAll(): void {
    PictureSource.losses++;
    for (const source of [...PictureSource.unpacked]) source.unload();
  }

  /** Engine time at which it was last on the screen. */
  seen = 0;
  /** Where the strip lies that is handed over now. */
  row = 0;
  #coming: Promise<void> | undefined;

  constructor(
    private readonly file: ArrayBuffer,
    { width, height }: Size,
    resolution: number,
  ) {
    super({ width: width / resolution, height: height / resolution, resolution });
    // Not what is left of them after a division: a pixel too few, and the graphics side refuses the whole picture.
    this.pixelWidth = width;
    this.pixelHeight = height;
    this.uploadMethodId = 'strips';
    this.on('unload', this.#clear, this);
  }

  /** Until then it is drawn as nothing. */
  get isUnpacked(): boolean {
    return PictureSource.unpacked.has(this);
  }

  /** Ends in any case; a picture that cannot be unpacked stays empty. */
  async unpack(): Promise<void> {
    if (this.isUnpacked) return;
    this.#coming ??= this.#fetch();
    await this.#coming;
  }

  /** Hands pixels to the graphics side, which keeps a copy; the plain canvas draws them from where they are. */
  take(strip: ImageBitmap, row = 0): void {
    renderer?.texture.initSource(this);
    this.resource = strip;
    this.row = row;
    if (!hasHardware()) return;
    this.emit('update', this);
    this.#release();
  }

  /** From now on it can be drawn. */
  arrive(): void {
    PictureSource.unpacked.add(this);
    this.seen = frames.time;
  }

  async #fetch(): Promise<void> {
    const { losses } = PictureSource;
    try {
      await unpack(this.file, hasHardware(), (strip, row) => this.take(strip, row));
    } catch (error) {
      console.warn(`a picture cannot be unpacked: ${error}`);
    }
    this.#coming = undefined;
    // What came before a loss is gone: the next frame asks again.
    if (losses === PictureSource.losses) this.arrive();
  }

  #clear(): void {
    PictureSource.unpacked.delete(this);
    this.#release();
  }

  #release(): void {
    this.resource?.close();
    (this as { resource: ImageBitmap | undefined }).resource = undefined;
  }
}

/** Makes room for the whole picture at first, and then puts one strip after the other into it. */
extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'strips' },
  upload({ pixelWidth, pixelHeight, resource, row }: PictureSource, texture: GlTexture, gl: WebGL2RenderingContext) {
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== pixelWidth || texture.height !== pixelHeight)
      gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
    if (resource) gl.texSubImage2D(target, 0, 0, row, format, type, resource);
    Object.assign(texture, { width: pixelWidth, height: pixelHeight });
  },
});
