import type { TimelineFile } from '../../src/engine/formats.ts';
import { type Drawing, document, group, joined } from '../kit/svg.ts';
import { atlasFiles } from '../pipeline/pictures.ts';
import { MOVING } from '../pipeline/raster.ts';
import type { Recipe } from '../pipeline/recipe.ts';
import { range } from '../scenery/shapes.ts';
import type { Effect } from './effect.ts';

interface FrameSettings {
  /** Frame size in design pixels. */
  width: number;
  height: number;
  /** Position of the drawing's origin in the frame, by default the centre. */
  middle?: readonly [x: number, y: number];
  /** Anchor point on the control's origin, relative to the size. The default is `middle`. */
  origin?: [number, number];
  /** Frames per second. */
  rate?: number;
  /** Pixels per design pixel. Soft light needs few. */
  scale?: number;
  /** Timelines of skills are in a separate folder. */
  isSkill?: boolean;
  /** Mirrors the drawing, since drawings face right and fights expect effects that face left. */
  turned?: boolean;
}

/** A frame animation: timeline, atlas and picture. Identical frames are stored once. */
export function animation(name: string, effect: Effect, settings: FrameSettings): Recipe<string[]> {
  const { width, height, rate = 20, scale = 1, isSkill = false, turned = false } = settings;
  const [x, y] = settings.middle ?? [width / 2, height / 2];
  const left = turned ? width - x : x;
  const timelineAddress = `res/ani/${isSkill ? 'skills/' : ''}${name}.ani`;
  const atlasAddress = `res/atlas/ani/${name}.atlas`;
  const count = Math.round(effect.seconds * rate);
  const frame = (drawing: Drawing) =>
    joined(drawing) &&
    document(width, height, group({ transform: `translate(${left} ${y}) scale(${turned ? -1 : 1} 1)` }, drawing));
  return {
    files: [timelineAddress, atlasAddress],
    plan: () => [
      JSON.stringify(settings),
      ...range(count, (i) => frame(effect.draw(effect.loop ? i / count : (i + 0.5) / count))),
    ],
    async make([, ...frames]) {
      const names = new Map([...new Set(frames)].filter(Boolean).map((svg, i) => [svg, `${i}`]));
      const timeline: TimelineFile = {
        rate,
        frames: frames.map((svg) => names.get(svg) ?? null),
        origin: settings.origin ?? [round(left / width), round(y / height)],
      };
      const pictures = [...names].map(([svg, key]) => ({ name: key, svg }));
      return {
        [timelineAddress]: JSON.stringify(timeline),
        ...(await atlasFiles(atlasAddress, pictures, { scale, ...MOVING })),
      };
    },
  };
}

const round = (share: number) => Math.round(share * 10000) / 10000;
