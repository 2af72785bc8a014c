/** The extent of a node along one axis. */
interface Extent {
  readonly length: number;
  readonly pivot: number;
  readonly scale: number;
}

/** The distance from the pivot to the right or bottom edge. */
export function farEdge({ length, pivot, scale }: Extent): number {
  return Math.max((length - pivot) * scale, -pivot * scale);
}

/** Position a node relative to its parent's size, and its pivot relative to its own size. */
export class Constraints {
  anchorX: number | undefined;
  anchorY: number | undefined;
  centerX: number | undefined;
  centerY: number | undefined;
  top: number | undefined;
  bottom: number | undefined;
  right: number | undefined;

  /** Whether x depends on the parent's width. */
  get constrainsX(): boolean {
    return (this.centerX ?? this.right) !== undefined;
  }

  /** Whether y depends on the parent's height. */
  get constrainsY(): boolean {
    return (this.centerY ?? this.top ?? this.bottom) !== undefined;
  }

  xIn(parentWidth: number, node: Extent): number {
    if (this.centerX !== undefined) return parentWidth / 2 + this.centerX - (node.length / 2 - node.pivot) * node.scale;
    return parentWidth - (this.right ?? 0) - farEdge(node);
  }

  yIn(parentHeight: number, node: Extent): number {
    if (this.centerY !== undefined)
      return parentHeight / 2 + this.centerY - (node.length / 2 - node.pivot) * node.scale;
    if (this.top !== undefined) return this.top + farEdge({ ...node, scale: -node.scale });
    return parentHeight - (this.bottom ?? 0) - farEdge(node);
  }
}
