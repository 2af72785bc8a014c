// The dragon market: a different background for each of its two tabs. The dragon's feet are at (375, 462), between the
// two halves of a broken shell.
import { drawEgg } from '../figures/eggs.ts';
import {
  at,
  backdrop,
  circle,
  clipped,
  document,
  ellipse,
  face,
  glow,
  ink,
  inked,
  outline,
  rect,
  scene,
  type ToneName,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { crystals, disc, shellBack, shellFront, specks, walls } from './cavern.ts';
import * as room from './rooms.ts';

/**
 * The size of both tab backgrounds. The positions in cave and clearing are mostly fixed numbers
 * around x = 375, so a new width would not move them along.
 */
const [WIDTH, HEIGHT] = [750, 580];

/** A bright crystal cave for rare dragons. */
const cave = () =>
  scene(
    WIDTH,
    HEIGHT,
    300,
    rect(0, 0, WIDTH, HEIGHT, 0, { fill: '#4a3590' }),
    circle(375, 300, 560, { fill: glow('dark'), opacity: 0.9 }),
    at(375, 310, land.beams(18, 760, 54, [tones.light.light, tones.dark.light, tones.coral.light], 0.24)),
    circle(375, 310, 330, { fill: glow('lamp'), opacity: 0.9 }),
    at(0, -90, walls),
    ellipse(375, 760, 620, 300, { fill: '#2c1c58' }),
    at(54, 494, zoom(1.5, crystals('dark'))),
    at(700, 498, zoom(1.6, crystals('water'))),
    at(132, 520, zoom(0.85, crystals('coral'))),
    at(626, 522, zoom(0.8, crystals('gold'))),
    at(375, 478, zoom(0.98, disc)),
    specks(40, 540),
  );

/** A clearing before the wood, in the morning. */
const clearing = () =>
  scene(
    WIDTH,
    HEIGHT,
    300,
    land.sky(WIDTH, 420),
    circle(375, 300, 360, { fill: glow('lamp'), opacity: 0.95 }),
    at(375, 300, land.beams(16, 620, 44, ['#fff6cf'], 0.3)),
    land.cloud(130, 150, 0.9, 4),
    land.cloud(640, 180, 0.8, 7),
    land.forest(
      [
        [-20, 360],
        [180, 332],
        [375, 350],
        [560, 330],
        [770, 356],
      ],
      40,
      ['leaf', 'moss', 'jade'],
      5,
    ),
    land.hill(
      [
        [-20, 390],
        [240, 372],
        [520, 376],
        [770, 392],
      ],
      260,
      'meadow',
      3,
    ),
    at(64, 436, zoom(1.15, land.tree('leaf', 3))),
    at(690, 440, zoom(1.1, land.tree('ginkgo', 4))),
    at(166, 460, zoom(0.9, land.bush('moss', 2))),
    at(600, 466, zoom(0.8, land.bush('leaf', 5))),
    at(40, 470, land.flowers(26, 660, 70, 5)),
    ellipse(375, 484, 224, 40, { fill: tones.meadow.edge, opacity: 0.35 }),
    at(375, 470, room.straw(200)),
    land.motes(24, WIDTH, 470, 3),
  );

/** The half behind or in front of the dragon. */
const shellPart = (tone: ToneName, spots: ToneName, part: 'back' | 'front') => () =>
  document(320, 150, at(160, 132, part === 'back' ? shellBack(tone) : shellFront(tone, spots)));

/** The counter below the scene: a golden edge, plain cloth for the offers, and the hunters' finds at the bottom. */
const counter = () => {
  // Taller than the tab scenes, with the same width. The backdrop is 1334 high and shifted up by
  // 260, so it still ends well below the 790 used here.
  const [width, height] = [WIDTH, 790];
  // Two eggs for each step: a large one in front and a smaller one 16 higher, halfway between the
  // front ones. The second list is the first one moved by two places, so the rear egg differs from
  // both front eggs beside it: the dark one at x = 0 stands beside fire, and the land one at 125
  // between fire and water.
  const stock = (['fire', 'water', 'wind', 'light', 'dark', 'land'] as const).flatMap((element, i) => [
    { element, x: 62 + i * 125, y: 632, size: 0.62 },
    {
      element: (['dark', 'land', 'fire', 'water', 'wind', 'light'] as const)[i] ?? element,
      x: i * 125,
      y: 616,
      size: 0.54,
    },
  ]);
  // Sorting by y paints the rear eggs at 616 before the front ones at 632, so the front row
  // overlaps. The shading and the wooden ledge come afterwards and hide their feet. The gradient
  // named fade is put in by the replace at the end, which acts on the first opening defs tag of
  // the finished text; if the output of scene no longer held that tag, the text would pass through
  // unchanged and the shading would have no gradient.
  return scene(
    width,
    height,
    100,
    at(0, -260, backdrop(width, 1334)),
    ellipse(375, 150, 460, 260, { fill: glow('teal'), opacity: 0.4 }),
    rect(-40, 0, width + 80, 34, 0, { fill: '#08222e', opacity: 0.55, filter: 'url(#blur-m)' }),
    rect(-6, 2, width + 12, 15, 0, { fill: tones.gold.base, ...thin }),
    rect(0, 4.5, width, 3, 0, { fill: tones.gold.light }),
    stock.sort((a, b) => a.y - b.y).map(({ element, x, y, size }) => at(x, y, zoom(size, drawEgg(element, 0)))),
    rect(-20, 530, width + 40, 100, 0, { fill: 'url(#fade)' }),
    rect(-6, 630, width + 12, 200, 0, { fill: face('wood'), ...inked }),
    rect(0, 634, width, 4, 0, { fill: tones.wood.light, opacity: 0.8 }),
  ).replace(
    '<defs>',
    `<defs><linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#123f4d" stop-opacity="0"/><stop offset="1" stop-color="#0b2f3d" stop-opacity="0.5"/></linearGradient>`,
  );
};

/** The guarantee, 326 × 250: a glowing egg, with room for text at the left. */
const promised = (element: 'light' | 'land', quality: number, sky: ToneName, light: ToneName) => () => {
  // The egg and its light are gathered around x = 236, right of the middle at 163, which is what
  // keeps the left side open for the text.
  const [width, height] = [326, 250];
  // The first rectangle is the clip shape: rays of 330 and a glow of 260 would otherwise run past
  // the round corners. The two outlines are painted outside the clipped group so that it cannot
  // trim them. The twinkles are spread by remainders: number 3 is at x = 150 + 219 % 170 = 199 and
  // y = 26 + 291 % 170 = 147.
  return scene(
    width,
    height,
    200,
    clipped(
      rect(0, 0, width, height, 14),
      rect(0, 0, width, height, 0, { fill: tones[sky].deep }),
      circle(236, 130, 260, { fill: glow(sky), opacity: 0.75 }),
      at(236, 130, land.beams(16, 330, 34, [tones[light].light, '#fff'], 0.22)),
      circle(236, 136, 110, { fill: glow(light), opacity: 0.9 }),
      ellipse(236, 222, 92, 22, { fill: tones[sky].edge, opacity: 0.55 }),
      at(244, 200, zoom(0.86, drawEgg(element, quality))),
      land.range(9, (i) => land.twinkle(150 + ((i * 73) % 170), 26 + ((i * 97) % 170), 4 + (i % 3) * 3)),
    ),
    rect(1, 1, width - 2, height - 2, 14, outline(ink, 2.5)),
    rect(3.5, 3.5, width - 7, height - 7, 11, outline('#fff', 2, { opacity: 0.35 })),
  );
};

/**
 * In the shell names 0 is the back half and 1 the front half, two pictures so that the dragon can
 * stand between them. The tone for the spots has no effect on the back half. The shells and the
 * cards with round corners leave part of their canvas unpainted and are PNG, while the scenes that
 * fill theirs are JPEG.
 */
export default [
  picture('unpack/gacha/elite.jpg', cave),
  picture('unpack/gacha/normal.jpg', clearing),
  picture('unpack/gacha/counter.jpg', counter),
  picture('unpack/gacha/shell_elite_0.png', shellPart('gold', 'coral', 'back')),
  picture('unpack/gacha/shell_elite_1.png', shellPart('gold', 'coral', 'front')),
  picture('unpack/gacha/shell_normal_0.png', shellPart('cream', 'jade', 'back')),
  picture('unpack/gacha/shell_normal_1.png', shellPart('cream', 'jade', 'front')),
  picture('unpack/gacha/promise_elite.png', promised('light', 5, 'dark', 'lamp')),
  picture('unpack/gacha/promise_normal.png', promised('land', 3, 'jade', 'q3')),
];
