interface Box {
  w: number;
  h: number;
}

export interface Page<T> {
  width: number;
  height: number;
  places: (T & { x: number; y: number })[];
}

/** Top edge of the filled area: segments of equal height, from left to right. */
interface Step {
  x: number;
  y: number;
  w: number;
}

/** Splits boxes, in their order, into groups of about equal area, each about as large as `area`. */
export function groups<T extends Box>(boxes: readonly T[], area: number): T[][] {
  const whole = boxes.reduce((sum, { w, h }) => sum + w * h, 0);
  const count = Math.ceil(whole / area);
  const found: T[][] = Array.from({ length: count }, () => []);
  let before = 0;
  for (const box of boxes) {
    const middle = before + (box.w * box.h) / 2;
    found[Math.floor((middle / whole) * count)]?.push(box);
    before += box.w * box.h;
  }
  return found.filter(({ length }) => length > 0);
}

/** Packs boxes onto as few pages as possible, the tallest first, each as high up as the earlier ones allow. */
export function pack<T extends Box>(boxes: readonly T[], most: number): Page<T>[] {
  const area = boxes.reduce((sum, { w, h }) => sum + w * h, 0);
  const widest = Math.max(0, ...boxes.map(({ w }) => w));
  const width = Math.min(most, Math.max(widest, Math.ceil(Math.sqrt(area * 1.08))));
  const pages: Page<T>[] = [];
  let left = [...boxes].sort((a, b) => b.h - a.h || b.w - a.w);
  while (left.length) {
    const { page, rest } = fill(left, width, most);
    if (!page.places.length) throw new Error(`A picture is larger than ${most} pixels`);
    pages.push(page);
    left = rest;
  }
  return pages;
}

/** Fills one page, and returns the boxes that didn't fit. */
function fill<T extends Box>(boxes: readonly T[], width: number, most: number): { page: Page<T>; rest: T[] } {
  let rim: Step[] = [{ x: 0, y: 0, w: width }];
  const places: Page<T>['places'] = [];
  const rest: T[] = [];
  for (const box of boxes) {
    const spots = rim.filter(({ x }) => x + box.w <= width).map(({ x }) => ({ x, y: heightUnder(rim, x, box.w) }));
    const spot = spots.sort((a, b) => a.y - b.y || a.x - b.x)[0];
    if (!spot || spot.y + box.h > most) rest.push(box);
    else {
      places.push({ ...box, ...spot });
      rim = raise(rim, { x: spot.x, y: spot.y + box.h, w: box.w });
    }
  }
  const right = Math.max(0, ...places.map(({ x, w }) => x + w));
  const bottom = Math.max(0, ...places.map(({ y, h }) => y + h));
  return { page: { width: right, height: bottom, places }, rest };
}

const heightUnder = (rim: Step[], x: number, w: number) =>
  Math.max(...rim.filter((step) => step.x < x + w && step.x + step.w > x).map(({ y }) => y));

function raise(rim: Step[], top: Step): Step[] {
  const end = top.x + top.w;
  const before = rim.filter(({ x }) => x < top.x).map((step) => ({ ...step, w: Math.min(step.w, top.x - step.x) }));
  const after = rim
    .filter(({ x, w }) => x + w > end)
    .map((step) => ({ x: Math.max(step.x, end), y: step.y, w: step.x + step.w - Math.max(step.x, end) }));
  return [...before, top, ...after];
}
