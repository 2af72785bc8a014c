/*
 * Lays out the player's profile as data: head, name, ID and level, an experience bar, five rows of
 * values and a field for gift codes. `layout` turns the description into a base class, and the
 * names given to the parts become the view's fields. Children are drawn in list order, so the page
 * and the wells come before what lies on them.
 */
import { layout } from '../../engine';
import { button, image, inks, label, page, picture, roundButton, titleStyle, well, words } from '../../ui/parts';

const digits = { font: 'digits', bold: true } as const;

/**
 * Shared by both clips of the experience bar so that they coincide, with `pro_exp` in front of the
 * one with index 1. Cropped by `fillBar` to a share of 0.4, `pro_exp` keeps 120 of its 300 pixels
 * and the clip behind shows in the rest.
 */
const bar = { x: 338, y: 467, width: 300, height: 30, skin: 'rolehead/clip_exp.png' } as const;

/**
 * Title and value of one row. Row 0 lies at y 522 and row 4 at 690, inside the well that ends at
 * 738. `const V` keeps the literal name in the type.
 */
const line = <const V extends string>(name: V, title: string, row: number) =>
  [
    words(title, { x: 132, y: 522 + row * 42, color: inks.head, bold: true }),
    label(name, { x: 330, y: 522 + row * 42, width: 286, align: 'right', color: inks.value, ...digits }),
  ] as const;

export class RoleInfoViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    page(75, 330, 600, 536),
    image('img_icon', { x: 102, y: 366 }),
    well(238, 370, 346, 48),
    image('img_gender', { x: 250, y: 380 }),
    label('lbl_name', { x: 286, y: 376, width: 280, height: 36, fontSize: 26, bold: true, valign: 'middle' }),
    roundButton('btn_changName', 'main/pen.png', 592, 372),
    picture('vip/V05.png', { x: 238, y: 424, scaleX: 0.7, scaleY: 0.7 }),
    {
      type: 'FontClip',
      var: 'clip_vipLevel',
      props: { x: 310, y: 420, scaleX: 0.7, scaleY: 0.7, skin: 'vip/clip_font.png', sheet: '0123456789' },
    },
    words('ID:', { x: 384, y: 428, color: inks.head, bold: true }),
    label('lbl_id', { x: 424, y: 428, width: 216, ...digits }),
    words('等级', { x: 240, y: 468, color: inks.head, bold: true }),
    label('lab_Lv', { x: 292, y: 467, width: 40, align: 'center', ...digits }),
    { type: 'Clip', props: { ...bar, index: 1 } },
    { type: 'Clip', var: 'pro_exp', props: bar },
    label('lab_exp', { x: 338, y: 469, width: bar.width, align: 'center', ...titleStyle(20), font: 'digits' }),
    well(108, 508, 534, 230),
    ...line('lab_ClanId', '部落ID:', 0),
    ...line('lab_smelt', '精炼值:', 1),
    ...line('lab_arenaCoin', '竞技币:', 2),
    ...line('lab_expedtionCoin', '远征币:', 3),
    ...line('lab_draFriendShip', '龙之友谊:', 4),
    {
      type: 'TextInput',
      var: 'input_cdk',
      props: {
        x: 108,
        y: 756,
        width: 352,
        height: 64,
        skin: 'common/well.png',
        sizeGrid: '22,22,26,22',
        padding: '0,18,4,18',
        fontSize: 24,
        color: inks.ink,
        prompt: '请输入兑换码',
        promptColor: inks.quiet,
      },
    },
    button('btn_conversion', '兑换', 'gold', { x: 474, y: 750, width: 168 }),
    roundButton('btn_close', 'common/btn_close.png', 620, 312, { name: 'btnClose' }),
  ],
}) {}
