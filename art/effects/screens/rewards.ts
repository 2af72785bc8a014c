// Light around what a player has won: behind new dragons, chests, buttons and tabs.
import { face, glow, inked, outline } from '../../kit/fills.ts';
import { icon } from '../../kit/icons.ts';
import { at, centred, circle, ellipse, path, stack, turned, zoom } from '../../kit/svg.ts';
import { tones } from '../../kit/tones.ts';
import { range } from '../../scenery/shapes.ts';
import { bit, bits } from '../debris.ts';
import type { Play } from '../effect.ts';
import { form, star } from '../forms.ts';
import { blaze, flash, ring, shine } from '../paint.ts';
import { beat, into, out, over, polar, span, wave } from '../timing.ts';

/** A tap: a ring and five petals, no larger than a finger. */
export const click: Play = (t) => {
  const petal = (i: number) => {
    const [x, y] = polar(i * 72 - 90, 14 + 34 * out(t));
    return form('drop', x, y, 17 * (1 - into(t)), { angle: i * 72 + 180, length: 20 });
  };
  return stack(ring('gold', 12 + 30 * out(t), 9 * (1 - t)), blaze('lamp', range(5, petal), { rim: 2.5 }));
};

/** Rays that turn by one place in a play, so that it can repeat. */
export const rays =
  (count: number, reach: number): Play =>
  (t) => {
    const ray = (i: number) => {
      const [half, length] = i % 2 ? [0.09, 0.86] : [0.14, 1];
      return turned(
        ((i + 2 * t) * 360) / count,
        path(`M0 0L${-half * reach} ${-length * reach}H${half * reach}Z`, { fill: glow('lamp') }),
      );
    };
    const spark = (i: number) => {
      const [x, y] = polar(i * 60 + 15, reach * (0.6 + 0.07 * wave(t, i / 3)));
      return bit('lamp', 'spark', x, y, reach * (0.12 + 0.04 * wave(t, i / 3)));
    };
    return stack(circle(0, 0, reach * 0.94, { fill: glow('lamp'), opacity: 0.6 }), range(count, ray), range(6, spark));
  };

/** White light breaks out and leaves rings and stars: something new has hatched. */
export const revelation: Play = (t) => {
  const beam = (i: number) => {
    const length = 330 * out(span(t, 0.1 + 0.012 * i, 0.55)) * (1 - into(span(t, 0.6, 1)));
    return form('spike', 0, 0, 60 + 20 * (i % 3), { angle: i * 30 + 20 * t, length: length * 0.55 });
  };
  return stack(
    circle(0, 0, 10 + 300 * beat(t, 0, 0.35, 1), { fill: glow('lamp') }),
    blaze('lamp', range(12, beam), { heat: [0.8, 0.6] }),
    ring('gold', 60 + 240 * out(span(t, 0.25, 1)), 26 * (1 - span(t, 0.3, 1))),
    flash('light', t, 0.25, 190),
    range(9, (i) => {
      const [x, y] = polar(i * 40 + 12, 90 + 220 * out(span(t, 0.3, 1)));
      return blaze('gold', [star(x, y, 30 * beat(t, 0.3, 0.5, 1), 5, 0.5, 200 * t + i * 30)]);
    }),
  );
};

/** Sparks fly together from all sides. */
export const gathering: Play = (t) => {
  const spark = (i: number) => {
    const fly = into(span(t, 0.02 * (i % 7), 0.72 + 0.03 * (i % 7)));
    const [x, y] = polar(i * 25.7 + 60 * fly, 205 * (1 - fly));
    return form('spike', x, y, 26 * Math.min(1, 4 * (1 - fly)), { angle: i * 25.7 + 90 + 60 * fly, length: 46 });
  };
  return stack(
    circle(0, 0, 130 * span(t, 0.2, 0.9), { fill: glow('lamp'), opacity: 0.8 }),
    blaze('fire', range(14, spark), { heat: [0.66, 0.36] }),
    blaze('lamp', [star(0, 0, 70 * into(span(t, 0.4, 0.9)) * (1 - span(t, 0.94, 1)), 8, 0.5, 90 * t)]),
  );
};

/** The forged thing is there: a star bursts and settles into rays. */
export const success: Play = (t) => {
  const size = over(span(t, 0.02, 0.2)) * (1 - into(span(t, 0.3, 0.6)));
  return stack(
    circle(0, 0, 250 * beat(t, 0, 0.25, 1), { fill: glow('lamp'), opacity: 0.9 }),
    ring('gold', 50 + 180 * out(span(t, 0.1, 0.8)), 30 * (1 - span(t, 0.15, 0.8))),
    blaze('gold', [star(0, 0, 210 * size, 12, 0.5, 10)], { rim: 5, heat: [0.76, 0.5] }),
    flash('lamp', t, 0.14, 150),
    bits('lamp', 'spark', span(t, 0.15, 1), { count: 14, reach: 230, width: 46, fall: 0.5 }),
  );
};

/** A streak of light that runs along a line 230 wide. */
export const streak: Play = (t) => {
  const light = (at0: number) => {
    const x = -140 + 280 * at0;
    return ellipse(x, 0, 62, 9, { fill: glow('lamp'), opacity: Math.sin(Math.PI * at0) });
  };
  const spark = Math.sin(Math.PI * t);
  return stack(
    path('M-104 0H104', outline(tones.lamp.base, 5, { opacity: 0.7 })),
    path('M-100 0H100', outline('#fffbe0', 2)),
    light(t),
    light((t + 0.5) % 1),
    bit('lamp', 'spark', -104 + 208 * t, 0, 26 * spark, 90 * t),
  );
};

/** A chest wants to be opened: rings of light and sparks around it. */
export const reward: Play = (t) => {
  const pulse = (late: number) => {
    const go = (t + late) % 1;
    return ring('gold', 22 + 32 * go, 9 * (1 - go) * Math.min(1, go * 5));
  };
  const spark = (i: number) => {
    const [x, y] = polar(i * 72 + 72 * t, 44);
    return bit('lamp', 'spark', x, y, 15 + 6 * wave(t, i / 5));
  };
  return stack(shine('lamp', 54), pulse(0), pulse(0.5), range(5, spark));
};

/** A finger taps, and rings run out from under it. */
export const pointer: Play = (t) => {
  const press = beat(t, 0.1, 0.32, 0.62);
  const rings = [0, 0.16].map((late) => {
    const go = span(t, 0.3 + late, 0.84 + late);
    return ring('gold', 10 + 52 * out(go), 10 * (1 - go) * (go > 0 ? 1 : 0));
  });
  const hand =
    'M-6 4C-12 -2 -4 -12 4 -6L24 16C30 10 38 12 40 18C46 14 54 18 54 24C60 22 66 28 66 34C70 52 62 66 50 74L38 84L18 72' +
    'C8 70 -4 60 -8 54C-10 46 0 42 6 46L18 52L-6 4Z';
  return stack(
    rings,
    at(
      26 * (1 - press),
      26 * (1 - press),
      zoom(1 - 0.06 * press, path(hand, { fill: face('cream'), ...inked, strokeWidth: 4 })),
    ),
  );
};

/** Crossed swords on a round button that calls to a duel. */
export const duel: Play = (t) => {
  const knock = Math.max(0, wave(t * 2)) ** 3;
  const button = [
    circle(0, 4, 43, { fill: tones.gold.edge, ...inked }),
    circle(0, 0, 43, { fill: face('gold'), ...inked }),
    circle(0, 0, 34, { fill: face('coral'), ...inked }),
  ];
  return stack(
    ring('coral', 40 + 12 * t, 8 * (1 - t)),
    button,
    turned(7 * wave(t * 2), centred(0, -2, 56, zoom(1 + 0.08 * knock, icon('crossed-swords', 56, 'cream')))),
    blaze('lamp', [star(0, -8, 20 * knock, 6, 0.4, 15)]),
  );
};

/** A spark of a keeper's energy, 30 wide. */
export const energy: Play = (t) => {
  const swell = 1 + 0.08 * wave(t);
  return zoom(
    swell,
    circle(0, 1, 12, { fill: tones.lamp.edge }),
    circle(0, 0, 11, { fill: face('lamp'), ...inked, strokeWidth: 2 }),
    path('M-5 -4Q-3 -7 1 -7', outline('#fff', 3)),
    turned(
      90 * t,
      path('M0 -6L1.6 -1.6L6 0L1.6 1.6L0 6L-1.6 1.6L-6 0L-1.6 -1.6Z', {
        fill: '#fffbe0',
        opacity: 0.6 + 0.4 * wave(t, 0.25),
      }),
    ),
  );
};
