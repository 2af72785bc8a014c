// The background for learning skills: a starry cloth with a magic circle, on which cards are placed.
import {
  at,
  circle,
  diamond,
  dusk,
  ellipse,
  face,
  glow,
  outline,
  path,
  rect,
  scene,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { crystals, sparks } from './light.ts';

/**
 * The cloth and the centre of the circle follow from these, but the candles have fixed places: 626
 * is 660 - 34.
 */
const [WIDTH, HEIGHT] = [660, 600];

const ring = (r: number, width: number) => circle(0, 0, r, outline(tones.gold.base, width, { opacity: 0.55 }));

/** Two triangles in three rings. */
const magicCircle = () => {
  // Corners lie 120 degrees apart at radius 206, the same as the inner ring, so the tips touch it.
  // With turn 30 the first corner is "178.4 103.0" and the last is at the top; turn 90 gives the
  // triangle that points down.
  const star = (turn: number) => {
    const tip = (i: number) => {
      const a = ((i * 120 + turn) * Math.PI) / 180;
      return `${(Math.cos(a) * 206).toFixed(1)} ${(Math.sin(a) * 206).toFixed(1)}`;
    };
    return `M${[0, 1, 2].map(tip).join('L')}Z`;
  };
  // Each star is a closed path that starts with its own M, so the two strings can be joined into
  // one. The diamonds sit at radius 232, halfway between the rings of 206 and 258, one outside
  // each tip.
  return [
    ring(268, 4),
    ring(258, 1.6),
    ring(206, 3),
    path(star(30) + star(90), outline(tones.gold.base, 3, { opacity: 0.4 })),
    land.range(6, (i) => turned(i * 60, diamond(0, -232, 12, { fill: tones.gold.base, opacity: 0.8 }))),
  ];
};

/**
 * The foot stands on (0, 0) and the candle grows upwards into negative y. For a height of 34 the
 * flame is at -37 and the glow around -50, drawn first so that it stays behind the wax.
 */
const candle = (height: number) => [
  circle(0, -height - 16, 74, { fill: glow('lamp'), opacity: 0.75 }),
  ellipse(0, 2, 26, 8, { fill: dusk, opacity: 0.5 }),
  land.solid(`M-13 0V${-height}Q0 ${-height - 7} 13 ${-height}V0Q0 6 -13 0Z`, face('cream')),
  land.flame(0, -height - 3, 0.6),
];

/**
 * The outermost ring reaches from 62 to 598 across and from 22 to 558 down, so it fits on the
 * cloth.
 */
const cloth = () =>
  scene(
    WIDTH,
    HEIGHT,
    400,
    rect(0, 0, WIDTH, HEIGHT, 0, { fill: face('dark') }),
    rect(0, 0, WIDTH, HEIGHT, 0, { fill: tones.dark.edge, opacity: 0.5 }),
    circle(WIDTH / 2, HEIGHT / 2 - 10, 380, { fill: glow('dark'), opacity: 0.42 }),
    at(WIDTH / 2, HEIGHT / 2 - 10, magicCircle()),
    sparks(36, 'lamp', (random) => [random() * WIDTH, random() * HEIGHT], 8),
    [
      [34, 66, 34],
      [626, 70, 30],
    ].map(([x = 0, y = 0, h = 0]) => at(x, y + 10, candle(h))),
    at(40, HEIGHT - 6, zoom(0.9, crystals('dark', 'water'))),
    at(WIDTH - 40, HEIGHT - 6, zoom(0.9, crystals('water', 'dark'))),
  );

export default [picture('unpack/hero/oracle.jpg', cloth)];
