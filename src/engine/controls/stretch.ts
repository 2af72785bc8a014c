import type { Area, Size } from '../geometry';
import type { Quad } from '../quads';
import type { Texture } from '../textures';

/** A slice of an image along one axis: start and length in the image, then in the control. */
interface Span {
  from: number;
  length: number;
  position: number;
  size: number;
}

interface StretchOptions {
  /** The part of the image to show. Default: all of it. */
  part?: Area;
  /** Nine-slice borders "top,right,bottom,left", which aren't stretched. */
  sizeGrid?: string | undefined;
  /** The visible width. The rest is cut off. */
  shown?: number;
}

/** Returns the quads that show a texture at a given size. */
export function stretched(texture: Texture, size: Size, options: StretchOptions = {}): readonly Quad[] {
  const {
    part = { x: 0, y: 0, width: texture.width, height: texture.height },
    sizeGrid = '',
    shown = size.width,
  } = options;
  const { width, height } = size;
  const isWhole = part.width === texture.width && part.height === texture.height && shown >= width;
  if (isWhole && !sizeGrid) return width && height ? [{ texture: texture.raw, x: 0, y: 0, width, height }] : [];
  const [top = 0, right = 0, bottom = 0, left = 0] = sizeGrid.split(',').map(Number);
  const columns = spans(part.x, part.width, size.width, left, right).flatMap((span) => cutAt(shown, span));
  return spans(part.y, part.height, size.height, top, bottom).flatMap((row) =>
    columns.map((column) => ({
      texture: texture.cut(column.from, row.from, column.length, row.length),
      x: column.position,
      y: row.position,
      width: column.size,
      height: row.size,
    })),
  );
}

/** Splits an axis into two borders and the middle. If there isn't enough room, the borders shrink in proportion. */
function spans(start: number, length: number, size: number, first: number, last: number): Span[] {
  const scale = Math.min(1, size / (first + last || 1));
  const end = size - last * scale;
  return [
    { from: start, length: first, position: 0, size: first * scale },
    { from: start + first, length: length - first - last, position: first * scale, size: end - first * scale },
    { from: start + length - last, length: last, position: end, size: last * scale },
  ].filter((span) => span.length > 0 && span.size > 0);
}

function cutAt(edge: number, span: Span): Span[] {
  const size = Math.min(span.size, edge - span.position);
  return size > 0 ? [{ ...span, size, length: (span.length * size) / span.size }] : [];
}
