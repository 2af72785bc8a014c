import type { Clip, Sprite } from '../engine';

const SELECTED = 0;
const UNSELECTED = 1;
/** Offset in pixels by which the text of the selected tab is raised. */
const TEXT_OFFSET = 8;

/**
 * Row of tabs made with the layout part `tab`. In the layout they come right before the page that they switch; the
 * selected tab is moved in front of it.
 */
export class TabRow {
  /** Index of the selected tab, or -1. */
  index = -1;
  private readonly page: Sprite | undefined;

  constructor(
    private readonly tabs: readonly Clip[],
    private readonly onSelect: (index: number) => unknown,
  ) {
    const row = tabs[0]?.parent;
    const places = tabs.map((tab) => row?.childIndex(tab) ?? 0);
    this.page = row?.childAt(Math.max(...places) + 1);
  }

  choose(index: number): void {
    this.index = index;
    for (const [i, tab] of this.tabs.entries()) this.show(tab, i === index);
    this.onSelect(index);
  }

  private show(tab: Clip, isSelected: boolean): void {
    tab.index = isSelected ? SELECTED : UNSELECTED;
    for (const words of tab.children) words.pivotY = isSelected ? TEXT_OFFSET : 0;
    const { page } = this;
    const row = page?.parent;
    if (!row) return;
    const isInFront = row.childIndex(tab) > row.childIndex(page);
    // Removing the tab from its parent shifts the page by one, so the same index is now on the other side of it.
    if (isInFront !== isSelected) row.setChildIndex(tab, row.childIndex(page));
  }
}
