import { AndroidJSCallUtil, consoleLog, GameConfig, LG, SoundsManager, SysTemPlatformType } from '../core';
import { loader, onWindowBlur, onWindowFocus, type Resource, shell, stage, system, timers } from '../engine';
import { loadSettings } from '../net';
import { CollectionDataManager } from '../state';
import { ClientComData, ConfigManager } from '../tables';
import { DebugViewUtil, LayerManager, SceneMananger, TipsManager } from '../ui';
import { showLogo } from '../ui/logo';
import { hearShell } from './shellNews';
import { feelTaps } from './tapFeedback';

/** What the start hands over to the features, which this floor does not know. */
export interface Features {
  /** Runs two frames after the login scene stands: pools, grids, handlers that are always on. */
  later(): void;
  showTap(x: number, y: number): void;
}

const firstTables = ['client_com_data', 'pet_type', 'task_main', 'friend_gift', 'module', 'new_guide', 'block_words'];

const firstLoad = (): readonly Resource[] => [
  { url: `res/outside/sound/bg/ui_dl${GameConfig.MUSIC_NAME_TYPE}`, kind: 'sound' },
  ...['comp', 'common', 'ani/click', 'login'].map((name): Resource => ({ url: `res/atlas/${name}.atlas` })),
  ...['img_dlxx', 'img_fontbg', 'logo'].map((name): Resource => ({ url: `unpack/login/${name}.png` })),
  { url: 'res/config/language.txt' },
  ...firstTables.map((name): Resource => ({ url: `res/config/${name}.xml`, kind: 'text' })),
  { url: 'res/outside/spine/login/denglujiemian.sk', kind: 'buffer' },
  { url: 'unpack.json' },
];

/** The start of the client, from the empty page to the login scene. */
export class Game {
  private isRunning = false;

  constructor(private readonly features: Features) {}

  async start(): Promise<void> {
    await stage.start();
    this.recordPlatform();
    const native = shell();
    if (native) {
      native.keepAwake(true);
      native.errorAlerts(false);
      AndroidJSCallUtil.registerMethod((news) => hearShell(news, this.gameMain));
    }
    await loadSettings();
    loader.useVersions('version.json', () => this.beginLoad());
  }

  private recordPlatform(): void {
    if (system === 'android') {
      GameConfig.SYS_PLATFORM_TYPE = SysTemPlatformType.Android;
      showLogo();
    } else if (system === 'ios') GameConfig.SYS_PLATFORM_TYPE = SysTemPlatformType.IOS;
  }

  /** On Android the shell's version answer starts the game; everywhere else nothing holds it. */
  private beginLoad(): void {
    CollectionDataManager.ins.deviceActiveSend();
    const waitsForShell = AndroidJSCallUtil.bridge && system === 'android';
    if (!waitsForShell) this.gameMain();
    AndroidJSCallUtil.checkApkGameVersion();
  }

  /** Starts the game once, however often the shell reports its version. */
  private readonly gameMain = (): void => {
    if (this.isRunning) return;
    this.isRunning = true;
    loader.load(firstLoad(), {
      progress: (share) => shell()?.loading(share * 100),
      done: () => this.onLoaded(),
    });
  };

  private onLoaded(): void {
    LayerManager.ins.init();
    LG.parse(loader.cached<string>('res/config/language.txt'));
    loader.drop('res/config/language.txt');
    SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
    timers.onceFrames(2, this, this.laterDataInit);
  }

  private laterDataInit(): void {
    DebugViewUtil.init();
    ConfigManager.ins.parseGameConfigs();
    TipsManager.fillPool();
    ClientComData.parseConfig();
    this.features.later();
    feelTaps(this.features.showTap);
    onWindowFocus(() => SoundsManager.ins.playCurMusic());
    onWindowBlur(() => SoundsManager.ins.pause());
    consoleLog('start', 'ready');
  }
}
