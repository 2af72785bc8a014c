// Plants on the ground of fights. Outlines are thin and in the plant's own dark tone, so that the fighters stand out.
import { face, outline } from '../../kit/fills.ts';
import { at, circle, type Drawing, ellipse, path, stack, turned } from '../../kit/svg.ts';
import { lit, type ToneName, tones } from '../../kit/tones.ts';
import { range } from '../../scenery/shapes.ts';

/**
 * Gives the stroke attributes to spread into a path's options, so that a shape's edge always comes
 * from the dark end of its own tone. Callers pass a thinner, fainter stroke for small parts: a
 * blade in a tuft takes 1.2 at half opacity.
 */
export const edged = (name: ToneName, strokeWidth = 2.4, strokeOpacity = 0.8) => ({
  stroke: tones[name].edge,
  strokeWidth,
  strokeOpacity,
  strokeLinejoin: 'round',
});

/** A solid shape in one tone. `shade` from 0 (lit) to 1 (dark) replaces the tone's own light. */
export const piece = (d: string, name: ToneName, shade?: number) =>
  path(d, { fill: shade === undefined ? face(name) : lit(name, shade), ...edged(name) });

/**
 * Draws a line in the edge tone, for detail on top of a `piece` of the same tone.
 */
export const mark = (d: string, name: ToneName, width = 2.4, opacity = 0.6) =>
  path(d, outline(tones[name].edge, width, { opacity }));

/** Path of a blade of grass that rises from (x, 0) and leans over to its tip. */
export const blade = (x: number, height: number, lean: number, width: number) =>
  `M${x - width} 3Q${x - width + lean * 0.15} ${-height * 0.6} ${x + lean} ${-height}` +
  `Q${x + width + lean * 0.5} ${-height * 0.5} ${x + width} 3Z`;

/**
 * Draws blades as a fan from left to right. `count` must be at least 2, because the position
 * divides by `count - 1` and a single blade would give 0 / 0.
 */
export const tuft = (name: ToneName, height: number, random: () => number, count = 7): Drawing =>
  range(count, (i) => {
    // Runs from -1 at the left blade to 1 at the right one. With 7 blades, i = 0 gives -1, i = 3
    // gives 0 and i = 6 gives 1.
    const side = (i / (count - 1) - 0.5) * 2;
    // The outermost blades have 55 % of the height of the middle one, before chance varies each by
    // up to a fifth.
    const tall = height * (1 - 0.45 * Math.abs(side)) * (0.8 + 0.4 * random());
    return path(blade(side * height * 0.25, tall, side * height * 0.55, height * 0.06 + 1.5), {
      fill: lit(name, 0.35 + 0.6 * random()),
      ...edged(name, 1.2, 0.5),
    });
  });

/** A frond with pairs of leaflets. */
function frond(length: number, turn: number, name: ToneName, shade: number): Drawing {
  // Returns both leaflets of pair i as closed subpaths, so that all pairs can be joined into one
  // path.
  const leaflet = (i: number) =>
    [-1, 1]
      .map((side) => {
        const y = -length * (0.12 + i * 0.1);
        // The sine makes the frond widest near its middle. At length 100, pair 0 reaches 14.4,
        // pair 4 reaches 29.9 and pair 8 only 9.5.
        const reach = length * 0.3 * Math.sin(0.5 + i * 0.29);
        const x = side * reach;
        const top = `M0 ${y}Q${x * 0.5} ${y - reach * 0.75} ${x} ${y - reach * 0.35}`;
        return `${top}Q${x * 0.5} ${y + reach * 0.12} 0 ${y + length * 0.05}Z`;
      })
      .join('');
  // The frond is drawn upright from (0, 0) and then turned, so all fronds of a fern share one
  // root.
  return turned(
    turn,
    path(range(9, leaflet).join(''), { fill: lit(name, shade), ...edged(name, 1.2, 0.45) }),
    mark(`M0 0V${-length}`, name),
  );
}

/**
 * The flattest and darkest fronds come first, so that the steeper, lighter ones lie over them.
 */
export const fern = (name: ToneName, length: number): Drawing => [
  frond(length, -72, name, 0.9),
  frond(length, 70, name, 1),
  frond(length, -44, name, 0.6),
  frond(length, 46, name, 0.75),
  frond(length, -14, name, 0.35),
  frond(length, 18, name, 0.5),
];

/**
 * The cap is drawn after the stalk and hides its flat top.
 */
export const mushroom = (name: ToneName = 'coral') =>
  stack(
    piece('M-9 2C-7 -14 -7 -22 -8 -32H8C7 -22 8 -12 10 2Z', 'cream'),
    piece('M-30 -28C-30 -58 30 -58 30 -28C14 -22 -14 -22 -30 -28Z', name),
    circle(-12, -40, 5, { fill: tones.cream.light }),
    circle(8, -44, 6, { fill: tones.cream.light }),
    circle(18, -33, 3.4, { fill: tones.cream.light }),
    circle(-2, -31, 3, { fill: tones.cream.light }),
  );

export const poppy = (name: ToneName) =>
  stack(
    path('M0 2Q4 -20 0 -42', outline(tones.leaf.deep, 3)),
    piece('M0 -36C-24 -34 -26 -58 -13 -60C-8 -70 8 -70 13 -60C26 -58 24 -34 0 -36Z', name),
    mark('M-13 -60C-12 -50 -6 -46 0 -46C6 -46 12 -50 13 -60', name, 2),
    ellipse(0, -47, 5, 4, { fill: tones.wood.edge }),
  );

export const cattail = (height: number, name: ToneName = 'moss') =>
  stack(
    path(blade(-6, height * 0.8, -26, 4) + blade(7, height * 0.7, 30, 4), { fill: tones[name].deep }),
    path(`M0 2V${-height}`, outline(tones[name].edge, 3.4)),
    piece(`M-6 ${20 - height}a6 6 0 0 1 12 0V${52 - height}a6 6 0 0 1 -12 0Z`, 'wood'),
  );

export function wheat(height: number, lean: number): string {
  // Grain 0 sits at the tip; each further one is 8 lower and 6 % of the lean closer to the root.
  // With height 100 and lean 20, grain 4 lies at (15.2, -68).
  const grain = (i: number) =>
    `M${lean * (1 - i * 0.06)} ${i * 8 - height}q-9 -2 -9 -13q9 3 9 13q9 -2 9 -13q-9 3 -9 13`;
  return stack(
    path(`M0 2Q0 ${-height * 0.6} ${lean} ${-height}`, outline(tones.gold.deep, 2.6)),
    path(range(5, grain).join(''), { fill: tones.gold.base, ...edged('gold', 1.2, 1) }),
  );
}

export function dandelion(height: number): string {
  // Twelve steps of 0.5236 radians make a full turn, so the step and the number of rays must
  // change together.
  const ray = (i: number) => `M0 0L${(16 * Math.cos(i * 0.5236)).toFixed(1)} ${(16 * Math.sin(i * 0.5236)).toFixed(1)}`;
  return stack(
    path(`M0 2Q4 ${-height / 2} 0 ${-height}`, outline(tones.leaf.deep, 3)),
    at(
      0,
      -height,
      circle(0, 0, 17, { fill: '#fffdf0', opacity: 0.55 }),
      path(range(12, ray).join(''), outline('#fffdf0', 1.8)),
      circle(0, 0, 4, { fill: tones.wood.base }),
    ),
  );
}
