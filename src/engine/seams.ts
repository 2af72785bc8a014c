import { type Batch, type BatcherPipe, CanvasBatchAdaptor, extensions } from 'pixi.js';
import { Part } from './quads';

/**
 * The plain canvas softens the edges of each picture, so light would fall through the joints of a stretched frame. There
 * the edges are put on whole pixels of the screen.
 */
class JoinedPictures extends CanvasBatchAdaptor {
  override execute(pipe: BatcherPipe, batch: Batch): void {
    const parts = batch.elements.filter((element) => element instanceof Part && element.isJoined) as Part[];
    const loose = parts.map(({ bounds }) => bounds);
    for (const part of parts) join(part, pipe.renderer.resolution);
    super.execute(pipe, batch);
    for (const [i, part] of parts.entries()) part.bounds = loose[i] ?? part.bounds;
  }
}

/** Pictures that are turned have no edges along the pixels. */
function join(part: Part, resolution: number): void {
  const { a, b, c, d, tx, ty } = part.transform;
  if (b || c || !a || !d) return;
  const across = (x: number) => (Math.round((a * x + tx) * resolution) / resolution - tx) / a;
  const down = (y: number) => (Math.round((d * y + ty) * resolution) / resolution - ty) / d;
  const { minX, minY, maxX, maxY } = part.bounds;
  part.bounds = { minX: across(minX), minY: down(minY), maxX: across(maxX), maxY: down(maxY) };
}

extensions.remove(CanvasBatchAdaptor);
extensions.add(JoinedPictures);
