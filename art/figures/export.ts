import type { AtlasFrame, SkeletonData, SkeletonKey, SkeletonMotion } from '../../src/engine/formats.ts';
import type { Recipe } from '../pipeline/recipe.ts';
import { areaOf, PLANE, picture } from './area.ts';
import { item } from './outline.ts';
import type { Figure, Part, Rig } from './rig.ts';
import { smallSheet } from './shrink.ts';

export interface FigureSettings {
  /** Units of the file for each unit of the drawing. */
  size?: number;
  /** Pixels for each unit of the drawing. */
  sharpness?: number;
  /** Drawings look right, but the game expects its fighters to look left. */
  turned?: boolean;
  /** Only these motions; all by default. */
  motions?: readonly string[];
}

const round = (value: number) => Math.round(value * 100) / 100;

/** What a figure without wings, arms or shell does not need is left out of its file. */
function usedParts({ rig: { bones, slots, motions }, parts }: Figure, chosen?: readonly string[]): Rig {
  const drawn = new Set(parts.map(({ name }) => name));
  const shown = slots.filter(({ part }) => part && drawn.has(part));
  const needed = new Set(shown.map(({ bone }) => bone));
  for (const { name, parent } of [...bones].reverse()) {
    if (parent && (needed.has(name) || name.startsWith('effectPos'))) needed.add(name).add(parent);
  }
  const kept = ([name]: [string, unknown]) => needed.has(name);
  const trimmed = ({ keys, ...motion }: SkeletonMotion): SkeletonMotion => ({
    ...motion,
    keys: keys.map((key) => ({ ...key, bones: Object.fromEntries(Object.entries(key.bones).filter(kept)) })),
  });
  const wanted = Object.entries(motions).filter(([name]) => !chosen || chosen.includes(name));
  return {
    bones: bones.filter(({ name }) => needed.has(name)),
    slots: shown,
    motions: Object.fromEntries(wanted.map(([name, motion]) => [name, trimmed(motion)])),
  };
}

/** Mirrors and enlarges the joints and motions of a rig. `side` is −1 when the figure turns around. */
function skeletonOf({ bones, slots, motions }: Rig, size: number, side: number) {
  const bend = ({ turn, x, y, sx, sy, alpha }: SkeletonKey['bones'][string]) => ({
    ...(turn && { turn: round(turn * side) }),
    ...(x && { x: round(x * side * size) }),
    ...(y && { y: round(y * size) }),
    ...(sx !== undefined && { sx: round(sx) }),
    ...(sy !== undefined && { sy: round(sy) }),
    ...(alpha !== undefined && { alpha: round(alpha) }),
  });
  const moved = ({ keys, ...motion }: SkeletonMotion): SkeletonMotion => ({
    ...motion,
    keys: keys.map((key) => ({
      ...key,
      bones: Object.fromEntries(Object.entries(key.bones).map(([name, change]) => [name, bend(change)])),
    })),
  });
  return {
    bones: bones.map((bone) => ({ ...bone, x: round(bone.x * side * size), y: round(bone.y * size) })),
    slots,
    animations: Object.fromEntries(Object.entries(motions).map(([name, motion]) => [name, moved(motion)])),
  };
}

interface Plan {
  skeleton: Pick<SkeletonData, 'bones' | 'slots' | 'animations'>;
  parts: Part[];
  size: number;
  sharpness: number;
  side: number;
}

/** A skeleton file with its picture. */
export function figure(address: string, draw: () => Figure, settings: FigureSettings = {}): Recipe<Plan> {
  const { size = 1, sharpness = 1, turned = true, motions } = settings;
  const side = turned ? -1 : 1;
  const pictureAddress = address.replace(/\.sk$/, '.png');
  return {
    files: [address, pictureAddress],
    plan: () => {
      const drawn = draw();
      return { skeleton: skeletonOf(usedParts(drawn, motions), size, side), parts: drawn.parts, size, sharpness, side };
    },
    async make({ skeleton, parts }) {
      const areas = new Map(parts.map(({ name, svg }) => [name, areaOf(svg, side)]));
      const frames = parts.map(({ name, svg }) => [name, () => picture(svg, side, areas.get(name) ?? PLANE)]);
      const { file, pages } = await smallSheet('figure.atlas', Object.fromEntries(frames), sharpness);
      if (pages.length !== 1) throw new Error('The figure does not fit into one picture');
      const place = (name: string, { x, y, w, h, left = 0, top = 0 }: AtlasFrame) => {
        const area = areas.get(name) ?? PLANE;
        return { u: x, v: y, w, h, x: round((area.left + left) * size), y: round((area.top + top) * size) };
      };
      const data: SkeletonData = {
        atlas: item(pictureAddress.split('/'), -1),
        zoom: sharpness / size,
        ...skeleton,
        parts: Object.fromEntries(Object.entries(file.frames).map(([name, frame]) => [name, place(name, frame)])),
      };
      return { [address]: JSON.stringify(data), [pictureAddress]: item(pages, 0) };
    },
  };
}
