/*
 * Loads files by their plain address and turns pictures, skeletons and atlases into textures.
 * Every request goes through `fetchFile`, which swaps in the address of the present version and
 * rejects on an error status. Skeletons and atlases take two steps: the JSON comes first, since it
 * names the pictures, which are then loaded from the same folder.
 */
import { ImageSource, Texture as PixiTexture, Rectangle } from 'pixi.js';
import type { AtlasFile, AtlasFrame, SkeletonData } from './formats';
import { Texture } from './textures';

/** A loaded atlas: its pictures by their names in the file. */
export class Sheet {
  readonly frames = new Map<string, Texture>();

  constructor(readonly url: string) {}
}

/** A loaded ".sk" file with its picture. */
export interface SkeletonSource {
  readonly url: string;
  readonly data: SkeletonData;
  readonly texture: Texture;
}

/** Plain address to the file that holds its present version. */
let versions: Readonly<Record<string, string>> = {};

/**
 * Replaces the whole map. Requests made earlier keep the address they used.
 */
export function setVersions(map: Readonly<Record<string, string>>): void {
  versions = map;
}

async function fetchFile(url: string): Promise<Response> {
  const response = await fetch(versions[url] ?? url);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response;
}

export const fetchText = async (url: string): Promise<string> => (await fetchFile(url)).text();
export const fetchJson = async (url: string): Promise<unknown> => (await fetchFile(url)).json();
export const fetchBytes = async (url: string): Promise<Uint8Array> =>
  new Uint8Array(await (await fetchFile(url)).arrayBuffer());

export async function fetchImage(url: string): Promise<Texture> {
  return new Texture(url, new PixiTexture({ source: await fetchSource(url) }));
}

/**
 * `resolution` is the number of picture pixels per unit of size: a picture 512 pixels wide with
 * 0.5 counts as 1024 wide. The label is the plain address, without version.
 */
async function fetchSource(url: string, resolution = 1): Promise<ImageSource> {
  const resource = await createImageBitmap(await (await fetchFile(url)).blob());
  return new ImageSource({ resource, resolution, label: url });
}

/** The address of a file that another one names. */
export function beside(url: string, file: string): string {
  // "res/a/b.sk" and "b.png" give "res/a/b.png". Without a slash, the file name is returned alone.
  // The version is looked up later, when the result is fetched.
  return url.slice(0, url.lastIndexOf('/') + 1) + file;
}

export async function fetchSkeleton(url: string): Promise<SkeletonSource> {
  const data = (await fetchJson(url)) as SkeletonData;
  const source = await fetchSource(beside(url, data.atlas), data.zoom);
  return { url, data, texture: new Texture(url, new PixiTexture({ source })) };
}

export async function fetchAtlas(url: string): Promise<Sheet> {
  const { pictures, frames, scale = 1, prefix = ownPrefix(url) } = (await fetchJson(url)) as AtlasFile;
  // The pictures load in parallel and keep their order, because frames refer to them by index. If
  // one fails, the whole atlas is rejected.
  const sources = await Promise.all(pictures.map((file) => fetchSource(beside(url, file), scale)));
  const sheet = new Sheet(url);
  for (const [name, frame] of Object.entries(frames)) {
    const source = sources[frame.picture ?? 0];
    if (!source) throw new Error(`no picture for the frame ${name}`);
    // The sheet uses the bare name as key, while the texture gets the prefixed one.
    sheet.frames.set(name, new Texture(prefix + name, frameTexture(source, frame, scale), sheet));
  }
  return sheet;
}

/** "res/atlas/hero/lineup.atlas" holds "hero/lineup/…". */
const ownPrefix = (url: string): string => `${url.replace(/^res\/atlas\//, '').replace(/\.atlas$/, '')}/`;

function frameTexture(source: ImageSource, place: AtlasFrame, scale: number): PixiTexture {
  // Places are in picture pixels, but Pixi expects them divided by the resolution: x 100 at scale
  // 0.5 becomes 200. The size and offsets on the next line are used undivided. Without them the
  // frame counts as untrimmed.
  const frame = new Rectangle(place.x / scale, place.y / scale, place.w / scale, place.h / scale);
  const { width = frame.width, height = frame.height, left = 0, top = 0 } = place;
  return new PixiTexture({
    source,
    frame,
    orig: new Rectangle(0, 0, width, height),
    trim: new Rectangle(left, top, frame.width, frame.height),
  });
}
