import type { Area, Size } from '../placed';
import type { Quad } from '../quads';
import type { Texture } from '../textures';

/** A slice of an image along one axis: start and length in the image, then in the control. */
interface Span {
  from: number;
  length: number;
  at: number;
  room: number;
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
      x: column.at,
      y: row.at,
      width: column.room,
      height: row.room,
    })),
  );
}

/** Splits an axis into two borders and the middle. If there isn't enough room, the borders shrink in proportion. */
function spans(start: number, length: number, room: number, first: number, last: number): Span[] {
  const scale = Math.min(1, room / (first + last || 1));
  const end = room - last * scale;
  return [
    { from: start, length: first, at: 0, room: first * scale },
    { from: start + first, length: length - first - last, at: first * scale, room: end - first * scale },
    { from: start + length - last, length: last, at: end, room: last * scale },
  ].filter((span) => span.length > 0 && span.room > 0);
}

function cutAt(edge: number, span: Span): Span[] {
  const room = Math.min(span.room, edge - span.at);
  return room > 0 ? [{ ...span, room, length: (span.length * room) / span.room }] : [];
}
