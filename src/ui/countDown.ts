import { TimerManager } from '../core';
import { type Label, timers } from '../engine';

const SECOND = 1000;

interface Words {
  /** Text for the remaining seconds, by default hours, minutes and seconds. */
  words?: (left: number) => string;
  /** Text after the last second, or a callback for the moment when no time is left. */
  over?: string | (() => unknown);
  /** Text for a negative time, which means no end. */
  endless?: string;
}

/**
 * Shows the remaining time in a label and updates it each second by the server's clock. `until` is a number of seconds,
 * or a 64-bit server time in milliseconds. Replaces a countdown that the label already shows.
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
