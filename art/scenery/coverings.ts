// Surfaces of buildings.
import { outline } from '../kit/fills.ts';
import { path, stack } from '../kit/svg.ts';
import { ink, lit, mix, type ToneName, tones } from '../kit/tones.ts';
import { border, chance, part, point, range, type Surface } from './shapes.ts';

/** Shade from 0 to 1 at a position of the surface. */
type Light = (u: number, v: number) => number;

/** The side facing away from the light is darker. */
const across: Light = (u) => 0.12 + 0.75 * u;
/**
 * Painted last on each covering, so that it hides the uneven ends of tiles, stones and strips.
 */
const frame = (surface: Surface) => path(border(surface), outline(ink, 3));

/** Rows of round tiles or dragon scales. */
export function shingles(surface: Surface, rows: number, columns: number, name: ToneName, light = across): string {
  const random = chance(rows);
  const seam = { stroke: tones[name].edge, strokeWidth: 1.2, strokeOpacity: 0.7 };
  const tile = (row: number, column: number) => {
    // Shifted rows start at column -0.5, so the ends are clamped: with 13 columns, their first
    // tile spans 0 to 0.038 and their last 0.962 to 1, half the usual width.
    const [u0, u1, v] = [Math.max(0, column / columns), Math.min(1, (column + 1) / columns), row / rows];
    const [right, left] = [surface(u1, v + 0.75 / rows), surface(u0, v + 0.75 / rows)];
    // The tip reaches 0.3 rows into the next row, but not past the end of the surface.
    const tip = surface((u0 + u1) / 2, Math.min(1, v + 1.3 / rows));
    // Control point with the side's x and a y 70% of the way to the tip, which rounds the lower
    // corners.
    const round = (side: readonly [number, number]) => point([side[0], side[1] * 0.3 + tip[1] * 0.7]);
    const top = `M${point(surface(u0, v))}L${point(surface(u1, v))}L${point(right)}`;
    const shape = `${top}Q${round(right)} ${point(tip)}Q${round(left)} ${point(left)}Z`;
    return path(shape, { fill: lit(name, light((u0 + u1) / 2, v) + (random() - 0.5) * 0.22), ...seam });
  };
  // From the bottom up, so that each row overlaps the one below it. Odd rows get one more tile and
  // start half a tile further left.
  const courses = range(rows, (i) => rows - 1 - i).map((row) =>
    range(columns + (row % 2), (i) => tile(row, i - (row % 2) / 2)),
  );
  return stack(path(border(surface), { fill: tones[name].deep }), courses, frame(surface));
}

/** Rows of stones with irregular joints. */
export function masonry(surface: Surface, rows: number, columns: number, name: ToneName, light = across): string {
  const random = chance(rows * columns);
  const worn = { stroke: lit(name, 0.1), strokeWidth: 0.6, strokeOpacity: 0.5 };
  const stone = (row: number, column: number) => {
    const [u0, u1] = [Math.max(0, column / columns), Math.min(1, (column + 1) / columns)];
    // Shares of one stone: up to 12% of a column and 10% of a row. The right and top gaps are
    // fixed, and the left and bottom ones vary, so joints differ but never close.
    const [gapU, gapV] = [0.12 / columns, 0.1 / rows];
    const [left, top] = [u0 + gapU * random(), row / rows + gapV];
    const shape = part(surface, left, top, u1 - gapU, (row + 1) / rows - gapV * random());
    const fill = lit(name, light((u0 + u1) / 2, row / rows) + (random() - 0.5) * 0.3);
    return path(border(shape, 2), { fill, ...worn });
  };
  const courses = range(rows, (row) => range(columns + (row % 2), (i) => stone(row, i - (row % 2) / 2)));
  const mortar = mix(tones[name].deep, tones[name].edge, 0.5);
  return stack(path(border(surface), { fill: mortar }), courses, frame(surface));
}

/** Upright strips: boards of one tone, or stripes of cloth in several. */
export function strips(
  surface: Surface,
  count: number,
  names: readonly [ToneName, ...ToneName[]],
  { light = across as (u: number) => number, seams = 1.4 } = {},
): string {
  // Tones repeat in order, and the light is taken at the strip's left edge: 5 boards get u = 0,
  // 0.2, 0.4, 0.6 and 0.8. The first tone colours all seams.
  const strip = (i: number) =>
    path(border(part(surface, i / count, 0, (i + 1) / count, 1), 6), {
      fill: lit(names[i % names.length] ?? names[0], light(i / count)),
      stroke: tones[names[0]].edge,
      strokeWidth: seams,
      strokeOpacity: 0.7,
    });
  return stack(range(count, strip), frame(surface));
}
