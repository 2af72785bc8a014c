import { type Area, isInArea, isInShape, type Point } from './geometry';
import type { Sprite } from './sprite';

/**
 * Returns the topmost node at a point, among `node` and its descendants. The point is in the coordinates of `node`'s
 * parent.
 */
export function hit(node: Sprite, inParent: Point): Sprite | undefined {
  const point = toLocal(node, inParent);
  if (!point || node.mouseEnabled === false) return undefined;
  if (node.hitTestPrior && !inRectangle(node, point)) return undefined;
  for (let i = node.childCount - 1; i >= 0; i--) {
    const child = node.childAt(i);
    const found = child && hit(child, point);
    if (found) return found;
  }
  return catches(node) && containsPoint(node, point) ? node : undefined;
}

/** Converts a point from the parent's coordinates. Undefined if the node doesn't show or is clipped there. */
export function toLocal(node: Sprite, inParent: Point): Point | undefined {
  const { container, scrollRect, hitArea } = node;
  if (!node.visible || node.scaleX === 0 || node.scaleY === 0) return undefined;
  container.updateLocalTransform();
  const point = container.localTransform.applyInverse(inParent);
  if (scrollRect && !isInArea(scrollRect, point)) return undefined;
  return hitArea?.unhit && isInShape(hitArea.unhit, point) ? undefined : point;
}

/** A node catches taps by itself, or as the background of a descendant that does. */
export function catches(node: Sprite): boolean {
  if (node.mouseThrough) return false;
  return (
    node.mouseEnabled ||
    node.catches ||
    node.hasPointerListener ||
    !!node.hitArea?.hit ||
    (hasSize(node) && hasCatchingDescendant(node))
  );
}

/** Includes hidden and disabled descendants. */
export function hasCatchingDescendant(node: Sprite): boolean {
  return node.children.some(
    (child) => child.mouseEnabled !== false && (catches(child) || hasCatchingDescendant(child)),
  );
}

export const hasSize = (node: Sprite): boolean =>
  node.naturalSize() !== undefined || (node.ownWidth !== undefined && node.ownHeight !== undefined);

/** The bounding rectangle on the stage of a node, or of its rectangular hit area. */
export function stageAreaOf(node: Sprite): Area {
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

/** Whether the point is in the node's hit area. A node without a size covers the area of its visible children. */
function containsPoint(node: Sprite, point: Point): boolean {
  if (node.hitArea?.hit) return isInShape(node.hitArea.hit, point);
  if (hasSize(node)) return inRectangle(node, point);
  return node.children.some((child) => {
    const inside = toLocal(child, point);
    return inside !== undefined && containsPoint(child, inside);
  });
}

/** The rectangle doesn't move when the content scrolls. */
const inRectangle = ({ scrollRect, width, height }: Sprite, point: Point): boolean =>
  isInArea({ x: scrollRect?.x ?? 0, y: scrollRect?.y ?? 0, width, height }, point);
