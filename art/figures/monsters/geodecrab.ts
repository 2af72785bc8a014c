/*
 * Draws a crab inside a broken geode in three sets of colours. Unlike a four-legged monster it
 * uses the upright build, squashed by its proportions, with claws as arms and a bundle of legs on
 * each leg joint. The helpers take a `flip` of 1 or -1, so one outline serves both sides. The
 * mouths and eyes are written in figure coordinates.
 */
import { assemble, monster } from '../assemble.ts';
import { brush } from '../brush.ts';
import { type Color, distant, mix } from '../color.ts';
import { drawEyes, openMouth } from '../face.ts';
import { place } from '../outline.ts';

/** A crab that lives in a broken geode. */
export const geodecrab = monster(
  [
    { shell: '#e0785a', rock: '#9a8f9c', crystal: '#b98af0', deep: '#7a4ac0' },
    { shell: '#6fb0a0', rock: '#b08f70', crystal: '#7fd8f2', deep: '#2f8fc0' },
    { shell: '#d9b060', rock: '#6f7490', crystal: '#ff9ac0', deep: '#c0407f' },
  ],
  ({ shell, rock, crystal, deep }) => {
    const b = brush('geodecrab');
    // Three legs in one drawing, so they move together on a single joint. With x -36 and flip -1
    // they start at -36, -51 and -66, each 5 higher than the one before; flip also mirrors the
    // outline, so the feet point outwards.
    const legs = (x: number, flip: number, color: Color) =>
      [0, 1, 2]
        .map((i) => {
          const at = place(x + flip * i * 15, -30 - i * 5, 1, 0, flip);
          return b.solid(at('-6 -8, 12 -12, 30 4, 38 30 0.1, 22 14, 4 8'), color, { depth: 3, width: 4 });
        })
        .join('');
    // The arm comes first and the pincer lies over its end. With flip -1 the tip at 88 points
    // left, reaching x -134 for the near claw.
    const claw = (x: number, flip: number, color: Color) => {
      const at = place(x, -62, 1, 0, flip);
      return (
        b.solid(at('-6 -8, 18 -18, 30 -8, 22 6, 0 8'), color, { depth: 5 }) +
        b.solid(
          at('18 -16, 22 -46, 48 -62, 78 -52, 88 -26 0.1, 66 -34, 54 -26 0.2, 68 -18, 78 -4 0.1, 50 2, 28 0'),
          color,
          { depth: 8 },
        )
      );
    };
    // A crystal that stands on its root and is turned about it. The base goes 8 below the root so
    // that the rock can cover it: the middle one, at size 1.1, ends at -137.2, under the rock's
    // upper edge at -150.
    const spike = (x: number, y: number, size: number, turn: number) => {
      const at = place(x, y, size, turn);
      return (
        b.solid(at('-13 8 0, -16 -30 0, 0 -56 0, 16 -30 0, 13 8 0'), crystal, { depth: 5, width: 4 }) +
        b.ink(at('0 -48, 2 6'), 2.2)
      );
    };
    // A stalk from -62 up to -94. Its x must match the eye drawn on it, as with 2 and 36 here
    // against 2 and 38 in drawEyes.
    const eye = (x: number, color: Color) =>
      b.solid(place(x, -72)('-8 10, -9 -16, 0 -22, 9 -16, 8 10'), color, { depth: 3, width: 4 });
    // The proportions bring the joints down to the low shape. The body joint at -56 comes to
    // -34.72, and the near arm, 52 above it, is then 26 above, at about -61, close to the root of
    // the claw at -62. In the body, the spikes lie behind the rock and the crab's shell in front
    // of it.
    return assemble(
      { build: 'upright', proportions: { legs: 0.62, body: 0.5 } },
      {
        armFar: claw(52, 1, distant(shell)),
        legFar: legs(36, 1, distant(shell)),
        legNear: legs(-36, -1, shell),
        body:
          spike(-34, -130, 0.9, -26) +
          spike(40, -132, 0.9, 24) +
          spike(4, -146, 1.1, 2) +
          b.solid(
            '-78 -50 0.3, -84 -96 0.3, -52 -136 0.3, 0 -150 0.3, 54 -138 0.3, 86 -98 0.3, 82 -50 0.3, 0 -34',
            rock,
            {
              depth: 14,
              inside:
                b.fill('-58 -60 0.2, -54 -100 0.2, -20 -122 0.2, 30 -122 0.2, 60 -98 0.2, 62 -58 0.2', deep) +
                [
                  '-44 -62 0, -40 -92 0, -28 -62 0',
                  '-28 -62 0, -14 -104 0, 0 -62 0',
                  '-4 -62 0, 16 -110 0, 30 -62 0',
                  '26 -62 0, 42 -94 0, 52 -62 0',
                ]
                  .map((line) => b.fill(line, mix(crystal, '#ffffff', 0.25)))
                  .join(''),
            },
          ) +
          b.solid('-66 -56, -30 -72, 40 -72, 74 -56, 64 -28, 30 -16, -22 -16, -56 -28', shell, {
            depth: 10,
            inside: b.glow(-36, -40, 14, 9, '#ff5a4a', 0.5),
          }),
        armNear: claw(-46, -1, shell),
        head: eye(36, distant(shell)) + eye(2, shell),
        mouthShut: b.ink('0 -40, 16 -33, 36 -41', 4),
        mouthOpen: openMouth(b, '-2 -42, 18 -40, 40 -43, 32 -26, 18 -22, 4 -28'),
        mouthHurt: openMouth(b, '8 -32, 18 -42, 30 -34, 18 -32'),
        ...drawEyes(b, { nearEye: [2, -92, 13, 15], farEye: [38, -93, 10, 14], noBrows: true }, 'round', '#3f7fc8'),
      },
    );
  },
);
