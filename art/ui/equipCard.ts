// The card of a piece of equipment: a showcase for its picture, and a seal for locked pieces.
import {
  at,
  caption,
  circle,
  diamond,
  ellipse,
  face,
  glow,
  inked,
  outline,
  path,
  rect,
  thin,
  tones,
  turned,
} from '../kit/index.ts';
import * as land from '../scenery/index.ts';
import { padlock } from './marks.ts';
import { type Draw, medal, sized } from './parts.ts';

const [WIDTH, HEIGHT] = [562, 186];

/** The piece is on the cushion, centred at (92, 84), with name and text at the right. */
const showcase: Draw = sized(
  WIDTH,
  HEIGHT,
  rect(0, 0, WIDTH, HEIGHT, 18, { fill: tones.dark.edge, ...inked }),
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) =>
    path(
      `M${8 + i * 62} 4H${44 + i * 62}Q${30 + i * 62} 90 ${40 + i * 62} 182H${4 + i * 62}Q${18 + i * 62} 90 ${8 + i * 62} 4Z`,
      {
        fill: tones.dark.deep,
        opacity: 0.42,
      },
    ),
  ),
  at(92, 86, land.beams(14, 96, 9, [tones.lamp.light], 0.2)),
  circle(92, 86, 88, { fill: glow('lamp'), opacity: 0.75 }),
  path('M24 128C20 110 164 110 160 128C170 140 166 160 156 166C120 172 64 172 28 166C18 160 14 140 24 128Z', {
    fill: face('coral'),
    ...inked,
  }),
  path('M34 130C60 122 124 122 150 130', outline(tones.coral.light, 4, { opacity: 0.7 })),
  [26, 158].map((x) => circle(x, 166, 7, { fill: face('gold'), ...thin })),
  ellipse(92, 134, 48, 9, { fill: tones.coral.edge, opacity: 0.6 }),
  rect(4, 4, WIDTH - 8, HEIGHT - 8, 15, outline(tones.gold.base, 3)),
);

/** The seal at the corner of a locked piece. */
const sealed: Draw = sized(
  112,
  44,
  at(
    56,
    22,
    turned(
      -4,
      rect(-50, -16, 100, 32, 9, { fill: face('coral'), ...inked }),
      caption('已锁定', { x: 0, y: 0, px: 22, tone: 'cream' }),
    ),
  ),
);

/** The bullet before each extra attribute. */
const dot: Draw = sized(20, 22, diamond(10, 11, 8, { fill: face('jade'), ...thin }), circle(8, 8, 2, { fill: '#fff' }));

/** Frames of the atlas of equipment details. Frame 0 of the lock is open. */
export const equipCard = {
  'showcase.png': showcase,
  'img_locked.png': sealed,
  'dot.png': dot,
  'clip_lock.png': sized(
    60,
    128,
    [true, false].map((open, i) =>
      at(
        30,
        30 + i * 64,
        medal(54, open ? 'teal' : 'coral', (px) => padlock(px, open)),
      ),
    ),
  ),
} satisfies Record<string, Draw>;
