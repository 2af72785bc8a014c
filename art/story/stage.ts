// The stage of the opening story: a window of 1000 × 880 between two dark bars, with text on the lower one.
import { type Layers, type Move, moving } from '../figures/moving.ts';
import type { Figure } from '../figures/rig.ts';
import { at, type Drawing, rect } from '../kit/svg.ts';
import { tones } from '../kit/tones.ts';
import { caption } from '../kit/words.ts';

/** Units from the centre of the screen. */
const WINDOW = { left: -500, top: -560, width: 1000, height: 880 };
/** The drawing area, which is larger than the window. */
export const PLANE = { left: -560, top: -600, width: 1120, height: 1120 };
export const BLEED = 800;

const DARK = '#1c0d18';

/** From 0 to 1 between two times, with ease in and out. */
export function step(time: number, from: number, to: number): number {
  const t = Math.max(0, Math.min(1, (time - from) / (to - from)));
  return t * t * (3 - 2 * t);
}

export const appear =
  (from: number, to: number): Move =>
  (time) => ({ alpha: step(time, from, to) });

/** A landscape, positioned in the window. Its origin is its top left corner. */
export const view = (drawing: Drawing, x = 0): Drawing => at(WINDOW.left - x, WINDOW.top, drawing);

/** A small dark tile that is stretched vertically around y, since plain colours need no resolution. */
const tile = (top: number, y: number, width: number, height: number, move: Move = () => ({})) => ({
  about: [0, y] as const,
  drawing: rect(-20, top, 40, 40, 0, { fill: DARK }),
  move: (time: number) => ({ sx: width / 40, sy: height / 40, ...move(time) }),
});

const BOTTOM = WINDOW.top + WINDOW.height;
/** Vertical offset that centres the window together with its text. */
const LOWER = 44;
const edge = (y: number) => rect(-400, y - 3, 800, 6, 0, { fill: tones.gold.base });

const on = (carrier: string, layers: Layers): Layers =>
  Object.fromEntries(Object.entries(layers).map(([name, layer]) => [name, { on: carrier, ...layer }]));

/** A scene of six seconds that fades in and out. */
export const scene = (words: string, layers: Layers): Figure =>
  moving(
    6,
    {
      stage: { move: () => ({ y: LOWER }) },
      ...on('stage', {
        ...layers,
        above: tile(WINDOW.top - 40, WINDOW.top, 1400, 800),
        below: tile(BOTTOM, BOTTOM, 1400, 800),
        upperEdge: { drawing: edge(WINDOW.top) },
        lowerEdge: { drawing: edge(BOTTOM) },
        words: { drawing: caption(words, { y: 424, px: 38, tone: 'cream' }), move: appear(0.06, 0.2) },
        curtain: tile(-20, 0, 1400, 2600, (time) => ({ alpha: 1 - step(time, 0, 0.1) + step(time, 0.94, 1) })),
      }),
    },
    { steps: 60, loop: false },
  );
