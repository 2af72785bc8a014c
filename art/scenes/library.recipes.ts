// The dragon library: bookshelves, a window, and a stand for the selected dragon.
import {
  at,
  circle,
  ellipse,
  face,
  glow,
  ink,
  inked,
  lit,
  outline,
  path,
  rect,
  scene,
  type ToneName,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { sunbeam } from './light.ts';
import { hanging, roundWindow, sunnyValley } from './rooms.ts';

/**
 * Each tone is equally likely. The length is part of the pick, so adding a tone changes the
 * colours on all shelves.
 */
const bindings: readonly ToneName[] = ['coral', 'jade', 'teal', 'dark', 'water', 'gold', 'moss', 'wood'];

/** A board with books on it; here and there a gap, an egg or a book that leans. */
const shelf = (y: number, width: number, seed: number) => {
  // One seed gives the same shelf on each run. Draws are taken in a fixed order, so one more call
  // would change all the books after it.
  const random = land.chance(seed);
  const books: string[] = [];
  for (let x = 8; x < width - 26; ) {
    const [w, h] = [14 + random() * 16, 46 + random() * 24];
    const tone = bindings[Math.floor(random() * bindings.length)] ?? 'coral';
    const egg = random() < 0.07;
    if (egg) books.push(at(x + 22, y - 22, zoom(0.8, land.spottedEgg(tone, 'cream'))));
    else {
      // Books stand on y and grow upwards. At less than 70 high they stay below the 84 of the back
      // wall, and at 14 or wider the gold bands keep a positive width.
      books.push(
        rect(x, y - h, w, h, 3, { fill: lit(tone, 0.62 + 0.2 * random()), stroke: ink, strokeWidth: 2 }),
        rect(x + 3, y - h + 9, w - 6, 5, 1, { fill: tones.gold.base, opacity: 0.85 }),
        rect(x + 3, y - 15, w - 6, 3, 1, { fill: tones.gold.base, opacity: 0.6 }),
      );
    }
    // An egg takes 46; a book takes its width plus 1, or plus 18 for an occasional gap. A book 20
    // wide moves x by 21 or 38.
    x += egg ? 46 : w + (random() < 0.08 ? 18 : 1);
  }
  // The board is painted after the books and covers their lower outline.
  return [
    rect(0, y - 84, width, 84, 0, { fill: tones.wood.edge }),
    books,
    rect(-6, y, width + 12, 15, 3, { fill: face('wood'), ...inked }),
  ];
};

/**
 * Shelves repeat every 100, just enough for the 84 of back wall and the 15 of board. The veil
 * darkens them before the window is painted, which therefore stays bright. The stand then hides
 * whatever shelves and posts reach below 432.
 */
const library = () =>
  scene(
    750,
    1334,
    300,
    rect(0, 0, 750, 1334, 0, { fill: lit('wood', 0.95) }),
    land.range(6, (i) => shelf(92 + i * 100, 750, i + 11)),
    [0, 246, 500, 736].map((x) => [
      rect(x - 8, 0, 22, 620, 2, { fill: face('wood'), ...thin }),
      path(`M${x - 2} 0V620`, outline(tones.wood.light, 3, { opacity: 0.5 })),
    ]),
    rect(0, 0, 750, 620, 0, { fill: '#2b1420', opacity: 0.34 }),
    at(212, 236, roundWindow(136, sunnyValley(136))),
    at(212, 236, sunbeam(420, 110, 0.26)),
    circle(212, 300, 300, { fill: glow('lamp'), opacity: 0.4 }),
    at(472, -10, hanging(40, 1.4)),
    at(708, -10, hanging(90, 1.3)),
    // the stand
    rect(0, 432, 750, 902, 0, { fill: face('wood') }),
    path('M0 432H750', outline(ink, 5)),
    path('M0 440H750', outline(tones.wood.light, 4, { opacity: 0.6 })),
    ellipse(212, 436, 170, 38, { fill: '#2b1420', opacity: 0.4 }),
    ellipse(212, 426, 164, 36, { fill: tones.gold.edge, ...inked }),
    ellipse(212, 414, 164, 36, { fill: face('gold'), ...inked }),
    ellipse(212, 413, 140, 27, { fill: face('jade'), ...thin }),
    ellipse(212, 412, 112, 19, outline(tones.jade.light, 3.5)),
    land.motes(12, 750, 420, 6),
  );

export default [picture('unpack/handbook/library.jpg', library)];
