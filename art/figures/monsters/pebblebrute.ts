/*
 * Builds a figure out of separate stones in one of three colour sets. `rock` is the base of limbs,
 * trunk and skull and gives their corners one common setting, while moss goes inside the stones as
 * a fill. The glowing colour serves for the eyes and for the patch on the chest. The usual eyes
 * are drawn too, but the open ones are then replaced by glowing slits.
 */
import { assemble, monster } from '../assemble.ts';
import { brush } from '../brush.ts';
import { type Color, distant } from '../color.ts';
import { drawEyes } from '../face.ts';
import { type Line, place, points } from '../outline.ts';

/** A golem of field stones, with moss on its shoulders. */
export const pebblebrute = monster(
  [
    { stone: '#b3ada6', moss: '#8fb552', light: '#8ff0e6' },
    { stone: '#c99c7a', moss: '#d9b45a', light: '#ffd257' },
    { stone: '#7f86a8', moss: '#e6f4ff', light: '#ff9ad0' },
  ],
  ({ stone, moss, light }) => {
    const b = brush('pebblebrute');
    // `points` turns a line, written as text or already placed, into a list of points. The third
    // number of each is then set to 0.55, so one written in the outline has no effect here: '-20
    // -50' becomes [-20, -50, 0.55]. `inside` and `depth` are optional, and the trunk asks for a
    // depth of 15.
    const rock = (line: Line, color: Color, inside = '', depth = 9) =>
      b.solid(
        points(line).map(([x, y]) => [x, y, 0.55]),
        color,
        { depth, inside },
      );
    // The outline runs from x -26 to 26, so the legs at -24 and 28 meet exactly at x = 2.
    const leg = (x: number, color: Color) =>
      rock(place(x, 0)('-20 -50, 16 -52, 22 -26, 26 -4, 18 3, -20 3, -26 -8, -24 -30'), color);
    // Two stones make one arm. The upper ends at y -84 and the lower begins at -98, so they
    // overlap by up to 14 units and no gap shows between them.
    const arm = (x: number, color: Color) => {
      const at = place(x, 0);
      return (
        rock(at('-20 -128, 6 -136, 20 -116, 16 -92, -6 -84, -24 -98'), color) +
        rock(at('-28 -92, -2 -98, 22 -84, 28 -54, 16 -30, -12 -26, -34 -40, -38 -70'), color) +
        b.ink(at('-18 -34, -14 -46')) +
        b.ink(at('-2 -32, 0 -46'))
      );
    };
    // `w` stretches the slit sideways only; its height stays between y -158 and -143. `slit(8,
    // 13)` covers x -5 to 21, and its upper edge drops towards the right.
    const slit = (x: number, w: number) => {
      const line = place(
        x,
        -152,
      )([
        [-w, -6, 0.5],
        [0.6 * w, -2, 0.5],
        [w, 6, 0.5],
        [0, 9, 0.5],
        [-w, 6, 0.5],
      ]);
      return b.solid(line, light, { depth: 2, width: 3.6 });
    };
    // `eyesOpen` must stay below the spread of `drawEyes`, because the last value of a repeated
    // key wins in an object literal. The other eye parts from `drawEyes` remain in use.
    return assemble(
      { build: 'upright' },
      {
        armFar: arm(70, distant(stone)),
        legFar: leg(28, distant(stone)),
        legNear: leg(-24, stone),
        armNear: arm(-66, stone),
        body:
          rock(
            '-52 -132, -8 -146, 44 -138, 66 -104, 56 -64, 28 -38, -24 -36, -54 -58, -66 -100',
            stone,
            b.fill('-80 -104, -52 -112, -40 -98, -24 -116, 0 -110, 10 -126, 40 -118, 70 -130, 50 -170, -70 -160', moss),
            15,
          ) +
          b.ink('20 -92, 30 -78, 24 -66, 34 -54') +
          b.ink('-20 -70, -8 -62, -12 -50') +
          b.solid('-2 -100 0, 12 -90 0, 6 -72 0, -10 -74 0, -14 -92 0', light, { depth: 4, width: 4 }),
        head:
          rock(
            '-30 -168, -12 -192, 26 -194, 52 -172, 54 -142, 34 -122, -10 -120, -32 -138',
            stone,
            b.fill('-44 -170, -20 -178, -6 -168, 12 -182, 34 -174, 60 -184, 40 -210, -30 -206', moss),
          ) +
          b.solid('4 -190, -4 -208, 8 -222 0.2, 14 -206, 30 -214 0.2, 24 -196, 14 -188', moss, { depth: 4, width: 4 }) +
          b.ink('-18 -166, 10 -160, 18 -158, 48 -166', 6),
        mouthShut: b.ink('0 -133, 14 -136, 24 -131, 40 -135', 4),
        mouthOpen: b.hollow('0 -138, 20 -141, 40 -138, 38 -126, 4 -125', '#4a3a48'),
        mouthHurt: b.ink('2 -130, 12 -137, 22 -130, 32 -137, 40 -131', 4),
        ...drawEyes(b, { nearEye: [8, -150, 11, 12], farEye: [38, -150, 8, 11] }, 'fierce', light),
        eyesOpen: slit(38, 9) + slit(8, 13),
      },
    );
  },
);
