import {
  autoDetectRenderer,
  CanvasFilterSystem,
  CanvasGraphicsContextSystem,
  CanvasGraphicsPipe,
  Container,
  extensions,
  FilterPipe,
  FilterSystem,
  GraphicsContextSystem,
  GraphicsPipe,
  type Instruction,
  type InstructionPipe,
  type Renderer,
  RendererType,
  RenderTexture,
  Sprite as View,
} from 'pixi.js';
import { cutouts } from './cutouts';
import { guarded } from './errors';
import { listen } from './input';
import { prepareFilters } from './look';
import { setPictureRenderer } from './pictureSource';
import { updateConstraints } from './placed';
import { rebuildBatches } from './quads';
import './canvasBatch';
import { sceneChanges } from './sceneChanges';
import { Sprite } from './sprite';
import { textureMemory } from './textureMemory';
import { frames, timers } from './time';
import { tween } from './tweens';

// Only the parts of the renderer that we use; its own input and accessibility are left out.
extensions.add(GraphicsPipe, GraphicsContextSystem, CanvasGraphicsPipe, CanvasGraphicsContextSystem);
extensions.add(FilterPipe, FilterSystem, CanvasFilterSystem);

const WIDTH = 750;
const HEIGHT = 1334;

/** How long a phone's keyboard takes to close. */
const KEYBOARD_MS = 400;
/** Distance between a text field and the keyboard, in CSS pixels. */
const KEYBOARD_MARGIN = 12;

const newRenderer = (kind: 'webgl' | 'canvas', background: string): Promise<Renderer> =>
  autoDetectRenderer({
    preference: [kind],
    skipExtensionImports: true,
    width: WIDTH,
    height: HEIGHT,
    antialias: true,
    background,
  });

/**
 * An error while one batch is drawn must not skip the instructions that end masks and filters: later frames would keep
 * them.
 */
function isolateErrors({ renderPipes }: Renderer): void {
  for (const pipe of Object.values(renderPipes as object as Record<string, InstructionPipe<Instruction>>)) {
    const { execute } = pipe;
    if (execute) pipe.execute = (instruction) => guarded(execute, pipe, instruction);
  }
}

interface StageOptions {
  /** The element that the canvas is fitted into. Default: the page. */
  parent?: HTMLElement;
  /** Default: WebGL, or the 2D canvas if that isn't available. */
  renderer?: 'webgl' | 'canvas';
  /** Default: black. */
  background?: string;
}

export class Stage extends Sprite {
  readonly #root = new Container();
  readonly #beforeRenderCallbacks: (() => void)[] = [];
  readonly #afterRenderCallbacks: (() => void)[] = [];
  #renderer: Renderer | undefined;
  #parent: HTMLElement | undefined;
  /** The text field being edited. */
  #field: Sprite | undefined;
  /** The top of the canvas before the keyboard opened. */
  #originalTop: number | undefined;
  /** Whether the canvas is blank because it was resized. */
  #isCleared = false;

  constructor() {
    super();
    this.width = WIDTH;
    this.height = HEIGHT;
    this.isStaged = true;
    this.#root.addChild(this.container);
  }

  /** Creates the renderer and adds its canvas to the page. The whole stage is always visible and centred. */
  async start({ parent, renderer, background = '#000000' }: StageOptions = {}): Promise<void> {
    this.#renderer = await (renderer
      ? newRenderer(renderer, background)
      : newRenderer('webgl', background).catch(() => newRenderer('canvas', background)));
    isolateErrors(this.#renderer);
    setPictureRenderer(this.#renderer);
    if (this.#renderer.type === RendererType.WEBGL) prepareFilters(this.#renderer);
    for (const layer of this.children) this.#makeRenderGroup(layer);
    const { canvas } = this;
    canvas.style.cssText = 'position: absolute; inset: 0; margin: auto; touch-action: none';
    (parent ?? document.body).append(canvas);
    this.#parent = parent;
    addEventListener('resize', () => (this.#originalTop === undefined ? this.#fitWindow() : this.#moveAboveKeyboard()));
    this.#fitWindow();
    listen(this, canvas);
    canvas.addEventListener('webglcontextrestored', () => this.#restoreContext());
    frames.add('picture', () => this.#render());
    // Entrance animations start as if the frame was rendered.
    frames.add('skipped', () => this.#callBeforeRender());
    frames.start();
  }

  override addChildAt<T extends Sprite>(node: T, index: number): T {
    this.#makeRenderGroup(node);
    return super.addChildAt(node, index);
  }

  /**
   * Each layer is a render group, so that changes in one don't rebuild the others. The 2D canvas redraws everything
   * anyway, and render groups would break its cached subtrees.
   */
  #makeRenderGroup(layer: Sprite): void {
    layer.container.isRenderGroup = this.#renderer?.type === RendererType.WEBGL;
  }

  /** After a context loss the renderer resets only the first 16 texture units, but devices have up to 32. */
  #restoreContext(): void {
    this.#renderer?.resetState();
    textureMemory.reset();
  }

  get canvas(): HTMLCanvasElement {
    if (!this.#renderer) throw new Error('the stage has not started');
    return this.#renderer.canvas as HTMLCanvasElement;
  }

  /**
   * Keeps a text field visible above a phone's keyboard: the stage keeps its scale and moves up as far as necessary.
   * Without a field it returns once the keyboard has closed.
   */
  keepInView(field: Sprite | undefined): void {
    this.#field = field;
    if (field) {
      this.#originalTop ??= this.canvas.offsetTop;
      timers.stop(this, this.#fitWindow);
    } else timers.once(KEYBOARD_MS, this, this.#fitWindow);
  }

  #moveAboveKeyboard(): void {
    const { canvas } = this;
    const bottom = this.#field ? this.#field.toStage(0, this.#field.height).y * (canvas.offsetHeight / HEIGHT) : 0;
    const top = Math.min(this.#originalTop ?? 0, this.#window.height - KEYBOARD_MARGIN - bottom);
    Object.assign(canvas.style, { top: `${top}px`, bottom: 'auto' });
  }

  get #window(): { width: number; height: number } {
    const { clientWidth = innerWidth, clientHeight = innerHeight } = this.#parent ?? {};
    return { width: clientWidth, height: clientHeight };
  }

  /** Renders one pixel per screen pixel. */
  #fitWindow(): void {
    const { width, height } = this.#window;
    this.#originalTop = undefined;
    const scale = Math.min(width / WIDTH, height / HEIGHT);
    if (scale <= 0) return;
    this.#renderer?.resize(WIDTH, HEIGHT, scale * devicePixelRatio);
    this.#isCleared = true;
    this.canvas.style.width = `${WIDTH * scale}px`;
    this.canvas.style.height = `${HEIGHT * scale}px`;
    Object.assign(this.canvas.style, { top: '0', bottom: '0' });
  }

  /** Calls `fn` right before the next frame is rendered. Its textures are ready, and changes still take effect. */
  beforeRender(fn: () => void): void {
    this.#beforeRenderCallbacks.push(fn);
  }

  /** Calls `fn` after the next rendered frame. */
  afterRender(fn: () => void): void {
    this.#afterRenderCallbacks.push(fn);
  }

  /** Call it before a child of a layer is removed or hidden: a picture of it stays, fades out, and takes no taps. */
  fadeOut(node: Sprite, ms: number): void {
    const renderer = this.#renderer;
    if (renderer?.type !== RendererType.WEBGL || !sceneChanges.wasRendered(node)) return;
    const texture = RenderTexture.create({
      width: WIDTH,
      height: HEIGHT,
      resolution: Math.min(1, renderer.resolution),
    });
    const { isRenderGroup } = node.container;
    renderer.render({ container: node.container, target: texture, clearColor: [0, 0, 0, 0] });
    // The renderer makes every container that it renders by itself a render group.
    node.container.isRenderGroup = isRenderGroup;
    // Beneath pictures of nodes that were removed just before, such as the window of a shade.
    const picture = this.#root.addChildAt(new View(texture), 1);
    tween(picture, { alpha: 0 }, ms, { done: () => picture.destroy({ texture: true, textureSource: true }) });
  }

  #callBeforeRender(): void {
    for (const fn of this.#beforeRenderCallbacks.splice(0)) guarded(fn, undefined);
  }

  #render(): void {
    sceneChanges.beginFrame();
    updateConstraints();
    cutouts.prepare();
    const renderer = this.#renderer;
    if (!renderer || !(textureMemory.isReady(this.#root, renderer) || this.#isCleared)) return;
    this.#isCleared = false;
    this.#callBeforeRender();
    try {
      renderer.render(this.#root);
    } catch (error) {
      // Some batches may be incomplete.
      rebuildBatches(renderer);
      throw error;
    }
    sceneChanges.rendered();
    for (const fn of this.#afterRenderCallbacks.splice(0)) guarded(fn, undefined);
  }
}

export const stage = new Stage();
