/*
 * Checks the requests that `CollectionDataManager` makes, down to the exact query string. A
 * replaced `fetch` notes each request in `sent` and replies with the current `answer`, while the
 * test clock drives the repeats. Every test gets a new manager, player and server, and starts
 * without a device bridge, so the device fields have their browser values unless a case supplies a
 * phone.
 */
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { AndroidJSCallUtil } from '../../core/AndroidJSCallUtil';
import { TestClock } from '../../engine/testClock';
import { timers } from '../../engine/time';
import { LoginServerInfo } from '../../net/LoginServerInfo';
import { session } from '../../net/session';
import { ServerInfoVo } from '../../tables/records/ServerInfoVo';
import { GameDataManager } from '../GameDataManager';
import { PlayerData } from '../PlayerData';
import { CollectionDataManager } from './CollectionDataManager';

const clock = new TestClock();
const { fetch } = globalThis;
const sent: string[] = [];
let answer = '';
let usage: CollectionDataManager;

globalThis.fetch = async (url, options) => {
  const key = new Headers(options?.headers).get('authentication');
  // Puts the session code in place of the host, so one string shows both: code `key` and path
  // `/ui` become `key/ui`.
  sent.push(String(url).replace('http://usage:18501', key ?? ''));
  return new Response(answer);
};
afterAll(() => {
  globalThis.fetch = fetch;
});

// Records without an acknowledgement repeat under their manager as owner. They must stop before
// `beforeEach` replaces `usage`, or they would go on into later tests.
afterEach(() => timers.stopOwner(usage));
beforeEach(() => {
  LoginServerInfo.LOG_IP = 'usage';
  session.code = '';
  answer = '';
  sent.length = 0;
  usage = new CollectionDataManager();
  AndroidJSCallUtil.bridge = undefined;
  // Both ids are too large for exact handling as numbers: 9007199254740993 is 2^53 + 1 and would
  // turn into ...992. They have to stay bigint up to the URL.
  const player = { userId: 2n ** 63n, playerId: 9007199254740993n, playerName: '小麦&', level: 12n };
  GameDataManager.ins.selfPlayerData = Object.assign(new PlayerData(), player);
  GameDataManager.ins.curServerInfo = Object.assign(new ServerInfoVo(), { serverId: 7 });
});

const phone = { deviceId: 'a b', pfId: '31', gprs: '', phoneIp: '10.0.0.9', deviceType: 'P9' };
const me = 'role_id=9007199254740993';

// The chat case expects `(`, `)`, `!`, `*` and `'` to be escaped too, which `encodeURIComponent`
// alone leaves as they are.
test.each<[string, () => void, string, string?]>([
  ['a start', () => usage.deviceActiveSend(), 'deviceActive?device_id=0&pf_id=0&gprs=0&ip=0.0.0.0&device_type=pc'],
  [
    'a start on a phone',
    () => usage.deviceActiveSend(),
    'deviceActive?device_id=a%20b&pf_id=31&gprs=0&ip=10.0.0.9&device_type=P9',
    JSON.stringify(phone),
  ],
  ['a new role', () => usage.createUserEventSend(), 'createUser?user_id=9223372036854775808&device_id=0&pf_id=0'],
  ['an event', () => usage.moduleEventSend(251), `module?${me}&server_id=7&pf_id=0&lv=12&mode_id=251&data=0`],
  [
    'a line of chat',
    () => usage.chatEventSend(1, "a=b&c (龙)!*'"),
    `chat?${me}&role_name=%E5%B0%8F%E9%BA%A6%26&type=1&txt=a%3Db%26c%20%28%E9%BE%99%29%21%2A%27`,
  ],
  [
    'an order from a phone that reports no device data',
    () => usage.rechargeEventSend(5n, 30),
    `billing?order_id=5&user_id=9223372036854775808&${me}&client_id=1&server_id=7&lv=12&price=30&device_id=0&ip=0&pf_id=0`,
    '{}',
  ],
])('%s is reported', (_, act, request, device) => {
  if (device) AndroidJSCallUtil.bridge = { call: () => device };
  act();
  expect(sent).toEqual([`/${request}`]);
});

test('page transitions are reported once, with their counts and the session code', () => {
  session.code = 'key';
  // Page 0 is ignored, so the last step counts as 1000 to 2000 for the second time. The second
  // `sendPageData` finds the counts cleared and sends nothing.
  for (const page of [1000, 2000, 1000, 0, 2000]) usage.setCurrentPage(page);
  usage.sendPageData();
  usage.sendPageData();
  expect(sent).toEqual([`key/ui?${me}&lv=12&str=0-1000-1%2C1000-2000-2%2C2000-1000-1`]);
});

test('the records of a start and of a new role are repeated unchanged until acknowledged', async () => {
  const wait = async () => {
    // One step is exactly one retry interval. The `setImmediate` then lets the answer be handled
    // before the clock moves on.
    clock.step(50_000);
    await new Promise(setImmediate);
  };
  answer = '0';
  usage.deviceActiveSend();
  usage.createUserEventSend();
  const first = [...sent];
  // The repeats must still carry the old ids, as the values are taken once, at the first call.
  GameDataManager.ins.selfPlayerData = new PlayerData();
  await wait();
  answer = '1';
  await wait();
  await wait();
  // Two records go out at the start, after the first wait and after the second. That last round is
  // answered with 1, so the third wait adds nothing.
  expect(sent).toEqual([...first, ...first, ...first]);
});

test('without a collection endpoint nothing is sent, not even later', () => {
  LoginServerInfo.LOG_IP = '';
  usage.deviceActiveSend();
  usage.chatEventSend(1, 'x');
  // Goes past the retry interval of 50 seconds to show that no timer was started either.
  clock.step(60_000);
  expect(sent).toEqual([]);
});
