// Inside the smithy. The piece of equipment floats above the anvil in front of the fire, centred at (375, 340).

import { figure } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  dusk,
  ellipse,
  face,
  glow,
  icon,
  inked,
  line,
  lit,
  mirrored,
  outline,
  path,
  rect,
  scene,
  type ToneName,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { sparks } from './light.ts';
import * as room from './rooms.ts';

/** The size of the whole stage, so that no edge shows beside the page and the bars. */
const [WIDTH, HEIGHT] = [750, 1334];
/**
 * The line where wall and floor meet. Hearth, anvil and the rear barrel are placed relative to it,
 * but the rack, the ingots and the two front barrels have fixed heights and would stay behind if
 * it moved.
 */
const FLOOR = 490;
/** The ceiling begins below the head bar. */
const CEILING = 92;

/** A hearth under an arch of stones, 470 wide, with its base at (0, 0). */
const hearth = () => {
  // Each stone is drawn at the right, between radius 176 and 234, and then turned about the centre
  // of the arch. Twelve stones at steps of 180 / 11 degrees put stone 0 at the right end and stone
  // 11 at the left end. The shade comes from the index, so it looks irregular but is the same on
  // each run: stones 0 to 4 get 0.3, 0.5, 0.7, 0.4 and 0.6.
  const stone = (i: number) =>
    turned(
      (-i * 180) / 11,
      path('M176 -25H234V25H176Q180 0 176 -25Z', { fill: lit('stone', 0.3 + ((i * 7) % 5) * 0.1), ...inked }),
    );
  const tongue = (x: number, size: number) => land.flame(x, 2, size);
  // Flames go from the outside in, so that the tallest, at the centre, covers its neighbours; the
  // coals then hide their feet. The piers are centred at 205 and 58 wide, so they span 176 to 234,
  // the same as the stones of the arch. Their top edge is at -160, where the arch begins at -162.
  // Change these numbers together.
  return [
    rect(-238, -176, 476, 180, 8, { fill: tones.stone.edge, opacity: 0.5 }),
    path('M-180 0V-160A180 180 0 0 1 180 -160V0Z', { fill: '#3a0d14', ...inked, strokeWidth: line.frame }),
    circle(0, -60, 210, { fill: glow('fire'), opacity: 0.9 }),
    ellipse(0, -10, 150, 60, { fill: glow('lamp') }),
    [tongue(-112, 1.5), tongue(108, 1.6), tongue(-58, 2.3), tongue(60, 2.2), tongue(0, 2.9)],
    land.range(13, (i) =>
      ellipse(-150 + i * 25, -4 - (i % 3) * 6, 20, 13, {
        fill: face(i % 2 ? 'coral' : 'fire'),
        ...inked,
        strokeWidth: 2,
      }),
    ),
    [-1, 1].map((side) =>
      land.range(3, (i) =>
        rect(side * 205 - 29, -56 - i * 52, 58, 50, 9, { fill: lit('stone', side < 0 ? 0.3 : 0.7), ...inked }),
      ),
    ),
    at(0, -162, land.range(12, stone)),
  ];
};

/** The anvil on its block, its face at y = 0, 300 wide. */
const anvil = () => [
  ellipse(10, 168, 170, 26, { fill: dusk, opacity: 0.5, filter: 'url(#blur-s)' }),
  path('M-104 92H104L118 164C60 182 -60 182 -118 164Z', { fill: face('wood'), ...inked, strokeWidth: line.frame }),
  path('M-112 122C-50 136 50 136 112 122M-114 146C-50 160 50 160 116 146', outline(tones.slate.edge, 9)),
  path('M-64 66H64L92 96H-92Z', { fill: tones.slate.deep, ...inked, strokeWidth: line.frame }),
  path('M-52 36H52C48 56 56 66 74 76H-74C-56 66 -48 56 -52 36Z', {
    fill: face('slate'),
    ...inked,
    strokeWidth: line.frame,
  }),
  path('M-176 -8H150V30C110 34 90 40 76 48H-70C-84 34 -140 34 -176 -8Z', {
    fill: face('slate'),
    ...inked,
    strokeWidth: line.frame,
  }),
  path('M-166 -2H144', outline(tones.slate.light, 6)),
  path('M40 48H76C90 40 110 34 150 30V0H96Z', { fill: tones.slate.edge, opacity: 0.35 }),
  ellipse(0, -4, 110, 9, { fill: glow('lamp') }),
];

/**
 * Each tool is turned inside its own shift, so it swings around the point at y = 10 on the board
 * and not around its own middle. The opposite angles keep the two from looking aligned.
 */
const rack = () => [
  rect(-10, 0, 126, 12, 5, { fill: face('wood'), ...inked }),
  at(0, 10, turned(6, centred(18, 44, 74, icon('flat-hammer', 74, 'slate')))),
  at(62, 10, turned(-6, centred(24, 44, 66, icon('horseshoe', 66, 'gold')))),
];

/** Bars of metal, laid crosswise. */
const ingots = () => {
  // The foot of a bar is at y = 0, 68 wide and 20 high. The steps in ingots rely on both: 68
  // sideways sets bars edge to edge, and 22 upwards leaves a little room for the outline.
  const bar = (x: number, y: number, tone: ToneName) =>
    at(
      x,
      y,
      land.solid('M-34 0L-26 -20H26L34 0Z', face(tone)),
      path('M-22 -15H20', outline(tones[tone].light, 3, { opacity: 0.8 })),
    );
  // Three bars, two, then one, from the bottom up. Each upper bar sits over the joint of the two
  // below it: -28 is the middle between -62 and 6.
  return [
    land.footShadow(90, 16),
    bar(-62, 0, 'gold'),
    bar(6, 0, 'gold'),
    bar(74, 0, 'slate'),
    bar(-28, -22, 'slate'),
    bar(40, -22, 'gold'),
    bar(6, -44, 'slate'),
  ];
};

/**
 * The dark veils follow the wall and the floor directly, before the things that stand there, so
 * the room is dimmed while hearth, tools and anvil keep their full colour. The ceiling is painted
 * late to cover whatever reaches up behind the head bar, and the sparks come last to float in
 * front of it all.
 */
const forge = () =>
  scene(
    WIDTH,
    HEIGHT,
    300,
    room.stones(WIDTH, FLOOR, 'wood', 62),
    rect(0, 0, WIDTH, FLOOR, 0, { fill: '#34131c', opacity: 0.46 }),
    circle(375, 340, 420, { fill: glow('lamp'), opacity: 0.42 }),
    at(375, FLOOR, zoom(0.92, hearth())),
    at(0, FLOOR, room.floor(WIDTH, HEIGHT - FLOOR, 'wood')),
    rect(0, FLOOR, WIDTH, HEIGHT - FLOOR, 0, { fill: '#34131c', opacity: 0.25 }),
    ellipse(375, FLOOR + 70, 400, 90, { fill: glow('lamp'), opacity: 0.55 }),
    at(16, 290, rack()),
    at(60, FLOOR + 40, zoom(1.9, land.barrel())),
    at(660, FLOOR + 46, land.footShadow(60, 10), mirrored(0, 0, -1, zoom(0.62, figure('emberling', 'wait', 0.3)))),
    at(130, 1150, zoom(1.1, ingots())),
    at(600, 1140, zoom(2.2, land.barrel())),
    at(676, 1160, zoom(2, land.barrel())),
    at(375, FLOOR + 12, anvil()),
    rect(0, 0, WIDTH, CEILING, 0, { fill: tones.wood.edge }),
    at(0, CEILING, room.beam(WIDTH)),
    at(126, CEILING + 40, room.hanging(64)),
    at(624, CEILING + 40, room.hanging(64)),
    sparks(34, 'fire', (random) => {
      // A full turn and a distance from 130 to 360 put the sparks in a ring, flattened to 0.7 in
      // height, which keeps the middle free for the equipment. With draws of 0.25 and 0.5 the
      // angle is 1.57 and the distance 245, so the spark lands near (375, 511). The radius of the
      // spark takes its number from the same sequence, so another draw here would move all later
      // sparks.
      const [angle, distance] = [random() * 6.28, 130 + random() * 230];
      return [375 + Math.cos(angle) * distance, 340 + Math.sin(angle) * distance * 0.7];
    }),
  );

/**
 * A JPEG has no transparency, so the wall and floor veils together have to cover the full stage,
 * as they do by meeting at FLOOR.
 */
export default [picture('unpack/equip/forge.jpg', forge)];
