import type { PointerNews } from '../input';
import { Sprite } from '../sprite';
import type { ScrollBar } from './scrollbar';

/** A cell of a list; it holds its entry, and the fields that its template names. */
export interface Cell<T = unknown> extends Sprite {
  dataSource: T;
}

/** Draws its data with as many cells as the window can show. Cells are reused: a renderer sets every part both ways. */
export declare class List<T = any, C extends Sprite = any> extends Sprite {
  repeatX: number;
  repeatY: number;
  spaceX: number;
  spaceY: number;
  get array(): T[];
  set array(data: T[] | undefined | null);
  renderHandler: ((cell: C & Cell<T>, index: number) => unknown) | undefined;
  mouseHandler: ((event: PointerNews, index: number) => unknown) | undefined;
  selectHandler: ((index: number) => unknown) | undefined;
  selectEnable: boolean;
  selectedIndex: number;
  readonly selectedItem: T | undefined;
  readonly cells: readonly (C & Cell<T>)[];
  cellAt(index: number): (C & Cell<T>) | undefined;
  refresh(): void;
  vScrollBarSkin: string | undefined;
  hScrollBarSkin: string | undefined;
  readonly scrollBar: ScrollBar | undefined;
  elastic: boolean;
  scrollTo(index: number): void;
}
