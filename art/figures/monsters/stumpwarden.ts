/*
 * Draws a tree stump with a nest on top, in one of three colour sets, and joins it with the
 * 'upright' build. The trunk is split into a body and a head that share the bark colour and the
 * grain, so the upper half with face and nest can move by itself. Roots serve as legs and branches
 * as arms.
 */
import { assemble, monster } from '../assemble.ts';
import { brush, LINE } from '../brush.ts';
import { type Color, distant, mix } from '../color.ts';
import { drawEyes } from '../face.ts';
import { place } from '../outline.ts';

/** An old stump on root legs; birds nest on its head. */
export const stumpwarden = monster(
  [
    { bark: '#a67850', wood: '#f0d09a', leaf: '#7fb552', egg: '#8fd0e8' },
    { bark: '#8a8a86', wood: '#e6e0cc', leaf: '#e08a3a', egg: '#ffb0a0' },
    { bark: '#6f5a6e', wood: '#d9b8c8', leaf: '#c0508f', egg: '#ffe27a' },
  ],
  ({ bark, wood, leaf, egg }) => {
    const b = brush('stumpwarden');
    // The outline spans x -34 to 44, so the roots at 24 and -22 cover -10 to 68 and -56 to 22.
    // They overlap in the middle, under the trunk.
    const root = (x: number, color: Color) =>
      b.solid(
        place(
          x,
          0,
        )(
          '-18 -56, 16 -56, 18 -30, 26 -14, 44 -6 0.2, 40 3, 22 0, 12 4 0.2, 4 -4, -8 5 0.2, -16 -2, -34 4 0.2, -26 -12, -20 -32',
        ),
        color,
        { depth: 7 },
      );
    // One shade for the grain of body and head, so that the two pieces look like one trunk.
    const grain = mix(bark, LINE, 0.4);
    // The leaf comes before the wood, so the twig lies over it. Both use the same `at`, which
    // keeps the leaf on its twig when `flip` is -1.
    const branch = (x: number, flip: number, color: Color) => {
      const at = place(x, -96, 1, 0, flip);
      return (
        b.solid(at('44 -2, 66 -20, 84 -14 0.1, 72 4, 54 10'), leaf, { depth: 4 }) +
        b.solid(
          at(
            '-6 -12, 16 -16, 38 -8, 52 -24 0.2, 56 -18, 48 0, 66 6 0.2, 62 12, 44 12, 46 28 0.2, 38 28, 30 10, 8 10, -8 8',
          ),
          color,
          { depth: 6 },
        )
      );
    };
    // The head reaches down to y -102 while the body begins at -120; this overlap hides the seam
    // when the head turns or shifts a little. On top the order matters: cut wood, eggs, nest. The
    // eggs reach down to y -199, below the nest's upper edge, so the nest must follow them to make
    // them look as if they lie in it. The two eggs share one outline, mapped over two placements
    // with turns of -12 and 10.
    return assemble(
      { build: 'upright' },
      {
        armFar: branch(44, 1, distant(bark)),
        legFar: root(24, distant(bark)),
        legNear: root(-22, bark),
        armNear: branch(-44, -1, bark),
        body: b.solid('-50 -120, 54 -120, 56 -78, 50 -34, -46 -34, -54 -78', bark, {
          depth: 14,
          inside: ['-30 -112, -34 -50', '-8 -70, -10 -40', '36 -110, 38 -48', '14 -66, 16 -40']
            .map((line) => b.ink(line, 3, grain))
            .join(''),
        }),
        head:
          b.solid('-56 -112, -52 -150, -58 -188 0.3, 2 -196, 62 -188 0.3, 56 -150, 60 -112, 2 -102', bark, {
            depth: 14,
            inside: ['-40 -180, -38 -120', '-18 -186, -20 -174', '44 -182, 46 -124']
              .map((line) => b.ink(line, 3, grain))
              .join(''),
          }) +
          b.solid('-58 -190, 2 -206, 62 -190, 2 -176', wood, { depth: 5 }) +
          b.ink('-34 -190, 2 -199, 36 -190, 2 -183, -28 -189', 2.6, mix(wood, LINE, 0.4)) +
          [place(-14, -212, 1, -12), place(18, -212, 1, 10)]
            .map((at) => b.solid(at('-12 8, -10 -10, 0 -18, 10 -10, 12 8, 0 13'), egg, { depth: 4, width: 4 }))
            .join('') +
          b.solid('-42 -206, -20 -200, 2 -202, 24 -200, 46 -206, 36 -184, 2 -178, -32 -184', '#b98a58', { depth: 5 }) +
          b.ink('-30 -196, -14 -186', 2.6) +
          b.ink('-6 -194, 8 -184', 2.6) +
          b.ink('32 -196, 18 -186', 2.6) +
          b.solid('46 -196, 52 -216, 74 -228 0.1, 72 -206, 56 -192', leaf, { depth: 4 }) +
          b.solid('16 -142, 32 -140, 40 -130, 30 -120, 16 -124', mix(bark, '#ffffff', 0.15), { depth: 5, width: 4 }),
        mouthShut: b.ink('-10 -112, 8 -118, 30 -114, 44 -118', 4.4),
        mouthOpen: b.hollow('-12 -118, 14 -122, 44 -118, 38 -98, 14 -92, -8 -98', '#4a2c2c'),
        mouthHurt: b.ink('-6 -110, 6 -118, 18 -109, 30 -118, 40 -111', 4.4),
        ...drawEyes(b, { nearEye: [-2, -148, 13, 14], farEye: [40, -150, 9, 12] }, 'sleepy', '#5a9f4a'),
      },
    );
  },
);
