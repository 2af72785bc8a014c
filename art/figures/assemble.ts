import type { SkeletonMotion } from '../../src/engine/formats.ts';
import type { Color } from './color.ts';
import type { Build } from './joints.ts';
import { type Figure, makeRig, type Proportions } from './rig.ts';

interface Frame {
  build: Build;
  proportions?: Proportions;
  /** Motions added to those of the build, or replacing them. */
  motions?: Record<string, SkeletonMotion>;
}

/** Attaches drawings to a rig by the names of its parts. */
export function assemble({ build, proportions, motions }: Frame, drawings: Record<string, string>): Figure {
  const rig = makeRig(build, proportions);
  const parts = Object.entries(drawings).map(([name, svg]) => ({ name, svg }));
  return { rig: { ...rig, motions: { ...rig.motions, ...motions } }, parts: parts.filter(({ svg }) => svg) };
}

/** A monster in one of its three colourings. */
export type Monster = (look: 0 | 1 | 2) => Figure;

type Colors<Name extends string> = Readonly<Record<Name, Color>>;

export const monster =
  <Name extends string>(
    looks: readonly [Colors<Name>, Colors<Name>, Colors<Name>],
    draw: (colors: Colors<Name>) => Figure,
  ): Monster =>
  (look) =>
    draw(looks[look]);
