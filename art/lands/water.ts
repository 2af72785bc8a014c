/*
 * Draws water and what grows in it as SVG text: lakes with rivers, falls, mist, lily leaves and
 * reeds. The functions do not call each other and share no state; only `ripple` serves both the
 * lakes and the rivers. Where chance is used, each call creates its generator from a given or
 * fixed seed, so adding or moving a draw changes all that follow it in that picture. Layers are
 * listed from back to front.
 */
import { path as ring, curve as round } from '../figures/outline.ts';
import { face, glow, outline, thin } from '../kit/fills.ts';
import { at, circle, ellipse, path, rect, stack, turned, zoom } from '../kit/svg.ts';
import { tones } from '../kit/tones.ts';
import { band, type Way } from '../scenery/land.ts';
import { chance, lobes, type Point, range } from '../scenery/shapes.ts';
import { small } from '../scenery/things.ts';

/**
 * A wave with its middle at x: a crest on the left half, which `t` mirrors into a trough on the
 * right.
 */
const ripple = (x: number, y: number, length: number) =>
  path(
    `M${x - length / 2} ${y}q${length / 4} -4 ${length / 2} 0t${length / 2} 0`,
    outline('#f4fffd', 2.6, { opacity: 0.75 }),
  );

/** Lakes (closed outlines) and rivers as one sheet of water with a sandy shore. */
export function waters(lakes: readonly (readonly Point[])[], rivers: readonly (readonly Way[])[], seed = 1): string {
  const random = chance(seed);
  // Everything goes into one path, so that the water drawn later covers the shore lines where a
  // river enters a lake.
  const shape = [...lakes.map((points) => ring(round(points))), ...rivers.map(band)].join('');
  // The opacity is left out of the options when none is given.
  const shore = (color: string, width: number, opacity?: number) =>
    path(shape, outline(color, width, { ...(opacity && { opacity }) }));
  const onLake = (points: readonly Point[]) => {
    const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
    const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
    // Keeps to the middle 60 % of a range, away from the lake's bounding box. A lake from x = 0 to
    // 220 gets 10 ripples with their middles between 44 and 176.
    const within = (from: number, to: number) => from + (to - from) * (0.2 + 0.6 * random());
    return [
      circle(left * 0.6 + right * 0.4, top * 0.7 + bottom * 0.3, (bottom - top) * 0.55, {
        fill: glow('lake'),
        opacity: 0.7,
      }),
      range(Math.round((right - left) / 22), () =>
        ripple(within(left, right), within(top, bottom), 18 + 34 * random()),
      ),
    ];
  };
  // Two ripples near each point of a river, at most a quarter of its width to either side. They
  // get longer as the river gets wider.
  const current = ([x, y, w]: Way) =>
    range(2, () => ripple(x + (random() - 0.5) * w * 0.5, y + (random() - 0.5) * 44, 10 + w * 0.25));
  // The strokes lie centred on the outline and go from wide to narrow. The water hides their inner
  // halves, which leaves shores of 11, 7 and 2 outside it.
  return stack(
    shore(tones.sand.deep, 22, 0.45),
    shore(tones.sand.light, 14),
    shore(tones.lake.deep, 4),
    path(shape, { fill: tones.lake.base }),
    lakes.map(onLake),
    rivers.flat().map(current),
  );
}

/** Falling water, the middle of its top edge at (0, 0). */
export function waterfall(width: number, height: number): string {
  // The seed depends on the size, so falls of equal width and height sum look alike in their
  // chances.
  const random = chance(Math.round(width + height));
  const half = width / 2;
  const streak = () =>
    path(
      `M${(random() - 0.5) * width * 0.84} ${random() * height * 0.5}q2 ${height * 0.2} 0 ${height * (0.25 + 0.3 * random())}`,
      outline('#ffffff', 2 + 3 * random(), { opacity: 0.75 }),
    );
  // Each call starts a new generator with the same seed, so the white foam repeats the lobes of
  // the blue foam, flatter and 5 higher.
  const foam = (y: number, ry: number, fill: string) =>
    path(lobes(0, height + y, half * 1.25, ry, 11, chance(3)), { fill });
  return stack(
    path(`M${-half} -6Q0 -12 ${half} -6L${half * 1.12} ${height}H${-half * 1.12}Z`, { fill: face('lake') }),
    range(Math.round(width / 4), streak),
    foam(2, 12, '#bfeef0'),
    foam(-3, 9, '#ffffff'),
  );
}

/** A strip of low mist that continues at its ends. */
export function mist(width: number, height: number): string[][] {
  const random = chance(1);
  return range(Math.round(width / 60), () => {
    const [x, y, rx] = [random() * width, height * (0.3 + 0.5 * random()), 120 + 120 * random()];
    const ry = height * (0.12 + 0.16 * random());
    // Clouds that cross an end are repeated at the other, so that copies of the strip join. With
    // width 1500, x = 50 and rx = 150, the places 50 and 1550 stay and -1450 is dropped.
    const places = [x - width, x, x + width].filter((cx) => cx > -rx && cx < width + rx);
    return places.map((cx) => ellipse(cx, y, rx, ry, { fill: glow('cream'), opacity: 0.32 }));
  });
}

/** Lily leaves with flowers. */
export function lilies(): string {
  const petal = (side: number) => turned(side * 24, small('M0 -2C-7 -8 -5 -16 0 -20C5 -16 7 -8 0 -2Z', face('coral')));
  const leaf = path('M0 0L17 -6C12 -12 -16 -12 -18 0C-16 9 14 9 18 3Z', {
    fill: face('leaf'),
    stroke: tones.leaf.edge,
    strokeWidth: 1.6,
  });
  // The upright petal comes last and overlaps the two that lean aside.
  const flower = [petal(-1), petal(1), petal(0)];
  return stack(
    at(34, 9, zoom(0.8, leaf)),
    at(10, 20, zoom(0.6, leaf)),
    leaf,
    flower,
    at(-30, 10, zoom(0.7, leaf, flower)),
  );
}

/** Reeds for the water's edge. */
export const reeds = () =>
  stack(
    path(
      'M-10 2C-12 -14 -16 -24 -20 -32M-4 2C-4 -20 -6 -32 -6 -46M4 2C6 -18 8 -28 12 -38M9 2C12 -10 18 -18 24 -22',
      outline(tones.leaf.deep, 3),
    ),
    rect(-9, -58, 5.5, 18, 3, { fill: face('wood'), ...thin, strokeWidth: 1.4 }),
    rect(10, -50, 5.5, 15, 3, { fill: face('wood'), ...thin, strokeWidth: 1.4 }),
  );
