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
import { listen } from './input';
import { prepareFilters } from './look';
import { settle } from './placed';
import { Sprite } from './sprite';
import { frames } from './time';

// The renderer comes without its own input and page elements: these are the parts that we use.
extensions.add(GraphicsPipe, GraphicsContextSystem, CanvasGraphicsPipe, CanvasGraphicsContextSystem);
extensions.add(FilterPipe, FilterSystem, CanvasFilterSystem);

const WIDTH = 750;
const HEIGHT = 1334;

const newRenderer = (kind: 'webgl' | 'canvas'): Promise<Renderer> =>
  autoDetectRenderer({
    preference: [kind],
    skipExtensionImports: true,
    width: WIDTH,
    height: HEIGHT,
    antialias: true,
  });

interface StageOptions {
  /** The canvas fills it as far as the shape of the stage allows; by default the page. */
  parent?: HTMLElement;
  /** By default the graphics hardware, or the plain canvas where there is none. */
  renderer?: 'webgl' | 'canvas';
}

export class Stage extends Sprite {
  readonly #root = new Container();
  #renderer: Renderer | undefined;

  constructor() {
    super();
    this.width = WIDTH;
    this.height = HEIGHT;
    this.isStaged = true;
    this.#root.addChild(this.container);
  }

  /** Starts the renderer and puts its canvas on the page; the whole design area is always shown, centred on black. */
  async start({ parent, renderer }: StageOptions = {}): Promise<void> {
    this.#renderer = await (renderer ? newRenderer(renderer) : newRenderer('webgl').catch(() => newRenderer('canvas')));
    if (this.#renderer.type === RendererType.WEBGL) prepareFilters();
    for (const layer of this.children) this.#setApart(layer);
    const { canvas } = this;
    canvas.style.cssText = 'position: absolute; inset: 0; margin: auto; touch-action: none';
    (parent ?? document.body).append(canvas);
    const adapt = () => this.#adapt(parent?.clientWidth ?? innerWidth, parent?.clientHeight ?? innerHeight);
    addEventListener('resize', adapt);
    adapt();
    listen(this, canvas);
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

  get canvas(): HTMLCanvasElement {
    if (!this.#renderer) throw new Error('the stage has not started');
    return this.#renderer.canvas as HTMLCanvasElement;
  }

  /** One pixel of the picture for each pixel of the screen. */
  #adapt(width: number, height: number): void {
    const scale = Math.min(width / WIDTH, height / HEIGHT);
    if (scale <= 0) return;
    this.#renderer?.resize(WIDTH, HEIGHT, scale * devicePixelRatio);
    this.canvas.style.width = `${WIDTH * scale}px`;
    this.canvas.style.height = `${HEIGHT * scale}px`;
  }

  #show(): void {
    settle();
    cutouts.prepare();
    this.#renderer?.render(this.#root);
  }
}

/** The one stage, 750 × 1334 design pixels. */
export const stage = new Stage();
