// Pictures for gifts: royal velvet, a hoard, an open chest, and the small dragon of the quests.
import { figure } from '../figures/stills.ts';
import {
  at,
  centred,
  circle,
  currency,
  document,
  drawn,
  ellipse,
  face,
  framed,
  glow,
  icon,
  ink,
  inked,
  line,
  outline,
  PAGE_HEAD,
  pageHead,
  path,
  rect,
  scene,
  type ToneName,
  tag,
  thin,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { crystals, disc, specks } from './cavern.ts';

/** Coins and gems in a heap on (0, 0), `width` wide. */
const hoard = (width: number, seed: number) => {
  const random = land.chance(seed);
  const rows = 5;
  return land.range(rows, (row) => {
    const share = 1 - (rows - 1 - row) / rows;
    const count = Math.max(2, Math.round((width * share) / 34));
    return land.range(count, (i) => {
      const x = (i - (count - 1) / 2) * 34 + (random() - 0.5) * 12;
      const y = -(rows - 1 - row) * 17 - random() * 6;
      const kind = random() < 0.22 ? 'gems' : 'gold';
      return at(
        Math.round(x),
        Math.round(y),
        turned(Math.round((random() - 0.5) * 50), centred(0, -18, 44, currency(kind, 44))),
      );
    });
  });
};

/** The background of the VIP header: velvet, light and treasure, with room for level and progress at the left. */
const velvet = () =>
  pageHead(
    168,
    rect(0, 0, PAGE_HEAD, 168, 0, { fill: face('dark') }),
    circle(90, 84, 190, { fill: glow('coral'), opacity: 0.35 }),
    at(540, 90, land.beams(14, 420, 36, [tones.lamp.light, '#fff'], 0.16)),
    circle(540, 90, 130, { fill: glow('lamp'), opacity: 0.7 }),
    at(548, 172, hoard(170, 4)),
    at(548, 92, centred(0, -2, 84, icon('queen-crown', 84, 'gold', [['coral', 'M180 300H330V420H180Z']]))),
    land.range(9, (i) => land.twinkle(440 + ((i * 71) % 180), 20 + ((i * 47) % 110), 4 + (i % 3) * 3)),
  );

/** A dragon's hoard in a cave, for the first recharge gift. The dragon has its feet at (395, 452). */
const treasury = () => {
  const [width, height] = [650, 600];
  return scene(
    width,
    height,
    300,
    at(
      9,
      9,
      framed(
        width - 18,
        height - 18,
        22,
        rect(0, 0, width, height, 0, { fill: '#4a2a72' }),
        circle(330, 270, 460, { fill: glow('coral'), opacity: 0.75 }),
        at(386, 260, land.beams(20, 760, 50, [tones.light.light, tones.lamp.light], 0.2)),
        circle(386, 260, 290, { fill: glow('lamp'), opacity: 0.9 }),
        at(40, 470, zoom(1.3, crystals('dark'))),
        at(602, 460, zoom(1.4, crystals('coral'))),
        at(150, 524, zoom(1.25, hoard(300, 7))),
        at(540, 530, zoom(1.2, hoard(290, 9))),
        at(386, 450, zoom(0.86, disc)),
        at(0, -40, specks(26, 560, 3)),
        rect(0, 470, width, 130, 0, { fill: tones.gold.edge, opacity: 0.12 }),
      ),
    ),
  );
};

/** A proud dragon at sunset: the header of the rewards for power, with room for text at the left. */
const mighty = () =>
  pageHead(
    168,
    tag('linearGradient', { id: 'dusk-left' }, [
      tag('stop', { offset: 0.55, stopColor: '#3a1030', stopOpacity: 0.62 }),
      tag('stop', { offset: 1, stopColor: '#3a1030', stopOpacity: 0 }),
    ]),
    rect(0, 0, PAGE_HEAD, 168, 0, { fill: face('coral') }),
    circle(510, 96, 300, { fill: glow('lamp'), opacity: 0.85 }),
    at(510, 110, land.beams(14, 560, 40, [tones.lamp.light, '#fff'], 0.2)),
    land.hill(
      [
        [-20, 150],
        [200, 140],
        [420, 146],
        [660, 128],
      ],
      90,
      'moss',
      3,
    ),
    rect(0, 0, 430, 168, 0, { fill: 'url(#dusk-left)' }),
    at(520, 156, land.footShadow(56, 9), zoom(0.47, figure('scorchjaw', 'attack', 0.25))),
    land.range(7, (i) => land.twinkle(i % 2 ? 436 + i * 7 : 596 + i * 4, 26 + ((i * 41) % 90), 4 + (i % 3) * 3)),
  );

/** An open chest that glows from within, 320 by 250, standing on (160, 236). */
const openChest = () => {
  const wood: ToneName = 'wood';
  return document(
    320,
    256,
    circle(160, 118, 118, { fill: glow('lamp') }),
    at(
      160,
      232,
      ellipse(0, 4, 118, 14, { fill: '#2b1420', opacity: 0.35 }),
      path('M-104 -104C-112 -176 -86 -206 0 -206C86 -206 112 -176 104 -104Z', {
        fill: face(wood),
        ...inked,
        strokeWidth: line.frame,
      }),
      path('M-86 -104C-92 -164 -70 -186 0 -186C70 -186 92 -164 86 -104Z', { fill: tones.wood.edge, ...thin }),
      path('M-86 -104C-92 -164 -70 -186 0 -186C70 -186 92 -164 86 -104Z', { fill: glow('lamp') }),
      at(0, -84, hoard(176, 5)),
      path('M-108 -104H108L96 0H-96Z', { fill: face(wood), ...inked, strokeWidth: line.frame }),
      path('M-106 -92H106', outline(tones.wood.light, 4, { opacity: 0.7 })),
      [-70, 70].map((x) => rect(x - 10, -104, 20, 104, 3, { fill: face('gold'), ...thin })),
      path('M-24 -112H24V-66L0 -48L-24 -66Z', { fill: face('gold'), ...inked }),
      circle(0, -84, 7, { fill: ink }),
    ),
    land.range(8, (i) => land.twinkle(40 + ((i * 89) % 250), 20 + ((i * 61) % 110), 6 + (i % 3) * 4)),
  );
};

/** A board across the page for gem packs, 658 wide. */
const shelf = () =>
  document(
    658,
    46,
    rect(6, 16, 646, 26, 13, { fill: '#2b1420', opacity: 0.25, filter: 'url(#blur-s)' }),
    rect(3, 8, 652, 26, 12, { fill: tones.wood.edge, ...inked }),
    rect(3, 3, 652, 24, 12, { fill: face('wood'), ...inked }),
    path('M18 9H640', outline(tones.wood.light, 3, { opacity: 0.8 })),
  );

/** A small dragon sits on the edge of the page with a marked map. Its feet are at y = 248. */
const pathfinder = () =>
  scene(
    360,
    264,
    200,
    at(130, 248, land.footShadow(70, 10), zoom(0.74, figure('leafling', 'attack', 0.25))),
    at(262, 186, turned(8, centred(0, 0, 116, drawn('map', 116)))),
    land.twinkle(330, 104, 12),
    land.twinkle(214, 100, 8),
  );

export default [
  picture('unpack/vip/velvet.png', velvet),
  picture('unpack/vip/shelf.png', shelf),
  picture('unpack/common/mighty.png', mighty),
  picture('unpack/common/treasury.png', treasury),
  picture('unpack/common/chest_open.png', openChest),
  picture('unpack/common/pathfinder.png', pathfinder),
];
