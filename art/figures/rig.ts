import type { SkeletonData, SkeletonMotion } from '../../src/engine/formats.ts';
import { type Build, JOINTS, type Stretch } from './joints.ts';
import { MOTIONS } from './motions.ts';

/** Proportions relative to the standard body. `girth` is the width of the trunk, `wings` the size of the wings. */
export type Proportions = Partial<Record<Stretch | 'girth' | 'wings', number>>;

export type Bone = SkeletonData['bones'][number];
export type Slot = SkeletonData['slots'][number];

export interface Rig {
  /** Figures of the same build share their motions. */
  build?: Build;
  bones: Bone[];
  slots: Slot[];
  motions: Record<string, SkeletonMotion>;
}

/** One drawing of a figure, in the coordinates of the resting figure. */
export interface Part {
  name: string;
  svg: string;
}

export interface Figure {
  rig: Rig;
  parts: Part[];
}

/** Seconds by which a bone lags behind its keys. This gives heads, wings and tails their weight. */
const LAG: Record<string, number> = { neck: 0.02, head: 0.04, wingFar: 0.03, tail1: 0.04, tail2: 0.09, tail3: 0.15 };

/** "slot bone part". Omitted names are the same as the slot's. */
const slots = (...lines: string[]): Slot[] =>
  lines.map((line) => {
    const [name = '', bone = name, part = name] = line.split(' ');
    return { name, bone, part };
  });

const face = ['head', 'mouth head mouthShut', 'eyes head eyesOpen'];
/** Draw order. */
const ANIMAL = slots(
  ...['wingFar', 'armFar', 'legFar', 'body', 'belly body', 'tail1', 'tail2', 'tail3', 'neck', 'legNear'],
  ...['wingNear', 'armNear', 'shell body', ...face],
);
const UPRIGHT = slots('wingFar', 'armFar', 'legFar', 'legNear', 'body', 'armNear', 'neck', 'tail1', ...face);

export function makeRig(build: Build, proportions: Proportions = {}): Rig {
  const joints = JOINTS[build];
  const bones: Bone[] = [{ name: 'root', parent: null, x: 0, y: 0 }];
  for (const [name, { parent, x, y, stretch }] of Object.entries(joints)) {
    const start = joints[parent] ?? { x: 0, y: 0 };
    const from = bones.find((bone) => bone.name === parent) ?? { x: 0, y: 0 };
    const { girth = 1, [stretch]: long = 1 } = proportions;
    const wide = stretch === 'tail' || stretch === 'head' ? long : girth;
    const lag = LAG[name];
    bones.push({
      name,
      parent,
      x: from.x + (x - start.x) * wide,
      y: from.y + (y - start.y) * long,
      ...(lag && { lag }),
    });
  }
  return { build, bones, slots: build === 'upright' ? UPRIGHT : ANIMAL, motions: MOTIONS[build] };
}

export function jointOf({ bones }: Rig, name: string): Bone {
  const joint = bones.find((bone) => bone.name === name);
  if (!joint) throw new Error(`No joint named ${name}`);
  return joint;
}
