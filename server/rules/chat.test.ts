/*
 * Tests chat, linked dragons, private messages, notices and resident small talk against a running
 * test world. Two clients, ann and ben, log in before each test. Requests travel through the
 * clients, while state that would be tedious to reach by protocol is set directly through
 * `world.change` or a transaction on the server's world. Results are read from the messages that
 * clients receive, so the order of logins, sends and reads matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { Protocol } from '../../src/net/Protocol.ts';
import { NoticeKind } from '../../src/social/notice/NoticeKind.ts';
import { tickWorld } from '../modules/chatTalk.ts';
import { Reason } from '../Refusal.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';
import { enterArena } from './arena.ts';
import { announce, Channel, say } from './chat.ts';
import { clanOf, found, join } from './clans.ts';
import { createDragon } from './dragons.ts';
import { createPlayer } from './newPlayer.ts';
import { announceRaid } from './raids.ts';

/**
 * Replaced before each test, so history, friends and blocks never carry over.
 */
let world: TestWorld;
let ann: TestClient;
let ben: TestClient;

beforeEach(async () => {
  world = await TestWorld.start();
  ann = await world.enter('ann');
  ben = await world.enter('ben');
});

/**
 * Creates a player without opening a client for them, so nobody is logged in under that name. The
 * tests below count on such a player acting as a resident.
 */
function addResident(name: string): void {
  const { world: realm } = world.server;
  realm.runTransaction(undefined, () => void createPlayer(realm, { userId: 0n, serverId: 1, name, gender: 0 }));
}

const heardBy = (client: TestClient, id: number): unknown[] => client.heard.filter((one) => one.id === id);
const id = (name: string): bigint => world.playerOf(name).id;
const { WORLD, CLAN } = Channel;

test('a message reaches the whole channel, including its sender and players who log in later', async () => {
  // The markup has to come back unchanged, both in the live message and in the history.
  ann.send(Protocol.REQ_CHAT, { type: WORLD, contents: '<b>你好</b>' });
  const line = { type: WORLD, chatInfo: { playerId: id('ann'), playerName: 'ann', content: '<b>你好</b>' } };
  for (const client of [ann, ben]) expect(await client.next(Protocol.RES_CHAT)).toMatchObject(line);
  world.change('ann', (player) => say(player, WORLD, '第二句'));
  const { worldChatList } = await (await world.enter('cid')).next(Protocol.RES_CHAT_RECORD);
  expect(worldChatList.map(({ content }) => content)).toEqual(['第二句', '<b>你好</b>']);
});

test('clan messages reach only the clan, and messages of blocked players are hidden', async () => {
  expect(await ann.refused(Protocol.REQ_CHAT, { type: CLAN, contents: '?' })).toBe(Reason.NO_CLAN);
  world.change('ann', (player) => found(player, '晨曦'));
  // Drops what ben has received so far, so that the checks below see only messages sent from here
  // on.
  ben.heard.length = 0;
  await ann.ask(Protocol.REQ_CHAT, { type: CLAN, contents: '一' }, Protocol.RES_CHAT);
  world.change('ben', (player) => join(player, clanOf(world.playerOf('ann'))?.id ?? 0));
  await ann.ask(Protocol.REQ_CHAT, { type: CLAN, contents: '二' }, Protocol.RES_CHAT);
  // Ben joined between the two messages. Had '一' reached him as well, it would have come first
  // here.
  expect((await ben.next(Protocol.RES_CHAT)).chatInfo?.content).toBe('二');
  // Blocking is the listener's choice: ben's list makes the server skip him, while ann still gets
  // the copy of her own message awaited next.
  world.change('ben', ({ state }) => state.blocked.push(id('ann')));
  await ann.ask(Protocol.REQ_CHAT, { type: WORLD, contents: '三' }, Protocol.RES_CHAT);
  // An unrelated request and its answer give an unwanted chat message time to arrive; without this
  // wait, the empty list would prove little.
  await ben.ask(Protocol.REQ_FRIEND_All_Info, {}, Protocol.RES_FRIEND_ALL_INFO);
  expect(heardBy(ben, Protocol.RES_CHAT)).toEqual([]);
});

test('a linked dragon can be viewed, and invalid links are refused', async () => {
  world.change('ann', (player) => player.state.pets.push(createDragon(player, { configId: 110000002, lv: 9 })));
  const petId = world.playerOf('ann').state.pets.at(-1)?.petId ?? 0n;
  const { petInfo } = await ben.ask(
    Protocol.REQ_CHAT_LOOK_PET,
    { toPlayerId: id('ann'), petId },
    Protocol.RES_CHAT_LOOK_PET,
  );
  expect(petInfo).toMatchObject({ petId, configId: 110000002, lv: 9 });
  // The same dragon id under the wrong owner: it belongs to ann, so looking for it among ben's
  // dragons fails.
  expect(await ben.refused(Protocol.REQ_CHAT_LOOK_PET, { toPlayerId: id('ben'), petId })).toBe(Reason.NO_DRAGON);
  const nothing = { toPlayerId: id('ann'), equipId: 5n };
  expect(await ben.refused(Protocol.REQ_CHAT_LOOK_EQUIP, nothing)).toBe(Reason.NO_EQUIPMENT);
});

test('friends can send private messages; offline friends get none, and residents answer', async () => {
  const talk = (toPlayerId: bigint) => ({ toPlayerId, msg: '在吗？' });
  expect(await ann.refused(Protocol.REQ_FRIEND_CHAT, talk(id('ben')))).toBe(Reason.NO_FRIEND);
  addResident('云溪');
  // Adds the friend to one side only. Ann's own list is enough for her to write to ben and the
  // resident.
  const meet = (name: string, friend: string) =>
    world.change(name, ({ state }) => state.friends.push({ id: id(friend), near: 0 }));
  meet('ann', 'ben');
  meet('ann', '云溪');
  ben.heard.length = 0;
  await ann.ask(Protocol.REQ_FRIEND_CHAT, talk(id('ben')), Protocol.RES_FRIEND_CHAT);
  expect(await ben.next(Protocol.RES_FRIEND_CHAT)).toMatchObject({ sendPlayerId: id('ann'), msg: '在吗？' });
  await world.leave('ben', ben);
  await ann.ask(Protocol.REQ_FRIEND_CHAT, talk(id('ben')), Protocol.RES_FRIEND_CHAT_FAIL);
  // Ann's own copy of the message answers this request, so the next one she reads is the
  // resident's reply.
  await ann.ask(Protocol.REQ_FRIEND_CHAT, talk(id('云溪')), Protocol.RES_FRIEND_CHAT);
  // A resident replies to a friend after 2 to 6 seconds, so ten seconds cover the longest delay.
  world.pass(10_000);
  expect(await ann.next(Protocol.RES_FRIEND_CHAT)).toMatchObject({ sendPlayerId: id('云溪'), toPlayerId: id('ann') });
});

test("the arena's champion and the world bosses are announced", async () => {
  const { world: realm } = world.server;
  const noon = new Date(realm.now()).setHours(12, 0, 0, 0);
  // Ann held no rank at her first login, so that login did not use up the day's champion notice.
  world.change('ann', enterArena);
  // Eve has to be online before ann logs in again, or she would miss the live champion notice.
  const eve = await world.enter('eve');
  ann = await world.enter('ann');
  realm.runTransaction(undefined, () => announceRaid(realm, noon - 1000, noon));
  for (const client of [ann, eve]) {
    const champion = await client.next(Protocol.RES_CHAT_NOTICE);
    expect(champion.notice).toMatchObject({ configId: NoticeKind.CHAMPION, args: ['ann'], urlArgs: [`${id('ann')}`] });
    expect((await client.next(Protocol.RES_CHAT_NOTICE)).notice).toMatchObject({ configId: NoticeKind.BEAST });
  }
  // The history goes out before ann's own login is announced. Otherwise she would get the champion
  // notice twice.
  expect((await ann.next(Protocol.RES_CHAT_RECORD)).noticeList).toEqual([]);
  const later = await (await world.enter('fay')).next(Protocol.RES_CHAT_RECORD);
  expect(later.noticeList.map(({ configId }) => configId)).toEqual([NoticeKind.BEAST, NoticeKind.CHAMPION]);
});

test('the latest ten notices are kept, newest first', async () => {
  const { world: realm } = world.server;
  realm.runTransaction(undefined, () => {
    // Far more than the ten that are kept: of the arguments 0 to 74, only 74 down to 65 remain.
    for (let i = 0; i < 75; i++) announce(realm, NoticeKind.RECRUITING, [`部落${i}`]);
  });
  const { noticeList } = await (await world.enter('dan')).next(Protocol.RES_CHAT_RECORD);
  expect(noticeList).toHaveLength(10);
  expect(noticeList[0]?.args).toEqual(['部落74']);
  // Ids come from a running total, not from the list's length, so they stay distinct after old
  // notices are dropped.
  expect(new Set(noticeList.map((notice) => notice.id)).size).toBe(10);
});

test('residents chat about every ninety seconds while a player is online', () => {
  const { world: realm } = world.server;
  addResident('云溪');
  // Reads the stored history directly. It is capped at 70 lines, well above the count expected
  // here, so its growth equals the number of lines said.
  const lines = () => realm.common.use('chat').chat as { world: unknown[] };
  const before = lines().world.length;
  for (let second = 0; second < 900; second++) realm.runTransaction(undefined, () => tickWorld(realm));
  const said = lines().world.length - before;
  // At one line in about ninety ticks, 900 ticks give around ten. The bounds accept 4 to 24,
  // because the talk is random.
  expect(said).toBeGreaterThan(3);
  expect(said).toBeLessThan(25);
});
