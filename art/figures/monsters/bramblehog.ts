/*
 * Draws a boar for the quadruped build. `monster` receives three sets of colours and a function
 * that turns one set into a figure. Within it, small helpers draw the repeated pieces, and
 * assemble gets the pieces by joint and mouth. In each piece the strings are joined from back to
 * front.
 */
import { assemble, monster } from '../assemble.ts';
import { brush, LINE } from '../brush.ts';
import { type Color, distant } from '../color.ts';
import { drawEyes, openMouth } from '../face.ts';
import { crest } from '../features/back.ts';
import { place } from '../outline.ts';

/**
 * Shifts outlines of the head, so 0 18 lands at 64 -78. The eyes are given in figure coordinates
 * and do not pass through it.
 */
const face = place(64, -96);

/** A boar with brambles on its back. */
export const bramblehog = monster(
  [
    { hide: '#a07a68', dark: '#6b4c48', hoof: '#54403e', snout: '#f2b0a0', leaf: '#6fa552' },
    { hide: '#c9a878', dark: '#96704a', hoof: '#6a4c3a', snout: '#f6c0a8', leaf: '#d97a3a' },
    { hide: '#6f7a96', dark: '#485070', hoof: '#343a54', snout: '#e0a8c0', leaf: '#8f6fc0' },
  ],
  ({ hide, dark, hoof, snout, leaf }) => {
    const b = brush('bramblehog');
    // The same leg serves four times; x should stay close to the matching joint of the quadruped
    // build, such as 26 for armNear.
    const leg = (x: number, color: Color) => {
      const at = place(x, 0);
      // Covers the leg from 14 above the ground downwards, and is wider than the leg so that no
      // hide shows beside the hoof.
      const inside = b.fill(at('-40 -14, 40 -14, 40 10, -40 10'), hoof);
      return b.solid(at('-20 -66, 18 -66, 18 -34, 12 -16, 15 2 0.3, -13 2 0.3, -12 -16, -20 -36'), color, {
        depth: 6,
        inside,
      });
    };
    // Appended to all three mouths, because the tusk would otherwise vanish when a motion changes
    // the mouth.
    const tooth = b.solid(face('21 32, 19 14, 25 -2 0.1, 35 12, 35 31'), '#fff3d6', { depth: 3, width: 4 });
    // `crest` expects the colour names of the dragons, so the boar's colours are mapped to them;
    // the leaf colour goes in as accent.
    const brambles = { skin: hide, belly: hide, accent: leaf, mark: dark, horn: snout, iris: dark, blush: snout };
    // The brambles come before the body, which thus covers their roots.
    return assemble(
      { build: 'quadruped' },
      {
        armFar: leg(54, distant(hide)),
        legFar: leg(-16, distant(hide)),
        legNear: leg(-46, hide),
        armNear: leg(26, hide),
        body:
          crest(b, 'leaves', '-74 -98, -46 -134, 0 -150, 36 -146', brambles, 1.25) +
          b.solid('44 -136, 6 -150, -36 -142, -68 -112, -78 -72, -62 -38, -20 -24, 26 -26, 60 -44, 70 -86', hide, {
            depth: 15,
            inside: b.fill('-90 -120, -44 -128, -20 -112, 6 -128, 30 -114, 60 -130, 60 -170, -80 -170', dark),
          }),
        tail1: b.solid('-66 -96, -84 -110, -100 -100, -97 -86 0.3, -110 -92, -106 -116, -84 -124, -60 -110', hide, {
          depth: 4,
        }),
        head:
          b.solid(face('-4 -40, 6 -68, 26 -78 0.1, 28 -52, 22 -34'), distant(hide), { depth: 5 }) +
          b.solid(face('-52 -14, -30 -46, 6 -52, 34 -36, 48 -16, 66 -10, 70 20, 58 36, 28 42, -16 46, -46 26'), hide, {
            depth: 11,
            inside: b.fill(face('-30 -60, 0 -32, 14 -60'), dark),
          }) +
          b.solid(face('-40 -28, -56 -52, -50 -78 0.1, -24 -62, -14 -40, -26 -26'), hide, {
            depth: 5,
            inside: b.fill(face('-36 -34, -46 -54, -44 -68 0.2, -28 -54, -24 -40'), snout),
          }) +
          b.solid(face('56 -14, 70 -18, 82 -4, 82 16, 70 28, 58 22, 52 4'), snout, { depth: 5 }) +
          b.fill(face('64 -2, 67 -7, 70 -1, 67 6'), LINE) +
          b.fill(face('75 0, 77 -4, 79 1, 77 6'), LINE),
        mouthShut: b.ink(face('0 18, 18 27, 52 26'), 4) + tooth,
        mouthOpen: openMouth(b, face('2 18, 26 25, 56 24, 48 46, 22 50, 6 36')) + tooth,
        mouthHurt: b.ink(face('4 30, 16 22, 28 30, 44 24'), 4) + tooth,
        ...drawEyes(b, { nearEye: [66, -106, 12, 14], farEye: [96, -108, 7.5, 12] }, 'fierce', '#d9532f'),
      },
    );
  },
);
