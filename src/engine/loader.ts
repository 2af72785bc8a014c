import type { Owner } from './sprite';
import type { Texture } from './textures';

export type ResourceKind = 'image' | 'atlas' | 'text' | 'json' | 'buffer' | 'sound';

export interface Resource {
  url: string;
  /** By default told by the ending. */
  kind?: ResourceKind;
  weight?: number;
  priority?: number;
}

export interface LoadOptions {
  /** Comes exactly once, whatever failed, never inside `load`. */
  done?: () => unknown;
  /** One weighted share from 0 to 1 that never falls. */
  progress?: (share: number) => unknown;
}

/** Loads and keeps resources by their plain address; the version map acts only on the way to the server. */
export declare const loader: {
  load(entries: string | Resource | readonly (string | Resource)[], options?: LoadOptions): void;
  /** What is in the cache: a texture, text, parsed JSON or bytes. */
  cached<T = unknown>(url: string): T | undefined;
  texture(url: string): Texture | undefined;
  drop(url: string): void;
  /** The frames' paths of an atlas that stands in the atlas table. */
  atlasFrames(url: string): readonly string[] | undefined;
  dropAtlas(url: string): void;
  /** Switches versions on and reads the map from plain address to file name; `done` comes in any case. */
  useVersions(url: string, done: () => unknown): void;
  /** Hears the plain address of every file that fails, before the `done` of its request. */
  onError(owner: Owner, fn: (url: string) => unknown): void;
  offError(owner: Owner): void;
};
