import { cache } from './cache';
import { guarded } from './errors';
import { loader } from './loader';
import './pictureFiles';
import type { Owner } from './sprite';
import type { Texture } from './textures';

type Told = (texture: Texture | undefined) => unknown;

/** Who waits for which picture, and the other way round. */
const waiting = new Map<string, Map<Owner, Told>>();
const places = new WeakMap<Owner, string>();

const frameOf = (path: string): string => path.replace(/^res\/atlas\//, '');
const isFile = (path: string): boolean => /^(unpack|res)\//.test(path) || /^(data|blob|https?):/.test(path);

/** Pictures for controls, by the paths that layouts use. */
export const pictures = {
  /** The picture, if it is loaded. */
  get: (path: string): Texture | undefined => loader.texture(path),

  /**
   * Tells `fn` once, and never inside this call: the picture, or none when its file failed. Single files load on demand;
   * an atlas's frame comes with its atlas, however late. One owner waits for one picture: a new call replaces the last.
   */
  watch(path: string, owner: Owner, fn: Told): void {
    pictures.unwatch(owner);
    const frame = frameOf(path);
    const watchers = waiting.get(frame) ?? new Map<Owner, Told>();
    waiting.set(frame, watchers.set(owner, fn));
    places.set(owner, frame);
    if (loader.texture(frame) || isFile(frame))
      loader.fetch<Texture>({ url: frame, kind: 'image', priority: 0 }, (texture) => tell(frame, texture));
    else loader.hurry((url) => url.startsWith(`res/atlas/${frame.split('/')[0]}`));
  },

  unwatch(owner: Owner): void {
    const frame = places.get(owner);
    if (frame === undefined) return;
    places.delete(owner);
    const watchers = waiting.get(frame);
    watchers?.delete(owner);
    if (watchers?.size === 0) waiting.delete(frame);
  },
};

function tell(path: string, texture: Texture | undefined): void {
  const watchers = waiting.get(path);
  if (!watchers) return;
  waiting.delete(path);
  for (const [owner, fn] of watchers) {
    places.delete(owner);
    guarded(fn, owner, texture);
  }
}

cache.onPicture((texture) => tell(texture.url, texture));
