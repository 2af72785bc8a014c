/*
 * Turns image, skeleton and atlas files into textures, and registers the readers for them with the
 * loader when it is imported. All three get their pictures from `readSource`, which leaves AVIF
 * files undecoded if their header tells the size, and decodes other images at once. The readers
 * remember their results weakly, so a file that is still in use survives being dropped from the
 * cache.
 */
import { Texture as PixiTexture, Rectangle } from 'pixi.js';
import { cache } from './cache';
import { fetchFile, siblingUrl } from './fetching';
import type { AtlasFile, AtlasFrame, SkeletonData, SkeletonMotion } from './formats';
import type { Size } from './geometry';
import { addReaders } from './loader';
import { PictureSource } from './pictureSource';
import { textureMemory } from './textureMemory';
import { Texture } from './textures';

/** A loaded atlas. `frames` are by their names in the file. */
export class Sheet {
  readonly frames = new Map<string, Texture>();

  constructor(private readonly sources: readonly PictureSource[]) {}

  /**
   * Also true for an atlas without pictures.
   */
  get isDecoded(): boolean {
    return this.sources.every((source) => source.isDecoded);
  }

  /** Prepares all frames for drawing, after the textures that the next frame needs. Never rejects. */
  decode(): Promise<void> {
    return textureMemory.decodeLater(this.sources);
  }
}

/** A loaded ".sk" file with its image. */
export interface SkeletonSource {
  readonly data: SkeletonData;
  readonly texture: Texture;
}

/**
 * Keeps weak references to loaded files. A file that was dropped from the cache but is still shown is reused instead of
 * loaded again.
 */
function weaklyCached<T extends object>(read: (url: string) => Promise<T>): (url: string) => Promise<T> {
  const known = new Map<string, WeakRef<T>>();
  return async (url) => {
    // A failed read throws before the entry is set, so the next call tries again. The same happens
    // once the value has been garbage collected.
    const value = known.get(url)?.deref() ?? (await read(url));
    known.set(url, new WeakRef(value));
    return value;
  };
}

/** The size is always in the first bytes. */
const HEADER_BYTES = 1024;
const ISPE_BOX = 0x69737065; // "ispe", the AVIF box with the image size.

/** Reads the size of an AVIF image without decoding it. */
function sizeInHeader(head: DataView): Size | undefined {
  // The box can start at any byte. Its type is followed by four bytes of version and flags, then
  // width and height, so 16 bytes must be left for the reads to stay inside the view.
  for (let at = 0; at + 16 <= head.byteLength; at++) {
    if (head.getUint32(at) === ISPE_BOX) return { width: head.getUint32(at + 8), height: head.getUint32(at + 12) };
  }
  return undefined;
}

async function readSource(url: string, resolution = 1): Promise<PictureSource> {
  const file = await fetchFile(url, (response) => response.arrayBuffer());
  // A DataView that is longer than its buffer would throw, hence the minimum for small files.
  const size = sizeInHeader(new DataView(file, 0, Math.min(HEADER_BYTES, file.byteLength)));
  if (size) return new PictureSource(file, size, resolution);
  // Without a size in the header, only decoding reveals it. The bitmap then serves both as the
  // size and as the content, so the source counts as decoded from the start.
  const bitmap = await createImageBitmap(new Blob([file]));
  const source = new PictureSource(file, bitmap, resolution);
  source.upload(bitmap);
  source.markDecoded();
  return source;
}

async function readImage(url: string): Promise<Texture> {
  return new Texture(url, new PixiTexture({ source: await readSource(url) }));
}

type Motions = Record<string, SkeletonMotion>;

const motionsAt = weaklyCached((url) => fetchFile<Motions>(url, (response) => response.json()));

async function readSkeleton(url: string): Promise<SkeletonSource> {
  const file = await fetchFile<SkeletonData>(url, (response) => response.json());
  // The picture and the shared motions load in parallel. If either fails, the whole skeleton
  // fails.
  const [source, shared] = await Promise.all([
    readSource(siblingUrl(url, file.atlas), file.zoom),
    file.shared ? motionsAt(siblingUrl(url, file.shared)) : {},
  ]);
  // The skeleton's own animations come last and replace shared ones of the same name.
  const data = { ...file, animations: { ...shared, ...file.animations } };
  return { data, texture: new Texture(url, new PixiTexture({ source })) };
}

async function readSheet(url: string): Promise<Sheet> {
  const file = await fetchFile<AtlasFile>(url, (response) => response.json());
  const { pictures, frames, scale = 1, prefix = ownPrefix(url) } = file;
  // One failing picture rejects the whole atlas, so no sheet with missing pictures is ever
  // returned.
  const sources = await Promise.all(pictures.map((file) => readSource(siblingUrl(url, file), scale)));
  const sheet = new Sheet(sources);
  for (const [name, frame] of Object.entries(frames)) {
    const source = sources[frame.picture ?? 0];
    if (!source) throw new Error(`no picture for the frame ${name}`);
    // The sheet knows the frame by its name in the file, such as "whole.png", but the texture gets
    // the full path, such as "kit/a/whole.png".
    sheet.frames.set(name, new Texture(prefix + name, frameTexture(source, frame, scale), sheet, frame.cells));
  }
  return sheet;
}

/** "res/atlas/hero/lineup.atlas" holds "hero/lineup/…". */
const ownPrefix = (url: string): string => `${url.replace(/^res\/atlas\//, '').replace(/\.atlas$/, '')}/`;

/**
 * The position and size in the picture are divided by the scale, while `width`, `height`, `left`
 * and `top` are already in final units. At scale 2, a `w` of 20 gives 10 visible units, which may
 * lie at `left` 10 in an image of `width` 30. Without these values the frame counts as untrimmed.
 */
function frameTexture(source: PictureSource, place: AtlasFrame, scale: number): PixiTexture {
  const frame = new Rectangle(place.x / scale, place.y / scale, place.w / scale, place.h / scale);
  const { width = frame.width, height = frame.height, left = 0, top = 0 } = place;
  return new PixiTexture({
    source,
    frame,
    orig: new Rectangle(0, 0, width, height),
    trim: new Rectangle(left, top, frame.width, frame.height),
  });
}

const sheetAt = weaklyCached(readSheet);

addReaders({
  image: weaklyCached(readImage),
  skeleton: weaklyCached(readSkeleton),
  async atlas(url) {
    // Only the reading is cached weakly. The frames must be put into the cache on every load,
    // since they may have been dropped one by one while the sheet was still alive.
    const sheet = await sheetAt(url);
    cache.putFrames(url, [...sheet.frames.values()]);
    return sheet;
  },
});
