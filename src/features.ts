import { fillRolePools, MapManager } from './battle';
import { registerBattle } from './battle/screens';
import { GameScene, registerMain } from './main/index';
import { registerScreens } from './screens';
import { SceneMananger } from './ui';

/** Makes all that lies behind the login known; it is loaded while the player waits at the progress bar. */
export function registerFeatures(): void {
  fillRolePools();
  MapManager.ins.initGridMapConfig();
  SceneMananger.ins.register(SceneMananger.GAME_SCENE, () => new GameScene());
  registerMain();
  registerBattle();
  registerScreens();
}
