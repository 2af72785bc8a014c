/*
 * Lays out the player card: a sheet with name and values, the glade with the lineup, and five
 * buttons. The buttons have no position of their own; LookPlayerView shows some of them and gives
 * each a place from BUTTON_PLACES. The box for the figures comes before the box with the stands,
 * so rings and power labels are drawn over the dragons' feet.
 */
import { layout } from '../../engine';
import {
  button,
  cover,
  frame,
  inks,
  label,
  picture,
  plaque,
  roundButton,
  STAGE,
  sheet,
  titleStyle,
  well,
  words,
} from '../../ui/parts';

const digits = { font: 'digits', bold: true } as const;
/**
 * The top left corner of the sheet. Moving the card means changing only these two numbers, since
 * the other positions add to them.
 */
const [X, Y] = [85, 242];
/**
 * Comes to x 105, y 412. The picture, the figures and the stands all start here, so one pair of
 * coordinates means the same spot in each.
 */
const GLADE = { x: X + 20, y: Y + 170 } as const;

/** Positions of the lineup's dragons on the glade. */
const STANDS = [
  { x: 222, y: 212 },
  { x: 448, y: 212 },
  { x: 336, y: 344 },
  { x: 222, y: 476 },
  { x: 448, y: 476 },
] as const;

/** The front half of the ring around a dragon's feet, with its power. Its origin is at the feet. */
class DragonStand extends layout({
  type: 'View',
  props: { visible: false },
  child: [
    { type: 'Clip', var: 'clip_quality', props: { x: -80, y: -32, skin: 'unpack/comp/clip_lookQua.png' } },
    picture('common/img_bg_wjzl.png', { x: -24, y: 10, width: 96, height: 28, sizeGrid: '12,15,12,15' }),
    label('lblPower', { x: -20, y: 13, width: 88, align: 'center', fontSize: 19, color: '#ffe27a', ...digits }),
  ],
}) {}

/**
 * The type admits only the indexes that STANDS has. Stand 3 lies at 222, 476 on the glade, which
 * is 327, 888 on the stage.
 */
const stand = <const I extends 0 | 1 | 2 | 3 | 4>(i: I) =>
  ({ type: 'View', runtime: DragonStand, var: `hero${i}`, props: STANDS[i] }) as const;

/**
 * The value starts 60 right of its title and 2 higher, as its font is larger. In the left column
 * it runs from 195 to 365, which leaves 20 before the right column at 385.
 */
const value = <const V extends string>(name: V, title: string, x: number, y: number) =>
  [
    words(title, { x, y, fontSize: 21, color: inks.quiet }),
    label(name, { x: x + 60, y: y - 2, width: 170, fontSize: 23, bold: true, color: inks.value }),
  ] as const;

/** Another player with the lineup, and the actions for this player. */
export class LookPlayerViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    {
      type: 'Box',
      props: { x: X, y: Y, width: 580, height: 850, mouseEnabled: true },
      child: [sheet(0, 0, 580, 850), well(26, 62, 528, 92)],
    },
    plaque(X + 110, Y - 28, 360, 74),
    label('lblName', { x: X + 125, y: Y - 14, width: 330, align: 'center', ...titleStyle(36, '#ffe27a') }),
    ...value('lblLv', '等级：', X + 50, Y + 75),
    ...value('lblTribe', '部落:', X + 50, Y + 112),
    ...value('lblId', 'ID:', X + 300, Y + 75),
    ...value('lblForce', '战力:', X + 300, Y + 112),
    picture('unpack/look/glade.jpg', GLADE),
    frame(GLADE.x - 8, GLADE.y - 8, 556, 564),
    { type: 'Box', var: 'sprSpine', props: GLADE },
    { type: 'Box', props: GLADE, child: [stand(0), stand(1), stand(2), stand(3), stand(4)] },
    button('btnDel', '删除', 'coral', {}),
    button('btnBlackMenu', '拉黑', 'coral', {}),
    button('btnAddFriend', '加为好友', 'jade', {}),
    button('btnChallenge', '挑战', 'gold', {}),
    button('btnPK', '决斗', 'gold', {}),
    roundButton('btnClose', 'common/btn_close.png', X + 528, Y - 26),
  ],
}) {
  /**
   * In the order of STANDS, because LookPlayerView pairs the dragons with the stands by index.
   */
  readonly stands = [this.hero0, this.hero1, this.hero2, this.hero3, this.hero4];
}

/** Positions of the buttons from right to left, the main action first. */
export const BUTTON_PLACES = [
  { x: X + 348, y: Y + 760, width: 216, height: 96 },
  { x: X + 156, y: Y + 769, width: 184, height: 80 },
  { x: X + 18, y: Y + 772, width: 130, height: 74 },
] as const;
