import type { Area, Point } from './placed';
import type { Sprite } from './sprite';

export type HitShape =
  | { kind: 'rect'; area: Area }
  | { kind: 'circle'; x: number; y: number; radius: number }
  | { kind: 'polygon'; points: readonly Point[] };

/** Where a node answers; a point in `unhit` goes on to what lies below. */
export interface HitArea {
  hit?: HitShape | undefined;
  unhit?: HitShape | undefined;
}

/** The topmost node that takes a tap at this point of `parent`'s coordinates, looking through `node` and all below it. */
export function hit(node: Sprite, inParent: Point): Sprite | undefined {
  const point = enter(node, inParent);
  if (!point || node.mouseEnabled === false) return undefined;
  if (node.hitTestPrior && !inRectangle(node, point)) return undefined;
  for (let i = node.childCount - 1; i >= 0; i--) {
    const child = node.childAt(i);
    const found = child && hit(child, point);
    if (found) return found;
  }
  return catches(node) && covers(node, point) ? node : undefined;
}

/** The point in the node's own coordinates, or none where nothing of the node shows. */
export function enter(node: Sprite, inParent: Point): Point | undefined {
  const { container, scrollRect, hitArea } = node;
  if (!node.visible || node.scaleX === 0 || node.scaleY === 0) return undefined;
  container.updateLocalTransform();
  const point = container.localTransform.applyInverse(inParent);
  if (scrollRect && !inArea(scrollRect, point)) return undefined;
  return hitArea?.unhit && contains(hitArea.unhit, point) ? undefined : point;
}

/** A node catches by itself, or because it is the ground on which something stands that does. */
export function catches(node: Sprite): boolean {
  if (node.mouseThrough) return false;
  return (
    node.mouseEnabled || node.catches || node.hearsPointer || !!node.hitArea?.hit || (hasSize(node) && carries(node))
  );
}

/** Whether anything below catches, hidden and disabled controls included. */
export function carries(node: Sprite): boolean {
  return node.children.some((child) => child.mouseEnabled !== false && (catches(child) || carries(child)));
}

export const hasSize = (node: Sprite): boolean =>
  node.naturalSize() !== undefined || (node.ownWidth !== undefined && node.ownHeight !== undefined);

/** The rectangle on the stage around a node, or around the rectangle in which it is hit. */
export function areaOf(node: Sprite): Area {
  const shape = node.hitArea?.hit;
  const { x, y, width, height } =
    shape?.kind === 'rect' ? shape.area : { x: 0, y: 0, width: node.width, height: node.height };
  const corners = [x, x + width].flatMap((across) => [y, y + height].map((down) => node.toStage(across, down)));
  const left = Math.min(...corners.map((corner) => corner.x));
  const top = Math.min(...corners.map((corner) => corner.y));
  const right = Math.max(...corners.map((corner) => corner.x));
  const bottom = Math.max(...corners.map((corner) => corner.y));
  return { x: left, y: top, width: right - left, height: bottom - top };
}

/** Whether the point lies in the node's area; a node without a size is where its visible children are. */
function covers(node: Sprite, point: Point): boolean {
  if (node.hitArea?.hit) return contains(node.hitArea.hit, point);
  if (hasSize(node)) return inRectangle(node, point);
  return node.children.some((child) => {
    const inside = enter(child, point);
    return inside !== undefined && covers(child, inside);
  });
}

/** The rectangle stays where it is while the content moves behind it. */
const inRectangle = ({ scrollRect, width, height }: Sprite, point: Point): boolean =>
  inArea({ x: scrollRect?.x ?? 0, y: scrollRect?.y ?? 0, width, height }, point);

const inArea = (area: Area, { x, y }: Point): boolean =>
  x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height;

function contains(shape: HitShape, point: Point): boolean {
  if (shape.kind === 'rect') return inArea(shape.area, point);
  if (shape.kind === 'circle') return Math.hypot(point.x - shape.x, point.y - shape.y) <= shape.radius;
  return inPolygon(shape.points, point);
}

/** A ray to the right crosses the outline of a polygon an odd number of times from inside. */
function inPolygon(points: readonly Point[], { x, y }: Point): boolean {
  let inside = false;
  let from = points.at(-1);
  for (const to of points) {
    if (from && from.y > y !== to.y > y && x < from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x))
      inside = !inside;
    from = to;
  }
  return inside;
}

/** The corners of a shape's outline, a circle in 32 steps. */
export function outline(shape: HitShape): readonly Point[] {
  if (shape.kind === 'polygon') return shape.points;
  if (shape.kind === 'rect') {
    const { x, y, width, height } = shape.area;
    return [
      { x, y },
      { x: x + width, y },
      { x: x + width, y: y + height },
      { x, y: y + height },
    ];
  }
  return Array.from({ length: 32 }, (_, i) => {
    const angle = (i / 16) * Math.PI;
    return { x: shape.x + shape.radius * Math.cos(angle), y: shape.y + shape.radius * Math.sin(angle) };
  });
}
