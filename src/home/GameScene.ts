import type { BaseScene } from '../ui';
import { GameMediator } from './frame/GameMediator';

/** The scene from the login's end until the return to the login. */
export class GameScene implements BaseScene {
  private frame: GameMediator | undefined;

  enter(): void {
    this.frame = new GameMediator().open();
  }

  leave(): void {
    this.frame?.dispose();
  }
}
