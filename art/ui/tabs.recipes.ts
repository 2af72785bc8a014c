// The selected tab of the bottom bar: a larger, lit medal with an animated picture.
import { figure } from '../figures/export.ts';
import { bob, type Layers, moving, swing } from '../figures/moving.ts';
import { at, centred, circle, drawn, face, glow, ink, inked, type PictureName, stack, tones } from '../kit/index.ts';
import { SCALE } from '../pipeline/pictures.ts';

/**
 * A diameter: the golden rim has a radius of 61.
 */
const MEDAL = 122;
/**
 * Smaller than the green face, which is about 102 across, so that a margin is left for the motion.
 */
const PICTURE = 80;

/** Places the figure on the lower edge of its tab. */
const MIDDLE = -47;

/**
 * Drawn around the origin, because the layer moves it to its place. The dark circle sits 6.1 lower
 * than the golden one and shows as the thickness of the medal.
 */
const disc = stack(
  circle(0, 0, MEDAL * 0.62, { fill: glow('light'), opacity: 0.85 }),
  circle(0, MEDAL * 0.05, MEDAL / 2, { fill: tones.gold.edge, ...inked }),
  circle(0, 0, MEDAL / 2, { fill: face('gold'), ...inked }),
  circle(0, 0, MEDAL * 0.42, { fill: face('jade'), stroke: ink, strokeWidth: 2 }),
  circle(-MEDAL * 0.08, -MEDAL * 0.1, MEDAL * 0.34, { fill: glow('jade'), opacity: 0.8 }),
);

/**
 * The picture turns about the same point on which it is centred. Change the two together, or it
 * swings off the medal.
 */
const chosen = (name: PictureName): Layers => ({
  disc: { drawing: at(0, MIDDLE, disc) },
  picture: {
    drawing: centred(0, MIDDLE, PICTURE, drawn(name, PICTURE)),
    about: [0, MIDDLE],
    // If both motions set the same field, the one from bob wins, as it is spread last.
    move: (time) => ({ ...swing(4)(time), ...bob(3)(time) }),
  },
});

const tab = (file: string, name: PictureName) =>
  figure(`res/outside/spine/bottom/${file}.sk`, () => moving(1.4, chosen(name), { steps: 8 }), {
    turned: false,
    sharpness: SCALE,
  });

export default [
  tab('cunluo', 'house'),
  tab('ditu', 'map'),
  tab('zhandou', 'swords'),
  tab('chongwu', 'dragon'),
  tab('beibao', 'bag'),
];
