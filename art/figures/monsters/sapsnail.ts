/*
 * Draws a snail in one of three colour sets and joins it with the 'serpent' build, so it has a
 * body, neck and tail but no legs. The shell is a part of its own, with a swirl and a small insect
 * inside its outline. The eyes sit at the tips of two turned stalks, which makes their positions
 * depend on the stalk numbers.
 */
import { assemble, monster } from '../assemble.ts';
import { brush, LINE } from '../brush.ts';
import { distant, mix } from '../color.ts';
import { drawEyes, openMouth } from '../face.ts';
import { place } from '../outline.ts';

/** A snail whose house is a lump of amber, with a beetle from old times in it. */
export const sapsnail = monster(
  [
    { skin: '#9fc48a', belly: '#f6f3cf', amber: '#ffb03a', deep: '#d9702a' },
    { skin: '#c9a0b8', belly: '#fbeaf0', amber: '#8fe0c0', deep: '#3fa08c' },
    { skin: '#a88a70', belly: '#f6e2c4', amber: '#ff8a70', deep: '#b83f4a' },
  ],
  ({ skin, belly, amber, deep }) => {
    const b = brush('sapsnail');
    // The stalk turns around its foot at (x, -204), and the eyeball's centre lies 46 above that
    // point. With x = 6 and turn -8 the centre lands near (0, -250), with x = 44 and turn 14 near
    // (55, -249). These are the centres passed to `drawEyes`, so a change of x, turn or length
    // needs new numbers there.
    const stalk = (x: number, turn: number, color: string) => {
      const at = place(x, -204, 1, turn);
      return (
        b.solid(at('-7 6, -6 -36, 6 -36, 8 6'), color, { depth: 3 }) +
        b.solid(at('-16 -46, 0 -62, 16 -46, 0 -30'), '#fffaf0', { depth: 3, width: 4 })
      );
    };
    // The swirl and the insect are passed as `inside` of this outline, whereas the highlight is
    // added after the finished shell and so lies over both.
    const house = '-96 -40, -104 -92, -78 -138, -26 -158, 26 -140, 44 -96, 34 -48, -10 -22, -62 -22';
    // Mixed from `amber`, so that the highlight follows each colour set, unlike the insect, whose
    // brown is fixed.
    const shine = mix(amber, '#ffffff', 0.55);
    // The far stalk and the near one both come before the skull, so the skull covers their feet.
    // The `fade` points of tail and neck lie near the places where these parts leave the body.
    return assemble(
      { build: 'serpent' },
      {
        body: b.solid('-64 -40, -20 -52, 16 -72, 14 -110, 52 -108, 72 -64, 62 -16, 20 0, -40 1, -76 -8', skin, {
          depth: 11,
          inside: b.fill('44 -120, 42 -60, 30 -14, -90 -10, -90 20, 110 20, 110 -120', belly),
        }),
        tail1: b.solid('-30 -46, -74 -34, -112 -14, -142 1 0.1, -90 2, -34 1', skin, {
          depth: 8,
          fade: '-34 -20, -52 -20',
        }),
        neck: b.solid('10 -66, 0 -104, -6 -150, -4 -186, 38 -186, 40 -150, 52 -108, 70 -70', skin, {
          depth: 9,
          inside: b.fill('20 -190, 22 -150, 30 -110, 44 -60, 90 -60, 70 -190', belly),
          fade: '38 -72, 34 -94',
        }),
        shell:
          b.solid(house, amber, {
            depth: 15,
            inside:
              b.fill(
                '-60 -60, -40 -112, 4 -116, 20 -80, -4 -50, -34 -52, -44 -76, -24 -94, -6 -82, -14 -68 0.2, -22 -78, -30 -72, -22 -60, -8 -62, 4 -80, -4 -100, -30 -98, -46 -62, -30 -34, 10 -38, 30 -70, 30 -30, -30 -16, -70 -30',
                deep,
                0.55,
              ) +
              b.fill(place(-66, -112, 12, 30)('-1 0, 0 -0.6, 1 0, 0 0.6'), '#7a3f1c', 0.7) +
              b.ink('-74 -120, -80 -126', 2.4, '#7a3f1c') +
              b.ink('-58 -104, -52 -100', 2.4, '#7a3f1c'),
          }) + b.fill('-84 -92, -74 -126, -44 -146, -62 -118, -72 -88', shine, 0.7),
        head:
          stalk(44, 14, distant(skin)) +
          stalk(6, -8, skin) +
          b.solid('-28 -194, -6 -218, 36 -216, 62 -196, 66 -174, 44 -158, 4 -156, -24 -170', skin, {
            depth: 9,
            inside:
              b.fill('-40 -176, 10 -180, 80 -190, 80 -140, -40 -140', belly) + b.glow(0, -182, 14, 9, '#ff8a7a', 0.7),
          }) +
          b.fill(place(56, -194)('-2.6 0, 0 -2.6, 2.6 0, 0 2.6'), LINE),
        mouthShut: b.ink('12 -176, 30 -170, 54 -178', 4),
        mouthOpen: openMouth(b, '10 -178, 32 -176, 58 -180, 48 -162, 28 -156, 14 -164'),
        mouthHurt: openMouth(b, '20 -168, 32 -178, 46 -170, 32 -166'),
        ...drawEyes(b, { nearEye: [0, -250, 12, 12], farEye: [56, -248, 11, 12], noBrows: true }, 'round', '#5a8f4a'),
      },
    );
  },
);
