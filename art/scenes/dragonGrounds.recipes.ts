// A background for each element, 750 × 600. The selected dragon has its feet at (375, 430).
import {
  at,
  circle,
  type Drawing,
  ellipse,
  face,
  glow,
  inked,
  mirrored,
  outline,
  path,
  rect,
  scene,
  type ToneName,
  tag,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { cactus, cloudBank, palm } from '../lands/landmarks/desert.ts';
import { boulders, deadTree, mesa, volcano } from '../lands/landmarks/rocks.ts';
import { dandelion, fern, mushroom, tuft } from '../lands/strips/growth.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { crystals } from './light.ts';

const [WIDTH, HEIGHT] = [750, 600];
/**
 * The ridge lies 2 to 18 below this line, so the sky has to continue past it to leave no gap above
 * the hill.
 */
const HORIZON = 318;

/**
 * What differs between the elements; the order of painting is fixed in ground. Without a river
 * nothing is drawn in its place, and without a halo the brightness is 0.7.
 */
interface Ground {
  /** From the top of the sky down to the horizon. */
  sky: readonly [string, string, string];
  /** The light behind the dragon. */
  light: ToneName;
  /**
   * Painted after the sky and before the hill. Objects with a foot at about 326 to 344 therefore
   * have their base covered by the hill, and look as if they stood behind its crest.
   */
  back: Drawing;
  hill: ToneName;
  /** Drawn on the hill. */
  river?: Drawing;
  /** Brightness directly behind the dragon. Pale dragons need a golden sky, all others a pale one. */
  halo?: number;
  /** The round stone with its inlaid ring. */
  stone: ToneName;
  ring: ToneName;
  /** Particles in the air. */
  mote: Drawing;
  /** Large foreground objects at the left and right, drawn for the left side. */
  frame: Drawing;
}

/**
 * The name goes into the gradient's id so that the rectangle refers to its own gradient. The
 * offsets are i / 2, that is 0, 0.5 and 1, which fits exactly three colours; a fourth would land
 * at 1.5, outside the valid range. The rectangle is 378 high, so at the horizon the blend is at
 * about 0.84 and the last colour is reached only behind the hill.
 */
const air = (name: string, colors: Ground['sky']) => [
  tag(
    'linearGradient',
    { id: `air-${name}`, x1: 0, y1: 0, x2: 0, y2: 1 },
    colors.map((stopColor, i) => tag('stop', { offset: i / 2, stopColor })),
  ),
  rect(0, 0, WIDTH, HORIZON + 60, 0, { fill: `url(#air-${name})` }),
];

/** The round stone below the dragon, lit from the upper left. */
const stand = (stone: ToneName, ring: ToneName) => [
  ellipse(10, 34, 236, 50, { fill: tones[stone].edge, opacity: 0.35, filter: 'url(#blur-m)' }),
  path('M-206 0V22C-206 52 -110 70 0 70C110 70 206 52 206 22V0Z', { fill: face(stone), ...inked }),
  path('M40 69C140 64 206 46 206 22V0H120Z', { fill: tones[stone].edge, opacity: 0.4 }),
  path('M-150 40V62M-70 50V69M30 52V70M116 44V63', outline(tones[stone].edge, 3, { opacity: 0.6 })),
  ellipse(0, 0, 206, 46, { fill: face(stone), ...inked }),
  ellipse(0, 0, 198, 41, outline(tones[stone].light, 4, { opacity: 0.8 })),
  ellipse(0, 0, 166, 33, outline(tones[ring].edge, 11, { opacity: 0.7 })),
  ellipse(0, 0, 166, 33, outline(tones[ring].base, 6)),
  ellipse(0, 0, 140, 27, { fill: glow(ring), opacity: 0.75 }),
  ellipse(14, 4, 96, 17, { fill: tones[stone].edge, opacity: 0.4, filter: 'url(#blur-s)' }),
];

/** Branches of coral, 90 high. */
const coral = (tone: ToneName) => {
  // One path serves all three strokes, so a branch changed here keeps its edge and its highlight.
  const shape =
    'M0 4V-34M0 -30C-4 -46 -22 -44 -24 -66M0 -34C2 -56 -2 -66 2 -88M2 -40C8 -54 26 -50 28 -72M-20 -52L-36 -60M26 -58L40 -66';
  // Wide to narrow: the base stroke of 10 over the edge stroke of 17 leaves a dark border of 3.5
  // on either side, and the thin light line runs along the middle. In another order the widest
  // stroke would hide the rest.
  return [
    path(shape, outline(tones[tone].edge, 17)),
    path(shape, outline(tones[tone].base, 10)),
    path(shape, outline(tones[tone].light, 3, { opacity: 0.6 })),
  ];
};

/** A river of fire from the mountain to the edge of the picture. */
const lava = () => {
  // The bed begins at y 326, near the foot of the volcano, and runs out to x 780 and y 620. Those
  // parts lie outside the 750 by 600 picture, so the outline does not show as a border along its
  // edges.
  const bed =
    'M606 326C560 344 668 356 640 384C610 412 700 430 700 470C700 520 640 560 660 620H780V470C760 410 690 400 700 376C706 350 640 342 634 326Z';
  // The bright line of 3 is centred on the dark one of 9, which leaves 3 of dark on both sides.
  // The last path adds streaks that follow the current inside the bed.
  return [
    path(bed, { fill: tones.fire.base, stroke: tones.fire.edge, strokeWidth: 9 }),
    path(bed, outline(tones.lamp.light, 3)),
    path(
      'M640 350C664 362 690 372 676 396M712 440C730 470 716 510 720 560',
      outline(tones.lamp.light, 6, { opacity: 0.8 }),
    ),
  ];
};

/**
 * One repeat is a rise and a dip of 28 each, where t mirrors the previous curve. Fifteen repeats
 * make 840, so a wave runs from x -20 to 820 and covers the whole width.
 */
const waves = (y: number, color: string) =>
  path(`M-20 ${y}${'q14 -7 28 0t28 0'.repeat(15)}`, outline(color, 3, { opacity: 0.6 }));

/**
 * The foot is at y 0 and the top at -186. The gold capital and base are drawn after the shaft
 * because they cover its cut ends at -168 and 0. The second path shades the right side only, as if
 * the light came from the left.
 */
const column = () => [
  land.footShadow(34, 8),
  land.solid('M-24 0L-20 -168H20L24 0Z', face('cream')),
  path('M6 0V-168H20L24 0Z', { fill: tones.cream.edge, opacity: 0.4 }),
  path('M-9 -6V-160M3 -6V-160', outline(tones.cream.edge, 2.5, { opacity: 0.5 })),
  land.solid('M-34 -186H34L26 -164H-26ZM-32 8V-8H32V8Z', face('gold')),
];

/** Scattered in the air, but not in front of the dragon. */
const drifting = (mote: Drawing) => {
  // A fixed seed, so the particles keep their places from one build to the next and lie at the
  // same spots for each element.
  const random = land.chance(11);
  return land.range(22, (i) => {
    // Odd particles go to the left third, 0 to 250, and even ones to the right third, 500 to 750.
    // The band between them stays free for the dragon at x 375.
    const x = i % 2 ? random() * 250 : 500 + random() * 250;
    // Height, angle and size take the next three random numbers, in this order after x. An extra
    // call would shift all later particles. With 0.5 throughout, an odd particle hangs at (125,
    // 265), unturned, at size 0.8.
    return at(x, 90 + random() * 350, turned(random() * 60 - 30, zoom(0.5 + random() * 0.6, mote)));
  });
};

/** By element number, starting from 1. */
const grounds: Record<string, Ground> = {
  fire: {
    sky: ['#4f2350', '#c4505a', '#ffc27a'],
    light: 'lamp',
    back: [
      land.peak(70, 190, 120, { color: '#c65a52', snow: false }),
      land.peak(300, 216, 110, { color: '#d8695a', snow: false }),
      at(612, 344, zoom(1.25, volcano())),
    ],
    hill: 'earth',
    river: lava(),
    stone: 'slate',
    ring: 'fire',
    mote: [circle(0, 0, 11, { fill: glow('fire') }), circle(0, 0, 3.4, { fill: tones.lamp.light })],
    frame: [at(34, 0, boulders(1.2, 'slate')), at(112, 14, boulders(0.56, 'slate')), land.flame(96, -18, 0.7)],
  },
  earth: {
    sky: ['#e7a04f', '#fbce83', '#fff3cf'],
    light: 'cream',
    back: [
      at(140, 336, zoom(1.2, mesa(1.2, 0.7, 0.9))),
      at(620, 340, zoom(1.4, mesa(1.1, 0.9, 0.6))),
      at(400, 334, zoom(0.6, mesa(1, 0.6, 0.8))),
    ],
    hill: 'sand',
    stone: 'earth',
    ring: 'leaf',
    mote: land.small(
      'M0 12V2C-8 2 -12 -4 -12 -10C-6 -14 -2 -13 0 -9C2 -13 6 -14 12 -10C12 -4 8 2 0 2Z',
      face('ginkgo'),
    ),
    frame: [at(20, 0, boulders(1.2, 'earth')), at(92, 8, fern('leaf', 84)), at(130, 20, zoom(0.9, cactus()))],
  },
  wind: {
    sky: ['#48aec4', '#a9e2da', '#fff7d8'],
    light: 'cream',
    back: [
      land.cloud(120, 90, 1, 3),
      land.cloud(660, 130, 1.2, 6),
      at(120, 190, zoom(0.9, land.islet())),
      at(640, 210, zoom(1.1, land.islet())),
      at(230, 326, cloudBank(4)),
      at(520, 330, cloudBank(9)),
    ],
    hill: 'meadow',
    stone: 'stone',
    ring: 'wind',
    mote: [
      path('M0 10V0M0 0L-8 -7M0 0L-3 -10M0 0L3 -10M0 0L8 -7', outline('#fffdf0', 2)),
      circle(0, 11, 2, { fill: tones.wood.base }),
    ],
    frame: [
      at(20, 8, tuft('leaf', 120, land.chance(7), 11)),
      at(86, 16, dandelion(104)),
      at(124, 22, dandelion(70)),
      at(60, 20, tuft('leaf', 64, land.chance(7), 9)),
    ],
  },
  water: {
    sky: ['#3b93d6', '#8fd8f0', '#effdf2'],
    light: 'cream',
    back: [
      land.cloud(150, 120, 1, 3),
      land.cloud(620, 90, 1.2, 6),
      at(96, 330, zoom(1.2, palm())),
      rect(0, HORIZON - 6, WIDTH, 300, 0, { fill: face('lake') }),
      [330, 352, 380].map((y) => waves(y, '#f2fdff')),
    ],
    hill: 'sand',
    stone: 'sand',
    ring: 'water',
    mote: [
      circle(0, 0, 9, { fill: '#fff', opacity: 0.3, stroke: '#fff', strokeWidth: 2 }),
      circle(-3, -3, 2, { fill: '#fff' }),
    ],
    frame: [
      at(28, 6, zoom(1.3, coral('coral'))),
      at(104, 16, zoom(0.8, coral('gold'))),
      at(66, 22, boulders(0.5, 'water')),
    ],
  },
  dark: {
    sky: ['#261653', '#5f3da2', '#d0a3e4'],
    light: 'dark',
    back: [
      circle(590, 130, 86, { fill: glow('light'), opacity: 0.6 }),
      circle(590, 130, 44, { fill: tones.light.light }),
      land.peak(150, 200, 130, { color: '#5a3c96', snow: false }),
      land.peak(640, 216, 120, { color: '#5a3c96', snow: false }),
      at(110, 336, zoom(1.9, deadTree())),
      at(660, 340, mirrored(0, 0, -1, zoom(1.6, deadTree()))),
    ],
    hill: 'dark',
    stone: 'slate',
    ring: 'dark',
    mote: [circle(0, 0, 12, { fill: glow('dark') }), land.twinkle(0, 0, 6)],
    frame: [at(36, 4, zoom(1.2, crystals('dark', 'water'))), at(116, 14, zoom(0.9, mushroom('water')))],
  },
  light: {
    sky: ['#d9822f', '#f6b650', '#ffe9b0'],
    light: 'lamp',
    back: [
      at(375, 210, land.beams(16, 700, 50, ['#fffbe0'], 0.45)),
      at(90, 330, zoom(1.05, column())),
      at(210, 326, zoom(0.74, column())),
      at(540, 326, zoom(0.74, column())),
      at(660, 330, zoom(1.05, column())),
      at(20, 330, cloudBank(3)),
      at(375, 334, cloudBank(5)),
      at(730, 330, cloudBank(8)),
    ],
    hill: 'ginkgo',
    halo: 0.15,
    stone: 'cream',
    ring: 'gold',
    mote: [circle(0, 0, 12, { fill: glow('light') }), land.twinkle(0, 0, 8)],
    frame: [at(30, 4, zoom(1.15, crystals('light', 'gold'))), at(108, 18, tuft('gold', 60, land.chance(7), 9))],
  },
};

/**
 * The ends lie 20 and 30 outside the picture so that the sides of the hill stay hidden. Heights
 * vary between 320 and 336, slightly below the horizon.
 */
const ridge: land.Point[] = [
  [-20, HORIZON + 16],
  [180, HORIZON + 4],
  [375, HORIZON + 14],
  [590, HORIZON + 2],
  [780, HORIZON + 18],
];

/**
 * Both glows come after the hill and river but before the stone, so they brighten the scenery and
 * leave the stone's colours alone. The stone's centre is at 424, which puts the dragon's feet at
 * 430 just in front of the middle of its top. The frame is drawn twice, from x -14 and mirrored
 * from 764, both 14 outside the picture, so the sides match. The particles come last and also
 * float in front of the frame.
 */
const ground = (name: string, { sky, light, back, hill, river, halo = 0.7, stone, ring, mote, frame }: Ground) =>
  scene(
    WIDTH,
    HEIGHT,
    400,
    air(name, sky),
    back,
    land.hill(ridge, 300, hill, 5),
    river,
    circle(375, 250, 290, { fill: glow(light), opacity: 0.75 }),
    circle(375, 250, 200, { fill: glow('cream'), opacity: halo }),
    at(375, 424, stand(stone, ring)),
    at(-14, 500, frame),
    mirrored(764, 500, -1, frame),
    drifting(mote),
  );

/**
 * The number in the file name is the position in grounds: fire is 1, earth 2, wind 3, water 4,
 * dark 5 and light 6. Moving or inserting an entry there renumbers the pictures after it.
 */
export default Object.entries(grounds).map(([name, each], i) =>
  picture(`unpack/hero/ground_${i + 1}.jpg`, () => ground(name, each)),
);
