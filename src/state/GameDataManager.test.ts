/*
 * Checks how the player's state reacts to server messages, using the real tables and a recorder in
 * place of the event dispatcher. Each test starts with a new GameDataManager whose bag is already
 * built, feeds it messages or sets fields directly, and then compares the resulting data and often
 * the recorded events, including their order. The tables and the spies are set up once and shared
 * by all tests.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { EventManager } from '../core/EventManager';
import { BagItemType, FriendListType, RoleAttributeType } from '../core/enums';
import { GameConfig } from '../core/GameConfig';
import type { FriendInfo, PropInfo, ResPackAllInfo } from '../net/messages';
import { tablesFromDisk } from '../tables/fromDisk';
import { GameDataManager } from './GameDataManager';
import { FriendVo } from './values/FriendVo';
import { QuestEveryDayInfo } from './values/QuestEveryDayInfo';

// Vitest moves this call above the imports, so the state modules already get the empty loader when
// they are loaded.
vi.mock('../engine/loader', () => ({ loader: {} }));

const MEAT = 401011001;
let state: GameDataManager;
let fired: unknown[] = [];

beforeAll(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  tablesFromDisk();
  // Records an event without data as its bare type and one with data as a pair. Listeners are not
  // called, so the tests see only what the state itself does.
  vi.spyOn(EventManager.ins, 'dispatchEvent').mockImplementation((type, data) => {
    fired.push(data === undefined ? type : [type, data]);
  });
});
beforeEach(() => {
  state = new GameDataManager();
  state.InitBagInfo();
  // These flags belong to GameConfig, not to the new state, and would otherwise carry over from
  // the previous test.
  GameConfig.ISNEW_GOODS_ARRAY.fill(false);
  fired = [];
});

/**
 * The propId is the same in every call, so a second prop is a change to the first item and not
 * another item.
 */
const prop = (num: number): PropInfo => ({ propId: 1n, configId: MEAT, num });

// Columns: case, count before, count after, expected mark, expected events. With nothing left the
// item is gone, so its mark reads as undefined, and the FOOD_UPDATE comes before the BAG_UPDATE.
test.each([
  ['more', 5, 6, true, ['BAG_NEW_STATE_UPDATE', 'BAG_UPDATE', ['FOOD_UPDATE', 'update']]],
  ['the same number', 5, 5, true, ['BAG_NEW_STATE_UPDATE', 'BAG_UPDATE', ['FOOD_UPDATE', 'update']]],
  ['fewer', 5, 3, false, ['BAG_NEW_STATE_UPDATE', 'BAG_UPDATE', ['FOOD_UPDATE', 'update']]],
  ['nothing left', 5, 0, undefined, [['FOOD_UPDATE', 'remove'], 'BAG_UPDATE']],
])('a change to %s of an item sets its mark and fires the events', (_, before, now, isNew, events) => {
  state.addBagItem(BagItemType.GOODS, prop(before), true);
  state.onWebSocketResgetPropInfo({ type: 3, propInfo: prop(now) });
  expect(state.getBagItem(BagItemType.GOODS, '1')?.isNew).toBe(isNew);
  // The record is not emptied after addBagItem, so the expected events cover both calls.
  expect(fired).toEqual(events);
});

test('the bag is built once the tables are loaded, including changes received meanwhile', () => {
  const counts = () => state.bagGoodsDic.values.map(({ num }) => num);
  const change = (num: number) => state.onWebSocketResgetPropInfo({ type: 3, propInfo: prop(num) });
  state.onWebSocketResPackAllInfo({ propList: [prop(2)] } as ResPackAllInfo);
  change(3);
  // The pack message puts the bag on hold again, although it was built before the test: neither
  // the 2 from the pack nor the 3 from the change shows up yet.
  expect(counts()).toEqual([]);
  state.InitBagInfo();
  expect(counts()).toEqual([3]);
  change(4);
  state.InitBagInfo();
  // Building once more must keep the later change to 4 and not fall back to the 2 or 3 received
  // earlier.
  expect(counts()).toEqual([4]);
});

test('dragon fragments are kept separately, and an item without a row counts as goods', () => {
  // Taken before the changes, so the check also fails if the dictionary is replaced instead of
  // filled.
  const fragment = state.bagDebrisDic;
  state.ChangePropInfo({ type: 1, propInfo: { propId: 2n, configId: 401071001, num: 1 } });
  state.ChangePropInfo({ type: 1, propInfo: { propId: 3n, configId: 1, num: 1 } });
  expect([fragment.length, state.bagGoodsDic.length]).toEqual([1, 1]);
  expect(GameConfig.ISNEW_GOODS_ARRAY).toEqual([true, false, false, true, false]);
});

const { FRIEND, APPLY, BLACK_LIST } = FriendListType;

// Each list starts with one player: friend 1, applicant 2 and blocked player 3; 9 is in none. The
// fourth column names only the sizes that differ from 1. Agreeing to player 2, for example, gives
// 1 + 1 = 2 friends and 0 applications.
test.each([
  ['agreeing', 1, 2n, { friends: 2, applies: 0 }, ['FRIEND_UPDATE', 'FRIEND_APPLY_UPDATE']],
  ['agreeing to an unknown player', 1, 9n, {}, []],
  ['refusing', 2, 2n, { applies: 0 }, ['FRIEND_APPLY_UPDATE']],
  ['refusing all', 2, 0n, { applies: 0 }, ['FRIEND_APPLY_UPDATE']],
  ['blocking a friend', 3, 1n, { friends: 0, blocked: 2 }, ['FRIEND_UPDATE']],
  ['blocking an applicant', 3, 2n, { applies: 0, blocked: 2 }, ['FRIEND_APPLY_UPDATE']],
  ['blocking a stranger', 3, 9n, { blocked: 2 }, []],
  ['unblocking', 4, 3n, { blocked: 0 }, ['FRIEND_BLACK_LIST_UPDATE']],
  ['removing a friend', 5, 1n, { friends: 0 }, ['FRIEND_UPDATE']],
])('%s changes the right lists', (_, type, toPlayerId, changed, events) => {
  const info = (playerId: bigint) => new FriendVo({ playerId }) as FriendInfo;
  state.onWebSocketResFriendAllInfo({
    friendList: [info(1n)],
    applyList: [info(2n)],
    blackList: [info(3n)],
    giftInfoList: [],
  });
  // Filling the lists fires a FRIEND_UPDATE of its own, which must not count towards the
  // operation.
  fired = [];
  state.onWebSocketResFriendOperation({ type, toPlayerId });
  const sizes = {
    friends: state.friendDic.length,
    applies: state.friendApplyDic.length,
    blocked: state.blackListDic.length,
  };
  expect(sizes).toEqual({ friends: 1, applies: 1, blocked: 1, ...changed });
  expect(fired).toEqual(events);
  // An entry found under the id must also carry that id, which catches players stored under
  // someone else's key. Lists without the player are skipped.
  const lists = [FRIEND, APPLY, BLACK_LIST].map((list) => state.getFriendInfoById(toPlayerId, list)?.playerId);
  expect(lists.filter((id) => id !== undefined && id !== toPlayerId)).toEqual([]);
});

test('the mystery merchant is announced at login and when they appear later', () => {
  const message = { playerAttributeList: [{ attType: RoleAttributeType.SHOP_MYSTERY_END_TIME, attValue: 5n }] };
  state.enterPlayer(message);
  state.setPlayerAttributes(message);
  // Drops the general player updates, so that one announcement from each of the two calls remains.
  const ofMerchant = fired.filter((event) => event !== 'UPDATE_PLAYER_INFO');
  expect(ofMerchant).toEqual([
    ['SHOW_SHOPER', 5n],
    ['SHOW_SHOPER', 5n],
  ]);
});

test('claimable tasks come first, then unfinished ones by progress, then claimed ones', () => {
  // Task 10002 requires only one sweep, task 10001 three gifts.
  const tasks = [
    [10002, 0, 9],
    [10003, 2, 5],
    [10004, 1, 3],
    [10001, 0, 2],
    [99999, 0, 7],
  ];
  // The columns are id, state and progress. State 1 puts 10004 first and state 2 puts 10003 last;
  // the three tasks with state 0 come between them.
  state.questDailyList = tasks.map(([questId, of, targetValue]) =>
    Object.assign(new QuestEveryDayInfo(), { questId, state: of, targetValue }),
  );
  expect(state.getQuestDailyListSort().map(({ questId }) => questId)).toEqual([10004, 10001, 10002, 99999, 10003]);
});

test('the highest gate can be challenged, and the gates before it can be swept', () => {
  // With 10003 as the highest gate, 10002 lies below it and can be swept, 10003 itself can be
  // challenged, and the higher ids allow neither. One id is a string because both forms must work.
  Object.assign(state.selfPlayerData, { mapMaxId: 1001n, mapSceneMaxId: 10003n });
  const gates = [10002, '10003', 10004, 99999];
  expect(gates.map((gate) => state.getSceneIsChallenge(gate))).toEqual([false, true, false, false]);
  expect(gates.map((gate) => state.getSceneIsSweep(gate))).toEqual([true, false, false, false]);
});

test('a wave of the idle fight has different enemies, each on its own cell', () => {
  state.selfPlayerData.mapSceneId = 10001n;
  state.produceEnemyData();
  const enemies = state.enemyData?.masterNPCVos ?? [];
  // The set drops duplicates, so a size of 3 means that no enemy occurs twice. The cells share one
  // x and lie 110 apart in y.
  expect(new Set(enemies.map(({ sid }) => sid)).size).toBe(3);
  expect(enemies.map(({ posPoint }) => posPoint)).toEqual([
    { x: 560, y: 565 },
    { x: 560, y: 675 },
    { x: 560, y: 785 },
  ]);
});

// State 0 means running, so the first entry is skipped and server 2 wins over 3. A last used
// server with an address takes precedence, even though 9 is not in the list.
test('without a last used server, the first running one is selected', () => {
  const list = [{ state: 1 }, { state: 0, serverId: 2 }, { state: 0, serverId: 3 }];
  state.saveServerInfoList(list, undefined);
  expect(state.curServerInfo?.serverId).toBe(2);
  state.saveServerInfoList(list, { ip: 'a', serverId: 9 });
  expect(state.curServerInfo?.serverId).toBe(9);
});
