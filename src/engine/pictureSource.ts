import { type Renderer, RendererType, TextureSource } from 'pixi.js';
import type { Size } from './placed';
import { frames } from './time';
import { unpack } from './unpacking';

/** Milliseconds of a frame in which pictures are handed to the graphics side, which can take long for large ones. */
const HANDING = 8;

let renderer: Renderer | undefined;
/** Unpacked pictures on their way to the graphics side. */
const arrived: (() => void)[] = [];

/** Whoever draws takes the pictures from here on. */
export function drawPicturesBy(next: Renderer): void {
  renderer = next;
}

/** Runs in every frame; a screen full of pictures is spread over some of them. Answers whether there was something to do. */
export function handOver(): boolean {
  const hasWork = arrived.length > 0;
  const end = performance.now() + HANDING;
  while (arrived.length > 0 && performance.now() < end) arrived.shift()?.();
  return hasWork;
}

/**
 * The pixels of a picture file. The file stays in memory as it came, which is a fiftieth of its pixels; they stand in
 * graphics memory alone, and only while somebody looks.
 */
export class PictureSource extends TextureSource<ImageBitmap> {
  /** All that can be drawn now. */
  static readonly unpacked = new Set<PictureSource>();

  /** Engine time at which it was last on the screen. */
  seen = 0;
  #coming: Promise<void> | undefined;

  constructor(
    private readonly file: ArrayBuffer,
    { width, height }: Size,
    resolution: number,
  ) {
    super({ width: width / resolution, height: height / resolution, resolution });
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

  /** Hands the pixels to the graphics side, which keeps a copy; the plain canvas draws them from where they are. */
  take(bitmap: ImageBitmap): void {
    this.unload();
    this.resource = bitmap;
    this.uploadMethodId = 'image';
    this.#arrive();
    renderer?.texture.initSource(this);
    if (renderer?.type === RendererType.WEBGL) this.#release();
  }

  async #fetch(): Promise<void> {
    try {
      const bitmap = await unpack(this.file);
      await new Promise<void>((done) => arrived.push(() => done(this.take(bitmap))));
    } catch (error) {
      console.warn(`a picture cannot be unpacked: ${error}`);
      this.#arrive();
    }
    this.#coming = undefined;
  }

  #arrive(): void {
    PictureSource.unpacked.add(this);
    this.seen = frames.time;
  }

  #clear(): void {
    PictureSource.unpacked.delete(this);
    this.#release();
  }

  #release(): void {
    this.resource?.close();
    (this as { resource: ImageBitmap | undefined }).resource = undefined;
    this.uploadMethodId = 'none';
  }
}
