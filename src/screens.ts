import { type Answers, registerFeatures } from './alwaysOn';
import { type Disposable, ModuleManager, type ModuleScreen, UIManager } from './ui';

/** Exports of a feature's `screens.ts`. Here, `alwaysOn` is for answers that open screens. */
interface Screens extends Answers {
  /** Screens that other features open by name. */
  default?: Record<string, ModuleScreen>;
  /** Called once before the game is entered, to register views on screens of other features. */
  join?(): void;
}

const features = Object.values(import.meta.glob<Screens>('./*/**/screens.ts', { eager: true }));

export const screens: Record<string, ModuleScreen> = Object.assign({}, ...features.map((feature) => feature.default));

/** Registers everything that is needed after the login. */
export function registerScreens(): void {
  for (const [name, screen] of Object.entries(screens)) ModuleManager.ins.register(name, screen);
  registerFeatures(features);
  for (const feature of features) feature.join?.();
}

/** Hot reload during development: an edited screen replaces the old one, also if it is open. */
import.meta.hot?.accept((edited) => {
  for (const [name, screen] of Object.entries<ModuleScreen>(edited?.screens ?? {})) {
    const old = screens[name];
    if (screen === old) continue;
    ModuleManager.ins.register(name, screen);
    const open = old && [...UIManager.ins.UIObjs].find((one) => one instanceof old);
    if (open) openAgain(name, open);
  }
});

function openAgain(name: string, open: Disposable): void {
  const modules = ModuleManager.ins;
  if (open === modules.curMediator) {
    modules.closeCurrent();
    modules.showModuleMediator(modules.curModuleId);
  } else {
    open.dispose();
    modules.showScreen(name);
  }
}
