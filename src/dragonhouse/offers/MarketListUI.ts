import { layout } from '../../engine';
import {
  button,
  cover,
  emptyNote,
  filter,
  page,
  picture,
  roundButton,
  tickBox,
  titleStyle,
  words,
} from '../../ui/parts';
import { offerList, viewSwitch } from './OffersScreen';

/** All dragons on the market, with filters. */
export class MarketListUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.7),
    page(14, 132, 722, 1058),
    filter('isCheckType', '全部类型,攻击型,防御型,速度型,血量型', { x: 50, y: 216 }),
    filter('box_DragonVar', '', { x: 215, y: 216, columns: 4 }),
    filter('isCheckGrade', '全部评分,EX,SSS,SS,S,A,B,C,D', { x: 380, y: 216, labelFont: 'grades' }),
    filter('isCheckSex', '全部性别,雌性,雄性', { x: 545, y: 216 }),
    offerList(65, 292, 782),
    emptyNote('lab_NullTip', '没有符合条件的龙', 680),
    ...tickBox('btn_AutoAgree', 'img_check', '自动同意', 56, 1098),
    ...viewSwitch(272, 1096),
    button('btn_Change', '换一批', 'gold', { x: 452, y: 1086, width: 236, height: 84 }),
    picture('mating/awning.png', { x: 16, y: 100 }),
    picture('common/plate_wood.png', { x: 300, y: 118, width: 150, height: 72, sizeGrid: '22,22,26,22' }),
    words('市场', { x: 300, y: 131, width: 150, align: 'center', ...titleStyle(36) }),
    roundButton('btn_Close', 'common/btn_close.png', 676, 118, { name: 'btnClose' }),
  ],
}) {}
