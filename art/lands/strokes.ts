// Helpers for painted landscapes. Lines are written as text "x y, x y, …", paths as "x y width, …".
import { points } from '../figures/outline.ts';
import { outline } from '../kit/fills.ts';
import { ellipse, path, stack } from '../kit/svg.ts';
import { ink } from '../kit/tones.ts';
import { heightAt, type Way } from '../scenery/land.ts';
import { type Point, range } from '../scenery/shapes.ts';

export const line = (text: string): Point[] => points(text).map(([x, y]) => [x, y]);
export const way = (text: string): Way[] => points(text).map(([x, y, width = 0]) => [x, y, width]);
export const ways = (...texts: string[]) => texts.map(way);

/** A stick, rope or bone along a line: a stroke with the outline that objects have. */
export const rod = (d: string, color: string, width: number, edge: string = ink) =>
  stack(path(d, outline(edge, width + 5)), path(d, outline(color, width)));

/** Soft shade below small objects, faster than a blur. */
export const shade = (rx: number, x = 4) => ellipse(x, 2, rx, rx * 0.22, { fill: '#17443f', opacity: 0.3 });

/** Points of a line, `step` apart. */
export function walk(points: readonly Point[], step: number): Point[] {
  const [left, right] = [points[0]?.[0] ?? 0, points.at(-1)?.[0] ?? 0];
  return range(Math.floor((right - left) / step) + 1, (i) => [left + i * step, heightAt(points, left + i * step)]);
}

export const below = (points: readonly Point[], dy: number): Point[] => points.map(([x, y]) => [x, y + dy]);
