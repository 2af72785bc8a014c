// One section of the expedition's map; three are stacked without a seam. Each has six camps and six places for chests,
// a sixth of the height apart and on alternating sides.
import { at, ellipse, face, inked, outline, path, rect, scene, thin, tones, zoom } from '../kit/index.ts';
import { blossoms, toadstool } from '../lands/fields.ts';
import { camp, windmill } from '../lands/landmarks/dwellings.ts';
import { ruin } from '../lands/strips/props.ts';
import { lilies, waters } from '../lands/water.ts';
import { cottage } from '../lands/works.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { byDepth, type Thing, thing } from '../village/standing.ts';

const [WIDTH, HEIGHT] = [750, 1334];
/**
 * Six rows fill the height exactly. The highest camp is at about 50, and the lowest of the section
 * above at 1162 - 1334 = -172, again one row away, so the spacing continues across the seam.
 */
const ROW = HEIGHT / 6;
/** The lowest camp. */
const FIRST = 1162;
/**
 * Offsets for drawing or testing everything near an edge in the neighbouring sections too. What
 * sticks out at the top then reappears at the bottom.
 */
const copies = [-HEIGHT, 0, HEIGHT];

/**
 * The path swings between 225 and 525 and reaches a bend at each camp. A full swing takes two
 * rows, so six rows hold three of them and x is the same at both ends of the section.
 */
const wayX = (y: number) => 375 - 150 * Math.cos((Math.PI * (FIRST - y)) / ROW);
const camps = land.range(6, (i) => {
  const y = FIRST - i * ROW;
  return { x: wayX(y), y, chestX: i % 2 ? 196 : 554 };
});

/** Landmarks in the meadows between the bends. */
const sights: readonly [draw: () => string, x: number, y: number, size: number][] = [
  [windmill, 652, 1080, 0.86],
  [ruin, 100, 852, 0.86],
  [camp, 634, 640, 0.7],
  [() => '', 84, 404, 1],
  [() => cottage('coral'), 648, 176, 1.2],
];

/**
 * Tests, in order: distance from landmarks, the strip between a camp and its chest, the path, and
 * ovals around camps and chests. The product is negative between camp and chest: x 400 with 225
 * and 554 gives 175 * -154, so a spot at that height is refused. The path is measured at three
 * heights because it runs at a slant. A negative room lets plants come closer.
 */
const isFree = (x: number, y: number, room: number) =>
  sights.every(([, sx, sy]) => copies.every((dy) => Math.hypot(x - sx, (y - sy - dy + 20) * 1.2) > 92)) &&
  camps.every((each) => Math.abs(y - each.y - 8) > 34 + room || (x - each.x) * (x - each.chestX) > 0) &&
  [-1, 0, 1].every((step) => Math.abs(x - wayX(y + step * 26)) > 74 + room) &&
  camps.every((each) =>
    copies.every(
      (dy) =>
        Math.hypot(x - each.x, (y - each.y - dy) * 1.5) > 118 + room &&
        Math.hypot(x - each.chestX, (y - each.y - dy) * 1.5) > 84 + room,
    ),
  );

const clearing = ({ x, y, chestX }: (typeof camps)[number]) => [
  // stepping stones to the chest
  land.range(5, (i) => {
    const t = (i + 1) / 6;
    // The stones cover only the middle of the way, from about 0.32 to 0.74. From a camp at 225 to
    // a chest at 554 their centres run from 331 to 467, between the sand's edge at 327 and the
    // slab's at 492.
    return ellipse(x + (chestX - x) * (0.22 + 0.62 * t), y + 4 + (i % 2) * 7, 15, 7, {
      fill: face('stone'),
      ...thin,
      strokeOpacity: 0.6,
    });
  }),
  ellipse(x, y + 8, 104, 40, { fill: tones.sand.edge, opacity: 0.5 }),
  ellipse(x, y, 102, 38, { fill: face('sand'), stroke: tones.sand.edge, strokeWidth: 3 }),
  ellipse(x, y - 2, 78, 26, outline(tones.cream.light, 4, { opacity: 0.8 })),
  ellipse(chestX, y + 14, 62, 22, { fill: tones.stone.edge, ...inked }),
  ellipse(chestX, y + 6, 62, 22, { fill: face('stone'), ...inked }),
  ellipse(chestX, y + 5, 46, 14, { fill: tones.cream.light, opacity: 0.6 }),
];

/** Trees, bushes and stones off the path, denser at the edges. */
function growth(): Thing[] {
  const random = land.chance(31);
  // All random numbers are drawn before any spot is judged, so a changed rule in isFree does not
  // reshuffle the remaining candidates.
  const spots = land.range(420, () => [random() * WIDTH, random() * HEIGHT, random()] as const);
  const taken: [number, number][] = [];
  return spots.flatMap(([x, y, kind]) => {
    const edge = Math.abs(x - 375) > 290;
    const gap = edge ? 40 : 66;
    // Earlier spots win: a later one too close to a plant already taken is dropped. Near the edges
    // the smaller gap and the negative room make the growth denser.
    if (!isFree(x, y, edge ? -16 : 12) || taken.some(([a, b]) => Math.hypot(a - x, (b - y) * 1.3) < gap)) return [];
    taken.push([x, y]);
    const seed = Math.round(x + y);
    const drawing = edge
      ? kind < 0.45
        ? zoom(1.15, land.pine())
        : land.tree(kind < 0.72 ? 'moss' : kind < 0.9 ? 'leaf' : 'ginkgo', seed)
      : kind < 0.4
        ? zoom(0.9, land.bush(kind < 0.2 ? 'leaf' : 'moss', seed))
        : kind < 0.55
          ? zoom(0.8, land.rock())
          : kind < 0.7
            ? zoom(0.7, toadstool('coral'))
            : blossoms(24, 9, ['coral', 'gold', 'cream'], seed);
    return [thing(drawing, x, y)];
  });
}

const trail = () => {
  // Points every 24 from -300 to 1596, well past both ends, so the road's ends stay out of sight.
  const way = land.range(80, (i): land.Way => [wayX(i * 24 - 300), i * 24 - 300, 84]);
  // The landmark with the empty drawing only keeps plants away from the pond; the lilies are added
  // here at the same place.
  const things = [
    ...growth(),
    ...sights.map(([draw, x, y, size]) => thing(draw(), x, y, size)),
    thing(lilies(), 84, 404, 0.8),
  ];
  // Copies are made before sorting by depth, so plants from a neighbouring section overlap
  // correctly at the seam. Those whose foot is too far outside are left out: a foot at 100 is kept
  // at 100 and 1434 but not at -1234.
  return scene(
    WIDTH,
    HEIGHT,
    500,
    rect(-500, -500, 1750, 2334, 0, { fill: '#a9d965' }),
    copies.map((dy) => [
      land.range(20, (i) =>
        ellipse((i * 173) % 760, dy + ((i * 311) % HEIGHT), 110, 34, {
          fill: i % 2 ? tones.meadow.light : tones.meadow.deep,
          opacity: 0.2,
        }),
      ),
      // sun on the middle, shade under the edges
      [0, 1, 2].map((i) =>
        ellipse(375, dy + 222 + i * 445, 300, 190, { fill: '#f4f7a0', opacity: 0.32, filter: 'url(#blur-m)' }),
      ),
      at(
        0,
        dy,
        waters(
          [
            [
              [26, 372],
              [88, 356],
              [150, 374],
              [146, 412],
              [84, 426],
              [24, 408],
            ],
          ],
          [],
          3,
        ),
      ),
    ]),
    [-6, 756].map((x) =>
      rect(x - 66, -500, 132, 2334, 60, { fill: tones.moss.edge, opacity: 0.3, filter: 'url(#blur-m)' }),
    ),
    land.roads(way),
    path(
      `M${way.map(([x, y]) => `${x.toFixed(1)} ${y}`).join('L')}`,
      outline(tones.cream.light, 30, { opacity: 0.28 }),
    ),
    copies.map((dy) => at(0, dy, camps.map(clearing))),
    byDepth(
      ...copies.flatMap((dy) =>
        things.flatMap(([foot, drawing]): Thing[] =>
          foot + dy > -160 && foot + dy < HEIGHT + 220 ? [[foot + dy, at(0, dy, drawing)]] : [],
        ),
      ),
    ),
  );
};

export default [picture('unpack/expedition/img_bg_hm.png', trail)];
