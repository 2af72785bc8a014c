import { layout } from '../../engine';
import { dragonTray, hint, PAGE, pair, previewButton } from './parts';

/** Two of the player's own dragons. */
export class SelfBreedUI extends layout({
  type: 'View',
  props: PAGE,
  child: [
    ...pair,
    hint('img_noDragonTip', '选择下方两条龙进行培育，可以锁定属性\n消耗两条龙的培育次数来获取龙蛋', 55, 640),
    previewButton,
    ...dragonTray,
  ],
}) {}
