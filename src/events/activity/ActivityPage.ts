import { TimerManager } from '../../core';
import type { Label, Sprite } from '../../engine';
import { countDown, Page } from '../../ui';

/** What the activity centre shows behind a tab: the state of an activity as the server tells it. */
export abstract class ActivityPage<M, V extends Sprite = Sprite> extends Page<V> {
  abstract update(message: M): void;

  /** The time until an activity ends; -1 for one that never does. */
  protected showEnd(label: Label, seconds: number): void {
    countDown(label, seconds, {
      words: (left) => `${TimerManager.toDayHourMin(left)}后结束`,
      over: '已结束',
      endless: '永远开放！',
    });
  }
}

/** Numbers of a table's list, by comma. */
export const numbersIn = (column = ''): number[] => column.split(',').map(Number);
