// Clan activities: cards for donations, rows for tasks, cards for buildings.
import { figure } from '../figures/stills.ts';
import {
  at,
  card,
  circle,
  type Drawing,
  drawn,
  ellipse,
  face,
  glow,
  icon,
  inked,
  mix,
  outline,
  path,
  rect,
  type ToneName,
  thin,
  tones,
  well,
  zoom,
} from '../kit/index.ts';
import * as land from '../scenery/index.ts';
import { type Draw, medal, sized } from './parts.ts';

/** A donation card, 214 wide: its name on the coloured flag, the price on the dark strip, the rewards in the recess. */
const gift = (tone: ToneName): Draw =>
  sized(
    214,
    386,
    rect(4, 12, 206, 368, 22, { fill: tones[tone].edge, opacity: 0.55 }),
    rect(4, 4, 206, 368, 22, { fill: '#fdf3da', ...inked }),
    rect(8, 8, 198, 360, 18, outline('#fff', 2.5, { opacity: 0.8 })),
    path('M4 26Q4 4 26 4H188Q210 4 210 26V92L107 112L4 92Z', { fill: face(tone), ...inked }),
    path('M12 88L107 106L202 88', outline(tones[tone].light, 3, { opacity: 0.8 })),
    circle(107, 36, 90, { fill: glow(tone), opacity: 0.4 }),
    rect(20, 124, 174, 40, 14, { fill: tones.teal.edge, stroke: tones.gold.base, strokeWidth: 2.5 }),
    at(16, 176, well(182, 112, 14)),
  );

/** A task: bright when open, gold when claimable, dimmed when done. */
const task = (state: 'open' | 'due' | 'done'): Draw =>
  sized(
    620,
    128,
    at(3, 3, card(614, 116, 20)),
    state === 'due' && [
      rect(3, 3, 614, 116, 20, {
        fill: mix(tones.gold.light, '#ffffff', 0.25),
        stroke: tones.gold.deep,
        strokeWidth: 3,
      }),
      rect(8, 8, 604, 106, 16, outline(tones.gold.base, 2.5)),
    ],
    state === 'done' && rect(4, 4, 612, 114, 19, { fill: tones.sand.deep, opacity: 0.34 }),
    at(106, 62, well(334, 44, 13)),
  );

/** A building's card. */
const building: Draw = sized(
  318,
  404,
  rect(4, 14, 310, 382, 24, { fill: tones.wood.edge, ...inked }),
  rect(4, 4, 310, 382, 24, { fill: face('wood'), ...inked }),
  rect(8, 8, 302, 374, 20, outline(tones.wood.light, 2.5, { opacity: 0.7 })),
  rect(14, 226, 290, 148, 16, { fill: '#fdf3da', ...thin }),
  rect(18, 230, 282, 140, 13, outline(tones.parchment.edge, 4, { strokeOpacity: 0.25 })),
);

/** The icon of a task. */
const about = (tone: ToneName, draw: (px: number) => Drawing): Draw => sized(88, 92, at(44, 43, medal(82, tone, draw)));

/** The clan's emblem beside its name. */
const crest: Draw = sized(
  150,
  170,
  path('M10 8H140V108Q140 146 75 166Q10 146 10 108Z', {
    fill: tones.coral.edge,
    ...inked,
    transform: 'translate(0 4)',
  }),
  path('M10 4H140V104Q140 142 75 162Q10 142 10 104Z', { fill: face('gold'), ...inked }),
  path('M20 14H130V102Q130 134 75 151Q20 134 20 102Z', { fill: face('coral'), ...thin }),
  path('M75 14V151M20 66H130', outline(tones.coral.light, 10, { opacity: 0.25 })),
  at(29, 28, icon('dragon-head', 92, 'gold')),
);

/** The placeholder for future buildings. */
const builder: Draw = () =>
  sized(
    300,
    330,
    ellipse(150, 296, 128, 22, { fill: tones.sand.edge, opacity: 0.35 }),
    land.range(4, (i) => rect(28 + (i % 2) * 10, 268 - i * 17, 112, 15, 4, { fill: face('wood'), ...thin })),
    at(150, 292, zoom(0.7, figure('burrowclaw'))),
    at(36, 150, icon('hammer-drop', 62, 'stone')),
    at(252, 296, zoom(1.1, land.barrel())),
  )();

/** Frames of the clans' atlas. */
export const clanWorks = {
  'gift_1.png': gift('wood'),
  'gift_2.png': gift('water'),
  'gift_3.png': gift('dark'),
  'task.png': task('open'),
  'task_due.png': task('due'),
  'task_done.png': task('done'),
  'building.png': building,
  'builder.png': builder,
  'crest.png': crest,
  'task_coin.png': about('coral', (px) => icon('tribal-mask', px, 'cream')),
  'task_shop.png': about('jade', (px) => drawn('gift', px)),
  'task_hunt.png': about('dark', (px) => drawn('swords', px)),
} satisfies Record<string, Draw>;
