// The clan's valley, with a building for each clan feature.

import { atRest } from '../figures/moving.ts';
import {
  at,
  centred,
  circle,
  type Drawing,
  drawn,
  ellipse,
  face,
  glow,
  icon,
  ink,
  lit,
  mirrored,
  outline,
  path,
  scene,
  stack,
  tones,
  zoom,
} from '../kit/index.ts';
import { cliff, stairs } from '../lands/cliffs.ts';
import { blossoms, toadstool } from '../lands/fields.ts';
import { below, line, rod, way, ways } from '../lands/strokes.ts';
import { reeds, waterfall, waters } from '../lands/water.ts';
import { cottage, paving } from '../lands/works.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { PAINTED } from '../pipeline/raster.ts';
import * as land from '../scenery/index.ts';
import { sized } from '../ui/parts.ts';
import { noticeBoard } from '../village/buildings/valley.ts';
import { sign } from '../village/signs.ts';
import { being, byDepth, plants } from '../village/standing.ts';

// ---------------------------------------------------------------- buildings

const scallop = (i: number) =>
  land.solid(`M${-92 + i * 23} -96v7a11.5 12 0 0 0 23 0v-7Z`, lit(i % 2 ? 'cream' : 'coral', 0.25 + i * 0.05));

/** A stall under a striped awning. */
const stall = () =>
  stack(
    land.footShadow(110, 22),
    land.small('M-84 0V-104H-74V0ZM74 0V-104H84V0Z', face('wood')),
    land.strips(land.wall([-78, -92], [78, -92], [78, -40], [-78, -40]), 9, ['wood'], { light: () => 0.85 }),
    [
      ['potion', -48],
      ['gift', 0],
      ['book', 48],
    ].map(([name, x]) => centred(Number(x), -62, 40, drawn(name as 'gift', 40))),
    land.solid('M-92 -42H92L86 2H-86Z', face('wood')),
    path('M-86 -32H86', outline(tones.gold.base, 5)),
    centred(0, -15, 32, icon('tribal-mask', 32, 'gold')),
    land.strips(land.wall([-70, -146], [70, -146], [92, -96], [-92, -96], 5), 8, ['coral', 'cream'], { seams: 0 }),
    land.range(8, scallop),
    at(0, -158, zoom(0.6, land.spottedEgg('gold', 'coral'))),
    at(-116, 8, zoom(0.9, land.barrel())),
    at(112, 10, zoom(0.8, land.basket('jade', 'water'))),
  );

/** A long sheet between two tusks for the clan's notices. */
const tablet = () =>
  stack(
    land.footShadow(84, 18),
    [-1, 1].map((side) =>
      mirrored(side * 66, 0, side, land.solid('M-14 4C0 -30 8 -100 -26 -158C16 -130 32 -50 14 4Z', face('cream'))),
    ),
    rod('M-62 -128H62', tones.wood.base, 7),
    land.solid('M-48 -128H48V-26C30 -18 14 -34 0 -26C-14 -18 -30 -34 -48 -26Z', face('parchment')),
    path('M-32 -76H32M-32 -62H24M-32 -48H30', outline(tones.sand.deep, 4)),
    centred(0, -102, 38, icon('tribal-mask', 38, 'coral')),
    at(-84, 8, zoom(0.7, land.rock())),
  );

/** A cottage that grows: scaffold, crane and bricks. */
const yard = () =>
  stack(
    land.footShadow(120, 24),
    rod('M84 2V-176M84 -170L10 -186M84 -140L52 -178', tones.wood.light, 8),
    rod('M16 -184V-132', tones.sand.base, 2),
    land.solid('M-2 -132H34V-108H-2Z', face('coral')),
    at(-26, 2, zoom(1.9, cottage('slate'))),
    rod('M52 4V-82M108 8V-78M46 -50H116M46 -80H116', tones.wood.light, 6),
    land.range(5, (i) =>
      land.small(`M${-124 + (i % 3) * 25 + (i > 2 ? 12 : 0)} ${i > 2 ? -14 : 2}v-15h24v15Z`, face('coral')),
    ),
    centred(84, -64, 52, icon('hammer-drop', 52, 'gold')),
  );

/** The beast's den, with two eyes in the dark. */
const den = () =>
  stack(
    land.footShadow(120, 24),
    land.solid(
      'M-116 4C-126 -50 -92 -82 -66 -92C-56 -134 -10 -150 18 -138C62 -140 88 -104 92 -74C120 -58 126 -20 114 4C60 14 -60 14 -116 4Z',
      face('slate'),
    ),
    path(
      'M-96 -30C-92 -60 -70 -76 -56 -80M-44 -104C-34 -124 -8 -130 10 -126',
      outline(tones.slate.light, 5, { opacity: 0.8 }),
    ),
    path('M60 -112C78 -96 80 -76 76 -66M96 -54C104 -40 104 -20 98 -8', outline(tones.slate.edge, 5, { opacity: 0.5 })),
    land.solid('M-58 8C-66 -60 -34 -92 0 -92C36 -92 66 -60 58 8Z', '#1b1633'),
    land.small('M-40 -76L-30 -46L-18 -86ZM-10 -90L0 -62L12 -90ZM20 -86L32 -48L42 -74Z', face('cream')),
    [-18, 18].map((x) => [
      circle(x, -34, 16, { fill: glow('fire'), opacity: 0.8 }),
      ellipse(x, -34, 8, 6, { fill: tones.lamp.base }),
      ellipse(x, -34, 2.4, 6, { fill: ink }),
    ]),
    at(88, 8, zoom(0.9, land.campfire())),
    rod('M-92 6L-64 -4M-88 -6L-66 8', tones.cream.light, 4),
  );

/** A building on (width / 2, foot), with its name on a board `drop` below that line. */
const house =
  (name: string, width: number, foot: number, size: number, drawing: () => Drawing, drop = 8) =>
  () =>
    sized(
      width,
      foot + drop + 48,
      at(width / 2, foot, zoom(size, drawing())),
      at(width / 2 - (name.length * 26 + 46) / 2, foot + drop, sign(name)),
    )();

// ---------------------------------------------------------------- land

const upper = line('-20 452, 120 462, 260 476, 375 482, 500 476, 640 462, 770 452');
/**
 * Crest of the distant meadow. The forest stands on this line and the hill starts from
 * below(ridge, 6), so changing a point here moves both together and no strip of sky opens between
 * them. It runs from x -20 to 780, past both sides of the 750 wide picture, which keeps the ends
 * of the hill out of view.
 */
const ridge = line('-20 300, 130 284, 300 300, 480 286, 640 300, 780 286');
/**
 * The main road, listed from the bottom of the picture upwards. The third number of a point falls
 * from 150 at y 1360 to 70 at y 770, so the road narrows with distance. It starts below the 1334
 * high picture to leave no gap at the lower edge. Both the road and its paving are drawn from this
 * one value and therefore stay aligned. Its last point, 375 770 70, is repeated as the end of the
 * short road that comes down from the stairs at y 562, so the two join at equal width.
 */
const street = way('375 1360 150, 372 1200 120, 384 1060 96, 372 920 88, 375 770 70');

/**
 * Paint order is depth here: whatever comes later covers what came before. The far meadow gets its
 * roads and plants first, then the nearer hill and the cliff go over its lower edge. That is why
 * there are two byDepth groups; merged into one, the far trees would be painted on top of the
 * cliff. The tables mix numbers and tone names, so their elements have a union type, which
 * Number() and the casts narrow again. Tree tones follow the position in the list: in the near
 * group i % 3 is 0 for entries 0, 3 and 6, which become ginkgos at (36, 590), (20, 700) and (738,
 * 1010).
 */
const valley = () =>
  scene(
    750,
    1334,
    300,
    land.sky(750, 420),
    [
      [90, 150, 130],
      [300, 120, 160],
      [560, 132, 150],
      [720, 160, 120],
    ].map(([x = 0, y = 0, half = 0]) => land.peak(x, y, half)),
    land.cloud(180, 200, 0.9, 5),
    land.cloud(590, 190, 1.1, 8),
    at(392, 206, zoom(0.55, land.islet())),
    at(270, 216, zoom(0.4, land.dragonling())),
    land.forest(ridge, 19, ['leaf', 'moss', 'jade'], 5),
    land.hill(below(ridge, 6), 300, 'meadow', 3),
    land.wash(375, 420, 240, 60, 'cream', 0.7),
    land.roads(...ways('375 500 60, 375 440 44, 300 412 36, 190 420 30', '375 440 44, 460 410 36, 560 420 30')),
    byDepth(
      ...plants((i) => land.tree(i % 2 ? 'leaf' : 'moss', i), '20 400, 300 366, 450 360, 726 396, 368 350'),
      ...plants(() => land.pine(), '40 440, 268 392, 486 390, 708 440, 330 340, 414 338'),
    ),
    land.hill(below(upper, 66), 900, 'moss', 4),
    cliff(upper, 72, { seed: 6 }),
    at(375, 562, stairs(72, 92)),
    [
      [375, 700, 320, 130, 'cream', 0.75],
      [90, 760, 190, 110, 'teal', 0.5],
      [690, 790, 190, 120, 'teal', 0.5],
      [375, 1000, 240, 120, 'cream', 0.6],
    ].map(([x, y, rx, ry, name, opacity]) =>
      land.wash(Number(x), Number(y), Number(rx), Number(ry), name as 'cream', Number(opacity)),
    ),
    waters([line('640 600, 700 570, 790 580, 790 680, 710 690, 650 660')], [way('720 680 50, 790 720 60')], 5),
    at(706, 462, waterfall(52, 140)),
    land.roads(
      street,
      ...ways(
        '376 900 60, 270 880 50, 150 850 40',
        '376 900 60, 480 880 50, 600 850 40',
        '380 1110 66, 280 1116 56, 170 1090 40',
        '380 1110 66, 490 1116 56, 590 1090 40',
        '375 570 70, 375 640 80, 375 770 70',
      ),
    ),
    paving(street, 3),
    [
      [60, 640, 60, 14, 'coral'],
      [250, 950, 40, 14, 'gold'],
      [506, 950, 44, 14, 'dark'],
      [30, 940, 40, 20, 'gold'],
      [716, 940, 40, 20, 'coral'],
      [270, 1190, 44, 14, 'coral'],
      [492, 1190, 44, 14, 'gold'],
    ].map(([x, y, rx, ry, name], i) =>
      at(Number(x), Number(y), blossoms(Number(rx), Number(ry), [name as 'gold', 'cream'], i)),
    ),
    byDepth(
      ...plants(
        (i) => land.tree(i % 3 ? 'leaf' : 'ginkgo', i),
        '36 590, 110 576, 640 560, 20 700, 730 760, 20 1010, 738 1010',
      ),
      ...plants(() => land.pine(), '70 616, 166 570, 590 566, 6 640, 60 720, 734 840, 14 880, 742 1090, 8 1120'),
      ...plants((i) => land.bush('moss', i), '24 1180, 726 1190, 300 1230, 470 1236'),
      ...plants(() => reeds(), '640 690, 660 610'),
      ...plants((i) => zoom(0.7, toadstool(i ? 'gold' : 'coral')), '232 800, 520 806'),
      ...plants(() => land.lampPost(), '304 960, 446 960, 290 1180, 470 1180'),
      being('cloudneck', 255, 1010, 0.36),
      being('puddlepip', 500, 1020, 0.34, -1),
    ),
    ellipse(375, 1330, 560, 130, { fill: tones.moss.edge, opacity: 0.35, filter: 'url(#blur-m)' }),
    land.motes(16, 750, 1000, 7),
  );

/**
 * A sprite is as wide as given and foot + drop + 48 high. The clan hall gets 262 + 26 + 48 = 336,
 * with its board starting at y 288. The board is centred by reckoning 26 per character plus 46:
 * four characters make 150, so in a width of 420 it begins at 210 - 75 = 135. A longer name needs
 * a wider sprite. The foot is also the room above the ground line, so size and foot must change
 * together: the den's outline reaches at most 150 up, which at 0.78 is 117 and fits under a foot
 * of 130.
 */
export default [
  picture('unpack/clan/bg.jpg', valley, PAINTED),
  atlas(
    'res/atlas/clan_1.atlas',
    {
      'btn_dating.png': house('部落大厅', 420, 262, 1.16, land.clanCamp, 26),
      'btn_gonggao.png': house('部落公告', 230, 170, 1, tablet),
      'btn_renwu.png': house('部落任务', 236, 176, 0.84, () => atRest(noticeBoard())),
      'btn_jianzhu.png': house('部落建筑', 280, 200, 1, yard),
      'btn_shangdian.png': house('部落商店', 280, 184, 1, stall),
      'clan/img_txt_blsd.png': house('部落商店', 300, 190, 1, stall),
      'clan/img_txt_task.png': house('部落任务', 300, 190, 0.9, () => atRest(noticeBoard())),
      'clan/img_txt_blsl.png': house('部落讨伐', 300, 190, 0.96, den),
      'clan/img_txt_blzb.png': house('部落争霸', 300, 190, 0.9, land.arena),
      'btn_taofa.png': house('部落讨伐', 230, 130, 0.78, den),
      'btn_zhengba.png': house('部落争霸', 240, 130, 0.7, land.arena, 32),
    },
    { prefix: 'clan/' },
  ),
];
