import type { Clip, Sprite } from '../engine';

const CHOSEN = 0;
const AT_REST = 1;
/** The chosen tab stands out by so much, and its words with it. */
const RISE = 8;

/**
 * Tabs that are controls of their own, from the layout part `tab`. They stand in the layout right before the page that they
 * turn: the chosen one comes to the front of it.
 */
export class TabRow {
  /** The chosen tab, -1 before there is one. */
  index = -1;
  private readonly page: Sprite | undefined;

  constructor(
    private readonly tabs: readonly Clip[],
    private readonly turn: (index: number) => unknown,
  ) {
    const row = tabs[0]?.parent;
    const places = tabs.map((tab) => row?.childIndex(tab) ?? 0);
    this.page = row?.childAt(Math.max(...places) + 1);
  }

  choose(index: number): void {
    this.index = index;
    for (const [i, tab] of this.tabs.entries()) this.show(tab, i === index);
    this.turn(index);
  }

  private show(tab: Clip, isChosen: boolean): void {
    tab.index = isChosen ? CHOSEN : AT_REST;
    for (const words of tab.children) words.pivotY = isChosen ? RISE : 0;
    const { page } = this;
    const row = page?.parent;
    if (!row) return;
    const isInFront = row.childIndex(tab) > row.childIndex(page);
    // Taking the tab out of the row moves the page by one, so the same place is now on its other side.
    if (isInFront !== isChosen) row.setChildIndex(tab, row.childIndex(page));
  }
}
