import type { Sprite } from '../sprite';
import { Label } from '../text/label';
import { Clip } from './clip';
import { FontClip } from './fontclip';
import { ProgressBar } from './progress';
import { Skinned } from './skinned';

/** The property that a plain value sets, by control type. */
function propertyOf(node: Sprite): string | undefined {
  if (node instanceof Label) return 'text';
  if (node instanceof Clip) return 'index';
  if (node instanceof Skinned) return 'skin';
  if (node instanceof FontClip || node instanceof ProgressBar) return 'value';
  return undefined;
}

/** Sets children by the names of the entry's fields. An object sets several properties of its child. */
export function fillByName(cell: Sprite, entry: unknown): void {
  if (typeof entry !== 'object' || entry === null) return;
  for (const [name, value] of Object.entries(entry)) {
    const child = cell.childNamed(name);
    if (!child) continue;
    const property = propertyOf(child);
    if (typeof value === 'object' && value !== null) Object.assign(child, value);
    else if (property) Object.assign(child, { [property]: value });
  }
}
