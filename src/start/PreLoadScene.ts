import { GameConfig } from '../core';
import { loader, reportError } from '../engine';
import { CONNECTION_LOST, WebSocketManager } from '../net';
import { GameDataManager } from '../state';
import { ConfigManager } from '../tables';
import { type BaseScene, CommonUtil, SceneMananger, TipsManager } from '../ui';
import { PreLoadingView } from './PreLoadingView';
import { awaited, following } from './preloadList';

/** Plays the opening story, which calls back at its end unless it is broken off. */
type Story = (done: () => void) => { destroy(): void };

/** Between login and game: loads what the game needs behind the progress bar. */
export class PreLoadScene implements BaseScene {
  private readonly view = PreLoadingView.ins;
  private story: ReturnType<Story> | undefined;
  /** The game has begun, or the player has gone back to the login. */
  private isOver = false;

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
        if (!this.isOver) SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
      },
    );
  }

  leave(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.story?.destroy();
    this.view.hide();
  }

  private loadResources(): Promise<void> {
    const list = awaited();
    CommonUtil.resArray = [...list, ...following()];
    // The last step belongs to the code of the screens.
    const progress = (share: number) => this.view.setProgress(Math.min(share, 0.99));
    return new Promise((done) => loader.load(list, { done, progress }));
  }

  private loadedComplete(): void {
    if (GameConfig.isNewPlayer) this.story = this.playStory(() => this.enterGame());
    else this.enterGame();
  }

  private enterGame(): void {
    // The game would open on a dead socket. The question that tells of it closes before everybody has read it.
    if (!WebSocketManager.ins.connected && !GameConfig.SINGLE_GAME) {
      SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
      TipsManager.ins.showCenterFloatMsg(CONNECTION_LOST);
      return;
    }
    this.isOver = true;
    ConfigManager.ins.parsePreLoadConfigs();
    GameDataManager.ins.initHerosBaseData();
    GameDataManager.ins.InitBagInfo();
    SceneMananger.ins.enter(SceneMananger.GAME_SCENE);
    GameConfig.isResLoaded = true;
  }
}
