import { Sheet } from './files';
import { Texture } from './textures';

const entries = new Map<string, unknown>();
/** Atlas address to the paths of its frames. */
const atlases = new Map<string, readonly string[]>();
/** What was dropped may still be shown: asked for again, it is back without a second copy. */
const remembered = new Map<string, WeakRef<Texture | Sheet>>();
const watchers = new Set<(texture: Texture) => void>();

/** Layouts may name a frame together with the folder of the atlases. */
const plainPath = (path: string): string => (path.endsWith('.atlas') ? path : path.replace(/^res\/atlas\//, ''));

/** What is loaded, by plain address; an atlas brings an entry for itself and one for each of its frames. */
export const cache = {
  get: (url: string): unknown => entries.get(plainPath(url)),

  put(url: string, value: unknown): void {
    if (value instanceof Texture || value instanceof Sheet) remembered.set(url, new WeakRef(value));
    entries.set(plainPath(url), value);
    if (value instanceof Texture) announce(value);
    if (value instanceof Sheet) putFrames(value);
  },

  /** A picture or atlas that was dropped but is still held by somebody. */
  alive: (url: string): Texture | Sheet | undefined => remembered.get(url)?.deref(),

  drop(url: string): void {
    entries.delete(plainPath(url));
  },

  atlasFrames: (url: string): readonly string[] | undefined => atlases.get(url),

  dropAtlas(url: string): void {
    atlases.delete(url);
    entries.delete(url);
  },

  /** Hears of every picture that enters the cache. */
  onPicture(fn: (texture: Texture) => void): void {
    watchers.add(fn);
  },
};

function putFrames({ url, frames }: Sheet): void {
  const textures = [...frames.values()];
  atlases.set(
    url,
    textures.map((texture) => texture.url),
  );
  for (const texture of textures) entries.set(texture.url, texture);
  for (const texture of textures) announce(texture);
}

function announce(texture: Texture): void {
  for (const fn of watchers) fn(texture);
}
