import { type Area, isInArea, type Point } from './geometry';
import { catches, hasCatchingDescendant, stageAreaOf } from './hit';
import type { Sprite } from './sprite';
import { frames } from './time';

/**
 * A second tap within this time (ms) after something new was rendered, and within this distance (px) of the first tap, is
 * part of a double tap.
 */
const DOUBLE_TAP = { time: 300, distance: 60 };

/** The former position of a removed node that took taps. */
interface Gap {
  readonly area: Area;
  readonly parent: Sprite | undefined;
  readonly index: number;
}

interface Change {
  /** Set if the node was removed or hidden. */
  readonly gap?: Gap;
  isRendered: boolean;
  /** Engine time at which the change became visible to the player. */
  visibleSince?: number;
}

interface Tap extends Point {
  readonly target: Sprite | undefined;
  readonly time: number;
}

const changes = new Map<Sprite, Change>();
let lastTap: Tap | undefined;

/**
 * Tracks differences between the scene and the last rendered frame, which stays on the screen while textures of a new view
 * are prepared. Taps on changes that the player cannot have seen are ignored.
 */
export const sceneChanges = {
  /** A node was added to the stage, moved above others, or shows other content. */
  changed(node: Sprite): void {
    changes.set(node, { isRendered: false });
  },

  /** A node is about to be removed from the stage or hidden. */
  removed(node: Sprite): void {
    const known = changes.get(node);
    changes.delete(node);
    if (known && !known.isRendered && !known.gap) return;
    if (node.mouseEnabled === false || !isVisible(node) || !(catches(node) || hasCatchingDescendant(node))) return;
    const { parent } = node;
    const gap = { area: stageAreaOf(node), parent, index: parent?.childIndex(node) ?? 0 };
    changes.set(node, { gap, isRendered: false });
  },

  /** A node is about to become visible. If it was hidden since the last rendered frame, nothing has changed. */
  shown(node: Sprite): void {
    const known = changes.get(node);
    if (known?.gap && !known.isRendered) changes.delete(node);
    else sceneChanges.changed(node);
  },

  /** Call it at the start of a frame, when the previous one is on the screen. */
  beginFrame(): void {
    for (const [node, change] of changes) {
      if (!change.isRendered) continue;
      change.visibleSince ??= frames.time;
      if (frames.time - change.visibleSince >= DOUBLE_TAP.time) changes.delete(node);
    }
  },

  /** Call it after the scene was rendered. */
  rendered(): void {
    for (const change of changes.values()) change.isRendered = true;
  },

  /** Treats the whole scene as seen, for fast-forward and tests. */
  clear(): void {
    changes.clear();
  },

  /** Whether the player can see a node that is on the stage. */
  wasRendered(node: Sprite): boolean {
    return isVisible(node) && (changes.get(node)?.isRendered ?? true);
  },

  /** Whether the last rendered frame shows the target of an event path at this point. */
  isOnScreen(path: readonly Sprite[], point: Point): boolean {
    return !isAffected(path, point, ({ isRendered }) => !isRendered);
  },

  /** Whether a tap is the second half of a double tap and would hit something that the first half has opened. */
  isSecondTap(path: readonly Sprite[], point: Point): boolean {
    const last = lastTap;
    if (!last || Math.hypot(point.x - last.x, point.y - last.y) >= DOUBLE_TAP.distance) return false;
    return isAffected(path, point, ({ visibleSince = Number.POSITIVE_INFINITY }) => visibleSince > last.time);
  },

  /** Stores an accepted tap for `isSecondTap`. */
  tapped(target: Sprite | undefined, { x, y }: Point): void {
    lastTap = { target, x, y, time: frames.time };
  },
};

function isAffected(path: readonly Sprite[], point: Point, counts: (change: Change) => boolean): boolean {
  for (const [node, change] of changes) {
    if (!counts(change)) continue;
    const { gap } = change;
    if (gap ? path[0] !== lastTap?.target && wasCovered(gap, path, point) : path.includes(node)) return true;
  }
  return false;
}

frames.add('skipped', sceneChanges.clear);

const isVisible = (node: Sprite): boolean => node.visible && (!node.parent || isVisible(node.parent));

/** Whether the removed node was above the target at this point. */
function wasCovered({ area, parent, index }: Gap, path: readonly Sprite[], point: Point): boolean {
  if (!isInArea(area, point)) return false;
  let childIndex = index;
  for (let node = parent; node; node = node.parent) {
    const at = path.indexOf(node);
    const branch = path[at - 1];
    if (at >= 0) return !branch || childIndex > node.childIndex(branch);
    childIndex = node.parent?.childIndex(node) ?? 0;
  }
  return true;
}
