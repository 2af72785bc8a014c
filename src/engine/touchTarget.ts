import type { Area, Point } from './geometry';
import { hasSize, hit, stageAreaOf, toLocal } from './hit';
import type { Sprite } from './sprite';

/** Minimum size of a touch area in design pixels: 44 points on a phone that is 390 points wide. */
const MIN_TOUCH_SIZE = 84.6;
/** Listening nodes with at least this width and height count as the background of a screen, not as controls. */
const BACKGROUND_SIZE = 300;

/** The search for the control nearest to a point that has hit only a background. */
interface Search {
  readonly background: Sprite | undefined;
  readonly point: Point;
  distance: number;
  nearest: Sprite | undefined;
}

/**
 * Finds the node that a touch is meant for: the node that it hits or, if that is only a background, the nearest small control
 * around it. So touch areas of small controls extend up to their neighbours.
 */
export function touchTarget(stage: Sprite, point: Point): Sprite | undefined {
  const target = hit(stage, point);
  if (target && takesClicks(target) && !isBackground(stageAreaOf(target))) return target;
  const search: Search = { background: target, point, distance: Number.POSITIVE_INFINITY, nearest: undefined };
  searchAbove(stage, point, search);
  return search.nearest ?? target;
}

/** Checks all nodes above the background, topmost first. Returns whether the background was reached. */
function searchAbove(node: Sprite, inParent: Point, search: Search): boolean {
  const point = node.mouseEnabled === false ? undefined : toLocal(node, inParent);
  if (!point) return false;
  for (let i = node.childCount - 1; i >= 0; i--) {
    const child = node.childAt(i);
    if (child && searchAbove(child, point, search)) return true;
  }
  if (node === search.background) return true;
  if (takesClicks(node) && hasSize(node)) compare(node, search);
  return false;
}

/** Stores a control if the point is in its extended touch area and no other control is nearer. */
function compare(control: Sprite, search: Search): void {
  const area = stageAreaOf(control);
  if (isBackground(area)) return;
  const dx = distanceTo(search.point.x, area.x, area.width);
  const dy = distanceTo(search.point.y, area.y, area.height);
  if (dx > (MIN_TOUCH_SIZE - area.width) / 2 && dx > 0) return;
  if (dy > (MIN_TOUCH_SIZE - area.height) / 2 && dy > 0) return;
  const distance = Math.hypot(dx, dy);
  if (distance < search.distance) Object.assign(search, { nearest: control, distance });
}

/** The distance from a position to a range, 0 inside it. */
const distanceTo = (position: number, start: number, length: number): number =>
  Math.max(0, start - position, position - start - length);

const isBackground = ({ width, height }: Area): boolean => width >= BACKGROUND_SIZE && height >= BACKGROUND_SIZE;

/** Buttons count without a listener, since their row may handle the click. Scrolling panels only take drags. */
const takesClicks = (node: Sprite): boolean => node.hasListener('click') || (node.catches && !node.scrollRect);
