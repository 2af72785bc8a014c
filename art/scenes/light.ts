// Lights in scenes: sparks in the air, crystals, a ray of sun.
import {
  at,
  circle,
  type Drawing,
  face,
  glow,
  outline,
  path,
  type ToneName,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { chance, type Point, type Random, range } from '../scenery/shapes.ts';
import { solid } from '../scenery/things.ts';

/** Sparks of light at the positions given by `place`. */
export const sparks = (count: number, tone: ToneName, place: (random: Random) => Point, seed = 3): Drawing => {
  const random = chance(seed);
  return range(count, () =>
    at(
      ...place(random),
      circle(0, 0, 10, { fill: glow(tone), opacity: 0.8 }),
      circle(0, 0, 1.6 + 1.6 * random(), { fill: tones.lamp.light }),
    ),
  );
};

const crystal = (tone: ToneName, x: number, angle: number, size: number) =>
  at(
    x,
    0,
    turned(
      angle,
      zoom(
        size,
        solid('M-15 4L-19 -66L0 -100L19 -66L15 4Z', face(tone)),
        path('M0 -100L4 4H15L19 -66Z', { fill: tones[tone].edge, opacity: 0.35 }),
        path('M-11 -62L-8 -20', outline('#fff', 4, { opacity: 0.75 })),
      ),
    ),
  );

/** Three crystals that grow from the ground, 115 high. The small one at the right may have another tone. */
export const crystals = (tone: ToneName, other = tone): Drawing => [
  circle(0, -44, 90, { fill: glow(tone), opacity: 0.4 }),
  crystal(tone, -22, -18, 0.8),
  crystal(other, 26, 20, 0.72),
  crystal(tone, 2, 0, 1.15),
];

/** A broad ray of sun from (0, 0) to the lower right. */
export const sunbeam = (length: number, width: number, opacity = 0.22): string => {
  const [near, far] = [`M${-width * 0.2} 0L${width * 0.2} ${-width * 0.16}`, `L${length + width} ${length * 0.9}`];
  return path(`${near}${far}L${length * 0.5 - width} ${length * 1.1}Z`, {
    fill: tones.lamp.light,
    opacity,
    filter: 'url(#blur-m)',
  });
};
