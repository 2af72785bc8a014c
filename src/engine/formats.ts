/** File formats shared by the asset generator and the engine. All are JSON. */

/** ".atlas": images and the frames in them. */
export interface AtlasFile {
  /** File names relative to the atlas, e.g. "comp.png". */
  pictures: string[];
  /** Prefix of the frames' paths. Default: the atlas path without "res/atlas/" and ".atlas", followed by a slash. */
  prefix?: string;
  /** Image pixels per design pixel. Default: 1. */
  scale?: number;
  frames: Record<string, AtlasFrame>;
}

export interface AtlasFrame {
  /** Index into `pictures`. Default: 0. */
  picture?: number;
  /** Position and size in the image, in image pixels. */
  x: number;
  y: number;
  w: number;
  h: number;
  /** Design size before trimming, and the offset of the remaining part. By default nothing was trimmed. */
  width?: number;
  height?: number;
  left?: number;
  top?: number;
  /** For an image that is a grid of equal cells. `overlap` is how far neighbouring cells overlap, in design pixels. */
  cells?: [columns: number, rows: number, overlap: number];
}

/**
 * ".sk": a skeleton with its bones, parts and animations. Units are design pixels, y points down, and the origin is on
 * the ground.
 */
export interface SkeletonData {
  /** The image file, relative to this file. */
  atlas: string;
  /** Image pixels per unit. */
  zoom: number;
  /** Parents precede their children. `lag` delays a bone's motion, in seconds. */
  bones: { name: string; parent: string | null; x: number; y: number; lag?: number }[];
  /** In drawing order, lowest first. `part` is shown in the rest pose. */
  slots: { name: string; bone: string; part: string | null }[];
  /** u, v, w, h: area in the image, in pixels. x, y: top left corner in the rest pose, in units. */
  parts: Record<string, { u: number; v: number; w: number; h: number; x: number; y: number }>;
  animations: Record<string, SkeletonMotion>;
  /** A file next to this one with animations that several figures share, in the format of `animations`. */
  shared?: string;
}

export interface SkeletonMotion {
  /** Seconds. */
  duration: number;
  loop?: boolean;
  keys: SkeletonKey[];
}

export interface SkeletonKey {
  time: number;
  /** The easing towards this key. */
  ease?: 'linear' | 'soft' | 'in' | 'out';
  /** Slot to part, or null to hide the slot. Applies until the next key with `show`. */
  show?: Record<string, string | null>;
  /** Omitted bones are in the rest pose. `turn` is in degrees clockwise. */
  bones: Record<string, { turn?: number; x?: number; y?: number; sx?: number; sy?: number; alpha?: number }>;
}

/** ".ani": a sequence of frames from the atlas of the same name. */
export interface TimelineFile {
  /** Frames per second. */
  rate: number;
  /** Frame names in "res/atlas/ani/NAME.atlas". null is an empty frame. */
  frames: (string | null)[];
  /** The anchor of the frames, as a share of their size. Default: the centre. */
  origin?: [number, number];
}

/** ".part": a particle emitter. Ranges are [min, max]. */
export interface ParticleFile {
  /** File names relative to this file; each particle shows one of them. */
  pictures: string[];
  /** Particles per second, and the maximum number of particles. */
  rate: number;
  most: number;
  /** The spawn area, relative to the emitter. */
  area: { x: number; y: number; width: number; height: number };
  /** Seconds. */
  life: [number, number];
  /** Pixels per second, and degrees clockwise from the right. */
  speed: [number, number];
  direction: [number, number];
  /** Pixels per second², downwards. */
  gravity: number;
  /** Degrees per second. */
  spin: [number, number];
  size: [number, number];
  alpha: [start: number, end: number];
  /** Horizontal oscillation: amplitude in pixels, period in seconds. */
  sway?: { width: number; period: number };
}
