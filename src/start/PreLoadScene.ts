import { GameConfig } from '../core';
import { loader, reportError } from '../engine';
import { WebSocketManager } from '../net';
import { GameDataManager } from '../state';
import { ConfigManager } from '../tables';
import { type BaseScene, CommonUtil, SceneMananger } from '../ui';
import { PreLoadingView } from './PreLoadingView';
import { preloadList } from './preloadList';

/** Plays the opening story and calls back at its end. */
type Story = (done: () => void) => void;

/** Between login and game: loads what the game needs behind the progress bar. */
export class PreLoadScene implements BaseScene {
  private isLeft = false;

  constructor(
    private readonly loadFeatures: () => Promise<void>,
    private readonly playStory: Story,
  ) {}

  enter(): void {
    const list = preloadList();
    CommonUtil.resArray = list;
    loader.load(list, {
      progress: (share) => PreLoadingView.ins.setProgress(Math.min(share, 0.99)),
      done: () => this.loaded(),
    });
    PreLoadingView.ins.setCallBack(() => this.loadedComplete());
  }

  leave(): void {
    this.isLeft = true;
  }

  /** The screens' code is fetched beside their pictures. Without it there is no game to enter. */
  private async loaded(): Promise<void> {
    try {
      await this.loadFeatures();
      PreLoadingView.ins.setProgress(1);
    } catch (error) {
      reportError(error);
      PreLoadingView.ins.hide();
      if (!this.isLeft) SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
    }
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
    SceneMananger.ins.enter(SceneMananger.GAME_SCENE);
    GameConfig.isResLoaded = true;
  }
}
