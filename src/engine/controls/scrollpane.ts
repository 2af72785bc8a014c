import { Sprite } from '../sprite';
import { type Axis, disableDrag, enableDrag } from './drags';
import { ScrollBar } from './scrollbar';
import { Scroller } from './scroller';

/** A window on scrollable content. It scrolls along each axis that has a scroll bar, even an invisible one. */
export abstract class ScrollPane extends Sprite {
  readonly #scrollers = new Map<Axis, Scroller>();
  readonly #bars = new Map<Axis, ScrollBar>();
  #isElastic = false;

  /** The length of the content along an axis. */
  protected abstract contentLength(axis: Axis): number;
  /** Called whenever the visible part may have changed. */
  protected onScroll(): void {}

  override get catches(): boolean {
    return this.#scrollers.size > 0;
  }

  /** Any value except undefined, also "", enables vertical scrolling. */
  get vScrollBarSkin(): string | undefined {
    return this.#bars.get('y')?.skin;
  }
  set vScrollBarSkin(skin: string | undefined) {
    this.#setSkin('y', skin);
  }

  get hScrollBarSkin(): string | undefined {
    return this.#bars.get('x')?.skin;
  }
  set hScrollBarSkin(skin: string | undefined) {
    this.#setSkin('x', skin);
  }

  get scrollBar(): ScrollBar | undefined {
    return this.#bars.get('y') ?? this.#bars.get('x');
  }

  /** Whether the content can be pulled past its ends. */
  get elastic(): boolean {
    return this.#isElastic;
  }
  set elastic(value: boolean) {
    this.#isElastic = value;
    for (const scroller of this.#scrollers.values()) scroller.elastic = value;
  }

  #setSkin(axis: Axis, skin: string | undefined): void {
    if (this.destroyed) return;
    if (skin === undefined) {
      this.#bars.get(axis)?.destroy();
      this.#bars.delete(axis);
      this.#scrollers.delete(axis);
    } else {
      const bar = this.#bars.get(axis) ?? this.#newBar(axis);
      bar.skin = skin;
    }
    this.applyScroll();
  }

  #newBar(axis: Axis): ScrollBar {
    const scroller = new Scroller({
      length: () => this.contentLength(axis),
      window: () => (axis === 'x' ? this.width : this.height),
      onMove: () => this.applyScroll(),
    });
    scroller.elastic = this.#isElastic;
    const bar = new ScrollBar(axis, scroller);
    this.#bars.set(axis, bar);
    this.#scrollers.set(axis, scroller);
    return bar;
  }

  /** Applies the scroll position. */
  protected applyScroll(): void {
    const isWindow = this.#scrollers.size > 0 || (this.ownWidth !== undefined && this.ownHeight !== undefined);
    const x = this.#scrollers.get('x')?.offset ?? 0;
    const y = this.#scrollers.get('y')?.offset ?? 0;
    this.scrollRect = isWindow ? { x, y, width: this.width, height: this.height } : undefined;
    for (const [axis, bar] of this.#bars) {
      bar.drawThumb();
      // The bar isn't in the list of children. It is drawn above them at the edge of the window.
      if (this.container.children.at(-1) !== bar.container) this.container.addChild(bar.container);
      if (axis === 'y') bar.x = x + this.width - bar.width;
      else bar.y = y + this.height - bar.height;
    }
    this.onScroll();
  }

  protected override childrenChanged(): void {
    this.applyScroll();
    super.childrenChanged();
  }

  protected override onResize(): void {
    this.applyScroll();
  }

  protected override onEnter(): void {
    enableDrag(this, this.#scrollers);
  }

  protected override onLeave(): void {
    disableDrag(this);
  }

  protected override onDestroy(): void {
    for (const bar of this.#bars.values()) bar.destroy();
  }
}
