/*
 * Draws a squat frog with a row of pipes in its hand, in one of three colour sets, and joins the
 * parts with the 'wyrmling' build. Limbs are outlined around x = 0 and moved into place, while
 * skin spots, eyes and face are given in the figure's own coordinates. The pipes are part of the
 * far arm, so each motion that turns this arm carries them along.
 */
import { assemble, monster } from '../assemble.ts';
import { brush, LINE } from '../brush.ts';
import { type Color, distant } from '../color.ts';
import { drawEyes, openMouth } from '../face.ts';
import { place } from '../outline.ts';

/** A fat frog that plays the reed pipe. */
export const mirefrog = monster(
  [
    { skin: '#7fae5a', belly: '#f4f0c4', spot: '#58863f', pipe: '#e0b060' },
    { skin: '#5fa8b0', belly: '#f2f8e8', spot: '#3f7f8c', pipe: '#d98a5a' },
    { skin: '#d9804f', belly: '#ffeccc', spot: '#b0552f', pipe: '#8fb552' },
  ],
  ({ skin, belly, spot, pipe }) => {
    const b = brush('mirefrog');
    // Each place is x, y and a size that scales one small outline about 2 units wide. `[-44, -92,
    // 9]` gives a spot from x -53.9 to -35.
    const spots = (...places: [number, number, number][]) =>
      places.map(([x, y, r]) => b.fill(place(x, y, r)('-1.1 0, 0 -0.8, 1 -0.1, 0.1 0.9'), spot, 0.8)).join('');
    // The spots aren't moved by `place` along with the foot, so `x` is added to them by hand:
    // `toes(-24, …)` puts them at x -40 and -22. Leave that out and both feet would have their
    // spots at the same place.
    const toes = (x: number, color: Color) =>
      b.solid(
        place(
          x,
          0,
        )('-30 -52, -4 -60, 20 -46, 24 -24, 40 -12, 52 -10 0.3, 50 -2, 58 4 0.3, 40 6, 20 5, -20 5, -40 -6, -44 -32'),
        color,
        {
          depth: 8,
          inside: spots([x - 16, -34, 7], [x + 2, -44, 5]),
        },
      );
    const hand = (x: number, color: Color) =>
      b.solid(place(x, 0)('-14 -104, 8 -100, 20 -78, 34 -66, 36 -54, 22 -54, 10 -60, -10 -74, -18 -90'), color, {
        depth: 6,
      });
    // Four pipes stand side by side, as the step of 9 equals their width, and together cover x 58
    // to 94. The tops are level at y -104 and the lengths fall by 6: 46, 40, 34, 28. The points
    // are number lists because the length is computed.
    const reeds = [0, 9, 18, 27]
      .map((x, i) =>
        b.solid(
          place(
            58 + x,
            -104,
          )([
            [0, 0, 0.3],
            [9, 0, 0.3],
            [9, 46 - i * 6, 0.3],
            [0, 46 - i * 6, 0.3],
          ]),
          pipe,
          { depth: 2, width: 3.4 },
        ),
      )
      .join('');
    // The outline is about one unit in radius and scaled by `r`. The far eyeball goes before the
    // skull in the string and the near one after it, so the skull covers the foot of the far one
    // only. The centres given to `drawEyes` are separate numbers and have to move with these.
    const eyeball = (x: number, y: number, r: number, color: Color) =>
      b.solid(place(x, y, r)('-1.1 0.4, -0.9 -0.8, 0 -1.2, 0.9 -0.8, 1.1 0.4, 0 1.1'), color, { depth: 5 });
    return assemble(
      { build: 'wyrmling' },
      {
        armFar: hand(44, distant(skin)) + reeds + b.ink('56 -88, 96 -92', 4),
        legFar: toes(42, distant(skin)),
        body: b.solid('-36 -134, 30 -142, 66 -112, 76 -68, 62 -24, 10 -8, -46 -16, -70 -52, -64 -100', skin, {
          depth: 14,
          inside:
            b.fill('14 -150, 8 -100, 10 -50, 24 4, 100 4, 100 -150', belly) +
            spots([-44, -92, 9], [-30, -64, 6], [-22, -112, 7], [-52, -58, 6]),
        }),
        legNear: toes(-24, skin),
        armNear: hand(-10, skin),
        head:
          eyeball(58, -194, 19, distant(skin)) +
          b.solid('-66 -140, -50 -178, -6 -192, 44 -190, 82 -170, 96 -138, 78 -112, 20 -100, -40 -108', skin, {
            depth: 12,
            inside:
              b.fill('-80 -126, -20 -130, 40 -128, 110 -142, 110 -90, -70 -90', belly) +
              spots([-40, -150, 8], [-20, -172, 6], [-46, -134, 5]) +
              b.glow(-24, -136, 20, 11, '#ff8a6a', 0.7),
          }) +
          eyeball(8, -192, 25, skin) +
          b.fill(place(78, -148)('-3 0, 0 -3, 3 0, 0 3'), LINE) +
          b.fill(place(88, -146)('-3 0, 0 -3, 3 0, 0 3'), LINE),
        mouthShut: b.ink('-46 -134, -10 -122, 44 -120, 90 -134', 4.4),
        mouthOpen: openMouth(b, '-40 -132, 0 -122, 50 -121, 88 -134, 74 -100, 24 -90, -22 -100'),
        mouthHurt: openMouth(b, '8 -112, 24 -126, 50 -116, 30 -112'),
        ...drawEyes(b, { nearEye: [10, -194, 16, 17], farEye: [60, -196, 11, 13], noBrows: true }, 'sleepy', '#e0a020'),
      },
    );
  },
);
