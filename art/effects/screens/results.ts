/*
 * Draws the outcome of work at the anvil and the effects on a fighter's portrait. `verdict` builds
 * a play from words and a tone, with the star bursting first and the words slamming down on top of
 * it. The portraits are small plays of their own that reuse the wings of light, the star and the
 * glow.
 */
import { circle, type Drawing, group, path, stack, zoom } from '../../kit/svg.ts';
import { type ToneName, tones } from '../../kit/tones.ts';
import { caption } from '../../kit/words.ts';
import { bits } from '../debris.ts';
import type { Play } from '../effect.ts';
import { wings } from '../elements/light.ts';
import { star } from '../forms.ts';
import { blaze, shine } from '../paint.ts';
import { beat, into, out, over, span } from '../timing.ts';

/** Words that are slammed onto the picture. */
const slam = (words: string, t: number, from: number, tone: ToneName, px = 92): Drawing => {
  // The words land within 0.16, shrinking from 2.2 times their size to 1, and are fully opaque
  // halfway through. Before `from` nothing is drawn.
  const land = span(t, from, from + 0.16);
  return (
    land > 0 &&
    group(
      { opacity: Math.min(1, land * 2), transform: `scale(${1 + 1.2 * (1 - out(land)) ** 2})` },
      caption(words, { px, tone }),
    )
  );
};

/** Words of success or failure over the smithy's anvil. */
const verdict =
  (words: string, tone: ToneName, burst: Drawing[]): Play =>
  (t) =>
    stack(
      shine(tone, 200 * beat(t, 0.1, 0.3, 1)),
      burst,
      blaze(tone, [star(0, 0, 190 * over(span(t, 0.05, 0.25)) * (1 - into(span(t, 0.8, 1))), 14, 0.72, 8)], {
        rim: 4,
        heat: [0.84, 0],
      }),
      t < 0.92 && slam(words, t, 0.14, tone === 'gold' ? 'light' : 'cream', 76),
      tone === 'gold' && bits('lamp', 'spark', span(t, 0.2, 1), { count: 12, reach: 200, width: 40, fall: 0.5 }),
    );

/**
 * The tone also picks the style: only gold gets flying sparks and a caption in the light tone.
 */
export const strengthened = verdict('强化成功', 'gold', []);
/**
 * Any tone but gold takes the cream caption and no sparks.
 */
export const failed = verdict('强化失败', 'slate', []);

/** What happens to a fighter's portrait in the HP panel, 46 wide. */
export const portraits = {
  revived: ((t) =>
    stack(zoom(0.25, wings(1.1 * beat(t, 0, 0.35, 1), 1.2)), shine('lamp', 30 * beat(t, 0, 0.3, 1)))) satisfies Play,
  struck: ((t) =>
    stack(
      blaze('coral', [star(0, 0, 34 * beat(t, 0, 0.25, 1), 9, 0.5, 40 * t)], { rim: 2, heat: [0.7, 0.4] }),
    )) satisfies Play,
  healed: ((t) => {
    // Each plus runs on its own clock of 0.65 and rises 34 units, from 18 below the centre to 16
    // above. `s` is the current size: at 22 the arms reach 13.2 out and are 8.8 thick.
    const plus = (x: number, late: number, size: number) => {
      const up = span(t, late, late + 0.65);
      const s = size * beat(up, 0, 0.3, 1);
      return path(
        `M${x - s * 0.2} ${-s * 0.6}H${x + s * 0.2}V${-s * 0.2}H${x + s * 0.6}V${s * 0.2}H${x + s * 0.2}V${s * 0.6}H${x - s * 0.2}V${s * 0.2}H${x - s * 0.6}V${-s * 0.2}H${x - s * 0.2}Z`,
        {
          fill: tones.jade.light,
          stroke: tones.jade.edge,
          strokeWidth: 2.4,
          transform: `translate(0 ${18 - 34 * out(up)})`,
        },
      );
    };
    // The fill refers to a gradient by its id, so `glow-jade` has to be defined in the finished
    // picture. The last plus starts at 0.32 and ends at 0.97, just inside the play.
    return stack(
      circle(0, 0, 24 * beat(t, 0, 0.3, 1), { fill: 'url(#glow-jade)' }),
      plus(-12, 0, 18),
      plus(11, 0.14, 22),
      plus(0, 0.32, 16),
    );
  }) satisfies Play,
};
