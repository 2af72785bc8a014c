// The bag: a big satchel on a shelf in the travellers' tent. Items lie on its dark lining.

import { figure } from '../figures/stills.ts';
import {
  at,
  circle,
  clipped,
  document,
  dusk,
  face,
  glow,
  glyph,
  group,
  inked,
  line,
  mirrored,
  outline,
  path,
  rect,
  scene,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import * as room from './rooms.ts';

/** Only its upper part is visible beside the satchel. */
const tent = () =>
  scene(
    750,
    1334,
    200,
    room.boards(750, 1334, 'teal', 107),
    rect(0, 0, 750, 1334, 0, { fill: tones.teal.edge, opacity: 0.34 }),
    at(0, 84, room.beam(750)),
    at(478, 126, room.hanging(2, 1.1)),
    land.motes(12, 750, 260, 5),
  );

const stitches = (x: number, y: number, width: number, height: number, r: number) =>
  rect(x, y, width, height, r, outline(tones.gold.light, 3, { strokeDasharray: '13 9', opacity: 0.65 }));

/** 704 wide; the lining begins 40 inside. A small dragon looks over the edge. */
const satchel = (width = 704, height = 1086) => {
  // The bag starts this far down and leaves the strip above it free for the dragon's head.
  const top = 116;
  // Two sets of diagonals, 62 apart, cross at right angles. Their starts and their length of 900
  // are fixed and don't follow `width` or `height`. They run beyond the lining on purpose and rely
  // on the clip below.
  const quilt = land.range(26, (i) => `M${-500 + i * 62} ${top}l900 900M${-200 + i * 62} ${top}l-900 900`).join('');
  // The box of the lining, shared by its fill, its clip, the shadow along its upper left edge and
  // the gold rim, so these move together. With the default size it is 628 by 838 at (38, 150) and
  // ends at y = 988, 98 above the lower edge of the picture.
  const [x, y, w, h] = [38, top + 34, width - 76, height - top - 132];
  // The dragon is painted first, and the leather then covers all of it below the edge of the bag.
  // The lining is filled once outside the clip, so that its border isn't cut in half. The emblem
  // has its own clip within the first, which trims the dragon's head to a circle of 108. The rim
  // and the rivets follow outside the clip and stay whole.
  return scene(
    width,
    height,
    900,
    at(width - 92, 178, mirrored(0, 0, -1, zoom(0.52, figure('leafling', 'wait', 0.2)))),
    rect(4, top + 12, width - 8, height - top - 18, 52, { fill: dusk, opacity: 0.35 }),
    rect(4, top + 8, width - 8, height - top - 20, 50, { fill: tones.earth.edge, ...inked, strokeWidth: line.frame }),
    rect(4, top, width - 8, height - top - 22, 50, { fill: face('wood'), ...inked, strokeWidth: line.frame }),
    rect(9, top + 5, width - 18, height - top - 32, 45, outline(tones.wood.light, 3, { opacity: 0.8 })),
    stitches(20, top + 16, width - 40, height - top - 54, 36),
    rect(x, y, w, h, 26, { fill: tones.teal.edge, ...inked, strokeWidth: line.frame }),
    clipped(
      rect(x, y, w, h, 26),
      circle(width / 2, y + 120, 460, { fill: glow('teal'), opacity: 0.32 }),
      path(quilt, outline('#5fb0ad', 2, { strokeDasharray: '8 8', opacity: 0.16 })),
      at(
        width / 2,
        y + h - 196,
        circle(0, 0, 124, outline(tones.gold.base, 3, { strokeDasharray: '12 8', opacity: 0.3 })),
        circle(0, 0, 110, outline(tones.gold.base, 3, { opacity: 0.22 })),
        clipped(
          circle(0, 0, 108),
          group({ fill: tones.gold.base, opacity: 0.16 }, at(-92, -78, zoom(190 / 512, glyph('dragon-head')))),
        ),
      ),
      path(
        `M${x + 5} ${y + h}V${y + 30}Q${x + 5} ${y + 5} ${x + 30} ${y + 5}H${x + w}`,
        outline('#000', 12, { opacity: 0.3 }),
      ),
    ),
    rect(x + 5, y + 5, w - 10, h - 10, 22, outline(tones.gold.base, 2.5, { opacity: 0.85 })),
    [
      [26, top + 22],
      [width - 26, top + 22],
      [26, height - 48],
      [width - 26, height - 48],
    ].map(([cx = 0, cy = 0]) => [
      circle(cx, cy, 9, { fill: face('gold'), ...thin }),
      circle(cx - 2, cy - 3, 2.5, { fill: '#fff', opacity: 0.8 }),
    ]),
  );
};

/** A luggage label for the remaining capacity. */
const tag = () =>
  document(
    300,
    66,
    path('M2 33C-6 12 24 4 40 26', outline(tones.sand.base, 4)),
    path('M34 10H284Q294 10 294 20V50Q294 60 284 60H34L16 35Z', { fill: tones.parchment.edge, ...inked }),
    path('M34 6H284Q294 6 294 16V46Q294 56 284 56H34L16 31Z', { fill: face('parchment'), ...inked }),
    circle(38, 31, 6, { fill: tones.earth.edge, ...thin }),
  );

/**
 * The tent fills its whole picture and can be a JPEG. The satchel leaves its corners and the strip
 * beside the dragon empty, which needs the transparency of a PNG. Its arrow function passes no
 * arguments on, so the default width and height apply whatever the caller hands over.
 */
export default [
  picture('unpack/bag/tent.jpg', tent),
  picture('unpack/bag/satchel.png', () => satchel()),
  picture('unpack/bag/tag.png', tag, { scale: 1 }),
];
