// The mailbox: cards for mails, and the letter box shown while there are none.

import { atRest } from '../figures/moving.ts';
import { figure } from '../figures/stills.ts';
import {
  at,
  card,
  circle,
  column,
  ellipse,
  face,
  glow,
  ink,
  inked,
  mirrored,
  outline,
  path,
  rect,
  stack,
  text,
  tones,
  zoom,
} from '../kit/index.ts';
import { blossoms } from '../lands/fields.ts';
import { atlas } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { mailbox } from '../village/buildings/front.ts';
import { sized, stamp } from './parts.ts';

/** Frame 0 is an opened letter, frame 1 a sealed one. */
const envelopes = () => {
  const body = path('M6 28H90V74C90 78 87 80 84 80H12C9 80 6 78 6 74Z', { fill: face('cream'), ...inked });
  const folds = path('M8 78L38 54M88 78L58 54', outline(tones.parchment.edge, 3));
  const open = [
    path('M6 30L48 4L90 30V40H6Z', { fill: tones.parchment.deep, ...inked }),
    rect(18, 14, 60, 50, 4, { fill: '#fffdf5', ...inked, strokeWidth: 2.4 }),
    path('M28 26H68M28 36H60', outline(tones.sand.deep, 3)),
    path('M6 36L48 62L90 36V74C90 78 87 80 84 80H12C9 80 6 78 6 74Z', { fill: face('cream'), ...inked }),
    folds,
  ];
  const shut = at(
    0,
    -12,
    body,
    folds,
    path('M6 28H90L52 58Q48 61 44 58Z', { fill: face('coral'), ...inked }),
    path('M16 33H66', outline('#fff', 3, { strokeOpacity: 0.5 })),
    circle(48, 58, 12, { fill: face('gold'), ...inked }),
    path('M48 64C40 59 41 51 48 55C55 51 56 59 48 64Z', { fill: tones.coral.deep }),
  );
  return column(96, 84, open, shut);
};

/**
 * The card of a mail, with a dark board below its gold title. Cards overlap by 10, and the list shows 596 of their
 * width.
 */
const row = sized(
  620,
  119,
  at(4, 3, card(588, 98, 20)),
  rect(138, 13, 350, 78, 14, { fill: tones.wood.edge, opacity: 0.25 }),
  rect(138, 11, 350, 78, 14, { fill: tones.teal.edge, stroke: tones.gold.base, strokeWidth: 2.5 }),
  rect(142, 15, 342, 24, 10, { fill: '#fff', opacity: 0.05 }),
);

const lid = (x: number) => [
  ellipse(x, -122, 11, 13, { fill: tones.coral.base }),
  path(`M${x - 11} -122Q${x} -111 ${x + 11} -122`, outline(ink, 3.2)),
];

/** The village's letter box, asleep and empty. */
const dozing = () => {
  const { letter, ...box } = mailbox();
  return stack(atRest(box), [-24, 24].map(lid));
};

/** Shown while there are no mails: the letter box sleeps in the grass beside a young dragon. */
const none = sized(
  460,
  400,
  circle(230, 190, 190, { fill: glow('wind'), opacity: 0.7 }),
  ellipse(230, 344, 196, 42, { fill: face('moss') }),
  ellipse(216, 336, 160, 26, { fill: tones.moss.light, opacity: 0.55 }),
  at(230, 352, blossoms(150, 20, ['coral', 'cream'], 4)),
  at(170, 334, zoom(1.45, dozing())),
  mirrored(326, 344, -1, land.footShadow(50, 10), zoom(0.56, figure('puddlepip', 'wait', 0.3))),
  ['z', 'z', 'Z'].map((letter, i) =>
    text(letter, { x: 258 + i * 24, y: 96 - i * 26, px: 26 + i * 9, font: 'ZCOOL KuaiLe', fill: tones.teal.base }),
  ),
);

export default [
  atlas('res/atlas/mail.atlas', {
    'row.png': row,
    'none.png': none,
    'clip_yxxf.png': envelopes,
    'img_ylq3.png': stamp('已领取', 'jade', 22),
  }),
];
