import { areaOf, carries, catches } from './hit';
import type { Area, Point } from './placed';
import type { Sprite } from './sprite';
import { frames } from './time';

/** A second tap so soon after the first picture of something new, and so near to the first tap, was not meant for it. */
const DOUBLE_TAP = { time: 300, distance: 60 };

/** Where a node was that took taps. */
interface Gap {
  readonly area: Area;
  readonly parent: Sprite | undefined;
  readonly index: number;
}

/** Something that appeared, or disappeared and left a gap. */
interface Change {
  readonly gap?: Gap;
  isDrawn: boolean;
  /** Engine time at which its first picture was on the screen. */
  seen?: number;
}

interface Tap extends Point {
  readonly target: Sprite | undefined;
  readonly time: number;
}

const changes = new Map<Sprite, Change>();
let lastTap: Tap | undefined;

/**
 * Compares the scene with what the player sees of it: the last picture stays on the screen while those of a new view are
 * prepared.
 */
export const sight = {
  /** The node came onto the stage or on top of others, or shows something else. */
  appears(node: Sprite): void {
    changes.set(node, { isDrawn: false });
  },

  /** The node is about to leave the stage, or to be hidden. */
  disappears(node: Sprite): void {
    const known = changes.get(node);
    changes.delete(node);
    if (known && !known.isDrawn && !known.gap) return;
    if (node.mouseEnabled === false || !isShown(node) || !(catches(node) || carries(node))) return;
    const { parent } = node;
    changes.set(node, { gap: { area: areaOf(node), parent, index: parent?.childIndex(node) ?? 0 }, isDrawn: false });
  },

  /** The node is about to be shown; hidden and shown again between two pictures, it has not changed. */
  returns(node: Sprite): void {
    const known = changes.get(node);
    if (known?.gap && !known.isDrawn) changes.delete(node);
    else sight.appears(node);
  },

  /** A frame begins: the picture of the last one is on the screen. */
  pass(): void {
    for (const [node, change] of changes) {
      if (!change.isDrawn) continue;
      change.seen ??= frames.time;
      if (frames.time - change.seen >= DOUBLE_TAP.time) changes.delete(node);
    }
  },

  /** The scene was drawn as it is now. */
  drawn(): void {
    for (const change of changes.values()) change.isDrawn = true;
  },

  /** Takes the scene as seen for long, where nobody watches: in hurried games and tests. */
  skip(): void {
    changes.clear();
  },

  /** Whether the last picture shows the target, the first of a path of nodes, at this point. */
  shows(path: readonly Sprite[], point: Point): boolean {
    return !isChanged(path, point, ({ isDrawn }) => !isDrawn);
  },

  /** Whether a tap is the second half of a double tap, on something that the first half has brought there. */
  isSecondTap(path: readonly Sprite[], point: Point): boolean {
    const last = lastTap;
    if (!last || Math.hypot(point.x - last.x, point.y - last.y) >= DOUBLE_TAP.distance) return false;
    return isChanged(path, point, ({ seen = Number.POSITIVE_INFINITY }) => seen > last.time);
  },

  /** A tap counted. */
  tapped(target: Sprite | undefined, { x, y }: Point): void {
    lastTap = { target, x, y, time: frames.time };
  },
};

function isChanged(path: readonly Sprite[], point: Point, counts: (change: Change) => boolean): boolean {
  for (const [node, change] of changes) {
    if (!counts(change)) continue;
    if (change.gap ? path[0] !== lastTap?.target && lay(change.gap, path, point) : path.includes(node)) return true;
  }
  return false;
}

frames.add('skipped', sight.skip);

const isShown = (node: Sprite): boolean => node.visible && (!node.parent || isShown(node.parent));

/** Whether what left the gap lay over the target at this point. */
function lay({ area, parent, index }: Gap, path: readonly Sprite[], { x, y }: Point): boolean {
  if (x < area.x || y < area.y || x >= area.x + area.width || y >= area.y + area.height) return false;
  let place = index;
  for (let node = parent; node; node = node.parent) {
    const at = path.indexOf(node);
    const branch = path[at - 1];
    if (at >= 0) return !branch || place > node.childIndex(branch);
    place = node.parent?.childIndex(node) ?? 0;
  }
  return true;
}
