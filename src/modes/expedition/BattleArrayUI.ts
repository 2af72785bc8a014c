/*
 * Lays out the screen before an expedition fight, with the opponent and their five dragons above
 * and the player's five below. Small helpers build the parts that both halves repeat, so the rows
 * differ in skin, text and height. The icons are also collected into two arrays, which the
 * mediator walks by index.
 */
import { layout } from '../../engine';
import {
  button,
  cover,
  haze,
  inks,
  label,
  page,
  picture,
  plaque,
  roundButton,
  STAGE,
  titleStyle,
  words,
} from '../../ui/parts';
import { HeroIconByBlood } from './HeroIconByBlood';

/**
 * Five places with a pitch of 122, from 71 for index 0 to 559 for index 4. They start hidden and
 * appear once the mediator has a dragon for them. The type parameter keeps the name as a literal,
 * so that the icon can be reached as a typed field.
 */
const dragon = <const V extends string>(name: V, i: number, y: number) =>
  ({ type: 'View', var: name, runtime: HeroIconByBlood, props: { x: 71 + i * 122, y, visible: false } }) as const;

/**
 * Background of a row. The icons start 24 below its top: 454 and 478 for the opponent, 758 and 782
 * for the player.
 */
const ground = (skin: string, y: number) =>
  picture(`expedition/${skin}.png`, { x: 42, y, width: 666, height: 206, sizeGrid: '40,40,44,40' });
/**
 * The text is centred on the whole stage, not on the picture, and lies 7 below the picture's top.
 */
const ribbon = (skin: string, text: string, y: number) =>
  [
    picture(`expedition/${skin}.png`, { x: 201, y }),
    words(text, { y: y + 7, width: STAGE.width, align: 'center', ...titleStyle(28) }),
  ] as const;

/** An expedition opponent above the player's lineup. */
export class BattleArrayUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_dark'),
    page(14, 128, 722, 1062),
    picture('unpack/expedition/foe.jpg', { x: 55, y: 178 }),
    picture('common/frame.png', { x: 45, y: 168, width: 660, height: 300, sizeGrid: '40,40,40,40' }),
    { type: 'Sprite', var: 'spr_Role', props: { x: 205, y: 420, scaleX: 1.1, scaleY: 1.1 } },
    plaque(338, 234, 334, 62),
    label('lab_Name', { x: 362, y: 248, width: 236, fontSize: 26, bold: true, color: inks.light }),
    { type: 'Clip', var: 'clip_gender', props: { y: 248, skin: 'common/clip_sex.png', clipY: 2 } },
    haze(350, 306, 180, 46),
    words('等级', { x: 368, y: 317, fontSize: 22, color: inks.light }),
    label('lab_Lv', { x: 424, y: 315, width: 92, align: 'center', fontSize: 24, bold: true, color: '#ffe27a' }),
    ground('side_foe', 454),
    dragon('enemy_0', 0, 478),
    dragon('enemy_1', 1, 478),
    dragon('enemy_2', 2, 478),
    dragon('enemy_3', 3, 478),
    dragon('enemy_4', 4, 478),
    ...ribbon('ribbon_foe', '敌方阵容', 116),
    ground('side_own', 758),
    dragon('my_0', 0, 782),
    dragon('my_1', 1, 782),
    dragon('my_2', 2, 782),
    dragon('my_3', 3, 782),
    dragon('my_4', 4, 782),
    picture('expedition/versus.png', { x: 315, y: 658 }),
    ...ribbon('ribbon_own', '我方阵容', 728),
    button('btn_ChangeArr', '调整阵容', 'teal', { x: 66, y: 1026, width: 250, height: 92 }),
    button('btn_Challenge', '挑战', 'gold', { x: 340, y: 1012, width: 342, height: 112, skin: 'common/btn_gold.png' }),
    roundButton('btn_Close', 'common/btn_close.png', 668, 110),
  ],
}) {
  /**
   * The order is the order on screen: entry i shows the dragon at index i of the list.
   */
  readonly enemies = [this.enemy_0, this.enemy_1, this.enemy_2, this.enemy_3, this.enemy_4];
  /**
   * Its length is also the largest lineup that `onChallenge` accepts, so it has to agree with the
   * limit in `ChangeArrayMediator`.
   */
  readonly own = [this.my_0, this.my_1, this.my_2, this.my_3, this.my_4];
}
