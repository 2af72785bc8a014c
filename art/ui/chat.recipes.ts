// The chat below the battle: panel, lines, icons and input bar.

import { figure } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  column,
  drawn,
  face,
  glint,
  glow,
  group,
  icon,
  ink,
  inked,
  inks,
  mirrored,
  outline,
  path,
  plate,
  rect,
  scene,
  type ToneName,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { campfire, flame, range, yurt } from '../scenery/index.ts';
import { entrance, spark } from './marks.ts';
import { buttonSkin, type Draw, sized } from './parts.ts';

/** A dark background for light text. */
const NIGHT = '#103c4c';

/** Decorates the ends of the upper edge. */
const bracket = (side: number) =>
  mirrored(
    side > 0 ? 0 : 750,
    4,
    side,
    path('M-6 54V-2H62C54 8 46 11 36 12C27 13 24 16 21 23C19 29 12 31 11 38C9 46 4 50 -6 54Z', {
      fill: face('gold'),
      ...inked,
    }),
    circle(15, 16, 7, { fill: face('jade'), ...thin }),
    circle(13, 13.5, 2.2, { fill: '#fff', opacity: 0.9 }),
  );

/** Positions of the trees around the camp. */
const NIGHT_PINES = [
  [18, 326, 1],
  [62, 314, 0.74],
  [98, 308, 1.12],
  [142, 304, 0.8],
  [292, 306, 0.9],
  [330, 312, 1.1],
  [372, 316, 0.72],
  [452, 306, 0.86],
] as const;

/** A dark pine with its base at (0, 0). */
const nightPine = path('M0 -74L14 -50H8L20 -28H11L24 -6H3V4H-3V-6H-24L-11 -28H-20L-8 -50H-14Z', { fill: '#0a2c38' });

/** The chat's background: a camp at night, dim enough for text. */
const camp = () => [
  range(12, (i) => at(470 + ((i * 167) % 260), 146 + ((i * 71) % 90), spark(2 + (i % 3)))),
  circle(404, 186, 46, { fill: glow('light'), opacity: 0.16 }),
  path('M410 164A23 23 0 1 0 427 196A19 19 0 0 1 410 164Z', { fill: '#e9e2b4', opacity: 0.55 }),
  path('M0 330Q140 262 300 300T560 270Q660 252 760 280V400H0Z', { fill: '#0f4350' }),
  NIGHT_PINES.map(([x, y, size]) => at(x, y, zoom(size, nightPine))),
  path('M0 350Q200 300 420 330T760 306V400H0Z', { fill: '#0b3542' }),
  circle(632, 300, 150, { fill: glow('lamp'), opacity: 0.3 }),
  group(
    { opacity: 0.62 },
    at(548, 318, zoom(0.62, yurt(88, 150, 'teal'))),
    at(704, 322, zoom(0.5, yurt(88, 150, 'coral'))),
    mirrored(676, 338, -1, zoom(0.27, figure('cloudneck', 'wait', 0.4))),
    mirrored(588, 338, 1, zoom(0.24, figure('emberling', 'wait', 0.2))),
  ),
  group({ opacity: 0.4 }, at(214, 338, zoom(0.27, figure('puddlepip', 'wait', 0.3)))),
  at(632, 336, zoom(0.8, campfire())),
];

/** Flickers in the campfire. */
const blaze = sized(40, 56, flame(20, 49, 0.74));
/** The light around the fire, centred at (90, 90). */
const firelight = sized(180, 180, circle(90, 90, 90, { fill: glow('lamp'), opacity: 0.6 }));

/** As wide as the stage, since lines need the whole width. Stretches vertically between margins of 90 and 250. */
const board = () =>
  scene(
    750,
    388,
    60,
    rect(-20, 4, 790, 440, 0, { fill: NIGHT, ...inked }),
    camp(),
    rect(-20, 4, 790, 9, 0, { fill: tones.gold.base, ...inked }),
    rect(-20, 6, 790, 2.5, 0, { fill: tones.gold.light }),
    [1, -1].map(bracket),
  );

/** Fades out lines at the notice strip. */
const fade = sized(
  750,
  14,
  range(7, (i) => rect(0, 0, 750, 14 - i * 2, 0, { fill: '#0a2530', opacity: 0.13 })),
);

/** A tab on the notice strip: selected at the top, unselected below. */
const tabs = () => {
  const tab = (tone: ToneName, top: number) => [
    path(`M2 45V${top + 14}Q2 ${top} 16 ${top}H90Q104 ${top} 104 ${top + 14}V45Z`, { fill: face(tone), ...inked }),
    path(`M6 44V${top + 16}Q6 ${top + 4} 18 ${top + 4}H86`, outline('#fff', 2.5, { strokeOpacity: 0.45 })),
  ];
  return column(106, 48, tab('gold', 2), tab('teal', 8));
};

/** The background of a line, as long as its text. Stretches between margins of 14. */
const ground = (fill: string, light: string): Draw =>
  sized(
    52,
    36,
    rect(1, 3, 50, 32, 12, { fill: '#08222c', opacity: 0.55 }),
    rect(1, 1, 50, 32, 12, { fill }),
    rect(2, 2, 48, 30, 11, outline(light, 1.5, { strokeOpacity: 0.3 })),
  );

/** Background for the name of a shared item, since quality colours need a dark one. Margins of 10. */
const link = sized(
  40,
  28,
  rect(1, 1, 38, 26, 8, { fill: tones.teal.edge, stroke: tones.gold.base, strokeWidth: 1.6 }),
  rect(3, 3, 34, 10, 6, { fill: '#fff', opacity: 0.07 }),
);

const horn = sized(
  46,
  38,
  path('M0 0H34L46 19L34 38H0Z', { fill: face('coral'), ...thin }),
  centred(19, 18, 27, icon('megaphone', 27, 'cream')),
);

/** The handle for resizing the panel. */
const handle = sized(
  84,
  38,
  path('M4 38C14 36 14 4 30 3H54C70 4 70 36 80 38Z', { fill: face('gold'), ...inked }),
  path('M22 18C24 9 28 7 34 7H48', outline('#fff', 2.5, { strokeOpacity: 0.7 })),
);

const smile = sized(
  40,
  40,
  circle(20, 21.5, 17.5, { fill: tones.gold.edge, ...thin }),
  circle(20, 19.5, 17.5, { fill: face('gold'), ...thin }),
  circle(14, 16.5, 2.6, { fill: ink }),
  circle(26, 16.5, 2.6, { fill: ink }),
  path('M11.5 23Q20 34 28.5 23Q20 27 11.5 23Z', { fill: tones.coral.deep, ...thin }),
  glint(7, 7, 6),
);

/** The background of the input bar. It extends behind the bottom tabs. */
const shelf = sized(
  750,
  160,
  rect(-8, 2, 766, 190, 0, { fill: face('teal'), ...inked }),
  rect(-8, 4, 766, 4, 0, { fill: tones.gold.base }),
);

const field = sized(
  60,
  52,
  rect(2, 2, 56, 46, 16, { fill: inks.light, ...thin }),
  rect(4, 4, 52, 42, 14, outline(tones.sand.edge, 3, { strokeOpacity: 0.3 })),
);

/** The menu above the button that opens it. Its tail points down. */
const choice = sized(
  169,
  102,
  path('M104 84L118 99L132 84', { fill: tones.parchment.edge, ...thin }),
  at(2, 2, plate(164, 82, { tone: 'parchment', r: 18, lip: 5, raised: true })),
);

const offer = (tone: ToneName, name: 'dragon' | 'shield'): Draw =>
  sized(70, 74, at(2, 1, plate(66, 64, { tone, r: 15, lip: 5 })), centred(35, 33, 48, drawn(name, 48)));

export default [
  atlas('res/atlas/chat.atlas', {
    'board.png': board,
    'blaze.png': blaze,
    'firelight.png': firelight,
    'tab.png': tabs,
    'line.png': ground('#55394c', tones.coral.light),
    'line_own.png': ground('#2b6650', tones.jade.light),
    'link.png': link,
    'fade.png': fade,
    'horn.png': horn,
    'handle.png': handle,
    'arrow.png': sized(29, 35, path('M5 20L14.5 10L24 20', outline(inks.head, 6))),
    'btn_grow.png': entrance('成长', 84, 88, (px) => drawn('scroll', px)),
    'btn_fast.png': entrance('冒险', 84, 88, (px) => icon('hourglass', px, 'gold')),
    'shelf.png': shelf,
    'field.png': field,
    'btn_face.png': smile,
    'btn_send.png': buttonSkin('gold', 118, 62),
    'btn_share.png': buttonSkin('jade', 104, 62),
    'choice.png': choice,
    'btn_dragon.png': offer('wind', 'dragon'),
    'btn_equip.png': offer('water', 'shield'),
  }),
];
