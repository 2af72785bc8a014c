/*
 * Talks to a real server through network clients, from login to broken frames and injected faults.
 * Each test gets an empty folder and its own server with a fixed seed, stopped at noon of a fixed
 * day. A client collects what it receives in `heard`, and `next` and `ask` take the awaited
 * message out of it, so a test can check both the order of messages and that nothing is left over.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { RoleAttributeType } from '../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { Reason } from './Refusal.ts';
import { type RunningServer, startServer } from './startServer.ts';
import { byChannel, enterGame, sessionOf, TestClient } from './testClient.ts';

let folder: string;
let server: RunningServer;

const NOON = new Date(2026, 4, 20, 12).getTime();

/** Without a clock and at a fixed time, so that players only receive what they ask for. */
const start = () => startServer({ port: 0, folder, seed: 1, now: () => NOON, hasResidents: false, hasClock: false });

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'server-'));
  server = await start();
});

afterEach(async () => {
  await server.stop();
  rmSync(folder, { recursive: true });
});

describe('login', () => {
  test('a wrong password is rejected, the right one gets notice and server list', async () => {
    await sessionOf(server.port, 'ann');
    const gate = await TestClient.connect(server.port);
    const wrong = await gate.ask(
      Protocol.REQ_USER_LOGIN,
      { userName: 'ann', userPass: 'other' },
      Protocol.RESP_USER_LOGIN,
    );
    expect(wrong).toMatchObject({ state: 7, code: '' });
    gate.send(Protocol.REQ_USER_LOGIN, { userName: 'ann', userPass: 'secret' });
    expect((await gate.next(Protocol.RESP_NOTICE_BOARD)).noticeInfo?.title).not.toBe('');
    const { serverInfoList } = await gate.next(Protocol.RESP_SERVER_LIST);
    expect(serverInfoList[0]).toMatchObject({ ip: '127.0.0.1', port: server.port });
  });

  // `typed` is the name used to register and `account` the one used to log in. The answer to the
  // registration is not checked, so the login shows whether it worked.
  test.each([
    { name: 'a space after the account’s name doesn’t count', typed: 'minna ', account: 'minna', state: 1 },
    { name: 'an account’s name may contain spaces', typed: 'min na', account: 'min na', state: 1 },
    { name: 'a channel’s account can’t be registered', typed: 'channel 1-1 x', account: 'channel 1-1 x', state: 7 },
  ])('$name', async ({ typed, account, state }) => {
    const gate = await TestClient.connect(server.port);
    const userPass = 'two words';
    gate.send(Protocol.REQ_USER_REGISTER, { userName: typed, userPass });
    const login = { userName: account, userPass };
    expect(await gate.ask(Protocol.REQ_USER_LOGIN, login, Protocol.RESP_USER_LOGIN)).toMatchObject({ state });
  });

  test('a new player receives their record before all other messages', async () => {
    const client = await TestClient.connect(server.port);
    client.send(Protocol.REQ_SERV_LOGIN, { code: await sessionOf(server.port, 'ben'), serverId: 1 });
    // Code 5 means that the account has no player yet. `next` removes this message, so the first
    // entry of `heard` below is the answer to the creation.
    expect((await client.next(Protocol.RESP_SERV_ERROR)).code).toBe(5);
    client.send(Protocol.REQ_CREATE_PLAYER, { gender: 1, playerName: 'Ben' });
    await client.something();
    expect(client.heard[0]?.id).toBe(Protocol.RESP_PLAYER_INFO);
    expect((await client.next(Protocol.RESP_PET_ALL_INFO)).petList).toHaveLength(2);
    expect((await client.next(Protocol.RES_PACK_ALL_INFO)).propList.length).toBeGreaterThan(3);
    expect((await client.next(Protocol.RES_MAIL_INFO)).mailList).toHaveLength(1);
    expect((await client.next(Protocol.RES_QUEST_MAIN_INFO)).questId).toBeGreaterThan(0);
  });

  test('a name may contain single spaces, but nothing invisible, and not be blank, taken or too long', async () => {
    // Expects an account without a player, since the login has to fail first. Account 2 can be
    // used repeatedly because its names are refused until the last one.
    const create = async (account: string, playerName: string) => {
      const client = await TestClient.connect(server.port);
      const login = { code: await byChannel(server.port, account), serverId: 1 };
      await client.ask(Protocol.REQ_SERV_LOGIN, login, Protocol.RESP_SERV_ERROR);
      client.send(Protocol.REQ_CREATE_PLAYER, { gender: 1, playerName });
      await client.something();
      return client.heard[0]?.message;
    };
    // Outer spaces are removed, and the plain and the ideographic space in the middle become a
    // single one.
    expect(await create('1', ' 小 \u3000龙 ')).toMatchObject({ playerInfo: { playerName: '小 龙' } });
    // A direction mark (U+202E) and a zero-width space (U+200B) don't make a taken name a new one.
    // Code 4 stands for a taken name, code 3 for an invalid one.
    for (const taken of ['小 龙', '\u202e小 \u200b龙']) expect(await create('2', taken)).toEqual({ code: 4 });
    // U+3164 and U+2800 look blank although they don't count as white space in Unicode.
    for (const blank of [' ', '\u3164\u2800']) expect(await create('2', blank)).toEqual({ code: 3 });
    // This name has 13 characters, one too many. The next one also has 13, but its last is a space
    // that is removed before the length is checked.
    expect(await create('2', 'twelve chars!')).toEqual({ code: 3 });
    expect(await create('2', 'twelve chars ')).toMatchObject({ playerInfo: { playerName: 'twelve chars' } });
  });

  test('a second login closes the first connection', async () => {
    const first = await enterGame(server.port, 'cat');
    const second = await enterGame(server.port, 'cat');
    await first.next(Protocol.RESP_SUBSTITUTE);
    expect(await second.ask(Protocol.REQ_FORCE_RANK, {}, Protocol.RES_FORCE_RANK)).toMatchObject({ selfRank: 1 });
  });

  test('a connection that logs in with another account logs out of the first', async () => {
    const client = await enterGame(server.port, 'ann');
    await enterGame(server.port, 'ben');
    const [ann, ben] = server.world.all;
    const login = { code: await sessionOf(server.port, 'ben'), serverId: 1 };
    const { playerInfo } = await client.ask(Protocol.REQ_SERV_LOGIN, login, Protocol.RESP_PLAYER_INFO);
    expect(playerInfo?.playerName).toBe('ben');
    // Ann has lost her connection and got a time of leaving. For Ben, `leftAt` is 0 while he is in
    // the game.
    expect([ann?.connection, ann?.state.leftAt === 0, ben?.state.leftAt]).toEqual([undefined, false, 0]);
  });

  test('players and passwords survive a restart', async () => {
    const before = await enterGame(server.port, 'dan');
    // A changed setting shows that the player's state was saved, not just the account.
    await before.ask(Protocol.REQ_SET_GAME_SETTING, { isRejectPk: 1 }, Protocol.RES_SET_GAME_SETTING);
    await server.stop();
    server = await start();
    await enterGame(server.port, 'dan');
    expect(server.world.all).toHaveLength(1);
    expect(server.world.all[0]?.state).toMatchObject({ name: 'dan', isRejectPk: 1 });
  });
});

test('a client that sends many requests at once does not delay others', async () => {
  const [busy, other] = [await enterGame(server.port, 'ann'), await enterGame(server.port, 'ben')];
  // The requests are sent without waiting for answers, so that they pile up at the server.
  for (let guideId = 1; guideId <= 1000; guideId++) busy.send(Protocol.REQ_GUIDE_UPDATE, { guideId });
  await other.ask(Protocol.REQ_FORCE_RANK, {}, Protocol.RES_FORCE_RANK);
  // Ann entered first and is therefore the first player. Her guide id is below 1000 as long as
  // some of her requests are waiting, so Ben was answered in between.
  expect(server.world.all[0]?.attribute(RoleAttributeType.GUIDEID)).toBeLessThan(1000);
});

describe('invalid input', () => {
  // Builds a frame of big-endian 32-bit words. The first is the length in bytes including itself,
  // so a frame of three words starts with 12.
  const frame = (...words: number[]) => {
    const bytes = Buffer.alloc(4 * words.length);
    for (const [at, word] of words.entries()) bytes.writeInt32BE(word, 4 * at);
    return bytes;
  };

  // Only the first frame has a correct length, so that its check word is what gets it rejected. A
  // length of 3 is shorter than the length field itself, and 2 ** 30 must be rejected without
  // waiting for that many bytes.
  test.each([
    ['a wrong check word', frame(12, 1234, Protocol.REQ_SERV_HERT)],
    ['an impossible length', frame(3, 0, 0)],
    ['a length beyond all bounds', frame(2 ** 30, 0, 0)],
  ])('%s closes the connection', async (_, bytes) => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const client = await TestClient.connect(server.port);
    client.sendBytes(bytes);
    // No answer comes after a broken frame. Waiting for one ends with an error as soon as the
    // server hangs up.
    await expect(client.next(Protocol.RESP_SERV_HERT)).rejects.toThrow('hung up');
  });

  test('unknown requests are refused', async () => {
    const client = await enterGame(server.port, 'eve');
    // A player in the game learns that the request is not open, while a connection without a login
    // may not even ask for the ranking.
    expect(await client.refused(Protocol.REQ_GM_COM, { comm: '#add 999 1' })).toBe(Reason.NOT_OPEN);
    const stranger = await TestClient.connect(server.port);
    expect(await stranger.refused(Protocol.REQ_FORCE_RANK, {})).toBe(Reason.NOT_ALLOWED);
  });
});

describe('injected faults', () => {
  test('only the next request is refused', async () => {
    const client = await enterGame(server.port, 'fay');
    server.faults.refuse = 7;
    expect(await client.refused(Protocol.REQ_FORCE_RANK, {})).toBe(7);
    await client.ask(Protocol.REQ_FORCE_RANK, {}, Protocol.RES_FORCE_RANK);
  });

  test('answers are delayed', async () => {
    const client = await enterGame(server.port, 'gus');
    server.faults.delay = 40;
    const since = Date.now();
    await client.ask(Protocol.REQ_FORCE_RANK, {}, Protocol.RES_FORCE_RANK);
    // One millisecond less than the delay is accepted, because the clock and the timer both round.
    expect(Date.now() - since).toBeGreaterThanOrEqual(39);
  });

  test('answers are split into bytes, or joined', async () => {
    const client = await enterGame(server.port, 'hal');
    // `pieces` counts the chunks of data that arrive, however many messages they hold. It is reset
    // before each measurement.
    client.pieces = 0;
    server.faults.split = 1;
    await client.ask(Protocol.REQ_SINGLE_ACTIVITY_INFO, { activityId: 10005 }, Protocol.RES_ACTIVITY_SIGN_UP_INFO);
    expect(client.pieces).toBeGreaterThan(8);
    Object.assign(server.faults, { split: 0, join: true });
    client.pieces = 0;
    await client.ask(Protocol.REQ_ACTIVITY_SIGN_UP, {}, Protocol.RES_ACTIVITY_SIGN_UP);
    // The sign-up causes two messages. Both have been received by now, so a count of 1 shows that
    // they came in one chunk.
    await client.next(Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL);
    expect(client.pieces).toBe(1);
  });

  test('answers are dropped or repeated', async () => {
    const client = await enterGame(server.port, 'ivy');
    client.heard.length = 0;
    // Applies to the next answer only: the one to the heartbeat is lost, the one to the ranking
    // arrives.
    server.faults.drop = 1;
    client.send(Protocol.REQ_SERV_HERT);
    client.send(Protocol.REQ_FORCE_RANK);
    await client.next(Protocol.RES_FORCE_RANK);
    server.faults.repeat = 1;
    client.send(Protocol.REQ_FORCE_RANK);
    await client.next(Protocol.RES_FORCE_RANK);
    await client.next(Protocol.RES_FORCE_RANK);
    // Two answers to one request were taken out above. An empty list also confirms that the
    // dropped answer never came.
    expect(client.heard).toHaveLength(0);
  });

  test('any message can be pushed, and all connections closed', async () => {
    const client = await enterGame(server.port, 'jon');
    client.heard.length = 0;
    server.push(Protocol.RES_QUEST_EVERYDAY_NEW_MSG, { isNewMsg: true });
    expect((await client.next(Protocol.RES_QUEST_EVERYDAY_NEW_MSG)).isNewMsg).toBe(true);
    server.disconnect();
    await expect(client.next(Protocol.RESP_SERV_HERT)).rejects.toThrow('hung up');
  });
});
