/** The files that the art recipes write and the players read. All are JSON. */

/** ".atlas": pictures and the frames cut out of them. */
export interface AtlasFile {
  /** Files beside the atlas, e.g. "comp.png". */
  pictures: string[];
  /** Put before each frame's name to make its path; by default the atlas's own path without "res/atlas/" and ".atlas", and a slash. */
  prefix?: string;
  /** Picture pixels for each design pixel, 1 by default. */
  scale?: number;
  frames: Record<string, AtlasFrame>;
}

export interface AtlasFrame {
  /** Index into `pictures`, 0 by default. */
  picture?: number;
  /** Place and size in the picture, in its pixels. */
  x: number;
  y: number;
  w: number;
  h: number;
  /** Design size with the trimmed edge, and where the kept part lies in it; by default nothing was trimmed. */
  width?: number;
  height?: number;
  left?: number;
  top?: number;
  /** Equal fields that the picture is made of, and by how much neighbours lie over each other, in design pixels. */
  cells?: [columns: number, rows: number, overlap: number];
}

/** ".sk": one figure with its joints, parts and motions. Units are design pixels, y points down, the origin is the standing point. */
export interface SkeletonData {
  /** The picture beside the file. */
  atlas: string;
  /** Picture pixels for each unit. */
  zoom: number;
  /** `lag`: seconds by which the bone follows its motion late. Parents stand before their children. */
  bones: { name: string; parent: string | null; x: number; y: number; lag?: number }[];
  /** Draw order: each slot shows `part` at rest. */
  slots: { name: string; bone: string; part: string | null }[];
  /** Place in the picture (pixels) and of the top left corner in the resting figure (units). */
  parts: Record<string, { u: number; v: number; w: number; h: number; x: number; y: number }>;
  animations: Record<string, SkeletonMotion>;
  /** A file beside this one with the animations that many figures share: a record like `animations`. */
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
  /** How the motion arrives at this key. */
  ease?: 'linear' | 'soft' | 'in' | 'out';
  /** Slot to part, none hides it; holds until the next key that has a `show`. */
  show?: Record<string, string | null>;
  /** A bone left out is at rest. `turn` in degrees clockwise. */
  bones: Record<string, { turn?: number; x?: number; y?: number; sx?: number; sy?: number; alpha?: number }>;
}

/** ".ani": which frames of the atlas of the same name follow each other. */
export interface TimelineFile {
  /** Frames a second. */
  rate: number;
  /** Frame names of the atlas "res/atlas/ani/NAME.atlas"; none is an empty picture. */
  frames: (string | null)[];
  /** The point of the frames that lies on the control's origin, as a share of their size: the middle by default. */
  origin?: [number, number];
}

/** ".part": an emitter of small pictures. Ranges are [least, most]. */
export interface ParticleFile {
  /** Pictures beside the file, one drawn for each particle. */
  pictures: string[];
  /** Particles a second, and how many at the most. */
  rate: number;
  most: number;
  /** Where they appear, relative to the emitter. */
  area: { x: number; y: number; width: number; height: number };
  /** Seconds. */
  life: [number, number];
  /** Pixels a second, and degrees clockwise from the right. */
  speed: [number, number];
  direction: [number, number];
  /** Pixels a second², downwards. */
  gravity: number;
  /** Degrees a second. */
  spin: [number, number];
  size: [number, number];
  alpha: [start: number, end: number];
  /** Sideways swing: pixels and seconds. */
  sway?: { width: number; period: number };
}
