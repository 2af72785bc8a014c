import { SoundsManager } from '../core';
import type { List, Sprite } from '../engine';
import { BaseMediator, type Placing } from './BaseMediator';
import { ExplainTip } from './dialogs/ExplainTip';
import { LayerManager } from './LayerManager';
import type { ScreenGroup } from './UIManager';

/** A screen of a feature: it stands beside the others, and its buttons and lists do what they do on nearly all. */
export abstract class Screen<V extends Sprite = Sprite> extends BaseMediator<V> {
  protected override readonly groups: readonly ScreenGroup[] = ['UIObjs'];

  protected override show(view: V, layerId: number = LayerManager.UI_LAYER, placing: Placing = { many: true }): V {
    return super.show(view, layerId, placing);
  }

  protected tapWithSound(control: Sprite, sound: string, fn: () => unknown): void {
    this.tap(control, () => {
      SoundsManager.ins.playEffect(sound);
      fn.call(this);
    });
  }

  protected closeWith(control: Sprite): void {
    this.tapWithSound(control, 'close_click', this.dispose);
  }

  /** Shows rules, by their row in the rule table. */
  protected explainWith(control: Sprite, rule: number): void {
    this.tapWithSound(control, 'window_popup', () => this.openChild(new ExplainTip(rule)));
  }

  /** Fills a list anew. `tapped` hears which control of a row was hit; without one that takes taps, the row itself. */
  protected fill<T, L extends List<any, any>>(
    list: L,
    entries: readonly T[],
    draw: (row: L['cells'][number], entry: T, index: number) => unknown,
    tapped?: (entry: T, hit: Sprite | undefined, row: L['cells'][number]) => unknown,
  ): void {
    list.renderHandler = (row, index) => draw.call(this, row, entries[index] as T, index);
    list.mouseHandler =
      tapped &&
      (({ type, target }, index) => {
        const row = list.cellAt(index);
        if (type === 'click' && row) tapped.call(this, entries[index] as T, target, row);
      });
    list.array = [...entries];
  }
}
