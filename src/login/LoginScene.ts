import { WebSocketManager } from '../net';
import { GameDataManager } from '../state';
import { type BaseScene, SceneMananger, UIManager } from '../ui';
import { LoginMediator } from './LoginMediator';

/** The way in. Whatever the last player left behind is closed and emptied here. */
export class LoginScene implements BaseScene {
  private readonly loginMediator = new LoginMediator();

  enter(): void {
    // The gate knows no heart-beat.
    WebSocketManager.ins.removeHeartReq();
    this.loginMediator.open();
    UIManager.ins.clearAllUIS();
    GameDataManager.ins.clearAll();
    GameDataManager.ins.firstIntoMain = true;
  }

  /** The server entry or the creation of a role may have taken the login screen's place. */
  leave(): void {
    this.loginMediator.dispose();
    UIManager.ins.clearAllUIS();
  }

  /** Past the login screen all belongs to the former account; on it, only a login that is under way. */
  logout(): void {
    if (this.loginMediator.disposed) SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
    else this.loginMediator.connect();
  }
}
