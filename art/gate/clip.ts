// A painting whose layers move, as a skeleton file: one bone for each layer, one motion that repeats.
import type { AtlasFile, SkeletonData, SkeletonKey } from '../../src/engine/formats.ts';
import { scene } from '../kit/svg.ts';
import { atlas, type Picture, SCALE } from '../pipeline/pictures.ts';
import type { Recipe } from '../pipeline/recipe.ts';

export interface Layer {
  /** The place that the layer turns and grows about. */
  x: number;
  y: number;
  /** Drawn around (0, 0). */
  drawing: string;
  /** The part of the drawing that shows: left, top, width, height. */
  box: readonly [left: number, top: number, width: number, height: number];
  /** How it is bent at each step; the list repeats. */
  sway?: readonly SkeletonKey['bones'][string][];
}

const bendsAt = (layers: readonly [string, Layer][], step: number): SkeletonKey['bones'] =>
  Object.fromEntries(layers.map(([name, { sway = [] }]) => [name, sway[step % (sway.length || 1)] ?? {}]));

/** All layers move from step to step, `pace` seconds each. */
export function clip(address: string, steps: number, pace: number, draw: () => Record<string, Layer>): Recipe {
  const pictureAddress = address.replace(/\.sk$/, '.png');
  return {
    files: [address, pictureAddress],
    plan: () => [steps, pace, draw()],
    async make() {
      const layers = Object.entries(draw());
      const frames = layers.map(
        ([
          name,
          {
            box: [left, top, width, height],
            drawing,
          },
        ]): [string, () => Picture] => [
          name,
          () => scene(width, height, 60, `<g transform="translate(${-left} ${-top})">${drawing}</g>`),
        ],
      );
      const sheet = atlas('clip.atlas', Object.fromEntries(frames), { scale: SCALE, prefix: '', single: true });
      const [table, page] = Object.values(await sheet.make(sheet.plan?.() ?? { frames: [], settings: {} }));
      const { frames: places }: AtlasFile = JSON.parse(String(table));
      const data: SkeletonData = {
        atlas: pictureAddress.replace(/^.*\//, ''),
        zoom: SCALE,
        bones: layers.map(([name, { x, y }]) => ({ name, parent: null, x, y })),
        slots: layers.map(([name]) => ({ name, bone: name, part: name })),
        parts: Object.fromEntries(
          layers.map(
            ([
              name,
              {
                x,
                y,
                box: [left, top],
              },
            ]) => {
              const place = places[name] ?? { x: 0, y: 0, w: 0, h: 0 };
              const corner = { x: x + left + (place.left ?? 0), y: y + top + (place.top ?? 0) };
              return [name, { u: place.x, v: place.y, w: place.w, h: place.h, ...corner }];
            },
          ),
        ),
        animations: {
          animation: {
            duration: steps * pace,
            loop: true,
            keys: Array.from({ length: steps + 1 }, (_, i) => ({
              time: i * pace,
              ease: 'soft',
              bones: bendsAt(layers, i),
            })),
          },
        },
      };
      return { [address]: JSON.stringify(data), [pictureAddress]: page ?? '' };
    },
  };
}
