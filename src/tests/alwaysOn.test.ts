/*
 * Plays scripted server answers through a fake socket and checks what the state managers hold
 * afterwards. The setup runs once and replaces the user interface, the clock, the frames and the
 * socket. `receive` then delivers one answer, and `live` plays a login and a day with a given
 * number of simulated screens. The managers are singletons shared by the tests, so they are
 * cleared before each one. `known` turns them into plain data, which makes two runs comparable.
 */
import { readFileSync } from 'node:fs';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { alwaysOn, keepStateCurrent } from '../alwaysOn';
import { BagItemType } from '../core/enums';
import { Dictionary } from '../engine/platform/dictionary';
import { frames } from '../engine/time';
import { ActivityManager } from '../events/activity/ActivityManager';
import { messageNames } from '../net/messages';
import { Protocol } from '../net/Protocol';
import type { MessageId } from '../net/SocketHandler';
import { handlerOf } from '../net/SocketHandler';
import { readSchemas, schemaFiles } from '../net/schemas';
import { TestSocket } from '../net/testSocket';
import { WebSocketManager } from '../net/WebSocketManager';
import { ChatDataManager } from '../social/chat/ChatDataManager';
import { GameDataManager } from '../state/GameDataManager';
import { tablesFromDisk } from '../tables/fromDisk';
import { type Answer, dayAnswers, loginAnswers } from './dayAnswers';

// Hoisted above the imports, because modules may read `navigator` while they are being loaded.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));
// Replaces the whole module: a handler that starts using another export of `../ui` fails here
// until that export is added.
vi.mock('../ui', () => ({
  TipsManager: { ins: { showCenterFloatMsg() {}, showCenterFloatMsgsByDelTime() {} } },
  CommonUtil: { showGoodsTips() {} },
  floatTaskGains() {},
}));

const START = 1_700_000_000_000;
const idOf = new Map(Object.entries(messageNames).map(([id, name]) => [name as string, Number(id)]));

/** Delivers an answer and lets all handlers run. */
function receive([name, fields]: Answer): void {
  TestSocket.opened[0]?.answer([idOf.get(name) as MessageId, fields]);
  // This also moves the fake clock, so countdowns lose 100 ms with every answer.
  vi.advanceTimersByTime(100);
}

/**
 * Registered once in `beforeAll` and not by `live`, so a player exists even when no screen is
 * open.
 */
class PlayerInfoHanlder extends handlerOf(Protocol.RESP_PLAYER_INFO) {}

/** Plays a whole day with that many screens open for every answer. Returns how often they were called. */
function live(screens: number): number {
  const state = GameDataManager.ins;
  let calls = 0;
  // Each run starts at the same time, otherwise stored times would differ between the runs being
  // compared.
  vi.setSystemTime(START);
  const owners = Array.from({ length: screens }, () => ({ called: () => calls++ }));
  for (const owner of owners)
    for (const Handler of alwaysOn) WebSocketManager.ins.registerHandler(Handler.id, new Handler(owner, owner.called));
  for (const answer of loginAnswers) receive(answer);
  // Must stay between the two lists: the last three login answers change items before the bag
  // exists, and the day's answers expect it to exist.
  state.InitBagInfo();
  state.firstIntoMain = false;
  for (const answer of dayAnswers) receive(answer);
  for (const owner of owners) for (const { id } of alwaysOn) WebSocketManager.ins.unregisterHandler(id, owner);
  return calls;
}

/** Converts a value to plain data, without classes, so that states can be compared. */
function plain(value: unknown): unknown {
  // Keys become text and entries keep their order, so comparing two states also compares the order
  // of their entries.
  if (value instanceof Dictionary) return value.keys.map((key, i) => [String(key), plain(value.values[i])]);
  if (value instanceof Map || value instanceof Set || Array.isArray(value)) return [...value].map(plain);
  // Primitives, null and bigints pass unchanged. Objects are followed without a check for cycles,
  // so stored data must not refer back to its owner.
  if (!(value instanceof Object)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, plain(field)]));
}

/** Everything that is stored about the player. */
const known = () => [GameDataManager.ins, ChatDataManager.ins, ActivityManager.ins].map(plain);

beforeAll(async () => {
  // Besides keeping the output short, the spy on `console.error` is what the last test checks.
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  tablesFromDisk();
  readSchemas(schemaFiles.map((url) => readFileSync(url, 'utf8')));
  vi.useFakeTimers({ now: START });
  vi.stubGlobal('WebSocket', TestSocket);
  // No test here steps a frame, so whatever changes with time must be driven by timers.
  frames.manual();
  keepStateCurrent();
  const state = GameDataManager.ins;
  WebSocketManager.ins.registerHandler(102201, new PlayerInfoHanlder(state, state.enterPlayer));
  WebSocketManager.ins.connect('game', 1);
  await vi.advanceTimersByTimeAsync(1);
});
beforeEach(() => GameDataManager.ins.clearAll());

test("the stored state doesn't depend on how many screens are open", () => {
  expect(live(0)).toBe(0);
  // A plain copy, so the following `clearAll` can't change it.
  const closed = known();
  GameDataManager.ins.clearAll();
  // Proves that the screens were really called; otherwise equal states would mean nothing.
  expect(live(2)).toBeGreaterThan(2 * dayAnswers.length);
  expect(known()).toEqual(closed);
});

test('the answers of a day give the expected state', () => {
  live(1);
  const state = GameDataManager.ins;
  const player = state.selfPlayerData;
  // `ResAttributeUp` adds (5000 + 1200 = 6200), while `ResAttribute` replaces (10004 becomes
  // 10005). The gems are 2^53 + 1, which a plain number can't hold.
  expect([player.gold, player.gems, player.mapSceneMaxId]).toEqual([6200n, 9_007_199_254_740_993n, 10005n]);
  expect(state.bagGoodsDic.values.map(({ propId, num }) => [propId, num])).toEqual([[1n, 4]]);
  // Piece 11 is last because it was put on and came back when 12 took its place. Piece 13 was
  // removed, and 15 arrived twice but is listed once.
  expect(state.bagEquipDic.keys.map(String)).toEqual(['14', '15', '11']);
  expect(state.getBagItem(BagItemType.EQUIP, 11)?.lock).toBe(1);
  expect(state.bagEggDic.keys.map(String)).toEqual(['21', '23']);

  const raptor = state.getHeroVoByHeroId(31n);
  expect(player.heroVoDic.keys.map(String)).toEqual(['31', '32', '34', '35']);
  // Listed in the order of the dragons, not of the grid. Dragon 31 moved from cell 1 to 2, and 34
  // took cell 1.
  expect(player.upHeroVos.map(({ heroId, lineupGrid }) => [heroId, lineupGrid])).toEqual([
    [31n, 2],
    [32n, 0],
    [34n, 1],
  ]);
  expect(raptor?.equipList.map(({ equipId, addLv, lock, binding }) => [equipId, addLv, lock, binding])).toEqual([
    [12n, 1, 1, 1],
  ]);
  expect(raptor?.skillList.map(({ skillId }) => skillId)).toEqual([131010112, 131020121]);
  expect([raptor?.lv, raptor?.skillCount, raptor?.mating, raptor?.attInfo?.force]).toEqual([11, 2, 1, 890]);
  // 35 was dropped by `ResExpeditionChange`, while 34 stays because it came in `petInfoList`.
  const absent = player.heroVoDic.values.filter(({ isExpedition }) => isExpedition);
  expect(absent.map(({ heroId }) => heroId)).toEqual([32n, 34n]);

  expect(state.mailDic.values.map(({ mailId, get }) => [mailId, get])).toEqual([[63n, 0]]);
  expect(state.friendDic.keys.map(String)).toEqual(['52']);
  expect(state.friendApplyDic.keys.map(String)).toEqual(['53']);
  expect(state.blackListDic.keys.map(String)).toEqual(['51', '54']);
  // Clan points are 20 + 30, with the repeated award not counted again; daily points are 30 + 15.
  expect([state.clanDailyActive, state.dailyActive, state.dailyActiveMax]).toEqual([50, 45, 50]);
  expect([state.taskMainId, state.taskMianNum, state.ForceReceivedIDs]).toEqual([1000006, 1, [1, 2, 3]]);
  expect(ActivityManager.ins.activityList.map(({ activityId }) => activityId)).toEqual([10008, 10001]);
});

test('earlier and new notices are listed, and wait for the marquee', () => {
  live(0);
  const { noticeChatInfos, systemNoticeInfos } = ChatDataManager.ins;
  expect([noticeChatInfos, systemNoticeInfos].map((list) => list.map(({ id }) => id))).toEqual([
    [71n, 72n],
    [71n, 72n],
  ]);
});

test('countdowns of rewards continue while the page is hidden and no frames run', () => {
  receive(['ResOnlineRewardInfo', { sid: 1, time: 60 }]);
  receive(['ResForceRewardInfo', { time: 3600 }]);
  const left = () => [GameDataManager.ins.OnlineRewardTime, GameDataManager.ins.ForceRewardTime];
  expect(left()).toEqual([60, 3600]);
  vi.advanceTimersByTime(50_000);
  expect(left()).toEqual([10, 3550]);
  // After 100 seconds in total, the shorter countdown has stopped at 0 instead of reaching −40.
  vi.advanceTimersByTime(50_000);
  expect(left()).toEqual([0, 3500]);
});

test('logging out clears all data of the player', () => {
  const empty = known();
  live(1);
  // Held across the logout to show that the dictionary itself is emptied, not just replaced by a
  // new one.
  const bag = GameDataManager.ins.bagEquipDic;
  GameDataManager.ins.clearAll();
  expect(known()).toEqual(empty);
  expect(bag.length).toBe(0);
});

test('empty answers and answers without a player cause no errors', () => {
  const empty = known();
  for (const { id } of alwaysOn) receive([messageNames[id], {}] as unknown as Answer);
  GameDataManager.ins.clearAll();
  expect(known()).toEqual(empty);
  // Reversed and without a login, answers refer to dragons, items and mails that are not there
  // yet. The copy keeps `reverse` from changing the shared list.
  for (const answer of [...dayAnswers].reverse()) receive(answer);
  expect(console.error).not.toHaveBeenCalled();
});
