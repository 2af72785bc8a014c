/*
 * Feeds encoded bodies straight into the handlers of general answers and of the gate login,
 * without a socket, and checks the query encoding of HttpManager. Schemas and texts are loaded
 * once for all tests, while the clock and its stored offset are reset after each.
 */
import { readFileSync } from 'node:fs';
import { afterEach, expect, test, vi } from 'vitest';
import { EventManager } from '../core/EventManager';
import { LG } from '../core/LG';
import { TimerManager } from '../core/TimerManager';
import { provideHost } from '../engine/clock';
import { ServerHeartHandler, ServerResFailure, ServerResSuccessed } from './generalAnswers';
import { HttpManager } from './HttpManager';
import { provideNotices } from './notices';
import { Protocol } from './Protocol';
import { handlerOf, LOGIN_REFUSED } from './SocketHandler';
import { defineProtoClass, readSchemas, schemaFiles } from './schemas';

readSchemas(schemaFiles.map((file) => readFileSync(file, 'utf8')));
LG.parse('server.notice1001:钻石不足！\r\nserver.gate.login7:账号或密码错误！');

afterEach(() => {
  provideHost();
  TimerManager.SERVER_TIME_LATER = 0;
});

test('a refusal is shown as its text, or as the key of a missing text', () => {
  const failure = vi.fn();
  provideNotices({ failure });
  // 1001 has a text above, 57 has a fixed one in the handler, and 99999 has none, so its key is
  // shown.
  for (const code of [1001, 57, 99999])
    new ServerResFailure().explain(defineProtoClass('ResFailure')?.encode({ code }));
  expect(failure.mock.calls.flat()).toEqual([
    '钻石不足！',
    '该玩家名次已发生变化,请刷新对手列表',
    'server.notice99999',
  ]);
});

test('only a new friend application fires its event', () => {
  const listener = vi.fn();
  EventManager.ins.addEvent(EventManager.FRIEND_APPLY_NEW, listener, listener);
  // Both codes reach the handler, but 20001 alone fires the event.
  for (const code of [10001, 20001]) new ServerResSuccessed().explain(defineProtoClass('ResSucceed')?.encode({ code }));
  expect(listener).toHaveBeenCalledTimes(1);
  EventManager.ins.removeEvent(EventManager.FRIEND_APPLY_NEW, listener);
});

test("the heartbeat sets the server's clock", () => {
  // The local clock is ten seconds behind: 1,600,000,000 * 1000 - 1,599,999,990,000 = 10,000 ms.
  provideHost({ now: () => 1_599_999_990_000 });
  new ServerHeartHandler().explain(defineProtoClass('ResHeart')?.encode({ time: 1_600_000_000 }));
  expect(TimerManager.SERVER_TIME_LATER).toBe(10_000);
});

test('a refused gate login is announced with its reason, and the login screen is not called back', () => {
  const loginRefused = vi.fn();
  const logined = vi.fn();
  EventManager.ins.addEvent(LOGIN_REFUSED, logined, loginRefused);
  const handler = new (handlerOf(Protocol.RESP_USER_LOGIN))({}, logined);
  const type = defineProtoClass('ResUserCode');
  // State 7 goes to the LOGIN_REFUSED listener with its text, and state 1 goes to the callback.
  handler.explain(type?.encode({ state: 7 }), Protocol.RESP_USER_LOGIN);
  handler.explain(type?.encode({ state: 1, code: 'abc' }), Protocol.RESP_USER_LOGIN);
  expect(loginRefused.mock.calls).toEqual([['账号或密码错误！']]);
  expect(logined.mock.calls).toEqual([[{ state: 1, code: 'abc' }]]);
});

test('any text survives encoding as a query', () => {
  // The last character is half of a surrogate pair. encodeURIComponent() throws on it, so the
  // expected result has U+FFFD in its place.
  const values = { a: "x&y=z ü!'()*", b: 2n ** 60n, c: '龙\ud83d' };
  const query = HttpManager.ins.formart(values);
  expect(query).toMatch(/^[\w.~%&=-]+$/);
  expect(Object.fromEntries(new URLSearchParams(query))).toEqual({ a: values.a, b: String(values.b), c: '龙\ufffd' });
});
