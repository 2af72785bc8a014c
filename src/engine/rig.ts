import type { Texture as PixiTexture } from 'pixi.js';
import type { SkeletonKey, SkeletonMotion } from './formats';
import type { SkeletonSource } from './pictureFiles';

/** A picture of the figure, its top left corner counted from the joint that carries it. */
export interface Part {
  readonly texture: PixiTexture;
  readonly x: number;
  readonly y: number;
}

export interface Slot {
  readonly joint: Joint;
  readonly part: Part;
}

interface Key {
  readonly time: number;
  readonly ease: (share: number) => number;
  /** One entry for each joint. */
  readonly bones: readonly Bend[];
  /** What each slot shows from here on; keys that change nothing share one list. */
  readonly parts: readonly Part[];
}

export interface Motion {
  /** Seconds. */
  readonly duration: number;
  readonly loops: boolean;
  readonly keys: readonly Key[];
}

/** The key that the motion has reached, or is about to reach from the one before. */
function keyAt({ keys }: Motion, time: number): number {
  let next = 0;
  while (next < keys.length - 1 && time > (keys[next]?.time ?? 0)) next++;
  return next;
}

/** What the slots show: the last key that is reached decides. */
export function partsAt(motion: Motion, time: number): readonly Part[] {
  const next = keyAt(motion, time);
  const key = motion.keys[next];
  return (key && key.time > time ? motion.keys[next - 1] : key)?.parts ?? [];
}

/** How a joint differs from its rest. */
interface Bend {
  readonly x: number;
  readonly y: number;
  /** Radians clockwise. */
  readonly turn: number;
  readonly sx: number;
  readonly sy: number;
  readonly alpha: number;
}

const rest: Bend = { x: 0, y: 0, turn: 0, sx: 1, sy: 1, alpha: 1 };

const nothing = { u: 0, v: 0, w: 0, h: 0, x: 0, y: 0 };

const eases = {
  linear: (t: number) => t,
  soft: (t: number) => t * t * (3 - 2 * t),
  in: (t: number) => t * t,
  out: (t: number) => t * (2 - t),
};

/** A skeleton file made ready for playing. All figures of one file share it. */
export class Rig {
  readonly joints: readonly Joint[];
  readonly slots: readonly Slot[];
  readonly motions: ReadonlyMap<string, Motion>;
  /** The resting figure. */
  readonly still: Motion;

  constructor(private readonly source: SkeletonSource) {
    const { bones, slots, animations } = source.data;
    const joints: Joint[] = [];
    for (const { name, parent, x, y, lag = 0 } of bones) {
      const above = joints.find((joint) => joint.name === parent);
      joints.push(new Joint(name, joints.length, above, x, y, lag));
    }
    this.joints = joints;
    this.slots = slots.map(({ bone, part }) => {
      const joint = joints.find(({ name }) => name === bone) ?? new Joint(bone, joints.length, undefined, 0, 0, 0);
      return { joint, part: this.partOn(joint, part) };
    });
    this.still = this.prepare({ duration: 0, keys: [{ time: 0, bones: {} }] });
    this.motions = new Map(Object.entries(animations).map(([name, motion]) => [name, this.prepare(motion)]));
  }

  /** Lets all joints follow a motion; they hold the pose until the next figure sets its own. */
  pose(motion: Motion, time: number): void {
    for (const joint of this.joints) joint.follow(motion, time);
  }

  private prepare({ duration, loop = false, keys }: SkeletonMotion): Motion {
    let parts = this.slots.map(({ part }) => part);
    const prepared = keys.map((key) => {
      if (key.show) parts = this.shown(key.show);
      const bones = this.joints.map((joint) => bend(key, joint.name));
      return { time: key.time, ease: eases[key.ease ?? 'linear'], bones, parts };
    });
    return { duration: Math.max(duration, 0.001), loops: loop, keys: prepared };
  }

  private shown(show: Record<string, string | null>): Part[] {
    return this.slots.map(({ joint, part }, i) => {
      const change = show[this.source.data.slots[i]?.name ?? ''];
      return change === undefined ? part : this.partOn(joint, change);
    });
  }

  private partOn(joint: Joint, name: string | null): Part {
    const { parts, zoom } = this.source.data;
    const part = parts[name ?? ''] ?? nothing;
    const texture = this.source.texture.cut(part.u / zoom, part.v / zoom, part.w / zoom, part.h / zoom);
    return { texture, x: part.x - joint.x, y: part.y - joint.y };
  }
}

function bend({ bones }: SkeletonKey, joint: string): Bend {
  const change = bones[joint];
  return change ? { ...rest, ...change, turn: ((change.turn ?? 0) * Math.PI) / 180 } : rest;
}

/** A point to turn around, and the matrix that the pose set last gives to all that hangs on it. */
export class Joint {
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  /** Where the joint is now. */
  left = 0;
  top = 0;
  alpha = 1;

  constructor(
    readonly name: string,
    private readonly index: number,
    private readonly parent: Joint | undefined,
    readonly x: number,
    readonly y: number,
    private readonly lag: number,
  ) {}

  /** Mixes the two keys around the moment; parents have followed before. */
  follow(motion: Motion, time: number): void {
    const { keys, duration, loops } = motion;
    const late = time - this.lag;
    const at = loops ? late - Math.floor(late / duration) * duration : late;
    const next = keyAt(motion, at);
    const to = keys[next];
    const from = keys[next - 1] ?? to;
    if (!from || !to) return;
    const span = to.time - from.time;
    const share = span > 0 ? to.ease(Math.min(1, Math.max(0, (at - from.time) / span))) : 1;
    this.place(from.bones[this.index] ?? rest, to.bones[this.index] ?? rest, share);
  }

  private place(from: Bend, to: Bend, share: number): void {
    const above = this.parent ?? ground;
    const turn = from.turn + (to.turn - from.turn) * share;
    const sx = from.sx + (to.sx - from.sx) * share;
    const sy = from.sy + (to.sy - from.sy) * share;
    const x = this.x - above.x + from.x + (to.x - from.x) * share;
    const y = this.y - above.y + from.y + (to.y - from.y) * share;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    this.a = (above.a * cos + above.c * sin) * sx;
    this.b = (above.b * cos + above.d * sin) * sx;
    this.c = (above.c * cos - above.a * sin) * sy;
    this.d = (above.d * cos - above.b * sin) * sy;
    this.left = above.left + above.a * x + above.c * y;
    this.top = above.top + above.b * x + above.d * y;
    this.alpha = above.alpha * (from.alpha + (to.alpha - from.alpha) * share);
  }
}

/** Stands under every root. */
const ground = new Joint('', -1, undefined, 0, 0, 0);
