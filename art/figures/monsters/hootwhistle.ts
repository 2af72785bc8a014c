/*
 * Draws a round bird in one of three colour sets and joins its pieces into a figure with the
 * 'upright' build. The drawing function takes one set, and its small helpers return strings of
 * shapes, which is why pieces are combined with `+`. Paired limbs come from one helper: the far
 * one gets its colour through `distant`, the near one gets the plain colour. The part names link
 * the drawing to the motions, which turn bones such as `armFar` and show parts such as
 * `mouthOpen`.
 */
import { assemble, monster } from '../assemble.ts';
import { brush } from '../brush.ts';
import { type Color, distant } from '../color.ts';
import { drawEyes } from '../face.ts';
import { place } from '../outline.ts';

/** A round owl with a bone whistle around its neck. */
export const hootwhistle = monster(
  [
    { plume: '#a98468', breast: '#fbe9c8', mark: '#7c5a48', beak: '#ffb03a' },
    { plume: '#e6e4ea', breast: '#ffffff', mark: '#a9b0c8', beak: '#f0a03a' },
    { plume: '#6a6fa8', breast: '#d9d6f0', mark: '#454a80', beak: '#ffd257' },
  ],
  ({ plume, breast, mark, beak }) => {
    const b = brush('hootwhistle');
    // The outline is written around x = 0 with the ground near y = 0, and y grows downward. So
    // `foot(24, …)` covers x 12 to 54 and `foot(-14, …)` covers -30 to 16.
    const foot = (x: number, color: Color) =>
      b.solid(
        place(x, 0)('-12 -40, 10 -40, 10 -16, 24 -8, 30 2 0.3, 14 2, 6 5 0.3, -2 2, -14 5 0.3, -16 -6, -10 -18'),
        color,
        { depth: 4 },
      );
    // `flip` is 1 or -1 and mirrors the outline, whose widest point is x = 46: the far wing at 54
    // reaches 100, the near one at -44 reaches -90. The two feather lines go through the same
    // `at`, so they stay on the wing when it is moved or mirrored.
    const wing = (x: number, flip: number, color: Color) => {
      const at = place(x, -112, 1, 0, flip);
      return (
        b.solid(
          at('-6 -14, 18 -10, 38 18, 46 52, 40 78 0.3, 28 64, 22 80 0.3, 12 62, 4 72 0.3, -4 50, -12 16'),
          color,
          { depth: 8 },
        ) +
        b.ink(at('6 22, 14 28, 22 24'), 2.8) +
        b.ink(at('10 42, 18 48, 28 44'), 2.8)
      );
    };
    const tuft = (x: number, turn: number, color: Color) =>
      b.solid(place(x, -202, 1, turn)('-14 12, -16 -14, -6 -40 0.1, 10 -14, 16 12'), color, { depth: 5 });
    // Three rows at y -96, -76 and -56; the single bar of the middle row sits between the two of
    // its neighbours. They are joined after the breast fill, so that they lie on it.
    const bars = [
      '-14 -96, 0 -88, 14 -96',
      '18 -96, 32 -88, 44 -97',
      '2 -76, 16 -68, 30 -76',
      '-14 -56, 0 -48, 14 -56',
      '18 -56, 30 -49, 42 -57',
    ];
    // `mouthHurt` repeats the outline of `mouthShut`, so a hurt bird changes its eyes but not its
    // beak.
    return assemble(
      { build: 'upright' },
      {
        armFar: wing(54, 1, distant(plume)),
        legFar: foot(24, distant(beak)),
        legNear: foot(-14, beak),
        body: b.solid('-40 -136, 44 -136, 66 -98, 62 -54, 34 -24, -26 -24, -56 -54, -60 -98', plume, {
          depth: 13,
          inside:
            b.fill('-20 -140, -28 -90, -18 -40, 14 -18, 50 -40, 62 -90, 52 -140', breast) +
            bars.map((bar) => b.ink(bar, 3, mark)).join(''),
        }),
        armNear: wing(-44, -1, plume),
        neck:
          b.ink('-34 -122, 6 -104, 48 -120', 4) +
          b.solid('2 -110 0.3, 26 -114, 40 -110 0.3, 38 -98 0.3, 24 -96, 4 -98 0.3', '#fff6e0', {
            depth: 3,
            width: 4,
          }) +
          b.fill(place(26, -105, 3.4)('-1 0, 0 -1, 1 0, 0 1'), '#6a4a3a'),
        head:
          tuft(50, 22, distant(plume)) +
          tuft(-34, -22, plume) +
          b.solid('-62 -148, -54 -190, -14 -210, 30 -210, 66 -190, 74 -148, 54 -118, 8 -108, -42 -118', plume, {
            depth: 11,
            inside:
              b.fill(
                '-46 -150, -30 -182, 2 -184, 18 -166, 34 -184, 62 -182, 72 -152, 58 -126, 28 -120, 12 -126, -14 -118, -40 -128',
                breast,
              ) + b.fill('-30 -214, 8 -196, 18 -172, 26 -196, 60 -214', mark),
          }),
        mouthShut: b.solid('10 -152 0.3, 28 -154 0.3, 24 -136, 18 -124 0.1, 12 -136', beak, { depth: 3, width: 4 }),
        mouthOpen:
          b.hollow('10 -138, 28 -138, 24 -116, 14 -116', '#8c2f3c') +
          b.solid('8 -156 0.3, 30 -158 0.3, 28 -144, 20 -132 0.1, 10 -144', beak, { depth: 3, width: 4 }),
        mouthHurt: b.solid('10 -152 0.3, 28 -154 0.3, 24 -136, 18 -124 0.1, 12 -136', beak, { depth: 3, width: 4 }),
        ...drawEyes(
          b,
          { nearEye: [-14, -152, 19, 20], farEye: [46, -154, 14, 18], noBrows: true },
          'bright',
          '#f0a020',
        ),
      },
    );
  },
);
