// Flags and chests of the expedition's map, and parts of its lineups.

import { statue } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  column,
  ellipse,
  face,
  glow,
  icon,
  inked,
  mirrored,
  outline,
  path,
  rect,
  scene,
  stack,
  type ToneName,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { greyHills } from '../lands/battle/hills.ts';
import { wingedKeep } from '../lands/landmarks/dwellings.ts';
import { composed, LANDS } from '../lands/lands.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { beams } from '../scenery/distance.ts';
import { dragonling, peak, sky } from '../scenery/land.ts';
import { chance, lobes } from '../scenery/shapes.ts';
import { campfire, footShadow, solid } from '../scenery/things.ts';
import { coinPicture, entrance, padlock, rays, spark, tick } from './marks.ts';
import { type Draw, sized } from './parts.ts';
import { chest } from './prizes.ts';

/** A flag with its base at (67, 106) and a symbol on its cloth. */
const flag = (tone: ToneName, mark: () => string): Draw =>
  sized(
    134,
    130,
    at(67, 106, footShadow(26, 8)),
    path('M46 110C50 98 84 98 88 110Z', { fill: face('stone'), ...inked }),
    solid('M62 104V14H72V104Z', face('wood')),
    circle(67, 11, 8, { fill: face('gold'), ...inked }),
    solid('M72 20C90 12 104 30 128 20L118 46L128 72C104 80 90 62 72 70Z', face(tone)),
    path('M78 26C92 20 102 34 118 28', outline('#fff', 3.5, { opacity: 0.6 })),
    at(95, 46, mark()),
  );

/**
 * The flag of the current stage: a banner between two poles for the opponent's name and power, with its base at (114,
 * 209).
 */
const banner = sized(
  228,
  226,
  ellipse(114, 118, 114, 108, { fill: glow('lamp') }),
  ellipse(116, 212, 96, 12, { fill: tones.sand.edge, opacity: 0.5 }),
  [18, 210].map((x) => [
    path(`M${x - 16} 214C${x - 10} 202 ${x + 10} 202 ${x + 16} 214Z`, { fill: face('stone'), ...inked }),
    solid(`M${x - 6} 208V14H${x + 6}V208Z`, face('wood')),
    circle(x, 11, 9, { fill: face('gold'), ...inked }),
  ]),
  solid('M4 24H224V38H4Z', face('wood')),
  path('M22 36H206V168L183 182L160 168L137 182L114 168L91 182L68 168L45 182L22 168Z', {
    fill: tones.coral.edge,
    ...inked,
    transform: 'translate(0 5)',
  }),
  path('M22 36H206V168L183 182L160 168L137 182L114 168L91 182L68 168L45 182L22 168Z', {
    fill: face('coral'),
    ...inked,
  }),
  path('M30 42V168M198 42V168', outline(tones.gold.base, 4)),
  rect(38, 84, 152, 80, 12, { fill: face('cream'), ...thin }),
  rect(38, 44, 152, 36, 10, { fill: tones.teal.edge, ...thin }),
);

/** Crossed swords in a burst of gold mark the current stage. */
const crest = sized(
  76,
  76,
  zoom(
    0.88,
    path(
      'M42 3L51 14L65 9L67 24L81 29L74 42L81 55L67 60L65 75L51 70L42 81L33 70L19 75L17 60L3 55L10 42L3 29L17 24L19 9L33 14Z',
      {
        fill: face('gold'),
        ...inked,
      },
    ),
    circle(42, 42, 25, { fill: face('coral'), ...thin }),
    centred(42, 42, 36, icon('crossed-swords', 36, 'cream')),
  ),
);

/** The background of a team: 664 × 250, in its own tone, with margins of 40. */
const side = (tone: ToneName): Draw =>
  sized(
    120,
    124,
    rect(4, 9, 112, 110, 26, { fill: tones[tone].edge, ...inked }),
    rect(4, 4, 112, 110, 26, { fill: face(tone), ...inked }),
    rect(9, 9, 102, 100, 21, outline(tones[tone].light, 2.5, { opacity: 0.8 })),
    rect(15, 15, 90, 88, 16, { fill: tones.teal.edge, opacity: 0.9, ...thin }),
  );

/** A ribbon across a team's background, 347 × 60. */
const ribbon = (tone: ToneName): Draw =>
  sized(
    347,
    60,
    [1, -1].map((dir) =>
      mirrored(173 - dir * 173, 0, dir, path('M4 13L24 32L4 52H44V13Z', { fill: tones[tone].deep, ...inked })),
    ),
    path('M24 5H323V45H24Z', { fill: tones[tone].edge, ...inked, transform: 'translate(0 5)' }),
    path('M24 5H323V45H24Z', { fill: face(tone), ...inked }),
    path('M30 11H317M30 39H317', outline(tones.gold.base, 2.5)),
  );

/**
 * The burst has eight tips around (60, 46), and the swords are centred on the same point. The
 * longest tips reach 56 to each side and 44 up and down, which leaves a small margin in the frame
 * of 120 × 92. When the shape is moved, the icon has to move with it.
 */
const versus = sized(
  120,
  92,
  path('M60 2L74 20L98 12L94 36L116 46L94 56L98 80L74 72L60 90L46 72L22 80L26 56L4 46L26 36L22 12L46 20Z', {
    fill: face('gold'),
    ...inked,
  }),
  centred(60, 46, 50, icon('crossed-swords', 50, 'coral')),
);

/** The end of the map: a winged keep in front of clouds and distant peaks. It covers the top of the map. */
const goal = () => {
  // Draws one layer of clouds in a single colour, moved down by dy. Each cloud gets a new chance
  // from its own seed, so repeated calls with the same list give the same outlines. That lets goal
  // stack several layers whose lower edges show as even bands of shade. A chance shared between
  // the calls would give each layer other outlines, and the bands would no longer fit together.
  const bank = (list: readonly (readonly [number, number, number, number])[], fill: string, dy = 0) =>
    list.map(([x, y, r, seed]) => path(lobes(x, y + dy, r, r * 0.56, 9, chance(seed)), { fill }));
  // Each entry is x, y, radius and seed. Neighbours are at most 190 apart with radii of 120 to
  // 140, so the clouds overlap into one bank, and the first and last reach beyond the sides of the
  // 750 wide picture. The as const keeps each entry a tuple of four numbers. Without it the type
  // would widen to a plain list of numbers, which bank does not accept.
  const clouds = [
    [40, 262, 120, 5],
    [210, 282, 130, 8],
    [400, 270, 140, 3],
    [580, 284, 130, 6],
    [730, 262, 120, 9],
  ] as const;
  // The order runs from far to near: sky, peaks, the small dragon, clouds, then the statue and the
  // keep, both based at y = 512. The clouds are drawn darkest first, at 26, then 12, then 0, so
  // each lighter layer leaves a darker rim below. The last layer adds smaller puffs to the upper
  // left of each cloud: the first cloud, at (40, 262) with radius 120, gets one at about (16, 245)
  // with radius 79 and seed 6. The next seed keeps a puff from repeating the outline of its cloud.
  return scene(
    750,
    620,
    300,
    sky(750, 250),
    [
      [90, 110, 130],
      [330, 84, 170],
      [590, 100, 150],
    ].map(([x = 0, y = 0, half = 0]) => peak(x, y, half)),
    at(180, 150, zoom(0.5, dragonling('coral'))),
    bank(clouds, '#8fc9cf', 26),
    bank(clouds, '#cfeef0', 12),
    bank(clouds, '#fff8ea'),
    bank(
      clouds.map(([x, y, r, seed]) => [x - r * 0.2, y - r * 0.14, r * 0.66, seed + 1] as const),
      '#fffdf6',
    ),
    at(195, 512, zoom(0.42, statue('emberling'))),
    at(525, 512, zoom(1.45, wingedKeep())),
  );
};

/** The opponent's camp. */
const foeCamp = () =>
  scene(
    640,
    280,
    400,
    at(-300, -250, zoom(0.62, composed(LANDS[1006] ?? greyHills))),
    circle(150, 150, 190, { fill: glow('lamp'), opacity: 0.6 }),
    at(150, 150, beams(16, 400, 26, ['#fff6c8'], 0.22)),
    ellipse(150, 250, 108, 24, { fill: tones.sand.edge, ...inked }),
    ellipse(150, 242, 108, 24, { fill: face('sand'), ...inked }),
    ellipse(150, 241, 86, 16, outline(tones.gold.base, 4)),
    at(574, 236, zoom(0.9, campfire())),
  );

/** The claimed chest, and the closed one with its glow. Both have their base at (90, 146). */
const chests = () =>
  column(
    180,
    160,
    at(90, 146, zoom(1.03, chest('gold', true))),
    stack(at(90, 92, rays(150, 16, 'lamp')), at(90, 146, zoom(1.03, chest('gold', false)))),
  );

/** A glowing chest above the preview of its contents. */
const treasure = () =>
  scene(
    340,
    300,
    200,
    at(170, 150, rays(330, 16, 'lamp')),
    at(170, 286, zoom(2.1, chest('gold', false))),
    [
      [60, 70, 18],
      [286, 90, 22],
      [170, 26, 16],
    ].map(([x = 0, y = 0, r = 0]) => at(x, y, spark(r))),
  );

/**
 * Coral marks the opponent and jade the player's own team, in both the side backgrounds and the
 * ribbons, so a change of tone belongs in both pairs. The two small flags share one shape and base
 * point and differ in cloth and mark: a padlock on stone, a tick on jade. The current stage has
 * the larger banner instead, with its base at another point, so the two kinds cannot be swapped
 * without moving them. The three scenes are pictures of their own, outside the atlas.
 */
export default [
  atlas('res/atlas/expedition.atlas', {
    'clip_yzbx.png': chests,
    'img_yzzuobiao.png': banner,
    'img_yzzuobiao2.png': flag('stone', () => at(-17, -18, padlock(34))),
    'img_yzzuobiao3.png': flag('jade', () => tick(36)),
    'img_yzzb.png': crest,
    'btn_shop.png': entrance('远征商店', 120, 92, (px) => icon('shop', px, 'coral')),
    'side_foe.png': side('coral'),
    'side_own.png': side('jade'),
    'ribbon_foe.png': ribbon('coral'),
    'ribbon_own.png': ribbon('jade'),
    'versus.png': versus,
    'img_cz.png': sized(48, 48, at(24, 23, tick(46))),
    'img_yzb.png': coinPicture(40, 'jade', 'compass'),
  }),
  picture('unpack/expedition/goal.png', goal),
  picture('unpack/expedition/foe.jpg', foeCamp),
  picture('unpack/expedition/chest.png', treasure),
];
