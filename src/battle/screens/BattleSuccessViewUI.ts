/*
 * Lays out a result screen with ten reward icons in two rows, a text line and a confirm button.
 * The icons start hidden, so the code that fills the screen has to reveal those it uses. It can
 * walk through them with `icons`, which lists them in reading order.
 */
import { layout } from '../../engine';
import { GoodsIcon } from '../../ui';
import { button, cover, label } from '../../ui/parts';
import { band, rays } from './resultParts';

/** Five icons in a row, scaled from their centres. */
const reward = <const V extends string>(name: V, column: number, y: number) =>
  ({
    type: 'View',
    var: name,
    runtime: GoodsIcon,
    props: { x: 110 + column * 133, y, pivotX: 60, pivotY: 55, visible: false },
  }) as const;

export class BattleSuccessViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('bg', 0.66),
    rays(244),
    band(335, 516),
    reward('icon0', 0, 490),
    reward('icon1', 1, 490),
    reward('icon2', 2, 490),
    reward('icon3', 3, 490),
    reward('icon4', 4, 490),
    reward('icon5', 0, 645),
    reward('icon6', 1, 645),
    reward('icon7', 2, 645),
    reward('icon8', 3, 645),
    reward('icon9', 4, 645),
    label('lblModuleOpen', { x: 47, y: 762, width: 656, height: 31, fontSize: 22, color: '#F7F6E9', align: 'center' }),
    button('btnSure', '确定', 'gold', { x: 265, y: 925, width: 220, height: 80 }),
    { type: 'Sprite', var: 'sprAni', props: { x: 375, y: 281 } },
  ],
}) {
  get icons(): readonly GoodsIcon[] {
    // Index 4 is the end of the upper row at x = 110 + 4 * 133 = 642, and index 5 starts the lower
    // row.
    const { icon0, icon1, icon2, icon3, icon4, icon5, icon6, icon7, icon8, icon9 } = this;
    return [icon0, icon1, icon2, icon3, icon4, icon5, icon6, icon7, icon8, icon9];
  }
}
