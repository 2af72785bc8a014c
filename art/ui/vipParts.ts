// VIP and recharge: tabs, gem packs, the badge for a first purchase.
import {
  at,
  caption,
  centred,
  circle,
  clipped,
  column,
  currency,
  document,
  drawn,
  ellipse,
  face,
  glow,
  ink,
  inked,
  outline,
  path,
  plate,
  rect,
  type ToneName,
  tab,
  tones,
} from '../kit/index.ts';
import { range } from '../scenery/shapes.ts';
import { rays, spark } from './marks.ts';
import { type Draw, words } from './parts.ts';

/**
 * Holds both states of a tab, the chosen one first. The tab of 250 and a margin of 3 at each side
 * make up the width of 256.
 */
const pageTab =
  (text: string): Draw =>
  () =>
    column(256, 102, at(3, 3, tab(text, { chosen: true, width: 250 })), at(3, 3, tab(text, { width: 250 })));

/** Positions of gems in a heap, from the centre outwards and upwards. More gems are drawn smaller. */
const heap = (count: number): string => {
  // The numbers of gems per row, from the bottom up, and they add up to the count: 2 gives [2], 5
  // gives [4, 1], 8 gives [5, 2, 1] and 10 gives [5, 3, 2].
  const rows = count < 3 ? [count] : count < 6 ? [count - 1, 1] : count < 9 ? [count - 3, 2, 1] : [count - 5, 3, 2];
  // The widest row sets the size: a row of three gives 50 and a row of five 30, while one or two
  // gems stop at 58.
  const px = Math.min(58, 150 / (rows[0] ?? 1));
  // Neighbours are 0.72 of a gem apart and rows 0.5, so the gems overlap. Reversing puts the top
  // row first in the output, and the lower rows are then painted in front of it.
  return rows
    .map((inRow, row) =>
      range(inRow, (i) =>
        centred((i - (inRow - 1) / 2) * px * 0.72, -px * 0.4 - row * px * 0.5, px, currency('gems', px)),
      ).join(''),
    )
    .reverse()
    .join('');
};

/**
 * Indexed by the place of the pack, 0 to 8, like the list of gem counts in tier. A new pack needs
 * an entry in both, or it falls back to the first tone and a single gem.
 */
const tierTones: ToneName[] = ['q1', 'q1', 'q2', 'q2', 'q3', 'q3', 'q4', 'q5', 'q6'];

/** A gem pack, 144 × 184. Larger packs have a higher heap and a richer background. */
const tier =
  (place: number): Draw =>
  () => {
    const tone = tierTones[place] ?? 'q1';
    // The extras come in steps: sparks from place 4, the golden plate from 6, the chest from 7.
    // Place 7 thus has all three, with 8 gems on the tone q5. The rays reach beyond the window and
    // are cut by the clip, and the dark strip is painted after the heap to cover the feet of the
    // gems. The outline follows outside the clip, which would otherwise take away the outer half
    // of its stroke.
    return document(
      144,
      184,
      at(3, 2, plate(138, 170, { tone: place > 5 ? 'gold' : 'cream', r: 20, lip: 7 })),
      clipped(
        rect(10, 9, 124, 122, 14),
        rect(0, 0, 144, 184, 0, { fill: face(tone) }),
        at(72, 66, rays(200, 12, tone)),
        circle(72, 66, 62, { fill: glow('lamp'), opacity: 0.75 }),
        ellipse(72, 92, 54, 8, { fill: ink, opacity: 0.25 }),
        place > 6 && centred(72, 44, 80, drawn('chest', 84)),
        at(72, 96, heap([1, 2, 3, 4, 5, 6, 8, 8, 10][place] ?? 1)),
        place > 3 && range(4, (i) => at(24 + i * 32, 24 + (i % 2) * 14, spark(6 + (i % 2) * 3))),
        rect(0, 98, 144, 34, 0, { fill: tones.teal.edge }),
        rect(0, 98, 144, 2.5, 0, { fill: tones.gold.base }),
      ),
      rect(10, 9, 124, 122, 14, outline(ink, 2)),
      at(16, 136, plate(112, 30, { tone: 'gold', r: 12, lip: 4 })),
    );
  };

/**
 * The same ribbon is drawn twice, the darker one 4 lower, so that it shows as a thick lower edge.
 */
const firstCharge = (): string =>
  document(
    76,
    58,
    path('M4 6H70L60 26L70 46H4Z', { fill: tones.coral.edge, ...inked, transform: 'translate(0 4)' }),
    path('M4 6H70L60 26L70 46H4Z', { fill: face('coral'), ...inked }),
    path('M9 11H60L53 26L60 41H9Z', outline(tones.gold.base, 2)),
    caption('首充', { x: 33, y: 26, px: 22, tone: 'cream' }),
  );

/**
 * The last line adds pay_0.png to pay_8.png. The return type keeps each pair a tuple, so that the
 * values are typed as Draw.
 */
export const vipParts: Record<string, Draw> = {
  'clip_tab_cz.png': pageTab('充值'),
  'clip_tab_tq.png': pageTab('VIP特权'),
  'img_vip.png': words('VIP', { px: 58, tone: 'gold' }),
  'img_mrlb.png': words('每日礼包', { px: 30, tone: 'gold' }),
  'img_tqlb.png': words('特权礼包', { px: 30, tone: 'gold' }),
  'img_sc.png': firstCharge,
  ...Object.fromEntries(range(9, (place): [string, Draw] => [`pay_${place}.png`, tier(place)])),
};
