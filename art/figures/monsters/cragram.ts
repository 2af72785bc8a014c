/*
 * Draws a mountain ram for the quadruped build in three sets of colours. Its two special textures
 * are computed: one helper turns a coarse outline into locks of wool, another builds a mossy horn
 * from two stones. Both work on lists of points before the brush sees them, so the outlines below
 * stay short.
 */
import { assemble, monster } from '../assemble.ts';
import { brush, LINE } from '../brush.ts';
import { type Color, distant, mix } from '../color.ts';
import { drawEyes, openMouth } from '../face.ts';
import { type Line, type Point, place, points } from '../outline.ts';

/**
 * Applied to the outlines of the head; the horns and eyes carry figure coordinates of their own.
 */
const face = place(72, -124);

/** A mountain ram with boulders for horns. */
export const cragram = monster(
  [
    { wool: '#f0e8d8', hide: '#8a7266', rock: '#a9a39c', moss: '#8fb552' },
    { wool: '#c8b094', hide: '#6a4c3c', rock: '#d98f62', moss: '#f0c860' },
    { wool: '#aab4d0', hide: '#54587c', rock: '#7f8ab0', moss: '#e6f8ff' },
  ],
  ({ wool, hide, rock, moss }) => {
    const b = brush('cragram');
    const leg = (x: number, color: Color) => {
      const at = place(x, 0);
      // The hoof is the hide mixed with the line colour, so it follows the palette without an
      // entry there.
      const hoof = b.fill(at('-40 -14, 40 -14, 40 20, -40 20'), mix(hide, LINE, 0.5));
      return b.solid(at('-13 -70, 13 -70, 12 -34, 9 -18, 14 2 0.3, -12 2 0.3, -10 -18, -14 -36'), color, {
        depth: 5,
        inside: hoof,
      });
    };
    /** Locks of wool along an outline. */
    const woolly = (line: Line): Point[] => {
      const all = points(line);
      // The mean of the corners, which serves as the centre that the locks bulge away from.
      const [cx, cy] = [0, 1].map((i) => all.reduce((sum, p) => sum + (p[i] ?? 0), 0) / all.length) as [number, number];
      // Doubles the points: the 11 corners of the body become 22, alternating between corner and
      // bulge. A third number given with a corner is dropped and replaced.
      return all.flatMap(([x, y], i): Point[] => {
        // The modulo closes the outline, joining the last corner to the first.
        const [nx, ny] = all[(i + 1) % all.length] ?? [x, y];
        // The middle of the edge is pushed out by 12 percent of its distance from the centre. In a
        // square from 0 0 to 10 10 the centre is 5 5, so the middle of the top edge moves from 5 0
        // to 5 -0.6.
        const [mx, my] = [(x + nx) / 2, (y + ny) / 2];
        return [
          [x, y, 0.2],
          [mx + (mx - cx) * 0.12, my + (my - cy) * 0.12, 1.2],
        ];
      });
    };
    // A horn of two stones, the second lying over the first. At size 0.8 the corner -26 14 shrinks
    // to -20.8 11.2 before it is moved to x and y.
    const boulder = (x: number, y: number, size: number, color: Color) => {
      const at = place(x, y, size);
      // Gives the corners one common third value of 0.4 and then places them, so the outlines
      // below need just x and y.
      const stone = (line: Line) => at(points(line).map(([px, py]): Point => [px, py, 0.4]));
      return (
        b.solid(stone('-26 14, -42 -8, -34 -38, -6 -50, 22 -40, 34 -14, 20 12'), color, {
          depth: 9,
          inside: b.fill(at('-50 -20, -30 -30, -14 -22, 4 -36, 20 -28, 40 -40, 40 -70, -50 -70'), moss),
        }) +
        b.solid(stone('-50 14, -60 -4, -46 -22, -26 -16, -24 6, -36 18'), color, { depth: 7 }) +
        b.ink(at('-8 -12, 2 -2, -4 8'), 2.8)
      );
    };
    // The far horn precedes the skull and the near one follows it, which puts the head between
    // them.
    return assemble(
      { build: 'quadruped' },
      {
        armFar: leg(52, distant(hide)),
        legFar: leg(-14, distant(hide)),
        legNear: leg(-46, hide),
        body: b.solid(
          woolly('46 -136, 14 -150, -24 -150, -58 -136, -80 -106, -76 -70, -50 -46, -12 -40, 26 -44, 60 -64, 68 -102'),
          wool,
          {
            depth: 15,
            inside: [
              '-50 -110, -40 -102, -30 -110',
              '-10 -124, 0 -116, 10 -124',
              '-20 -84, -10 -76, 0 -84',
              '22 -96, 32 -88, 42 -96',
              '-58 -78, -48 -70, -40 -78',
            ]
              .map((lock) => b.ink(lock, 3, mix(wool, LINE, 0.35)))
              .join(''),
          },
        ),
        armNear: leg(26, hide),
        tail1: b.solid('-70 -110, -88 -118, -98 -104, -90 -88, -72 -90', wool, { depth: 4 }),
        head:
          boulder(92, -160, 0.8, distant(rock)) +
          b.solid(face('-34 -18, -18 -42, 16 -46, 40 -28, 58 -4, 66 18, 56 36, 30 42, 0 32, -26 14'), hide, {
            depth: 10,
            inside: b.fill(face('36 12, 60 -6, 90 0, 90 60, 20 60'), mix(hide, '#fff0dc', 0.45)),
          }) +
          b.solid(face(woolly('-34 -34, -12 -56, 20 -56, 26 -38, -4 -28')), wool, { depth: 5 }) +
          boulder(50, -156, 1, rock) +
          b.fill(face('56 8, 60 5, 62 10, 58 12'), LINE),
        mouthShut: b.ink(face('20 24, 38 30, 58 26'), 4),
        mouthOpen: openMouth(b, face('18 22, 40 26, 62 22, 54 42, 36 48, 24 38')),
        mouthHurt: openMouth(b, face('30 34, 42 24, 54 32, 42 34')),
        ...drawEyes(b, { nearEye: [80, -130, 12, 14], farEye: [108, -130, 7, 12] }, 'fierce', '#f0b03a'),
      },
    );
  },
);
