// The reveal of a new dragon: a bright cave of crystals and eggs.
import { drawEgg } from '../figures/eggs.ts';
import { at, circle, ellipse, glow, rect, scene, type ToneName, tones, zoom } from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import { beams } from '../scenery/index.ts';
import { crystals, disc, rock, specks, walls } from './cavern.ts';

/**
 * Paints the cave in one call, from the back to the front: purple ground and glows, walls, two
 * rock floors, crystals, the disc and two eggs, with specks over everything. This table feeds the
 * crystals. Its rows are painted in order, so the small coral and gold clusters come out in front
 * of the large dark and water ones.
 */
const growth: [tone: ToneName, x: number, y: number, size: number][] = [
  ['dark', 70, 700, 1.15],
  ['water', 684, 704, 1.25],
  ['coral', 118, 736, 0.72],
  ['gold', 640, 740, 0.66],
];

/**
 * The lamp glow follows the beams and softens the point at (375, 470) where they meet. The eggs
 * come after the disc, since a later shape covers an earlier one.
 */
const cave = () =>
  scene(
    750,
    1334,
    300,
    rect(0, 0, 750, 1334, 0, { fill: '#4a3590' }),
    circle(375, 460, 620, { fill: glow('dark'), opacity: 0.9 }),
    at(375, 470, beams(20, 980, 60, [tones.light.light, tones.dark.light, tones.coral.light], 0.22)),
    circle(375, 470, 420, { fill: glow('lamp'), opacity: 0.85 }),
    walls,
    ellipse(375, 1090, 700, 400, { fill: rock.far }),
    ellipse(375, 1160, 720, 420, { fill: rock.near }),
    growth.map(([tone, x, y, size]) => at(x, y, zoom(size, crystals(tone)))),
    at(375, 724, disc),
    at(168, 778, zoom(0.66, drawEgg('dark', 3))),
    at(582, 778, zoom(0.66, drawEgg('water', 3))),
    specks(54, 1300),
  );

export default [picture('unpack/gacha/bg_new.jpg', cave)];
