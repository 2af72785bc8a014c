/*
 * Describes the victory and defeat pictures as lists of parts, each with its resting place, the
 * values it starts from, and its timing. Shield, wings and sparks wait for their delays, while the
 * halves, cloth and words have none.
 */
import type { Part } from '../../ui/roles';

/** Hidden until its entrance. */
const hidden = { scaleX: 0, scaleY: 0 };

const cloth = (skin: string): Part => ({ skin, y: 10, from: { scaleX: 0.4 }, ms: 200, ease: 'expoOut' });

/** Large text that drops in. */
const words = (skin: string): Part => ({ skin, y: 10, from: { scaleX: 2, scaleY: 2, alpha: 0 }, ms: 160 });

/** Sparks behind the shield. */
const sparks = Array.from({ length: 10 }, (_, i): Part => {
  // Ten steps of a fifth of pi close the circle, and the reach cycles through 190, 220 and 250.
  // For i = 0 the angle is 0.3 and the reach 190, so the spark ends near x 254, y -44.
  const [angle, reach] = [(i * Math.PI) / 5 + 0.3, 190 + 30 * (i % 3)];
  // Sparks end at scale 0, so they vanish as they arrive.
  return {
    ...{ skin: 'verdict/spark.png', x: Math.cos(angle) * reach * 1.4, y: Math.sin(angle) * reach - 100 },
    ...{ scaleX: 0, scaleY: 0, from: { x: 0, y: -100, scaleX: 2, scaleY: 2 }, delay: 340, ms: 700, ease: 'expoOut' },
  };
});

/** The victory picture. */
export const victory: readonly Part[] = [
  { skin: 'verdict/wings.png', y: -84, anchorY: 0.76, from: hidden, delay: 200, ms: 320, ease: 'backOut' },
  { skin: 'verdict/won_left.png', x: -186, y: 24, anchorY: 1, from: { x: -420, alpha: 0 }, ms: 380, ease: 'backOut' },
  { skin: 'verdict/won_right.png', x: 186, y: 24, anchorY: 1, from: { x: 420, alpha: 0 }, ms: 380, ease: 'backOut' },
  { skin: 'verdict/shield.png', y: -112, from: hidden, delay: 300, ms: 260, ease: 'backOut' },
  ...sparks,
  cloth('verdict/cloth_won.png'),
  words('verdict/words_won.png'),
];

/** The defeat picture. */
export const defeat: readonly Part[] = [
  { skin: 'verdict/lost_left.png', x: -160, y: 24, anchorY: 1, from: { y: -40, alpha: 0 }, ms: 420, ease: 'bounceOut' },
  { skin: 'verdict/lost_right.png', x: 160, y: 24, anchorY: 1, from: { y: -40, alpha: 0 }, ms: 420, ease: 'bounceOut' },
  {
    ...{ skin: 'verdict/shield_broken.png', y: -70, rotation: 14, from: { y: -220, rotation: -20, alpha: 0 } },
    ...{ delay: 160, ms: 520, ease: 'bounceOut' },
  },
  cloth('verdict/cloth_lost.png'),
  words('verdict/words_lost.png'),
];
