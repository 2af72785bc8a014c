import { ConfigManager } from './tables';
import { type Disposable, ModuleManager } from './ui';

export type Open = () => Disposable | undefined;

/** Screens that are opened by their class, or not without data: each feature opens its own in a `testScreens.ts`. */
const opened = import.meta.glob<Record<string, Open>>('./**/testScreens.ts', { eager: true, import: 'default' });

/** Every screen by its name, with the way to open it. A feature's screen joins by being registered. */
export function allScreens(): [name: string, open: Open][] {
  const modules = ModuleManager.ins;
  const ids = new Map(ConfigManager.ins.moduleConfigDic.values.map(({ moduleName, sid }) => [moduleName, sid]));
  const registered = modules.names.map((name): [string, Open] => {
    const id = ids.get(name);
    return [name, () => (id ? modules.showModuleMediator(id) : modules.showScreen(name))];
  });
  return Object.entries({ ...Object.fromEntries(registered), ...Object.assign({}, ...Object.values(opened)) });
}
