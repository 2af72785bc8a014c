import type { Container } from 'pixi.js';
import { cutouts } from './cutouts';
import { Draw } from './draw';
import type { Area } from './geometry';
import { applyFilters, type ColorMatrix, clip } from './look';
import { finite } from './numbers';
import { Placed } from './placed';

/** Appearance of a node and its descendants. */
export abstract class Visual extends Placed {
  abstract override readonly parent: Visual | undefined;
  /** "bitmap" limits the effect of cutouts to this node and its descendants. */
  cacheAs: 'bitmap' | undefined;

  #isGray = false;
  #isDisabled = false;
  #matrices: readonly ColorMatrix[] | undefined;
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
    if (this.isStaged) this.onVisibleChange(value);
    this.container.visible = value;
  }

  /** Called before a node on the stage is shown or hidden. */
  protected onVisibleChange(_isShown: boolean): void {}

  /** Shown in grey; still takes taps. */
  get gray(): boolean {
    return this.#isGray;
  }
  set gray(value: boolean) {
    if (this.destroyed || value === this.#isGray) return;
    this.#isGray = value;
    this.#updateFilters();
  }

  /** Shown in grey. The node and its descendants take no taps. */
  get disabled(): boolean {
    return this.#isDisabled;
  }
  set disabled(value: boolean) {
    if (this.destroyed || value === this.#isDisabled) return;
    this.#isDisabled = value;
    this.#updateFilters();
  }

  get filters(): readonly ColorMatrix[] | undefined {
    return this.#matrices;
  }
  set filters(value: readonly ColorMatrix[] | undefined) {
    if (this.destroyed) return;
    this.#matrices = value;
    this.#updateFilters();
  }

  #updateFilters(): void {
    applyFilters(this.container, this.#matrices ?? [], this.#isGray || this.#isDisabled);
  }

  /** The visible part of the content. Its corner is drawn at the node's origin. */
  get scrollRect(): Area | undefined {
    return this.clipArea && { ...this.clipArea };
  }
  set scrollRect(area: Area | undefined) {
    if (this.destroyed) return;
    this.clipArea = area && {
      x: finite(area.x),
      y: finite(area.y),
      width: Math.max(0, finite(area.width)),
      height: Math.max(0, finite(area.height)),
    };
    this.movePivot(this.pivotX, this.pivotY);
    clip(this.container, this.clipArea);
  }

  /** Cuts the node's shape out of the nearest ancestor with `cacheAs` "bitmap". */
  get blendMode(): 'destination-out' | undefined {
    return this.#blend;
  }
  set blendMode(value: 'destination-out' | undefined) {
    if (this.destroyed || value === this.#blend) return;
    this.#blend = value;
    this.container.blendMode = value ? 'erase' : 'inherit';
    if (!value) this.container.renderable = true;
    cutouts.update(this);
  }

  get draw(): Draw {
    this.#drawing ??= new Draw((graphics) => this.underlay(graphics));
    return this.#drawing;
  }

  /** Adds a renderer object below the children and above objects added before. */
  protected underlay(view: Container): void {
    const lowest = this.children[0];
    if (lowest) this.container.addChildAt(view, this.container.getChildIndex(lowest.container));
    else this.container.addChild(view);
  }
}
