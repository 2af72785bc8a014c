import { Button, type Sprite, Tab } from '../engine';
import { ConfigManager, type ModuleConfig } from '../tables';
import { loopLookChild } from './lookChild';

/** All labels of a tab, kept because a lock only shows the first few. */
const fullLabels = new WeakMap<Tab, readonly string[]>();

/** Greys the entries of a module's locked parts; locked tabs go from the end of their row, and come back. */
export function lockEntries(view: Sprite, module: ModuleConfig): void {
  const locked = new Map<Tab, number>();
  for (const id of module.subSid.split(',')) {
    const part = ConfigManager.ins.getModuleConfig(id);
    const entry = part && loopLookChild(view, part.enterBtnName);
    if (!entry) continue;
    const isLocked = !part.isOpen();
    if (entry instanceof Tab) locked.set(entry, (locked.get(entry) ?? 0) + Number(isLocked));
    if (isLocked) lock(entry, part.sid);
  }
  for (const [tab, count] of locked) showTabs(tab, count);
}

/** The entry names its module to whoever taps it. */
function lock(entry: Sprite, module: number): void {
  if (!(entry instanceof Tab)) entry.gray = true;
  entry.data = module;
  if (entry instanceof Button) entry.label = '';
}

function showTabs(tab: Tab, locked: number): void {
  if (locked === 0 && !fullLabels.has(tab)) return;
  const labels = fullLabels.get(tab) ?? tab.labels.split(',');
  fullLabels.set(tab, labels);
  tab.labels = labels.slice(0, labels.length - locked).join(',');
}
