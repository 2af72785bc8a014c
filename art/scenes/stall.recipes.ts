// The inside of a merchant's stall, shared by all shops. The merchant looks over the page of goods, which begins at y =
// 278.
import { drawEgg } from '../figures/eggs.ts';
import { figure } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  drawn,
  ellipse,
  face,
  glow,
  icon,
  inked,
  outline,
  path,
  rect,
  scene,
  type ToneName,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import * as room from './rooms.ts';

/**
 * Builds one backdrop in layers: a dimmed board wall with lamplight, two shelves of goods, the
 * merchant, the counter, and finally the awning with its two lanterns. Goods are drawn around the
 * point they stand on, so a shelf can place them at y = 0 on its board. The counter hides what is
 * below the merchant's chest, so it has to follow him.
 */
const [WIDTH, HEIGHT] = [750, 1334];

/** Striped cloth with a scalloped hem, its upper edge at y = 0. */
const awning = (width: number, depth: number, tone: ToneName) => {
  // Twelve stripes, even ones in the given tone and odd ones in cream. Each ends in an arc as wide
  // as the stripe, which bulges by 0.42 of that width: at 750 a stripe is 62.5 wide, and its hem
  // hangs 26.25 below `depth`.
  const stripe = width / 12;
  return [
    rect(-20, depth - 2, width + 40, 34, 0, { fill: '#1d0f1c', opacity: 0.4, filter: 'url(#blur-m)' }),
    land.range(12, (i) =>
      path(`M${i * stripe} 0H${(i + 1) * stripe}V${depth}a${stripe / 2} ${stripe * 0.42} 0 0 1 ${-stripe} 0Z`, {
        fill: face(i % 2 ? 'cream' : tone),
        ...inked,
      }),
    ),
    rect(0, 0, width, 10, 0, { fill: '#1d0f1c', opacity: 0.25 }),
  ];
};

/**
 * The origin is the middle of the jar's base. The lid overlaps the glass by 2, so no gap shows
 * between them.
 */
const jar = (tone: ToneName) => [
  path('M-17 0Q-24 -20 -14 -38H14Q24 -20 17 0Z', { fill: face(tone), ...inked, strokeWidth: 2.4 }),
  rect(-13, -47, 26, 11, 4, { fill: face('wood'), ...inked, strokeWidth: 2.4 }),
  path('M-12 -10Q-15 -22 -9 -30', outline('#fff', 3, { opacity: 0.7 })),
];

/**
 * Turns a standing point into the centre that `centred` takes. A picture of 58 at y = 0 gets its
 * centre at -27 and sinks 2 below the line. The shelf paints its board after the goods and covers
 * that bit.
 */
const stand = (x: number, y: number, px: number, draw: string) => centred(x, y - px / 2 + 2, px, draw);

/**
 * The wall is just 400 high because the counter covers everything from y = 282. The counter is
 * wider and taller than the picture, so its outline shows at the top edge alone.
 */
const stall = () =>
  scene(
    WIDTH,
    HEIGHT,
    300,
    room.boards(WIDTH, 400),
    rect(0, 0, WIDTH, 400, 0, { fill: '#3a1a3c', opacity: 0.5 }),
    circle(375, 230, 330, { fill: glow('lamp'), opacity: 0.62 }),
    at(
      16,
      244,
      room.shelf(
        196,
        at(30, 0, jar('wind')),
        at(78, 0, jar('coral')),
        stand(134, 0, 58, drawn('potion', 58)),
        stand(172, 0, 40, icon('gems', 40, 'water')),
      ),
    ),
    at(
      538,
      244,
      room.shelf(
        196,
        stand(30, 0, 46, drawn('book', 46)),
        at(84, -4, zoom(0.42, drawEgg('dark', 1))),
        at(136, 0, jar('dark')),
        at(174, 0, jar('gold')),
      ),
    ),
    at(375, 292, zoom(0.74, figure('hootwhistle', 'wait', 0))),
    rect(-10, 282, WIDTH + 20, 1074, 0, { fill: face('wood'), ...inked }),
    path('M0 288H750', outline(tones.wood.light, 4, { opacity: 0.8 })),
    land.range(9, (i) => path(`M0 ${420 + i * 100}H750`, outline(tones.wood.edge, 3, { opacity: 0.35 }))),
    at(0, 88, awning(WIDTH, 34, 'coral')),
    at(246, 118, room.hanging(22, 1.2)),
    at(504, 118, room.hanging(22, 1.2)),
    ellipse(375, 286, 300, 18, { fill: glow('lamp'), opacity: 0.5 }),
  );

export default [picture('unpack/shop/stall.jpg', stall)];
