import { ExtensionType, extensions, type GlTexture, type Renderer, RendererType, TextureSource } from 'pixi.js';
import { decode, type Strip } from './decoding';
import type { Size } from './geometry';
import { frames } from './time';

let renderer: Renderer | undefined;

/** Sets the renderer that textures are uploaded to. */
export function setPictureRenderer(next: Renderer): void {
  renderer = next;
}

const { port1: bin, port2: closed } = new MessageChannel();
closed.close();

/** Frees the memory at once. Left to the garbage collector, it would grow by up to 100 MB. */
const free = (buffer: ArrayBuffer): void => bin.postMessage(undefined, [buffer]);

const hasHardware = (): boolean => renderer?.type === RendererType.WEBGL;

/**
 * The texture of an image file. The compressed file stays in memory; the pixels, about 50 times as large, are only in
 * graphics memory, and only while the texture is in use.
 */
export class PictureSource extends TextureSource<Strip> {
  /** Textures that are ready to be drawn. */
  static readonly decoded = new Set<PictureSource>();
  /** How often the graphics context was lost. */
  private static losses = 0;

  /** Phones may discard the graphics memory of a game in the background. */
  static onContextLost(): void {
    PictureSource.losses++;
    for (const source of [...PictureSource.decoded]) source.unload();
  }

  /** Engine time at which it was last visible. */
  lastShown = 0;
  /** The vertical offset of the strip being uploaded. */
  row = 0;
  #decoding: Promise<void> | undefined;

  constructor(
    private readonly file: ArrayBuffer,
    { width, height }: Size,
    resolution: number,
  ) {
    super({ width: width / resolution, height: height / resolution, resolution });
    // Set explicitly, because `width * resolution` can be off by one pixel, and the upload then fails.
    this.pixelWidth = width;
    this.pixelHeight = height;
    this.uploadMethodId = 'strips';
    this.on('unload', this.#clear, this);
  }

  /** Whether the texture can be drawn. Until then nothing is shown in its place. */
  get isDecoded(): boolean {
    return PictureSource.decoded.has(this);
  }

  /** Never rejects. If decoding fails, the texture stays empty. */
  async decode(): Promise<void> {
    if (this.isDecoded) return;
    this.#decoding ??= this.#fetch();
    await this.#decoding;
  }

  /** Uploads a strip to graphics memory. The 2D canvas draws from the bitmap itself. */
  upload(strip: Strip, row = 0): void {
    renderer?.texture.initSource(this);
    this.resource = strip;
    this.row = row;
    if (strip instanceof Uint8Array) this.alphaMode = 'premultiplied-alpha';
    if (!hasHardware()) return;
    this.emit('update', this);
    this.#release();
  }

  markDecoded(): void {
    PictureSource.decoded.add(this);
    this.lastShown = frames.time;
  }

  async #fetch(): Promise<void> {
    const { losses } = PictureSource;
    try {
      await decode(this.file, hasHardware(), (strip, row) => this.upload(strip, row));
    } catch (error) {
      console.warn(`a picture cannot be unpacked: ${error}`);
    }
    this.#decoding = undefined;
    // After a context loss the texture is incomplete, and the next frame requests it again.
    if (losses === PictureSource.losses) this.markDecoded();
  }

  #clear(): void {
    PictureSource.decoded.delete(this);
    this.#release();
  }

  #release(): void {
    if (this.resource instanceof ImageBitmap) this.resource.close();
    else if (this.resource) free(this.resource.buffer as ArrayBuffer);
    (this as { resource: Strip | undefined }).resource = undefined;
  }
}

/** Allocates the whole texture with the first strip, then uploads each strip into it. */
extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'strips' },
  upload({ pixelWidth, pixelHeight, resource, row }: PictureSource, texture: GlTexture, gl: WebGL2RenderingContext) {
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== pixelWidth || texture.height !== pixelHeight)
      gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
    if (resource instanceof Uint8Array) {
      const rows = resource.length / (4 * pixelWidth);
      gl.texSubImage2D(target, 0, 0, row, pixelWidth, rows, format, type, resource);
    } else if (resource) gl.texSubImage2D(target, 0, 0, row, format, type, resource);
    Object.assign(texture, { width: pixelWidth, height: pixelHeight });
  },
});
