/** One phase of the client, with its top screen. */
export interface BaseScene {
  enter(): void;
  leave(): void;
  /** Called on logout. By default the login scene opens. */
  logout?(): void;
}

/** Switches between the login, preload and game scenes, which are registered at startup. */
export class SceneMananger {
  static readonly PRE_LOAD_SCENE = 1;
  static readonly LOGIN_SCENE = 2;
  static readonly GAME_SCENE = 3;

  static readonly ins = new SceneMananger();

  private readonly scenes = new Map<number, () => BaseScene>();
  private curScene: BaseScene | undefined;
  private curId = 0;

  register(sceneId: number, make: () => BaseScene): void {
    this.scenes.set(sceneId, make);
  }

  get isPastLogin(): boolean {
    return this.curId !== SceneMananger.LOGIN_SCENE;
  }

  /** Leaves the current scene, even if it is the same, and enters a new one. */
  enter(sceneId: number): void {
    const make = this.scenes.get(sceneId);
    if (!make) throw new RangeError(`no scene ${sceneId}`);
    this.leave();
    this.curScene = make();
    this.curId = sceneId;
    this.curScene.enter();
  }

  logout(): void {
    if (this.curScene?.logout) this.curScene.logout();
    else if (this.curScene) this.enter(SceneMananger.LOGIN_SCENE);
  }

  leave(): void {
    const scene = this.curScene;
    this.curScene = undefined;
    this.curId = 0;
    scene?.leave();
  }
}
