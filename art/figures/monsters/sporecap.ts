/*
 * Draws a small imp under a broad cap, in one of three colour sets, and joins it with the
 * 'upright' build. The pattern of dots on the cap is shared by all sets, and just its colour
 * changes. Face and cap together form the head, so they move as one, while the three mouths are
 * separate parts.
 */
import { assemble, monster } from '../assemble.ts';
import { brush } from '../brush.ts';
import { type Color, distant } from '../color.ts';
import { drawEyes, fang, openMouth } from '../face.ts';
import { place } from '../outline.ts';

/**
 * Centre and size of each dot in the figure's coordinates. The cap covers about x -92 to 98 and y
 * -218 to -110, so a changed cap outline needs these checked.
 */
const dots: [x: number, y: number, r: number][] = [
  [-52, -168, 19],
  [6, -190, 15],
  [52, -160, 18],
  [-4, -146, 10],
  [84, -134, 10],
  [-80, -132, 9],
];

/** A mushroom imp. */
export const sporecap = monster(
  [
    { cap: '#b5486a', stem: '#f6e6c8', leaf: '#7fae52', shoe: '#a87a5a', dot: '#ffe6c4' },
    { cap: '#4f8fc0', stem: '#eef0e4', leaf: '#5aa88a', shoe: '#7a6f9a', dot: '#e6f8ff' },
    { cap: '#e0a03a', stem: '#fbeccb', leaf: '#c0653f', shoe: '#8a5a40', dot: '#fff6dc' },
  ],
  ({ cap, stem, leaf, shoe, dot }) => {
    const b = brush('sporecap');
    const foot = (x: number, color: Color) =>
      b.solid(place(x, 0)('-12 -34, 10 -34, 14 -14, 24 -8, 23 1, -14 2, -17 -8'), color, { depth: 5 });
    // Mirrored by `flip`: the hand reaches x = 42 in the outline, so the arms at 30 and -30 end at
    // 72 and -72.
    const arm = (x: number, flip: number, color: Color) => {
      const at = place(x, -84, 1, 0, flip);
      return b.solid(at('-4 -10, 10 -8, 26 6, 38 2 0.3, 34 12, 42 18 0.3, 30 22, 28 32 0.3, 18 20, 0 8'), color, {
        depth: 5,
      });
    };
    // The outline is about one unit in radius, and `r` scales it: the dot of size 19 at x -52 runs
    // from -71 to about -35.
    const spots = dots.map(([x, y, r]) =>
      b.fill(place(x, y, r)('-1 0.1, -0.2 -0.8, 0.9 -0.3, 0.6 0.7, -0.4 0.8'), dot),
    );
    // The size is negative because these teeth stand on the lower lip and point up. In the open
    // mouth they sit at y -67 and -68, along its lower edge.
    const tusk = (x: number, y: number) => fang(b, x, y, -11);
    // In the head the stem comes before the cap, so the cap's rim hides the stem's top edge at y
    // -136. The leaf outline runs over two lines of a template string, so its text contains a line
    // break between two points.
    return assemble(
      { build: 'upright' },
      {
        armFar: arm(30, 1, distant(stem)),
        legFar: foot(18, distant(shoe)),
        legNear: foot(-14, shoe),
        armNear: arm(-30, -1, stem),
        body:
          b.solid('-34 -96, 38 -96, 46 -58, 38 -28, 2 -18, -36 -28, -44 -58', stem) +
          b.solid(
            `-46 -56, -10 -48, 24 -48, 48 -58, 54 -34 0.1, 38 -40, 28 -18 0.1, 12 -34, -4 -12 0.1, -16 -34, -34 -16 0.1,
             -38 -38, -54 -30 0.1`,
            leaf,
            { depth: 6 },
          ),
        head:
          b.solid('-40 -136, 44 -136, 52 -104, 44 -78, 6 -68, -36 -76, -46 -104', stem, { depth: 9 }) +
          b.solid(
            `-92 -124, -88 -162, -50 -204, 4 -218, 60 -202, 94 -162, 98 -122, 76 -112, 42 -124, 0 -128, -44 -122, -74 -110`,
            cap,
            { depth: 14, inside: spots.join('') },
          ),
        mouthShut: b.ink('-8 -82, 10 -77, 34 -82', 4) + tusk(2, -78) + tusk(24, -78),
        mouthOpen: openMouth(b, '-8 -84, 12 -80, 36 -85, 30 -68, 12 -64, -2 -70') + tusk(4, -67) + tusk(24, -68),
        mouthHurt: openMouth(b, '2 -74, 12 -85, 28 -76, 14 -73'),
        ...drawEyes(b, { nearEye: [4, -100, 13, 15], farEye: [33, -101, 9, 13] }, 'fierce', '#e0a020'),
      },
    );
  },
);
