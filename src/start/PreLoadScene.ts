import { GameConfig } from '../core';
import { loader, reportError } from '../engine';
import { WebSocketManager } from '../net';
import { GameDataManager } from '../state';
import { ConfigManager } from '../tables';
import { type BaseScene, CommonUtil, SceneMananger } from '../ui';
import { PreLoadingView } from './PreLoadingView';
import { awaited, following } from './preloadList';

/** Plays the opening story and calls back at its end. */
type Story = (done: () => void) => void;

/** Between login and game: loads what the game needs behind the progress bar. */
export class PreLoadScene implements BaseScene {
  private readonly view = PreLoadingView.ins;

  constructor(
    private readonly loadFeatures: () => Promise<void>,
    private readonly playStory: Story,
  ) {}

  enter(): void {
    this.view.setCallBack(() => this.loadedComplete());
    // Without the screens' code, which comes beside their pictures, there is no game to enter.
    Promise.all([this.loadFeatures(), this.loadResources()]).then(
      () => this.view.setProgress(1),
      (error) => {
        reportError(error);
        this.view.hide();
        SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
      },
    );
  }

  leave(): void {}

  private loadResources(): Promise<void> {
    const list = awaited();
    CommonUtil.resArray = [...list, ...following()];
    // The last step belongs to the code of the screens.
    const progress = (share: number) => this.view.setProgress(Math.min(share, 0.99));
    return new Promise((done) => loader.load(list, { done, progress }));
  }

  private loadedComplete(): void {
    if (GameConfig.isNewPlayer) this.playStory(() => this.enterGame());
    else this.enterGame();
  }

  private enterGame(): void {
    // The link may have been lost while loading: the game would open on a dead socket.
    if (!WebSocketManager.ins.connected && !GameConfig.SINGLE_GAME) {
      SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
      return;
    }
    ConfigManager.ins.parsePreLoadConfigs();
    GameDataManager.ins.initHerosBaseData();
    GameDataManager.ins.InitBagInfo();
    SceneMananger.ins.enter(SceneMananger.GAME_SCENE);
    GameConfig.isResLoaded = true;
  }
}
