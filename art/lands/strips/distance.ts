// Distant landmarks in flat colours without lines. Each has its base at (0, 0).
import { outline } from '../../kit/fills.ts';
import { type Drawing, group, path, stack } from '../../kit/svg.ts';
import { chance, type Point, range } from '../../scenery/shapes.ts';

/** A mountain; colours: lit side, shaded side, snow in the sun, snow in the shade. */
export function summit(
  half: number,
  height: number,
  seed: number,
  [bright, shade, snow, cold]: readonly [string, string, string, string],
): string {
  // The three lines below share this sequence, seven draws each, so their order is part of the
  // mountain's shape.
  const random = chance(seed);
  const rows = 7;
  // A line runs from the peak to the foot. The exponent above 1 makes the slope steep at the top
  // and flatter below. With a half width of 100 and a height of 70, point 3 of the right line is
  // at x = 38, give or take 7, and y = -40. Point 0 gets no shift, so the three lines meet exactly
  // at the peak.
  const line = (side: number) =>
    range(
      rows + 1,
      (i): Point => [
        side * half * (i / rows) ** 1.15 + (i && (random() - 0.5) * half * 0.14),
        -height * (1 - i / rows),
      ],
    );
  const [left, middle, right] = [line(-1), line(0.16), line(1)];
  // The outline goes down one line and back up the other. The copy matters: reverse works in
  // place, and the middle line is needed again for the other side and the snow.
  const side = (a: Point[], b: Point[], fill: string) =>
    path(`M${a.join('L')}L${[...b].reverse().join('L')}Z`, { fill });
  const cap = (a: Point[], b: Point[], fill: string) => {
    // Snow ends at the fourth point of both lines, three sevenths of the way down. The heights
    // carry no random shift, so ay holds for both.
    const [[ax, ay], [bx]] = [a[3] ?? [0, 0], b[3] ?? [0, 0]];
    // The three teeth divide the snow line into quarters. For a height of 100 it lies at -57; the
    // middle tooth hangs down to -51 and the outer two notches rise to -64.
    const teeth = [0.25, 0.5, 0.75].map((t, i) => [ax + (bx - ax) * t, ay + (i === 1 ? 0.06 : -0.07) * height]);
    return path(`M${a.slice(0, 4).join('L')}L${teeth.join('L')}L${b.slice(0, 4).reverse().join('L')}Z`, { fill });
  };
  return stack(
    side(left, middle, bright),
    side(middle, right, shade),
    cap(left, middle, snow),
    cap(middle, right, cold),
  );
}

/** Scales a path drawn for a half width and a height of 100. */
const stretched = (half: number, height: number, ...drawing: Drawing[]) =>
  group({ transform: `scale(${half / 100} ${height / 100})` }, ...drawing);

/** A table mountain of layered stone. */
export const tableland = (half: number, height: number, [bright, shade, seam]: readonly [string, string, string]) =>
  stretched(
    half,
    height,
    path('M-100 0L-78 -50L-66 -56L-56 -100H50L60 -62L74 -54L100 0Z', { fill: bright }),
    path('M16 -100H50L60 -62L74 -54L100 0H30L36 -50L20 -60Z', { fill: shade }),
    path('M-58 -86H52M-62 -72H57M-84 -36H82', outline(seam, 3, { opacity: 0.7 })),
  );

/**
 * The shaded part retraces the right-hand curve with the same control points in reverse, so the
 * two edges coincide. Change both together.
 */
export const sandhill = (half: number, height: number, [bright, shade]: readonly [string, string]) =>
  stretched(
    half,
    height,
    path('M-100 0C-50 -10 -30 -100 0 -100C30 -70 50 -10 100 0Z', { fill: bright }),
    path('M0 -100C-10 -60 24 -40 4 0H100C50 -10 30 -70 0 -100Z', { fill: shade }),
  );

/** A round hill with terraces. */
export function terraces(half: number, height: number, color: string, seam: string): string {
  // A smaller k draws the arc in towards (0, -55) instead of the ground. The top lies at -55 -
  // 38.75k: about -94 for the full hill and -69 for k = 0.35.
  const dome = (k: number) =>
    `M${-100 * k} ${-55 * (1 - k)}C${-60 * k} ${-55 - 70 * k} ${60 * k} ${-55 - 70 * k} ${100 * k} ${-55 * (1 - k)}`;
  return stretched(
    half,
    height,
    path(`${dome(1)}Z`, { fill: color }),
    [0.86, 0.7, 0.53, 0.35].map((k) => path(dome(k), outline(seam, 2, { opacity: 0.6 }))),
  );
}

/** A cone with a broken top. */
export const cone = (half: number, height: number, [bright, shade, fire]: readonly [string, string, string]) =>
  stretched(
    half,
    height,
    path('M-100 0C-50 -20 -34 -70 -18 -100L18 -96C34 -66 56 -20 100 0Z', { fill: bright }),
    path('M4 -98L18 -96C34 -66 56 -20 100 0H30C40 -40 20 -70 4 -98Z', { fill: shade }),
    path('M-18 -100L18 -96L8 -80L2 -52L-6 -78Z', { fill: fire }),
  );

/**
 * The stroke widths 16, 9 and 5 stand for trunk, branches and twigs. Each thinner stroke begins on
 * or close to a thicker one, so the parts have to be moved together.
 */
export const bareTree = (color: string): Drawing => [
  path('M0 0C-4 -60 8 -100 0 -170', outline(color, 16)),
  path('M2 -90C20 -120 50 -130 66 -170M0 -120C-20 -140 -50 -140 -64 -176', outline(color, 9)),
  path(
    'M40 -136C60 -136 76 -140 92 -134M-34 -140C-50 -128 -70 -128 -84 -134M0 -160C10 -190 6 -200 16 -222M-2 -160C-14 -186 -20 -190 -24 -214',
    outline(color, 5),
  ),
];

/** Ribs of something that was larger than a hill. */
export const ribs = (color: string): Drawing =>
  range(5, (i) => {
    // The sine makes the middle rib the highest: about 184 for the first, 208 for the third and
    // 158 for the last.
    const h = 150 + 60 * Math.sin(0.6 + i * 0.6);
    // The feet stand 62 apart, from -130 to 118, and each tip ends 70 to the right of its foot.
    // The stroke thins from 17 to 13 along the row.
    return path(
      `M${i * 62 - 130} 4C${i * 62 - 190} ${-h * 0.5} ${i * 62 - 160} ${-h} ${i * 62 - 60} ${-h * 1.04}`,
      outline(color, 17 - i),
    );
  });
