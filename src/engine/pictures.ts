import { cache } from './cache';
import { guarded } from './errors';
import { loader } from './loader';
import './pictureFiles';
import type { Owner } from './listeners';
import type { Texture } from './textures';

type Callback = (texture: Texture | undefined) => unknown;

/** Callbacks by path, then by owner. */
const waiting = new Map<string, Map<Owner, Callback>>();
const watchedPaths = new WeakMap<Owner, string>();

const frameOf = (path: string): string => path.replace(/^res\/atlas\//, '');
const isFile = (path: string): boolean => /^(unpack|res)\//.test(path) || /^(data|blob|https?):/.test(path);

/** Textures for controls, by the paths that layouts use. */
export const pictures = {
  /** Undefined if it isn't loaded. */
  get: (path: string): Texture | undefined => loader.texture(path),

  /**
   * Calls `fn` once and asynchronously with the texture, or undefined if the file failed. Single files are loaded on
   * demand; frames of an atlas arrive when the atlas is loaded. Each owner watches one path: a new call replaces the
   * previous one.
   */
  watch(path: string, owner: Owner, fn: Callback): void {
    pictures.unwatch(owner);
    const frame = frameOf(path);
    const watchers = waiting.get(frame) ?? new Map<Owner, Callback>();
    waiting.set(frame, watchers.set(owner, fn));
    watchedPaths.set(owner, frame);
    if (loader.texture(frame) || isFile(frame))
      loader.fetch<Texture>({ url: frame, kind: 'image', priority: 0 }, (texture) => notify(frame, texture));
    else loader.prioritize((url) => url.startsWith(`res/atlas/${frame.split('/')[0]}`));
  },

  unwatch(owner: Owner): void {
    const frame = watchedPaths.get(owner);
    if (frame === undefined) return;
    watchedPaths.delete(owner);
    const watchers = waiting.get(frame);
    watchers?.delete(owner);
    if (watchers?.size === 0) waiting.delete(frame);
  },
};

function notify(path: string, texture: Texture | undefined): void {
  const watchers = waiting.get(path);
  if (!watchers) return;
  waiting.delete(path);
  for (const [owner, fn] of watchers) {
    watchedPaths.delete(owner);
    guarded(fn, owner, texture);
  }
}

cache.onPicture((texture) => notify(texture.url, texture));
