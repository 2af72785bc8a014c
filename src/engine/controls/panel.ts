import type { Sprite } from '../sprite';
import type { Axis } from './drags';
import { ScrollPane } from './scrollpane';

/** Clips its content. It scrolls only if a scroll bar skin is set, also "". */
export class Panel extends ScrollPane {
  protected override contentLength(axis: Axis): number {
    const shown = this.children.filter((child) => child.visible);
    return Math.max(0, ...shown.map((child) => farEdge(child, axis)));
  }
}

function farEdge(node: Sprite, axis: Axis): number {
  const { x, y, width, height, pivotX, pivotY, scaleX, scaleY } = node;
  if (axis === 'x') return x + Math.max(-pivotX * scaleX, (width - pivotX) * scaleX);
  return y + Math.max(-pivotY * scaleY, (height - pivotY) * scaleY);
}
