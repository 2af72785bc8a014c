import { layout } from '../../engine';
import { banner, board, button, image, inks, label, picture, roundButton, STAGE, sheet } from '../../ui/parts';
import { figures } from '../parts';
import { ShopItem } from './ShopItem';

/** The layout of all seven shops. */
export class ShopBackGroundViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    picture('unpack/shop/stall.jpg', { mouseEnabled: true }),
    sheet(20, 272, 710, 920),
    {
      type: 'List',
      var: 'pan_Items',
      props: { x: 66, y: 319, width: 618, height: 770, spaceY: 10, vScrollBarSkin: '' },
      child: [{ type: 'View', renderType: 'render', runtime: ShopItem }],
    },
    image('img_Fade', { x: 52, width: 646, height: 40, skin: 'common/fade.png', sizeGrid: '0,4,0,4' }),
    ...banner('lab_ShopTitle', '', 222, 'middle'),
    {
      type: 'Box',
      var: 'box_Coin',
      props: { x: 536, y: 200, visible: false },
      child: [
        board(0, 0, 186, 44),
        image('img_Coin', { x: -17, y: -3, width: 50, height: 50 }),
        label('lab_CoinCount', {
          x: 36,
          y: 8,
          width: 142,
          align: 'center',
          ...figures,
          fontSize: 26,
          color: '#fdf28a',
        }),
      ],
    },
    label('lab_BottomInfor', {
      x: 60,
      y: 1141,
      width: 630,
      fontSize: 19,
      color: inks.quiet,
      text: '刷新时间:每日00:00',
    }),
    {
      type: 'Box',
      var: 'box_Fresh',
      child: [
        label('lab_SurTime', { x: 60, y: 1106, width: 262, fontSize: 23, bold: true, color: inks.head }),
        board(330, 1112, 132, 44),
        picture('comp/icon_zhenszhu.png', { x: 315, y: 1111, width: 46, height: 46 }),
        label('lab_FreshMoney', { x: 360, y: 1120, width: 96, align: 'center', ...figures, fontSize: 25 }),
        button('btn_Fresh', '刷新', 'teal', { x: 484, y: 1098, width: 204, height: 76 }),
      ],
    },
    roundButton('btn_exit', 'common/btn_close.png', 668, 106),
    roundButton('btn_Rule', 'common/btn_help.png', 16, 106),
  ],
}) {}
