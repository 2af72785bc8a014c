// Landmarks behind the fighters. Each has its base at (0, 0), centred.
import { face, outline } from '../../kit/fills.ts';
import { at, circle, type Drawing, ellipse, path, stack, turned, zoom } from '../../kit/svg.ts';
import { lit, type ToneName, tones } from '../../kit/tones.ts';
import { masonry } from '../../scenery/coverings.ts';
import { leaves } from '../../scenery/plants.ts';
import { curve, drum, type Point, range, wall } from '../../scenery/shapes.ts';
import { blade, edged, mark, mushroom, piece } from './growth.ts';

/**
 * Lies slightly to the right of the object and belongs first in a stack, below everything else.
 * `shadow(60)` has its centre at (9, 2) and is 10.8 high from centre to edge.
 */
const shadow = (rx: number, ry = rx * 0.18) => ellipse(rx * 0.15, 2, rx, ry, { fill: '#1d4a3c', opacity: 0.2 });

/** A branch through points, with its width at the root and at the tip. */
interface Branch {
  /**
   * Run from the root to the tip. At least two are needed, since the width is spread over
   * `points.length - 1` steps.
   */
  points: readonly Point[];
  from: number;
  to: number;
}
/**
 * The widths come first because the points are a rest parameter.
 */
const branch = (from: number, to: number, ...points: Point[]): Branch => ({ points, from, to });

/** Branching wood. */
function limbs(name: ToneName, ...branches: Branch[]): string {
  // Turns the centre line into a closed, tapering outline by moving its points to both sides by
  // half the width.
  const shape = ({ points, from, to }: Branch) => {
    const side = (sign: number) =>
      points.map(([x, y], i): Point => {
        // The direction at a point is taken from its two neighbours; at either end the point
        // itself stands in for the neighbour that does not exist. These two must not coincide, or
        // the division by their distance fails.
        const [a, b] = [points[Math.max(0, i - 1)] ?? [x, y], points[Math.min(points.length - 1, i + 1)] ?? [x, y]];
        // The width changes per point, not per distance. The trunk of the date palm goes 18, 15.7,
        // 13.3, 11 over its four points, however far apart they are.
        const width = from + ((to - from) * i) / (points.length - 1);
        // Contains the division by the distance from a to b, so the next line can multiply by the
        // raw differences. For a = (0, 0), b = (0, -10) and width 8 it is 0.4, which moves the
        // point 4 to the right for sign 1 and 4 to the left for sign -1.
        const half = (sign * width) / 2 / Math.hypot(b[0] - a[0], b[1] - a[1]);
        return [x - half * (b[1] - a[1]), y + half * (b[0] - a[0])];
      });
    // Goes up one side and comes back down the other, hence the reversal. Cutting the first
    // character removes the second curve's move command, so that `L` connects both sides into one
    // outline.
    return `${curve(side(1))}L${curve(side(-1).reverse()).slice(1)}Z`;
  };
  // A light streak along the branch, moved left by a fifth of the root width. Thin branches still
  // get a streak of 1.5.
  const light = ({ points, from, to }: Branch) =>
    path(
      curve(points.map(([x, y]): Point => [x - from * 0.2, y])),
      outline(tones[name].light, Math.max(1.5, (from + to) * 0.09), { opacity: 0.45 }),
    );
  const all = branches.map(shape).join('');
  // The outlines of all branches are stroked first and the fills are laid over them. Where
  // branches meet, the fill covers the strokes inside the wood, so no line crosses a fork. Drawing
  // each branch with its own edge would bring these lines back.
  return stack(
    path(all, { fill: tones[name].edge, ...edged(name, 4.8, 1) }),
    path(all, { fill: face(name) }),
    branches.map(light),
  );
}

/** A mill whose sails are cloth. */
export function mill(roof: ToneName = 'coral'): string {
  // Drawn pointing up from the hub, with the cloth on one side of the arm only. Turning it by 20,
  // 110, 200 and 290 degrees keeps the four sails at right angles.
  const sail = (angle: number) =>
    turned(
      angle,
      piece('M-3 0V-96H3V0Z', 'wood'),
      piece('M5 -20H30L26 -94H5Z', 'cream'),
      mark('M6 -38H29M6 -56H28M6 -75H27M17 -20V-94', 'wood', 1.8),
    );
  // The sails come after the roof, as they turn in front of it, and the golden hub comes last
  // within their group to cover the inner ends of the arms.
  return stack(
    shadow(60),
    piece('M-40 0L-26 -138H26L40 0C20 8 -20 8 -40 0Z', 'cream'),
    path('M6 4L10 -138H26L40 0C30 5 18 6 6 4Z', { fill: tones.sand.deep, opacity: 0.3 }),
    piece('M-12 5V-30C-12 -44 12 -44 12 -30V5Z', 'wood'),
    piece('M-8 -84C-8 -94 8 -94 8 -84V-70H-8Z', 'lake', 0.9),
    piece('M-34 -134C-30 -172 30 -172 34 -134C16 -126 -16 -126 -34 -134Z', roof),
    at(0, -146, [20, 110, 200, 290].map(sail), circle(0, 0, 7, { fill: face('gold'), ...edged('gold', 2) })),
  );
}

/**
 * The round end is drawn over the right side of the body, and the spiral over that, so the order
 * matters.
 */
export const bale = () =>
  stack(
    shadow(40),
    piece('M-38 0V-30C-38 -52 12 -52 14 -30V0Z', 'gold'),
    mark('M-30 -14V-34M-18 -6V-30M-6 -12V-40', 'gold', 2, 0.4),
    ellipse(14, -23, 24, 25, { fill: lit('gold', 0.3), ...edged('gold') }),
    path('M9 -23a5 6 0 1 1 9 3a11 12 0 1 1 -16 -11a17 18 0 1 1 8 30', outline(tones.gold.deep, 2.4)),
  );

/**
 * The first post stands at x = 0 and the others follow to the right, 44 apart. The rails reach 6
 * past the middle of the outer posts: with 4 posts they run from -6 to 138, and the last post is
 * at 132.
 */
export const paling = (posts = 4) =>
  stack(
    piece(`M-6 -30H${posts * 44 - 38}V-24H-6ZM-6 -16H${posts * 44 - 38}V-10H-6Z`, 'wood', 0.35),
    range(posts, (i) => piece(`M${i * 44 - 5} 2V-38L${i * 44} -43L${i * 44 + 5} -38V2Z`, 'wood', 0.5)),
  );

/** A trunk so tall that its crown lies above the picture. */
export function giantTree(name: ToneName = 'wood'): string {
  // The right contour of the trunk and its root, for the dark side. The trunk's own outline
  // repeats the same curves after the roots, so a change to one must be made in the other too.
  const right = 'C30 -12 70 4 114 6C84 0 58 -20 48 -52C34 -120 34 -300 40 -900Z';
  // Continues from (-46, -44), where the left side of the trunk ends, to (114, 6), where the right
  // side starts to rise again.
  const roots =
    'C-56 -18 -84 -4 -112 4C-84 14 -60 8 -44 2C-36 10 -26 18 -12 18C-4 10 4 6 16 8C28 20 46 20 58 10C74 12 96 14 114 6';
  const bark =
    'M-16 -560C-12 -420 -18 -300 -12 -190M6 -330C8 -230 2 -160 6 -90M-22 -150C-22 -90 -30 -40 -48 -18M24 -500C20 -400 26 -320 22 -240';
  const moss =
    'M-33 -300C-16 -280 -20 -220 -32 -190ZM-46 -44C-36 -70 -22 -40 -30 -20C-44 -4 -70 0 -100 3C-70 -8 -52 -24 -46 -44Z';
  return stack(
    shadow(110, 16),
    piece(`M-36 -900C-32 -300 -30 -120 -46 -44${roots}C84 0 58 -20 48 -52C34 -120 34 -300 40 -900Z`, name),
    path(`M12 -900C10 -300 12 -120 22 -40${right}`, { fill: tones[name].edge, opacity: 0.3 }),
    mark(bark, name, 3, 0.4),
    piece('M-2 -214C12 -212 16 -196 14 -182C10 -168 -8 -168 -12 -182C-14 -198 -10 -212 -2 -214Z', name, 1),
    path(moss, { fill: lit('leaf', 0.45), opacity: 0.9 }),
  );
}

/**
 * The cut face is drawn over the top edge of the wood; the small mushroom comes last and stands in
 * front of the right root.
 */
export const stump = () =>
  stack(
    shadow(34),
    piece('M-24 -26C-26 -10 -34 0 -42 4C-20 12 22 12 42 4C32 0 26 -10 24 -26Z', 'wood'),
    ellipse(0, -26, 24, 8, { fill: lit('sand', 0.3), ...edged('wood') }),
    ellipse(0, -26, 13, 4, outline(tones.wood.base, 2)),
    at(30, 4, zoom(0.5, mushroom('gold'))),
  );

/** The ribs and the skull of a dragon of old. */
export function bones(): string {
  // Ribs stand 46 apart, from x = -130 to 54, and lean to the right. The middle one, with a height
  // of 134, is the tallest.
  const rib = (h: number, i: number) =>
    at(
      i * 46 - 130,
      0,
      piece(`M-7 4C-34 ${-h * 0.45} -22 ${-h * 0.95} 26 ${-h}C-2 ${-h * 0.8} -8 ${-h * 0.4} 7 4Z`, 'cream'),
    );
  const horn = (x: number, y: number) =>
    at(x, y, piece('M0 0C-16 -26 -40 -36 -66 -32C-44 -22 -36 -8 -14 12Z', 'cream'));
  const skull =
    'M96 4C86 -30 104 -60 136 -58C152 -56 162 -44 178 -40C196 -42 214 -40 224 -28C230 -18 226 -8 216 -4' +
    'L210 4L204 -5L196 4L190 -6L182 3L176 -6L166 2C150 -4 140 10 126 8Z';
  // One horn is drawn before the skull and one after it, so that the first seems to grow from the
  // far side.
  return stack(
    shadow(150, 14),
    [96, 122, 134, 118, 92].map(rib),
    horn(140, -52),
    piece(skull, 'cream'),
    horn(122, -46),
    piece('M128 -34C136 -44 152 -38 152 -28C146 -18 130 -20 128 -34Z', 'wood', 1),
    piece('M204 -26l10 2l-6 5Z', 'wood', 1),
  );
}

export function saguaro(): string {
  // The trunk and both arms are one set of lines, stroked twice below. The dark stroke of 31 shows
  // 2.5 on each side of the green stroke of 26, and the joints stay free of edges because the
  // whole green layer lies on top.
  const stems = 'M0 -12V-104M0 -40H-30V-72M0 -56H28V-92';
  return stack(
    shadow(34),
    path(stems, outline(tones.jade.edge, 31)),
    path(stems, outline(lit('jade', 0.5), 26)),
    path('M-6 -8V-104M-36 -46V-72M22 -62V-92', outline(lit('jade', 0.15), 5)),
    path('M7 -10V-104M-25 -46V-70M33 -64V-90', outline(lit('jade', 0.85), 3.4)),
    at(0, -118, piece('M0 4C-10 2 -12 -8 -6 -12C-3 -8 3 -8 6 -12C12 -8 10 2 0 4Z', 'coral')),
  );
}

export function datePalm(): string {
  // Drawn pointing right, with a jagged lower edge, then turned around the crown.
  const leaf = (turn: number, shade: number) =>
    turned(turn, piece('M0 -6C30 -34 76 -26 96 6L80 -2L74 8L60 -4L52 6L40 -4L30 4L20 -2L0 6Z', 'leaf', shade));
  // The crown sits at (54, -164), just above the last point of the trunk at (52, -160); move them
  // together. Its leaves go from dark to light, so the lightest ones lie in front.
  return stack(
    shadow(40),
    limbs('wood', branch(18, 11, [0, 4], [8, -60], [26, -116], [52, -160])),
    at(
      54,
      -164,
      [leaf(-150, 1), leaf(-20, 1), leaf(-172, 0.7), leaf(8, 0.7), leaf(-118, 0.4), leaf(-52, 0.4)],
      circle(-6, 6, 7, { fill: face('wood') }),
      circle(8, 8, 7, { fill: face('wood') }),
    ),
  );
}

export function snowPine(name: ToneName = 'teal'): string {
  const skirt = piece('M0 -66C12 -33 30 -13 42 0C17 10 -17 10 -42 0C-30 -13 -12 -33 0 -66Z', name);
  const snow = path('M0 -66C8 -40 17 -27 21 -22L8 -28L0 -13L-12 -22L-34 -5C-25 -20 -12 -33 0 -66Z', {
    fill: '#f6fbff',
  });
  // Tiers are drawn from the bottom up, and each hides the tip of the one below: the first ends at
  // -78, while the second starts at -48.
  const tier = (y: number, size: number) => at(0, y, zoom(size, skirt, snow));
  return stack(shadow(38), piece('M-7 2V-20H7V2Z', 'wood'), tier(-12, 1), tier(-48, 0.85), tier(-84, 0.68));
}

/**
 * The snow shares the top corners of the rock, from (-20, -52) to (42, -34), so both shapes must
 * change together.
 */
export const boulder = (name: ToneName = 'slate', hasSnow = true) =>
  stack(
    shadow(48),
    piece('M-50 4L-44 -28L-20 -52L16 -56L42 -34L52 2C24 10 -24 10 -50 4Z', name, 0.42),
    path('M16 -56L42 -34L52 2C36 7 20 8 4 8L12 -24Z', { fill: tones[name].edge, opacity: 0.35 }),
    hasSnow &&
      piece(
        'M-46 -24L-20 -52L16 -56L42 -34C34 -26 28 -34 18 -36C8 -26 0 -36 -10 -36C-20 -24 -30 -34 -46 -24Z',
        'cream',
        0,
      ),
  );

/** A line of flags from one pole to the next, and stones piled by travellers at the first. */
export function cairn(): string {
  const pole = (x: number) => piece(`M${x - 4} 4V-128H${x + 4}V4Z`, 'wood');
  const tones7: ToneName[] = ['coral', 'gold', 'cream', 'lake', 'jade', 'coral', 'gold'];
  const flag = (name: ToneName, i: number) => {
    const x = i * 24 + 14;
    // The flags hang on a sine that follows the sagging rope closely: at the middle, x = 95, it
    // gives -86 and the rope is at -88. If the poles or the rope change, 190, 34 and 120 here must
    // follow.
    return at(x, 34 * Math.sin((x / 190) * Math.PI) - 120, piece('M0 0h17l-3 24l-6 -5l-6 5Z', name));
  };
  const stone = (x: number, y: number, rx: number, ry: number, shade: number): Drawing =>
    ellipse(x, y, rx, ry, { fill: lit('stone', shade), ...edged('stone') });
  return stack(
    shadow(44),
    pole(0),
    pole(190),
    path('M0 -122Q95 -54 190 -122', outline(tones.wood.edge, 2.4)),
    tones7.map(flag),
    stone(0, -8, 38, 13, 0.35),
    stone(3, -28, 29, 11, 0.55),
    stone(-2, -45, 22, 9, 0.35),
    stone(2, -59, 15, 7, 0.55),
    stone(0, -70, 9, 5, 0.35),
  );
}

/** A tree that stands on its roots and wears beards of moss. */
export function mangrove(seed = 1, crown: ToneName = 'moss'): string {
  // The negative height turns the blades of grass upside down, so they hang. The remainder mixes
  // the lengths: the four strands get 0.6, 1.05, 0.9 and 0.75 of `length`.
  const hair = (length: number) => (i: number) => blade(i * 9 - 14, -length * (0.6 + 0.15 * ((i * 3) % 4)), 2, 4);
  const beard = (x: number, y: number, length: number) =>
    at(x, y, path(range(4, hair(length)).join(''), { fill: lit(crown, 0.75), opacity: 0.9 }));
  // The first four branches are roots that spread from about y = -60 to the ground; the other
  // three are the trunk and its two arms. The leaves cover the upper ends of these three, and the
  // beards come last, in front of the leaves.
  return stack(
    shadow(80, 12),
    limbs(
      'wood',
      branch(16, 6, [0, -60], [-22, -34], [-56, -10], [-66, 6]),
      branch(16, 6, [0, -60], [24, -30], [52, -14], [66, 8]),
      branch(16, 7, [0, -64], [-4, -30], [-20, 8]),
      branch(15, 7, [2, -64], [14, -30], [18, 10]),
      branch(34, 20, [0, -46], [-6, -110], [8, -160], [-4, -210]),
      branch(20, 8, [2, -150], [40, -190], [84, -206]),
      branch(18, 7, [2, -140], [-40, -176], [-84, -186]),
    ),
    leaves(-84, -204, 50, crown, seed, 0.12),
    leaves(88, -222, 54, crown, seed + 2, 0.16),
    leaves(-4, -246, 70, crown, seed + 5, 0.02),
    beard(-96, -166, 62),
    beard(-50, -186, 44),
    beard(60, -186, 50),
    beard(106, -180, 70),
    beard(8, -186, 38),
  );
}

/** What is left of a watchtower of the first keepers. */
export const ruin = () =>
  stack(
    shadow(90, 14),
    at(-60, 0, masonry(drum(40, 120, 0.2), 8, 5, 'sand')),
    at(
      -60,
      -120,
      ellipse(0, 0, 40, 8, { fill: tones.sand.edge }),
      piece('M-40 2V-16L-28 -16V-30L-14 -30V-12L2 -12V-22L14 -22V8C-8 12 -30 10 -40 2Z', 'sand', 0.4),
    ),
    masonry(wall([40, -70], [58, -70], [58, 6], [40, 6]), 5, 1, 'sand'),
    masonry(wall([-22, -92], [60, -86], [60, -68], [-22, -74]), 1, 4, 'sand'),
    path('M-98 -60C-80 -50 -84 -20 -70 6L-100 4Z', { fill: lit('leaf', 0.6), opacity: 0.9 }),
  );

/** A bridge of ropes from rock to rock, 300 wide. */
export const ropeBridge = () =>
  stack(
    piece('M-170 4L-160 -70L-126 -78L-112 4Z', 'earth', 0.5),
    piece('M112 4L124 -78L160 -70L172 4Z', 'earth', 0.7),
    path('M-128 -92Q0 -40 128 -92M-128 -76Q0 -18 128 -76', outline(tones.wood.edge, 4)),
    range(15, (i) => {
      // Fifteen planks lie evenly from -119 to 119; each is 13 wide, which leaves gaps of 4.
      const x = i * 17 - 119;
      // A parabola that keeps the planks on the lower rope: at x = 0 it gives -46.9, where the
      // rope is at -47. It has to change along with that rope.
      const y = -76 + 56 * (1 - (x / 128) ** 2) * 0.52;
      return piece(`M${x - 6} ${y}h13v6h-13Z`, 'wood', 0.4);
    }),
  );

/** A kite on its string. */
export const kite = (name: ToneName) =>
  stack(
    path('M0 0C-20 60 20 90 -14 150', outline(tones.wood.edge, 1.8, { opacity: 0.6 })),
    piece('M0 -46L30 -8L0 34L-30 -8Z', name),
    mark('M0 -46V34M-30 -8H30', name, 2),
    piece('M-6 52l12 -5v10ZM-2 78l12 -5v10Z', 'gold'),
  );
