import { GameConfig } from '../core';
import { Sprite } from '../engine';
import { animateEntrance, animateExit, fadeIn, Shade, shadeOf } from './Shade';

/**
 * One display layer with a single view and the windows above it. Windows are modal: each has a shade in its own layout,
 * or uses the layer's shade, which is always placed right beneath the newest window that needs it.
 */
export class MyLayer extends Sprite {
  /** The layer's own shade, created while a window needs it. */
  maskSprite: Shade | undefined;
  /** The view that the next single view replaces. */
  curView: Sprite | undefined;
  private readonly masked = new Set<Sprite>();

  constructor() {
    super();
    this.on('beside', this, () => this.newestMasked()?.emit('beside'));
  }

  /** Number of views that use the layer's shade. */
  get maskCount(): number {
    return this.masked.size;
  }

  /** Adds a view on top. `isMany` adds it as a window and keeps the single view. */
  add(view: Sprite, isMask = false, isMany = false): void {
    const isNew = view.parent !== this;
    const shade = shadeOf(view);
    if (isMask && !shade) this.masked.add(view);
    else this.masked.delete(view);
    if (!isMany && this.curView !== view) this.curView?.removeSelf();
    this.addChild(view);
    if (!isMany) this.curView = view;
    // A view with an opaque backdrop is a full screen, not a window: no entrance animation.
    else if (isNew && (shade ? shade.alpha < 1 : isMask)) animateEntrance(view);
  }

  remove(view: Sprite | undefined): void {
    view?.removeSelf();
  }

  override removeChild(view: Sprite): void {
    if (view.parent === this) animateExit(view);
    super.removeChild(view);
  }

  /** Views also leave when they are destroyed or moved to another parent. */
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
    if (above) {
      this.maskSprite ??= darkShade();
      const mask = this.maskSprite;
      const index = this.children.filter((view) => view !== mask).indexOf(above);
      if (this.childAt(index) !== mask) this.addChildAt(mask, index);
    } else {
      const mask = this.maskSprite;
      this.maskSprite = undefined;
      mask?.destroy();
    }
  }
}

function darkShade(): Shade {
  const shade = new Shade();
  shade.width = GameConfig.STAGE_WIDTH;
  shade.height = GameConfig.STAGE_HEIGHT;
  shade.draw.rect(0, 0, GameConfig.STAGE_WIDTH, GameConfig.STAGE_HEIGHT, '#000000', 0.5);
  fadeIn(shade);
  return shade;
}
