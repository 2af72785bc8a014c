import { AndroidJSCallUtil, consoleLog, GameConfig, LG, SoundsManager, SysTemPlatformType } from '../core';
import {
  loader,
  onWindowBlur,
  onWindowFocus,
  type Resource,
  setFileAttempts,
  shell,
  stage,
  system,
  timers,
} from '../engine';
import { loadSettings } from '../net';
import { CollectionDataManager } from '../state';
import { ClientComData, ConfigManager } from '../tables';
import { DebugViewUtil, LayerManager, SceneMananger, TipsManager } from '../ui';
import { showLogo } from '../ui/logo';
import { apkZipUpdate } from './archiveUpdate';
import { uncover } from './cover';
import { loadDisplayFonts, loadTextFont } from './fonts';
import { handleShellEvent } from './shellEvents';
import { addTapFeedback } from './tapFeedback';

/** Callbacks into the features, which this layer can't import. */
export interface Features {
  /** Called two frames after the login scene has opened: fills pools and registers permanent handlers. */
  loginShown(): void;
  /** Shows a tap effect at the pointer. */
  showTap(): void;
}

/** Matches the backdrop of most screens, so that late pictures fade in over a similar colour. */
const BACKGROUND = '#36787f';

/** Maximum time to wait for the version from Android's shell. */
const VERSION_TIMEOUT = 10_000;

const firstTables = ['client_com_data', 'pet_type', 'task_main', 'friend_gift', 'module', 'new_guide', 'block_words'];

/** Low priority, because most browsers play no music before the first tap. */
const music = (): Resource => ({
  url: `res/outside/sound/bg/ui_dl${GameConfig.MUSIC_NAME_TYPE}`,
  kind: 'sound',
  priority: 2,
});

const firstLoad = (): readonly Resource[] => [
  ...['comp', 'common', 'ani/click', 'login'].map((name): Resource => ({ url: `res/atlas/${name}.atlas` })),
  ...['img_dlxx', 'img_fontbg', 'logo'].map((name): Resource => ({ url: `unpack/login/${name}.png` })),
  { url: 'res/config/language.txt' },
  ...firstTables.map((name): Resource => ({ url: `res/config/${name}.xml`, kind: 'text' })),
  { url: 'res/outside/spine/login/denglujiemian.sk', kind: 'buffer' },
  { url: 'unpack.json' },
];

/**
 * Starts the client, up to the login scene. Missing files and a silent shell don't block the start. Without a connection it
 * waits, because files lost now would be missing until the page is reloaded.
 */
export class Game {
  private waitsForShell = false;

  constructor(private readonly features: Features) {}

  async start(): Promise<void> {
    setFileAttempts(Infinity);
    const ready = Promise.all([loader.provideVersions('version.json'), loadSettings()]);
    await stage.start({ background: BACKGROUND });
    this.recordPlatform();
    const native = shell();
    if (native) {
      native.keepAwake(true);
      native.errorAlerts(false);
      AndroidJSCallUtil.registerMethod((event) => handleShellEvent(event, this.onVersion));
    }
    await ready;
    this.beginLoad();
  }

  private recordPlatform(): void {
    if (system === 'android') {
      GameConfig.SYS_PLATFORM_TYPE = SysTemPlatformType.Android;
      showLogo(uncover);
    } else if (system === 'ios') GameConfig.SYS_PLATFORM_TYPE = SysTemPlatformType.IOS;
  }

  /** On Android, the game starts when the shell has reported its version. Other platforms don't wait. */
  private beginLoad(): void {
    CollectionDataManager.ins.deviceActiveSend();
    this.waitsForShell = AndroidJSCallUtil.os === 'android';
    if (this.waitsForShell) timers.once(VERSION_TIMEOUT, this, this.onVersionTimeout);
    else this.gameMain();
    AndroidJSCallUtil.checkApkGameVersion();
  }

  /** Only the first report counts, and only before the game has started. */
  private readonly onVersion = (version: string | undefined): void => {
    if (!this.waitsForShell) return;
    this.waitsForShell = false;
    apkZipUpdate(version !== GameConfig.VERSION, this.gameMain);
  };

  private onVersionTimeout(): void {
    if (this.waitsForShell) consoleLog('start', 'the shell does not tell its version', true);
    this.onVersion(GameConfig.VERSION);
  }

  private readonly gameMain = async (): Promise<void> => {
    const font = loadTextFont();
    await new Promise<void>((done) =>
      loader.load(firstLoad(), { progress: (share) => shell()?.loading(share * 100), done }),
    );
    await font;
    this.onLoaded();
  };

  private onLoaded(): void {
    setFileAttempts();
    LayerManager.ins.init();
    LG.parse(loader.cached<string>('res/config/language.txt'));
    loader.drop('res/config/language.txt');
    onWindowFocus(() => SoundsManager.ins.playCurMusic());
    onWindowBlur(() => SoundsManager.ins.pause());
    SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
    stage.afterRender(uncover);
    void loadDisplayFonts();
    loader.load(music());
    timers.onceFrames(2, this, this.initAfterLogin);
  }

  private initAfterLogin(): void {
    DebugViewUtil.init();
    ConfigManager.ins.parseGameConfigs();
    TipsManager.fillPool();
    ClientComData.parseConfig();
    this.features.loginShown();
    addTapFeedback(this.features.showTap);
  }
}
