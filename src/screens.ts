import { type Disposable, ModuleManager, type ModuleScreen, UIManager } from './ui';

const features = import.meta.glob<Record<string, ModuleScreen>>('./*/*/screens.ts', { eager: true, import: 'default' });

/** What features let others open by name: the default exports of their `screens.ts`. */
export const screens: Record<string, ModuleScreen> = Object.assign({}, ...Object.values(features));

export function registerScreens(): void {
  for (const [name, screen] of Object.entries(screens)) ModuleManager.ins.register(name, screen);
}

/** While the game is developed, an edited screen takes the place of the old one, on the stage too. */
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
