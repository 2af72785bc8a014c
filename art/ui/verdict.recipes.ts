// Parts of the animations for boss warnings and results of fights. The game assembles and animates them.
import { wings } from '../effects/elements/light.ts';
import { figure } from '../figures/stills.ts';
import {
  at,
  caption,
  circle,
  type Drawing,
  drawn,
  face,
  glow,
  icon,
  inked,
  mirrored,
  outline,
  path,
  type ToneName,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { range } from '../scenery/shapes.ts';
import { call, type Draw, sized } from './parts.ts';

/** A dragon in a picture, with its feet in the middle of the lower edge. */
const dragon = (
  who: string,
  motion: string,
  time: number,
  [width, height]: readonly [number, number],
  side = 1,
): Draw => sized(width, height, at(width / 2, height - 12, zoom(0.8, mirrored(0, 0, side, figure(who, motion, time)))));

/**
 * Width and height. The feet are at half the width and 12 above the lower edge, here (190, 258).
 */
const STANDING = [380, 270] as const;
/**
 * Wider and lower, for a dragon on the ground. Its feet are at (220, 218), so swapping the two
 * sizes also shifts the figure.
 */
const LYING = [440, 230] as const;

/** A ribbon behind large text. */
function cloth(tone: ToneName): Draw {
  // The shape is made for the right end, and a side of -1 flips it for the left. It starts 8
  // inside the end of the cloth at 215, which hides the joint, and reaches 259, just within the
  // half width of 265.
  const tail = (side: number): Drawing =>
    mirrored(side * 215, 0, side, path('M-8 -18H44L24 10L44 40H-8Z', { fill: tones[tone].deep, ...inked }));
  // The tails come first so that the cloth lies over their inner ends.
  return sized(
    530,
    90,
    at(
      265,
      42,
      tail(-1),
      tail(1),
      path('M-215 -36Q0 -26 215 -36V34Q0 46 -215 34Z', { fill: face(tone), ...inked }),
      path('M-207 -24Q0 -14 207 -24M-207 22Q0 34 207 22', outline(tones.gold.base, 4)),
    ),
  );
}

/** The band extends past both edges of the stage. */
function band(): string {
  // A slanted stripe, 36 wide with gaps of 34. Stripe 0 spans -36 to 16 and is cut by the left
  // edge, so the pattern seems to run on. It fills y = 4 to 22, inside the dark border of 26; the
  // second row is moved down by 150 and lands in the lower border, at 154 to 172.
  const stripe = (i: number) =>
    path(`M${i * 70 - 20} 4h36l-16 18h-36Z`, { fill: tones.gold.base, stroke: tones.gold.deep, strokeWidth: 1.5 });
  // sized returns a function, and the call at the end runs it. That makes band itself a Draw,
  // which the atlas can take without calling it.
  return sized(
    800,
    176,
    path('M0 0H800V176H0Z', { fill: tones.coral.edge, opacity: 0.94 }),
    path('M0 26H800V150H0Z', { fill: face('coral') }),
    range(13, stripe),
    at(0, 150, range(13, stripe)),
  )();
}

/**
 * The right-hand dragons get a side of -1, so each pair faces opposite ways. The losers use a
 * later moment of their motion, 1.1, together with the lying size.
 */
export default [
  atlas('res/atlas/verdict.atlas', {
    'won_left.png': dragon('emberling', 'attack', 0.5, STANDING),
    'won_right.png': dragon('puddlepip', 'attack', 0.5, STANDING, -1),
    'lost_left.png': dragon('emberling', 'die', 1.1, LYING),
    'lost_right.png': dragon('puddlepip', 'die', 1.1, LYING, -1),
    'wings.png': sized(520, 300, at(260, 230, wings(1.75, 1.3, 7))),
    'shield.png': sized(128, 128, at(2, 2, drawn('shield', 124))),
    'shield_broken.png': sized(120, 120, at(5, 5, icon('broken-shield', 110, 'slate'))),
    'cloth_won.png': cloth('jade'),
    'cloth_lost.png': cloth('slate'),
    'words_won.png': call('挑战胜利', 92),
    'words_lost.png': call('挑战失败', 92, 'stone'),
    'spark.png': sized(
      32,
      32,
      circle(16, 16, 16, { fill: glow('lamp') }),
      path('M16 3L19 13L29 16L19 19L16 29L13 19L3 16L13 13Z', { fill: tones.lamp.light }),
    ),
    'boss_band.png': band,
    'boss_head.png': sized(
      184,
      184,
      circle(92, 92, 90, { fill: glow('fire') }),
      at(32, 32, icon('spiked-dragon-head', 120, 'cream')),
    ),
    'boss_words.png': sized(470, 116, caption('BOSS来袭', { x: 235, y: 56, px: 84 })),
  }),
];
