/** What it takes to place a node along one axis. */
interface Extent {
  readonly length: number;
  readonly pivot: number;
  readonly scale: number;
}

/** From the pivot to the edge in the direction of growing coordinates. */
export function far({ length, pivot, scale }: Extent): number {
  return Math.max((length - pivot) * scale, -pivot * scale);
}

/** What ties a node's pivot to its own size, and its place to that of its parent. */
export class Ties {
  anchorX: number | undefined;
  anchorY: number | undefined;
  centerX: number | undefined;
  centerY: number | undefined;
  top: number | undefined;
  bottom: number | undefined;
  right: number | undefined;

  /** Whether the place across hangs on the parent's width. */
  get across(): boolean {
    return (this.centerX ?? this.right) !== undefined;
  }

  /** Whether the place down hangs on the parent's height. */
  get down(): boolean {
    return (this.centerY ?? this.top ?? this.bottom) !== undefined;
  }

  placeAcross(room: number, node: Extent): number {
    if (this.centerX !== undefined) return room / 2 + this.centerX - (node.length / 2 - node.pivot) * node.scale;
    return room - (this.right ?? 0) - far(node);
  }

  placeDown(room: number, node: Extent): number {
    if (this.centerY !== undefined) return room / 2 + this.centerY - (node.length / 2 - node.pivot) * node.scale;
    if (this.top !== undefined) return this.top + far({ ...node, scale: -node.scale });
    return room - (this.bottom ?? 0) - far(node);
  }
}
