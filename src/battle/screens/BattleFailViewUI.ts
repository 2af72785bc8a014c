import { layout } from '../../engine';
import { button, cover, picture } from '../../ui/parts';
import { band } from './resultParts';

const TILE = { y: 587, width: 159, height: 123, mouseEnabled: true } as const;

/** A way to grow stronger. */
const way = <const V extends string>(name: V, x: number, skin: string, title: string) =>
  ({
    type: 'Image',
    var: name,
    props: { ...TILE, x, skin },
    child: [picture(title, { centerX: 0, y: 104 })],
  }) as const;

export class BattleFailViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('bg', 0.72),
    band(446, 430),
    { type: 'Sprite', var: 'sprAni', props: { x: 375, y: 378 } },
    way('img_house', 33, 'arenasettle/3.png', 'arena/img_fyhd.png'),
    way('img_pet', 208, 'arenasettle/2.png', 'arenasettle/img_txt_1.png'),
    way('img_equip', 383, 'arenasettle/4.png', 'arenasettle/img_txt_4.png'),
    way('img_altar', 558, 'arenasettle/1.png', 'arenasettle/img_txt_2.png'),
    button('btnGiveup', '放弃', 'coral', { x: 130, y: 766, width: 210 }),
    button('btnBattleAgain', '再次挑战', 'gold', { x: 410, y: 766, width: 210 }),
  ],
}) {}
