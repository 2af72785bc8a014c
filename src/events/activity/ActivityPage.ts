import { TimerManager } from '../../core';
import type { Label, Sprite } from '../../engine';
import { countDown, Page } from '../../ui';

/** How a page tells when its activity ends. */
interface Ending {
  caption: string;
  /** What follows the time that is left. */
  after: string;
  endless: string;
}

export const openUntil = (caption: string): Ending => ({ caption, after: '后结束', endless: '永远开放！' });
export const timeLeft = (caption: string): Ending => ({ caption, after: '', endless: '999天' });

/** What the activity centre shows behind a tab: the state of an activity as the server tells it. */
export abstract class ActivityPage<M, V extends Sprite = Sprite> extends Page<V> {
  protected readonly ending: Ending = openUntil('活动时间：');

  abstract update(message: M): void;

  /** The time until an activity ends; -1 for one that never does, none while the server has not told it. */
  protected showEnd(label: Label, seconds?: number): void {
    const { caption, after, endless } = this.ending;
    if (seconds === undefined) {
      label.text = `${caption}未开启`;
      return;
    }
    countDown(label, seconds, {
      words: (left) => `${caption}${TimerManager.toDayHourMin(left)}${after}`,
      over: `${caption}已结束`,
      endless: `${caption}${endless}`,
    });
  }
}

/** Numbers of a table's list, by comma. */
export const numbersIn = (column?: string): number[] => (column ? column.split(',').map(Number) : []);
