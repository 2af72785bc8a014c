import type { Texture as PixiTexture } from 'pixi.js';
import type { SkeletonKey, SkeletonMotion } from './formats';
import type { SkeletonSource } from './pictureFiles';

/** An image of the figure. x and y are its top left corner relative to the joint. */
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
  /** By joint index. */
  readonly bones: readonly BoneState[];
  /** The part in each slot from this key on. Keys that change nothing share one list. */
  readonly parts: readonly Part[];
}

export interface Motion {
  /** Seconds. */
  readonly duration: number;
  readonly loops: boolean;
  readonly keys: readonly Key[];
}

/** The index of the first key at or after the time. */
function keyAt({ keys }: Motion, time: number): number {
  let next = 0;
  while (next < keys.length - 1 && time > (keys[next]?.time ?? 0)) next++;
  return next;
}

/** The parts at a time, from the last key that was reached. */
export function partsAt(motion: Motion, time: number): readonly Part[] {
  const next = keyAt(motion, time);
  const key = motion.keys[next];
  return (key && key.time > time ? motion.keys[next - 1] : key)?.parts ?? [];
}

/** The difference of a joint from its rest pose. */
interface BoneState {
  readonly x: number;
  readonly y: number;
  /** Radians clockwise. */
  readonly turn: number;
  readonly sx: number;
  readonly sy: number;
  readonly alpha: number;
}

const rest: BoneState = { x: 0, y: 0, turn: 0, sx: 1, sy: 1, alpha: 1 };

const nothing = { u: 0, v: 0, w: 0, h: 0, x: 0, y: 0 };

const eases = {
  linear: (t: number) => t,
  soft: (t: number) => t * t * (3 - 2 * t),
  in: (t: number) => t * t,
  out: (t: number) => t * (2 - t),
};

/** A skeleton file prepared for playback, shared by all its figures. */
export class Rig {
  readonly joints: readonly Joint[];
  readonly slots: readonly Slot[];
  readonly motions: ReadonlyMap<string, Motion>;
  readonly restPose: Motion;

  constructor(private readonly source: SkeletonSource) {
    const { bones, slots, animations } = source.data;
    const joints: Joint[] = [];
    for (const { name, parent, x, y, lag = 0 } of bones) {
      const parentJoint = joints.find((joint) => joint.name === parent);
      joints.push(new Joint(name, joints.length, parentJoint, x, y, lag));
    }
    this.joints = joints;
    this.slots = slots.map(({ bone, part }) => {
      const joint = joints.find(({ name }) => name === bone) ?? new Joint(bone, joints.length, undefined, 0, 0, 0);
      return { joint, part: this.partOn(joint, part) };
    });
    this.restPose = this.prepare({ duration: 0, keys: [{ time: 0, bones: {} }] });
    this.motions = new Map(Object.entries(animations).map(([name, motion]) => [name, this.prepare(motion)]));
  }

  /** Poses all joints. The figures share them, so the pose is valid only until the next call. */
  pose(motion: Motion, time: number): void {
    for (const joint of this.joints) joint.follow(motion, time);
  }

  private prepare({ duration, loop = false, keys }: SkeletonMotion): Motion {
    let parts = this.slots.map(({ part }) => part);
    const prepared = keys.map((key) => {
      if (key.show) parts = this.shown(key.show);
      const bones = this.joints.map((joint) => boneState(key, joint.name));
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

function boneState({ bones }: SkeletonKey, joint: string): BoneState {
  const change = bones[joint];
  return change ? { ...rest, ...change, turn: ((change.turn ?? 0) * Math.PI) / 180 } : rest;
}

/** A bone with its current transform. */
export class Joint {
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  /** The current position. */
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

  /** Interpolates between the two keys around the time. The parent must be updated first. */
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

  private place(from: BoneState, to: BoneState, share: number): void {
    const parent = this.parent ?? noParent;
    const turn = from.turn + (to.turn - from.turn) * share;
    const sx = from.sx + (to.sx - from.sx) * share;
    const sy = from.sy + (to.sy - from.sy) * share;
    const x = this.x - parent.x + from.x + (to.x - from.x) * share;
    const y = this.y - parent.y + from.y + (to.y - from.y) * share;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    this.a = (parent.a * cos + parent.c * sin) * sx;
    this.b = (parent.b * cos + parent.d * sin) * sx;
    this.c = (parent.c * cos - parent.a * sin) * sy;
    this.d = (parent.d * cos - parent.b * sin) * sy;
    this.left = parent.left + parent.a * x + parent.c * y;
    this.top = parent.top + parent.b * x + parent.d * y;
    this.alpha = parent.alpha * (from.alpha + (to.alpha - from.alpha) * share);
  }
}

/** The identity transform above root bones. */
const noParent = new Joint('', -1, undefined, 0, 0, 0);
