import { GameDataManager } from '../state';
import { type BaseScene, UIManager } from '../ui';
import { LoginMediator } from './LoginMediator';

/** The way in. Whatever the last player left behind is closed and emptied here. */
export class LoginScene implements BaseScene {
  private readonly loginMediator = new LoginMediator();

  enter(): void {
    this.loginMediator.open();
    UIManager.ins.clearAllUIS();
    GameDataManager.ins.clearAll();
    GameDataManager.ins.firstIntoMain = true;
  }

  leave(): void {
    this.loginMediator.dispose();
  }
}
