/*
 * Builds plants from wobbly wreaths of bumps, layered from a dark base to small highlights at the
 * upper left. Trees and bushes overlap several such crowns with shifted seeds so that their
 * outlines differ, while the pine repeats one skirt at shrinking sizes. Plants with a trunk stand
 * on (0, 0), with their shadow painted first. Random details come from seeded generators, so the
 * order of draws is part of the result.
 */
import { face, outline } from '../kit/fills.ts';
import { at, circle, ellipse, path, stack, zoom } from '../kit/svg.ts';
import { lit, type ToneName, tones } from '../kit/tones.ts';
import { chance, lobes, point, range } from './shapes.ts';
import { footShadow, small } from './things.ts';

/**
 * Small crowns keep at least 7 bumps so they still look round: r = 20 gives 7, r = 50 gives 10.
 */
const bumpsFor = (r: number) => Math.max(7, Math.round(r / 5));
export const clump = (cx: number, cy: number, r: number, seed: number) =>
  lobes(cx, cy, r, r * 0.86, bumpsFor(r), chance(seed));

/** A clump of leaves in three shades. `shade` makes all of them lighter or darker. */
export function leaves(cx: number, cy: number, r: number, name: ToneName, seed: number, shade = 0): string {
  // Both inner layers and the tufts share this generator in drawing order; the base clump has its
  // own, seeded one lower.
  const random = chance(seed + 1);
  const layer = (shift: number, rx: number, ry: number, light: number) =>
    path(lobes(cx - r * shift, cy - r * shift * 1.2, r * rx, r * ry, bumpsFor(r), random), {
      fill: lit(name, light + shade),
    });
  const tuft = () => {
    // The square root spreads tufts evenly over the disc; without it they would crowd at the
    // centre.
    const [a, d] = [random() * 6.28, r * 0.75 * Math.sqrt(random())];
    const [x, y] = [d * Math.cos(a), d * 0.85 * Math.sin(a)];
    // Tufts at the lower right get a higher value than those at the upper left, in step with the
    // layers. As they stay within 0.75 r, the value remains between about 0.2 and 1.
    const color = lit(name, 0.6 + (0.4 * (x + y)) / r);
    return path(`M${point([cx + x - 4, cy + y])}q4 5 8 0`, outline(color, 2.2, { opacity: 0.7 }));
  };
  const edge = { stroke: tones[name].edge, strokeWidth: 1.5, strokeOpacity: 0.5 };
  return stack(
    path(clump(cx, cy, r, seed), { fill: lit(name, 0.9 + shade), ...edge }),
    layer(0.1, 0.8, 0.66, 0.5),
    layer(0.22, 0.5, 0.36, 0.22),
    range(Math.round(r / 4), tuft),
  );
}

export const tree = (name: ToneName = 'leaf', seed = 1) =>
  stack(
    footShadow(34, 12),
    small('M-7 0C-4 -12 -5 -24 -6 -34H6C5 -24 4 -12 8 0Z', face('wood')),
    leaves(0, -58, 34, name, seed),
    leaves(-16, -42, 20, name, seed + 3),
    leaves(18, -44, 19, name, seed + 6),
  );

export const bush = (name: ToneName = 'leaf', seed = 1) =>
  stack(leaves(-14, -10, 18, name, seed), leaves(14, -8, 16, name, seed + 1), leaves(0, -16, 20, name, seed + 2));

export function pine(name: ToneName = 'jade'): string {
  const skirt = path('M0 -44C9 -22 21 -8 30 0C12 8 -12 8 -30 0C-21 -8 -9 -22 0 -44Z', {
    fill: face(name),
    stroke: tones[name].edge,
    strokeWidth: 1.8,
  });
  return stack(
    footShadow(28, 10),
    small('M-5 0V-16H5V0Z', face('wood')),
    at(0, -10, skirt),
    at(0, -36, zoom(0.82, skirt)),
    at(0, -60, zoom(0.64, skirt)),
  );
}

/** Flowers scattered over a field. */
export function flowers(count: number, width: number, height: number, seed: number): string[] {
  const random = chance(seed);
  const colors = ['#fff6e0', '#ffd257', '#ff9d8a', '#e9c5ff'];
  const petals = (fill = '') =>
    [0, 72, 144, 216, 288].map((turn) => ellipse(0, -3, 1.9, 3, { fill, transform: `rotate(${turn})` }));
  return range(count, () =>
    at(
      Math.round(random() * width),
      Math.round(random() * height),
      path('M0 0V6', outline(tones.leaf.deep, 1.6)),
      petals(colors[Math.floor(random() * 4)]),
      circle(0, 0, 1.6, { fill: tones.gold.deep }),
    ),
  );
}
