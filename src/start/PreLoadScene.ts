import { EventManager, GameConfig } from '../core';
import { loader, reportError, setFileAttempts } from '../engine';
import { CONNECTION_LOST, SERVER_LOST, WebSocketManager } from '../net';
import { GameDataManager } from '../state';
import { ConfigManager } from '../tables';
import { type BaseScene, CommonUtil, ConfirmationDialog, SceneMananger, TipsManager } from '../ui';
import { PreLoadingView } from './PreLoadingView';
import { laterResources, requiredResources } from './preloadList';

/**
 * Attempts to load each file, which take about a minute without a connection. Files lost now are missing until the next
 * login, but one that never loads must not block the game.
 */
const ATTEMPTS = 20;

/** Plays the opening story and calls back at its end, unless it is destroyed before. */
type Story = (done: () => void) => { destroy(): void };

/** Scene between login and game: loads the game's resources and shows the progress. */
export class PreLoadScene implements BaseScene {
  private readonly view = PreLoadingView.ins;
  private story: ReturnType<Story> | undefined;
  /** Set when the game has started or the player has returned to the login. */
  private isOver = false;

  constructor(
    private readonly loadFeatures: () => Promise<void>,
    private readonly playStory: Story,
  ) {}

  enter(): void {
    this.view.setCallBack(() => this.loadedComplete());
    if (WebSocketManager.ins.connected) setFileAttempts(ATTEMPTS);
    EventManager.ins.addEvent(SERVER_LOST, this, () => setFileAttempts());
    // The game can't be entered without the code of the screens, which loads in parallel.
    Promise.all([this.loadFeatures(), this.loadResources()]).then(
      () => this.view.setProgress(1),
      (error) => {
        reportError(error);
        if (!this.isOver) this.offerReload();
      },
    );
  }

  /** Some browsers never request a lost script again, and a new release removes the scripts of older ones. */
  private offerReload(): void {
    SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
    ConfirmationDialog.ins.show('游戏加载失败，点击确定重新载入', () => location.reload());
  }

  leave(): void {
    setFileAttempts();
    EventManager.ins.removeOwner(this);
    if (this.isOver) return;
    this.isOver = true;
    this.story?.destroy();
    this.view.hide();
  }

  private loadResources(): Promise<void> {
    const list = requiredResources();
    CommonUtil.resArray = [...list, ...laterResources()];
    // 1 is reserved for the end of both loads.
    const progress = (share: number) => this.view.setProgress(Math.min(share, 0.99));
    return new Promise((done) => loader.load(list, { done, progress }));
  }

  private loadedComplete(): void {
    if (GameConfig.isNewPlayer) this.story = this.playStory(() => this.enterGame());
    else this.enterGame();
  }

  private enterGame(): void {
    // Without a connection the game could not be used. The message about it may already be closed.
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
