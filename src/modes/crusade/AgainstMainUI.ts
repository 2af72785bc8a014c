/*
 * Arranges the crusade board: four target cards in two columns, the counters for challenges and
 * refreshes, and a panel with the enemy lineup. The panel comes last, covers the whole stage and
 * starts hidden; while shown it takes the taps, which lets the board close it. Cards and enemy
 * slots are built from their own classes and offered as arrays, so that they can be filled by
 * index.
 */
import { layout } from '../../engine';
import { IconView } from '../../ui';
import {
  banner,
  button,
  haze,
  inks,
  label,
  picture,
  plaque,
  roundButton,
  STAGE,
  titleStyle,
  words,
} from '../../ui/parts';
import { AgainstItem } from './AgainstItem';

/**
 * Spread first wherever it is used, so that a label can override it: the power in an enemy slot is
 * 23 high instead of 32.
 */
const count = { align: 'center', fontSize: 32, color: '#ffe27a', font: 'digits', bold: true } as const;

/**
 * The node is created as a full card, which brings its own fields and its update method.
 */
const poster = <const V extends string>(name: V, x: number, y: number) =>
  ({ type: 'View', var: name, runtime: AgainstItem, props: { x, y } }) as const;

/** An enemy of the target's lineup, with its power. */
class EnemySlot extends layout({
  type: 'View',
  props: { width: 130, height: 190 },
  child: [
    { type: 'View', var: 'iconView', runtime: IconView, props: { name: 'iconView' } },
    plaque(5, 134, 120, 48),
    label('lab_Force', { ...count, x: 5, y: 143, width: 120, fontSize: 23 }),
  ],
}) {}

/**
 * Slots are 130 wide and 134 apart: place 0 starts at 42 and place 4 at 578, ending at 708, inside
 * the frame that ends at 736.
 */
const slot = <const V extends string>(name: V, place: number) =>
  ({ type: 'View', var: name, runtime: EnemySlot, props: { x: 42 + 134 * place, y: 546 } }) as const;

/** The crusade board. */
export class AgainstMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    picture('unpack/against/board.jpg', { mouseEnabled: true }),
    ...banner('lab_title', '讨伐', 126, 'middle'),
    roundButton('btn_Rule', 'common/btn_help.png', 18, 108),
    roundButton('btn_Close', 'common/btn_close.png', 664, 108),
    haze(212, 244, 326, 48),
    words('今日剩余挑战次数:', { x: 236, y: 256, fontSize: 23, bold: true, color: inks.light }),
    label('lab_surFightTime', { ...count, x: 446, y: 249, width: 70 }),
    poster('view_0', 3, 308),
    poster('view_1', 377, 308),
    poster('view_2', 3, 672),
    poster('view_3', 377, 672),
    plaque(94, 1056, 562, 88),
    words('今日剩余刷新次数:', { x: 122, y: 1083, bold: true, color: inks.light }),
    label('lab_surFlashTime', { ...count, x: 328, y: 1078, width: 40 }),
    button('btn_Flush', '刷新', 'teal', { x: 472, y: 1058, width: 168, height: 78 }),
    {
      type: 'Label',
      var: 'lab_Count',
      props: { x: 414, y: 1082, fontSize: 26, color: inks.light, font: 'digits', bold: true, visible: false },
      child: [picture('comp/icon_zhenszhu.png', { x: -40, y: -4, width: 38, height: 38 })],
    },
    label('lab_FreeFlu', {
      ...{ x: 376, y: 1080, width: 90, align: 'center', text: '免费', visible: false },
      ...titleStyle(28, '#8ff0b4'),
    }),
    {
      type: 'Panel',
      var: 'pan_EnemyArr',
      props: { ...STAGE, visible: false, mouseEnabled: true },
      child: [
        picture('common/bg_hei.png', { ...STAGE, sizeGrid: '4,4,4,4', alpha: 0.8 }),
        picture('common/img_bg_k.png', { x: 14, y: 470, width: 722, height: 300, sizeGrid: '80,80,80,80' }),
        ...banner('lab_foes', '敌方阵容', 438),
        slot('sprHero_0', 0),
        slot('sprHero_1', 1),
        slot('sprHero_2', 2),
        slot('sprHero_3', 3),
        slot('sprHero_4', 4),
      ],
    },
  ],
}) {
  /**
   * Row by row, left before right. The cards choose their column offsets by even or odd index, so
   * a changed order would misplace their names and ribbons.
   */
  readonly posters = [this.view_0, this.view_1, this.view_2, this.view_3];
  /**
   * From left to right, in the order of the enemy ids of a target.
   */
  readonly enemies = [this.sprHero_0, this.sprHero_1, this.sprHero_2, this.sprHero_3, this.sprHero_4];
}
