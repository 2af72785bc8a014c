import type { Texture } from './textures';

const entries = new Map<string, unknown>();
/** Atlas URL to the paths of its frames. */
const atlases = new Map<string, readonly string[]>();
const pictureListeners = new Set<(texture: Texture) => void>();

/** Layouts may name a frame with or without the atlas folder. */
const plainPath = (path: string): string => (path.endsWith('.atlas') ? path : path.replace(/^res\/atlas\//, ''));

const isTexture = (value: unknown): value is Texture => typeof value === 'object' && value !== null && 'raw' in value;

/** Loaded resources by URL without version. An atlas has an entry of its own and one per frame. */
export const cache = {
  get: (url: string): unknown => entries.get(plainPath(url)),

  texture(url: string): Texture | undefined {
    const found = cache.get(url);
    return isTexture(found) ? found : undefined;
  },

  put(url: string, value: unknown): void {
    entries.set(plainPath(url), value);
    if (isTexture(value)) for (const fn of pictureListeners) fn(value);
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

  /** Called for every texture that is added. */
  onPicture(fn: (texture: Texture) => void): void {
    pictureListeners.add(fn);
  },
};
