// Sky, hills, roads and water. They have no outlines, so that objects stand out.
import { face, glow, ground, outline } from '../kit/fills.ts';
import { at, circle, ellipse, path, rect, stack, turned, zoom } from '../kit/svg.ts';
import { ink, lit, type ToneName, tones } from '../kit/tones.ts';
import { chance, curve, lobes, type Point, point, range } from './shapes.ts';
import { footShadow, small, solid } from './things.ts';

/**
 * Stacks three wreaths of bumps around (0, 0), then scales and moves them together, so `size`
 * leaves the anchor at (x, y). The tinted wreath comes first and is the widest; the two cream ones
 * cover its upper part and leave a shaded underside. The offsets 0, 9 and 5 give the wreaths
 * separate generators, so their bumps don't line up.
 */
export function cloud(x: number, y: number, size: number, seed: number): string {
  const puff = (cx: number, cy: number, rx: number, ry: number, fill: string, i: number) =>
    path(lobes(cx, cy, rx, ry, 10, chance(seed + i)), { fill });
  const puffs = [
    puff(0, 0, 74, 22, '#bfe6ea', 0),
    puff(-6, -8, 66, 20, '#fffdf2', 9),
    puff(-14, -22, 30, 16, '#fffdf2', 5),
  ];
  return at(x, y, zoom(size, puffs));
}

/**
 * Positions are fractions of the canvas, but cloud sizes are fixed: a wider sky spreads the clouds
 * without enlarging them. The fill refers to a gradient with the id "sky", which has to exist in
 * the drawing that contains this.
 */
export const sky = (width: number, height: number) =>
  stack(
    rect(0, 0, width, height, 0, { fill: 'url(#sky)' }),
    circle(width * 0.1, height * 0.2, height * 0.9, { fill: glow('cream'), opacity: 0.75 }),
    cloud(width * 0.16, height * 0.42, 1.1, 3),
    cloud(width * 0.86, height * 0.5, 1.3, 4),
    cloud(width * 0.62, height * 0.3, 0.7, 6),
    cloud(width * 0.02, height * 0.68, 0.9, 8),
  );

/** A mountain in haze, `half` wide to each side of its peak. */
export function peak(x: number, y: number, half: number, { color = '#8fcfd0', snow = true } = {}): string {
  // Offsets in both directions are multiples of `half`, so one number scales the whole mountain.
  // With x = 100, y = 50 and half = 200, h(1, 1.5) gives "300.0 350.0".
  const h = (dx: number, dy: number) => `${(x + dx * half).toFixed(1)} ${(y + dy * half).toFixed(1)}`;
  // Body and snow share this summit line, so the cap follows the silhouette exactly. It begins
  // with L and therefore needs a start point before it.
  const top = `L${h(-0.18, 0.16)}Q${h(0, -0.1)} ${h(0.2, 0.2)}`;
  return stack(
    path(`M${h(-1, 1.5)}${top}L${h(1, 1.5)}Z`, { fill: color }),
    snow &&
      path(`M${h(-0.3, 0.36)}${top}L${h(0.32, 0.4)}L${h(0.14, 0.34)}L${h(0, 0.5)}L${h(-0.12, 0.32)}Z`, {
        fill: '#fdfdf0',
        opacity: 0.9,
      }),
    path(`M${h(0, 0.05)}Q${h(0.11, 0.08)} ${h(0.2, 0.2)}L${h(1, 1.5)}L${h(0.3, 1.5)}L${h(0.08, 0.7)}Z`, {
      fill: '#2d7f93',
      opacity: 0.18,
    }),
  );
}

/** Height at x of a line through points. */
export function heightAt(points: readonly Point[], x: number): number {
  // Finds the first point at or to the right of x, so the points must run from left to right.
  // Index 0 is raised to 1 because the segment needs a point on its left. For (0, 100), (100, 60),
  // (200, 80) and x = 150, i is 2 and the height is 60 + 20 * 50 / 100 = 70.
  const i = Math.max(
    1,
    points.findIndex((p) => p[0] >= x),
  );
  // An empty line falls back to a flat segment from (0, 0) to (1, 0), which gives height 0 and not
  // a division by zero.
  const [[ax, ay], [bx, by]] = [points[i - 1] ?? [0, 0], points[i] ?? [1, 0]];
  return ay + ((by - ay) * (x - ax)) / (bx - ax);
}

/** Rolling ground below a line of points: lit rim, soft patches and grass. */
export function hill(points: readonly Point[], depth: number, name: ToneName, seed: number): string {
  // Patches and grass draw from this one generator in turn, so an extra draw in a patch also moves
  // the grass that follows.
  const random = chance(seed);
  const [[left], [right, foot]] = [points[0] ?? [0, 0], points.at(-1) ?? [0, 0]];
  // Picks a place at least `from` below the ridge and less than `depth` below it, provided `depth`
  // is larger than `from`. Grass starts at 16 because its blades rise 12, which keeps the tips
  // under the rim.
  const spot = (from: number): Point => {
    const x = left + (right - left) * random();
    return [x, heightAt(points, x) + from + (depth - from) * random()];
  };
  const patch = () =>
    ellipse(...spot(40), 50 + 70 * random(), 10 + 14 * random(), {
      fill: lit(name, random() < 0.5 ? 0.1 : 0.85),
      opacity: 0.35,
      filter: 'url(#blur-m)',
    });
  const grass = () =>
    path(
      `M${point(spot(16))}q-2 -6 -5 -9m7 9q0 -7 1 -12m1 12q2 -5 6 -8`,
      outline(lit(name, 0.2 + 0.8 * random()), 2, { opacity: 0.75 }),
    );
  const ridge = curve(points);
  // The number of tufts follows the area: a hill 900 wide and 200 deep gets 180000 / 3600 = 50.
  // The soil is drawn 60 deeper than the details reach.
  return stack(
    path(`${ridge}V${foot + depth + 60}H${left}Z`, { fill: ground(name) }),
    range(14, patch),
    path(ridge, outline(lit(name, 0), 5, { opacity: 0.8 })),
    at(0, 5, path(ridge, outline(lit(name, 0.1), 8, { opacity: 0.35 }))),
    range(Math.round(((right - left) * depth) / 3600), grass),
  );
}

/** A point of a road or river, with its width there. */
export type Way = readonly [x: number, y: number, width: number];

/** The outline of a road or river through points. It is narrower where it runs sideways, for perspective. */
export function band(points: readonly Way[]): string {
  const edge = (side: number) =>
    points.map(([x, y, w], i): Point => {
      const [a, b] = [points[Math.max(0, i - 1)] ?? [x, y], points[Math.min(points.length - 1, i + 1)] ?? [x, y]];
      // The doubled distance turns the full width into half a width per side. A way straight down
      // with width 40 gets edges 20 to the left and right; one that runs sideways gets only 10
      // above and below. A way needs at least two distinct points, or this length is 0.
      const length = Math.hypot(b[0] - a[0], b[1] - a[1]) * 2;
      return [x - (side * w * (b[1] - a[1])) / length, y + (side * w * 0.5 * (b[0] - a[0])) / length];
    });
  // The second edge runs backwards and loses its leading M, so the L joins both edges into one
  // closed outline.
  return `${curve(edge(-1))}L${curve(edge(1).reverse()).slice(1)}Z`;
}

/** Trodden paths. */
export function roads(...ways: (readonly Way[])[]): string {
  const random = chance(ways.length);
  // Joining the bands into one path lets the translucent border be painted once, so crossings
  // don't darken. The lighter fill on top then hides the border lines inside a crossing.
  const shapes = ways.map(band).join('');
  const pebbles = ([x, y, w]: Way, i: number) =>
    range(3, () =>
      ellipse(x + (random() - 0.5) * w * 0.7, y + (random() - 0.5) * 30, 3 + 4 * random(), 2 + random(), {
        fill: i % 2 ? tones.sand.deep : tones.sand.light,
        opacity: 0.55,
      }),
    );
  return stack(
    path(shapes, { ...outline(tones.sand.deep, 8), fill: tones.sand.deep, opacity: 0.6 }),
    path(shapes, { fill: lit('sand', 0.3) }),
    ways.flat().map(pebbles),
  );
}

export const rock = () =>
  stack(
    footShadow(26, 8),
    small('M-24 2C-26 -12 -14 -24 0 -24C14 -24 26 -14 24 2C10 8 -10 8 -24 2Z', face('stone')),
    path('M-14 -10C-12 -16 -6 -18 0 -18', outline('#fff', 3, { opacity: 0.7 })),
  );

/** A small flying dragon. */
export function dragonling(name: ToneName = 'coral'): string {
  // The same wing is used twice: shaded and shifted behind the body, then in full colour over it.
  // The order of the layers below creates the depth.
  const wing = 'M0 0C-2 -26 16 -50 46 -58C42 -46 46 -36 52 -30C40 -30 34 -24 34 -14C24 -18 16 -12 14 0Z';
  const body =
    'M-52 -20C-54 -36 -40 -44 -28 -40C-16 -38 -12 -28 -14 -18C4 -20 24 -10 22 6' +
    'C20 22 -8 26 -20 12C-26 4 -26 -4 -28 -8C-38 -4 -50 -8 -52 -20Z';
  const belly = 'M-18 6C-16 -2 -8 -2 -2 4C4 10 10 14 16 14C6 22 -12 20 -18 6Z';
  return stack(
    at(-8, -12, solid(wing, lit(name, 0.95))),
    solid('M14 4C34 8 50 2 58 -10L72 -14L66 2C54 18 32 24 10 18Z', face(name)),
    solid(body, face(name)),
    path(belly, { fill: tones.cream.base, opacity: 0.9 }),
    small('M-24 -38C-22 -48 -14 -52 -6 -52C-10 -46 -12 -38 -16 -34Z', face('cream')),
    ellipse(-35, -27, 4.5, 6, { fill: ink }),
    circle(-36.5, -29.5, 1.9, { fill: '#fff' }),
    circle(-26, -20, 3.5, { fill: '#ffb3a0', opacity: 0.8 }),
    at(
      2,
      -10,
      solid(wing, face(name)),
      path('M8 -4C12 -24 26 -44 46 -58M11 -4C20 -16 36 -26 51 -30', outline(tones[name].edge, 2, { opacity: 0.6 })),
    ),
  );
}

/** Sparks of light and falling ginkgo leaves. */
export function motes(count: number, width: number, height: number, seed: number): string[] {
  const random = chance(seed);
  const spark = [circle(0, 0, 9, { fill: glow('lamp') }), circle(0, 0, 2.2, { fill: '#fffbe0' })];
  const leaf = small(
    'M0 12V2C-8 2 -12 -4 -12 -10C-6 -14 -2 -13 0 -9C2 -13 6 -14 12 -10C12 -4 8 2 0 2Z',
    face('ginkgo'),
  );
  // Odd indexes become sparks and even ones leaves, so the two kinds alternate. Position and turn
  // take three draws per mote, in that order.
  return range(count, (i) =>
    at(
      Math.round(random() * width),
      Math.round(random() * height),
      turned(Math.round(random() * 360), zoom(0.8, i % 2 ? spark : leaf)),
    ),
  );
}
