/*
 * Kills game servers at random moments while two players duel, give gifts and breed, then opens
 * the store on disk and tests whether gems, gifts and eggs still add up. A lane keeps one folder
 * for all its rounds, and a round goes prepare, startGame, play, kill, faultsIn. The bench opens
 * the store only while no server runs on that folder. The lanes share `done`, which just counts
 * what was found after the kills.
 */
import type { ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { fromText, toText } from '../server/json.ts';
import type { PlayerState } from '../server/PlayerState.ts';
import { Store } from '../server/Store.ts';
import { byChannel, enterGame, type TestClient } from '../server/testClient.ts';
import { loadSchemas } from '../server/wire.ts';
import { RoleAttributeType } from '../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import type { Times } from './measurements.ts';
import { startServerProcess } from './serverProcess.ts';

const KILLS = 200;
/** Servers tested in parallel. */
const LANES = 4;
/** Maximum time until the server is killed, in milliseconds. */
const LONGEST = 250;

const GEMS = 100_000;
/** Gems for a duel's stake and for a gift, and the fee deducted from a duel's winnings. */
const [STAKE, GIFT, FEE] = [10, 10, 2];
const FOR_GEMS = 2;
const FLOWERS = 2;

type Pair = [PlayerState, PlayerState];

interface Duels {
  invitations: { isOpen: boolean; stake: number }[];
}

/**
 * Expects exactly two players in the store; the cast doesn't check it. The order of `playerIds`
 * decides who is ann and who is ben, and must match the order of the clients in startGame.
 */
function readPair(store: Store): Pair {
  return store.playerIds.map((id) => fromText<PlayerState>(store.player(id) ?? '')) as Pair;
}

/** Resets two friends, each with two dragons. */
function prepare(store: Store): Pair {
  const pair = readPair(store);
  for (const [at, state] of pair.entries()) {
    const friend = pair[1 - at];
    // `gender: at` gives the dragons of one player 0 and those of the other 1. `mating` restarts
    // at 0 because faultsIn compares it with the number of eggs.
    const fresh = { mating: 0, matingLimit: 99, lv: 60, gender: at, nextRegisterTime: 0n, nextApplyTime: 0n };
    for (const pet of state.pets) Object.assign(pet, fresh);
    Object.assign(state, {
      friends: [{ id: friend?.id, near: 0, gifts: {} }],
      ...{ mails: [], eggs: [], unborn: {}, registrations: [], applications: [], fights: [] },
    });
    state.today.gifts = {};
    // Both balances start at a known amount, so everything found after the kill must add up to 2 *
    // GEMS. faultsIn derives the number of duels from PK_GEMS_NUM, hence the 0.
    Object.assign(state.attributes, { [RoleAttributeType.GEMS]: GEMS, [RoleAttributeType.PK_GEMS_NUM]: 0 });
    store.savePlayer(state.id, toText(state));
  }
  store.saveCommon('duels', toText({ invitations: [] }));
  return pair;
}

const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

/** Returns the names of the failed checks after a kill. */
function faultsIn(store: Store): string[] {
  const pair = readPair(store);
  const [ann, ben] = pair;
  const { invitations } = fromText<Duels>(store.common('duels') ?? '{"invitations":[]}');
  const open = invitations.filter(({ isOpen }) => isOpen).length;
  // A duel is counted at both players, so the sum is halved.
  const duels = sum(pair.map(({ attributes }) => attributes[RoleAttributeType.PK_GEMS_NUM] ?? 0)) / 2;
  const waiting = pair.flatMap(({ fights }) => fights).filter(({ isWin }) => isWin).length;
  const given = pair.map(({ today }) => Object.values(today.gifts)[0]?.[FLOWERS] ?? 0);
  const held = sum(pair.map(({ attributes }) => attributes[RoleAttributeType.GEMS] ?? 0));
  const near = pair.map(({ friends }) => friends[0]?.near);
  const matings = pair.map(({ pets }) => sum(pets.map(({ mating }) => mating)));
  // Stakes, waiting prizes, fees and gifts have left the balances and are added back. With one
  // duel fought and its prize waiting, 199,980 held + 18 + 2 gives 200,000. A gift must show in
  // the sender's count and as a mail at the receiver, and a mating as an egg on both sides.
  const checks = {
    gems: held + open * STAKE + waiting * (2 * STAKE - FEE) + duels * FEE + sum(given) * GIFT === 2 * GEMS,
    gifts: ann.mails.length === given[1] && ben.mails.length === given[0] && near[0] === near[1],
    eggs: pair.every(({ eggs }, at) => eggs.length === matings[at]) && matings[0] === matings[1],
  };
  done.duels += duels;
  done.gifts += sum(given);
  done.eggs += sum(matings);
  return Object.entries(checks).flatMap(([name, isRight]) => (isRight ? [] : [name]));
}

const done = { duels: 0, gifts: 0, eggs: 0 };

/** Repeats duels, gifts and breeding until the connection is lost. */
async function play(clients: readonly [TestClient, TestClient], [ann, ben]: Pair): Promise<void> {
  const [first, second] = clients;
  // Either lost connection ends the loop, which lets killOften wait for it after the kill.
  for (let turn = 0; !first.isClosed && !second.isClosed; turn++) {
    first.send(Protocol.REQ_PK_APPLY, { toPlayerId: ben.id, pkType: FOR_GEMS });
    const [own, other] = [ann.pets[turn % 2], ben.pets[turn % 2]];
    first.send(Protocol.REQ_PET_REGISTER, { petId: own?.petId, isAutoMating: true });
    for (const client of clients) if (turn % 2) client.send(Protocol.REQ_TRUE_FIGHT_END);
    first.send(Protocol.REQ_FRIEND_GIFT, { giftId: FLOWERS, toPlayerId: ben.id });
    second.send(Protocol.REQ_FRIEND_GIFT, { giftId: FLOWERS, toPlayerId: ann.id });
    // Two connections have no common order, so ann's invitation gets a moment to arrive before ben
    // answers it.
    await pause(1);
    if (turn % 2 === 0) second.send(Protocol.REQ_PK_FIGHT, { playerId: ann.id });
    else first.send(Protocol.REQ_PK_CANCEL, { playerId: ann.id });
    second.send(Protocol.REQ_PET_APPLY_MATING, { petId: other?.petId, toPetId: own?.petId });
    await pause(1);
  }
}

async function startGame(folder: string): Promise<[server: ChildProcess, clients: readonly [TestClient, TestClient]]> {
  const [server, port] = await startServerProcess(folder, '--no-residents');
  return [server, [await enterGame(port, 'ann', byChannel), await enterGame(port, 'ben', byChannel)]];
}

/** Kills a server repeatedly, and returns the number of failed checks. */
async function killOften(kills: number): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), 'kills-'));
  // This first start only creates the two players that prepare expects in the store.
  const [first] = await startGame(folder);
  await kill(first);
  let wrong = 0;
  for (let made = 0; made < kills; made++) {
    const players = inStore(folder, prepare);
    const [server, clients] = await startGame(folder);
    // Not awaited yet, since the kill has to come while the requests are running.
    const playing = play(clients, players);
    await pause(Math.random() * LONGEST);
    await kill(server);
    await playing;
    const faults = inStore(folder, faultsIn);
    if (faults.length > 0) console.log(`✗ wrong after a kill: ${faults.join(', ')}`);
    wrong += faults.length;
  }
  rmSync(folder, { recursive: true });
  return wrong;
}

/**
 * SIGKILL leaves the server no chance to save or tidy up. Waiting for the exit keeps the store
 * from being opened while the process still lives.
 */
async function kill(server: ChildProcess): Promise<void> {
  server.kill('SIGKILL');
  await once(server, 'exit');
}

/**
 * `work` has to be synchronous, because the store is closed as soon as it returns.
 */
function inStore<T>(folder: string, work: (store: Store) => T): T {
  const store = new Store(folder);
  const result = work(store);
  store.close();
  return result;
}

/** Failed checks after 200 kills during duels, gifts and breeding. */
export async function wrongSums(): Promise<Times> {
  loadSchemas();
  const wrong = await Promise.all(Array.from({ length: LANES }, () => killOften(KILLS / LANES)));
  console.log(`  ${KILLS} kills in the middle of ${done.duels} duels, ${done.gifts} gifts and ${done.eggs} eggs`);
  // With a bound of 0, one failed check is already too many: 1 / 200 = 0.005.
  return { ours: sum(wrong), plain: KILLS };
}
