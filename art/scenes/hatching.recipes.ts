// The hall at night, with an egg in the nest, centred at (375, 690).

import { glyph } from '../kit/icons.ts';
import { at, circle, face, glow, path, rect, scene, tones, turned, zoom } from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { sparks, sunbeam } from './light.ts';
import * as room from './rooms.ts';

/**
 * FLOOR is the upper edge of the floor in the night scene. Its wall runs 20 further down, so that
 * no gap can show at the seam. The cradle has its own size and heights and does not depend on
 * these.
 */
const [WIDTH, HEIGHT, FLOOR] = [750, 1334, 800];

/** The view through the round window: a full moon over the hills. */
const night = (r: number) => [
  rect(-r, -r, 2 * r, 2 * r, 0, { fill: face('dark') }),
  circle(-r * 0.46, r * 0.06, r * 0.9, { fill: glow('light'), opacity: 0.55 }),
  circle(-r * 0.46, r * 0.06, r * 0.28, { fill: tones.light.light }),
  path(`M${-r} ${r * 0.5}Q${-r * 0.4} ${r * 0.2} 0 ${r * 0.5}T${r} ${r * 0.4}V${r}H${-r}Z`, { fill: tones.dark.edge }),
];

/**
 * Takes the centre, size in pixels and angle of each heart. The glyph is treated as 512 units
 * square: at 64 px it is scaled by 0.125 and moved by -32 both ways. That puts its middle on the
 * origin before the turn, so a heart tilts in place.
 */
const hearts = (list: readonly (readonly [x: number, y: number, px: number, turn: number])[]) =>
  list.map(([x, y, px, turn]) =>
    at(
      x,
      y,
      turned(
        turn,
        at(-px / 2, -px / 2, zoom(px / 512, `<g fill="${tones.coral.light}" opacity="0.8">${glyph('hearts')}</g>`)),
      ),
    ),
  );

/**
 * Veils darken the wall and the floor, but the window is painted after the wall's veil and keeps
 * its bright moon. The glow and the rays share the centre (375, 690) with the egg; move them
 * together.
 */
const hatching = () =>
  scene(
    WIDTH,
    HEIGHT,
    500,
    room.boards(WIDTH, FLOOR + 20, 'dark', 75),
    rect(0, 0, WIDTH, FLOOR + 20, 0, { fill: tones.dark.edge, opacity: 0.62 }),
    at(WIDTH / 2, 356, room.roundWindow(186, night(186))),
    at(0, FLOOR, room.floor(WIDTH, HEIGHT - FLOOR, 'dark')),
    rect(0, FLOOR, WIDTH, HEIGHT - FLOOR, 0, { fill: tones.dark.edge, opacity: 0.45 }),
    at(0, 86, room.beam(WIDTH, 'dark')),
    at(90, 128, room.hanging(70, 1.6)),
    at(660, 128, room.hanging(110, 1.6)),
    circle(WIDTH / 2, 690, 520, { fill: glow('lamp'), opacity: 0.55 }),
    at(WIDTH / 2, 690, land.beams(18, 760, 34, [tones.lamp.light, tones.light.light], 0.13)),
    hearts([
      [150, 560, 54, -18],
      [600, 520, 64, 14],
      [92, 700, 34, 10],
      [664, 690, 40, -12],
      [226, 470, 30, 16],
    ]),
    sparks(46, 'lamp', (random) => [random() * WIDTH, 380 + random() * 700], 5),
  );

/** The next morning, around the pedestal of the new dragon. */
const cradle = (width: number, height: number) =>
  scene(
    width,
    height,
    400,
    room.boards(width, 380),
    rect(0, 0, width, 380, 0, { fill: tones.wood.edge, opacity: 0.3 }),
    at(width / 2, 190, room.roundWindow(132, room.sunnyValley(132))),
    at(0, 366, room.floor(width, height - 366)),
    at(width / 2, 110, sunbeam(420, 160)),
    at(20, 22, room.bunting(width / 2 - 150, 20, ['coral', 'gold', 'jade'])),
    at(width / 2 + 130, 22, room.bunting(width / 2 - 150, 20, ['jade', 'gold', 'coral'])),
    at(74, 468, land.basket('water', 'coral')),
    at(width - 74, 468, land.basket('jade', 'dark')),
    land.motes(18, width, height, 6),
  );

/**
 * The cradle needs a size, so it is wrapped in a function without arguments, like hatching itself.
 * At a width of 660 the two buntings span 20 to 200 and 460 to 640, which leaves the round window
 * between them free.
 */
export default [
  picture('unpack/mating/night.jpg', hatching),
  picture('unpack/mating/cradle.jpg', () => cradle(660, 500)),
];
