/*
 * Arranges the page for breeding with others: the pair, the dragon tray, and two panels that take
 * turns in the same area. `spr_breedSelect` and `spr_hooking` both start hidden, and
 * `DragonBreed.showPair` shows at most one of them, since the first needs `isMatching` to be false
 * and the second needs it to be true.
 */
import { layout } from '../../engine';
import { button, guideMarker, haze, inks, titleStyle, words } from '../../ui/parts';
import { dragonTray, hint, PAGE, pair, previewButton } from './parts';

/**
 * Fixes the column and size of the three choices, which stand 112 apart: a height of 92 leaves a
 * gap of 20. `V` keeps the name as a literal type.
 */
const matchButton = <const V extends string>(name: V, caption: string, tone: 'gold' | 'teal', y: number) =>
  button(name, caption, tone, { x: 392, y, width: 312, height: 92, labelSize: 36 });

/** Breeding with other players: three ways to find a partner. */
export class DragonBreedUI extends layout({
  type: 'View',
  props: PAGE,
  child: [
    ...pair,
    hint('img_noDragonTip', '从下方选择需要培育的宠物', 75, 600),
    {
      type: 'Sprite',
      var: 'spr_breedSelect',
      props: { visible: false },
      child: [
        matchButton('btn_quickMatch', '快速匹配', 'gold', 396),
        matchButton('btn_Search', '手动搜索', 'teal', 508),
        matchButton('btn_marketHook', '市场登记', 'teal', 620),
      ],
    },
    {
      type: 'Sprite',
      var: 'spr_hooking',
      props: { x: 386, y: 378, visible: false },
      child: [
        haze(0, 0, 326, 352),
        words('市场搜索中', { x: 44, y: 16, ...titleStyle(34) }),
        { type: 'Label', var: 'lab_Points', props: { x: 220, y: 16, text: '...', ...titleStyle(34) } },
        words('会为你匹配不低于一个星级的宠物，培育成功后会奖励发放至仓库', {
          x: 20,
          y: 68,
          width: 286,
          fontSize: 20,
          leading: 4,
          wordWrap: true,
          color: inks.light,
        }),
        button('btn_close', '离线挂机', 'gold', { x: 28, y: 186, width: 270, height: 80 }),
        button('btn_CloseMatch', '取消匹配', 'coral', { x: 63, y: 274, width: 200, height: 68 }),
      ],
    },
    previewButton,
    ...dragonTray,
    guideMarker('btnGDragonHouse', 142, 772, 96),
  ],
}) {}
