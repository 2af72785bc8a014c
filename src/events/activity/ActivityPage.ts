import { TimerManager } from '../../core';
import type { Label, Sprite } from '../../engine';
import { countDown, Page } from '../../ui';

/** Texts around the time left. */
interface Ending {
  caption: string;
  /** Suffix of the time left. */
  after: string;
  endless: string;
}

export const openUntil = (caption: string): Ending => ({ caption, after: '后结束', endless: '永远开放！' });
export const timeLeft = (caption: string): Ending => ({ caption, after: '', endless: '999天' });

/** A page of the activity centre. It shows the state of one activity as sent by the server. */
export abstract class ActivityPage<M, V extends Sprite = Sprite> extends Page<V> {
  protected readonly ending: Ending = openUntil('活动时间：');

  abstract update(message: M): void;

  /** Shows the time left: -1 means no end, `undefined` that the server has not sent it yet. */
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

/** Parses a comma-separated table column. */
export const numbersIn = (column?: string): number[] => (column ? column.split(',').map(Number) : []);
