import { layout } from '../../engine';
import { dragonTray, hint, PAGE, pair, previewButton } from './parts';

/** A dragon from the market, and one of the player's dragons. */
export class MarketMainUI extends layout({
  type: 'View',
  props: PAGE,
  child: [...pair, hint('img_ChoseLeftTip', '请你从下方选择可繁衍的同种宠物', 40, 296), previewButton, ...dragonTray],
}) {}
