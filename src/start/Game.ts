import { AndroidJSCallUtil, consoleLog, GameConfig, LG, SoundsManager, SysTemPlatformType } from '../core';
import { loader, onWindowBlur, onWindowFocus, type Resource, shell, stage, system, timers } from '../engine';
import { loadSettings } from '../net';
import { CollectionDataManager } from '../state';
import { ClientComData, ConfigManager } from '../tables';
import { DebugViewUtil, LayerManager, SceneMananger, TipsManager } from '../ui';
import { showLogo } from '../ui/logo';
import { apkZipUpdate } from './archiveUpdate';
import { uncover } from './cover';
import { loadFaces, loadTextFont } from './fonts';
import { hearShell } from './shellNews';
import { feelTaps } from './tapFeedback';

/** What the start hands over to the features, which this floor does not know. */
export interface Features {
  /** Runs two frames after the login scene stands: pools, and handlers that are always on. */
  later(): void;
  /** Shows where the pointer tapped. */
  showTap(): void;
}

/** The wall behind most screens has this colour: a picture of a place that comes late fades in over it. */
const BACKGROUND = '#36787f';

/** How long Android's shell may think about its version before the game starts without it. */
const SHELL_PATIENCE = 10_000;

const firstTables = ['client_com_data', 'pet_type', 'task_main', 'friend_gift', 'module', 'new_guide', 'block_words'];

/** Nobody waits for the music: most browsers play none before the first tap. */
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

/** The start of the client, from the empty page to the login scene. No step waits for ever, whatever is missing. */
export class Game {
  private waitsForShell = false;

  constructor(private readonly features: Features) {}

  async start(): Promise<void> {
    const ready = Promise.all([loader.useVersions('version.json'), loadSettings()]);
    await stage.start({ background: BACKGROUND });
    this.recordPlatform();
    const native = shell();
    if (native) {
      native.keepAwake(true);
      native.errorAlerts(false);
      AndroidJSCallUtil.registerMethod((news) => hearShell(news, this.versionTold));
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

  /** On Android the shell's version answer starts the game; everywhere else nothing holds it. */
  private beginLoad(): void {
    CollectionDataManager.ins.deviceActiveSend();
    this.waitsForShell = AndroidJSCallUtil.os === 'android';
    if (this.waitsForShell) timers.once(SHELL_PATIENCE, this, this.shellIsSilent);
    else this.gameMain();
    AndroidJSCallUtil.checkApkGameVersion();
  }

  /** Only the first answer counts, and none that comes when the game runs already. */
  private readonly versionTold = (version: string | undefined): void => {
    if (!this.waitsForShell) return;
    this.waitsForShell = false;
    apkZipUpdate(version !== GameConfig.VERSION, this.gameMain);
  };

  private shellIsSilent(): void {
    if (this.waitsForShell) consoleLog('start', 'the shell does not tell its version', true);
    this.versionTold(GameConfig.VERSION);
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
    LayerManager.ins.init();
    LG.parse(loader.cached<string>('res/config/language.txt'));
    loader.drop('res/config/language.txt');
    SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
    stage.afterRender(uncover);
    void loadFaces();
    loader.load(music());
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
  }
}
