/*
 * Two builders return SVG text for terrain: a rock face that follows a terrace edge, and a flight
 * of steps. The face is painted in layers, from foot shade through rock to the grass that covers
 * the joint at the top. One seeded random source runs through its blocks and then its grass, so an
 * extra draw changes everything after it, while equal input gives an equal cliff.
 */
import { outline } from '../kit/fills.ts';
import { path, stack } from '../kit/svg.ts';
import { lit, type ToneName, tones } from '../kit/tones.ts';
import { heightAt } from '../scenery/land.ts';
import { border, chance, curve, type Point, part, range, wall } from '../scenery/shapes.ts';
import { below, walk } from './strokes.ts';

interface CliffStyle {
  rock?: ToneName;
  grass?: ToneName;
  seed?: number;
}

/** A rock face below the edge of a terrace: blocks lit from the left, grass at the top, shade at the bottom. */
export function cliff(
  edge: readonly Point[],
  drop: number,
  { rock = 'sand', grass = 'meadow', seed = 1 }: CliffStyle = {},
): string {
  const random = chance(seed);
  // The edge has to run from left to right. An empty one gives 0 for both ends, so no blocks are
  // made.
  const [left, right] = [edge[0]?.[0] ?? 0, edge.at(-1)?.[0] ?? 0];
  const block = (x: number, w: number) => {
    // Larger y is lower, so a block starts at the lower of its two ends and doesn't stick out
    // above a sloping edge: 100 and 112 give 112. The far end is capped because the last block may
    // pass the edge.
    const top = Math.max(heightAt(edge, x), heightAt(edge, Math.min(right, x + w)));
    const h = drop * (0.85 + 0.3 * random());
    const crack = top + h * (0.35 + 0.3 * random());
    // Face and side shade share this rounded corner, so their outlines agree.
    const corner = `L${x + w} ${top + h - 9}Q${x + w - 2} ${top + h} ${x + w - 12} ${top + h}`;
    const seam = { stroke: tones[rock].edge, strokeWidth: 1.6, strokeOpacity: 0.45 };
    return [
      path(`M${x} ${top}H${x + w + 2}${corner}H${x + 9}Q${x} ${top + h} ${x} ${top + h - 10}Z`, {
        fill: lit(rock, 0.3 + 0.3 * random()),
        ...seam,
      }),
      path(`M${x + w * 0.66} ${top}H${x + w + 2}${corner}L${x + w * 0.6} ${crack}Z`, {
        fill: tones[rock].edge,
        opacity: 0.28,
      }),
      path(`M${x + 3} ${crack}q${w * 0.25} 5 ${w * 0.5} 0`, outline(tones[rock].edge, 2, { opacity: 0.4 })),
    ];
  };
  const blocks: string[][] = [];
  // The step is the random width, 24 to 58, so the loop header has none. The last block is not
  // trimmed.
  for (let x = left; x < right; ) {
    const w = 24 + random() * 34;
    blocks.push(block(x, w));
    x += w;
  }
  // Tips hang 5 to 10 and 10 to 24 deep by turns, which makes the fringe ragged.
  const tips = walk(edge, 11).map(
    ([x, y], i): Point => [x + 5 * random(), y + (i % 2 ? 5 + 5 * random() : 10 + 14 * random())],
  );
  // The lower line is walked backwards to close the area. Its opening move command is replaced by
  // L, as a second move would split the shape, and the copy protects the caller's array from
  // reverse.
  const strip = (line: readonly Point[], low: readonly Point[]) =>
    `${curve(line)}L${curve([...low].reverse()).slice(1)}Z`;
  const footShade = (width: number, opacity: number) =>
    path(curve(below(edge, drop)), outline('#17443f', width, { opacity }));
  // The paler order matters here: the deeper grass strip, 6 units longer, goes first and shows as
  // a rim below the second one.
  return stack(
    footShade(34, 0.16),
    footShade(16, 0.2),
    path(strip(below(edge, -2), below(edge, drop * 0.7)), { fill: lit(rock, 0.8) }),
    blocks,
    path(strip(below(edge, -3), below(tips, 6)), { fill: lit(grass, 0.95) }),
    path(strip(below(edge, -3), tips), { fill: lit(grass, 0.42) }),
  );
}

/** Steps up a cliff. Their bottom is at (0, 0). */
export function stairs(width: number, height: number): string {
  // A height of 90 gives 10 steps; below 4.5 the count is 0.
  const count = Math.round(height / 9);
  // The top is 76% as wide as the bottom, so the flight narrows upwards.
  const flight = wall([-width * 0.38, -height], [width * 0.38, -height], [width / 2, 0], [-width / 2, 0]);
  // Cuts a slice by fractions of the whole flight: step 3 of 10 from 0 to 0.62 covers 0.3 to
  // 0.362.
  const slab = (i: number, from: number, to: number, fill: string) =>
    path(border(part(flight, 0, (i + from) / count, 1, (i + to) / count), 1), { fill });
  return stack(
    range(count, (i) => [slab(i, 0, 0.62, lit('sand', 0.12 + 0.2 * (i % 2))), slab(i, 0.62, 1, tones.sand.deep)]),
    path(border(flight, 1), outline(tones.sand.edge, 2.5, { opacity: 0.8 })),
  );
}
