import { layout } from '../../engine';
import { banner, button, cover, page, plaque, roundButton, tickBox, titleStyle, words } from '../../ui/parts';
import { offerList, viewSwitch } from './OffersScreen';

/** Search results for one dragon. */
export class ManualSearchUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask', 0.7),
    page(14, 140, 722, 1050),
    ...banner('lab_Title', '手动搜索', 104, 'middle'),
    offerList(65, 208, 850),
    {
      type: 'Sprite',
      var: 'lab_NullTip',
      props: { x: 185, y: 588, mouseEnabled: false },
      child: [
        plaque(0, 0, 380, 80),
        words('没有品级相近的龙', { y: 20, width: 380, align: 'center', ...titleStyle(32) }),
      ],
    },
    ...tickBox('btn_AutoAgree', 'img_check', '搜索自动同意', 56, 1098),
    ...viewSwitch(282, 1098),
    button('btn_Change', '换一批', 'gold', { x: 456, y: 1086, width: 232, height: 84 }),
    roundButton('btn_Close', 'common/btn_back.png', 668, 122, { name: 'btnClose' }),
  ],
}) {}
