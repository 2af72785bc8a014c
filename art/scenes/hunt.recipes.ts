// The dragon draw: a cage hangs in the misty forest, and its dragon opens its eyes.

import { figure } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  document,
  ellipse,
  face,
  glow,
  group,
  ink,
  inked,
  mix,
  outline,
  path,
  qualityTone,
  rect,
  relic,
  scene,
  type ToneName,
  tag,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { drawParts } from '../ui/drawParts.ts';
import { rays } from '../ui/marks.ts';

/** The forest at night, at dusk and at dawn. */
const skies = {
  night: ['#241a4e', '#4a3590', 'dark'],
  dusk: ['#5b2c5e', '#c46a6a', 'coral'],
  dawn: ['#1d5c6e', '#7fc4b8', 'wind'],
} as const;

/**
 * Here x is the middle of the trunk and width is half its breadth at the foot; at the top it
 * narrows to 0.6 of that. Both ends, at 1350 and -20, lie outside the page of 1334.
 */
const trunk = (x: number, width: number, tone: string, rim: string) => {
  // Added to the upper control point of both sides, so the trunk bends to the right without
  // getting thicker.
  const lean = width * 0.2;
  // The left side, from the foot up. It is used twice: as the start of the filled shape, which
  // then crosses the top and comes down the right side, and alone as the strip of light. One
  // string keeps the light exactly on the edge.
  const edge = `M${x - width} 1350C${x - width * 0.7} 900 ${x - width * 0.5 + lean} 400 ${x - width * 0.6} -20`;
  return [
    path(`${edge}H${x + width * 0.6}C${x + width * 0.5 + lean} 400 ${x + width * 0.7} 900 ${x + width} 1350Z`, {
      fill: tone,
    }),
    path(edge, outline(rim, width * 0.16, { opacity: 0.5 })),
  ];
};

/** A mushroom that glows in the dark, standing on (0, 0). */
const mushroom = (tone: ToneName) => [
  circle(0, -24, 54, { fill: glow(tone), opacity: 0.75 }),
  path('M-7 0Q-5 -16 -6 -26H6Q5 -16 8 0Z', { fill: tones.cream.base, ...inked, strokeWidth: 2.4 }),
  path('M-27 -23C-25 -48 25 -48 27 -23C14 -16 -14 -16 -27 -23Z', { fill: face(tone), ...inked, strokeWidth: 2.4 }),
  circle(-9, -33, 4, { fill: tones.cream.light }),
  circle(9, -30, 3, { fill: tones.cream.light }),
];

/**
 * Returns the drawing function for one time of day, so that nothing is drawn until that function
 * is called.
 */
const forest = (time: keyof typeof skies) => () => {
  // All layers take their colour from between far and deep. The share is 0.1 for the trunks at the
  // back, 0.52 for the near trunks and 1.0 for the ferns in front, and this step in tone is what
  // gives the wood its depth.
  const [deep, far, light] = skies[time];
  const shade = (share: number) => mix(far, deep, share);
  const rim = mix(far, tones[light].light, 0.5);
  const fern = (i: number) => {
    const [x, side] = [i * 47 + 10, i % 2 ? 1 : -1];
    return path(
      `M${x} 1340Q${x + side * 8} ${1270 - (i % 3) * 16} ${x + side * 42} ${1236 - (i % 4) * 14}Q${x + side * 26} 1290 ${x + 16} 1340Z`,
      {
        fill: shade(1.0),
      },
    );
  };
  // The id of the gradient must match the url in the rectangle below it. Layers follow from back
  // to front, and the fixed seeds give the same leaves on each run. The glowing dots are scattered
  // by remainders instead of chance: dot 4 has x = 788 % 750 = 38 and y = 120 + 1324 % 1100 = 344.
  // As 197 and 750 share no factor, no two of the 40 dots have the same x.
  return scene(
    750,
    1334,
    300,
    tag(
      'linearGradient',
      { id: 'depth', x1: 0, y1: 0, x2: 0, y2: 1 },
      tag('stop', { offset: 0, stopColor: deep }),
      tag('stop', { offset: 0.5, stopColor: far }),
      tag('stop', { offset: 1, stopColor: deep }),
    ),
    rect(0, 0, 750, 1334, 0, { fill: 'url(#depth)' }),
    circle(400, 480, 520, { fill: glow(light), opacity: 0.85 }),
    circle(474, 250, 84, { fill: mix(far, '#fffbe0', 0.72) }),
    circle(474, 250, 170, { fill: glow('cream'), opacity: 0.6 }),
    [-30, 90, 190, 300, 540, 640, 730].map((x, i) => trunk(x, 17 + (i % 3) * 5, shade(0.1), rim)),
    land.range(12, (i) =>
      path(land.lobes(i * 70, 60 + (i % 3) * 40, 80, 60, 10, land.chance(i + 31)), { fill: shade(0.32) }),
    ),
    at(420, 330, land.beams(14, 1000, 46, ['#fff6cf'], 0.09)),
    path('M-10 1060C160 1000 300 1030 420 1010S640 1030 760 1000V1340H-10Z', { fill: shade(0.35) }),
    [36, 158, 620, 722].map((x, i) => trunk(x, 34 + (i % 2) * 12, shade(0.52), rim)),
    land.range(10, (i) =>
      path(land.lobes(i * 88, 20 + (i % 2) * 34, 96, 78, 11, land.chance(i + 1)), { fill: shade(0.7) }),
    ),
    path('M-10 1140C140 1090 330 1130 470 1110S660 1110 760 1090V1340H-10Z', { fill: shade(0.62) }),
    ellipse(400, 1150, 260, 46, { fill: glow(light), opacity: 0.5 }),
    at(80, 1268, zoom(1.8, mushroom('water'))),
    at(144, 1290, zoom(1.1, mushroom('water'))),
    at(676, 1262, zoom(1.6, mushroom('coral'))),
    at(616, 1286, zoom(1, mushroom('coral'))),
    land.range(13, (i) =>
      path(land.lobes(i * 64, 1318 + (i % 2) * 18, 70, 62, 10, land.chance(i + 9)), { fill: shade(0.84) }),
    ),
    land.range(17, fern),
    land.range(40, (i) =>
      at(
        (i * 197) % 750,
        120 + ((i * 331) % 1100),
        zoom(
          0.5 + (i % 4) * 0.22,
          circle(0, 0, 12, { fill: glow('lamp'), opacity: 0.85 }),
          circle(0, 0, 3, { fill: '#fffbe0' }),
        ),
      ),
    ),
  );
};

/** The old tree that carries the cage: a trunk at the left and a branch over the whole stage, in the wood's dim light. */
const tree = () =>
  scene(
    750,
    1210,
    300,
    tag(
      'filter',
      { id: 'dim', 'color-interpolation-filters': 'sRGB' },
      tag('feColorMatrix', { values: '0.6 0 0 0 0 0 0.5 0 0 0 0 0 0.72 0 0.06 0 0 0 1 0' }),
    ),
    group(
      { filter: 'url(#dim)' },
      land.solid(
        'M-60 1190C10 1050 36 560 40 240C40 190 30 90 -40 40V-20H130C150 40 230 66 330 60C470 52 620 40 790 70V124C640 96 480 112 350 116C250 120 190 150 170 230C146 560 160 1040 280 1180C210 1160 180 1170 150 1200C100 1170 40 1170 -60 1190Z',
        face('wood'),
      ),
      path('M150 220C124 560 132 1040 216 1166L280 1180C160 1040 146 560 170 230Z', {
        fill: tones.wood.edge,
        opacity: 0.35,
      }),
      path(
        'M60 300C76 500 56 740 40 1000M96 200C110 430 96 760 110 1080M260 84C400 76 560 74 700 92',
        outline(tones.wood.edge, 4, { opacity: 0.5 }),
      ),
      [
        [40, 10, 90, 3],
        [180, 0, 80, 5],
        [330, 10, 84, 7],
        [480, 2, 78, 9],
        [630, 12, 88, 11],
        [740, 20, 70, 13],
      ].map(([x = 0, y = 0, r = 0, seed = 0]) => land.leaves(x, y, r, 'moss', seed, 0.25)),
      land.range(5, (i) =>
        path(
          `M${220 + i * 110} 100q${i % 2 ? 10 : -8} 30 ${i % 2 ? -4 : 6} ${50 + (i % 3) * 20}`,
          outline(tones.leaf.edge, 5),
        ),
      ),
    ),
  );

/** The bars in front of or behind the dragon. The cage has no floor, since it is lifted off. */
const cage = (width: number, part: 'front' | 'back') => () => {
  // Left as a fraction, 487.2 for a width of 420; the document size alone is rounded.
  const height = width * 1.16;
  // All measures are shares of the width or height, so the three sizes of cage have the same
  // shape. The radius of 0.44 leaves 0.06 of the width free at each side, room for half the stroke
  // of the hoops.
  const [r, foot, top] = [width * 0.44, height * 0.88, height * 0.14];
  // Positions across the cage as shares of the radius. The bars at the back stand between those in
  // front, so that both sets stay visible. Values must lie within -1 and 1, or the square root in
  // bar and dark has no real result.
  const bars = part === 'front' ? [-0.86, -0.52, -0.17, 0.17, 0.52, 0.86] : [-0.7, -0.35, 0, 0.35, 0.7];
  // A bar starts near the middle at the top, swells outwards and ends on the foot hoop. The root
  // gives the height of that ellipse at the bar: below foot in front, above it at the back. For a
  // width of 420, r is 184.8 and the front bar at 0.52 ends at x = 96 and y = 428.7 + 31.6 =
  // 460.3.
  const bar = (share: number) =>
    path(
      `M${share * r * 0.3} ${top}Q${share * r * 1.12} ${height * 0.24} ${share * r} ${foot + (part === 'front' ? 1 : -1) * r * 0.2 * Math.sqrt(1 - share * share)}`,
      outline(part === 'front' ? tones.gold.base : tones.gold.deep, width * 0.026),
    );
  // The same curve as bar with a wider stroke in ink, which shows as an outline around the gold:
  // about 4 at each side for a width of 420. Both paths must stay equal, or the outline slips off
  // the bar.
  const dark = (share: number) =>
    path(
      `M${share * r * 0.3} ${top}Q${share * r * 1.12} ${height * 0.24} ${share * r} ${foot + (part === 'front' ? 1 : -1) * r * 0.2 * Math.sqrt(1 - share * share)}`,
      outline(ink, width * 0.045),
    );
  // Half an ellipse from left to right. The sweep flag picks the half: 0 runs through the lower,
  // nearer side and 1 through the upper, farther side. Its flatness of 0.2 is the same factor that
  // bar uses to find its end, so change both together.
  const hoop = (y: number, size: number) => [
    path(
      `M${-r * size} ${y}A${r * size} ${r * size * 0.2} 0 0 ${part === 'front' ? 0 : 1} ${r * size} ${y}`,
      outline(ink, width * 0.06),
    ),
    path(
      `M${-r * size} ${y}A${r * size} ${r * size * 0.2} 0 0 ${part === 'front' ? 0 : 1} ${r * size} ${y}`,
      outline(part === 'front' ? tones.gold.base : tones.gold.deep, width * 0.036),
    ),
  ];
  // All ink strokes come before all gold ones; bar by bar, the ink of one would cover the gold of
  // its neighbour at the top, where they crowd together. The hoops follow to cross over the bars.
  // Cap and ring belong to the front picture; for the back the condition leaves false in their
  // place.
  return document(
    width,
    Math.round(height),
    at(
      width / 2,
      0,
      bars.map(dark),
      bars.map(bar),
      hoop(height * 0.4, 0.87),
      hoop(foot, 1),
      part === 'front' && [
        ellipse(0, top, r * 0.36, r * 0.1, { fill: face('gold'), ...inked }),
        circle(0, top - width * 0.06, width * 0.05, outline(ink, width * 0.045)),
        circle(0, top - width * 0.06, width * 0.05, outline(tones.gold.base, width * 0.022)),
      ],
    ),
  );
};

/**
 * Even links are ovals seen from the front, odd ones bars seen from the side. A step of 32 is a
 * little less than the oval's height of 34, so the links overlap. The last one is centred at 18 +
 * 18 * 32 = 594 and its outline ends just inside the height of 620.
 */
const chain = () =>
  document(
    40,
    620,
    land.range(19, (i) =>
      at(
        20,
        18 + i * 32,
        i % 2
          ? [path('M0 -16V16', outline(ink, 13)), path('M0 -15V15', outline(tones.slate.light, 6))]
          : [ellipse(0, 0, 10, 17, outline(ink, 11)), ellipse(0, 0, 10, 17, outline(tones.slate.base, 5.5))],
      ),
    ),
  );

/** Only the outline of a dragon can be seen in the dark. */
const silhouette = () =>
  scene(
    300,
    290,
    200,
    tag(
      'filter',
      { id: 'black', 'color-interpolation-filters': 'sRGB' },
      tag('feColorMatrix', { values: '0 0 0 0 0.12 0 0 0 0 0.07 0 0 0 0 0.2 0 0 0 1 0' }),
    ),
    group({ filter: 'url(#black)' }, at(150, 280, zoom(0.66, figure('duskmaw', 'wait', 0)))),
  );

/** A strip of mist that tiles horizontally. */
const fog = () =>
  scene(
    1500,
    420,
    600,
    land.range(9, (i) =>
      [-1500, 0, 1500].map((dx) => {
        // Each cloud is repeated one full width to the left and right, so what leaves one edge
        // comes back in at the other. Cloud 8 at 1336 reaches 1596, and its copy at -164 fills the
        // left edge up to 96. Copies beyond the limits are dropped; with a half width of 260 they
        // could not reach the picture.
        const x = i * 167 + dx;
        return (
          x > -420 &&
          x < 1920 &&
          ellipse(x, 230 + (i % 3) * 40, 260, 90 + (i % 2) * 40, { fill: glow('cream'), opacity: 0.5 })
        );
      }),
    ),
  );

/** The visible part of an item in the cage, by quality. */
const hints = land.range(7, (quality): [string, () => string] => [
  `img_propq${quality}.png`,
  () =>
    document(
      180,
      180,
      circle(90, 90, 88, { fill: glow(qualityTone(quality)) }),
      at(90, 90, rays(170, 10, qualityTone(quality))),
      centred(90, 88, 92, relic('present', 92, qualityTone(quality))),
    ),
]);

/**
 * The order of the keys in skies sets the numbers: night is bg0, dusk bg1, dawn bg2. Likewise the
 * cage widths 420, 300 and 210 become 0, 1 and 2. Front and back are separate pictures so that a
 * dragon can be placed between them. In the atlas a hint would replace a shared part of the same
 * name, because the hints are spread last.
 */
export default [
  ...Object.keys(skies).map((time, i) => picture(`unpack/gacha/bg${i}.jpg`, forest(time as keyof typeof skies))),
  picture('unpack/gacha/img_tree.png', tree),
  ...([420, 300, 210] as const).flatMap((width, i) => [
    picture(`unpack/gacha/img_cage${i}.png`, cage(width, 'front')),
    picture(`unpack/gacha/img_cagebg${i}.png`, cage(width, 'back')),
  ]),
  picture('unpack/gacha/img_link2.png', chain),
  picture('unpack/gacha/img_dragon.png', silhouette),
  picture('unpack/gacha/img_fog.png', fog),
  atlas('res/atlas/gacha.atlas', {
    ...drawParts,
    ...Object.fromEntries(hints),
  }),
];
