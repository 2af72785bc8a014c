import { Button, type Sprite, Tab } from '../engine';
import { ConfigManager, type ModuleConfig } from '../tables';
import { loopLookChild } from './lookChild';

/** All labels of a tab control, because locked ones are removed from it. */
const fullLabels = new WeakMap<Tab, readonly string[]>();

/**
 * Greys out the entries of a module's locked parts. Locked tabs are removed from the end of their row and restored once
 * they are unlocked.
 */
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

/** Stores the module id on the entry, for its tap handler. */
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
