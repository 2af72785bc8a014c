/*
 * Keeps the stack of display layers and places views on it. `init` attaches the layers to the
 * stage from back to front. Callers then name a layer by id, which `getLayer` resolves to the
 * `MyLayer` that adds or replaces the view and handles its shade.
 */
import { GameConfig } from '../core';
import { type Sprite, stage } from '../engine';
import { MyLayer } from './MyLayer';

/** Half the free space, rounded down, also for negative values. */
const middle = (free: number): number => Math.trunc(free) >> 1;

/** The nine display layers, from the battle's background to the floating tips. */
export class LayerManager {
  /**
   * These ids are indexes into `layers`, so both must keep the same order.
   */
  static readonly BG_LAYER = 0;
  static readonly BG_FAR_LAYER = 1;
  static readonly BG_EFFECT_LAYER = 2;
  static readonly ROLE_LAYER = 3;
  static readonly BG_NEAR_LAYER = 4;
  static readonly EFFECT_LAYER = 5;
  static readonly UI_LAYER = 6;
  static readonly TOP_LAYER = 7;
  static readonly TIP_LAYER = 8;

  static readonly ins = new LayerManager();

  readonly bgLayer = new MyLayer();
  readonly bgPreLayer = new MyLayer();
  readonly bgEffectLayer = new MyLayer();
  readonly roleLayer = new MyLayer();
  readonly bgNearLayer = new MyLayer();
  readonly effectLayer = new MyLayer();
  readonly uiLayer = new MyLayer();
  readonly topLayer = new MyLayer();
  readonly tipLayer = new MyLayer();

  /** Indexed by layer id, from back to front. */
  private readonly layers = [
    this.bgLayer,
    this.bgPreLayer,
    this.bgEffectLayer,
    this.roleLayer,
    this.bgNearLayer,
    this.effectLayer,
    this.uiLayer,
    this.topLayer,
    this.tipLayer,
  ] as const;

  init(): void {
    for (const layer of this.layers) stage.addChild(layer);
  }

  getLayer(layerId: number): MyLayer {
    const layer = this.layers[layerId];
    if (!layer) throw new RangeError(`no layer ${layerId}`);
    return layer;
  }

  /**
   * Centring overwrites the view's position using its current size; pass `isCenter` false to keep
   * its own x and y.
   */
  addToLayer(view: Sprite, layerId: number, isMask = false, isMany = false, isCenter = true): void {
    if (isCenter) {
      // A view 5 wider than the stage gets x = -3.
      view.x = middle(GameConfig.STAGE_WIDTH - view.width);
      view.y = middle(GameConfig.STAGE_HEIGHT - view.height);
    }
    this.getLayer(layerId).add(view, isMask, isMany);
  }

  /**
   * The view leaves whatever parent it has; `layerId` must still be valid, even without a view.
   */
  removeToLayer(view: Sprite | undefined, layerId: number): void {
    this.getLayer(layerId).remove(view);
  }
}
