// Looping signs for states that last.
import { drawEgg } from '../figures/eggs.ts';
import { figure } from '../figures/export.ts';
import { breathe, glimmer, type Layers, moving } from '../figures/moving.ts';
import { glow, inked } from '../kit/fills.ts';
import { icon } from '../kit/icons.ts';
import { plate } from '../kit/surfaces.ts';
import { at, centred, circle, ellipse, turned } from '../kit/svg.ts';
import { ink, tones } from '../kit/tones.ts';
import { caption } from '../kit/words.ts';
import { rod } from '../lands/strokes.ts';
import { range } from '../scenery/shapes.ts';
import { footShadow } from '../scenery/things.ts';

/**
 * The caption shares the board with the dots, which begin at x 118, so longer words would run into
 * them.
 */
const WORDS = '首领搜寻中';
const SIGN = { width: 330, height: 70 };

/** Dots that light up one after the other behind the words. */
const dots = (): Layers =>
  Object.fromEntries(
    range(3, (i) => [
      `dot${i}`,
      {
        drawing: circle(118 + i * 17, 8, 5, { fill: tones.cream.light, stroke: ink, strokeWidth: 2.5 }),
        // The row fills twice in a play. At time 0.25 the remainder is 0.5, which passes the
        // limits 0.2 and 0.4 but not 0.6, so two dots are lit. When the remainder wraps to 0 all
        // three go out together.
        move: (time: number) => ({ alpha: (time * 2) % 1 > (i + 1) * 0.2 ? 1 : 0 }),
      },
    ]),
  );

/** A looking glass that passes over the track of a beast. */
const search = (): Layers => ({
  light: { drawing: ellipse(0, 0, 230, 80, { fill: glow('light') }), move: glimmer(0.3) },
  board: {
    drawing: [
      at(-SIGN.width / 2, -SIGN.height / 2, plate(SIGN.width, SIGN.height, { tone: 'slate' })),
      centred(-122, -3, 64, icon('minotaur', 64, 'gold')),
      caption(WORDS, { x: 14, px: 34, tone: 'cream' }),
    ],
  },
  ...dots(),
  glass: {
    about: [-122, 0],
    drawing: at(
      -122,
      0,
      turned(
        -45,
        rod('M0 20V46', tones.wood.base, 9),
        circle(0, 0, 19, { fill: '#dff6ff', fillOpacity: 0.3, ...inked, strokeWidth: 8 }),
        circle(0, 0, 19, { fill: 'none', stroke: tones.gold.base, strokeWidth: 4 }),
      ),
    ),
    move: (time) => {
      const angle = 2 * Math.PI * time;
      // One swing sideways against two up and down draws a lying figure of eight, 20 to each side
      // and 12 up and down. Both are whole cycles, so the loop closes without a jump.
      return { x: 20 * Math.cos(angle), y: 12 * Math.sin(2 * angle) };
    },
  },
});

/** Placeholder for a figure that fails to load. */
const egg = (): Layers => ({
  shadow: { drawing: footShadow(56, 13) },
  egg: {
    drawing: drawEgg('wind', 2),
    // The turn is written after the spread and would replace a turn from breathe. It rocks 4
    // degrees each way, twice in a play, and is back at 0 at the end.
    move: (time) => ({ ...breathe(0.03, 2)(time), turn: 4 * Math.sin(4 * Math.PI * time) }),
  },
});

/**
 * Each figure gets its layers through a callback, so this list itself draws nothing.
 */
export default [
  figure('res/outside/spine/battle/shoulingsouxunzhong.sk', () => moving(2.4, search()), {
    turned: false,
    sharpness: 1.3,
  }),
  figure('res/outside/spine/ui/chongwu.sk', () => moving(3, egg()), { turned: false }),
];
