// The village's near layer, 1737 × 1334. It scrolls more slowly than the middle layer.
import { at, type Drawing, zoom } from '../kit/svg.ts';
import { blossoms, hay, toadstool } from '../lands/fields.ts';
import { line, way, ways } from '../lands/strokes.ts';
import { paving, signpost } from '../lands/works.ts';
import * as land from '../scenery/index.ts';
import { being, byDepth, plants, type Thing, thing } from './standing.ts';

export const NEAR_WIDTH = 1737;

/**
 * The edge of the near ground. It runs from x -30 to 1960, past both sides of the layer, so that
 * its ends stay out of sight.
 */
const bank = line(
  `-30 960, 140 980, 260 1014, 420 1030, 560 1000, 700 980, 830 1010, 930 1076, 1060 1126, 1240 1176, 1450 1210,
   1700 1200, 1960 1184`,
);
/**
 * Each point is x, y and width. The road narrows from 140 at the lower edge to 70 in the distance.
 * It is kept apart from the lanes because the paving needs it too.
 */
const road = way('690 1360 140, 680 1200 104, 668 1080 86, 690 995 70');
/**
 * Both lanes start inside the road, at y 1120 and 1240, so the joins do not show.
 */
const lanes = ways('660 1120 60, 520 1108 54, 380 1094 60, 300 1090 30', '700 1240 66, 860 1216 60, 1020 1216 70');

const beds = [
  [560, 1160, 50, 18, 'coral'],
  [820, 1080, 40, 14, 'gold'],
  [500, 1050, 44, 10, 'dark'],
  [760, 1150, 26, 16, 'coral'],
  [1110, 1170, 40, 12, 'dark'],
  [1290, 1230, 70, 14, 'gold'],
  [590, 1230, 40, 16, 'gold'],
  [180, 1080, 60, 16, 'coral'],
] as const;

/** Leaves at the left end. They cover the strip of 100 px without middle layer pictures. */
const foliage = () =>
  land.range(12, (i) => land.leaves(34 + (i % 3) * 14, i * 118 + 10, 84, i % 2 ? 'moss' : 'jade', i, 0.2));

/**
 * These share one `byDepth` call with the buildings, so a bush can stand before one house and
 * behind another.
 */
const fillers = (): Thing[] => [
  ...plants(
    (i) => land.bush('leaf', i),
    '560 1110, 1180 1210, 1330 1250, 1500 1246, 1600 1260, 1760 1240, 150 1030, 100 1060',
  ),
  ...plants((i) => zoom(0.7, toadstool(i ? 'gold' : 'coral')), '480 1180, 508 1192'),
  ...plants(() => zoom(0.8, land.rock()), '596 1090, 940 1190'),
  thing(signpost(), 770, 1046),
  thing(hay(), 540, 1060),
  being('breezekit', 762, 1172, 0.42, 1, 0.3),
];

/**
 * Painted from back to front: ground, tints, roads, flowers, then everything that stands. The
 * leaves come last because they must cover whatever is at the left end.
 */
export const front = (...buildings: Thing[]): Drawing => [
  land.hill(bank, 400, 'leaf', 6),
  land.wash(400, 1240, 420, 110),
  land.wash(1000, 1280, 360, 90),
  land.wash(680, 1080, 240, 80, 'cream', 0.8),
  land.roads(road, ...lanes),
  paving(road, 8),
  beds.map(([x, y, rx, ry, name], i) => at(x, y, blossoms(rx, ry, [name, 'cream'], i))),
  byDepth(...buildings, ...fillers()),
  foliage(),
];
