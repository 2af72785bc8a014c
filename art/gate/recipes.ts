// The login, character creation and loading screens.

import { figure } from '../figures/export.ts';
import { figure as still } from '../figures/stills.ts';
import {
  at,
  backdrop,
  barFill,
  caption,
  circle,
  column,
  document,
  ellipse,
  face,
  framed,
  glow,
  ink,
  inked,
  mirrored,
  outline,
  panel,
  plate,
  rect,
  scene,
  strip,
  titleBanner,
  tones,
  well,
  zoom,
} from '../kit/index.ts';
import { atlas, picture, SCALE } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { buttonSkin, label, plateSkin, round, sized, wordButton, words } from '../ui/parts.ts';
import { gathering, STAGE } from './gathering.ts';
import { logo } from './logo.ts';
import { egg, standing, valley } from './valley.ts';

// ---------------------------------------------------------------- login

/** An input field for an account or a server. It is stretched between margins of 20. */
const field = sized(
  346,
  64,
  at(2, 2, plate(342, 54, { tone: 'cream', r: 18, lip: 5 })),
  rect(10, 9, 326, 40, 12, outline(tones.gold.base, 2.5)),
);

/**
 * Two circles of the same size, the brighter one 1 higher, so that a thin darker edge shows below
 * it like the side of a button. The small ellipse at the upper left is its shine. The circles
 * reach from 3 to 23 across and from 3 to 24 down, which leaves room for the ink line around them
 * inside 26 by 28. All tones share these measures, so one state can take the place of another
 * without a shift.
 */
const serverState = (tone: 'stone' | 'coral' | 'jade') =>
  sized(
    26,
    28,
    circle(13, 14, 10, { fill: tones[tone].edge, ...inked }),
    circle(13, 13, 10, { fill: face(tone) }),
    ellipse(10, 9, 4, 3, { fill: '#fff', opacity: 0.7 }),
  );

// ---------------------------------------------------------------- character creation

/** A figure in the middle of the picture, 20 above its lower edge, facing the other one. */
const portraitOf = (who: 'boy' | 'girl') => () =>
  scene(240, 300, 200, mirrored(120, 280, who === 'boy' ? 1 : -1, land.footShadow(60, 14), still(who, 'wait', 0)));

/** The card behind a portrait. The selected one is bright and glows. */
const roleCard = (isChosen: boolean) =>
  scene(
    250,
    350,
    200,
    isChosen && rect(12, 12, 226, 326, 34, outline(tones.lamp.light, 18, { filter: 'url(#blur-s)' })),
    at(
      16,
      16,
      framed(
        218,
        316,
        24,
        rect(0, 0, 218, 316, 0, { fill: face(isChosen ? 'light' : 'teal') }),
        at(109, 150, land.beams(14, 320, 24, ['#fff'], isChosen ? 0.5 : 0.08)),
        ellipse(109, 330, 160, 76, { fill: face('moss') }),
      ),
    ),
  );

/**
 * The panel leaves 10 free on both sides, as 10 + 668 + 10 makes 688, and starts 110 down to give
 * the banner its room. The banner is centred by its offset: 134 + 420 + 134 is also 688. A change
 * to any of these widths needs a new offset. The banner comes second and so lies over the panel
 * where the two meet.
 */
const rolePanel = () =>
  document(688, 776, at(10, 110, panel(668, 648, { upperCorners: false })), at(134, 100, titleBanner('', 420)));

/**
 * The plate of 92 by 40 starts at (2, 2), so its middle is at (48, 22), which is where the caption
 * is placed. Move or resize the plate and the caption has to follow. Two Chinese characters at 27
 * px take about 54 of the 92, so a third would still fit at 81, but a fourth would not.
 */
const genderSign = (text_: string, tone: 'wind' | 'coral') =>
  sized(96, 50, at(2, 2, plate(92, 40, { tone, r: 14 })), caption(text_, { x: 48, y: 22, px: 27, tone: 'cream' }));

// ---------------------------------------------------------------- loading

/** Figures that walk along the band while the game loads. */
const travellers = ['emberling', 'puddlepip', 'mossox', 'boy', 'gustbeak', 'leafling', 'nightwisp'] as const;

/**
 * Seven figures stand 100 apart, from x 74 to 674, so they fill the width of 750 with equal space
 * at both ends; an eighth would stand at 774, beyond the edge. Each is caught 0.13 seconds later
 * in its walk than the one before, from 0.2 to 0.98, so that their legs don't all match. The
 * shadow comes first and lies under the feet. The loading band and the foot of the notice board
 * both call this, so a change here shows in both.
 */
const party = () =>
  travellers.map((who, i) =>
    at(74 + i * 100, 142, land.footShadow(22, 5), zoom(0.36, still(who, 'move', 0.2 + i * 0.13))),
  );

/** The band in the middle of the stage, 180 high. The progress bar covers its lowest 34. */
const loadingBand = () =>
  scene(
    750,
    180,
    300,
    at(0, -548, valley(690)),
    party(),
    rect(0, 0, 750, 5, 0, { fill: tones.gold.base }),
    rect(0, 175, 750, 5, 0, { fill: tones.gold.base }),
  );

/** The same figures, framed, at the bottom of the notice board. */
const noticeFoot = () =>
  scene(518, 128, 700, at(4, 4, framed(510, 118, 20, at(-4, -9, zoom(0.69, at(0, -548, valley(690)), party())))));

/** The bar runs from edge to edge of the stage. */
const BAR = 750;

/** Three states of a dot from top to bottom: bright, fading, dark. */
const dots = () =>
  column(
    20,
    20,
    ...(['gold', 'sand', 'teal'] as const).map((tone, i) =>
      circle(10, 10, 7.5 - i, { fill: face(tone), ...inked, strokeWidth: 2.4 }),
    ),
  );

/** Eyes that open and close in the dark above the running dragon. */
const blinking = () =>
  strip(
    90,
    50,
    ...[1, 0.5, 0.08].map((open) =>
      [-1, 1].map((side) =>
        at(
          45 + side * 18,
          26,
          ellipse(0, 0, 11, 15 * open + 1, { fill: tones.lamp.light, ...inked }),
          open > 0.3 && ellipse(2, 1, 4, 8 * open, { fill: ink }),
        ),
      ),
    ),
  );

/**
 * Drawings are handed over as functions and made only when a recipe runs. That is why `roleCard`,
 * which returns its picture at once, is wrapped in an arrow, while `portraitOf` and `genderSign`
 * are called directly. The loading bar starts at -20 and is 20 longer than the stage, so its left
 * end is hidden beyond the edge and its right end falls exactly on 750. Its track and its gold
 * rails are separate pictures of the same 750 by 34, with the rails at 1 and 29, so they line up
 * when laid over each other.
 */
export default [
  figure('res/outside/spine/login/denglujiemian.sk', gathering, {
    turned: false,
    sharpness: SCALE,
    plane: STAGE,
    bleed: 200,
  }),
  picture('unpack/login/logo.png', () => scene(690, 340, 80, logo())),
  picture('unpack/login/img_dlxx.png', field),
  picture(
    'unpack/login/img_fontbg.png',
    sized(300, 60, ellipse(150, 30, 150, 30, { fill: glow('dark'), opacity: 0.6 })),
  ),
  picture('unpack/login/img_jssx.png', rolePanel),
  atlas('res/atlas/login.atlas', {
    'btn_bg_dlyx.png': buttonSkin('gold', 210, 84),
    'btn_register.png': wordButton('注册', 'teal', 172, 80, 34),
    'btn_forgetpwd.png': words('忘记密码?', { px: 22, tone: 'cream' }),
    'img_txt_dlyx.png': words('登录游戏', { px: 38 }),
    'img_txt_ksyx.png': words('开始游戏', { px: 38 }),
    'img_dlxx3.png': plateSkin('teal', 300, 44, { r: 14 }),
    'img_notice.png': noticeFoot,
    'img_state0.png': serverState('stone'),
    'img_state1.png': serverState('coral'),
    'img_state2.png': serverState('jade'),
  }),
  atlas('res/atlas/createrole.atlas', {
    'img_title.png': words('创建角色', { px: 42, tone: 'light' }),
    'img_roleman.png': portraitOf('boy'),
    'img_rolewoman.png': portraitOf('girl'),
    'img_sn.png': genderSign('少年', 'wind'),
    'img_sv.png': genderSign('少女', 'coral'),
    'img_bg.png': () => roleCard(false),
    'img_bg_xz.png': () => roleCard(true),
    'img_bg_mzsx.png': sized(264, 60, at(1, 1, well(262, 56))),
    'btn_2y.png': buttonSkin('gold', 160, 76),
    'img_txt_sure_y.png': label('确定'),
    'btn_close.png': round('close', 'coral', 66),
  }),
  picture('unpack/comp/bg.jpg', () => document(750, 1334, backdrop(750, 1334))),
  picture('unpack/createrole/bg.jpg', () =>
    scene(
      750,
      1334,
      300,
      valley(1040),
      standing('cloudneck', 92, 1140, 0.66),
      standing('breezekit', 660, 1140, 0.7, -1),
      egg('dark', 3, 216, 1112, 0.72),
      egg('wind', 3, 534, 1112, 0.72),
      egg('water', 4, 284, 1164, 0.84),
      egg('land', 4, 466, 1164, 0.84),
      egg('fire', 6, 375, 1192, 0.94),
      standing('reefray', 150, 1290, 0.66),
      standing('cinderram', 600, 1290, 0.66, -1),
    ),
  ),
  picture('res/outside/logo/bg.png', () => scene(750, 1334, 300, valley(720), at(30, 400, logo()))),

  picture('unpack/preload/bg.png', loadingBand),
  picture('unpack/preload/progressBg.png', sized(BAR, 34, rect(0, 3, BAR, 28, 0, { fill: tones.teal.edge }))),
  picture(
    'unpack/preload/preBg.png',
    sized(
      BAR,
      34,
      [1, 29].map((y) => [
        rect(0, y, BAR, 5, 0, { fill: tones.gold.edge }),
        rect(0, y + 0.5, BAR, 3, 0, { fill: tones.gold.base }),
      ]),
    ),
  ),
  picture('unpack/preload/progress.png', sized(BAR, 32, at(-20, 5, barFill(BAR + 20, 22, 'jade')))),
  picture(
    'unpack/preload/progressLight.png',
    sized(200, 30, rect(0, 6, 200, 18, 9, { fill: glow('light'), opacity: 0.7 })),
  ),
  picture(
    'unpack/preload/light.png',
    sized(64, 64, circle(32, 32, 32, { fill: glow('lamp') }), land.twinkle(32, 32, 18)),
  ),
  picture('unpack/preload/loading.png', words('正在进入龙的世界…', { px: 28 })),

  picture('unpack/moduleload/prebg.png', sized(16, 16, rect(0, 0, 16, 16, 0, { fill: '#0b1f2b' }))),
  picture(
    'unpack/moduleload/bg.png',
    sized(
      220,
      70,
      ellipse(110, 40, 104, 26, { fill: tones.wood.edge, ...inked }),
      ellipse(110, 33, 104, 26, { fill: face('moss'), ...inked }),
    ),
  ),
  picture('unpack/moduleload/load.png', words('加载中', { px: 24 })),
  picture('unpack/moduleload/clip_load.png', dots),
  picture('unpack/moduleload/clip_bug.png', blinking),

  picture('res/outside/zipudpate/blank.png', () => document(750, 1334, backdrop(750, 1334))),
  picture(
    'res/outside/zipudpate/progress_bg.png',
    sized(600, 20, rect(1, 1, 598, 18, 9, { fill: tones.teal.edge, stroke: tones.gold.base, strokeWidth: 2 })),
  ),
  picture('res/outside/zipudpate/progress_bar.png', sized(600, 20, at(3, 3, barFill(594, 14, 'jade')))),
];
