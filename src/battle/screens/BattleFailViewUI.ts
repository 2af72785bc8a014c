/*
 * Lays out the defeat screen from shared parts; the names given here become the fields that
 * `BattleFailMediator` binds, such as `btnGiveup` and `sprAni`.
 */
import { layout } from '../../engine';
import { button, cover } from '../../ui/parts';
import { band, shortcuts } from './resultParts';

export class BattleFailViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('bg', 0.72),
    band(446, 376),
    { type: 'Sprite', var: 'sprAni', props: { x: 375, y: 378 } },
    ...shortcuts(524),
    button('btnGiveup', '放弃', 'coral', { x: 130, y: 703, width: 210 }),
    button('btnBattleAgain', '再次挑战', 'gold', { x: 410, y: 703, width: 210 }),
  ],
}) {}
