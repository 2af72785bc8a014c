import { Image, type Sprite, stage, timers, tween } from '../engine';

/**
 * Backdrop that makes a window modal: it dims everything beneath, and emits `beside` on its parent for taps beside the
 * window. A layout has its own (`cover`), or the layer adds one to a view with a mask.
 */
export class Shade extends Image {
  constructor() {
    super();
    this.mouseEnabled = true;
    this.on('click', this, () => this.parent?.emit('beside'));
  }
}

/** The visible shade of a layout. */
export const shadeOf = (view: Sprite): Shade | undefined =>
  view.children.find((child): child is Shade => child instanceof Shade && child.visible);

const ENTRANCE_MS = 140;
/** Large enough that buttons can already be hit during the animation. */
const START_SCALE = 0.95;
const START_ALPHA = 0.25;

const EXIT_MS = 100;
/** Windows, and the shades of layers. */
const animated = new WeakSet<Sprite>();

/** Entrance animation of a window, scaled about the centre of its view. Its own shade keeps covering the stage. */
class Entrance {
  private current = 0;

  constructor(private readonly view: Sprite) {}

  get progress(): number {
    return this.current;
  }
  set progress(progress: number) {
    this.current = progress;
    const { view } = this;
    const shade = shadeOf(view);
    const scale = START_SCALE + (1 - START_SCALE) * progress;
    const shift = 1 - 1 / scale;
    const pivot = { x: (view.width / 2) * shift, y: (view.height / 2) * shift };
    Object.assign(view, { scaleX: scale, scaleY: scale, pivotX: pivot.x, pivotY: pivot.y });
    view.alpha = START_ALPHA + (1 - START_ALPHA) * progress;
    if (shade) Object.assign(shade, { ...pivot, scaleX: 1 / scale, scaleY: 1 / scale });
  }
}

/**
 * Animates `target` when a view appears. The view keeps its final state until its first picture is drawn, and the
 * animation starts when that picture is on the screen, however long its textures took.
 */
function enter<V extends Record<string, number>>(
  view: Sprite,
  target: { [K in keyof V]: number },
  from: V,
  to: V,
): void {
  animated.add(view);
  stage.beforeRender(() => {
    Object.assign(target, from);
    timers.onceFrames(1, view, () => tween(target, to, ENTRANCE_MS, { ease: 'expoOut', owner: view }));
  });
}

export const animateEntrance = (view: Sprite): void =>
  enter(view, new Entrance(view), { progress: 0 }, { progress: 1 });

/** Lets a layer's shade appear together with its window. */
export const fadeIn = (shade: Shade): void => enter(shade, shade, { alpha: START_ALPHA }, { alpha: 1 });

/** Fades out a window or a layer's shade that is about to be removed or hidden. */
export function animateExit(view: Sprite): void {
  if (animated.has(view)) stage.fadeOut(view, EXIT_MS);
}
