// Buildings in the foreground: the travelling shop, the letter box, the kitchen, the field.
import { bob, breathe, flicker, type Layers, type Move, swing } from '../../figures/moving.ts';
import { figure } from '../../figures/stills.ts';
import { face, inked, outline, thin } from '../../kit/fills.ts';
import { drawn } from '../../kit/icons.ts';
import { at, centred, circle, ellipse, mirrored, path, stack, zoom } from '../../kit/svg.ts';
import { ink, lit, type ToneName, tones } from '../../kit/tones.ts';
import { rod } from '../../lands/strokes.ts';
import { fence } from '../../lands/works.ts';
import { strips } from '../../scenery/coverings.ts';
import { border, part, range, wall } from '../../scenery/shapes.ts';
import { barrel, campfire, flame, footShadow, lantern, small, solid, spottedEgg } from '../../scenery/things.ts';
import { smoking } from './valley.ts';

// ---------------------------------------------------------------- 神秘商人

const scallop = (i: number) =>
  solid(`M${-70 + i * 16.25} -79v5a8.1 9 0 0 0 16.25 0v-5Z`, lit(i % 2 ? 'cream' : 'teal', 0.3 + i * 0.05));

/**
 * Shares its origin with the awning: merchant places both at (-22, -84) on the dragon. The posts
 * rise to y = -84, behind the awning's lower edge at -78, so moving one of the two alone would
 * open a gap or show the tops of the posts. The barrel and the chest come last and stand in front
 * of the posts.
 */
const counter = () => [
  solid('M-66 6C-40 18 30 18 52 4L46 -14H-62Z', face('coral')),
  path('M-62 4C-36 14 28 14 48 3', outline(tones.gold.base, 4)),
  small('M-52 -8V-84H-46V-8ZM36 -8V-84H42V-8Z', face('wood')),
  at(-26, -10, zoom(0.62, barrel())),
  centred(4, -26, 40, drawn('chest', 40)),
];

/**
 * Eight scallops of 16.25 make 130, exactly the lower edge from x = -70 to 60. They start at -79,
 * 1 above that edge, so no seam shows. There are as many strips as scallops, and both alternate
 * from teal to cream; a change to the number or the order of colours has to be made in both.
 */
const awning = () => [
  strips(wall([-50, -112], [40, -112], [60, -78], [-70, -78], 4), 8, ['teal', 'cream'], { seams: 0 }),
  range(8, scallop),
  at(-5, -118, zoom(0.6, spottedEgg('dark', 'light'))),
];

/**
 * Each picture with its x on the rug. The pictures are 30 wide, so these steps of 30 and 28 set
 * them side by side. The const assertion keeps the names as literals, which drawn can check
 * against its known pictures.
 */
const wares = [
  ['potion', -34],
  ['key', -4],
  ['rune', 24],
] as const;

/** An old dragon that carries a shop on its back. */
export const merchant = (): Layers => ({
  dragon: { drawing: [footShadow(150, 28), zoom(0.82, figure('mossox', 'wait', 1.1))], move: breathe(0.016) },
  shop: { on: 'dragon', drawing: at(-22, -84, counter()) },
  leftLantern: { on: 'dragon', about: [-52, -148], drawing: at(-52, -146, lantern()), move: swing(10, 2) },
  rightLantern: { on: 'dragon', about: [4, -144], drawing: at(4, -142, lantern()), move: swing(10, 2, 0.2) },
  awning: { on: 'dragon', drawing: at(-22, -84, awning()) },
  rug: {
    drawing: at(
      118,
      14,
      strips(wall([-44, -16], [36, -16], [46, 12], [-56, 12]), 5, ['dark', 'gold'], { seams: 0 }),
      wares.map(([name, x]) => centred(x, -12, 30, drawn(name, 30))),
    ),
  },
});

// ---------------------------------------------------------------- 邮箱

const blossom = (x: number, y: number, name: ToneName) => circle(x, y, 7, { fill: face(name), ...thin });
/**
 * The blossoms have no stems, so the pot is painted last to hide where they begin: the lowest one
 * reaches y = -17, just behind the rim at -18. The origin is near the foot, so the smaller pot of
 * the letter box can be scaled and still stand on the ground.
 */
const flowerPot = () =>
  stack(
    blossom(-9, -30, 'coral'),
    blossom(8, -34, 'gold'),
    blossom(0, -24, 'wind'),
    small('M-15 -18H15L11 2H-11Z', face('sand')),
  );

/**
 * One outline serves both wings: side moves it to x = -46 or 46 and flips it. The layers in
 * mailbox turn about points close to these roots and swing by 9 and -9, so the wings beat as
 * mirror images. If the root moves, the points of rotation must move too, or the wings come loose
 * from the box.
 */
const boxWing = (side: number) =>
  mirrored(
    side * 46,
    -128,
    side,
    solid(
      'M-4 10C6 -16 26 -34 52 -40C48 -30 52 -22 58 -16C48 -14 42 -8 42 2C32 -2 22 2 16 12C8 10 0 12 -4 16Z',
      face('gold'),
    ),
  );
/**
 * Belongs to the head's own drawing and follows the head's shape there, so the base of the horn
 * lies over the red box. The tip is at y = -176, about 20 above the top of the head.
 */
const boxHorn = (side: number) =>
  mirrored(side * 26, -148, side, solid('M-10 6C-8 -10 2 -22 18 -28C16 -16 16 -6 12 4Z', face('cream')));
/**
 * Moved but not mirrored, unlike the wings and horns: in both eyes the pupil is 1 to the right and
 * the highlight 1 to the left. Mirrored eyes would squint and catch the light from two sides.
 */
const boxEye = (x: number) => [
  ellipse(x, -122, 9, 11, { fill: '#fffdf0', ...thin }),
  ellipse(x + 1, -120, 4.5, 6.5, { fill: ink }),
  circle(x - 1, -123, 2, { fill: '#fff' }),
];

/** A letter box that is a small red dragon. */
export const mailbox = (): Layers => ({
  post: {
    drawing: [
      footShadow(56, 16),
      solid('M-34 8C-30 -8 30 -8 34 8C20 18 -20 18 -34 8Z', face('stone')),
      solid('M-10 4V-74H10V4Z', face('wood')),
      at(-40, 8, zoom(0.8, flowerPot())),
      at(38, 12, flowerPot()),
    ],
  },
  box: { about: [0, -72], move: breathe(0.025, 2) },
  leftWing: { on: 'box', about: [-46, -122], drawing: boxWing(-1), move: swing(9, 2) },
  rightWing: { on: 'box', about: [46, -122], drawing: boxWing(1), move: swing(-9, 2) },
  head: {
    on: 'box',
    drawing: [
      solid('M-54 -72V-124C-54 -166 54 -166 54 -124V-72C30 -64 -30 -64 -54 -72Z', face('coral')),
      path('M-42 -112C-42 -138 -24 -148 -4 -149', outline('#fff', 4, { opacity: 0.6 })),
      boxHorn(-1),
      boxHorn(1),
      boxEye(-24),
      boxEye(24),
      solid('M-40 -100C-20 -94 20 -94 40 -100V-88C20 -82 -20 -82 -40 -88Z', tones.coral.edge),
      small('M56 -96H64V-132H84V-116H64Z', face('gold')),
    ],
  },
  letter: {
    on: 'box',
    about: [0, -98],
    drawing: [
      small('M-24 -96L22 -102L27 -66L-19 -60Z', face('cream')),
      path('M-24 -96L3 -78L22 -102', outline(ink, 2)),
      circle(3, -76, 5, { fill: face('coral'), ...thin }),
    ],
    move: swing(4, 2, 0.25),
  },
});

// ---------------------------------------------------------------- 烹饪

const round: Move = (time) => ({
  x: 7 * Math.cos(4 * Math.PI * time),
  y: 2 * Math.sin(4 * Math.PI * time),
  turn: 5 * Math.cos(4 * Math.PI * time),
});

/** A pot over the fire that stirs itself. */
export const kitchen = (): Layers => ({
  frame: {
    drawing: [
      footShadow(64, 18),
      rod('M-50 6L-4 -112M50 6L4 -112M0 -112V-70', tones.wood.base, 5),
      at(0, 4, zoom(0.9, campfire())),
    ],
  },
  fire: { about: [0, 2], drawing: flame(0, 2, 0.86), move: flicker() },
  pot: {
    drawing: [
      solid('M-42 -66C-48 -30 -28 -16 0 -16C28 -16 48 -30 42 -66Z', face('slate')),
      ellipse(0, -66, 44, 11, { fill: face('slate'), ...inked }),
      ellipse(0, -66, 34, 7, { fill: face('gold') }),
    ],
  },
  ladle: { about: [14, -68], drawing: rod('M14 -68L34 -104', tones.sand.base, 4), move: round },
  soup: {
    drawing: [
      path('M-34 -66A34 7 0 0 0 34 -66A34 5 0 0 1 -34 -66Z', { fill: tones.gold.base }),
      circle(-10, -64, 4, { fill: tones.coral.base }),
      circle(4, -62, 3, { fill: tones.leaf.base }),
    ],
    move: bob(0.8, 4),
  },
  ...smoking(2, -82, 8),
});

// ---------------------------------------------------------------- 种植

const scarecrow = () =>
  stack(
    small('M-3 10V-80H3V10ZM-34 -56H34V-50H-34Z', face('wood')),
    solid('M-30 -60H30L24 -22C8 -16 -8 -16 -24 -22Z', face('teal')),
    circle(0, -74, 17, { fill: face('sand'), ...inked }),
    path('M-7 -76h3M5 -76h3M-6 -68q6 5 12 0', outline(ink, 2.4)),
    solid('M-26 -82C-12 -90 12 -90 26 -82C14 -78 12 -104 0 -106C-12 -104 -14 -78 -26 -82Z', face('gold')),
  );

/**
 * The origin is where the leaves leave the soil, so that a sprout keeps its place at any scale.
 * Without a crop the second entry is undefined and just the leaves remain.
 */
const sprout = (crop: ToneName | undefined) => [
  small('M0 0C-3 -10 -12 -14 -18 -12C-16 -4 -8 2 0 0C3 -12 12 -18 20 -16C18 -6 10 2 0 0Z', face('leaf')),
  crop && circle(0, -5, 7, { fill: face(crop), ...thin }),
];

/** A fenced bed with rows of sprouts and a scarecrow, 270 wide. */
export function farmPlot(): string {
  // The corners run from back left to back right, front right and front left. The result is a
  // function from a position across and a depth, 0 at the back and 1 at the front, to a point on
  // the ground. The back edge is 224 wide and the front one 272, which gives the bed its
  // perspective; soil, fences and plants all take their points from here and follow when the
  // corners change.
  const bed = wall([-112, -72], [112, -72], [136, 0], [-136, 0]);
  // Runs from the left to the right edge at one depth.
  const hedge = (v: number) => fence([bed(0, v), bed(1, v)], 26);
  // Each strip of soil takes 0.2 to 0.9 of its third of the depth, so the middle one lies between
  // 0.4 and 0.63 and dark ground shows between the rows. The eight sprouts stand at 0.08 to 0.92
  // across. Towards the front the soil gets lighter, 0.45 to 0.65, and the sprouts grow from 0.8
  // to 1.08.
  const row = (crop: ToneName | undefined, i: number) => [
    path(border(part(bed, 0.02, (i + 0.2) / 3, 0.98, (i + 0.9) / 3)), { fill: lit('wood', 0.45 + i * 0.1) }),
    range(8, (j) => at(...bed(0.08 + j * 0.12, (i + 0.55) / 3), zoom(0.8 + i * 0.14, sprout(crop)))),
  ];
  // The order is the depth: soil, back fence, rows from the back, scarecrow, front fence. The
  // front fence has to stay last to stand before the plants. The back row has leaves alone, the
  // middle one coral crops and the front one golden. The cast is needed because the array's type
  // widens the names to string.
  return stack(
    path(border(bed), { fill: tones.wood.deep, ...inked }),
    hedge(0),
    [undefined, 'coral', 'gold'].map((crop, i) => row(crop as ToneName | undefined, i)),
    at(98, -14, zoom(0.82, scarecrow())),
    hedge(1),
  );
}
