// Signs above the buildings.
import { breathe, type Layers, together } from '../figures/moving.ts';
import { redDot } from '../kit/controls.ts';
import { face, inked, outline } from '../kit/fills.ts';
import { at, document, mirrored, path, zoom } from '../kit/svg.ts';
import { caption } from '../kit/words.ts';
import { small } from '../scenery/things.ts';

const FEATHER = 'M-4 8C2 -6 12 -14 26 -16C23 -10 24 -6 28 -3C22 -1 20 4 20 9C14 8 6 10 0 14Z';
/** How far the wings extend past the board. */
const WING = 15;

/** A wooden board on two little wings. */
export function sign(words: string): string {
  const width = words.length * 26 + 16;
  const wing = (x: number, side: number) => mirrored(x, 18, side, zoom(0.62, small(FEATHER, face('gold'))));
  return document(
    width + 2 * WING,
    44,
    wing(WING + 2, -1),
    wing(WING + width - 2, 1),
    at(
      WING,
      2,
      path(`M12 0H${width - 12}q12 0 12 12v14q0 12 -12 12H12Q0 38 0 26V12Q0 0 12 0Z`, { fill: face('wood'), ...inked }),
      path(`M10 5H${width - 10}`, outline('#fff', 2.4, { opacity: 0.5 })),
      caption(words, { x: width / 2, y: 19, px: 25, tone: 'cream' }),
    ),
  );
}

const hop = (time: number) => ({ y: -9 * Math.abs(Math.sin(2 * Math.PI * time)) });

/** The red mark of a building with something to claim. */
export const reminder = (): Layers => ({
  mark: { about: [0, 14], drawing: zoom(1.25, redDot()), move: together(breathe(0.08, 2, 0.25), hop) },
});
