// Friends and rankings.

import { figure } from '../figures/stills.ts';
import {
  at,
  card,
  centred,
  circle,
  drawn,
  ellipse,
  face,
  framed,
  glow,
  icon,
  inked,
  outline,
  path,
  rect,
  type ToneName,
  thin,
  tones,
  well,
  zoom,
} from '../kit/index.ts';
import { blossoms } from '../lands/fields.ts';
import { signpost } from '../lands/works.ts';
import { atlas } from '../pipeline/pictures.ts';
import { footShadow } from '../scenery/index.ts';
import { keeper } from './keeper.ts';
import { type Draw, medal, sized, stamp } from './parts.ts';
import { rankParts } from './rankParts.ts';

/** A speech bubble with its tail at the left. Stretches between margins of 24, 24, 20 and 30. */
const bubble = (tone: ToneName): Draw =>
  sized(
    90,
    64,
    path('M14 24L2 30L16 38', { fill: face(tone), ...inked, strokeWidth: 2.5 }),
    rect(13, 3, 74, 56, 16, { fill: face(tone), ...inked, strokeWidth: 2.5 }),
    path('M15 25L6 30L15 36Z', { fill: tones[tone].base }),
  );

/**
 * A player's row, dimmed when offline: head, name plate, status lamp, and a recess for values. The right side is for
 * buttons.
 */
const row = (isHere: boolean): Draw =>
  sized(
    602,
    120,
    at(2, 2, card(598, 112, 20)),
    !isHere && rect(3, 3, 596, 110, 19, { fill: tones.sand.deep, opacity: 0.32 }),
    rect(116, 12, 184, 36, 10, { fill: tones.sand.base, opacity: 0.55 }),
    path('M116 48H300', outline(tones.gold.deep, 2.5, { opacity: 0.6 })),
    circle(320, 30, 8, { fill: face(isHere ? 'jade' : 'stone'), ...thin }),
    at(116, 56, well(312, 52, 12)),
  );

/** Shown while the list is empty: a dragon looks out for friends. */
const nobody = sized(
  460,
  330,
  circle(230, 160, 160, { fill: glow('wind'), opacity: 0.7 }),
  ellipse(230, 290, 190, 36, { fill: face('moss') }),
  ellipse(216, 283, 154, 22, { fill: tones.moss.light, opacity: 0.55 }),
  at(230, 298, blossoms(150, 18, ['coral', 'cream'], 6)),
  at(140, 286, footShadow(56, 10), zoom(0.74, figure('cloudneck', 'wait', 0.3))),
  at(326, 288, zoom(1.2, signpost())),
  centred(322, 96, 60, icon('hearts', 60, 'stone')),
);

const portrait = (who: 'boy' | 'girl'): Draw => sized(112, 116, at(6, 5, framed(100, 100, 26, keeper(who))));

/** A gift or a player, with a recess for values and room for a button at the right. */
const offer = (width: number) =>
  sized(
    width,
    120,
    at(3, 2, card(width - 6, 110, 20)),
    rect(12, 9, 100, 96, 16, { fill: tones.sand.base, opacity: 0.5 }),
    at(122, 48, well(width - 302, 56, 13)),
  );

export default [
  atlas('res/atlas/friend.atlas', {
    'chat.png': bubble('cream'),
    'img_mydhk.png': bubble('wind'),
    'img_boy.png': portrait('boy'),
    'img_girl.png': portrait('girl'),
    'img_news.png': sized(
      74,
      78,
      at(
        37,
        36,
        medal(68, 'coral', (px) => drawn('letter', px)),
      ),
    ),
    'gift.png': offer(620),
    'offer.png': offer(602),
    'row.png': row(true),
    'row_off.png': row(false),
    'none.png': nobody,
    'img_ss.png': sized(72, 72, icon('magnifying-glass', 72, 'gold')),
    'img_txt_over apply.png': stamp('已申请', 'jade'),
    'img_txt_sold out.png': stamp('已售罄'),
  }),
  atlas('res/atlas/rank.atlas', {
    ...rankParts,
  }),
];
