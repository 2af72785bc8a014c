// The village's middle layer, 2130 × 1334: mountains, a plateau, the valley with its roads and lakes.
import { statue } from '../figures/stills.ts';
import { at, type Drawing, stack, zoom } from '../kit/svg.ts';
import type { ToneName } from '../kit/tones.ts';
import { cliff, stairs } from '../lands/cliffs.ts';
import { blossoms, field, toadstool } from '../lands/fields.ts';
import { below, line, way, ways } from '../lands/strokes.ts';
import { lilies, mist, reeds, waterfall, waters } from '../lands/water.ts';
import { bridge, cottage, fountain, jetty, paving } from '../lands/works.ts';
import * as land from '../scenery/index.ts';
import { being, byDepth, plants, type Thing, thing } from './standing.ts';

/**
 * In this drawing it sets just the width of the sky. The outlines below hold their own coordinates
 * up to x 2150, so a wider layer needs longer outlines as well.
 */
export const WIDTH = 2130;
export const HEIGHT = 1334;

// ---------------------------------------------------------------- far away

const peaks = line(`60 96, 210 120, 430 56, 610 110, 820 84, 1130 40, 1290 104, 1500 76, 1700 112, 1900 50, 2080 100`);
/**
 * These hills get heights of 120, 138 and 156 in turn, so the row does not look regular. Their
 * feet reach below y 280, where the plateau, which begins between 234 and 256, is painted over
 * them.
 */
const foothills = line(`0 170, 180 180, 330 168, 640 172, 950 176, 1040 186, 1330 172, 1420 184, 1740 170, 2060 178`);

/**
 * Painted from far to near: sky, snowy peaks, clouds, green foothills, then the floating islands
 * and dragons. The clouds therefore drift behind the foothills. The sky is 420 high, well below
 * the plateau's edge, so no gap can open between them.
 */
const distance = () =>
  stack(
    land.sky(WIDTH, 420),
    peaks.map(([x, y]) => land.peak(x, y, 250 - y)),
    land.cloud(300, 190, 0.9, 5),
    land.cloud(960, 176, 1.1, 8),
    land.cloud(1690, 186, 1, 2),
    foothills.map(([x, y], i) => land.peak(x, y, 120 + (i % 3) * 18, { color: '#74bfae', snow: false })),
    at(610, 130, zoom(0.62, land.islet())),
    at(1300, 112, zoom(0.8, land.islet())),
    at(1620, 150, zoom(0.45, land.islet())),
    at(760, 150, zoom(0.34, land.dragonling('wind'))),
    at(1740, 130, zoom(0.5, land.dragonling())),
  );

// ---------------------------------------------------------------- plateau

/** A field whose far edge is slightly shorter. `lean` shifts it. */
const plot = (x: number, y: number, width: number, height: number, lean: number, crop: ToneName) =>
  field(land.wall([x + lean, y], [x + lean + width * 0.86, y], [x + width, y + height], [x, y + height]), crop);

/**
 * Roof colour, x and y. The cottages are scaled to 0.66 to look distant, and go through `byDepth`
 * together with the trees.
 */
const houses = [
  ['coral', 500, 292],
  ['slate', 610, 318],
  ['gold', 300, 322],
  ['slate', 220, 318],
  ['coral', 1600, 344],
] as const;

/**
 * Covers the feet of the mountains and is itself covered by `valley`, which paints the cliff over
 * its front. It has to be called between `distance` and `valley`.
 */
function uplands(): string {
  // The far edge of the plateau. The forest stands on this line and the ground starts 4 below it,
  // so the ground covers the feet of the trees.
  const ridge = line(
    `-20 256, 200 240, 420 252, 620 238, 860 246, 1060 234, 1260 246, 1460 234, 1700 248, 1920 236, 2150 246`,
  );
  // The stream here has no lake and ends at (412, 344), where the waterfall of `valley` takes over
  // at (412, 336). The roads start near x 1262 and 772, at the heads of the two stairs. If one of
  // these moves, its partner in `valley` must follow.
  return stack(
    land.forest(ridge, 17, ['leaf', 'moss', 'moss', 'jade'], 5),
    land.hill(below(ridge, 4), 200, 'meadow', 3),
    plot(130, 276, 90, 34, 16, 'gold'),
    plot(330, 276, 100, 34, 4, 'dark'),
    plot(560, 286, 90, 34, 6, 'gold'),
    plot(1560, 282, 90, 40, -4, 'gold'),
    plot(1660, 278, 96, 40, -12, 'coral'),
    waters([], ways('436 262 16, 446 290 26, 420 316 40, 412 344 56')),
    land.roads(
      ...ways(
        '1262 400 40, 1250 366 34, 1200 336 28, 1120 326 22',
        '1262 380 30, 1300 356 30, 1340 350 26',
        '772 390 40, 776 360 30, 778 340 26',
      ),
    ),
    byDepth(
      ...houses.map(([name, x, y]) => thing(cottage(name), x, y, 0.66)),
      ...plants((i) => land.tree('leaf', i), '470 320, 662 290, 880 352, 1276 310, 1660 330, 370 326'),
      ...plants(
        () => land.pine(),
        '540 334, 650 340, 890 300, 906 330, 1222 300, 1240 326, 1290 284, 1570 370, 60 300, 90 322',
      ),
    ),
  );
}

// ---------------------------------------------------------------- valley

const upperEdge = line(
  `-20 330, 140 342, 300 330, 470 336, 600 356, 700 376, 820 380, 930 350, 1080 344, 1210 356,
   1310 396, 1430 414, 1560 398, 1660 362, 1800 340, 1960 352, 2150 338`,
);
/**
 * The top of the right-hand cliff, which is 78 high. `lowerSlope` must be painted before it, so
 * that the rock covers the edge of the ground at its foot.
 */
const lowerEdge = line(`1340 806, 1420 792, 1540 800, 1680 770, 1840 776, 2000 764, 2150 776`);
/**
 * From x 1340 on, these points have the same x values as `lowerEdge` and lie 72 to 82 lower, close
 * to the cliff's height of 78. Move both outlines together, or a gap opens between rock and
 * ground.
 */
const lowerSlope = line(
  `1090 1180, 1180 1040, 1260 950, 1340 888, 1420 868, 1540 872, 1680 846, 1840 850, 2000 838, 2150 850`,
);

/**
 * Triples of x, y and width. The text is used twice, as the first lane and again for the paving,
 * so the stones fit the road exactly. It is widest, 110, at (930, 880), where the fountain stands.
 */
const street = '880 1060 96, 900 960 90, 930 880 110, 934 820 90, 900 720 50';
/**
 * Side lanes start on the street or on another lane and mostly get narrower towards their far end.
 * Two of them meet the feet of the stairs, at (772, 462) and (1276, 470). The last one crosses the
 * dusky hollow on the right.
 */
const lanes = ways(
  street,
  '930 850 56, 1010 740 48, 1080 640 44, 1112 566 36',
  '920 880 54, 780 906 46, 640 908 42, 540 900 30',
  '910 990 60, 1040 986 52, 1190 944 50, 1330 880 46, 1440 770 36',
  '880 712 40, 740 664 36, 706 560 34, 772 462 36',
  '1276 470 36, 1300 560 38, 1250 640 38, 1190 656 38, 1120 612 30',
  '1210 650 38, 1290 720 38, 1400 772 40, 1600 752 40, 1810 716 50, 1860 712 20',
  '1180 950 40, 1300 990 50, 1430 1090 54, 1560 1156 64, 1720 1160 50, 1830 1110 30',
);
/**
 * The waterfall starts at y 336 and is 142 high, so it ends at 478. The shore there is at about
 * 462, which puts its foot just inside the water.
 */
const westLake = line('196 540, 280 474, 400 458, 500 488, 516 560, 440 640, 330 672, 230 628');
/**
 * This lake has no outflow. The jetty, the lilies, some reeds and a swimming creature are placed
 * by hand around it in `fillers`, so they have to move along with it.
 */
const eastLake = line('1780 960, 1870 916, 2000 920, 2090 980, 2030 1060, 1890 1086, 1790 1040');
/**
 * Starts at (380, 630), inside the western lake, so no shore shows between lake and river. The
 * bridge in `fillers` crosses it at y 800, where the river is 58 wide.
 */
const outflow = way('380 630 76, 396 720 56, 386 800 58, 396 900 70, 420 1060 84');

/**
 * Centre, two radii and main colour; cream is mixed into each bed, and its index varies the
 * pattern. The beds are painted after the roads because some reach over a kerb: the one at (870,
 * 920) overlaps the left side of the street, which would otherwise hide half of it.
 */
const beds = [
  [580, 474, 80, 14, 'wind'],
  [640, 610, 44, 14, 'coral'],
  [1010, 690, 34, 12, 'gold'],
  [1340, 530, 54, 16, 'dark'],
  [1570, 560, 66, 16, 'coral'],
  [770, 800, 62, 16, 'gold'],
  [1052, 830, 24, 18, 'coral'],
  [570, 980, 90, 16, 'dark'],
  [1660, 690, 50, 12, 'coral'],
  [1200, 690, 30, 10, 'wind'],
  [870, 920, 20, 14, 'coral'],
  [1640, 1190, 60, 12, 'dark'],
] as const;

/**
 * Centre and two radii of soft tints on the valley floor. They are painted after the ground and
 * the upper cliff but before water and roads, which keep their own colours. The first one reaches
 * x -30, so its left end lies outside the picture.
 */
const shades = [
  [300, 760, 330, 150],
  [760, 480, 260, 70],
  [1180, 660, 260, 80],
  [1500, 470, 330, 80],
  [620, 960, 400, 110],
] as const;

/** The valley below the plateau, and on its right the dusky hollow of the black market. */
const valley = () =>
  stack(
    land.hill(below(upperEdge, 78), 700, 'moss', 4),
    cliff(upperEdge, 84, { seed: 4 }),
    shades.map(([x, y, rx, ry]) => land.wash(x, y, rx, ry)),
    land.wash(940, 640, 260, 90, 'cream', 0.8),
    land.wash(1360, 660, 230, 80, 'cream', 0.7),
    land.hill(lowerSlope, 480, 'moss', 8),
    cliff(lowerEdge, 78, { seed: 9 }),
    land.wash(1590, 1060, 420, 190, 'dark', 0.9),
    land.wash(1500, 1060, 300, 130, 'teal', 0.5),
    waters([westLake, eastLake], [outflow], 5),
    at(412, 336, waterfall(58, 142)),
    land.roads(...lanes),
    paving(way(street), 3),
    at(1280, 490, stairs(56, 94)),
    at(772, 468, stairs(52, 92)),
    beds.map(([x, y, rx, ry, name], i) => at(x, y, blossoms(rx, ry, [name, 'cream'], i))),
  );

/** Plants, animals and small objects between the buildings of the valley. */
const fillers = (): Thing[] => [
  ...plants(
    () => land.pine(),
    `150 470, 60 500, 60 620, 130 700, 180 760, 90 840, 40 930, 160 930, 280 760, 300 850, 240 880, 180 520, 150 640,
     20 680, 210 700, 130 790, 330 720, 20 780, 190 860, 110 900, 330 900, 480 690, 590 520, 660 545, 690 470, 910 484,
     1330 486, 1400 492, 1540 508, 1610 512, 1600 622, 1346 900`,
  ),
  ...plants(
    (i) => land.tree(i % 3 ? 'leaf' : 'moss', i),
    `100 440, 120 560, 40 740, 230 820, 230 728, 250 930, 20 850, 70 700, 160 590, 100 760, 310 800, 150 830, 300 930,
     440 700, 636 506, 610 562, 880 470, 946 472, 1364 500, 1490 500, 1580 492, 1330 612, 1640 600`,
  ),
  ...plants((i) => land.tree('ginkgo', i), '1650 730, 2010 720, 2090 700, 1590 700, 2060 640, 1690 752'),
  ...plants((i) => land.tree('dark', i), '1400 960, 1740 1130, 1690 930, 2100 1120, 1560 890, 1350 980'),
  ...plants(() => land.pine('teal'), '1370 1060, 1450 900, 2080 900, 1900 1140, 1610 910, 1330 1110'),
  ...plants((i) => zoom(0.7, toadstool(i % 2 ? 'dark' : 'coral')), '1430 1150, 1710 1060, 1380 1130'),
  ...plants(() => reeds(), '270 650, 505 560, 1800 1050'),
  ...plants(() => lilies(), '250 570, 1880 980, 1980 1030'),
  ...plants(() => zoom(0.8, land.rock()), '470 640, 340 486, 1360 880, 1322 892'),
  ...plants(() => land.lampPost(), '838 880, 1026 880, 1290 720'),
  being('tidefin', 330, 600, 0.36),
  being('cloudneck', 590, 664, 0.38, -1),
  being('puddlepip', 1900, 920, 0.34, -1),
  thing(bridge(150), 392, 800),
  thing(jetty(), 2050, 946),
  thing(fountain(statue('nightwisp')), 930, 856, 0.9),
];

/** `buildings` are drawn between the objects of the valley. In the game they are separate figures. */
export const inland = (...buildings: Thing[]): Drawing => [
  distance(),
  uplands(),
  valley(),
  byDepth(...buildings, ...fillers()),
];

/** The low mist that drifts across the right part of the valley. */
export const drift = (width: number) => mist(width, 190);
