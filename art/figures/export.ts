import type { AtlasFrame, SkeletonData, SkeletonMotion } from '../../src/engine/formats.ts';
import { sheetOf } from '../pipeline/pictures.ts';
import { encode, MOVING } from '../pipeline/raster.ts';
import { file, type Recipe } from '../pipeline/recipe.ts';
import { type Area, areaOf, PLANE, picture } from './area.ts';
import type { Build } from './joints.ts';
import { MOTIONS } from './motions.ts';
import { item } from './outline.ts';
import type { Figure, Part, Rig } from './rig.ts';
import { jointsOf, motionsOf, round, usedParts } from './skeleton.ts';

interface FigureSettings {
  /** Units of the file per unit of the drawing. */
  size?: number;
  /** Pixels per unit of the drawing. */
  sharpness?: number;
  /** Mirrors the figure, since drawings face right and fights expect figures that face left. */
  turned?: boolean;
  /** Motions to include, by default all. "shared" uses the file that `motions` creates for the build. */
  motions?: readonly string[] | 'shared';
  /** The area that parts may cover, and how far they extend past it. */
  plane?: Area;
  bleed?: number;
}

const sideOf = (turned: boolean) => (turned ? -1 : 1);
const fileOf = (build: Build) => `${build}.json`;

/** Shared motions for all mirrored figures of one build at about normal size. The file is in the same folder. */
export const motions = (folder: string, build: Build): Recipe =>
  file(`${folder}/${fileOf(build)}`, () => JSON.stringify(motionsOf(MOTIONS[build], 1, sideOf(true))));

/** Motions stored in the figure's own file. */
function ownMotions({ build, motions: all }: Rig, chosen: FigureSettings['motions']): Rig['motions'] {
  const common = chosen === 'shared' && build ? MOTIONS[build] : {};
  const isOwn = ([name, motion]: [string, SkeletonMotion]) =>
    Array.isArray(chosen) ? chosen.includes(name) : motion !== common[name];
  return Object.fromEntries(Object.entries(all).filter(isOwn));
}

interface Plan {
  skeleton: Pick<SkeletonData, 'bones' | 'slots' | 'animations' | 'shared'>;
  parts: Part[];
  settings: FigureSettings;
}

/** A skeleton file with its picture. */
export function figure(address: string, draw: () => Figure, settings: FigureSettings = {}): Recipe<Plan> {
  const { size = 1, sharpness = 1, turned = true, plane = PLANE, bleed = 0 } = settings;
  const side = sideOf(turned);
  const pictureAddress = address.replace(/\.sk$/, '.png');
  return {
    files: [address, pictureAddress],
    plan: () => {
      const { rig, parts } = draw();
      const used = usedParts({ rig: { ...rig, motions: ownMotions(rig, settings.motions) }, parts });
      return {
        skeleton: {
          bones: jointsOf(used, size, side),
          slots: used.slots,
          animations: motionsOf(used.motions, size, side),
          ...(settings.motions === 'shared' && rig.build && { shared: fileOf(rig.build) }),
        },
        parts,
        settings,
      };
    },
    async make({ skeleton, parts }) {
      const areas = new Map(parts.map(({ name, svg }) => [name, areaOf(svg, side, plane, bleed)]));
      const frames = parts.map(({ name, svg }) => ({
        name,
        svg: picture(svg, side, areas.get(name) ?? plane, bleed),
      }));
      const sheet = sheetOf(frames, { scale: sharpness, single: true });
      const place = (name: string, { x, y, w, h, left = 0, top = 0 }: AtlasFrame) => {
        const area = areas.get(name) ?? plane;
        return { u: x, v: y, w, h, x: round((area.left + left) * size), y: round((area.top + top) * size) };
      };
      const data: SkeletonData = {
        atlas: item(pictureAddress.split('/'), -1),
        zoom: sharpness / size,
        ...skeleton,
        parts: Object.fromEntries(Object.entries(sheet.frames).map(([name, frame]) => [name, place(name, frame)])),
      };
      return { [address]: JSON.stringify(data), [pictureAddress]: await encode(item(sheet.pages, 0), MOVING) };
    },
  };
}
