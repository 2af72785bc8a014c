// The battle tab, the HP panel and the results of fights.

import { at, board, circle, face, group, icon, inked, inks, plate, rect, text, tones } from '../kit/index.ts';
import { atlas } from '../pipeline/pictures.ts';
import * as land from '../scenery/index.ts';
import { adviceTiles } from './advice.ts';
import { chartButton, headFrames, rowGround, skipButton, speedButton, speeds } from './fightControls.ts';
import { elementPicture } from './marks.ts';
import { sized, wordButton, words } from './parts.ts';

/** A skull in a dark ring marks a dead fighter. */
const fallen = sized(
  42,
  40,
  circle(21, 19, 17, { fill: tones.dark.edge, opacity: 0.75 }),
  at(5, 3, icon('death-skull', 32, 'cream')),
);

/**
 * Bars that belong together are matched by size: the two blood bars are both 114 × 10, and the
 * frame xuetiao_2 is 8 wider at each side and 3 higher above and below than xuetiao_1. The range
 * counts from 0 while elements and their frames count from 1, so both the name and the picture add
 * 1, giving origin_1 to origin_6. In the last atlas the tiles and the captions are numbered
 * independently: 2.png shows the pet, but the text about pets is img_txt_1. The atlas for lost
 * battles is declared without frames of its own.
 */
export default [
  atlas('res/atlas/battle.atlas', {
    'btn_addTimes.png': speedButton,
    'clip_addTimes.png': speeds,
    'btn_skip.png': skipButton,
    'btn_chart.png': chartButton,
    'row.png': rowGround,
    'clip_head.png': headFrames,
    'img_bg_zdxx.png': sized(306, 102, at(2, 2, group({ opacity: 0.82 }, board(302, 98, 18)))),
    'img_tzsl.png': wordButton('挑战首领', 'coral', 184, 74, 32),
    'img_zdsw.png': fallen,
    'img_blood_red.png': sized(114, 10, rect(0, 0, 114, 10, 3, { fill: face('coral') })),
    'img_blood_light.png': sized(114, 10, rect(0, 0, 114, 10, 3, { fill: '#fff6d8' })),
    'xuetiao_1.png': sized(
      130,
      12,
      rect(0, 0, 130, 12, 4, { fill: face('jade') }),
      rect(4, 2, 122, 3, 1.5, { fill: '#fff', opacity: 0.45 }),
    ),
    'xuetiao_2.png': sized(146, 18, rect(1.5, 1.5, 143, 15, 7, { fill: tones.teal.edge, ...inked, strokeWidth: 2.5 })),
    ...Object.fromEntries(land.range(6, (i) => [`origin_${i + 1}.png`, elementPicture(i + 1, 32)])),
  }),
  atlas('res/atlas/battlesuccess.atlas', {
    'firstSuc.png': sized(
      62,
      33,
      at(2, 2, plate(58, 25, { tone: 'coral', r: 9, lip: 3 })),
      text('首通', { x: 31, y: 14, px: 20, fill: inks.light }),
    ),
  }),
  atlas('res/atlas/battlefail.atlas', {}),
  atlas('res/atlas/arenasettle.atlas', {
    '1.png': adviceTiles.altar,
    '2.png': adviceTiles.pet,
    '3.png': adviceTiles.house,
    '4.png': adviceTiles.equip,
    ...Object.fromEntries(
      Object.entries({ img_txt_1: '培养宠物', img_txt_2: '古树祈愿', img_txt_4: '打造装备' }).map(([name, text]) => [
        `${name}.png`,
        words(text, { px: 29 }),
      ]),
    ),
  }),
];
