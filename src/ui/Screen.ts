import { SoundsManager } from '../core';
import type { List, Sprite } from '../engine';
import { BaseMediator, type Placing } from './BaseMediator';
import { ExplainTip } from './dialogs/ExplainTip';
import { LayerManager } from './LayerManager';
import { type ScreenGroup, UIManager } from './UIManager';

/**
 * A screen of a feature: it stands over the others, and its buttons and lists do what they do on nearly all.
 *
 * It is a window if it has a shade: a `cover` in its layout, as in `framedWindow`, or `{ mask: true }` when it is shown.
 * The shade dims and blocks all beneath; `closeBeside` closes the window on a tap there. The head bar and the bottom tabs
 * stay in reach of what stands on the UI layer, and a tap on a tab closes it; the top and tip layers lie over them.
 */
export abstract class Screen<V extends Sprite = Sprite> extends BaseMediator<V> {
  protected override readonly groups: readonly ScreenGroup[] = ['UIObjs'];

  protected override show(view: V, layerId: number = LayerManager.UI_LAYER, placing?: Placing): V {
    const { many = true } = placing ?? {};
    if (many && layerId === LayerManager.UI_LAYER) UIManager.ins.add(this, ['tabUIObjs']);
    return super.show(view, layerId, { ...placing, many });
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
