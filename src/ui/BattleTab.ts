import type { Sprite } from '../engine';
import type { Disposable } from './UIManager';

/**
 * Interface of the battle tab's screen for the main screen. It is created once per game session and hidden rather than
 * closed, because the idle fight continues in it.
 */
export interface BattleTab extends Disposable {
  getView(): Sprite & { readonly noticeSpr: Sprite };
  enterMapBattle(): void;
  /** Shows the current gate's map. `isInit` is set when the tab is shown again. */
  updateSceneMap(isInit?: boolean): void;
  /** Called when another tab is selected. */
  chatHideClear(): void;
  /** The player's own figure in the fight. */
  readonly playerRole: Sprite | undefined;

  /** Plays the boss's entrance, and then the fight log that has arrived. */
  awaitBoss(): void;
  /** Shows the dragons of the log in the new player's first fight. */
  initNewPlayerHeros(): void;
  enterPveAgentChalleangeBoss(): void;
  enterPvp(): void;
  enterGiantBeast(): void;
}
