/*
 * Lays out the warehouse page: the selected dragon on the left, its partner or the letters picture
 * on the right, and the list of entries below. Both dragon places and the action buttons start
 * hidden, and WareHouseMain switches them on by their `var` names. The cancel button has two
 * positions, because its large one lies in the half where a partner would stand.
 */
import { layout } from '../../engine';
import { IconView } from '../../ui';
import { button, image, label, picture, roundButton, titleStyle, tray } from '../../ui/parts';
import { DragonInfoVer } from '../card/DragonInfoVer';
import { PAGE, previewButton } from './parts';

/**
 * One cell serves all kinds of entry. The dragon icon and the egg picture share the same corner,
 * and drawEntry makes one of them visible and hides the other. Three cells of 230 take 690 of the
 * list's width of 697, and two rows with their gap take 205 of its height of 216, so further rows
 * are reached by scrolling.
 */
const CELL = {
  type: 'View',
  renderType: 'render',
  props: { width: 230, height: 100 },
  child: [
    picture('mating/status.png', { x: 52, y: 30 }),
    label('lab_Tip', { x: 98, y: 52, width: 118, align: 'center', fontSize: 21, bold: true }),
    { type: 'View', runtime: IconView, var: 'view_Icon', props: { x: -12, y: -2, scaleX: 0.92, scaleY: 0.92 } },
    image('img_Egg', { x: 6, y: 6, width: 84, height: 84 }),
    image('img_show', { x: 148, y: 0, skin: 'mating/icon_shizi.png' }),
    label('lab_Count', { x: 148, y: 7, width: 44, align: 'center', ...titleStyle(23), font: 'digits', bold: true }),
    image('img_Tip', { x: 194, y: 4, skin: 'common/icon_gth.png' }),
  ],
} as const;

/** Positions of the button that cancels a registration: with and without a partner on the right. */
export const cancelButtonPositions = {
  alone: { x: 448, y: 546, width: 200, height: 78 },
  pair: { x: 4, y: 250, width: 116, height: 60 },
} as const;

/** Registered dragons, dragons with an application, and eggs. */
export class WareHouseMainUI extends layout({
  type: 'View',
  props: PAGE,
  child: [
    picture('mating/img_dizuo_2.png', { x: 76, y: 289 }),
    image('img_letters', { x: 548, y: 326, anchorX: 0.5, anchorY: 1, skin: 'mating/letters.png' }),
    {
      type: 'Sprite',
      var: 'spr_left',
      props: { visible: false },
      child: [{ type: 'View', runtime: DragonInfoVer, var: 'left_dragon' }],
    },
    {
      type: 'Sprite',
      var: 'spr_right',
      props: { x: 345, visible: false },
      child: [
        picture('mating/img_dizuo_2.png', { x: 76, y: 289 }),
        { type: 'View', runtime: DragonInfoVer, var: 'right_dragon' },
        {
          ...roundButton('btn_CloseRight', 'mating/btn_xx.png', 315, 276),
          child: [{ type: 'Rect', renderType: 'hit', props: { x: -10, y: -10, width: 68, height: 70 } }],
        },
      ],
    },
    button('btn_OpenList', '打开列表', 'gold', {
      x: 392,
      y: 410,
      width: 312,
      height: 100,
      labelSize: 38,
      visible: false,
    }),
    button('btn_CloseLeft', '下架', 'coral', { ...cancelButtonPositions.alone, visible: false }),
    { ...previewButton, var: 'btn_PreView' },
    tray(-2, 740, 754, 266),
    {
      type: 'List',
      var: 'pan_dragons',
      props: { x: 27, y: 766, width: 697, height: 216, repeatX: 3, spaceY: 5, vScrollBarSkin: '' },
      child: [CELL],
    },
  ],
}) {}

/**
 * Derived from the list itself, so renaming a part of the cell shows up as a type error in the
 * code that draws it.
 */
export type WareHouseIcon = WareHouseMainUI['pan_dragons']['cells'][number];
