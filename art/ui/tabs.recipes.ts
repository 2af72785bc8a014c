// The chosen tab of the bottom bar: a larger, lit medal whose picture moves.
import { clip, type Layer } from '../gate/clip.ts';
import { centred, circle, drawn, face, glow, ink, inked, type PictureName, stack, tones } from '../kit/index.ts';

const MEDAL = 122;
const PICTURE = 80;

/** The figure stands on the lower edge of its tab. */
const MIDDLE = -47;

const disc = stack(
  circle(0, 0, MEDAL * 0.62, { fill: glow('light'), opacity: 0.85 }),
  circle(0, MEDAL * 0.05, MEDAL / 2, { fill: tones.gold.edge, ...inked }),
  circle(0, 0, MEDAL / 2, { fill: face('gold'), ...inked }),
  circle(0, 0, MEDAL * 0.42, { fill: face('jade'), stroke: ink, strokeWidth: 2 }),
  circle(-MEDAL * 0.08, -MEDAL * 0.1, MEDAL * 0.34, { fill: glow('jade'), opacity: 0.8 }),
);

const square = (side: number) => [-side / 2, -side / 2, side, side] as const;

const chosen = (name: PictureName): Record<string, Layer> => ({
  disc: { x: 0, y: MIDDLE, drawing: disc, box: square(MEDAL * 1.3) },
  picture: {
    x: 0,
    y: MIDDLE,
    drawing: centred(0, 0, PICTURE, drawn(name, PICTURE)),
    box: square(PICTURE * 1.2),
    sway: [
      { turn: -4, y: 2, sx: 1.03, sy: 0.97 },
      { turn: 4, y: -3 },
    ],
  },
});

const tab = (file: string, name: PictureName) =>
  clip(`res/outside/spine/bottom/${file}.sk`, 2, 0.7, () => chosen(name));

export default [
  tab('cunluo', 'house'),
  tab('ditu', 'map'),
  tab('zhandou', 'swords'),
  tab('chongwu', 'dragon'),
  tab('beibao', 'bag'),
];
