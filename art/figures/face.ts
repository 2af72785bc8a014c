// Eyes and mouths, which change with a figure's mood.
import { type Brush, LINE } from './brush.ts';
import { type Color, mix } from './color.ts';
import { along, curve, item, type Line, type Point, path, place, points } from './outline.ts';
import type { Eye, Skull } from './skulls.ts';

/** Heights of the upper lid at the outer corner, in the middle, at the inner corner, as shares of the eye's half height; brow likewise. */
interface Look {
  /**
   * Larger shares are higher above the centre of the eye. An inner value below the outer one
   * slopes the lid down towards the nose.
   */
  lid: readonly [number, number, number];
  brow: readonly [number, number, number];
  /**
   * Half the pupil's width as a share of the eye's half width; its height is the same for all
   * looks.
   */
  pupil: number;
  lash?: boolean;
  /**
   * Draws a thicker brow, even for skulls that otherwise have none.
   */
  heavy?: boolean;
  spark?: boolean;
}

/**
 * Checked against the look type while the literal keys survive, from which the names of eyes are
 * derived.
 */
const EYES = {
  round: { lid: [0.66, 1, 0.7], brow: [1.26, 1.44, 1.4], pupil: 0.5 },
  gentle: { lid: [0.5, 0.84, 0.66], brow: [1.2, 1.5, 1.56], pupil: 0.48, lash: true },
  fierce: { lid: [0.8, 0.74, 0.2], brow: [1.3, 1.14, 0.62], pupil: 0.36, heavy: true },
  sleepy: { lid: [0.3, 0.46, 0.34], brow: [1.1, 1.3, 1.2], pupil: 0.46 },
  sly: { lid: [0.7, 0.66, 0.36], brow: [1.3, 1.3, 0.95], pupil: 0.2, heavy: true },
  bright: { lid: [0.7, 1.06, 0.76], brow: [1.5, 1.7, 1.56], pupil: 0.56, spark: true },
} satisfies Record<string, Look>;

export type EyesName = keyof typeof EYES;

/** `flip` is −1 for the far eye: its lid is mirrored, its highlights are not. */
function openEye(b: Brush, [x, y, w, h]: Eye, look: Look, iris: Color, flip: number, brows: boolean): string {
  const { lid, brow, pupil, lash, spark, heavy } = look;
  // Scales shares to the size of the eye and mirrors them for the far one. Points without a bend
  // get 1.
  const at = (line: Line) =>
    place(x, y, 1, 0, flip)(points(line).map(([px, py, bend]): Point => [px * w, py * h, bend ?? 1]));
  // Not mirrored, so pupils look the same way and highlights sit on the same side in both eyes.
  // With a half width of 20, a pupil of 0.5 is 10 wide to each side and its centre 2 to the right.
  const oval = (cx: number, cy: number, rx: number, ry: number) =>
    place(
      x,
      y,
    )([
      [(cx - rx) * w, cy * h],
      [cx * w, (cy - ry) * h],
      [(cx + rx) * w, cy * h],
      [cx * w, (cy + ry) * h],
    ]);
  // A positive argument lowers the lid line: a middle height of 1 lies at −1, and at −0.7 with
  // 0.3.
  const lidAt = (lower: number): Point[] => [
    [-0.8, lower - lid[0]],
    [0, lower - lid[1]],
    [0.86, lower - lid[2]],
  ];
  const white = path(curve(at([[-1, 0.18], ...lidAt(0), [1, 0.2], [0.58, 0.88], [-0.5, 0.92]])));
  // Taken anew for each eye; shared ids would give one eye the clip of the other.
  const [clip, shine] = [b.id(), b.id()];
  const stop = (offset: number, color: Color) => `<stop offset="${offset}" stop-color="${color}"/>`;
  const stops = stop(0.15, mix(iris, '#2a1420', 0.68)) + stop(0.6, iris) + stop(1, mix(iris, '#fff8c8', 0.7));
  // The lid's shade goes over iris and pupil but under the highlights, which therefore stay
  // bright. The reversed lid line closes the shaded area.
  const inside = [
    b.fill(oval(0.1, 0.08, 0.86, 0.9), `url(#${shine})`),
    b.fill(oval(0.1, 0.02, pupil, 0.58), '#2b1218'),
    b.fill(at([[-1.3, -1.4], [1.3, -1.4], ...lidAt(0.3).reverse()]), '#3a1a20', 0.32), // the lid's shade
    b.fill(oval(-0.2, -0.32, 0.33, 0.27), '#fff'),
    b.fill(oval(0.46, 0.44, 0.16, 0.13), '#fff', 0.92),
    spark ? b.fill(oval(-0.2, 0.5, 0.1, 0.08), '#fff', 0.9) : '',
  ];
  // The far brow starts at −0.3 instead of −0.72, which shortens its outer end.
  const browLine = [flip < 0 ? [-0.3, 0.03 - brow[1]] : [-0.72, -brow[0]], [0.06, -brow[1]], [0.78, -brow[2]]] as const;
  return [
    `<linearGradient id="${shine}" x1="0" y1="0" x2="0" y2="1">${stops}</linearGradient>`,
    `<clipPath id="${clip}"><path d="${white}"/></clipPath><path d="${white}" fill="#fffaf0"/>`,
    `<g clip-path="url(#${clip})">${inside.join('')}</g>${b.outlined(white, 'none', 2.4)}`,
    b.fill(at([[-1.2, 0.1, 0.3], ...lidAt(-0.09), [1.1, 0.02, 0.3], ...lidAt(0.18).reverse()]), LINE),
    lash ? b.ink(at('-1 -0.1, -1.4 -0.3'), 3) : '',
    brows || heavy ? b.ink(at(browLine as readonly Point[]), heavy ? 6 : 4.2) : '',
  ].join('');
}

/** Both eyes in their three states. */
export function drawEyes(
  b: Brush,
  { nearEye, farEye, noBrows }: Pick<Skull, 'nearEye' | 'farEye' | 'noBrows'>,
  name: EyesName,
  iris: Color,
) {
  // The far eye comes first, so that the near one covers it where they overlap.
  const both = (draw: (eye: Eye, flip: number) => string) => draw(farEye, -1) + draw(nearEye, 1);
  const line = ([x, y, w, h]: Eye, flip: number, shape: Line, width: number) =>
    b.ink(place(x, y, 1, 0, flip)(points(shape).map(([px, py, bend]): Point => [px * w, py * h, bend ?? 1])), width);
  return {
    eyesOpen: both((eye, flip) => openEye(b, eye, EYES[name], iris, flip, !noBrows)),
    eyesShut: both(
      (eye, flip) =>
        line(eye, flip, '-1.05 0.06, -0.5 0.38, 0.3 0.42, 1 0.12', 5) + line(eye, flip, '-0.86 0.22, -1.2 0.46', 3.4),
    ),
    eyesHurt: both((eye, flip) => line(eye, flip, '-0.9 -0.5, 0.8 0.08 0, -0.9 0.62', 5.4)),
  };
}

/** An opening with a tongue at its bottom. */
export function openMouth(b: Brush, line: Line): string {
  const all = points(line);
  const xs = all.map(([x]) => x);
  const [left, right, low] = [Math.min(...xs), Math.max(...xs), Math.max(...all.map(([, y]) => y))];
  // Scaled by 0.3 of the mouth's width: a mouth 50 wide gets a tongue 30 wide. Its lower part
  // hangs below the opening and is clipped.
  const tongue = place((left + right) / 2, low, (right - left) * 0.3)('-1 0, -0.4 -0.55, 0.5 -0.5, 1 0, 0 0.6');
  return b.hollow(all, '#8c2f3c', b.fill(tongue, '#f58a86'));
}

/**
 * The root starts 1 above the given point, to be covered by a lip line drawn later.
 */
export const fang = (b: Brush, x: number, y: number, height = 11) =>
  b.outlined(`M${x - 5} ${y - 1}L${x} ${y - 1 + height}L${x + 5} ${y - 1}Z`, '#fffaf0', 2.4);

/** The closed, the open and the wailing mouth of a skull. `jaw` is the colour of the chin that drops. */
export function drawMouths(b: Brush, { outline, smile, fangs, beak }: Skull, grins: boolean, jaw: Color) {
  const lips = points(smile);
  const [from, to] = [item(lips, 0), item(lips, -1)];
  const lowest = (line: readonly Point[]) => Math.max(...line.map(([, y]) => y));
  const [low, mid] = [lowest(lips), (from[0] + to[0]) / 2];
  // Shares run from 0 to 1 along the smile and pick one of 41 samples; 0.22 picks number 9.
  const teeth = (shares: number[]) =>
    shares
      .map((share) => item(along(lips, 41), Math.round(share * 40)))
      .map(({ x, y }) => fang(b, x, y))
      .join('');

  // A grin opens the near half of the smile, as far as the chin leaves room.
  const room = Math.min(1, (lowest(points(outline)) - low - 5) / 15);
  // Six samples, from 10% to 60% of the smile. With the chin 17 below the smile's lowest point,
  // the room is (17 − 5) / 15 = 0.8, and the deepest drop 12, which leaves 5 above the chin.
  const lip = along(lips, 11)
    .slice(1, 7)
    .map(({ x, y }): Point => [x, y]);
  // One drop for each lip sample, in reversed order: the 2 belongs to the sample farthest along
  // the smile. Keep both counts equal, since a missing drop counts as 0.
  const drop = [2, 11, 15, 15, 11, 3];
  const under = [...lip].reverse().map(([x, y], i): Point => [x - 1, y + room * (drop[i] ?? 0)]);
  const corner: Point[] = [[from[0] - 4, from[1] + 3], from, [from[0] + 3, from[1] - 5]];
  // The lip line comes after opening and fangs and covers their upper edges. Beaks never grin.
  const mouthShut =
    (grins && !beak ? openMouth(b, [...lip, ...under]) : '') + teeth(fangs) + b.ink(lips, 4) + b.ink(corner, 3.6);

  // The jaw drops below the face and melts into the cheek; in front of it a hollow with the tongue.
  const chin: Point[] = [
    [from[0] - 6, from[1] - 8],
    [mid, low - 18],
    [to[0] - 2, to[1] - 6],
    [to[0] - 6, low + 16],
    [mid + 14, low + 34],
    [mid - 18, low + 30],
    [from[0] - 2, low + 12],
  ];
  // Follows the smile above and stays 10 higher than the chin below, so that a strip of jaw
  // remains visible.
  const throat: Point[] = [
    [from[0] + 2, from[1] + 1, 0.3],
    ...lips.slice(1, -1),
    [to[0] - 6, to[1] + 4, 0.3],
    [to[0] - 14, low + 12],
    [mid + 10, low + 24],
    [mid - 14, low + 20],
    [from[0] + 10, low + 6],
  ];
  // The fade is vertical and only 10 units long, around the lowest point of the smile.
  const melting: Line = [
    [mid, low - 6],
    [mid, low + 4],
  ];
  // The chin goes first, then the hollow on it. Without a beak, two teeth hang at fixed places,
  // whatever fangs the skull has.
  const mouthOpen =
    b.solid(chin, jaw, { depth: 7, fade: melting }) + openMouth(b, throat) + (beak ? '' : teeth([0.22, 0.78]));
  const wail = place(mid, low)('-24 -1, -14 -15, 8 -18, 26 -6, 18 2, 0 -3');
  return { mouthShut, mouthOpen, mouthHurt: beak ? mouthShut : openMouth(b, wail) };
}
