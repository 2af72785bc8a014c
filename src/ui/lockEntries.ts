import { Button, type Sprite, Tab } from '../engine';
import { ConfigManager, type ModuleConfig } from '../tables';
import { loopLookChild } from './lookChild';

/** All labels of a tab, kept because a lock only shows the first few. */
const fullLabels = new WeakMap<Tab, readonly string[]>();

/** Greys the entries of a module's locked parts; locked tabs go from the end of their row. */
export function lockEntries(view: Sprite, module: ModuleConfig): void {
  const locked = new Map<Tab, number>();
  for (const id of module.subSid.split(',')) {
    const part = ConfigManager.ins.getModuleConfig(id);
    if (!part || part.isOpen()) continue;
    const entry = loopLookChild(view, part.enterBtnName);
    if (!entry) continue;
    if (entry instanceof Tab) locked.set(entry, (locked.get(entry) ?? 0) + 1);
    else entry.gray = true;
    entry.data = part.sid;
    if (entry instanceof Button) entry.label = '';
  }
  for (const [tab, count] of locked) {
    const labels = fullLabels.get(tab) ?? tab.labels.split(',');
    fullLabels.set(tab, labels);
    tab.labels = labels.slice(0, labels.length - count).join(',');
  }
}
