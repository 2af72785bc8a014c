// The lair of a giant beast at dusk: a cone of fire behind it, a ring of rock under its feet, embers in the air.

import { figure } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  ellipse,
  face,
  framed,
  glow,
  icon,
  inked,
  mirrored,
  outline,
  path,
  rect,
  scene,
  tag,
  turned,
  zoom,
} from '../kit/index.ts';
import { cone } from '../lands/strips/distance.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { sparks } from './light.ts';

/**
 * Returns a definition that paints nothing itself; a shape in the same drawing has to refer to its
 * id. Offsets run from the top to the bottom of the shape that uses it: on the evening rectangle,
 * which starts at -10 and is 640 high, the stop at 0.42 lies near y = 259. The id "evening" is
 * used with different stops in both pictures here, so the two would clash if they were placed in
 * one document.
 */
const shades = (id: string, ...stops: [offset: number, color: string][]) =>
  tag(
    'linearGradient',
    { id, x1: 0, y1: 0, x2: 0, y2: 1 },
    stops.map(([offset, stopColor]) => tag('stop', { offset, stopColor })),
  );

/** A tusk of rock that leans over the ring. */
const tusk = (height: number) => [
  land.solid(
    `M-60 20C-74 ${-height * 0.4} -30 ${-height * 0.86} 70 ${-height}C26 ${-height * 0.72} 22 ${-height * 0.4} 60 20Z`,
    '#6b3f5c',
  ),
  path(`M0 20C-8 ${-height * 0.4} 10 ${-height * 0.7} 70 ${-height}C26 ${-height * 0.72} 22 ${-height * 0.4} 60 20Z`, {
    fill: '#3a2148',
    opacity: 0.55,
  }),
  path(
    `M-48 0C-56 ${-height * 0.36} -24 ${-height * 0.7} 20 ${-height * 0.86}`,
    outline('#b8718a', 6, { opacity: 0.6 }),
  ),
];

/** Fire that shows through a crack. */
const crack = (d: string, width = 9) => [
  path(d, outline('#ff7a3c', width * 2.6, { opacity: 0.28 })),
  path(d, outline('#c63a2a', width)),
  path(d, outline('#ffc04a', width * 0.45)),
];

/**
 * Fire, beams and ring share the centre x = 430, so the light stands straight behind the platform;
 * moving one means moving the others. The wall of the ring spans 142 to 718, which is 430 minus
 * and plus the 288 radius of its top ellipse, and both meet at y = 722. A change to that radius
 * has to be made in the wall path too.
 */
const lair = () => {
  // Only the stars use this generator, with three draws each: x, y and size. Their y stays below
  // 280, in the dark upper part of the sky.
  const random = land.chance(21);
  // Painted from back to front, so the order is what hides the feet of the tusks behind the ground
  // and the lower edge of the ring top behind nothing but its own rim. The notches in the wall
  // follow a sine: the first starts near y = 773, the middle one near 808, matching the curve of
  // the stone. The "depth" gradient may follow the rectangle that uses it because SVG looks ids up
  // across the document; its array index serves as offset, so the shade grows from 0 to 0.72.
  // Embers come last and stay bright.
  return scene(
    750,
    1334,
    400,
    shades('evening', [0, '#2d2157'], [0.42, '#7d3568'], [0.75, '#ea6a50'], [1, '#ffc470']),
    rect(-10, -10, 770, 640, 0, { fill: 'url(#evening)' }),
    land.range(40, () => land.twinkle(random() * 750, random() * 280, 2 + random() * 3)),
    circle(430, 430, 430, { fill: glow('fire'), opacity: 0.75 }),
    at(430, 430, land.beams(18, 900, 44, ['#ffd27a'], 0.13)),
    circle(430, 420, 170, { fill: '#ffe6a0', opacity: 0.85 }),
    circle(430, 420, 150, { fill: '#fff3c8', opacity: 0.8 }),
    at(110, 600, cone(280, 330, ['#7a3a66', '#55285a', '#ff8a4a'])),
    land.smoke(112, 262),
    path('M-20 560Q140 520 300 548T620 540T780 556V700H-20Z', { fill: '#5e2f5c' }),
    path('M-20 598Q180 566 400 590T780 584V760H-20Z', { fill: '#4a2550' }),
    mirrored(44, 690, 1, tusk(330)),
    mirrored(716, 680, -1, tusk(300)),
    // the ground
    shades('floor', [0, '#7a4458'], [0.35, '#4d2a4c'], [1, '#1e1433']),
    path('M-20 650Q375 600 770 650V1400H-20Z', { fill: 'url(#floor)' }),
    crack('M-10 792L70 776L110 800L190 790M770 800L690 782L640 806L590 798M20 870L90 850M740 880L664 852'),
    // the ring
    ellipse(430, 762, 292, 84, { fill: '#150d26', opacity: 0.6 }),
    path('M142 722V744C142 796 270 828 430 828C590 828 718 796 718 744V722Z', { fill: '#4b2b4e', ...inked }),
    land.range(11, (i) =>
      path(`M${176 + i * 51} ${764 + 44 * Math.sin(((i + 0.7) / 11) * Math.PI)}v${20}`, outline('#2a1738', 3.5)),
    ),
    ellipse(430, 722, 288, 80, { fill: '#8d5a68', ...inked }),
    ellipse(430, 716, 268, 70, { fill: '#a9727a' }),
    ellipse(430, 718, 214, 54, outline('#ffb25a', 7, { opacity: 0.9 })),
    ellipse(430, 718, 214, 54, outline('#fff0b8', 2.5)),
    ellipse(430, 712, 190, 44, { fill: glow('fire'), opacity: 0.55 }),
    // Bones.
    at(
      96,
      800,
      turned(
        -18,
        land.solid(
          'M-34 -7C-46 -22 -58 -6 -46 0C-58 8 -44 22 -34 8H34C44 22 58 8 46 0C58 -6 46 -22 34 -7Z',
          face('cream'),
        ),
      ),
    ),
    at(
      676,
      842,
      zoom(
        0.8,
        turned(
          24,
          land.solid(
            'M-34 -7C-46 -22 -58 -6 -46 0C-58 8 -44 22 -34 8H34C44 22 58 8 46 0C58 -6 46 -22 34 -7Z',
            face('cream'),
          ),
        ),
      ),
    ),
    rect(0, 800, 750, 534, 0, { fill: 'url(#depth)' }),
    tag(
      'linearGradient',
      { id: 'depth', x1: 0, y1: 0, x2: 0, y2: 1 },
      [0, 0.72].map((stopOpacity, offset) => tag('stop', { offset, stopColor: '#120b22', stopOpacity })),
    ),
    sparks(46, 'fire', (spot) => [Math.round(spot() * 750), Math.round(140 + spot() * 1000)]),
  );
};

/** Shown above the ranking: the beast looks at the trophies. */
const spoils = () =>
  scene(
    654,
    170,
    300,
    framed(
      634,
      150,
      20,
      shades('evening', [0, '#2d2157'], [0.5, '#7d3568'], [1, '#ea6a50']),
      rect(0, 0, 634, 150, 0, { fill: 'url(#evening)' }),
      at(470, 96, land.beams(18, 600, 34, ['#ffd27a'], 0.16)),
      circle(470, 92, 120, { fill: glow('lamp'), opacity: 0.75 }),
      ellipse(320, 176, 420, 48, { fill: '#4a2550' }),
      at(196, 148, mirrored(0, 0, 1, zoom(0.48, figure('scorchjaw', 'wait', 0.3)))),
      [
        [380, 'stone', 84],
        [560, 'wood', 84],
        [470, 'gold', 112],
      ].map(([x, tone, px]) =>
        centred(Number(x), 144 - Number(px) / 2, Number(px), icon('trophy', Number(px), tone as 'gold')),
      ),
      sparks(14, 'fire', (spot) => [Math.round(spot() * 634), Math.round(spot() * 150)], 5),
    ).replace('<g>', '<g transform="translate(10 10)">'),
  );

/**
 * The ranking picture is 654 by 170 and its frame 634 by 150, so the shift by 10 leaves an even
 * margin. That shift replaces the first bare group tag in the text from `framed`; if no such tag
 * is there, the text stays as it is and the frame sits in the corner. Trophies are centred at 144
 * minus half their size, at 102 or 88, so that all of them stand on the line y = 144.
 */
export default [picture('unpack/boss/lair.jpg', lair), picture('unpack/boss/rank.png', spoils, { scale: 1.5 })];
