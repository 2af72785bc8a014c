import type { TimelineFile } from '../../src/engine/formats.ts';
import { type Drawing, document, group, joined } from '../kit/svg.ts';
import { atlasFiles } from '../pipeline/pictures.ts';
import { MOVING } from '../pipeline/raster.ts';
import type { Recipe } from '../pipeline/recipe.ts';
import { range } from '../scenery/shapes.ts';
import type { Effect } from './effect.ts';

export interface FrameSettings {
  /** Size of a frame in the game's pixels. */
  width: number;
  height: number;
  /** Where (0, 0) of the drawing lies in it: the middle by default. */
  middle?: readonly [x: number, y: number];
  /** The point that lies on the control's origin, as a share of the size; by default that of `middle`. */
  origin?: [number, number];
  /** Frames a second. */
  rate?: number;
  /** Picture pixels for each of the game's; soft light needs few. */
  scale?: number;
  /** Skills' timelines lie in a folder of their own. */
  isSkill?: boolean;
  /** Drawings move to the right, but fights expect them to move to the left. */
  turned?: boolean;
}

/** A frame animation: its timeline, its atlas and the atlas's picture. Frames that look alike are kept once. */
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
