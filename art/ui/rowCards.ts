// Rows of lists for things that can be bought, claimed or done. Their background shows the state.
import {
  at,
  centred,
  document,
  glint,
  icon,
  ink,
  line,
  outline,
  plate,
  rect,
  type ToneName,
  thin,
  tones,
} from '../kit/index.ts';
import type { Draw } from './parts.ts';

/** Margins of 40. */
const row =
  (tone: ToneName, rim?: ToneName): Draw =>
  () =>
    document(
      120,
      124,
      rim && rect(1, 1, 118, 121, 25, { fill: tones.lamp.light, opacity: 0.85 }),
      at(
        5,
        4,
        plate(110, 108, { tone: rim ?? tone, r: 22, lip: 6 }),
        rim && rect(7, 7, 96, 94, 16, { fill: '#fff0c2', ...thin }),
        rim && rect(9.5, 9.5, 91, 89, 14, outline('#fff', 2.5, { opacity: 0.8 })),
        !rim && glint(9, 9, 9),
      ),
    );

/** Used up or claimed: dimmed and recessed. */
const done: Draw = () =>
  document(
    120,
    124,
    rect(5, 6, 110, 112, 22, { fill: '#fffaea', opacity: 0.5 }),
    rect(5, 4, 110, 112, 22, { fill: '#d9c09a', stroke: tones.sand.edge, strokeWidth: line.fine }),
    rect(8, 7, 104, 106, 19, outline(ink, 4, { opacity: 0.12 })),
  );

/** Fades out the last row at the lower edge of a list. */
const fade: Draw = () =>
  document(
    16,
    40,
    '<linearGradient id="sink" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#f5e0b4" stop-opacity="0"/><stop offset="0.9" stop-color="#f5e0b4"/></linearGradient>',
    rect(0, 0, 16, 40, 0, { fill: 'url(#sink)' }),
  );

export const rowCards: Record<string, Draw> = {
  'row.png': row('cream'),
  'row_due.png': row('ginkgo', 'gold'),
  'row_done.png': done,
  'row_off.png': row('stone'),
  'fade.png': fade,
  'exp.png': () => document(40, 40, centred(20, 20, 38, icon('upgrade', 38, 'jade'))),
};
