// Interiors of the village's houses, composed of walls, windows, beams and lamps. Light comes from the upper left.
import {
  at,
  circle,
  clipped,
  type Drawing,
  dusk,
  ellipse,
  face,
  glow,
  ink,
  inked,
  lit,
  mix,
  outline,
  path,
  rect,
  stack,
  type ToneName,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import * as land from '../scenery/index.ts';

/** A wall of upright boards. */
export const boards = (width: number, height: number, tone: ToneName = 'wood', board = 58): string => {
  // The random source is fed with the size alone, so 750 + 400 and 400 + 750 pass the same number.
  // Each board then takes 13 values in a fixed order: one for its shade and four for each of its
  // three streaks of grain. One more call in between would change all the boards after it.
  const random = land.chance(width + height);
  return stack(
    land.range(Math.ceil(width / board), (i) => {
      // For random numbers from 0 to 1 the shade lies between 0.62 and 0.84. The count of boards
      // is rounded up and nothing is cut here: a width of 750 with boards of 58 gives 13 boards
      // that end at 754, so the caller's edge has to hide the rest.
      const shade = 0.62 + 0.22 * random();
      return [
        rect(i * board, 0, board, height, 0, { fill: lit(tone, shade), stroke: tones[tone].edge, strokeWidth: 2.5 }),
        path(`M${i * board + 6} 0V${height}`, outline(tones[tone].light, 2, { opacity: 0.25 })),
        land.range(3, () => {
          // A streak starts at least 12 from the left edge of its board and 14 from the right one,
          // so its slight bulge stays on the board. Its start may be at any height, and a low one
          // runs past the foot of the wall.
          const [x, y] = [i * board + 12 + random() * (board - 26), random() * height];
          return path(
            `M${x} ${y}q6 ${20 + random() * 30} 0 ${60 + random() * 40}`,
            outline(tones[tone].edge, 2, { opacity: 0.3 }),
          );
        }),
      ];
    }),
  );
};

/** A wall of rough stones. */
export const stones = (width: number, height: number, tone: ToneName = 'slate', size = 54): string => {
  // Width counts three times here, so that swapping width and height passes another number, unlike
  // in `boards`.
  const random = land.chance(width * 3 + height);
  // A row is 0.62 of a stone high. With stones of 54 that is 33.48, and a wall of 400 needs 11.95
  // rows, rounded up to 12.
  const rows = Math.ceil(height / (size * 0.62));
  const row = (j: number) =>
    land.range(Math.ceil(width / size) + 1, (i) => {
      // Odd rows move left by half a stone, so the joints don't line up. The extra stone in each
      // row fills the gap that this leaves on the right.
      const [x, y] = [i * size - (j % 2) * size * 0.5, j * size * 0.62];
      return [
        rect(x + 2, y + 2, size - 4, size * 0.62 - 4, 11, { fill: lit(tone, 0.55 + 0.35 * random()) }),
        path(`M${x + 10} ${y + 7}H${x + size * 0.5}`, outline(tones[tone].light, 2.5, { opacity: 0.35 })),
      ];
    });
  // The dark ground must come first: stones are 4 smaller than their cell in both directions, and
  // it shows between them as mortar.
  return stack(
    rect(0, 0, width, height, 0, { fill: mix(tones[tone].deep, tones[tone].edge, 0.6) }),
    land.range(rows, row),
  );
};

/** Floorboards that run towards the viewer from the foot of a wall at y = 0. */
export const floor = (width: number, depth: number, tone: ToneName = 'wood'): string => {
  // Seams fan out from the middle: they are 44 apart at the wall and 130 apart at the front, which
  // gives the perspective. The 27 seams run from -13 to 13 and span 1144 at the wall, so a wider
  // floor would have bare edges there.
  const middle = width / 2;
  const seam = (i: number) => `M${middle + i * 44} 0L${middle + i * 130} ${depth}`;
  return stack(
    rect(0, 0, width, depth, 0, { fill: face(tone) }),
    path(land.range(27, (i) => seam(i - 13)).join(''), outline(tones[tone].edge, 3, { opacity: 0.45 })),
    rect(0, 0, width, 26, 0, { fill: tones[tone].edge, opacity: 0.35 }),
    path(`M0 0H${width}`, outline(ink, 3)),
  );
};

/** A round window, positioned by its centre, with the view through it. */
export const roundWindow = (r: number, view: Drawing): string =>
  stack(
    circle(0, 0, r * 1.7, { fill: glow('lamp'), opacity: 0.5 }),
    circle(0, r * 0.05, r * 1.17, { fill: tones.wood.edge, ...inked }),
    circle(0, 0, r * 1.17, { fill: face('wood'), ...inked }),
    circle(0, 0, r * 1.06, outline(tones.gold.base, r * 0.06)),
    clipped(circle(0, 0, r), view),
    circle(0, 0, r, outline(ink, 4)),
    path(`M0 ${-r}V${r}M${-r} 0H${r}`, outline(ink, r * 0.1)),
    path(`M0 ${-r}V${r}M${-r} 0H${r}`, outline(tones.wood.light, r * 0.05)),
  );

/** The valley on a sunny day, around (0, 0). */
export const sunnyValley = (r: number): string =>
  zoom(
    r / 120,
    at(-150, -150, land.sky(300, 200)),
    land.peak(-60, -16, 70),
    land.peak(50, -30, 80),
    land.hill(
      [
        [-150, 44],
        [-40, 30],
        [60, 46],
        [150, 30],
      ],
      120,
      'meadow',
      4,
    ),
    at(-62, 62, zoom(0.7, land.tree('leaf', 3))),
    at(70, 70, zoom(0.6, land.pine())),
  );

/** A heavy beam under the ceiling, with iron bands. */
export const beam = (width: number, tone: ToneName = 'wood'): string =>
  stack(
    rect(-10, 10, width + 20, 44, 4, { fill: tones[tone].edge, opacity: 0.5 }),
    rect(-10, 0, width + 20, 40, 4, { fill: face(tone), ...inked }),
    path(`M0 9H${width}`, outline(tones[tone].light, 3, { opacity: 0.6 })),
    land.range(4, (i) => rect(width * (0.1 + 0.265 * i), -4, 18, 48, 3, { fill: face('slate'), ...thin })),
  );

/** Flags on a slack line between two points. */
export const bunting = (width: number, sag: number, colors: readonly ToneName[]): string => {
  // One flag for about 40 of width: 750 gives 18.75, rounded to 19. A width below 20 gives no
  // flags and just the line.
  const count = Math.round(width / 40);
  // The same curve as the line below. A quadratic curve with its control point at twice the sag
  // has the height 4 · sag · t · (1 - t), so it reaches exactly `sag` in the middle. If one of the
  // two changes, the flags leave the line.
  const hang = (t: number) => 4 * sag * t * (1 - t);
  const flag = (i: number) => {
    // Flags sit in the middle of equal sections, so none hangs at an end. With four flags they are
    // at 1/8, 3/8, 5/8 and 7/8 of the width. Colours repeat in order, and an empty list falls back
    // to jade.
    const [x, y] = [((i + 0.5) / count) * width, hang((i + 0.5) / count)];
    return land.small(`M${x - 15} ${y}H${x + 15}L${x} ${y + 32}Z`, face(colors[i % colors.length] ?? 'jade'));
  };
  return stack(path(`M0 0Q${width / 2} ${sag * 2} ${width} 0`, outline(ink, 3)), land.range(count, flag));
};

/** A lantern on a chain; `drop` is the length of the chain. */
export const hanging = (drop: number, size = 1.5): string =>
  stack(
    path(`M0 0V${drop}`, outline(ink, 4)),
    path(`M0 0V${drop}`, outline(tones.gold.base, 1.8, { strokeDasharray: '5 5' })),
    circle(0, drop + 24, 90, { fill: glow('lamp'), opacity: 0.6 }),
    at(0, drop, zoom(size, land.lantern())),
  );

/** A wall shelf with objects on it. */
export const shelf = (width: number, ...things: Drawing[]): string =>
  stack(
    things,
    path('M14 10V34L30 12Z', { fill: face('wood'), ...thin }),
    path(`M${width - 14} 10V34L${width - 30} 12Z`, { fill: face('wood'), ...thin }),
    rect(0, 0, width, 12, 4, { fill: face('wood'), ...thin }),
    rect(4, 14, width - 8, 8, 3, { fill: tones.wood.edge, opacity: 0.35 }),
  );

/** A nest of straw, 2 `r` wide, with its contents. */
export const straw = (r: number, ...inside: Drawing[]): string => {
  const random = land.chance(Math.round(r));
  const stalk = () => {
    // A slope of up to 0.45 radians either way, a centre within 0.85 `r` of the middle, and a
    // height from 0.02 to 0.28 `r` below the rim, which keeps the stalks on the front of the nest.
    const [a, x, y] = [random() * 0.9 - 0.45, (random() - 0.5) * 1.7 * r, (random() * 0.26 + 0.02) * r];
    const [dx, dy] = [Math.cos(a) * r * 0.24, Math.sin(a) * r * 0.12];
    return `M${(x - dx).toFixed(1)} ${(y - dy).toFixed(1)}L${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`;
  };
  // The contents lie between the dark hollow and the front of the nest, which hides their lower
  // part. The front is drawn for a radius of 100 and scaled. Both bundles of stalks draw from one
  // random source, so the light ones don't repeat the dark ones.
  return stack(
    ellipse(r * 0.08, r * 0.3, r * 1.06, r * 0.22, { fill: dusk, opacity: 0.35, filter: 'url(#blur-s)' }),
    ellipse(0, 0, r * 0.9, r * 0.2, { fill: tones.sand.edge, ...inked }),
    inside,
    zoom(
      r / 100,
      path('M-100 -6C-50 20 50 20 100 -6C98 28 50 40 0 40C-50 40 -98 28 -100 -6Z', { fill: face('gold'), ...inked }),
    ),
    path(land.range(46, stalk).join(''), outline(tones.gold.edge, 2.4, { opacity: 0.55 })),
    path(land.range(20, stalk).join(''), outline(tones.gold.light, 2.4, { opacity: 0.9 })),
  );
};
