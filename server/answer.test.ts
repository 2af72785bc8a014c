/*
 * Floods a running server with requests whose fields are filled by type from a seeded generator,
 * and checks that none ends in an internal error. Refusals are expected, since most rules reject
 * such values; only the code `FAULT` fails the test. One client sends everything without waiting
 * and then a heartbeat, whose answer marks the end of the answers to examine.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { messageNames } from '../src/net/messages.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { defineProtoClass } from '../src/net/schemas.ts';
import { Chance } from './Chance.ts';
import { Reason } from './Refusal.ts';
import { type RunningServer, startServer } from './startServer.ts';
import { enterGame } from './testClient.ts';
import type { RequestId } from './wire.ts';

let server: RunningServer;

/** During a raid, so that bosses can be challenged. */
const NOON = new Date(2026, 4, 20, 12).getTime();

// Port 0 lets the system choose a free port, which the test reads from `server.port`. Seed, time
// and the missing clock keep runs repeatable.
beforeAll(async () => {
  server = await startServer({ port: 0, seed: 7, now: () => NOON, hasClock: false });
});

afterAll(() => server.stop());

const isRequest = (id: number): id is RequestId => messageNames[id as RequestId].startsWith('Req');

/** Typical values of request fields: zero, small numbers, row ids and ids of the player's objects. */
function fieldsFor(id: RequestId, chance: Chance): object {
  // Residents have the user id 0, so this finds the first player that belongs to an account.
  const { state } = server.world.all.find((one) => one.state.userId) ?? { state: undefined };
  const things = [state?.pets[0]?.petId, state?.props[0]?.propId, state?.eggs[0]?.eggId, 10002n].map(String);
  const numbers = ['0', '1', '2', '-1', '10001', '110000001', ...things];
  const empty = defineProtoClass(messageNames[id])?.decode() as object;
  // The default values sit on the prototype of a decoded message; their JavaScript types tell
  // which kind of value each field takes.
  const prototype = Object.getPrototypeOf(empty) as Record<string, unknown>;
  const fields = Object.entries(prototype).map(([name, value]) => {
    if (typeof value === 'string') return [name, 'text'];
    if (typeof value === 'boolean') return [name, chance.happens(5000)];
    // Only the first six entries, up to 110000001. The ids of objects that follow them are left to
    // bigint fields.
    if (typeof value === 'number') return [name, Number(chance.pick(numbers.slice(0, 6)))];
    if (typeof value === 'bigint') return [name, BigInt(chance.pick(numbers) ?? 0)];
    // Fields of other types, such as lists, are dropped below and stay unset in the request.
    return [name, undefined];
  });
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}

test('no request causes an internal error, whatever its fields', async () => {
  const client = await enterGame(server.port, 'zoe');
  const chance = Chance.seeded(1);
  const ids = Object.keys(messageNames).map(Number).filter(isRequest);
  const asked = ids.filter((id) => id > Protocol.REQ_CREATE_PLAYER && id < Protocol.REQ_USER_REGISTER);
  for (let round = 0; round < 12; round++) for (const id of asked) client.send(id, fieldsFor(id, chance));
  // Forgets what arrived while entering the game. Nothing was awaited since the first request was
  // sent, so no answer to it can be lost here.
  client.heard.length = 0;
  client.send(Protocol.REQ_SERV_HERT);
  while (!client.heard.some(({ id }) => id === Protocol.RESP_SERV_HERT)) await client.more();
  const refusals = client.heard.filter(({ id }) => id === Protocol.RESP_OPREATE_FAIL);
  const codes = refusals.map(({ message }) => (message as { code: number }).code);
  // Guards against an empty success: without refusals, the check for `FAULT` would pass even if no
  // request had reached a rule.
  expect(codes.length).toBeGreaterThan(100);
  expect(codes).not.toContain(Reason.FAULT);
});
