import { GameConfig } from '../core';
import { Sprite } from '../engine';
import { comeIn, Shade, shadeOf } from './Shade';

/**
 * One display layer, with its single view and the windows over it. A window is modal by the shade beneath it: the one in
 * its own layout, or else the layer's, which always lies right beneath the newest window that was added with a mask.
 */
export class MyLayer extends Sprite {
  /** The shade that the layer lends; none while nobody needs it. */
  maskSprite: Shade | undefined;
  /** The view that gives way to the next single one. */
  curView: Sprite | undefined;
  private readonly masked = new Set<Sprite>();

  constructor() {
    super();
    this.on('beside', this, () => this.newestMasked()?.emit('beside'));
  }

  /** How many views need the layer's shade. */
  get maskCount(): number {
    return this.masked.size;
  }

  /** Whether a window lies over the single view. */
  get hasWindow(): boolean {
    return this.children.at(-1) !== this.curView;
  }

  /** Puts a view on top. One of many is a window and leaves the single view in its place. */
  add(view: Sprite, isMask = false, isMany = false): void {
    const isNew = view.parent !== this;
    const shade = shadeOf(view);
    if (isMask && !shade) this.masked.add(view);
    else this.masked.delete(view);
    if (!isMany && this.curView !== view) this.curView?.removeSelf();
    this.addChild(view);
    if (!isMany) this.curView = view;
    // What stands on an opaque ground is no window but a place.
    else if (isNew && (shade ? shade.alpha < 1 : isMask)) comeIn(view);
  }

  remove(view: Sprite | undefined): void {
    view?.removeSelf();
  }

  /** Views also go by themselves, when they are destroyed or put elsewhere. */
  protected override childrenChanged(): void {
    super.childrenChanged();
    if (this.curView?.parent !== this) this.curView = undefined;
    for (const view of this.masked) if (view.parent !== this) this.masked.delete(view);
    this.placeMask(this.newestMasked());
  }

  private newestMasked(): Sprite | undefined {
    return this.masked.size ? this.children.findLast((view) => this.masked.has(view)) : undefined;
  }

  private placeMask(above: Sprite | undefined): void {
    const mask = this.maskSprite;
    if (above) {
      this.maskSprite ??= darkShade();
      const index = this.children.filter((view) => view !== mask).indexOf(above);
      if (!mask || this.childAt(index) !== mask) this.addChildAt(this.maskSprite, index);
    } else if (mask) {
      this.maskSprite = undefined;
      mask.destroy();
    }
  }
}

function darkShade(): Shade {
  const shade = new Shade();
  shade.width = GameConfig.STAGE_WIDTH;
  shade.height = GameConfig.STAGE_HEIGHT;
  shade.draw.rect(0, 0, GameConfig.STAGE_WIDTH, GameConfig.STAGE_HEIGHT, '#000000', 0.5);
  return shade;
}
