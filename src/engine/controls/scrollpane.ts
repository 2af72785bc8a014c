import { Sprite } from '../sprite';
import { type Axis, disableDrag, enableDrag } from './drags';
import { HScrollBar, ScrollBar, VScrollBar } from './scrollbar';
import { Scroller } from './scroller';

/** A window on content that may be longer. It scrolls along each axis that has a bar; nobody needs to see the bar. */
export abstract class ScrollPane extends Sprite {
  readonly #scrollers = new Map<Axis, Scroller>();
  readonly #bars = new Map<Axis, ScrollBar>();
  #isElastic = false;

  /** How far the content reaches. */
  protected abstract reach(axis: Axis): number;
  /** Runs whenever other content may show. */
  protected onScroll(): void {}

  override get catches(): boolean {
    return this.#scrollers.size > 0;
  }

  /** Set to any path, also "", it makes the content scroll up and down. */
  get vScrollBarSkin(): string | undefined {
    return this.#bars.get('y')?.skin;
  }
  set vScrollBarSkin(skin: string | undefined) {
    this.#fit('y', skin);
  }

  get hScrollBarSkin(): string | undefined {
    return this.#bars.get('x')?.skin;
  }
  set hScrollBarSkin(skin: string | undefined) {
    this.#fit('x', skin);
  }

  /** The bar that a skin brought, or a child that is one. */
  get scrollBar(): ScrollBar | undefined {
    return this.#bars.get('y') ?? this.#bars.get('x');
  }

  /** Whether the content can be pulled past its ends. */
  get elastic(): boolean {
    return this.#isElastic;
  }
  set elastic(value: boolean) {
    this.#isElastic = value;
    for (const bar of this.#bars.values()) bar.elastic = value;
  }

  #fit(axis: Axis, skin: string | undefined): void {
    if (this.destroyed) return;
    if (skin === undefined) {
      this.#bars.get(axis)?.destroy();
      this.#bars.delete(axis);
      this.#scrollers.delete(axis);
      this.follow();
    } else {
      const bar = this.#bars.get(axis) ?? (axis === 'y' ? new VScrollBar() : new HScrollBar());
      bar.skin = skin;
      this.#take(bar);
    }
  }

  #take(bar: ScrollBar): void {
    const { axis } = bar;
    if (this.#bars.get(axis) === bar) return;
    const scroller = new Scroller({
      length: () => this.reach(axis),
      window: () => (axis === 'x' ? this.width : this.height),
      moved: () => this.follow(),
    });
    this.#bars.set(axis, bar);
    this.#scrollers.set(axis, scroller);
    bar.serve(scroller);
    if (this.#isElastic) bar.elastic = true;
    this.follow();
  }

  /** Moves the content behind the window to where it stands now. */
  protected follow(): void {
    const isWindow = this.#scrollers.size > 0 || (this.ownWidth !== undefined && this.ownHeight !== undefined);
    const x = this.#scrollers.get('x')?.shift ?? 0;
    const y = this.#scrollers.get('y')?.shift ?? 0;
    this.scrollRect = isWindow ? { x, y, width: this.width, height: this.height } : undefined;
    for (const [axis, bar] of this.#bars) {
      bar.follow();
      if (bar.parent) continue;
      // a bar that came with a skin is no child: it lies above them at the window's edge
      if (this.container.children.at(-1) !== bar.container) this.container.addChild(bar.container);
      if (axis === 'y') bar.x = x + this.width - bar.width;
      else bar.y = y + this.height - bar.height;
    }
    this.onScroll();
  }

  protected override childrenChanged(): void {
    for (const child of this.children) if (child instanceof ScrollBar) this.#take(child);
    this.follow();
    super.childrenChanged();
  }

  protected override onResize(): void {
    this.follow();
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
