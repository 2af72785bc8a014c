// The activity centre: its tabs, and the calendar of the monthly sign-in.

import { figure } from '../figures/stills.ts';
import {
  at,
  caption,
  centred,
  circle,
  clipped,
  currency,
  drawn,
  face,
  glow,
  icon,
  inked,
  mirrored,
  outline,
  PAGE_HEAD,
  pageHead,
  path,
  rect,
  stack,
  type ToneName,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { dot, rays, spark, tick } from './marks.ts';
import { type Offer, offerTab } from './offerTab.ts';
import { signs, sized } from './parts.ts';
import { chestFrames } from './prizes.ts';

// ---------------------------------------------------------------- tabs

const offer = (name: string, tone: ToneName, draw: Offer['draw']): Offer => ({ name, tone, draw });
/**
 * One shared entry for the five ids that have no picture of their own (10010 and 10013 to 10016),
 * so a change to its caption, tone or gift changes all five tabs. It has to be defined before the
 * table below, which reads it while the module loads.
 */
const other = offer('精彩活动', 'jade', (px) => drawn('gift', px));

/** By activity id. */
const offers: Record<number, Offer> = {
  10001: offer('限时商店', 'coral', (px) => icon('shop', px, 'gold')),
  10002: offer('消费有礼', 'water', (px) => currency('gems', px)),
  10003: offer('全服消费', 'jade', (px) => drawn('friends', px)),
  10004: offer('消费排行', 'dark', (px) => drawn('ranks', px)),
  10005: offer('每日签到', 'water', (px) => drawn('sign', px)),
  10006: offer('每日充值', 'wind', (px) => drawn('chest', px)),
  10008: offer('登录有礼', 'coral', (px) => drawn('gift', px)),
  10009: offer('累计充值', 'dark', (px) => icon('swap-bag', px, 'gold')),
  10010: other,
  10011: offer('充值排行', 'earth', (px) => drawn('ranks', px)),
  10012: offer('冲级有礼', 'earth', (px) => drawn('trophy', px)),
  10013: other,
  10014: other,
  10015: other,
  10016: other,
  10017: offer('单笔充值', 'water', (px) => icon('two-coins', px, 'gold')),
};

/**
 * Turns the table into atlas frames named after the activity id, so 10001 becomes "10001.png". A
 * new row in the table is enough to get a new tab, and an id without a row, such as 10007, gets no
 * frame here. The size and inset are set once for all tabs, which keeps them interchangeable.
 */
const tabs = Object.fromEntries(
  Object.entries(offers).map(([number, one]) => [
    `${number}.png`,
    offerTab(one, { width: 160, height: 140, inset: 8 }),
  ]),
);

// ---------------------------------------------------------------- calendar

const LEAF = { width: 108, height: 124 };

/** A calendar page with two rings. Its header has room for the day. */
const leaf = (tone: ToneName, paper: ToneName) => {
  // The lower edge is drawn 6 below the page, so a leaf takes up 130 in height, not 124. Placed at
  // (12, 10) in a tile of 132 × 150 it ends at (120, 140), which leaves 12 at the sides and 10
  // above and below. The shade over claimed days repeats these numbers by hand, 1 px further in,
  // so a new leaf size has to be carried over there.
  const { width, height } = LEAF;
  // Later shapes cover earlier ones: the lower edge, the page, the coloured header, then its
  // highlight. The header's upper corners turn within 16 units like those of the page, so no paper
  // shows beside them. It is 30 high and ends at y 40 in a day's tile, which is why the rays of
  // the golden day are clipped from 42 on.
  return stack(
    rect(0, 6, width, height, 16, { fill: tones[paper].edge, ...inked, strokeWidth: 2.5 }),
    rect(0, 0, width, height, 16, { fill: face(paper), ...inked, strokeWidth: 2.5 }),
    path(`M0 30V16Q0 0 16 0H${width - 16}Q${width} 0 ${width} 16V30Z`, {
      fill: face(tone),
      ...inked,
      strokeWidth: 2.5,
    }),
    path(`M8 13Q8 5 16 5H${width - 22}`, outline('#fff', 2.5, { strokeOpacity: 0.55 })),
  );
};

/** The day that can be signed: golden and lit. */
const today = sized(
  132,
  150,
  rect(4, 4, 124, 142, 26, { fill: tones.lamp.light, filter: 'url(#blur-s)' }),
  at(12, 10, leaf('coral', 'gold')),
  clipped(rect(14, 42, 104, 92, 14), at(66, 88, rays(170, 12, 'light'))),
  [
    [22, 52, 7],
    [112, 64, 9],
    [106, 124, 6],
  ].map(([x = 0, y = 0, r = 0]) => at(x, y, spark(r))),
);

/** Covers a day whose reward is claimed: dims it and adds a green seal. */
const taken = sized(
  132,
  150,
  rect(13, 11, 106, 128, 15, { fill: tones.wood.deep, opacity: 0.4 }),
  at(66, 88, tick(56)),
);

/** The badge for rewards that are doubled from a VIP level on. Two digits fit after the V. */
const doubled = sized(
  106,
  30,
  path('M4 3H102L94 14L102 25H4L12 14Z', { fill: face('dark'), ...thin }),
  caption('V', { x: 21, y: 13, px: 19, tone: 'gold' }),
  caption('双倍', { x: 74, y: 13, px: 18, tone: 'cream' }),
);

/** Morning in the valley, with a small dragon. */
const morning = () =>
  pageHead(
    158,
    land.sky(PAGE_HEAD, 178),
    circle(330, 118, 130, { fill: glow('lamp'), opacity: 0.85 }),
    land.peak(250, 90, 90),
    land.peak(430, 84, 110),
    land.cloud(360, 36, 0.6, 4),
    land.hill(
      [
        [-20, 118],
        [180, 100],
        [420, 122],
        [660, 96],
      ],
      140,
      'meadow',
      3,
    ),
    land.motes(10, PAGE_HEAD * 0.6, 158, 3),
    at(300, 112, land.flowers(14, 330, 40, 5)),
    at(372, 128, zoom(0.5, land.tree('ginkgo', 4))),
    mirrored(534, 152, -1, land.footShadow(46, 8), zoom(0.48, figure('leafling', 'attack', 0.25))),
    centred(420, 126, 56, drawn('gift', 56)),
    centred(462, 134, 40, drawn('gift', 40)),
  );

/**
 * The 20 scallops start at -20 and are 40 wide each, so the last one runs from 740 to 780 and the
 * pattern has no gap at either side. The gold bands reach 6 past both sides, which keeps their end
 * strokes out of the picture. The upper band starts at -4 and shows only its lower part, while the
 * lower one, from 154 to 164, hides the edge of the teal ground at 158.
 */
const shelf = sized(
  750,
  170,
  rect(0, 0, 750, 158, 0, { fill: face('teal') }),
  land.range(20, (i) =>
    path(`M${i * 40 - 20} 12q0 24 20 30q20 -6 20 -30`, outline(tones.teal.light, 2, { opacity: 0.2 })),
  ),
  [-4, 154].map((y) => [
    rect(-6, y, 762, 10, 0, { fill: tones.gold.base, ...thin }),
    rect(0, y + 2.5, 750, 2, 0, { fill: tones.gold.light }),
  ]),
);

/**
 * The three calendar frames share a canvas of 132 × 150, so the shade and seal of a claimed day
 * line up with either leaf when laid over it. The tabs are spread in first, so a frame written
 * below with the same name would replace a tab.
 */
export default [
  atlas('res/atlas/Activity.atlas', {
    ...tabs,
    'h07.png': dot,
    'img_bg_mrqdb.png': today,
    'img_bg_mrqds.png': sized(
      132,
      150,
      at(12, 10, leaf('teal', 'cream')),
      circle(66, 84, 40, { fill: tones.parchment.deep, opacity: 0.55 }),
    ),
    'signed.png': taken,
    'vip.png': doubled,
    'clip_vip.png': signs('0123456789', 13, 19, 'gold'),
    'clip_bx5.png': chestFrames('gold', 92),
  }),
  picture('unpack/Activity/light_bar.png', shelf),
  picture('unpack/Activity/morning.png', morning),
];
