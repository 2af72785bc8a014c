// Village buildings that are also shown on screens.
import { face, inked, outline, thin } from '../kit/fills.ts';
import { icon } from '../kit/icons.ts';
import { at, centred, circle, type Drawing, ellipse, group, mirrored, path, stack, zoom } from '../kit/svg.ts';
import { ink, lit, type ToneName, tones } from '../kit/tones.ts';
import { masonry, shingles, strips } from './coverings.ts';
import { clump, leaves } from './plants.ts';
import { archway, border, dome, drum, lathe, part, point, type Surface, steps, wall, zigzag } from './shapes.ts';
import {
  anvil,
  barrel,
  campfire,
  flame,
  footShadow,
  lamp,
  litWindow,
  nest,
  pennant,
  small,
  smoke,
  solid,
  warDrum,
} from './things.ts';

const both = (draw: (side: -1 | 1) => Drawing) => [draw(-1), draw(1)];

// ---------------------------------------------------------------- 龙舍

const wing = (side: number) =>
  mirrored(
    side * 112,
    -64,
    side,
    solid(
      'M-6 10C6 -30 34 -62 74 -72C70 -58 74 -48 82 -38C70 -36 62 -28 62 -16C50 -18 40 -10 38 2C28 -4 14 2 8 18Z',
      face('coral'),
    ),
    path(
      'M2 8C20 -24 42 -50 74 -72M4 9C26 -18 52 -34 80 -38M6 12C22 -4 42 -14 61 -16',
      outline(tones.coral.edge, 3, { opacity: 0.7 }),
    ),
  );

const horn = (side: number) =>
  mirrored(
    side * 62,
    -128,
    side,
    solid('M-16 12C-14 -14 4 -40 44 -50C34 -34 30 -10 14 14C4 22 -10 20 -16 12Z', face('cream')),
    path('M2 -12C8 -6 14 -4 20 -4M-6 -1C2 6 8 8 15 7', outline(tones.wood.deep, 2, { opacity: 0.6 })),
  );

/**
 * Placed with `at` instead of `mirrored`, so both eyes are identical. The jade lid comes last to
 * cover the top of the window.
 */
const eyeWindow = (side: number) =>
  at(
    side * 46,
    -92,
    circle(0, 0, 21, { fill: face('wood'), ...inked }),
    circle(0, 0, 14, { fill: face('light'), ...thin }),
    path('M0 -13V13M-13 0H13', outline(ink, 2.4)),
    solid('M-24 -6C-18 -24 16 -26 24 -8C10 -14 -8 -14 -24 -6Z', lit('jade', 0.75)),
  );

/**
 * Position and rotation in degrees. Positive angles turn clockwise, so x and angle need the same
 * sign for a spike to lean outwards.
 */
const spikes = [
  [-66, -142, -32],
  [66, -142, 32],
  [-36, -162, -16],
  [36, -162, 16],
  [0, -170, 0],
] as const;

const spike = ([x, y, turn]: readonly [number, number, number]) =>
  group(
    { transform: `translate(${x} ${y}) rotate(${turn})` },
    solid('M-13 8C-8 -6 -3 -18 2 -30C8 -16 12 -4 14 8Z', face('gold')),
  );

/** A house in the shape of a sleeping dragon, whose mouth is the door. */
export function dragonHouse(): string {
  // The squared term lowers the top corners to make an arch and fades out towards the bottom. At v
  // = 0, y is -30 in the middle and -4 at both sides; at v = 1 it is 26 across the whole width.
  const door: Surface = (u, v) => [(u - 0.5) * 66, -30 + v * 56 + (1 - v) * 26 * (2 * u - 1) ** 2];
  const tail = [
    solid('M96 2C150 16 196 2 196 -34C196 -52 184 -60 176 -54C184 -30 160 -22 110 -28Z', face('jade')),
    solid('M176 -54C166 -66 172 -84 190 -92C196 -78 208 -72 214 -58C204 -48 188 -46 176 -54Z', face('gold')),
  ];
  const snout = [
    solid('M-64 22C-72 -46 -44 -76 0 -76C44 -76 72 -46 64 22Z', face('jade')),
    path('M-50 -24C-44 -52 -24 -66 0 -66', outline('#eafff0', 4, { opacity: 0.6 })),
    both((side) => circle(side * 17, -57, 4.5, { fill: tones.jade.edge })),
  ];
  const mouth = [
    solid('M-44 25C-48 -22 -30 -44 0 -44C30 -44 48 -22 44 25Z', tones.jade.edge),
    strips(door, 5, ['wood']),
    small('M-37 -26L-27 -12L-19 -35ZM37 -26L27 -12L19 -35ZM-13 -42L-5 -26L4 -43Z', tones.cream.light),
    circle(18, 4, 4, { fill: face('gold'), ...thin }),
    lamp(0, -8, 44),
  ];
  // Painted from back to front: the dome covers the inner ends of the tail, wings and spikes, so
  // they come earlier, while the horns, eyes and snout sit on it and have to follow. The shingles
  // get brighter to the right and, less strongly, downwards.
  return stack(
    footShadow(165, 36),
    tail,
    both(wing),
    spikes.map(spike),
    shingles(dome(128, 168, 0.2), 9, 13, 'jade', (u, v) => 0.75 * u + 0.25 * v - 0.07),
    both(horn),
    both(eyeWindow),
    snout,
    mouth,
    solid('M-56 24C-30 32 30 32 56 24L64 36C34 46 -34 46 -64 36Z', face('stone')),
    at(112, 40, nest()),
  );
}

// ---------------------------------------------------------------- 铁匠铺

/** A stone cottage with a glowing forge and a smoking chimney. */
export function smithy(): string {
  // Corners run clockwise from the top left. This wall and the side wall share the edge at x = 18,
  // so move it in both.
  const front = wall([-84, -78], [18, -78], [18, 10], [-84, 10]);
  const side = wall([18, -78], [106, -90], [106, -12], [18, 10]);
  const roof = wall([-34, -152], [66, -162], [124, -84], [26, -64], 9);
  // Its foot ends below the roof's upper edge, so the roof has to be painted later to hide it.
  const chimney = wall([56, -206], [92, -210], [92, -110], [56, -100]);
  // A triangle made from four corners: the top edge is only 2 units wide, so the boards narrow
  // towards the ridge.
  const gable = wall([-35, -146], [-33, -146], [18, -78], [-84, -78]);
  // Leaves 14% of the front free at the left, right and top, and reaches the ground. The front's
  // middle is (-84 + 18) / 2 = -33, which the lamp, the flame and the anvil sign repeat as a fixed
  // x.
  const forge = part(front, 0.14, 0.14, 0.86, 1);
  const beams =
    'M-35 -166C-50 -130 -74 -98 -106 -78L-90 -64C-66 -84 -48 -108 -35 -136C-20 -106 -2 -82 14 -62L32 -66C8 -94 -14 -126 -24 -164Z';
  return stack(
    footShadow(125, 30),
    smoke(76, -226),
    masonry(chimney, 8, 3, 'coral', (u) => 0.5 + 0.4 * u),
    solid('M50 -203L98 -209L98 -221L50 -215Z', face('stone')),
    masonry(front, 6, 5, 'stone', () => 0.3),
    masonry(side, 6, 4, 'stone', () => 0.85),
    litWindow(part(side, 0.36, 0.24, 0.72, 0.74)),
    strips(gable, 7, ['wood'], { light: () => 0.35 }),
    centred(-33, -98, 34, icon('anvil', 34)),
    shingles(roof, 6, 8, 'slate', (u, v) => 0.2 + 0.35 * u + 0.25 * v),
    solid(beams, face('wood')),
    solid(archway(forge), '#5a1420'),
    path(archway(part(forge, 0.1, 0.1, 0.9, 1)), { fill: face('fire'), opacity: 0.75 }),
    lamp(-33, -16, 74),
    flame(-33, 4, 1.1),
    at(58, 10, barrel()),
    at(-112, 14, anvil()),
  );
}

// ---------------------------------------------------------------- 竞技场

const arenaFlags = [
  [-118, -96, 'coral'],
  [-70, -120, 'gold'],
  [0, -130, 'coral'],
  [70, -120, 'gold'],
  [118, -96, 'coral'],
] as const;

const arenaGate = () => {
  // Here the arch comes from raising the middle: at v = 0, y is -26 at the sides and -52 in the
  // middle. The factor 1 - v flattens it to 61 at the ground.
  const door: Surface = (u, v) => [(u - 0.5) * 60, -26 + 87 * v - 26 * (1 - v) * (1 - (2 * u - 1) ** 2)];
  return [
    solid('M-44 62V-30C-44 -58 -24 -70 0 -70C24 -70 44 -58 44 -30V62Z', face('cream')),
    strips(door, 6, ['wood']),
    path('M-28 6H28M-28 36H28', outline(tones.gold.base, 5)),
    solid('M-24 -92L24 -92L20 -62C16 -52 8 -46 0 -42C-8 -46 -16 -52 -20 -62Z', face('coral')),
    centred(0, -71, 38, icon('crossed-swords', 38)),
  ];
};

/** A round arena with seats, sand, arches and pennants. */
export function arena(): string {
  // The first entry of `seats` and the factor in `ring` repeat this radius, height and flattening,
  // so that the rim fits the wall. Change them together.
  const outer = drum(132, 74, 0.4);
  const ring = ([r, y, fill]: readonly [number, number, string]) => ellipse(0, y, r, r * 0.4, { fill, ...thin });
  // The second opening starts 0.0125 further right and 0.12 lower than the first but ends at the
  // same right edge. The strip left visible at the left and top looks like the thickness of the
  // wall.
  const arch = (u: number) => [
    small(archway(part(outer, u - 0.0375, 0.3, u + 0.0375, 0.98)), tones.teal.edge),
    path(archway(part(outer, u - 0.025, 0.42, u + 0.0375, 0.98)), { fill: tones.teal.deep }),
  ];
  // Radius, centre and fill, from the outside in, since each ellipse covers the middle of the one
  // before. The centres move down as the radii shrink, so the far rows look wide and the near ones
  // bunch up: far edges spread from -126.8 to -76.8, near edges stay between -28.8 and -21.2.
  const seats = [
    [132, -74, face('cream')],
    [108, -72, tones.stone.deep],
    [94, -64, tones.stone.base],
    [80, -57, tones.stone.deep],
    [67, -50, face('gold')],
  ] as const;
  return stack(
    footShadow(160, 58),
    arenaFlags.map(([x, y, name]) => at(x, y, pennant(name))),
    seats.map(ring),
    masonry(outer, 5, 20, 'sand', (u) => 0.1 + 0.85 * u),
    [0.09, 0.2, 0.31, 0.69, 0.8, 0.91].map(arch),
    solid(border(part(outer, 0, 0, 1, 0.14)), face('cream')),
    arenaGate(),
  );
}

// ---------------------------------------------------------------- 部落

/** A felt tent with a patterned roof. */
export function yurt(r: number, height: number, trim: ToneName): string {
  // v runs from top to bottom, and each profile gives a radius and a y. For r = 88 and height =
  // 150, the roof widens from 8.8 to 95 between y = -150 and -75, while the felt keeps a radius of
  // 81 from -69 to 0.
  const roof = lathe((v) => [r * (0.1 + 0.98 * v ** 1.35), -height * (1 - 0.5 * v)], 0.26);
  const felt = lathe((v) => [r * 0.92, -height * 0.46 * (1 - v)], 0.26);
  const door = part(felt, 0.36, 0.1, 0.64, 1);
  // 44 radians are about seven waves, so 40 steps give each fewer than six points. More waves need
  // more steps.
  const wave = steps(40, (u) => point(felt(u, 0.34 + 0.1 * Math.sin(u * 44)))).join('L');
  // The felt and the door come before the roof, so that the eaves overlap them. The flaps cover
  // the outer thirds of the door and leave its middle open.
  return stack(
    strips(felt, 10, ['cream', 'parchment'], { seams: 0 }),
    path(`M${wave}`, outline(tones.coral.base, r * 0.06)),
    solid(border(door), tones.wood.edge),
    solid(border(part(door, 0, 0, 0.34, 1)), face('coral')),
    solid(border(part(door, 0.66, 0, 1, 1)), face('coral')),
    at(0, -height - r * 0.12, zoom(r / 90, pennant('coral'))),
    strips(roof, 7, [trim]),
    path(zigzag(roof, 0.84, 0.62, 14), { fill: tones.cream.base }),
    small(border(part(roof, 0, 0.84, 1, 1)), face('gold')),
    solid(border(part(roof, 0, 0, 1, 0.16)), face('gold')),
  );
}

const tusk = (side: number) =>
  mirrored(
    side * 74,
    40,
    side,
    solid('M-16 4C6 -20 16 -70 -34 -122C20 -108 52 -50 18 6Z', face('cream')),
    path('M-4 -2L20 0M2 -16L26 -14', outline(tones.coral.base, 6)),
    path('M14 -40C20 -60 10 -88 -8 -104', outline(tones.parchment.edge, 2.4, { opacity: 0.6 })),
  );

/** Felt tents behind a gate of dragon tusks. */
export const clanCamp = () =>
  stack(
    footShadow(150, 40),
    at(-98, -20, yurt(50, 84, 'jade')),
    at(100, -24, yurt(48, 80, 'gold')),
    at(0, 4, yurt(88, 150, 'teal')),
    both(tusk),
    at(118, 34, campfire()),
    at(-122, 36, warDrum()),
  );

// ---------------------------------------------------------------- 龙蛋集市

// ---------------------------------------------------------------- 古树

const ribbon = ([x, y, name]: readonly [number, number, ToneName]) => [
  path(`M${x} ${y - 40}V${y}`, outline(ink, 2)),
  small(`M${x - 8} ${y}H${x + 8}V${y + 26}L${x} ${y + 19}L${x - 8} ${y + 26}Z`, face(name)),
];

const ribbons = [
  [-110, -122, 'coral'],
  [-72, -142, 'jade'],
  [70, -142, 'coral'],
  [112, -120, 'jade'],
] as const;

const crown = [
  [-128, -164, 46, 17],
  [132, -160, 44, 18],
  [-84, -222, 60, 11],
  [88, -218, 60, 12],
  [-34, -286, 56, 13],
  [44, -280, 58, 15],
  [2, -214, 72, 16],
] as const;

/** The golden wishing tree with its glowing hollow. */
export function ancientTree(): string {
  // Shared by the trunk and its shading, so that their edges match. It begins with a line, so the
  // path before it has to stop at the top right, 18, -190; it ends at 34, 2.
  const rightSide =
    'L26 -136C44 -152 70 -162 96 -170L106 -150C74 -140 46 -116 36 -70C36 -30 56 -4 98 14C70 16 50 10 34 2';
  const trunk =
    `M-34 -70C-44 -120 -72 -140 -104 -152L-92 -172C-60 -160 -40 -150 -24 -136L-18 -190H18${rightSide}` +
    'C36 14 44 22 52 28C26 28 10 18 0 8C-10 18 -28 28 -54 28C-44 20 -36 12 -34 2C-52 10 -72 16 -98 12C-58 -6 -36 -32 -34 -70Z';
  const darkSide = `M12 -190H18${rightSide}C22 -30 14 -120 12 -190Z`;
  const hollow = [
    solid(
      'M0 -92C18 -84 24 -62 22 -40C20 -22 10 -12 0 -10C-10 -12 -20 -22 -22 -40C-24 -62 -18 -84 0 -92Z',
      tones.wood.edge,
    ),
    path('M0 -80C12 -72 16 -56 14 -40C12 -28 6 -22 0 -20C-6 -22 -12 -28 -14 -40C-16 -56 -12 -72 0 -80Z', {
      fill: tones.light.base,
    }),
    lamp(0, -50, 70),
  ];
  // All dark clumps are painted before the leaves, so that no outline cuts across a neighbour's
  // leaves. Both passes take the same seed for a clump. The last argument of `leaves` grows to the
  // right and downwards, from -0.19 for the clump at -34, -286 to 0.33 for the one at 132, -160.
  return stack(
    footShadow(150, 36),
    solid(trunk, face('wood')),
    path(darkSide, { fill: tones.wood.edge, opacity: 0.35 }),
    path(
      'M-24 -128C-22 -90 -26 -50 -40 -16M6 -132C8 -116 6 -104 8 -94',
      outline(tones.wood.edge, 3, { opacity: 0.55 }),
    ),
    path('M-30 -64C-34 -40 -44 -16 -62 0', outline(tones.wood.light, 4, { opacity: 0.6 })),
    hollow,
    crown.map(([x, y, r, seed]) => path(clump(x, y, r, seed), { fill: ink, ...inked, strokeWidth: 6 })),
    crown.map(([x, y, r, seed]) => leaves(x, y, r, 'ginkgo', seed, (x + y + 215) / 560)),
    ribbons.map(ribbon),
    solid('M-46 24C-40 16 40 16 46 24L52 40C34 50 -34 50 -52 40Z', face('stone')),
    solid('M-18 22C-16 34 16 34 18 22Z', face('gold')),
    flame(0, 24, 0.42),
  );
}
