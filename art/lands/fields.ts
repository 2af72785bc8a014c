// Woods, fields and what grows on them.
import { face, glow, inked, outline } from '../kit/fills.ts';
import { circle, ellipse, path, stack } from '../kit/svg.ts';
import { lit, type ToneName, tones } from '../kit/tones.ts';
import { border, chance, point, range, type Surface } from '../scenery/shapes.ts';
import { small } from '../scenery/things.ts';
import { shade } from './strokes.ts';

/**
 * The share picks a name by its place in the list: with three names, 0.5 gives index 1. A share of
 * 1 or an empty list finds nothing and falls back to 'leaf'.
 */
const oneOf = (names: readonly ToneName[], share: number): ToneName =>
  names[Math.floor(share * names.length)] ?? 'leaf';

/** A bed of small blossoms around (0, 0). */
export function blossoms(rx: number, ry: number, names: readonly ToneName[], seed = 1): string {
  // One sequence serves the spots first, three draws each, and then the blossoms, two each. An
  // extra draw changes whatever is drawn after it.
  const random = chance(seed);
  const spot = () => {
    // The square root spreads the spots evenly; without it they would crowd in the middle. A draw
    // of 0.25 gives 0.5, so a quarter of the spots falls within half the radius, which is a
    // quarter of the area.
    const [a, d] = [random() * 6.28, Math.sqrt(random())];
    return { x: rx * d * Math.cos(a), y: ry * d * Math.sin(a), tone: tones[oneOf(names, random())] };
  };
  // Radii of 40 and 20 give 50 spots. Sorting by y paints the lower, nearer blossoms over those
  // behind them.
  const spots = range(Math.round((rx * ry) / 16), spot).sort((a, b) => a.y - b.y);
  const blossom = ({ x, y, tone: { light, base, deep } }: ReturnType<typeof spot>) =>
    `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${(2 + 1.6 * random()).toFixed(1)}" fill="${random() < 0.5 ? light : base}" stroke="${deep}" stroke-width="0.7"/>`;
  const stems = spots.map(({ x, y }) => `M${point([x, y])}v6`).join('');
  return stack(
    ellipse(0, 2, rx * 1.08, ry * 1.15, { fill: glow('leaf'), opacity: 0.35 }),
    path(stems, outline(tones.leaf.deep, 1.6, { opacity: 0.8 })),
    spots.map(blossom),
  );
}

/** A field with rows of plants, on a surface. */
export function field(surface: Surface, name: ToneName, rows = 6): string {
  // The half step keeps the outer rows off the border: six rows lie at 1/12, 3/12 and so on up to
  // 11/12.
  const row = (i: number) => `M${point(surface((i + 0.5) / rows, 0.06))}L${point(surface((i + 0.5) / rows, 0.94))}`;
  // Dashes of 0.1 with gaps of 6 break each row into plants 6.1 apart. The second call puts
  // narrower marks on the same rows, shifted by 1.
  const plants = (color: string, size: number, strokeDashoffset: number) =>
    path(range(rows, row).join(''), outline(color, size, { strokeDasharray: '0.1 6', strokeDashoffset }));
  return stack(
    path(border(surface), { fill: lit('earth', 0.3), stroke: tones.leaf.deep, strokeWidth: 3, strokeOpacity: 0.5 }),
    plants(tones[name].deep, 8, 0),
    plants(tones[name].base, 5, 1),
  );
}

/** A toadstool, 40 high. */
export const toadstool = (name: ToneName = 'coral') =>
  stack(
    small('M-6 0C-8 -10 -6 -18 -5 -22H5C6 -18 8 -10 6 0Z', face('cream')),
    small('M-22 -18C-20 -38 -8 -44 0 -44C8 -44 20 -38 22 -18C8 -12 -8 -12 -22 -18Z', face(name)),
    circle(-10, -28, 4, { fill: tones.cream.light }),
    circle(5, -34, 3.4, { fill: tones.cream.light }),
    circle(12, -23, 3, { fill: tones.cream.light }),
  );

/** Sheaves, 60 wide. */
export const hay = () =>
  stack(
    shade(36),
    path('M-32 0C-36 -26 -16 -46 0 -46C16 -46 36 -26 32 0C14 6 -14 6 -32 0Z', { fill: face('ginkgo'), ...inked }),
    path(
      'M-22 -6L-14 -28M-6 -2L-4 -36M8 -2L10 -34M22 -8L14 -26M-12 -14L-8 -24M16 -12L12 -20',
      outline(tones.ginkgo.edge, 2, { opacity: 0.6 }),
    ),
    path('M-31 -20Q0 -8 31 -20', outline(tones.wood.edge, 3)),
  );
