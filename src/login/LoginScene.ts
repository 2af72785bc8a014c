import { WebSocketManager } from '../net';
import { GameDataManager } from '../state';
import { type BaseScene, SceneMananger, UIManager } from '../ui';
import { LoginMediator } from './LoginMediator';

/** Scene of all login screens. Entering it closes all screens and clears the previous account. */
export class LoginScene implements BaseScene {
  private readonly loginMediator = new LoginMediator();

  enter(): void {
    // The gate doesn't support heartbeats.
    WebSocketManager.ins.removeHeartReq();
    this.loginMediator.open();
    UIManager.ins.clearAllUIS();
    GameDataManager.ins.clearAll();
    GameDataManager.ins.firstIntoMain = true;
  }

  /** The login screen may already have been replaced by the server entry or the role creation. */
  leave(): void {
    this.loginMediator.dispose();
    UIManager.ins.clearAllUIS();
  }

  /** On the login screen itself, only a pending login must be dropped. Later screens belong to the previous account. */
  logout(): void {
    if (this.loginMediator.disposed) SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
    else this.loginMediator.connect();
  }
}
