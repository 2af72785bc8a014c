/*
 * Draws a fox for the quadruped build in three sets of colours, with a tail that turns into a
 * cloud of sand. The tail is split over two joints: a stump of fur on tail1 and the cloud on
 * tail2. As tail2 hangs on tail1, the cloud follows the stump and can swing further by itself.
 * Legs and ears come from helpers, because they differ just in place, angle and colour.
 */
import { assemble, monster } from '../assemble.ts';
import { brush } from '../brush.ts';
import { type Color, distant, mix } from '../color.ts';
import { drawEyes, openMouth } from '../face.ts';
import { place } from '../outline.ts';

/**
 * Origin of the outlines of the head: 24 24 becomes 84 -126. The ears, the glow on the cheek and
 * the eyes are set in figure coordinates and must be moved separately.
 */
const face = place(60, -150);

/** A fox whose tail is a small sandstorm. */
export const dustfox = monster(
  [
    { fur: '#e8924a', pale: '#fff3dc', sock: '#7a4a3a', sand: '#f2cf8a' },
    { fur: '#d8d3cc', pale: '#ffffff', sock: '#7f8aa8', sand: '#bfe0f0' },
    { fur: '#a85a52', pale: '#ffe2c4', sock: '#5a3040', sand: '#ff9a5a' },
  ],
  ({ fur, pale, sock, sand }) => {
    const b = brush('dustfox');
    // The paw reaches further to the right than to the left, as the figure faces right.
    const leg = (x: number, color: Color) => {
      const at = place(x, 0);
      // The sock has a jagged upper edge between 24 and 32 above the ground and extends past the
      // leg on both sides.
      return b.solid(at('-14 -72, 14 -74, 16 -44, 10 -20, 20 -8, 18 3, -10 3, -14 -8, -12 -24, -18 -48'), color, {
        depth: 6,
        inside: b.fill(at('-40 -30, 0 -24, 40 -32, 40 20, -40 20'), sock),
      });
    };
    // A paler tone of the sand for the swirls, so they stand out from the cloud in each palette.
    const dust = mix(sand, '#ffffff', 0.45);
    // An ear that points straight up before it is turned about its root at x and y. The two calls
    // use 16 and -16, so the ears lean away from each other.
    const ear = (x: number, y: number, turn: number, color: Color) => {
      const at = place(x, y, 1, turn);
      // The inner ear ends at -40 and the outline at -56, which leaves a tip of fur. Both start at
      // the same height, where the head covers them.
      return b.solid(at('-20 12, -18 -22, 0 -56 0.1, 20 -18, 20 12'), color, {
        depth: 5,
        inside: b.fill(at('-10 12, -8 -16, 1 -40 0.1, 10 -12, 10 12'), sock),
      });
    };
    // The cloud begins at about x -78 and the stump ends at -108, so they overlap and no gap opens
    // when the tail bends. The loose grains are one tiny diamond, enlarged by the scale of
    // `place`: 6 makes it 12 wide. The nose is joined last to lie over the muzzle.
    return assemble(
      { build: 'quadruped' },
      {
        armFar: leg(52, distant(fur)),
        legFar: leg(-14, distant(fur)),
        body: b.solid(
          '34 -134, 4 -118, -36 -116, -66 -102, -74 -76, -60 -52, -20 -46, 24 -46, 54 -62, 68 -96, 58 -130',
          fur,
          {
            depth: 12,
            inside: b.fill('40 -140, 38 -100, 44 -76, 20 -54, -60 -50, -60 -20, 100 -20, 100 -140', pale),
          },
        ),
        tail1: b.solid('-52 -98, -80 -112, -104 -104, -108 -86, -84 -82, -56 -76', fur, {
          depth: 5,
          fade: '-58 -88, -74 -92',
        }),
        tail2:
          b.solid(
            `-88 -92, -122 -76, -156 -92, -164 -128, -140 -150, -160 -168, -152 -196 0.2, -132 -184, -104 -204 0.1, -112 -176,
             -84 -160, -78 -126, -84 -108`,
            sand,
            {
              depth: 9,
              inside:
                b.ink('-92 -104, -130 -94, -146 -118, -118 -132, -96 -118', 7, dust) +
                b.ink('-90 -146, -120 -156, -140 -178', 7, dust) +
                b.ink('-152 -112, -156 -130', 6, dust),
            },
          ) +
          [place(-178, -150, 6), place(-172, -190, 4.5), place(-92, -212, 5)]
            .map((at) => b.fill(at('-1 0, 0 -1, 1 0, 0 1'), sand))
            .join(''),
        legNear: leg(-44, fur),
        armNear: leg(26, fur),
        head:
          ear(86, -194, 16, distant(fur)) +
          ear(26, -192, -16, fur) +
          b.solid(
            face(
              '-44 -10, -30 -42, 6 -52, 36 -40, 52 -14, 74 2, 86 16 0.3, 70 30, 34 36, 8 46 0.2, -14 40, -40 44 0.2, -38 22, -58 18 0.2',
            ),
            fur,
            {
              depth: 10,
              inside:
                b.fill(face('22 16, 44 2, 100 4, 100 60, -80 60, -60 16 0.2, -30 22, -4 30 0.2'), pale) +
                b.glow(42, -132, 16, 10, '#ff6a4a', 0.6),
            },
          ) +
          b.solid(face('74 4, 84 2, 92 12, 84 22, 76 16'), sock, { depth: 2, width: 3.4 }),
        mouthShut: b.ink(face('24 24, 42 30, 64 26, 78 20'), 4) + b.ink(face('20 26, 24 24, 25 19'), 3.4),
        mouthOpen: openMouth(b, face('22 24, 48 26, 78 18, 64 42, 42 48, 28 38')),
        mouthHurt: openMouth(b, face('34 34, 46 24, 62 30, 48 34')),
        ...drawEyes(b, { nearEye: [66, -156, 14, 16], farEye: [98, -158, 8, 14] }, 'sly', '#5a9f4a'),
      },
    );
  },
);
