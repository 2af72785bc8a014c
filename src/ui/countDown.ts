import { TimerManager } from '../core';
import { type Label, timers } from '../engine';

const SECOND = 1000;

interface Words {
  /** What the label reads while so many seconds are left; hours, minutes and seconds if it isn't said. */
  words?: (left: number) => string;
  /** What it reads after the last second, or what to do as soon as none is left. */
  over?: string | (() => unknown);
  /** What it reads if there is no end, which is a time below 0. */
  endless?: string;
}

/**
 * Shows in a label how much time is left, at once and then each second by the server's clock, and ends once. `until` counts
 * seconds, or is a 64-bit time of the server in milliseconds. A label that counts already starts anew.
 */
export function countDown(label: Label, until: number | bigint, words: Words = {}): void {
  timers.stop(label, tick);
  if (until < 0) {
    label.text = words.endless ?? '';
    return;
  }
  const end = typeof until === 'bigint' ? Number(until) : serverTime() + until * SECOND;
  write(label, secondsTo(end), words);
  timers.every(SECOND, label, tick, [label, end, words]);
}

const serverTime = (): number => Number(TimerManager.getServerMillisecond());
const secondsTo = (end: number): number => Math.round((end - serverTime()) / SECOND);

function write(label: Label, left: number, { words = TimerManager.toHourMinSecond }: Words): void {
  label.text = words(Math.max(0, left));
}

function tick(label: Label, end: number, words: Words): void {
  const { over } = words;
  const left = secondsTo(end);
  if (left >= 0) write(label, left, words);
  const isOver = typeof over === 'function' ? left <= 0 : left < 0;
  if (!isOver) return;
  timers.stop(label, tick);
  if (typeof over === 'function') over();
  else if (over !== undefined) label.text = over;
}
