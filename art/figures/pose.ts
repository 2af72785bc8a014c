/*
 * Works out how a figure stands at one moment of a motion and writes it as SVG. `still` picks the
 * motion, `poseBones` walks the bones once, building each on its parent's stored result, and
 * `stateOf` supplies the values mixed between two keys. Parents must therefore come before their
 * children in the rig.
 */
import type { SkeletonKey, SkeletonMotion } from '../../src/engine/formats.ts';
import { item } from './outline.ts';
import type { Figure, Rig } from './rig.ts';

type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

const EASE: Record<NonNullable<SkeletonKey['ease']>, (t: number) => number> = {
  linear: (t) => t,
  soft: (t) => t * t * (3 - 2 * t),
  in: (t) => t * t,
  out: (t) => t * (2 - t),
};
const REST = { turn: 0, x: 0, y: 0, sx: 1, sy: 1, alpha: 1 };

function stateOf({ keys, duration, loop }: SkeletonMotion, bone: string, time: number): typeof REST {
  // The second modulo lifts negative times, which a lag causes: −0.2 in a loop of 2 becomes 1.8.
  const t = loop ? ((time % duration) + duration) % duration : Math.max(0, Math.min(duration, time));
  // At time 0 the first key already matches, so index 0 is raised to 1 to leave a key before it. A
  // motion needs two keys, or `item` throws.
  const next = Math.max(
    1,
    keys.findIndex((key) => key.time >= t),
  );
  const [from, to] = [item(keys, next - 1), item(keys, next)];
  const share = EASE[to.ease ?? 'linear']((t - from.time) / (to.time - from.time));
  // A bone or value that a key leaves out counts as at rest there.
  const [a, b] = [
    { ...REST, ...from.bones[bone] },
    { ...REST, ...to.bones[bone] },
  ];
  const mixed = (key: keyof typeof REST) => a[key] + (b[key] - a[key]) * share;
  return {
    turn: mixed('turn'),
    x: mixed('x'),
    y: mixed('y'),
    sx: mixed('sx'),
    sy: mixed('sy'),
    alpha: mixed('alpha'),
  };
}

/**
 * The right matrix acts on a point first, then the left.
 */
const times = ([A, B, C, D, E, F]: Matrix, [a, b, c, d, e, f]: Matrix): Matrix => [
  A * a + C * b,
  B * a + D * b,
  A * c + C * d,
  B * c + D * d,
  A * e + C * f + E,
  B * e + D * f + F,
];

interface Bent {
  /** Transforms points of the resting figure to the pose. */
  matrix: Matrix;
  alpha: number;
}

/** All bones at a time of the motion. */
function poseBones(rig: Rig, motion: SkeletonMotion, time: number): Map<string | null, Bent> {
  const worlds = new Map<string | null, Matrix>();
  const bent = new Map<string | null, Bent>();
  for (const { name, parent, x, y, lag = 0 } of rig.bones) {
    const from = rig.bones.find((bone) => bone.name === parent) ?? { x: 0, y: 0 };
    const state = stateOf(motion, name, time - lag);
    const [cos, sin] = [Math.cos((state.turn * Math.PI) / 180), Math.sin((state.turn * Math.PI) / 180)];
    const [dx, dy] = [x - from.x + state.x, y - from.y + state.y];
    // Scales, then turns, then shifts.
    const own: Matrix = [cos * state.sx, sin * state.sx, -sin * state.sy, cos * state.sy, dx, dy];
    const world = times(worlds.get(parent) ?? [1, 0, 0, 1, 0, 0], own);
    worlds.set(name, world);
    const alpha = state.alpha * (bent.get(parent)?.alpha ?? 1);
    // Parts are drawn in figure coordinates, so the pivot moves to the origin first. At rest, a
    // bone at (10, 20) shifts by (−10, −20) and back.
    bent.set(name, { matrix: times(world, [1, 0, 0, 1, -x, -y]), alpha });
  }
  return bent;
}

/** The figure at a time of a motion, as SVG text. */
export function still({ rig, parts }: Figure, name = 'wait', time = 0): string {
  const motion = rig.motions[name];
  if (!motion) throw new Error(`No motion named ${name}`);
  const bones = poseBones(rig, motion, time);
  const t = motion.loop ? time % motion.duration : time;
  // Part swaps aren't mixed: the latest one holds until the next.
  const shown = motion.keys.filter((key) => key.show && key.time <= t).at(-1)?.show ?? {};
  return rig.slots
    .map((slot) => {
      // A swap to a value that names no part empties the slot.
      const part = parts.find((candidate) => candidate.name === (slot.name in shown ? shown[slot.name] : slot.part));
      const { matrix, alpha } = bones.get(slot.bone) ?? { alpha: 0 };
      if (!part || !matrix || alpha < 0.01) return '';
      const seen = alpha < 0.99 ? ` opacity="${alpha.toFixed(2)}"` : '';
      return `<g transform="matrix(${matrix.map((v) => v.toFixed(4)).join(' ')})"${seen}>${part.svg}</g>`;
    })
    .join('');
}
