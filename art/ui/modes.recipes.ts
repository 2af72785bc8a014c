// Arena, crusade, world boss, expedition and duels.
import {
  at,
  caption,
  centred,
  circle,
  dusk,
  ellipse,
  face,
  fonts,
  framed,
  glow,
  group,
  icon,
  inked,
  outline,
  path,
  plate,
  rect,
  type ToneName,
  titleBanner,
  tones,
  zoom,
} from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { coinPicture, tick } from './marks.ts';
import {
  call,
  type Draw,
  fill,
  groove,
  labels,
  medal,
  plateSkin,
  round,
  sized,
  stamp,
  titles,
  words,
} from './parts.ts';
import { arrow, chestFrames, placeBadge, placeMedal, rankRow, trophy } from './prizes.ts';

/**
 * The flag is designed 130 high with the foot of its pole at (0, 0), and only `height` scales it.
 * `width` just sets the picture's size and moves the pole to 18% of it, so it must leave room for
 * the cloth. At 150 by 190 the scale is 1.46: the pole stands at 27 and the cloth ends near 138.
 */
const flag = (tone: ToneName, width: number, height: number): Draw =>
  sized(
    width,
    height,
    at(
      width * 0.18,
      height - 8,
      zoom(
        height / 130,
        land.footShadow(30, 8),
        land.solid('M-5 0V-112H5V0Z', face('wood')),
        circle(0, -114, 8, { fill: face('gold'), ...inked }),
        land.solid('M5 -104C30 -116 46 -92 76 -104L62 -78L76 -52C46 -40 30 -64 5 -52Z', face(tone)),
      ),
    ),
  );

/** One of the three kinds of duel as a card. */
const duel = (tone: ToneName, glyph: string): Draw =>
  sized(
    200,
    260,
    at(
      8,
      8,
      framed(
        184,
        240,
        20,
        rect(0, 0, 184, 240, 0, { fill: face(tone) }),
        circle(92, 100, 110, { fill: glow(tone) }),
        centred(92, 104, 130, icon(glyph, 130, 'gold')),
      ),
    ),
  );

/**
 * The dark band with notched ends comes first, so that the plate covers its middle. The plate
 * spans 20 to 170 and the notches reach 24 and 166, so their tips vanish behind it and only two
 * tails of 16 show. No text is drawn on it.
 */
const ribbon = (tone: ToneName): Draw =>
  sized(
    190,
    48,
    path('M4 8L24 24L4 42H186L166 24L186 8Z', { fill: tones[tone].deep, ...inked }),
    at(20, 2, plate(150, 38, { tone, r: 10, lip: 4 })),
  );

/**
 * A dial without hands or digits. Each mark is the one at the top, turned by 30 degrees per step
 * around (75, 76), the centre of the upper discs; the dark disc lies 6 lower as an edge. Every
 * third mark is 5 wide instead of 3, which stresses the quarters. The marks lie between 40 and 48
 * from the centre, inside the cream disc of radius 54.
 */
const clock = sized(
  150,
  156,
  circle(75, 82, 68, { fill: tones.gold.edge, ...inked }),
  circle(75, 76, 68, { fill: face('gold'), ...inked }),
  circle(75, 76, 54, { fill: face('cream'), ...inked }),
  land.range(12, (i) =>
    group({ transform: `rotate(${i * 30} 75 76)` }, path('M75 28V36', outline(tones.wood.base, i % 3 ? 3 : 5))),
  ),
);

/**
 * The letters are separate captions because each has its own tone and height. S stands 28 lower
 * and is drawn second, so it lies on top wherever the two touch. The tones are those of the two
 * power bars below.
 */
const versus = sized(
  230,
  170,
  caption('V', { x: 74, y: 70, px: 130, font: fonts.number, tone: 'coral' }),
  caption('S', { x: 156, y: 98, px: 130, font: fonts.number, tone: 'water' }),
);

/**
 * Keeps both bars of the comparison at the same size, so that only their tone differs.
 */
const powerBar = (tone: ToneName): Draw => fill(tone, 120, 30);

/** A pin on the world map; the boss's head is laid over it. */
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

/** Points down at the present place. */
const marker = () =>
  path('M0 26C-18 4 -22 -4 -22 -10A22 22 0 0 1 22 -10C22 -4 18 4 0 26Z', { fill: face('coral'), ...inked });

/**
 * Each key is the name under which `atlas` receives a picture, so odd spellings have to stay as
 * they are. Sizes that belong together must change together: `groove` keeps 4 free on every side,
 * so the groove of 560 by 40 holds the fill of 552 by 32 exactly. `tick` and `marker` return
 * drawings around their centre rather than a `Draw`, and therefore need `sized` and `at`. Entries
 * spread from `labels` and `titles` share the object with the others, where a repeated key would
 * replace the earlier picture.
 */
export default [
  atlas('res/atlas/arena.atlas', {
    'img_jjb.png': coinPicture(40, 'coral', 'crossed-swords'),
    'img_jjcf1.png': trophy(1),
    'img_jjcf2.png': trophy(2),
    'img_jjcf3.png': trophy(3),
    'img_no1.png': placeMedal(1),
    'img_no2.png': placeMedal(2),
    'img_no3.png': placeMedal(3),
    'imh_up.png': arrow('jade', false),
    'img_down.png': arrow('coral', true),
    'img_bg_jjcjl1.png': rankRow(640, 85),
    'img_fyhd.png': words('繁衍后代', { px: 29 }),
    'img_txt_jjcsl.png': words('防守成功', { px: 32, tone: 'jade' }),
    'img_txt_jjcsb.png': words('防守失败', { px: 32, tone: 'coral' }),
  }),
  atlas('res/atlas/against.atlas', { 'img_bg_tip.png': sized(330, 92, at(6, 4, titleBanner('', 318))) }),
  atlas('res/atlas/boss.atlas', {
    'img_bosblood1.png': groove(560, 40),
    'img_bosblood2.png': fill('coral', 552, 32),
    'img_bospm.png': placeBadge,
    'img_bosjsz.png': stamp('最后一击', 'coral', 24),
  }),
  atlas('res/atlas/boss/map.atlas', { 'img_icon_boslx.png': bossStand }),
  atlas('res/atlas/boss/awrad.atlas', {}),
  atlas('res/atlas/boss/rank.atlas', {}),
  atlas('res/atlas/expedition.atlas', {
    'clip_yzbx.png': chestFrames('wood', 120),
    'img_bg_yzzl.png': fill('jade', 92, 16),
    'img_cz.png': sized(48, 48, at(24, 23, tick(46))),
    'img_yzb.png': coinPicture(40, 'jade', 'compass'),
    'img_yzzb.png': sized(60, 64, at(30, 35, marker())),
    'img_yzzuobiao.png': flag('coral', 150, 190),
    'img_yzzuobiao2.png': flag('stone', 88, 110),
    'img_yzzuobiao3.png': flag('jade', 88, 110),
    ...labels({ img_txt_challenge: '挑战', img_txt_tzzr2: '调整阵容' }),
    ...titles({ img_txt_tzzr: '挑战阵容' }),
  }),
  atlas('res/atlas/pk.atlas', {
    'icon_xq.png': round('help', 'teal', 56),
    'img_vs.png': versus,
    'img_bg_pkdjs.png': clock,
    'img_bg_yyjd.png': duel('jade', 'three-friends'),
    'img_bg_cjjd.png': duel('water', 'crossed-swords'),
    'img_bg_hjjd.png': duel('dark', 'winged-sword'),
    'btn_jd_yy.png': ribbon('jade'),
    'btn_jd_cj.png': ribbon('water'),
    'btn_jd_gj.png': ribbon('dark'),
    'img_bg_yy.png': plateSkin('parchment', 180, 50),
    'img_bg_cj.png': plateSkin('parchment', 180, 50),
    'img_bg_gj.png': plateSkin('parchment', 180, 50),
    'img_bg_zldbdf.png': powerBar('water'),
    'img_bg_zldbwf.png': powerBar('coral'),
    'img_zldbgb.png': sized(18, 40, ellipse(9, 20, 8, 19, { fill: glow('light') })),
    ...labels({ img_txt_js: '接受', img_txt_jj: '拒绝' }),
    ...titles({ img_txt_zldb: '战力对比' }),
    'img_txt_jdsl.png': call('决斗胜利', 64),
    'img_txt_jdsb.png': call('决斗失败', 64, 'stone'),
  }),
];
