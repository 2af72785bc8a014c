/*
 * Wires the program together and then starts the game. The hooks for notices, tables and state are
 * handed over first, the two scenes are registered next, and the game starts last, so its first
 * steps find these in place. The code behind the login comes in through loadFeatures, which both
 * the preload scene and beginPreload receive, so the two share one load.
 */
import { keepStateCurrent } from './alwaysOn';
import { providePlaceholders, repeated } from './engine';
import { CGSpineAnimation, LoginScene } from './login';
import { provideNotices } from './net';
import { loadDisplayFonts } from './start/fonts';
import { Game } from './start/Game';
import { PreLoadScene } from './start/PreLoadScene';
import { beginPreload } from './start/preload';
import { decorateSurroundings } from './start/surround';
import { CollectionDataManager, provideStateHooks } from './state';
import { provideTableHooks } from './tables';
import { ConfirmationDialog, GetHeroView, ModuleManager, SceneMananger, TipsManager } from './ui';
import { AnimationManager, Skill } from './ui/roles';

const RED = '#ff0000';

provideNotices({
  failure: (text) => TipsManager.ins.showCenterFloatMsg(text, 24, RED),
  connectionLost: (text, answered) => ConfirmationDialog.ins.show(text, answered, answered),
  // Without isPastLogin nothing is entered, so a login that is still going on is not started anew.
  leaveGame: () => SceneMananger.ins.isPastLogin && SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE),
  closed: () => CollectionDataManager.ins.sendPageData(),
});
provideTableHooks({
  currentModule: () => ModuleManager.ins.curModuleId,
  showReason: (reason) => TipsManager.ins.showCenterFloatMsg(reason, 30, RED),
});
// Placeholder for icons that are missing or still loading.
providePlaceholders((path) => (path.startsWith('res/outside/icons/') ? 'common/shade.png' : undefined));
provideStateHooks({
  showNewDragon: (hero) => GetHeroView.ins.show(hero),
  saidInChat: (channel, text) => CollectionDataManager.ins.chatEventSend(channel, text),
});

/** All code behind the login is a separate chunk, loaded once, together with the fonts for titles and digits. */
let features: Promise<void> | undefined;
function loadFeatures(): Promise<void> {
  // The promise is stored before anything has arrived, so calls made during a load get the same
  // one. registerScreens waits for both the chunk and the fonts.
  features ??= Promise.all([repeated(() => import('./screens')), loadDisplayFonts()]).then(([{ registerScreens }]) =>
    registerScreens(),
  );
  // A failed load clears the field, so that the next call tries again. The caller still sees the
  // failure, because catch makes a second promise and leaves the returned one rejected.
  features.catch(() => {
    features = undefined;
  });
  return features;
}

// Both scenes are registered as functions that build them, so registering constructs nothing yet.
SceneMananger.ins.register(SceneMananger.LOGIN_SCENE, () => new LoginScene());
SceneMananger.ins.register(
  SceneMananger.PRE_LOAD_SCENE,
  () => new PreLoadScene(loadFeatures, (done) => new CGSpineAnimation(done).show()),
);

new Game({
  loginShown() {
    keepStateCurrent();
    Skill.fillPool();
    decorateSurroundings();
    beginPreload(loadFeatures);
  },
  showTap: () => AnimationManager.ins.addMouseClickEffect(),
}).start();
