import type { Sprite } from '../engine';
import type { Disposable } from './UIManager';

/**
 * What the main screen asks of the battle tab's screen. It is made once for each visit of the game and then only hidden,
 * while the idle fight on it goes on.
 */
export interface BattleTab extends Disposable {
  getView(): Sprite & { readonly noticeSpr: Sprite };
  enterMapBattle(): void;
  /** Shows the current gate's map; `isInit` when the tab comes up again. */
  updateSceneMap(isInit?: boolean): void;
  /** Another tab is shown. */
  chatHideClear(): void;
  /** The player's own figure on the field. */
  readonly playerRole: Sprite | undefined;

  /** The idle fight brings on the boss of the log that has arrived, and then plays the log. */
  awaitBoss(): void;
  /** The new player fights with the dragons of the log. */
  initNewPlayerHeros(): void;
  enterPveAgentChalleangeBoss(): void;
  enterPvp(): void;
  enterGiantBeast(): void;
}
