import { autoDetectRenderer, Container, type Renderer } from 'pixi.js';
import { settle } from './placed';
import { Sprite } from './sprite';
import { frames } from './time';

const WIDTH = 750;
const HEIGHT = 1334;

/** The root of all that shows. */
export class Stage extends Sprite {
  #renderer: Renderer | undefined;
  readonly #screen = new Container();

  constructor() {
    super();
    this.width = WIDTH;
    this.height = HEIGHT;
    this.isStaged = true;
    this.#screen.addChild(this.container);
  }

  /** Starts the renderer and puts its canvas on the page; the whole design area is always shown, centred on black. */
  async start(options: { parent?: HTMLElement; renderer?: 'webgl' | 'canvas' } = {}): Promise<void> {
    this.#renderer = await autoDetectRenderer({
      preference: options.renderer ?? 'webgl',
      width: WIDTH,
      height: HEIGHT,
      antialias: true,
    });
    (options.parent ?? document.body).append(this.canvas);
    frames.add('picture', () => this.#show());
    frames.start();
  }

  get canvas(): HTMLCanvasElement {
    if (!this.#renderer) throw new Error('the stage has not started');
    return this.#renderer.canvas as HTMLCanvasElement;
  }

  #show(): void {
    settle();
    this.#renderer?.render(this.#screen);
  }
}

/** The one stage, 750 × 1334 design pixels. */
export const stage = new Stage();
