import { Image, type Sprite, tween } from '../engine';

/**
 * What makes a window modal: it dims all that lies beneath and takes the taps beside the window, of which it tells its
 * parent as `beside`. A layout brings its own (`cover`), or the layer lends one to a view that is added with a mask.
 */
export class Shade extends Image {
  constructor() {
    super();
    this.mouseEnabled = true;
    this.on('click', this, () => this.parent?.emit('beside'));
  }
}

/** The shade on which a layout stands, while it shows. */
export const shadeOf = (view: Sprite): Shade | undefined =>
  view.children.find((child): child is Shade => child instanceof Shade && child.visible);

const ENTRANCE = 140;
/** So near to its size that a finger which is quicker still finds the buttons. */
const FIRST_SIZE = 0.95;
const FIRST_ALPHA = 0.25;

/** A window on its way in, about the middle of its view; a shade within keeps its edges. */
class Entrance {
  private reached = 0;

  constructor(private readonly view: Sprite) {}

  get share(): number {
    return this.reached;
  }
  set share(share: number) {
    this.reached = share;
    const { view } = this;
    const shade = shadeOf(view);
    const scale = FIRST_SIZE + (1 - FIRST_SIZE) * share;
    const back = 1 - 1 / scale;
    const pivot = { x: (view.width / 2) * back, y: (view.height / 2) * back };
    Object.assign(view, { scaleX: scale, scaleY: scale, pivotX: pivot.x, pivotY: pivot.y });
    view.alpha = FIRST_ALPHA + (1 - FIRST_ALPHA) * share;
    if (shade) Object.assign(shade, { ...pivot, scaleX: 1 / scale, scaleY: 1 / scale });
  }
}

/** Lets a window come in. Until the next picture it stands at rest, and it takes taps all the while. */
export function comeIn(view: Sprite): void {
  tween(new Entrance(view), { share: 1 }, ENTRANCE, { ease: 'expoOut', owner: view });
}
