// The hall of the dragon house, where pairs meet, and the corner with the nest.
import { drawEgg, type EggElement } from '../figures/eggs.ts';
import { at, circle, ellipse, glow, mirrored, rect, scene, tones, zoom } from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { sunbeam } from './light.ts';
import * as room from './rooms.ts';

const eggs = (...list: [element: EggElement, quality: number][]) =>
  list.map(([element, quality], i) => at(28 + i * 44, 0, zoom(0.34, drawEgg(element, quality))));

const sides = (width: number, draw: (side: number) => string) => [draw(1), mirrored(width, 0, -1, draw(-1))];

/** The background of the two dragons. Their plates cover everything below y = 350. */
const hall = (width: number, height: number) =>
  scene(
    width,
    height,
    300,
    room.boards(width, 330),
    rect(0, 0, width, 330, 0, { fill: tones.wood.edge, opacity: 0.34 }),
    at(width / 2, 160, room.roundWindow(92, room.sunnyValley(92))),
    sides(width, (side) =>
      at(
        8,
        120,
        room.shelf(
          150,
          side > 0 ? eggs(['fire', 2], ['water', 1], ['wind', 2]) : eggs(['dark', 2], ['light', 1], ['land', 2]),
        ),
      ),
    ),
    at(0, 318, room.floor(width, height - 318)),
    at(width / 2, 100, sunbeam(330, 120)),
    ellipse(width / 2, 360, 330, 70, { fill: glow('lamp'), opacity: 0.55 }),
    room.beam(width),
    at(20, 40, room.bunting(width / 2 - 130, 16, ['coral', 'gold', 'jade'])),
    at(width / 2 + 110, 40, room.bunting(width / 2 - 130, 16, ['jade', 'gold', 'coral'])),
    land.motes(14, width, 300, 4),
  );

/** The house from outside, around the opening to the hall: a roof of scales over dark boards. */
const house = () =>
  scene(
    750,
    960,
    200,
    room.boards(750, 960),
    rect(0, 0, 750, 960, 0, { fill: tones.wood.edge, opacity: 0.45 }),
    at(0, 226, room.beam(750)),
    land.shingles(
      land.wall([-20, 60], [770, 60], [770, 236], [-20, 236]),
      5,
      13,
      'jade',
      (u, v) => 0.62 + 0.2 * u + 0.16 * v,
    ),
    rect(0, 60, 750, 80, 0, { fill: tones.jade.edge, opacity: 0.35, filter: 'url(#blur-m)' }),
  );

/** The nest for the offspring. The parent is left of it, with the feet at (170, 262). */
const nook = (width: number, height: number) =>
  scene(
    width,
    height,
    300,
    room.boards(width, 216),
    rect(0, 0, width, 216, 0, { fill: tones.wood.edge, opacity: 0.34 }),
    at(width * 0.47, 92, room.roundWindow(62, room.sunnyValley(62))),
    at(0, 212, room.floor(width, height - 212)),
    at(width * 0.47, 50, sunbeam(260, 110, 0.25)),
    circle(width * 0.74, 150, 190, { fill: glow('lamp'), opacity: 0.9 }),
    at(width * 0.74, 150, land.beams(14, 420, 30, [tones.lamp.light], 0.16)),
    at(width * 0.74, 236, room.straw(104, at(0, 14, zoom(1.25, drawEgg('light', 3))))),
    ellipse(170, 262, 100, 18, { fill: tones.wood.edge, opacity: 0.5, filter: 'url(#blur-s)' }),
    land.motes(14, width, height, 9),
  );

export default [
  picture('unpack/mating/house.jpg', house),
  picture('unpack/mating/hall.jpg', () => hall(665, 800)),
  picture('unpack/mating/nook.jpg', () => nook(640, 290)),
];
