import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { button, buttonSkins, emptyNote, framedWindow, image, STAGE, titleStyle, tray } from '../../ui/parts';

const { fontSize, color, stroke, strokeColor } = titleStyle(25);

const choice = <const V extends string>(name: V, labels: string, x: number, width: number) =>
  ({
    type: 'ComboBox',
    var: name,
    props: {
      ...{ x, y: 246, width, height: 62, skin: buttonSkins.teal, sizeGrid: '30,36,34,36', labels, visibleNum: 9 },
      ...{ labelFont: 'title', labelSize: fontSize, labelColors: color, labelStroke: stroke },
      ...{ labelStrokeColor: strokeColor, labelPadding: '0,10,4,10' },
    },
  }) as const;

/** Chooses a dragon for the training ground. */
export class TrainingSelectUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('选择宠物', 694, 970),
    choice('isCheckType', '全部类型,攻击型,防御型,速度型,血量型', 54, 162),
    choice('box_DragonVar', '全部种类', 220, 162),
    choice('isCheckAttribute', '全部评分,D,C,B,A,S,SS,SSS,EX', 386, 162),
    choice('isCheckSex', '性别,雌性,雄性', 552, 146),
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
            image('img_LightBox', { x: 9, y: -5, skin: 'common/img_bg_kuangxz.png', visible: false }),
          ],
        },
      ],
    },
    emptyNote('lab_tishi', '没有符合该条件的龙', 700),
    button('btn_sure', '确定', 'gold', { x: 265, y: 1030, width: 220, height: 84 }),
  ],
}) {}

export type DragonCell = TrainingSelectUI['panel_ShowHero']['cells'][number];
