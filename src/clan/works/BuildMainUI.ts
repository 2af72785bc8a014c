/*
 * Describes the layout of the buildings screen: a header with the clan's wealth above a scrolling
 * grid of cards. The `var` names in the tree become typed members of the class, which
 * `BuildMainMediator` fills and listens to. Renaming one therefore means changing the mediator
 * too.
 */
import { layout } from '../../engine';
import {
  button,
  cover,
  image,
  inks,
  label,
  page,
  picture,
  plaque,
  roundButton,
  STAGE,
  screenTitle,
  well,
  words,
} from '../../ui/parts';
import { digits, light } from '../parts';

/**
 * Two cards and the gap take 318 + 12 + 318 = 648 of the list's width of 650, so a wider card
 * would break the two columns.
 */
const CARD = { width: 318, height: 404 } as const;

/**
 * In a card, `btn_Up` and `box_Tip` take up the same area, and the mediator shows one or the
 * other. The builder's picture at 396, 742 lies where the second card of the second row would be,
 * since that one starts at x 52 + 318 + 12 = 382 and y 290 + 404 + 12 = 706.
 */
export class BuildMainUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    page(14, 140, 722, 1050),
    ...screenTitle('部落建筑'),
    plaque(175, 204, 400, 64),
    picture('clan/img_dablb.png', { x: 158, y: 196, width: 74, height: 74 }),
    words('当前部落总财富:', { x: 240, y: 221, fontSize: 22, ...light }),
    label('lab_CurMoney', { x: 416, y: 214, width: 142, align: 'center', fontSize: 30, color: '#ffe27a', ...digits }),
    picture('clan/builder.png', { x: 396, y: 742 }),
    {
      type: 'List',
      var: 'pan_Builds',
      props: { x: 52, y: 290, width: 650, height: 870, repeatX: 2, spaceX: 12, spaceY: 12, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: CARD,
          child: [
            picture('clan/building.png', {}),
            image('img_Build', { x: 14, y: 12, width: 290, height: 210 }),
            image('img_buildName', { x: 9, y: 14 }),
            roundButton('btn_Explain', 'common/img_icon_gzsm.png', 250, 14),
            words('等级', { x: 38, y: 262, fontSize: 21, color: inks.quiet }),
            label('lab_Lv', { x: 86, y: 258, width: 50, fontSize: 25, bold: true, color: inks.value }),
            words('部落财富：', { x: 138, y: 264, fontSize: 19, color: inks.quiet }),
            label('lab_up', { x: 222, y: 260, width: 72, align: 'right', color: inks.head, ...digits }),
            button('btn_Up', '升级', 'gold', { x: 49, y: 290, width: 220, height: 86 }),
            {
              type: 'Box',
              var: 'box_Tip',
              props: { x: 40, y: 300, width: 238, height: 56 },
              child: [
                well(0, 0, 238, 56),
                picture('common/lock.png', { x: 28, y: 27, anchorX: 0.5, anchorY: 0.5, scaleX: 0.62, scaleY: 0.62 }),
                label('lab_Tip', {
                  x: 46,
                  y: 15,
                  width: 180,
                  align: 'center',
                  fontSize: 22,
                  bold: true,
                  color: inks.quiet,
                }),
              ],
            },
          ],
        },
      ],
    },
    roundButton('btn_Close', 'common/btn_close.png', 664, 126, { name: 'btnClose' }),
  ],
}) {}

/**
 * The type of one card, derived from the layout so that it follows changes to the tree.
 */
export type BuildItem = BuildMainUI['pan_Builds']['cells'][number];
