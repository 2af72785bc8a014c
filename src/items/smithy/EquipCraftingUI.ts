/*
 * Lays out the smithy page on a 750 by 1334 stage, on top of the shared `forge` background.
 * `box_NoPaper` and `box_MaterialView` are alternatives for the lower page, of which the mediator
 * shows one at a time; the material box is empty here and gets its content at run time. The
 * mastery line lies outside both boxes and therefore stays visible in either state.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { button, haze, image, inks, label, picture, roundButton, words } from '../../ui/parts';
import { digits, forge, IN_RING } from './forge';

/**
 * Width of the experience strip when full. The frame is 10 wider and starts 5 further left, at 326
 * against 331, which leaves a margin of 5 on both sides. The mediator multiplies the same constant
 * by the share of experience.
 */
export const BAR = 166;

/** The smithy: the blueprint in the ring, its cost on the page below. */
export class EquipCraftingUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...forge('铁匠铺'),
    roundButton('btn_RuleTip', 'common/btn_help.png', 16, 116),
    roundButton('btn_PaperShop', 'equip/papers/btn_shop.png', 632, 226),
    roundButton('btn_ChosePaper', 'equip/papers/btn_place.png', 277, 240, { name: 'btn_ChosePaper' }),
    { type: 'View', runtime: GoodsIcon, var: 'view_Icon', props: IN_RING },
    image('img_nameBg', { x: 255, y: 428, width: 240, height: 52, skin: 'common/plaque.png', sizeGrid: '24,24,28,24' }),
    label('img_equipName', { x: 269, y: 435, width: 212, align: 'center', fontSize: 23, bold: true }),
    {
      type: 'Box',
      var: 'box_NoPaper',
      child: [
        haze(40, 744, 670, 262),
        label('lab_NoPaperTip', {
          ...{ x: 60, y: 776, width: 630, align: 'center', leading: 10, fontSize: 27, color: inks.light },
          text: '请点击上方“+”放置图纸\n图纸可进入“图纸商店”前往购买',
        }),
        words('当前精炼值:', { x: 96, y: 956, fontSize: 22, color: '#e7da9c' }),
        picture('equip/papers/img_dajlz.png', { x: 222, y: 948 }),
        label('lab_refine_num', { x: 272, y: 951, ...digits, fontSize: 26, color: '#e7da9c' }),
      ],
    },
    { type: 'Box', var: 'box_MaterialView' },
    label('lab_lvtxt', { x: 96, y: 906, fontSize: 22, text: '当前熟练度等级:' }),
    label('lab_lv', { x: 266, y: 901, ...digits, fontSize: 28 }),
    picture('common/bar.png', { x: 326, y: 904, width: BAR + 10, height: 30, sizeGrid: '14,15,14,15' }),
    image('img_expStrip', { x: 331, y: 909, height: 20, skin: 'common/bar_gold.png', sizeGrid: '9,10,9,10' }),
    label('lab_MasteryExp', { x: 518, y: 903, width: 180, ...digits, fontSize: 24 }),
    button('btn_Crafting', '打造', 'gold', {
      ...{ x: 205, y: 1034, width: 340, height: 112, name: 'btn_Crafting', visible: false },
    }),
  ],
}) {}
