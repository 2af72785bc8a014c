// The round buttons below a fight and the rows of the HP panel.
import {
  at,
  caption,
  circle,
  type Drawing,
  document,
  dusk,
  face,
  fonts,
  glow,
  hollow,
  ink,
  inked,
  outline,
  path,
  rect,
  strip,
  type ToneName,
  thin,
  tones,
} from '../kit/index.ts';
import { elementBadge, elements } from './marks.ts';
import type { Draw } from './parts.ts';

/** A medal with its caption below, 104 × 108. Its icon is drawn around (0, 0). */
const fightButton =
  (tone: ToneName, words: string, ...mark: Drawing[]): Draw =>
  () =>
    document(
      104,
      108,
      circle(52, 60, 50, { fill: dusk, opacity: 0.2 }),
      circle(52, 56, 46, { fill: tones.gold.edge, ...inked }),
      circle(52, 50, 46, { fill: face('gold'), ...inked }),
      circle(52, 50, 36, { fill: face(tone), ...thin }),
      circle(45, 42, 26, { fill: glow(tone), opacity: 0.6 }),
      at(52, 46, mark),
      at(52, 92, caption(words, { px: 25, tone: 'cream' })),
    );

const triangle = (x: number) => path(`M${x} -17L${x + 20} 0L${x} 17Z`, { fill: face('cream'), ...inked });

/** All elements in a ring. */
const ring = elements.map((_, i) => {
  const angle = (i * Math.PI) / 3 - Math.PI / 2;
  return at(18 * Math.cos(angle), 18 * Math.sin(angle), elementBadge(i + 1, 21));
});

/** The speed is a clip on the button. */
export const speedButton = fightButton('teal', '加速');
export const skipButton = fightButton(
  'coral',
  '跳过',
  triangle(-19),
  triangle(1),
  path('M23 -16V16', outline(ink, 10)),
  path('M23 -16V16', outline(tones.cream.light, 5)),
);
export const chartButton = fightButton('jade', '属性', ring);

export const speeds: Draw = () =>
  strip(
    72,
    52,
    ...['×1', '×2', '×3'].map((words, i) =>
      caption(words, { x: 36, y: 25, px: 42, font: fonts.number, tone: (['cream', 'gold', 'coral'] as const)[i] }),
    ),
  );

/** The background of a row in the HP panel. */
export const rowGround: Draw = () =>
  document(190, 36, rect(0, 0, 190, 36, 18, { fill: tones.teal.edge, opacity: 0.62 }));

/** The background of a fighter's head, one for each element. */
export const headFrames: Draw = () =>
  strip(
    50,
    52,
    ...elements.map(([tone]) =>
      at(
        2,
        1,
        rect(0, 3, 46, 46, 13, { fill: tones.gold.edge, ...thin }),
        rect(0, 0, 46, 46, 13, { fill: face('gold'), ...thin }),
        rect(4, 4, 38, 38, 9, { fill: hollow(tone), ...thin }),
      ),
    ),
  );
