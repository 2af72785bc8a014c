import type { Container } from 'pixi.js';
import type { Visual } from './visual';

/** Nodes on the stage with blend mode "destination-out". */
const cutoutNodes = new Set<Visual>();
/** Ancestors that are rendered to a texture, so that cutouts affect only them. */
let cachedAncestors = new Set<Container>();

export const cutouts = {
  /** Call it when the node's blend mode changes, or when it enters or leaves the stage. */
  update(node: Visual): void {
    if (node.blendMode && node.isStaged) cutoutNodes.add(node);
    else cutoutNodes.delete(node);
  },

  /** Call it before each frame. A cutout affects the nearest cached ancestor, or nothing if there is none. */
  prepare(): void {
    if (cutoutNodes.size === 0 && cachedAncestors.size === 0) return;
    const before = cachedAncestors;
    cachedAncestors = new Set();
    for (const node of cutoutNodes) {
      const ancestor = cachedAncestorOf(node);
      node.container.renderable = ancestor !== undefined;
      if (ancestor) cachedAncestors.add(ancestor);
    }
    for (const ancestor of before)
      if (!cachedAncestors.has(ancestor) && !ancestor.destroyed) ancestor.cacheAsTexture(false);
    for (const ancestor of cachedAncestors) {
      if (!ancestor.isCachedAsTexture) ancestor.cacheAsTexture(true);
      ancestor.updateCacheTexture();
    }
  },
};

function cachedAncestorOf(node: Visual): Container | undefined {
  let above = node.parent;
  while (above && above.cacheAs !== 'bitmap') above = above.parent;
  return above?.container;
}
