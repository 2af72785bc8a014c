// What makes the keeper and the dragons stronger: altar, talents, training ground, study of skills.

import {
  at,
  circle,
  ellipse,
  face,
  glow,
  icon,
  ink,
  inked,
  outline,
  path,
  rect,
  type ToneName,
  thin,
  tones,
  well,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import { range } from '../scenery/shapes.ts';
import { padlock, star } from './marks.ts';
import { type Draw, fill, labels, medal, round, signs, sized, titles, words } from './parts.ts';

/** A place of the talent tree: a ring around a dark hollow, lit when it is learned. */
const node = (px: number, tone: ToneName, lit: boolean): Draw =>
  sized(
    px,
    px + 4,
    lit && circle(px / 2, px / 2, px / 2, { fill: glow('lamp'), opacity: 0.9 }),
    circle(px / 2, px * 0.53, px * 0.42, { fill: tones[tone].edge, ...inked }),
    circle(px / 2, px / 2, px * 0.42, { fill: face(lit ? tone : 'stone'), ...inked }),
    circle(px / 2, px / 2, px * 0.33, { fill: face(lit ? 'cream' : 'slate'), ...thin }),
  );

/** The rim around a chosen place. */
const nodeChoice = (px: number): Draw =>
  sized(
    px,
    px,
    circle(px / 2, px / 2, px * 0.42, outline(tones.lamp.light, px * 0.09, { filter: 'url(#blur-s)' })),
    circle(px / 2, px / 2, px * 0.44, outline(ink, px * 0.075)),
    circle(px / 2, px / 2, px * 0.44, outline(tones.cream.light, px * 0.04)),
  );

const slot = (tone: ToneName): Draw =>
  sized(
    130,
    134,
    circle(65, 69, 56, { fill: tones[tone].edge, ...inked }),
    circle(65, 65, 56, { fill: face(tone), ...inked }),
    circle(65, 65, 44, { fill: face('teal'), ...thin }),
  );

const plus = (tone: ToneName): Draw =>
  sized(
    120,
    120,
    path('M60 18V102M18 60H102', outline(ink, 34)),
    path('M60 18V102M18 60H102', outline(tones[tone].base, 22)),
    path('M55 20V54M20 55H54', outline(tones[tone].light, 6, { opacity: 0.8 })),
  );

/** A stone disc on which a dragon trains. */
const platform = sized(
  230,
  96,
  ellipse(115, 56, 108, 36, { fill: tones.stone.edge, ...inked }),
  ellipse(115, 46, 108, 36, { fill: face('stone'), ...inked }),
  ellipse(115, 45, 84, 26, outline(tones.jade.base, 5)),
  ellipse(115, 45, 62, 18, { fill: face('cream'), opacity: 0.7 }),
);

const emblem = (tone: ToneName, stars: number): Draw =>
  sized(
    140,
    150,
    at(
      70,
      66,
      medal(120, tone, (px) => icon('dragon-spiral', px, 'gold')),
    ),
    range(stars, (i) => at(70 + (i - (stars - 1) / 2) * 34, 124, star(17))),
  );

export default [
  atlas('res/atlas/altar.atlas', {
    'clip_jtleve.png': signs('0123456789', 30, 44, 'gold'),
    'img_level.png': words('级', { px: 38, tone: 'gold' }),
  }),
  atlas('res/atlas/roleskill.atlas', {
    'bgGrid_ll.png': node(124, 'jade', false),
    'bgGrid_hl.png': node(124, 'jade', true),
    'brGrid_ll.png': node(124, 'fire', false),
    'brGrid_hl.png': node(124, 'fire', true),
    'img_tu.png': node(124, 'earth', true),
    'img_feng.png': node(124, 'wind', true),
    'img_shui.png': node(124, 'water', true),
    'sgGrid_ll.png': node(88, 'jade', false),
    'sgGrid_hl.png': node(88, 'jade', true),
    'img_bg_tfktxz1.png': nodeChoice(104),
    'img_bg_tfktxz2.png': nodeChoice(144),
    'img_bg_tfkt6.png': slot('coral'),
    'img_bg_tfkt7.png': slot('wind'),
    'btn_tfmore.png': plus('coral'),
    'btn_tfmore2.png': plus('jade'),
    'btn_tfclose.png': round('minus', 'coral', 44),
    'img_normSkillBg.png': node(110, 'teal', true),
    'img_blackBg.png': sized(16, 16, rect(0, 0, 16, 16, 0, { fill: '#0b1f2b' })),
    'img_bg3.png': sized(202, 42, at(1, 0, well(200, 40, 12))),
    ...labels({ img_btn_gb: '关闭', img_btn_jj: '进阶', img_btn_mj: '满级', img_btn_sz: '上阵', img_btn_xx: '学习' }),
    ...titles({ img_txt_dh: '决斗技能', img_txt_tx: '探险技能' }),
  }),
  atlas('res/atlas/training.atlas', {
    ...labels({ completeTraining: '完成训练', endTraining: '结束训练' }),
    'img_lock.png': sized(90, 94, at(1, 1, padlock(88))),
    'img_platform.png': platform,
  }),
  atlas('res/atlas/training/trainingInfo.atlas', {
    'icon_xlc_cjpy.png': emblem('jade', 1),
    'icon_xlc_hjpy.png': emblem('coral', 2),
    'icon_xlc_zjpy.png': emblem('dark', 3),
  }),
  atlas('res/atlas/training/trainingSelect.atlas', titles({ img_txt_sx: '选择宠物' })),
  atlas('res/atlas/hero/skill.atlas', {
    'img_bg_skillt.png': fill('jade', 82, 12),
    'img_bg_jndson.png': fill('gold', 82, 12),
  }),
];
