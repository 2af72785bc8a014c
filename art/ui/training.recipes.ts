// Slots of the training ground: empty, occupied, locked.
import {
  at,
  circle,
  ellipse,
  face,
  glow,
  icon,
  inked,
  outline,
  path,
  rect,
  type ToneName,
  thin,
  tones,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { range } from '../scenery/shapes.ts';
import { padlock, star } from './marks.ts';
import { type Draw, medal, sized } from './parts.ts';

/** A stone disc with a golden plus for an empty slot, centred at (115, 134). */
const platform = sized(
  230,
  188,
  ellipse(115, 146, 108, 36, { fill: tones.stone.edge, ...inked }),
  ellipse(115, 134, 108, 36, { fill: face('stone'), ...inked }),
  ellipse(115, 133, 86, 26, outline(tones.jade.base, 6)),
  ellipse(115, 133, 62, 18, { fill: face('cream'), opacity: 0.8 }),
  circle(115, 58, 58, { fill: glow('lamp'), opacity: 0.8 }),
  circle(115, 63, 40, { fill: tones.gold.edge, ...inked }),
  circle(115, 57, 40, { fill: face('gold'), ...inked }),
  circle(115, 57, 31, { fill: face('jade'), ...thin }),
  path('M115 41V73M99 57H131', outline(tones.jade.edge, 15)),
  path('M115 41V73M99 57H131', outline('#fffdf0', 8)),
);

/** Covers the plus of a locked slot. */
const lock = sized(
  100,
  106,
  circle(50, 55, 47, { fill: tones.slate.edge, ...inked }),
  circle(50, 49, 47, { fill: face('slate'), ...inked }),
  circle(50, 49, 38, outline(tones.slate.light, 3, { opacity: 0.7 })),
  at(17, 12, padlock(66)),
);

/** The board for time and gains, 332 × 114. */
const sign = sized(
  332,
  114,
  [30, 302].map((x) => rect(x - 7, 0, 14, 24, 3, { fill: face('wood'), ...thin })),
  rect(4, 16, 324, 92, 18, { fill: tones.wood.edge, ...inked }),
  rect(4, 10, 324, 92, 18, { fill: face('wood'), ...inked }),
  rect(8, 14, 316, 84, 14, outline(tones.wood.light, 2.5, { opacity: 0.7 })),
  rect(13, 18, 166, 76, 11, { fill: '#3a2118', opacity: 0.82 }),
);

/**
 * The stars are spread evenly about x = 70, in steps of 34: one stands at 70, two at 53 and 87,
 * three at 36, 70 and 104. Five would have their outer centres at 2 and 138, too close to the
 * edges of the 140 wide picture. They come after the medal and so lie over its lower part. The
 * medal passes the icon its size through the callback.
 */
const emblem = (tone: ToneName, stars: number): Draw =>
  sized(
    140,
    150,
    at(
      70,
      66,
      medal(120, tone, (px) => icon('dragon-spiral', px, 'gold')),
    ),
    range(stars, (i) => at(70 + (i - (stars - 1) / 2) * 34, 124, star(17))),
  );

/**
 * The keys are the names of the frames within each atlas. The lock and the platform are separate
 * pictures whose measures depend on each other: the lock's disc has a radius of 47 around (50,
 * 49), the plus on the platform one of 40 around (115, 57). The centres meet when the lock is
 * placed 65 to the right and 8 down, and it then covers the plus with 7 to spare.
 */
export default [
  atlas('res/atlas/training.atlas', {
    'img_lock.png': lock,
    'img_platform.png': platform,
    'sign.png': sign,
  }),
  atlas('res/atlas/training/trainingInfo.atlas', {
    'icon_xlc_cjpy.png': emblem('jade', 1),
    'icon_xlc_hjpy.png': emblem('coral', 2),
    'icon_xlc_zjpy.png': emblem('dark', 3),
  }),
  atlas('res/atlas/training/trainingSelect.atlas', {}),
];
