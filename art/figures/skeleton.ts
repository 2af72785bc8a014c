// Converts the rig of a drawing to the joints and motions of a skeleton file.
import type { SkeletonData, SkeletonKey, SkeletonMotion } from '../../src/engine/formats.ts';
import type { Figure, Rig } from './rig.ts';

export const round = (value: number) => Math.round(value * 100) / 100;

type Bones = SkeletonKey['bones'];
type Motions = SkeletonData['animations'];

/** Applies a change to the bones of all keys. */
const rekeyed = (motions: Motions, change: (bones: Bones) => Bones): Motions =>
  Object.fromEntries(
    Object.entries(motions).map(([name, motion]): [string, SkeletonMotion] => [
      name,
      { ...motion, keys: motion.keys.map((key) => ({ ...key, bones: change(key.bones) })) },
    ]),
  );

/** Omits the parts that the figure doesn't use, such as wings, arms or a shell. */
export function usedParts({ rig, parts }: Figure): Rig {
  const drawn = new Set(parts.map(({ name }) => name));
  const shown = rig.slots.filter(({ part }) => part && drawn.has(part));
  const needed = new Set(shown.map(({ bone }) => bone));
  for (const { name, parent } of [...rig.bones].reverse()) {
    if (parent && (needed.has(name) || name.startsWith('effectPos'))) needed.add(name).add(parent);
  }
  return {
    ...rig,
    bones: rig.bones.filter(({ name }) => needed.has(name)),
    slots: shown,
    motions: rekeyed(rig.motions, (bones) =>
      Object.fromEntries(Object.entries(bones).filter(([name]) => needed.has(name))),
    ),
  };
}

/** Converts motions to the units of the file. `side` is −1 if the figure is mirrored. */
export function motionsOf(motions: Motions, size: number, side: number): Motions {
  const bend = ({ turn, x, y, sx, sy, alpha }: Bones[string]) => ({
    ...(turn && { turn: round(turn * side) }),
    ...(x && { x: round(x * side * size) }),
    ...(y && { y: round(y * size) }),
    ...(sx !== undefined && { sx: round(sx) }),
    ...(sy !== undefined && { sy: round(sy) }),
    ...(alpha !== undefined && { alpha: round(alpha) }),
  });
  return rekeyed(motions, (bones) =>
    Object.fromEntries(Object.entries(bones).map(([name, change]) => [name, bend(change)])),
  );
}

export const jointsOf = ({ bones }: Rig, size: number, side: number): SkeletonData['bones'] =>
  bones.map((bone) => ({ ...bone, x: round(bone.x * side * size), y: round(bone.y * size) }));
