// Landmarks of the desert. Each has its base at (0, 0), centred.
import { face, outline, thin } from '../../kit/fills.ts';
import { at, circle, ellipse, path, stack, turned, zoom } from '../../kit/svg.ts';
import { lit, tones } from '../../kit/tones.ts';
import { masonry } from '../../scenery/coverings.ts';
import { chance, lobes, range, wall } from '../../scenery/shapes.ts';
import { footShadow, small, solid } from '../../scenery/things.ts';
import { rod } from '../strokes.ts';

/**
 * Two walls share the edge from the peak (0, -132) to (46, 10), so a change to either point
 * belongs in both calls. Giving the peak as both upper corners narrows each wall to a triangle.
 * The constant shades 0.3 and 0.95 set the two faces apart, and the gold cap comes last to cover
 * the tip.
 */
export const pyramid = () =>
  stack(
    footShadow(120, 26),
    masonry(wall([0, -132], [0, -132], [46, 10], [-120, 0]), 8, 7, 'sand', () => 0.3),
    masonry(wall([0, -132], [0, -132], [120, -4], [46, 10]), 8, 4, 'sand', () => 0.95),
    small('M0 -136L18 -108L7 -104L-15 -108Z', face('gold')),
  );

/** A dune, 200 wide. */
export const dune = () =>
  stack(
    path('M-100 0C-50 -10 -20 -34 0 -36C10 -20 50 -6 100 0C40 8 -40 8 -100 0Z', { fill: lit('sand', 0.35) }),
    path('M0 -36C10 -20 50 -6 100 0C50 6 20 6 -10 5C6 -12 4 -24 0 -36Z', { fill: '#d9a056', opacity: 0.75 }),
    path('M-80 -5C-40 -14 -20 -32 0 -36', outline('#fffbe8', 4, { opacity: 0.8 })),
  );

/**
 * The leaf is drawn pointing right from (0, 0), turned about that end and then moved to (-4, -72),
 * where the curve of the trunk stops. If the trunk gets another end, the leaves have to move with
 * it.
 */
export const palm = () =>
  stack(
    footShadow(26, 8),
    rod('M0 0C6 -30 4 -50 -4 -72', tones.wood.light, 6),
    [-150, -120, -60, -25, 10, 180].map((angle) =>
      at(-4, -72, turned(angle, small('M0 0C14 -14 34 -14 48 0C34 -4 16 0 0 6Z', face('leaf')))),
    ),
    circle(-8, -68, 5, { fill: face('wood'), ...thin }),
    circle(2, -67, 5, { fill: face('wood'), ...thin }),
  );

/** Water between palms. */
export const oasis = () =>
  stack(
    ellipse(0, 0, 74, 24, { fill: tones.leaf.base }),
    ellipse(0, -1, 62, 18, { fill: face('lake'), stroke: tones.lake.deep }),
    path('M-30 -4q8 -4 16 0t16 0M0 6q8 -4 16 0', outline('#f2fdff', 2.4)),
    at(-52, -6, zoom(0.9, palm())),
    at(58, -2, zoom(0.8, palm())),
    at(-62, 10, zoom(0.7, palm())),
    at(44, 14, zoom(0.9, palm())),
  );

/**
 * The blossom is painted before the body, which hides its lower part: the trunk ends at about -61
 * and the blossom reaches up to -64.
 */
export const cactus = () =>
  stack(
    footShadow(18, 6),
    circle(0, -60, 4, { fill: face('coral'), ...thin }),
    solid(
      'M-8 0V-52C-8 -64 8 -64 8 -52V-26H16V-42C16 -50 26 -50 26 -42V-16H8V0ZM-8 -20H-26V-38C-26 -46 -16 -46 -16 -38V-30H-8Z',
      face('leaf'),
    ),
  );

/** A bank of clouds, 160 wide. */
export function cloudBank(seed: number): string {
  const random = chance(seed);
  // Odd puffs sit 12 higher, and a draw lifts each by up to 6 more. The outline depends only on
  // seed + i, so a puff has the same source of bumps in each layer, while the lift comes from the
  // running sequence and differs.
  const puffs = (dy: number, fill: string, grow: number) =>
    range(5, (i) =>
      path(lobes(-64 + i * 32, dy - (i % 2) * 12 - random() * 6, 34 + grow, 24 + grow, 9, chance(seed + i)), { fill }),
    );
  // The layers go from low and dark to high and pale, so a darker rim stays visible below each
  // lighter one.
  return stack(puffs(10, '#a9d3e2', 2), puffs(0, '#e6f5f6', 0), puffs(-8, '#fffdf4', -7));
}
