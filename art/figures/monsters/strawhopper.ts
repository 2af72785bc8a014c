/*
 * Draws a long-eared figure of straw in one of three colour sets and joins it with the 'upright'
 * build. `stalks` adds thin strands, in a darker shade of the part's own colour, to the trunk,
 * feet and head. Most of the face is written relative to one point through `face`, while limbs and
 * ears are placed by their own helpers.
 */
import { assemble, monster } from '../assemble.ts';
import { type Brush, brush, LINE } from '../brush.ts';
import { type Color, distant, mix } from '../color.ts';
import { drawEyes, openMouth } from '../face.ts';
import { type Line, place } from '../outline.ts';

/**
 * Moves outlines to a common centre for the head: '60 6' on the nose becomes 70, -150. Ears, cheek
 * glow and the centres for `drawEyes` don't go through it, so shifting the head means changing
 * those numbers too.
 */
const face = place(10, -156);

/** Stalks that show in a bundle of straw. */
const stalks = (b: Brush, color: Color, ...lines: Line[]) =>
  lines.map((line) => b.ink(line, 2.6, mix(color, LINE, 0.35))).join('');

/** A hare bound of straw, with a ribbon around its neck. */
export const strawhopper = monster(
  [
    { straw: '#f0c860', pale: '#fff0b8', rope: '#a8683c', ribbon: '#d9534a' },
    { straw: '#d9a070', pale: '#fbe0c0', rope: '#7a4c38', ribbon: '#4f9fc0' },
    { straw: '#b8c480', pale: '#eef4cc', rope: '#6a7040', ribbon: '#b868c0' },
  ],
  ({ straw, pale, rope, ribbon }) => {
    const b = brush('strawhopper');
    // The strands are placed with the same `x` as the foot and get the same `color`. The far foot
    // therefore has strands that match its `distant` shade.
    const foot = (x: number, color: Color) =>
      b.solid(place(x, 0)('-16 -50, 10 -50, 18 -28, 12 -14, 34 -12, 42 -2, 32 4, -14 4, -22 -12, -24 -34'), color, {
        depth: 6,
        inside: stalks(b, color, place(x, 0)('-10 -40, -8 -20'), place(x, 0)('4 -38, 4 -20')),
      });
    const paw = (x: number, color: Color) =>
      b.solid(
        place(x, 0)('-12 -112, 6 -110, 12 -90, 16 -72, 10 -62, 2 -70 0.2, -4 -58, -10 -68 0.2, -18 -66, -18 -88'),
        color,
        { depth: 5 },
      );
    // The ear turns around a point near its foot at (x, -204), so the turns 18 and -14 spread the
    // tips apart while the feet stay within the skull. The inner colour comes from `pale` on both
    // sides, not from `color`.
    const ear = (x: number, turn: number, color: Color) => {
      const at = place(x, -204, 1, turn);
      return b.solid(at('-14 8, -22 -36, -16 -84, 0 -112 0.2, 14 -78, 18 -36, 14 8'), color, {
        depth: 6,
        inside: b.fill(at('-5 4, -9 -36, -2 -84 0.2, 7 -40, 6 4'), mix(pale, '#ff9a8a', 0.35)),
      });
    };
    // The order within a part decides what covers what. The tail goes first in `body`, so the
    // trunk hides where it starts, and the rope goes last. In `neck` both loops of the bow start
    // at (6, -102), and the knot around (7, -101) comes after them to cover that point. The teeth
    // come before the line of the shut mouth for the same reason. All three mouths use `face`, so
    // they stay on the head together.
    return assemble(
      { build: 'upright' },
      {
        armFar: paw(34, distant(straw)),
        legFar: foot(18, distant(straw)),
        legNear: foot(-16, straw),
        body:
          b.solid('-52 -52, -70 -64 0.2, -68 -46, -80 -40 0.2, -64 -30, -68 -16 0.2, -44 -24', pale, { depth: 5 }) +
          b.solid('-26 -118, 30 -118, 42 -84, 44 -52, 30 -28, -28 -28, -46 -50, -42 -86', straw, {
            depth: 12,
            inside:
              b.fill('6 -124, 8 -90, 10 -20, 60 -20, 60 -124', pale, 0.75) +
              stalks(
                b,
                straw,
                '-28 -96, -32 -70',
                '-12 -104, -14 -80',
                '-26 -52, -22 -34',
                '8 -52, 8 -34',
                '26 -54, 22 -36',
                '22 -100, 28 -80',
              ),
          }) +
          b.solid('-45 -70 0.4, 0 -60, 44 -70 0.4, 45 -58 0.4, 0 -48, -46 -58 0.4', rope, { depth: 3, width: 4 }),
        armNear: paw(-26, straw),
        neck:
          b.solid('-30 -112, 0 -104, 34 -113, 34 -102, 0 -92, -32 -101', ribbon, { depth: 3, width: 4 }) +
          b.solid('6 -102, 30 -122 0.2, 36 -96, 28 -80 0.2', ribbon, { depth: 4, width: 4 }) +
          b.solid('6 -102, -16 -122 0.2, -22 -98, -14 -82 0.2', ribbon, { depth: 4, width: 4 }) +
          b.solid(place(7, -101)('-7 0, 0 -8, 7 0, 0 8'), ribbon, { depth: 2, width: 4 }),
        head:
          ear(34, 18, distant(straw)) +
          ear(-12, -14, straw) +
          b.solid(face('-50 -10, -36 -46, 6 -58, 44 -44, 58 -12, 72 10, 62 32, 30 46, -10 44, -42 26'), straw, {
            depth: 11,
            inside:
              b.fill(face('18 12, 44 2, 90 0, 90 60, 0 60, 4 34'), pale) +
              b.glow(-14, -140, 18, 11, '#ff8a6a', 0.7) +
              stalks(b, straw, face('-30 -30, -34 -14'), face('-14 -48, -16 -34'), face('-38 4, -34 18')),
          }) +
          b.fill(face('60 6, 66 0, 73 6, 66 12'), LINE),
        mouthShut:
          b.solid(face('44 24, 58 24, 57 38, 46 38'), '#fffaf0', { depth: 1, width: 2.6 }) +
          b.ink(face('26 24, 44 26, 66 18'), 3.8),
        mouthOpen: openMouth(b, face('24 22, 46 24, 68 16, 60 36, 44 42, 30 36')),
        mouthHurt: openMouth(b, face('34 32, 44 22, 58 30, 46 34')),
        ...drawEyes(b, { nearEye: [10, -164, 14, 18], farEye: [46, -168, 8.5, 15] }, 'bright', '#c0602a'),
      },
    );
  },
);
