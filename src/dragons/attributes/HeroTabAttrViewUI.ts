/*
 * Lays out the attribute page: four rows with a base value, a grade and a growth bar, and a list
 * of special attributes beside them. `attribute` builds a row and derives the names of its
 * controls from one suffix. `HeroTabAttrMediator` loops over the same suffixes to fill the
 * controls, so a renamed suffix or name pattern has to change there as well.
 */
import { layout } from '../../engine';
import { image, inks, label, picture, well, words } from '../../ui/parts';
import { columnHead, digits, light } from '../parts';

/** Width of a growth bar at the grade's maximum. */
export const GROWTH_WIDTH = 194;

/** A base value, its grade, and the growth relative to the maximum of that grade. */
const attribute = <const N extends string>(name: N, icon: string, title: string, y: number) =>
  [
    well(40, y, 196, 44),
    picture(`common/att_${icon}.png`, { x: 38, y: y - 3, width: 48, height: 50 }),
    words(title, { x: 92, y: y + 11, fontSize: 20 }),
    label(`font${name}` as const, {
      ...{ x: 136, y: y + 7, width: 90, align: 'right', ...digits, fontSize: 25, color: inks.value },
    }),
    {
      type: 'FontClip',
      var: `${name}Qua` as const,
      props: { x: 248, y: y + 2, skin: 'common/clip_sxdj.png', sheet: 'dcbaszxe' },
    },
    picture('common/bar.png', { x: 290, y: y + 7, width: 204, height: 30, sizeGrid: '14,15,14,15' }),
    image(`img${name}` as const, { x: 295, y: y + 12, height: 20, skin: 'common/bar_jade.png', sizeGrid: '9,10,9,10' }),
    label(`lab_${name}` as const, {
      x: 290,
      y: y + 10,
      width: 204,
      align: 'center',
      ...digits,
      ...light,
      fontSize: 19,
    }),
  ] as const;

/**
 * Rows are 49 apart, from 644 to 791, and their wells are 44 high, which leaves gaps of 5. The
 * frame of a bar starts at 290 and is 204 wide; the fill starts at 295 and grows to
 * `GROWTH_WIDTH`, 194, so 5 stay free at both ends. The fill has no width here, because the
 * mediator sets it from the growth. The eight special rows take 8 * 23 = 184 of the 200 in their
 * well.
 */
export class HeroTabAttrViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 850, mouseThrough: true },
  child: [
    columnHead('基本属性', 40, 610, 196),
    columnHead('成长资质', 290, 610, 204),
    columnHead('详细属性', 510, 610, 200),
    ...attribute('Hp', 'life', '生命', 644),
    ...attribute('Atk', 'attack', '攻击', 693),
    ...attribute('Def', 'defence', '防御', 742),
    ...attribute('Speed', 'speed', '速度', 791),
    well(508, 641, 206, 200),
    {
      type: 'List',
      var: 'listSpecial',
      props: { x: 526, y: 647, repeatX: 1, repeatY: 8 },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 180, height: 23 },
          child: [label('lblAttr', { width: 180, fontSize: 19 })],
        },
      ],
    },
  ],
}) {}
