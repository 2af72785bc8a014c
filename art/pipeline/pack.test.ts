/*
 * Checks pack() and groups() with generated boxes, seeded or computed so that each run sees the
 * same ones. The tests look at properties of the result, not at exact positions.
 */
import { expect, test } from 'vitest';
import { chance } from '../scenery/shapes.ts';
import { groups, type Page, pack } from './pack.ts';

/**
 * Boxes that merely touch don't overlap, hence the strict comparisons.
 */
const overlaps = ({ places }: Page<{ w: number; h: number }>) =>
  places.some((a, i) =>
    places.slice(i + 1).some((b) => a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h),
  );

test('boxes find room on as many pages as they need, beside each other and inside the page', () => {
  const random = chance(3);
  const boxes = Array.from({ length: 300 }, () => ({
    w: 5 + Math.round(random() * 90),
    h: 5 + Math.round(random() * 60),
  }));
  const pages = pack(boxes, 400);
  expect(pages.length).toBeGreaterThan(1);
  expect(pages.flatMap(({ places }) => places)).toHaveLength(boxes.length);
  expect(pages.some(overlaps)).toBe(false);
  expect(
    pages.every(
      ({ width, height, places }) =>
        Math.max(width, height) <= 400 && places.every(({ x, y, w, h }) => x + w <= width && y + h <= height),
    ),
  ).toBe(true);
  // Even an empty page can't hold this box, so pack() must throw instead of looping forever.
  expect(() => pack([{ w: 500, h: 10 }], 400)).toThrow('larger than 400');
});

test('large atlases are split into groups of about equal area, which keep the order', () => {
  const boxes = Array.from({ length: 40 }, (_, i) => ({ w: 10 + (i % 7), h: 20, i }));
  const found = groups(boxes, 2000);
  const areas = found.map((group) => group.reduce((sum, { w, h }) => sum + w * h, 0));
  expect(found.flat()).toEqual(boxes);
  // The widths add up to 515, so the area is 10300, and 10300 / 2000 rounds up to 6.
  expect(found).toHaveLength(6);
  expect(Math.max(...areas) - Math.min(...areas)).toBeLessThan(2 * 16 * 20);
});
