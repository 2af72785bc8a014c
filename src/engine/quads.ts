import {
  BatchableSprite,
  ExtensionType,
  extensions,
  type InstructionSet,
  type Renderer,
  type RenderPipe,
  type Texture,
  ViewContainer,
} from 'pixi.js';

/** A texture stretched over a rectangle. */
export interface Quad {
  readonly texture: Texture;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/**
 * A container that draws any number of textures below its children. They share the renderer's batches with those of
 * other nodes.
 */
export class Quads extends ViewContainer {
  override readonly renderPipeId = 'quads';
  readonly batched = true;
  quads: readonly Quad[] = [];
  private parts: Part[] = [];
  private ownOpacity = 1;

  constructor() {
    super({});
    this.allowChildren = true;
  }

  show(quads: readonly Quad[]): void {
    if (quads.length === 0 && this.quads.length === 0) return;
    this.quads = quads;
    this.onViewUpdate();
  }

  /** The opacity of the textures only, not of the children. */
  get opacity(): number {
    return this.ownOpacity;
  }
  set opacity(value: number) {
    this.ownOpacity = value;
    this.onViewUpdate();
  }

  /** Called before a visible container is drawn, to create expensive textures. Returns whether it created any. */
  prepare(_renderer: Renderer): boolean {
    return false;
  }

  /** Returns the batch elements of all quads. */
  build(renderer: Renderer): readonly Part[] {
    this.prepare(renderer);
    this.parts.length = Math.min(this.parts.length, this.quads.length);
    for (const [i, quad] of this.quads.entries()) {
      const part = this.parts[i] ?? new Part(this);
      this.parts[i] = part;
      part.setQuad(quad);
      part.hasNeighbours = this.quads.length > 1;
      part.texture = quad.texture;
      part.transform = this.groupTransform;
      part.roundPixels = this._roundPixels;
    }
    return this.parts;
  }

  /** Updates the quads in their batches. Returns false if the batches must be rebuilt. */
  rebuild(renderer: Renderer): boolean {
    this.prepare(renderer);
    return (
      this.quads.length === this.parts.length &&
      this.quads.every((quad, i) => {
        const part = this.parts[i];
        part?.setQuad(quad);
        return part?._batcher?.checkAndUpdateTexture(part, quad.texture);
      })
    );
  }

  update(): void {
    const { parts } = this;
    for (let i = 0; i < parts.length; i++) parts[i]?._batcher.updateElement(parts[i] as Part);
  }

  protected updateBounds(): void {
    this._bounds.clear();
    for (const { x, y, width, height } of this.quads) this._bounds.addFrame(x, y, x + width, y + height);
  }

  override destroy(): void {
    super.destroy();
    this.quads = [];
    this.parts = [];
  }
}

/** A quad in a batch. */
export class Part extends BatchableSprite {
  override bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  /** Whether other quads of the same view are adjacent to it. */
  hasNeighbours = false;

  constructor(private readonly view: Quads) {
    super();
    this.renderable = view;
  }

  override get color(): number {
    const { groupColorAlpha, opacity } = this.view;
    return opacity < 1 ? (((groupColorAlpha >>> 24) * opacity) << 24) | (groupColorAlpha & 0xffffff) : groupColorAlpha;
  }

  /** Sets the bounds. Trimmed edges of the texture stay empty. */
  setQuad({ texture, x, y, width, height }: Quad): void {
    const { trim, orig } = texture;
    const {
      x: left,
      y: top,
      width: kept,
      height: high,
    } = trim ?? { x: 0, y: 0, width: orig.width, height: orig.height };
    const across = width / (orig.width || 1);
    const down = height / (orig.height || 1);
    this.bounds.minX = x + left * across;
    this.bounds.minY = y + top * down;
    this.bounds.maxX = x + (left + kept) * across;
    this.bounds.maxY = y + (top + high) * down;
  }
}

/** Rebuilds the batches of all render groups in the next frame. */
export function rebuildBatches({ lastObjectRendered }: Renderer): void {
  const root = lastObjectRendered?.renderGroup;
  const groups = root ? [root] : [];
  for (const group of groups) {
    group.structureDidChange = true;
    groups.push(...group.renderGroupChildren);
  }
}

/** Adds quads to the renderer's batches. */
class QuadsPipe implements RenderPipe<Quads> {
  static readonly extension = {
    type: [ExtensionType.WebGLPipes, ExtensionType.WebGPUPipes, ExtensionType.CanvasPipes],
    name: 'quads',
  };

  constructor(private readonly renderer: Renderer) {
    renderer.runners.resolutionChange?.add(this);
  }

  /** Some textures are created for a specific resolution. */
  resolutionChange(): void {
    rebuildBatches(this.renderer);
  }

  addRenderable(view: Quads, instructions: InstructionSet): void {
    for (const part of view.build(this.renderer)) this.renderer.renderPipes.batch.addToBatch(part, instructions);
  }

  /** Returns whether the batches must be rebuilt. */
  validateRenderable(view: Quads): boolean {
    return view.globalDisplayStatus === 7 && !view.rebuild(this.renderer);
  }

  updateRenderable(view: Quads): void {
    view.update();
  }
}

extensions.add(QuadsPipe);
