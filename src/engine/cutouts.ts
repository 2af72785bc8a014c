import type { Container } from 'pixi.js';
import type { Visual } from './visual';

/** Nodes on the stage that cut out of an ancestor's picture. */
const cutters = new Set<Visual>();
/** The ancestors that are drawn into pictures of their own for it. */
let grounds = new Set<Container>();

export const cutouts = {
  /** Keeps in mind what cuts, as long as it is on the stage. */
  watch(node: Visual): void {
    if (node.blendMode && node.isStaged) cutters.add(node);
    else cutters.delete(node);
  },

  /** Before each picture: a cut acts on the nearest ancestor that is cached, and on nothing where there is none. */
  prepare(): void {
    if (cutters.size === 0 && grounds.size === 0) return;
    const before = grounds;
    grounds = new Set();
    for (const node of cutters) {
      const ground = groundOf(node);
      node.container.renderable = ground !== undefined;
      if (ground) grounds.add(ground);
    }
    for (const ground of before) if (!grounds.has(ground) && !ground.destroyed) ground.cacheAsTexture(false);
    for (const ground of grounds) {
      if (!ground.isCachedAsTexture) ground.cacheAsTexture(true);
      ground.updateCacheTexture();
    }
  },
};

function groundOf(node: Visual): Container | undefined {
  let above = node.parent;
  while (above && above.cacheAs !== 'bitmap') above = above.parent;
  return above?.container;
}
