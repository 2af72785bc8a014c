/*
 * Lays out the sign-in calendar: the month as title, the number of signed days, a scrolling grid
 * of day cells and a progress bar beneath five chests. SignInMediator fills the cells, picks the
 * chest frames and sets the width of img_Fill, which has none here; BAR is the length it reaches
 * when full, 5 short of the frame on either side.
 */
import { layout } from '../../../engine';
import { GoodsIcon } from '../../../ui';
import { board, image, inks, label, picture, STAGE, titleStyle, well, words } from '../../../ui/parts';
import { pageTitle } from './parts';

/** Width of the full progress bar. */
export const BAR = 556;

/**
 * Background, clip and caption of chest i, counted from 0. Columns are 118 apart, so chest 2
 * begins at x 332 and reads 10 + 5 = 15 days. The const type parameter and as const keep names
 * such as signIn_giftBag2 as literal types, which the view needs for its fields; that is also why
 * the layout calls chest(0) to chest(4) one by one instead of mapping over a list.
 */
const chest = <const I extends number>(i: I) => {
  const x = 96 + i * 118;
  return [
    image(`img_boxBg${i}`, { x: x - 2, y: 1078 }),
    {
      type: 'Clip',
      var: `signIn_giftBag${i}`,
      props: {
        ...{ x: x + 20, y: 1096, index: 1, mouseEnabled: true },
        skin: i < 4 ? `clan/clip_bx${i + 1}.png` : 'Activity/clip_bx5.png',
      },
    },
    words(`${5 * (i + 1)}天`, { x, y: 1226, width: 132, align: 'center', ...titleStyle(24) }),
  ] as const;
};

/** Margin of a day's cell for its enlarged state. Cells overlap by it. */
const EDGE = 14;

/**
 * One day. The cell measures 154 by 174, but the negative spacing of 28 puts the cells 126 by 146
 * apart, and five columns plus both margins make the list's width of 658. signIn_bg is anchored in
 * the middle of the inner 126 by 146, so it grows evenly to all sides when scaled. It must accept
 * the mouse because onDay looks for it as the part that was hit; the badge and the signed mark
 * ignore the mouse so as not to cover it.
 */
const DAY = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 126 + 2 * EDGE, height: 146 + 2 * EDGE },
  child: [
    {
      type: 'Box',
      props: { x: EDGE, y: EDGE },
      child: [
        image('signIn_bg', { x: 63, y: 73, anchorX: 0.5, anchorY: 0.5, mouseEnabled: true }),
        label('day_num', {
          ...{ y: 11, width: 126, align: 'center', fontSize: 20, bold: true },
          ...{ color: inks.light, stroke: 3, strokeColor: inks.ink },
        }),
        { type: 'View', runtime: GoodsIcon, var: 'signIn_award', props: { x: 63, y: 84, anchorX: 0.5, anchorY: 0.5 } },
        {
          type: 'Image',
          var: 'signIn_double',
          props: { x: 10, y: 108, skin: 'Activity/vip.png', mouseEnabled: false },
          child: [
            {
              type: 'FontClip',
              var: 'Fclip_vip',
              props: { x: 28, y: 1, width: 26, align: 'center', skin: 'Activity/clip_vip.png', sheet: '0123456789' },
            },
          ],
        },
        image('signIn_get', { x: -3, y: -2, skin: 'Activity/signed.png', mouseEnabled: false }),
      ],
    },
  ],
} as const;

/** The sign-in calendar, and chests for the number of signed days. */
export class SignInViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    pageTitle('signIn_month'),
    board(78, 366, 256, 56),
    words('累计签到：', { x: 98, y: 380, fontSize: 26, bold: true, color: inks.light }),
    label('signIn_day', { x: 222, y: 376, width: 104, ...titleStyle(32, '#ffe27a'), font: 'digits', bold: true }),
    {
      type: 'List',
      var: 'signIn_list',
      props: {
        ...{ x: 60 - EDGE, y: 482 - EDGE, width: 630 + 2 * EDGE, height: 588 + EDGE },
        ...{ repeatX: 5, spaceX: -2 * EDGE, spaceY: -2 * EDGE, vScrollBarSkin: '', elastic: true },
      },
      child: [DAY],
    },
    well(46, 1076, 658, 190),
    picture('common/progress.png', { x: 92, y: 1180, width: 566, height: 32, sizeGrid: '14,15,14,15' }),
    image('img_Fill', { x: 97, y: 1185, height: 22, skin: 'common/bar_jade.png', sizeGrid: '10,11,10,11' }),
    ...chest(0),
    ...chest(1),
    ...chest(2),
    ...chest(3),
    ...chest(4),
  ],
}) {}

/**
 * Type of a filled cell, derived from the layout so that renaming a part in DAY shows up as a type
 * error in SignInMediator.
 */
export type DayCell = SignInViewUI['signIn_list']['cells'][number];
