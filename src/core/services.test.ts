/*
 * Checks the event bus, the keyed loop timers, the time formats and the text table against fixed
 * expectations. Timers and the clock come from `provideHost`, so the tests never wait for real
 * time. The host and the server offset outlive a single test, which is why a hook resets both
 * after each one.
 */
import { afterEach, describe, expect, test } from 'vitest';
import { provideHost } from '../engine/clock';
import { EventManager } from './EventManager';
import { LG } from './LG';
import { LoopManager } from './LoopManager';
import { TimerManager } from './TimerManager';

afterEach(() => {
  provideHost();
  TimerManager.SERVER_TIME_LATER = 0;
});

describe('events', () => {
  const bus = new EventManager();
  const heard: unknown[] = [];
  // The rest parameter records how many arguments arrived, so a call without data can be told from
  // one with `undefined`.
  const listener = (name: string, act?: () => void) => ({
    call(...data: unknown[]) {
      heard.push([name, ...data]);
      act?.();
    },
  });
  // The array is emptied in place because the listeners hold on to it. The bus is shared too, and
  // leftover listeners would be heard in the next test.
  afterEach(() => {
    heard.length = 0;
    bus.removeEvent('news');
  });

  test('payloads such as 0 and false are passed, undefined and null are not', () => {
    const a = listener('a');
    bus.addEvent('news', a, a.call);
    for (const data of [0, false, '', null, undefined]) bus.dispatchEvent('news', data as undefined);
    expect(heard).toEqual([['a', 0], ['a', false], ['a', ''], ['a'], ['a']]);
  });

  test('listeners removed or added during an event do not affect the others', () => {
    const late = listener('late');
    // While the event runs, `a` removes itself and `c` and adds `late`. `b` must not be skipped by
    // the shift, `c` is dropped before its turn, and `late` has to wait for another event.
    const a = listener('a', () => {
      bus.removeEvent('news', a);
      bus.removeEvent('news', c);
      bus.addEvent('news', late, late.call);
    });
    const b = listener('b');
    const c = listener('c');
    for (const one of [a, b, c]) bus.addEvent('news', one, one.call);
    bus.dispatchEvent('news');
    expect(heard).toEqual([['a'], ['b']]);
  });

  // Unlike a listener removed singly, `b` still gets the running event. The second dispatch finds
  // nobody, so each name is heard once.
  test('removing all listeners during an event still calls the remaining ones', () => {
    const a = listener('a', () => bus.removeEvent('news'));
    const b = listener('b');
    for (const one of [a, b]) bus.addEvent('news', one, one.call);
    bus.dispatchEvent('news');
    bus.dispatchEvent('news');
    expect(heard).toEqual([['a'], ['b']]);
  });
});

test('a class has one timer, which a one-shot replaces; independent one-shots run in parallel', () => {
  const running = new Map<number, () => void>();
  let handles = 0;
  const start = (fn: () => void) => {
    running.set(++handles, fn);
    return handles;
  };
  // The handle is dropped before the callback runs, as with a real timeout that has fired.
  const startOnce = (fn: () => void) => {
    const handle = start(() => {
      running.delete(handle);
      fn();
    });
    return handle;
  };
  const stop = (handle: unknown) => running.delete(handle as number);
  provideHost({ setInterval: start, setTimeout: startOnce, clearInterval: stop, clearTimeout: stop });
  const tick = () => {
    // Iterates over a copy, since callbacks may start or stop timers during the tick.
    for (const fn of [...running.values()]) fn();
  };

  const loops = new LoopManager();
  const calls: unknown[] = [];
  const note = (data: unknown) => calls.push(data);
  // Two objects with the same `loopKey` stand for one class. The second loop is therefore ignored,
  // while the independent one-shot with data 0 runs beside the first.
  const [one, other] = [{ loopKey: 'Tips' }, { loopKey: 'Tips' }];
  loops.addLoop(33, one, note, 'first');
  loops.addLoop(10, other, note, 'second');
  loops.addLoop(5, other, note, 0, true, false);
  tick();
  expect(calls).toEqual(['first', 0]);

  // This one-shot takes over the key, so 'first' is not heard again. An error that escaped would
  // already fail the test in `tick`.
  loops.addLoop(
    20,
    other,
    () => {
      calls.push('once');
      throw new Error('a failing callback frees its key all the same');
    },
    undefined,
    true,
  );
  calls.length = 0;
  tick();
  expect(calls).toEqual(['once']);
  expect(loops.count).toBe(0);
});

test('times are formatted', () => {
  // Numbers are seconds and bigints milliseconds. 59.2 rounds up to a full minute, 86,401 seconds
  // to two days, and hours run past 24 instead of wrapping.
  const texts = [
    [TimerManager.toHourMin(5400), '1小时30分钟'],
    [TimerManager.toDayHourMin(90061_999n), '1天1小时1分钟'],
    [TimerManager.toHourMinSecond(59.2), '00:01:00'],
    [TimerManager.toHourMinSecond(360_000), '100:00:00'],
    [TimerManager.toHourMinSecond(-5), '00:00:00'],
    [TimerManager.getVagueTimeStr(86_401), '2天'],
    [TimerManager.getVagueTimeStr(61), '2分'],
    [TimerManager.toHourMinSecondUTF(new Date(2019, 2, 5, 8, 7, 9).getTime()), '2019年3月5日08:07:09'],
  ];
  for (const [text, expected] of texts) expect(text).toBe(expected);

  // 999,990,500 + 9,500 gives 1,000,000,000 ms, or 1,000,000 s. The bigint below is a point in
  // time 59,000 ms after that.
  provideHost({ now: () => 999_990_500 });
  TimerManager.SERVER_TIME_LATER = 9_500;
  expect(TimerManager.getServerTime()).toBe(1_000_000);
  expect(TimerManager.getVagueTimeStr(1_000_059_000n)).toBe('59秒');
});

test('texts are found by key, with placeholders replaced', () => {
  LG.parse(undefined);
  // Only the first colon separates key and text, a leading space keeps `#` from marking a remark,
  // and the later `key` wins.
  LG.parse(
    ['a:b:c', '#x:1', ' #y:2', 'empty:', 'note:text##remark', 'line:one\\ntwo', 'key:1', 'key:{1}{0}{1}'].join('\r\n'),
  );
  // Arguments are inserted literally: neither `{0}` nor `$&` is expanded again. A missing argument
  // leaves `{}`.
  const texts: [string, unknown[], string][] = [
    ['a', [], 'b:c'],
    ['#x', [], '#x'],
    [' #y', [], '2'],
    ['empty', [], 'empty'],
    ['note', [], 'text'],
    ['line', [], 'one\ntwo'],
    ['key', [], '{1}{0}{1}'],
    ['key', ['{0}', '$&'], '$&{0}$&'],
    ['key', ['a'], '{}a{}'],
  ];
  for (const [key, args, expected] of texts) expect(LG.getTXT(key, args), key).toBe(expected);
});
