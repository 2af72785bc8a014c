import type { Container } from 'pixi.js';
import { cutouts } from './cutouts';
import { Draw } from './draw';
import { type ColorMatrix, clip, colour } from './look';
import { finite } from './numbers';
import { type Area, Placed } from './placed';

/** How a node and all below it look. */
export abstract class Visual extends Placed {
  abstract override readonly parent: Visual | undefined;

  #isGray = false;
  #isDisabled = false;
  #matrices: readonly ColorMatrix[] | undefined;
  #cache: 'bitmap' | 'none' | undefined;
  #blend: 'destination-out' | undefined;
  #drawing: Draw | undefined;

  get alpha(): number {
    return this.container.alpha;
  }
  set alpha(value: number) {
    if (!this.destroyed) this.container.alpha = Math.min(1, Math.max(0, finite(value)));
  }

  get visible(): boolean {
    return this.container.visible;
  }
  set visible(value: boolean) {
    if (this.destroyed || value === this.container.visible) return;
    if (this.isStaged) this.beforeShown(value);
    this.container.visible = value;
  }

  /** Runs before a node on the stage is shown or hidden. */
  protected beforeShown(_isShown: boolean): void {}

  /** Grey, and takes taps as before. */
  get gray(): boolean {
    return this.#isGray;
  }
  set gray(value: boolean) {
    if (this.destroyed || value === this.#isGray) return;
    this.#isGray = value;
    this.#applyColour();
  }

  /** Grey, and no taps for the node or anything below it. */
  get disabled(): boolean {
    return this.#isDisabled;
  }
  set disabled(value: boolean) {
    if (this.destroyed || value === this.#isDisabled) return;
    this.#isDisabled = value;
    this.#applyColour();
  }

  get filters(): readonly ColorMatrix[] | undefined {
    return this.#matrices;
  }
  set filters(value: readonly ColorMatrix[] | undefined) {
    if (this.destroyed) return;
    this.#matrices = value;
    this.#applyColour();
  }

  #applyColour(): void {
    colour(this.container, this.#matrices ?? [], this.#isGray || this.#isDisabled);
  }

  /** Shows this part of the content, its corner on the node's origin. */
  get scrollRect(): Area | undefined {
    return this.window && { ...this.window };
  }
  set scrollRect(area: Area | undefined) {
    if (this.destroyed) return;
    this.window = area && {
      x: finite(area.x),
      y: finite(area.y),
      width: Math.max(0, finite(area.width)),
      height: Math.max(0, finite(area.height)),
    };
    this.movePivot(this.pivotX, this.pivotY);
    clip(this.container, this.window);
  }

  /** A hint: nothing below is ever shown out of date. */
  get cacheAs(): 'bitmap' | 'none' | undefined {
    return this.#cache;
  }
  set cacheAs(value: 'bitmap' | 'none' | undefined) {
    if (!this.destroyed) this.#cache = value;
  }

  /** Cuts the picture of the nearest ancestor that is cached as a bitmap. */
  get blendMode(): 'destination-out' | undefined {
    return this.#blend;
  }
  set blendMode(value: 'destination-out' | undefined) {
    if (this.destroyed || value === this.#blend) return;
    this.#blend = value;
    this.container.blendMode = value ? 'erase' : 'inherit';
    if (!value) this.container.renderable = true;
    cutouts.watch(this);
  }

  get draw(): Draw {
    this.#drawing ??= new Draw((graphics) => this.underlay(graphics));
    return this.#drawing;
  }

  /** Puts an object of the renderer beneath the children, above those put there before. */
  protected underlay(view: Container): void {
    const lowest = this.children[0];
    if (lowest) this.container.addChildAt(view, this.container.getChildIndex(lowest.container));
    else this.container.addChild(view);
  }
}
