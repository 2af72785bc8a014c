/*
 * Draws a winged figure with a lantern and fits its motions to a pair of wings that mirror each
 * other. `hover` makes the looping motions for standing and moving, which go into `assemble` with
 * the drawn parts. The assembled figure comes back with its full set of motions in `rig.motions`,
 * and `beatTogether` then rewrites the others so that the far wing mirrors the near one. This last
 * step has to follow `assemble`, because it works on the motions found in the result.
 */
import type { SkeletonMotion } from '../../../src/engine/formats.ts';
import { assemble, monster } from '../assemble.ts';
import { brush } from '../brush.ts';
import { type Color, distant } from '../color.ts';
import { drawEyes, fang, openMouth } from '../face.ts';
import { place } from '../outline.ts';

/** It never stands still: wings beat, the lantern swings after the body. */
const hover = (duration: number, lean: number): SkeletonMotion => {
  // The wings are drawn as mirror images, so opposite turns raise or lower both. The body moves
  // against the beat: `up` 24 gives root y -8.4, which is higher, and -16 gives 5.6, which is
  // lower. The lantern is drawn as `legNear`, so `swing` on that bone is what makes it sway.
  const beat = (up: number, swing: number) => ({
    root: { y: -up * 0.35, turn: lean },
    armNear: { turn: up },
    armFar: { turn: -up },
    legNear: { turn: swing },
    tail1: { turn: swing },
  });
  // One loop holds two wing beats but a single swing of the lantern: `swing` runs 4, 0, -4, 0, 4.
  // The last pose equals the first, so the loop closes without a jump. With a duration of 1.2 the
  // keys fall at 0, 0.3, 0.6, 0.9 and 1.2.
  return {
    duration,
    loop: true,
    keys: [
      { time: 0, bones: beat(-16, 4) },
      { time: duration * 0.25, ease: 'soft', bones: beat(24, 0) },
      { time: duration * 0.5, ease: 'soft', bones: beat(-16, -4) },
      { time: duration * 0.75, ease: 'soft', bones: beat(24, 0) },
      { time: duration, ease: 'soft', bones: beat(-16, 4) },
    ],
  };
};

/** Its arms are wings: one rises to the left while the other rises to the right. */
const beatTogether = (motions: Record<string, SkeletonMotion>): Record<string, SkeletonMotion> =>
  Object.fromEntries(
    Object.entries(motions).map(([name, motion]) => {
      // `hover` already gives these two motions opposite turns, so they pass through as they are.
      if (name === 'wait' || name === 'move') return [name, motion];
      const keys = motion.keys.map((key) => {
        // A key that doesn't name `armNear` counts as turn 0, so the far wing rests together with
        // the near one. A near turn of -75 gives 75. The new `armFar` replaces the old entry
        // whole, so any x or y shift that it had is dropped.
        const turn = -(key.bones.armNear?.turn ?? 0);
        return { ...key, bones: { ...key.bones, armFar: { turn } } };
      });
      // Keys and bones are copied, not changed in place, so a motion object that other figures
      // also hold keeps its values. Duration, loop and the other fields carry over.
      return [name, { ...motion, keys }];
    }),
  );

/** A bat that carries a stolen lantern. */
export const lanternbat = monster(
  [
    { fur: '#7a68a8', pale: '#d9cdf0', wing: '#b85a9a', frame: '#c9883a' },
    { fur: '#a8785c', pale: '#f6dcc0', wing: '#d9a04a', frame: '#4f8a8c' },
    { fur: '#4f6a8a', pale: '#c8e0ea', wing: '#4fb0a8', frame: '#b04a4a' },
  ],
  ({ fur, pale, wing, frame }) => {
    const b = brush('lanternbat');
    // The skin comes first and the `arm` bones along its upper edge after it, so the bones lie on
    // top. The tip is at x = 126 in the outline: the far wing at 34 reaches 160, the near one at
    // -28 reaches -154.
    const membrane = (x: number, flip: number, color: Color, arm: Color) => {
      const at = place(x, -126, 1, 0, flip);
      return (
        b.solid(
          at(
            '-6 22, 0 -10, 28 -44, 62 -56 0.1, 106 -36, 126 -2 0.1, 100 -4, 92 26 0.1, 70 10, 52 40 0.1, 34 20, 12 34',
          ),
          color,
          {
            depth: 8,
            inside: b.ink(at('56 -52, 70 -20, 92 22'), 3) + b.ink(at('48 -48, 42 -10, 52 36'), 3),
          },
        ) + b.solid(at('-8 12, 0 -14, 28 -46, 52 -58, 64 -66 0.1, 66 -52, 36 -36, 14 -4, 6 16'), arm, { depth: 4 })
      );
    };
    // `color` is for the outside; the inner ear takes `wing` on both sides.
    const ear = (x: number, turn: number, color: Color) => {
      const at = place(x, -196, 1, turn);
      return b.solid(at('-18 12, -22 -26, -4 -60 0.1, 16 -28, 18 12'), color, {
        depth: 5,
        inside: b.fill(at('-9 10, -12 -22, -3 -44 0.1, 8 -22, 9 10'), wing),
      });
    };
    // There is no `legFar`, since both feet and the lantern form one piece. Moving uses a shorter
    // beat than waiting, 0.8 against 1.2, and leans the root by 8.
    const drawn = assemble(
      { build: 'upright', motions: { wait: hover(1.2, 0), move: hover(0.8, 8) } },
      {
        armFar: membrane(34, 1, distant(wing), distant(fur)),
        body: b.solid('-30 -142, 34 -142, 44 -106, 30 -74, 4 -64, -24 -74, -40 -106', fur, {
          depth: 11,
          inside: b.fill('2 -150, -4 -110, 4 -60, 60 -60, 60 -150', pale),
        }),
        // The lantern hangs from its feet.
        legNear:
          b.ink('-8 -70, 2 -54, 14 -70', 7) +
          b.glow(3, -24, 50, 46, '#ffe58c', 0.55) +
          b.solid('-18 -46 0.3, 24 -46 0.3, 16 -58, -10 -58', frame, { depth: 3, width: 4 }) +
          b.solid('-18 -44 0.3, 24 -44 0.3, 28 -24, 22 -4 0.3, -16 -4 0.3, -22 -24', '#fff0a0', {
            depth: 5,
            width: 4,
          }) +
          b.fill('-4 -6, -8 -20, 2 -36 0.1, 12 -20, 8 -6', '#ff9a3a') +
          b.solid('-20 -4 0.3, 26 -4 0.3, 20 6, -14 6', frame, { depth: 3, width: 4 }) +
          b.ink('3 -44, 3 -4', 2.6),
        armNear: membrane(-28, -1, wing, fur),
        head:
          ear(38, 14, distant(fur)) +
          ear(-22, -14, fur) +
          b.solid('-46 -166, -34 -196, 6 -208, 44 -196, 60 -168, 54 -142, 22 -126, -20 -130, -42 -144', fur, {
            depth: 10,
            inside:
              b.fill('14 -146, 30 -158, 80 -160, 80 -110, -30 -110, -10 -136', pale) +
              b.glow(-14, -146, 15, 10, '#ff5a8a', 0.7),
          }) +
          b.solid('40 -160, 52 -164, 58 -154, 48 -148', wing, { depth: 2, width: 3.4 }),
        mouthShut: b.ink('8 -142, 26 -136, 50 -142', 4) + fang(b, 20, -138, 9) + fang(b, 38, -138, 9),
        mouthOpen:
          openMouth(b, '6 -144, 28 -142, 52 -145, 44 -124, 26 -118, 12 -128') +
          fang(b, 18, -143, 9) +
          fang(b, 40, -143, 9),
        mouthHurt: openMouth(b, '16 -134, 28 -144, 42 -136, 28 -134'),
        ...drawEyes(b, { nearEye: [4, -166, 15, 17], farEye: [40, -169, 9, 14] }, 'bright', '#f0b03a'),
      },
    );
    return { ...drawn, rig: { ...drawn.rig, motions: beatTogether(drawn.rig.motions) } };
  },
);
