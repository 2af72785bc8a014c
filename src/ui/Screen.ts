import { EventManager, SoundsManager } from '../core';
import type { Clip, List, Sprite } from '../engine';
import { CollectionDataManager } from '../state';
import { BaseMediator, type ShowOptions } from './BaseMediator';
import { ExplainTip } from './dialogs/ExplainTip';
import { NewGuideManager } from './guide';
import { LayerManager } from './LayerManager';
import { ModuleManager } from './ModuleManager';
import { TabRow } from './TabRow';
import { type ScreenGroup, UIManager } from './UIManager';

/**
 * Base of feature screens, with the usual behaviour of buttons, tabs and lists.
 *
 * A screen is a window if it has a shade: a `cover` in its layout, as in `framedWindow`, or `{ mask: true }` in `show`.
 * The shade dims and blocks everything beneath; `closeBeside` closes the window on a tap there. The head bar and the
 * bottom tabs remain usable above the UI layer, and selecting a tab closes the screen. The top and tip layers cover
 * both.
 */
export abstract class Screen<V extends Sprite = Sprite> extends BaseMediator<V> {
  protected override readonly groups: readonly ScreenGroup[] = ['UIObjs'];
  /** One of the `pages` under which the usage records count the screen. */
  protected readonly page?: number;

  protected override opened(): void {
    if (this.page) CollectionDataManager.ins.setCurrentPage(this.page);
    if (this.moduleConfig) NewGuideManager.ins.initGuide();
  }

  protected override show(view: V, where: number | Sprite = LayerManager.UI_LAYER, options?: ShowOptions): V {
    const { many = true } = options ?? {};
    if (many && where === LayerManager.UI_LAYER) UIManager.ins.add(this, ['tabUIObjs']);
    return super.show(view, where, { ...options, many });
  }

  protected tapWithSound(control: Sprite, sound: string, fn: () => unknown): void {
    this.tap(control, () => {
      SoundsManager.ins.playEffect(sound);
      fn.call(this);
    });
  }

  protected closeWith(control: Sprite): void {
    this.tap(control, this.closeWithSound);
  }

  /** Closes with the sound of the close button. */
  protected closeWithSound(): void {
    SoundsManager.ins.playEffect('close_click');
    this.dispose();
  }

  /** Opens the rules on a tap, by their row in the rule table. */
  protected explainWith(control: Sprite, rule: number): void {
    this.tapWithSound(control, 'window_popup', () => this.openChild(new ExplainTip(rule)));
  }

  /** Hides the view during a fight that was started from it. */
  protected hideInFights(): void {
    this.listen(EventManager.BATTLE_VISIBLE_VIEW, (isShown = true) => {
      this.view.visible = isShown;
    });
  }

  /** For screens on the top and tip layers: closes the screen when a fight, a tab or a module opens beneath it. */
  protected closeForOthers(): void {
    UIManager.ins.add(this, ['tabUIObjs']);
    this.listen(EventManager.BOTTOM_BTN_VIEW_SHOW, (isShown) => isShown || this.dispose());
  }

  /** Reports that the current guide step is completed. */
  protected guideStepDone(): void {
    NewGuideManager.ins.dispatchCompelteEvent();
  }

  /**
   * Binds a row of tabs and selects the tab `first`. A locked tab shows why it is locked. `again` also calls `onSelect` for
   * the tab that is already selected.
   */
  protected bindTabs(
    tabs: readonly Clip[],
    onSelect: (index: number) => unknown,
    { first = 0, again = false } = {},
  ): TabRow {
    const row = new TabRow(tabs, (index) => onSelect.call(this, index));
    for (const [i, tab] of tabs.entries())
      this.tapWithSound(tab, 'cutover_click', () => {
        if (i === row.index && !again) return;
        if (ModuleManager.ins.getModuleOpenById(tab.data, tab)) row.choose(i);
      });
    row.choose(first);
    return row;
  }

  /** Binds a row of tabs to pages. A page is created when its tab is selected and closed when another is. */
  protected bindPages(
    tabs: readonly Clip[],
    pages: readonly (() => Screen)[],
    options?: { first?: number; again?: boolean },
  ): TabRow {
    let page: Screen | undefined;
    return this.bindTabs(
      tabs,
      (index) => {
        if (page) this.closeChild(page);
        const make = pages[index];
        page = make && this.openChild(make());
      },
      options,
    );
  }

  /** Fills a list, with methods of the screen as callbacks. */
  protected fill<T, L extends List<any, any>>(
    list: L,
    entries: readonly T[],
    draw: (row: L['cells'][number], entry: T, index: number) => unknown,
    tapped?: (entry: T, hit: Sprite | undefined, row: L['cells'][number]) => unknown,
  ): void {
    list.fill(entries, draw.bind(this), tapped?.bind(this));
  }
}
