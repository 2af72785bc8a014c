import type { BaseScene } from '../ui';
import { GameMediator } from './frame/GameMediator';

/** From the first sight of the game to the return to the login. */
export class GameScene implements BaseScene {
  private frame: GameMediator | undefined;

  enter(): void {
    this.frame = new GameMediator().open();
  }

  leave(): void {
    this.frame?.dispose();
  }
}
