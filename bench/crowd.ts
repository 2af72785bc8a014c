/*
 * Enters the game with `count` players, one after another, and lets each send a request every four
 * seconds. Players take turns through a shared list of habits, each from a different place and
 * with a different delay, which spreads the load. The intervals keep the process running after the
 * line is printed, until it is stopped from outside.
 */
import { parseArgs } from 'node:util';
import { byChannel, enterGame, type TestClient } from '../server/testClient.ts';
import { loadSchemas } from '../server/wire.ts';
import { Protocol } from '../src/net/Protocol.ts';

/** Simulates players who keep a game server busy. Prints a line when all of them are in the game. */
const { values } = parseArgs({ options: { port: { type: 'string' }, count: { type: 'string' } } });
const port = Number(values.port);
const count = Number(values.count);

/** Milliseconds between two requests of a player. */
const PAUSE = 4000;

/**
 * A round of 14 habits takes 56 seconds. An entry listed twice is sent twice per round. Just
 * players 0, 20, 40 and so on chat; the others skip that turn.
 */
const habits: readonly ((client: TestClient, at: number) => void)[] = [
  (client) => client.send(Protocol.REQ_MAP_NORMAL_FIGHT_END),
  (client) => client.send(Protocol.REQ_MAP_NORMAL_FIGHT_END),
  (client) => client.send(Protocol.REQ_SERV_HERT),
  (client) => client.send(Protocol.REQ_ARENA_INFO),
  (client) => client.send(Protocol.REQ_MAP_SCENE_FIGHT),
  (client) => client.send(Protocol.REQ_TRUE_FIGHT_END),
  (client) => client.send(Protocol.REQ_FORCE_RANK),
  (client) => client.send(Protocol.REQ_SHOP_INFO, { id: 1 }),
  (client) => client.send(Protocol.REQ_FRIEND_PUSH),
  (client) => client.send(Protocol.REQ_QUEST_EVERYDAY_INFO),
  (client) => client.send(Protocol.REQ_PET_MATING_BAZAAR),
  (client) => client.send(Protocol.REQ_ACTIVITY_LIST),
  (client) => client.send(Protocol.REQ_CLANS_RANK),
  (client, at) => at % 20 === 0 && client.send(Protocol.REQ_CHAT, { type: 1, contents: '大家好' }),
];

function play(client: TestClient, at: number): void {
  let turn = at;
  // With 100 players the starts are 40 ms apart: player 50 waits 2 seconds here, then one more
  // PAUSE until the first request.
  setTimeout(
    () =>
      setInterval(() => {
        // Drops the replies received so far, which would otherwise pile up during a long run.
        client.heard.length = 0;
        habits[turn++ % habits.length]?.(client, at);
      }, PAUSE),
    (at * PAUSE) / count,
  );
}

loadSchemas();
for (let at = 0; at < count; at++) play(await enterGame(port, `crowd${at}`, byChannel), at);
console.log('ready');
