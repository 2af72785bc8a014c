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
  type Renderer,
  RendererType,
} from 'pixi.js';
import { cutouts } from './cutouts';
import { guarded } from './errors';
import { listen } from './input';
import { prepareFilters } from './look';
import { drawPicturesBy } from './pictureSource';
import { settle } from './placed';
import './seams';
import { sight } from './sight';
import { Sprite } from './sprite';
import { supply } from './supply';
import { frames, timers } from './time';

// The renderer comes without its own input and page elements: these are the parts that we use.
extensions.add(GraphicsPipe, GraphicsContextSystem, CanvasGraphicsPipe, CanvasGraphicsContextSystem);
extensions.add(FilterPipe, FilterSystem, CanvasFilterSystem);

const WIDTH = 750;
const HEIGHT = 1334;

/** How long a phone's keyboard takes to go. */
const KEYBOARD_MS = 400;
/** Room between a field and the keyboard, in pixels of the page. */
const ABOVE_KEYBOARD = 12;

const newRenderer = (kind: 'webgl' | 'canvas', background: string): Promise<Renderer> =>
  autoDetectRenderer({
    preference: [kind],
    skipExtensionImports: true,
    width: WIDTH,
    height: HEIGHT,
    antialias: true,
    background,
  });

interface StageOptions {
  /** The canvas fills it as far as the shape of the stage allows; by default the page. */
  parent?: HTMLElement;
  /** By default the graphics hardware, or the plain canvas where there is none. */
  renderer?: 'webgl' | 'canvas';
  /** Colour of what no picture covers, black by default. */
  ground?: string;
}

export class Stage extends Sprite {
  readonly #root = new Container();
  readonly #awaiting: (() => void)[] = [];
  #renderer: Renderer | undefined;
  #parent: HTMLElement | undefined;
  /** Where text is being typed. */
  #field: Sprite | undefined;
  /** The upper edge of the canvas before a keyboard came. */
  #restingTop: number | undefined;

  constructor() {
    super();
    this.width = WIDTH;
    this.height = HEIGHT;
    this.isStaged = true;
    this.#root.addChild(this.container);
  }

  /** Starts the renderer and puts its canvas on the page; the whole design area is always shown, centred on black. */
  async start({ parent, renderer, ground = '#000000' }: StageOptions = {}): Promise<void> {
    this.#renderer = await (renderer
      ? newRenderer(renderer, ground)
      : newRenderer('webgl', ground).catch(() => newRenderer('canvas', ground)));
    drawPicturesBy(this.#renderer);
    if (this.#renderer.type === RendererType.WEBGL) prepareFilters(this.#renderer);
    for (const layer of this.children) this.#setApart(layer);
    const { canvas } = this;
    canvas.style.cssText = 'position: absolute; inset: 0; margin: auto; touch-action: none';
    (parent ?? document.body).append(canvas);
    this.#parent = parent;
    addEventListener('resize', () => (this.#restingTop === undefined ? this.#adapt() : this.#lift()));
    this.#adapt();
    listen(this, canvas);
    canvas.addEventListener('webglcontextrestored', () => this.#restore());
    frames.add('picture', () => this.#show());
    frames.start();
  }

  override addChildAt<T extends Sprite>(node: T, index: number): T {
    this.#setApart(node);
    return super.addChildAt(node, index);
  }

  /**
   * Each layer is put together by itself: what comes and goes in one costs nothing in the others. The plain canvas, which
   * draws all anew anyway, would lose the cached parts of such a layer.
   */
  #setApart(layer: Sprite): void {
    layer.container.isRenderGroup = this.#renderer?.type === RendererType.WEBGL;
  }

  /** The renderer resets only the first 16 texture units of a new graphics context, and devices have up to 32. */
  #restore(): void {
    this.#renderer?.resetState();
    supply.beginAnew();
  }

  get canvas(): HTMLCanvasElement {
    if (!this.#renderer) throw new Error('the stage has not started');
    return this.#renderer.canvas as HTMLCanvasElement;
  }

  /**
   * While text is typed a phone's keyboard takes the lower part of the window. The stage keeps its scale then, and moves up
   * as far as the field needs; without a field it comes back once the keyboard has gone.
   */
  keepInSight(field: Sprite | undefined): void {
    this.#field = field;
    if (field) {
      this.#restingTop ??= this.canvas.offsetTop;
      timers.stop(this, this.#adapt);
    } else timers.once(KEYBOARD_MS, this, this.#adapt);
  }

  #lift(): void {
    const { canvas } = this;
    const bottom = this.#field ? this.#field.toStage(0, this.#field.height).y * (canvas.offsetHeight / HEIGHT) : 0;
    const top = Math.min(this.#restingTop ?? 0, this.#window.height - ABOVE_KEYBOARD - bottom);
    Object.assign(canvas.style, { top: `${top}px`, bottom: 'auto' });
  }

  get #window(): { width: number; height: number } {
    const { clientWidth = innerWidth, clientHeight = innerHeight } = this.#parent ?? {};
    return { width: clientWidth, height: clientHeight };
  }

  /** One pixel of the picture for each pixel of the screen. */
  #adapt(): void {
    const { width, height } = this.#window;
    this.#restingTop = undefined;
    const scale = Math.min(width / WIDTH, height / HEIGHT);
    if (scale <= 0) return;
    this.#renderer?.resize(WIDTH, HEIGHT, scale * devicePixelRatio);
    this.canvas.style.width = `${WIDTH * scale}px`;
    this.canvas.style.height = `${HEIGHT * scale}px`;
    Object.assign(this.canvas.style, { top: '0', bottom: '0' });
  }

  /** Calls back when the next picture stands, with all that belongs to it. */
  afterPicture(fn: () => void): void {
    this.#awaiting.push(fn);
  }

  #show(): void {
    sight.pass();
    settle();
    cutouts.prepare();
    const renderer = this.#renderer;
    if (!renderer || !supply.isReady(this.#root, renderer)) return;
    renderer.render(this.#root);
    sight.drawn();
    for (const fn of this.#awaiting.splice(0)) guarded(fn, undefined);
  }
}

/** The one stage, 750 × 1334 design pixels. */
export const stage = new Stage();
