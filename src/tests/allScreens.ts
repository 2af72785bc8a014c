import { ConfigManager } from '../tables';
import { type Disposable, ModuleManager } from '../ui';

export type Open = () => Disposable | undefined;

/** Screens that can't be opened by name, or need data. Each feature opens its own in a `testScreens.ts`. */
const opened = import.meta.glob<Record<string, Open>>('../**/testScreens.ts', { eager: true, import: 'default' });

/** All screens by name, with a function that opens them. Registered screens are included automatically. */
export function allScreens(): [name: string, open: Open][] {
  const modules = ModuleManager.ins;
  const ids = new Map(ConfigManager.ins.moduleConfigDic.values.map(({ moduleName, sid }) => [moduleName, sid]));
  const registered = modules.names.map((name): [string, Open] => {
    const id = ids.get(name);
    return [name, () => (id ? modules.showModuleMediator(id) : modules.showScreen(name))];
  });
  return Object.entries({ ...Object.fromEntries(registered), ...Object.assign({}, ...Object.values(opened)) });
}
