import { EventManager, SoundsManager, TimerManager } from '../core';
import type { Clip, List, Sprite } from '../engine';
import { CollectionDataManager } from '../state';
import { BaseMediator, type Placing } from './BaseMediator';
import { ExplainTip } from './dialogs/ExplainTip';
import { NewGuideManager } from './guide';
import { LayerManager } from './LayerManager';
import { ModuleManager } from './ModuleManager';
import { TabRow } from './TabRow';
import { type ScreenGroup, UIManager } from './UIManager';

/** In seconds. */
const QUARTER = 900;

/**
 * A screen of a feature: it stands over the others, and its buttons and lists do what they do on nearly all.
 *
 * It is a window if it has a shade: a `cover` in its layout, as in `framedWindow`, or `{ mask: true }` when it is shown.
 * The shade dims and blocks all beneath; `closeBeside` closes the window on a tap there. The head bar and the bottom tabs
 * stay in reach of what stands on the UI layer, and a tap on a tab closes it; the top and tip layers lie over them.
 */
export abstract class Screen<V extends Sprite = Sprite> extends BaseMediator<V> {
  protected override readonly groups: readonly ScreenGroup[] = ['UIObjs'];
  /** Under which of the `pages` the usage records count the screen. */
  protected readonly page?: number;

  protected override opened(): void {
    if (this.page) CollectionDataManager.ins.setCurrentPage(this.page);
    if (this.moduleConfig) NewGuideManager.ins.initGuide();
  }

  protected override show(view: V, where: number | Sprite = LayerManager.UI_LAYER, placing?: Placing): V {
    const { many = true } = placing ?? {};
    if (many && where === LayerManager.UI_LAYER) UIManager.ins.add(this, ['tabUIObjs']);
    return super.show(view, where, { ...placing, many });
  }

  protected tapWithSound(control: Sprite, sound: string, fn: () => unknown): void {
    this.tap(control, () => {
      SoundsManager.ins.playEffect(sound);
      fn.call(this);
    });
  }

  protected closeWith(control: Sprite): void {
    this.tap(control, this.closeAloud);
  }

  /** Closes as its button does. */
  protected closeAloud(): void {
    SoundsManager.ins.playEffect('close_click');
    this.dispose();
  }

  /** Shows rules, by their row in the rule table. */
  protected explainWith(control: Sprite, rule: number): void {
    this.tapWithSound(control, 'window_popup', () => this.openChild(new ExplainTip(rule)));
  }

  /** Hides the view while a fight that it has started is shown. */
  protected hideInFights(): void {
    this.listen(EventManager.BATTLE_VISIBLE_VIEW, (isShown = true) => {
      this.view.visible = isShown;
    });
  }

  /** For a window on the tip layer: closes it when a fight, a tab or a module opens, which it would hide. */
  protected closeForOthers(): void {
    UIManager.ins.add(this, ['tabUIObjs']);
    this.listen(EventManager.BOTTOM_BTN_VIEW_SHOW, (isShown) => isShown || this.dispose());
  }

  /**
   * Asks the server again when its day begins while the screen is open. The client doesn't know the server's time zone, but
   * in all of them midnight is at a quarter of an hour, so it asks at each.
   */
  protected atMidnight(ask: () => unknown): void {
    const quarterNow = () => Math.floor(TimerManager.getServerTime() / QUARTER);
    let quarter = quarterNow();
    this.every(1000, () => {
      if (quarterNow() === quarter) return;
      quarter = quarterNow();
      ask();
    });
  }

  /** What the guide waited for has happened. */
  protected guideStepDone(): void {
    NewGuideManager.ins.dispatchCompelteEvent();
  }

  /**
   * Lets a row of tabs choose; `first` is chosen at once. A tab that the player has not reached tells why; `again` turns also
   * to the tab that is chosen already.
   */
  protected turnWith(
    tabs: readonly Clip[],
    turn: (index: number) => unknown,
    { first = 0, again = false } = {},
  ): TabRow {
    const row = new TabRow(tabs, (index) => turn.call(this, index));
    for (const [i, tab] of tabs.entries())
      this.tapWithSound(tab, 'cutover_click', () => {
        if (i === row.index && !again) return;
        if (ModuleManager.ins.getModuleOpenById(tab.data, tab)) row.choose(i);
      });
    row.choose(first);
    return row;
  }

  /** Lets a row of tabs turn pages. A page is made when its tab is chosen, and closes when another is, unless all are `kept`. */
  protected turnPages(
    tabs: readonly Clip[],
    pages: readonly (() => Screen)[],
    { kept = false, ...how }: { kept?: boolean; first?: number; again?: boolean } = {},
  ): TabRow {
    const open = new Map<number, Screen>();
    return this.turnWith(
      tabs,
      (index) => {
        for (const [i, page] of open) {
          page.getView().visible = i === index;
          if (kept) continue;
          open.delete(i);
          this.closeChild(page);
        }
        const make = pages[index];
        if (make && !open.has(index)) open.set(index, this.openChild(make()));
      },
      how,
    );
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
