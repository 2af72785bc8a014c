/*
 * Lays out the head bar: picture, name, level and experience on the left, power in the middle, two
 * currencies on the right. Children are listed from back to front, so frames and backgrounds come
 * before the texts on them. The `var` names are what RoleHeadMediator fills in and listens to.
 */
import { layout } from '../../engine';
import { image, inks, label, picture, roundButton } from '../../ui/parts';

/**
 * Spread last into a label's properties, so these values win over any given before them.
 */
const digits = { font: 'digits', bold: true, color: inks.light, align: 'center' } as const;

/** A currency and the player's amount of it. The button and the number both lead to more. */
const currency = <const L extends string, const B extends string>(amount: L, more: B, icon: string, x: number) =>
  [
    picture('rolehead/img_bg_hbsl.png', { x: x + 16, y: 16 }),
    picture(icon, { x, y: 13 }),
    label(amount, { x: x + 42, y: 16, width: 68, height: 34, fontSize: 20, valign: 'middle', ...digits }),
    {
      ...roundButton(more, 'rolehead/btn_hbtj.png', x + 108, 13),
      child: [{ type: 'Rect', renderType: 'hit', props: { x: -104, y: -13, width: 145, height: 66 } }],
    },
  ] as const;

/**
 * The two currencies stand 147 apart and their touch areas are 145 wide, so a tap cannot hit both.
 * The experience bar has the same box as its background and covers it as it fills. The power is
 * centred at 310 + 130 / 2 = 375, in line with the pictures behind it. `spr_ani` comes last so
 * that the level-up effect plays above everything else.
 */
export class RoleHeadViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 94, mouseThrough: true },
  child: [
    picture('rolehead/img_bg_wjxx.png', { x: 4, y: 5 }),
    image('imgHead', { x: 2, y: 0, width: 94, height: 98, mouseEnabled: true }),
    label('lblName', { x: 100, y: 15, width: 152, fontSize: 21, bold: true, align: 'center', color: inks.light }),
    label('fontLv', { x: 98, y: 49, width: 32, height: 30, fontSize: 18, valign: 'middle', ...digits }),
    picture('common/img_bg_xt2.png', { x: 136, y: 57, width: 65, height: 14, sizeGrid: '6,7,6,7' }),
    image('progressRoleExp', { x: 136, y: 57, width: 65, height: 14, skin: 'common/img_bg_klsxt1.png' }),
    {
      type: 'Image',
      var: 'btn_Vip',
      props: { x: 204, y: 53, scaleX: 0.68, scaleY: 0.68, skin: 'vip/VIP.png' },
      child: [{ type: 'FontClip', var: 'clipVip', props: { x: 43, skin: 'vip/clip_vip.png', sheet: '0123456789' } }],
    },
    picture('rolehead/img_bg_wjzl.png', { x: 375, anchorX: 0.5 }),
    picture('main/img_txt_wjzl.png', { x: 375, y: 3, anchorX: 0.5 }),
    {
      type: 'FontClip',
      var: 'fontAtk',
      props: { x: 310, y: 30, width: 130, align: 'center', skin: 'common/clip_wjzl.png', sheet: '0123456789' },
    },
    ...currency('fontGold', 'btnAddGold', 'comp/icon_beike.png', 454),
    ...currency('fontGems', 'btnDiamond', 'comp/icon_zhenszhu.png', 601),
    { type: 'Sprite', var: 'spr_ani' },
  ],
}) {}
