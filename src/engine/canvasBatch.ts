import { type Batch, type BatcherPipe, CanvasBatchAdaptor, extensions } from 'pixi.js';
import { Part } from './quads';

/**
 * The 2D canvas smooths the edges of each image, which leaves visible gaps between the slices of a stretched image.
 * This adaptor aligns their edges to whole screen pixels.
 */
class AlignedBatchAdaptor extends CanvasBatchAdaptor {
  override execute(pipe: BatcherPipe, batch: Batch): void {
    const parts = batch.elements.filter((element) => element instanceof Part && element.hasNeighbours) as Part[];
    const originalBounds = parts.map(({ bounds }) => bounds);
    for (const part of parts) alignToPixels(part, pipe.renderer.resolution);
    super.execute(pipe, batch);
    for (const [i, part] of parts.entries()) part.bounds = originalBounds[i] ?? part.bounds;
  }
}

/** Rotated images are not aligned. */
function alignToPixels(part: Part, resolution: number): void {
  const { a, b, c, d, tx, ty } = part.transform;
  if (b || c || !a || !d) return;
  const across = (x: number) => (Math.round((a * x + tx) * resolution) / resolution - tx) / a;
  const down = (y: number) => (Math.round((d * y + ty) * resolution) / resolution - ty) / d;
  const { minX, minY, maxX, maxY } = part.bounds;
  part.bounds = { minX: across(minX), minY: down(minY), maxX: across(maxX), maxY: down(maxY) };
}

extensions.remove(CanvasBatchAdaptor);
extensions.add(AlignedBatchAdaptor);
