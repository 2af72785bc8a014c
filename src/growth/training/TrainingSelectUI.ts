/*
 * Lays out a window with four filters, a scrolling list of dragons in six columns, a note for an
 * empty list and a button to confirm. The options in the filter strings are ordered: the mediator
 * turns their index into a filter value, so an option that is moved or inserted changes what gets
 * filtered. The kinds of dragon hold only the entry for all until the mediator fills them in.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { button, emptyNote, filter, framedWindow, image, STAGE, tray } from '../../ui/parts';

/** Filters and a list of dragons. */
export class TrainingSelectUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('选择宠物', 694, 970),
    filter('isCheckType', '全部类型,攻击型,防御型,速度型,血量型', { x: 50, y: 244 }),
    filter('box_DragonVar', '全部种类', { x: 215, y: 244, columns: 4 }),
    filter('isCheckAttribute', '全部评分,D,C,B,A,S,SS,SSS,EX', { x: 380, y: 244, labelFont: 'grades' }),
    filter('isCheckSex', '性别,雌性,雄性', { x: 545, y: 244 }),
    tray(50, 322, 650, 690),
    {
      type: 'List',
      var: 'panel_ShowHero',
      props: { x: 74, y: 342, width: 605, height: 650, repeatX: 6, spaceX: -21, spaceY: 10, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { name: 'render', width: 120, height: 100 },
          child: [
            { type: 'View', runtime: GoodsIcon, var: 'icon', props: { mouseEnabled: false } },
            image('img_LightBox', {
              ...{ x: 60, y: 44, width: 98, height: 98, anchorX: 0.5, anchorY: 0.5 },
              ...{ skin: 'common/img_bg_kuangxz.png', visible: false },
            }),
          ],
        },
      ],
    },
    emptyNote('lab_tishi', '没有符合该条件的龙', 700),
    button('btn_sure', '确定', 'gold', { x: 265, y: 1030, width: 220, height: 84 }),
  ],
}) {}

/**
 * Derived from the list itself, so that code drawing the cells follows a change of the layout.
 */
export type DragonCell = TrainingSelectUI['panel_ShowHero']['cells'][number];
