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

/** A picture stretched over a rectangle. */
export interface Quad {
  readonly texture: Texture;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** A container that draws any number of pictures beneath its children; the pictures of all nodes share the renderer's batches. */
export class Quads extends ViewContainer {
  override readonly renderPipeId = 'quads';
  readonly batched = true;
  /** What it shows now. */
  quads: readonly Quad[] = [];
  private parts: Part[] = [];
  private strength = 1;

  constructor() {
    super({});
    this.allowChildren = true;
  }

  show(quads: readonly Quad[]): void {
    if (quads.length === 0 && this.quads.length === 0) return;
    this.quads = quads;
    this.onViewUpdate();
  }

  /** Opacity of the pictures alone, without the children. */
  get opacity(): number {
    return this.strength;
  }
  set opacity(value: number) {
    this.strength = value;
    this.onViewUpdate();
  }

  /** Runs while the container can be seen, before it is drawn anew: the time to make costly pictures. Answers whether it did. */
  prepare(_renderer: Renderer): boolean {
    return false;
  }

  /** The pictures as the renderer's batches take them. */
  build(renderer: Renderer): readonly Part[] {
    this.prepare(renderer);
    this.parts.length = Math.min(this.parts.length, this.quads.length);
    for (const [i, quad] of this.quads.entries()) {
      const part = this.parts[i] ?? new Part(this);
      this.parts[i] = part;
      part.put(quad);
      part.isJoined = this.quads.length > 1;
      part.texture = quad.texture;
      part.transform = this.groupTransform;
      part.roundPixels = this._roundPixels;
    }
    return this.parts;
  }

  /** Changes the pictures inside their batches; answers whether they still fit there. */
  rebuild(renderer: Renderer): boolean {
    this.prepare(renderer);
    return (
      this.quads.length === this.parts.length &&
      this.quads.every((quad, i) => {
        const part = this.parts[i];
        part?.put(quad);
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

/** One picture inside a batch. */
export class Part extends BatchableSprite {
  override bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  /** Whether others lie edge to edge with it. */
  isJoined = false;

  constructor(private readonly view: Quads) {
    super();
    this.renderable = view;
  }

  override get color(): number {
    const { groupColorAlpha, opacity } = this.view;
    return opacity < 1 ? (((groupColorAlpha >>> 24) * opacity) << 24) | (groupColorAlpha & 0xffffff) : groupColorAlpha;
  }

  /** Lays the picture over its rectangle; edges that were trimmed off it stay empty. */
  put({ texture, x, y, width, height }: Quad): void {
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

/** Hands the pictures to the renderer's batches. */
class QuadsPipe implements RenderPipe<Quads> {
  static readonly extension = {
    type: [ExtensionType.WebGLPipes, ExtensionType.WebGPUPipes, ExtensionType.CanvasPipes],
    name: 'quads',
  };

  constructor(private readonly renderer: Renderer) {
    renderer.runners.resolutionChange?.add(this);
  }

  /** Pictures that are made for the size of the screen's pixels are made anew. */
  resolutionChange(): void {
    const root = this.renderer.lastObjectRendered?.renderGroup;
    const groups = root ? [root] : [];
    for (const group of groups) {
      group.structureDidChange = true;
      groups.push(...group.renderGroupChildren);
    }
  }

  addRenderable(view: Quads, instructions: InstructionSet): void {
    for (const part of view.build(this.renderer)) this.renderer.renderPipes.batch.addToBatch(part, instructions);
  }

  /** Whether the scene must be put together again. */
  validateRenderable(view: Quads): boolean {
    return view.globalDisplayStatus === 7 && !view.rebuild(this.renderer);
  }

  updateRenderable(view: Quads): void {
    view.update();
  }
}

extensions.add(QuadsPipe);
