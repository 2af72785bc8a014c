// How fights are announced and how they end.
import { figure } from '../../figures/stills.ts';
import { face, inked, outline } from '../../kit/fills.ts';
import { drawn, icon } from '../../kit/icons.ts';
import { at, centred, circle, type Drawing, group, mirrored, path, stack, turned, zoom } from '../../kit/svg.ts';
import { type ToneName, tones } from '../../kit/tones.ts';
import { caption } from '../../kit/words.ts';
import { range } from '../../scenery/shapes.ts';
import { bits } from '../debris.ts';
import type { Play } from '../effect.ts';
import { wings } from '../elements/light.ts';
import { star } from '../forms.ts';
import { blaze, shine } from '../paint.ts';
import { beat, into, out, over, span, wave } from '../timing.ts';

/** A cloth that unrolls from its middle to both sides, 520 wide. */
function banner(share: number, tone: ToneName): Drawing {
  const half = 215 * share;
  const tail = (side: number) =>
    mirrored(side * half, 0, side, path('M-8 -18H44L24 10L44 40H-8Z', { fill: tones[tone].deep, ...inked }));
  return (
    share > 0.05 &&
    stack(
      tail(-1),
      tail(1),
      path(`M${-half} -36Q0 -26 ${half} -36V34Q0 46 ${-half} 34Z`, { fill: face(tone), ...inked }),
      path(`M${-half + 8} -24Q0 -14 ${half - 8} -24M${-half + 8} 22Q0 34 ${half - 8} 22`, outline(tones.gold.base, 4)),
    )
  );
}

/** Words that are slammed onto the picture. */
const slam = (words: string, t: number, from: number, tone: ToneName, px = 92): Drawing => {
  const land = span(t, from, from + 0.16);
  return (
    land > 0 &&
    group(
      { opacity: Math.min(1, land * 2), transform: `scale(${1 + 1.2 * (1 - out(land)) ** 2})` },
      caption(words, { px, tone }),
    )
  );
};

/** The winners with their shield; the last frame stays. */
export const victory: Play = (t) => {
  const come = over(span(t, 0.1, 0.42));
  const winner = (who: string, side: number) =>
    at(-side * (300 - 112 * come), 20, zoom(0.8 * Math.min(1, come), mirrored(0, 0, side, figure(who, 'attack', 0.5))));
  return stack(
    at(0, -90, wings(1.75 * over(span(t, 0.22, 0.5)), 1.3 * span(t, 0.25, 0.6), 7)),
    come > 0.05 && [winner('emberling', 1), winner('puddlepip', -1)],
    at(0, -112, zoom(over(span(t, 0.34, 0.56)) + 0.001, centred(0, 0, 124, drawn('shield', 124)))),
    at(0, 10, banner(0.4 + 0.6 * out(span(t, 0, 0.2)), 'jade')),
    at(0, 12, slam('挑战胜利', t, 0, 'gold')),
    bits('lamp', 'spark', span(t, 0.4, 0.94), { count: 10, reach: 220, width: 40, fall: 0.5 }),
  );
};

/** The beaten ones sit beside a torn cloth. */
export const defeat: Play = (t) => {
  const sink = out(span(t, 0.1, 0.6));
  const loser = (who: string, side: number) =>
    at(-side * 176, 26, zoom(0.72, mirrored(0, 0, side, figure(who, 'die', 1.1 * sink))));
  return stack(
    [loser('emberling', 1), loser('puddlepip', -1)],
    at(0, -78 + 20 * sink, turned(14 * sink, centred(0, 0, 110, icon('broken-shield', 110, 'slate')))),
    at(0, 10, banner(0.4 + 0.6 * out(span(t, 0, 0.2)), 'slate')),
    at(0, 12, slam('挑战失败', t, 0, 'stone')),
  );
};

/** A band flies in, a skull growls, and the band tears away: a boss is coming. */
export const bossArrives: Play = (t) => {
  const [here, gone] = [out(span(t, 0, 0.18)), into(span(t, 0.84, 1))];
  const shift = -760 * (1 - here) + 760 * gone;
  const tremble = 5 * wave(t * 14) * beat(t, 0.2, 0.34, 0.7);
  const stripe = (i: number) =>
    path(`M${-420 + i * 70} -86L${-384 + i * 70} -86L${-400 + i * 70} -66H${-436 + i * 70}Z`, {
      fill: tones.gold.base,
    });
  const edge = [range(13, stripe), at(0, 152, range(13, stripe))];
  return stack(
    at(
      shift,
      0,
      path('M-400 -88H400V88H-400Z', { fill: tones.coral.edge, opacity: 0.94 }),
      path('M-400 -62H400V62H-400Z', { fill: face('coral') }),
      edge,
    ),
    here > 0.9 &&
      gone < 0.2 &&
      at(
        -214 + tremble,
        0,
        zoom(
          over(span(t, 0.16, 0.34)) + 0.001,
          shine('fire', 90),
          centred(0, 0, 116, icon('spiked-dragon-head', 116, 'cream')),
        ),
      ),
    here > 0.9 && gone < 0.2 && at(64, 0, slam('BOSS来袭', t, 0.26, 'gold', 84)),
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

export const strengthened = verdict('强化成功', 'gold', []);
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
    return stack(
      circle(0, 0, 24 * beat(t, 0, 0.3, 1), { fill: 'url(#glow-jade)' }),
      plus(-12, 0, 18),
      plus(11, 0.14, 22),
      plus(0, 0.32, 16),
    );
  }) satisfies Play,
};
