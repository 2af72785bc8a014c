/*
 * Checks what a real server writes to its database and what it restores from there. Each test
 * works in a temporary folder, and `start` replaces the shared `server` whenever a test restarts
 * it on the same folder. The tests compare the state in memory with the stored text, damage stored
 * data on purpose, and import players from files.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RoleAttributeType } from '../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { toText } from './json.ts';
import { Reason } from './Refusal.ts';
import { type RunningServer, startServer } from './startServer.ts';
import { enterGame, sessionOf, TestClient } from './testClient.ts';

let folder: string;
let server: RunningServer;

const start = async () => {
  server = await startServer({ port: 0, folder, seed: 1, hasResidents: false, hasClock: false });
};
const playerOf = (name: string) => server.world.all.find(({ state }) => state.name === name);

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'saving-'));
  await start();
});

afterEach(async () => {
  // Mocks are removed first, so that the server stops with the real store and console.
  vi.restoreAllMocks();
  await server.stop();
  rmSync(folder, { recursive: true });
});

test('a request that cannot be saved is refused and undone for all players', async () => {
  const [ann, ben] = [await enterGame(server.port, 'ann'), await enterGame(server.port, 'ben')];
  const ids = ['ann', 'ben'].map((name) => playerOf(name)?.id ?? 0n);
  await ann.ask(Protocol.REQ_FRIEND_APPLY, { toPlayerId: ids[1] }, Protocol.RES_FRIEND_APPLY);
  await ben.ask(Protocol.REQ_FRIEND_OPERATION, { type: 1, toPlayerId: ids[0] }, Protocol.RES_FRIEND_OPERATION);
  const saved = () => ids.map((id) => server.store.player(id));
  const held = () => ['ann', 'ben'].map((name) => toText(playerOf(name)?.state));
  const before = saved();
  // Memory and database have to agree before the fault, or the comparisons below would prove
  // nothing.
  expect(held()).toEqual(before);

  // The real method is kept before the spy replaces it. Calling `server.store.savePlayer` inside
  // the mock would call the mock again.
  const save = server.store.savePlayer.bind(server.store);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(server.store, 'savePlayer').mockImplementation((id, state) => {
    // Only saving Ben fails. Ann's state can already be written by then, so the refusal has to
    // undo her part too, in the database and in memory.
    if (id === ids[1]) throw new Error('database or disk is full');
    save(id, state);
  });
  const gift = { giftId: 1, toPlayerId: ids[1] };
  expect(await ann.refused(Protocol.REQ_FRIEND_GIFT, gift)).toBe(Reason.FAULT);
  expect(saved()).toEqual(before);
  expect(held()).toEqual(before);

  vi.restoreAllMocks();
  // The same gift now succeeds, which shows that the failed attempt was not counted.
  await ann.ask(Protocol.REQ_FRIEND_GIFT, gift, Protocol.RES_FRIEND_GIFT);
  expect(held()).toEqual(saved());
});

test('a damaged player is reported and skipped, and the account cannot create a second one', async () => {
  await enterGame(server.port, 'ann');
  await enterGame(server.port, 'ben');
  const id = playerOf('ben')?.id ?? 0n;
  await server.stop();
  server = await startServer({ port: 0, folder, hasResidents: false });
  // JSON that breaks off in the middle of a string, written past the game state directly into the
  // store.
  server.store.savePlayer(id, '{"name":"be');
  const damaged = server.store.player(id);
  await server.stop();
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  await start();
  // The space after the id keeps a longer id with the same first digits from matching.
  expect(report).toHaveBeenCalledWith(expect.stringContaining(`Player ${id} `));
  expect(server.world.all.map(({ state }) => state.name)).toEqual(['ann']);

  const client = await TestClient.connect(server.port);
  const code = await sessionOf(server.port, 'ben');
  // Code 2 differs from the code 5 that an account without a player gets, so the client is not
  // invited to create one.
  expect(await client.ask(Protocol.REQ_SERV_LOGIN, { code, serverId: 1 }, Protocol.RESP_SERV_ERROR)).toEqual({
    code: 2,
  });
  const role = { gender: 1, playerName: 'Ben' };
  expect(await client.ask(Protocol.REQ_CREATE_PLAYER, role, Protocol.RESP_SERV_ERROR)).toEqual({ code: 3 });
  expect(server.store.player(id)).toBe(damaged);
  await enterGame(server.port, 'cat');
  // New ids continue after the damaged player's. Otherwise cat would take over Ben's id and
  // overwrite his record.
  expect(playerOf('cat')?.id).toBe(id + 1n);
});

/** Saves players in the format of earlier versions. */
function saveAsFiles(): void {
  const players = server.world.all.map(({ state }) => state);
  const salt = '00ff';
  const accounts = players.map(({ name, userId }) => [name, { id: userId, salt, hash: 'ff' }]);
  mkdirSync(join(folder, 'players'));
  writeFileSync(join(folder, 'accounts.json'), toText(accounts));
  writeFileSync(join(folder, 'common.json'), toText({ ranks: { first: players[0]?.id } }));
  for (const state of players) writeFileSync(join(folder, 'players', `${state.id}.json`), toText(state));
}

test('players of an earlier version are imported once, even after an interruption', async () => {
  for (const name of ['ann', 'ben']) await enterGame(server.port, name);
  const ids = server.world.all.map(({ id }) => id);
  saveAsFiles();
  await server.stop();
  // Without the database, the files are the only source of players for the next start.
  rmSync(join(folder, 'game.db'));
  const old = readFileSync(join(folder, 'players', `${ids[0]}.json`), 'utf8');

  const file = join(folder, 'common.json');
  const common = readFileSync(file, 'utf8');
  // Nine characters are too few for complete JSON, so the import stops at this file. The next
  // start has to import everything, as if the failed one had not happened.
  writeFileSync(file, common.slice(0, 9));
  await expect(start()).rejects.toThrow(file);
  writeFileSync(file, common);

  vi.spyOn(console, 'log').mockImplementation(() => {});
  await start();
  expect(server.world.all.map(({ id }) => id)).toEqual(ids);
  // This change exists only in the database. A second import would bring back the gold from the
  // files, and the 7 would be lost.
  server.world.runTransaction(playerOf('ann'), () => playerOf('ann')?.setAttribute(RoleAttributeType.GOLD, 7));
  await server.stop();
  await start();
  expect(playerOf('ann')?.attribute(RoleAttributeType.GOLD)).toBe(7);
  expect(server.world.all).toHaveLength(2);
  expect(readFileSync(join(folder, 'players', `${ids[0]}.json`), 'utf8')).toBe(old);
  expect(server.store.account('ben')).toMatchObject({ id: playerOf('ben')?.state.userId, salt: '00ff' });
});

test('a second server cannot open the same database', async () => {
  // The server from `beforeEach` still holds the folder. Port 0 picks a free port, so the ports
  // can't be what collides.
  await expect(startServer({ port: 0, folder })).rejects.toThrow('Another server');
});
