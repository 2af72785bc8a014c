/*
 * Lays out the reset screen: a list of skills with locks, and below it the price and the reset
 * button. `ROW` is the template of a list cell, and `ResetRow` is derived from it, so renaming a
 * member there shows up as a type error in the code that fills the rows.
 */
import { layout } from '../../engine';
import {
  board,
  button,
  framedWindow,
  image,
  inks,
  label,
  picture,
  rowSkins,
  STAGE,
  titleStyle,
  words,
} from '../../ui/parts';

/**
 * Counts from 1 and places a star every 26 units. The fifth starts at 236 + 4 * 26 = 340 and ends
 * at 364, just before the first rank mark at 376.
 */
const star = <const I extends number>(i: I) =>
  image(`lv_${i}`, { x: 236 + (i - 1) * 26, y: 16, skin: 'common/star.png', width: 24, height: 24 });
/**
 * Also counts from 1; the fourth mark starts at 376 + 3 * 20 = 436.
 */
const rank = <const I extends number>(i: I) =>
  image(`rank_${i}`, { x: 376 + (i - 1) * 20, y: 18, skin: 'hero/skill/rank.png' });

/**
 * Rows are 128 high and 2 apart, so the list's height of 640 shows just under five of them. `as
 * const` preserves the member names for the cell type.
 */
const ROW = {
  type: 'Box',
  renderType: 'render',
  props: { name: 'render', width: 610, height: 128 },
  child: [
    image('img_Row', { width: 610, height: 120, skin: rowSkins.open, sizeGrid: '40,40,44,40' }),
    image('imgIcon', { x: 16, y: 15, width: 90, height: 90 }),
    label('lblSkillName', { x: 116, y: 14, width: 114, font: 'title', fontSize: 25, color: inks.head }),
    ...[star(1), star(2), star(3), star(4), star(5)],
    ...[rank(1), rank(2), rank(3), rank(4)],
    label('lblLvDesc', { x: 116, y: 42, width: 376, height: 67, fontSize: 19, wordWrap: true }),
    {
      type: 'Button',
      var: 'btnLock',
      props: { x: 508, y: 12, width: 84, height: 84, skin: 'common/img_bg_clock.png' },
      child: [{ type: 'Clip', var: 'clipLock', props: { x: 12, y: 10, skin: 'hero/clip_lock.png', clipY: 2 } }],
    },
    label('img_IsLock', { x: 500, y: 80, width: 100, align: 'center', text: '已锁定', ...titleStyle(19) }),
  ],
} as const;

/** The learned skills. All except the locked ones are reset. */
export class SkillResetViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('重置技能', 694, 960),
    words('被锁定的技能将被保留,不会被重置', { y: 246, width: 750, align: 'center', color: inks.quiet }),
    {
      type: 'List',
      var: 'listItem',
      props: { x: 70, y: 290, width: 610, height: 640, spaceY: 2, vScrollBarSkin: '' },
      child: [ROW],
    },
    words('当前锁定技能将消耗：', { x: 158, y: 962, fontSize: 25 }),
    board(420, 954, 172, 44),
    picture('comp/icon_zhenszhu.png', { x: 404, y: 952, width: 46, height: 46 }),
    label('lab_usr', { x: 456, y: 960, width: 126, align: 'center', ...titleStyle(27), font: 'digits', bold: true }),
    button('btnReset', '重置', 'gold', { x: 265, y: 1024, width: 220, height: 84 }),
  ],
}) {}

/**
 * The type of one cell, taken from the list so that it can't drift from `ROW`.
 */
export type ResetRow = SkillResetViewUI['listItem']['cells'][number];
