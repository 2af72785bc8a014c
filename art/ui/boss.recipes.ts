// The boss screens: name, hit points, ranking.
import { figure } from '../figures/stills.ts';
import {
  at,
  caption,
  centred,
  circle,
  dusk,
  ellipse,
  face,
  fonts,
  glow,
  icon,
  inked,
  mirrored,
  outline,
  path,
  rect,
  scene,
  type ToneName,
  thin,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { type Draw, fill, medal, sized, stamp, title, words } from './parts.ts';
import { placeBadge } from './prizes.ts';

/** A horned plate for the boss's name, 452 × 118. */
const nameplate = sized(
  452,
  118,
  [1, -1].map((side) =>
    mirrored(
      226 - side * 226,
      0,
      side,
      path('M112 42C76 40 38 26 26 2C10 28 30 50 66 54Z', { fill: face('cream'), ...inked }),
      path('M34 24C44 36 60 42 80 44', outline('#fff', 4, { opacity: 0.8 })),
    ),
  ),
  path('M36 36H416L440 70L416 106H36L12 70Z', { fill: tones.coral.edge, ...inked, transform: 'translate(0 6)' }),
  path('M36 36H416L440 70L416 106H36L12 70Z', { fill: face('coral'), ...inked }),
  path('M44 45H408L427 70L408 97H44L25 70Z', outline(tones.gold.base, 4)),
  path('M52 52H300', outline('#fff', 3, { opacity: 0.45 })),
);

/** The background of the hit point bar. Its fill of 560 is at (74, 23). */
const life = sized(
  660,
  84,
  rect(58, 20, 594, 46, 23, { fill: tones.gold.edge, ...inked }),
  rect(58, 15, 594, 46, 23, { fill: face('gold'), ...inked }),
  rect(66, 21, 578, 34, 17, { fill: '#2a1022', ...thin }),
  circle(44, 44, 38, { fill: tones.gold.edge, ...inked }),
  circle(44, 39, 38, { fill: face('gold'), ...inked }),
  circle(44, 39, 30, { fill: face('coral'), ...thin }),
  centred(44, 38, 46, icon('spiked-dragon-head', 46, 'cream')),
);

/** A row for numbers: an icon, and a dark background for light text. Margins of 20, and 60 at the left. */
const figures = (glyph: string, tone: ToneName): Draw =>
  sized(
    660,
    50,
    rect(20, 5, 636, 40, 14, { fill: '#0b2230', opacity: 0.7 }),
    rect(21, 6, 634, 38, 13, outline(tones.gold.base, 2, { opacity: 0.55 })),
    circle(26, 27, 23, { fill: tones[tone].edge, ...thin }),
    circle(26, 24, 23, { fill: face(tone), ...inked }),
    centred(26, 24, 28, icon(glyph, 28, 'cream')),
  );

/** The player's own rank, highlighted in gold. */
const own = sized(
  656,
  92,
  rect(6, 12, 644, 74, 20, { fill: tones.gold.edge, ...inked }),
  rect(6, 5, 644, 74, 20, { fill: face('gold'), ...inked }),
  rect(13, 12, 630, 60, 14, { fill: tones.cream.base, ...thin }),
);

/** A pin on the world map. The boss's head is drawn over it. */
const bossStand = sized(
  160,
  158,
  ellipse(80, 150, 34, 7, { fill: dusk, opacity: 0.3 }),
  path('M80 152L58 112H102Z', { fill: tones.coral.deep, ...inked }),
  at(
    80,
    68,
    medal(124, 'coral', () => ''),
  ),
);

/** Shown while the ranking is empty: the boss is asleep. */
const asleep = () =>
  scene(
    400,
    250,
    200,
    circle(180, 140, 130, { fill: glow('lamp'), opacity: 0.8 }),
    ellipse(184, 222, 130, 18, { fill: dusk, opacity: 0.18 }),
    at(170, 226, zoom(0.86, figure('scorchjaw', 'die', 1.1))),
    [
      [266, 50, 32],
      [300, 26, 42],
      [342, 2, 52],
    ].map(([x = 0, y = 0, px = 0]) => caption('z', { x, y: y + 20, px, font: fonts.number, tone: 'water' })),
  );

/**
 * Column heads of the damage ranking, keyed by frame name without the extension. The export below
 * turns each pair into a text picture of the same size and tone, so another column needs only
 * another entry here. The keys are spread into the same atlas as the title, the sleeping boss and
 * the player's own row, so they must not repeat those names, or the later entry would win.
 */
const heads = { img_pm: '排名', img_wj: '玩家', img_zl: '战力', img_sh: '伤害' };

/**
 * The red fill is 568 × 30 and fits the dark groove of the hit point bar, which is 578 × 34;
 * centred, it leaves 5 at each end and 2 above and below. If either size changes, the other has to
 * follow. The three rows for numbers share one layout and differ only in icon and tone, so text
 * placed for one fits the others. The name title.png occurs in two atlases with different texts,
 * which works because frame names need to be unique only within their atlas. The pin for the map
 * has an empty medal, leaving room for the head.
 */
export default [
  atlas('res/atlas/boss.atlas', {
    'name.png': nameplate,
    'img_bosblood1.png': life,
    'img_bosblood2.png': fill('coral', 568, 30),
    'row_damage.png': figures('crossed-swords', 'coral'),
    'row_rank.png': figures('podium', 'jade'),
    'row_left.png': figures('sands-of-time', 'water'),
    'skill.png': sized(
      84,
      86,
      rect(3, 7, 78, 76, 20, { fill: tones.gold.edge, ...inked }),
      rect(3, 3, 78, 76, 20, { fill: face('gold'), ...inked }),
      rect(9, 9, 66, 64, 14, { fill: tones.teal.edge, ...thin }),
    ),
    'img_bospm.png': placeBadge,
    'img_bosjsz.png': stamp('最后一击', 'coral', 24),
  }),
  atlas('res/atlas/boss/map.atlas', { 'img_icon_boslx.png': bossStand }),
  atlas('res/atlas/boss/awrad.atlas', { 'title.png': title('排名奖励') }),
  atlas('res/atlas/boss/rank.atlas', {
    'title.png': title('伤害排行'),
    'empty.png': asleep,
    'own.png': own,
    ...Object.fromEntries(
      Object.entries(heads).map(([name, text]) => [`${name}.png`, words(text, { px: 26, tone: 'light' })]),
    ),
  }),
];
