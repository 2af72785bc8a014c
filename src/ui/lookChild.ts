import type { Sprite } from '../engine';

/**
 * Finds the control that a layout in the tree holds in a field of that name: depth first, lowest children first. Nodes
 * without children are skipped.
 */
export function loopLookChild(container: Sprite, name: string): Sprite | undefined {
  if (container.childCount === 0) return undefined;
  const field = (container as unknown as Record<string, unknown>)[name];
  if (field instanceof Object && 'addChild' in field) return field as Sprite;
  for (const child of container.children) {
    const found = loopLookChild(child, name);
    if (found) return found;
  }
  return undefined;
}
