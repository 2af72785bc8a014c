import type { Texture } from './textures';

const entries = new Map<string, unknown>();
/** Atlas address to the paths of its frames. */
const atlases = new Map<string, readonly string[]>();
const watchers = new Set<(texture: Texture) => void>();

/** Layouts may name a frame together with the folder of the atlases. */
const plainPath = (path: string): string => (path.endsWith('.atlas') ? path : path.replace(/^res\/atlas\//, ''));

const isTexture = (value: unknown): value is Texture => typeof value === 'object' && value !== null && 'raw' in value;

/** What is loaded, by plain address; an atlas brings an entry for itself and one for each of its frames. */
export const cache = {
  get: (url: string): unknown => entries.get(plainPath(url)),

  texture(url: string): Texture | undefined {
    const found = cache.get(url);
    return isTexture(found) ? found : undefined;
  },

  put(url: string, value: unknown): void {
    entries.set(plainPath(url), value);
    if (isTexture(value)) for (const fn of watchers) fn(value);
  },

  putFrames(atlas: string, textures: readonly Texture[]): void {
    atlases.set(
      atlas,
      textures.map((texture) => texture.url),
    );
    for (const texture of textures) cache.put(texture.url, texture);
  },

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
