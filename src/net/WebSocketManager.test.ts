/*
 * Runs the shared WebSocketManager against TestSocket under fake timers. It covers the cutting of
 * a byte stream into frames, the queueing of handlers, the framing of requests, the holding back
 * of repeated requests, and the loss of a connection. Tests get an open socket from connected(),
 * feed it with receive() or answer(), and advance the clock so that the dispatch loop runs. The
 * manager is one object for the whole run, so afterEach has to stop its loop, socket, heartbeat
 * and reconnect flag before the next test.
 */
import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { EventManager } from '../core/EventManager';
import { LoopManager } from '../core/LoopManager';
import { frames } from '../engine/time';
import { ClientSender } from './ClientSender';
import type { Messages } from './messages';
import { provideNotices } from './notices';
import { FRAME_MASK } from './PackageOut';
import { Protocol } from './Protocol';
import { handlerOf, SocketHandler } from './SocketHandler';
import { defineProtoClass, readSchemas, schemaFiles } from './schemas';
import { TestSocket } from './testSocket';
import { WebSocketManager } from './WebSocketManager';

// Vitest hoists this call above the imports, so the modules under test get an empty loader. That
// works because the schemas are read from disk below, and loadSchemas() skips the loader once
// schemas are present.
vi.mock('../engine/loader', () => ({ loader: {} }));
readSchemas(schemaFiles.map((file) => readFileSync(file, 'utf8')));

/**
 * Builds an incoming frame: a 4-byte length, a 4-byte id, then the body, with big-endian integers
 * as DataView writes by default. The length counts the id and the body but not itself, so the body
 * [8, 5] gives length 6 in a frame of 10 bytes. Pass another length to make a header that
 * contradicts its content.
 */
function frame(id: number, body: Uint8Array = new Uint8Array(), length = body.length + 4): Uint8Array {
  const bytes = new Uint8Array(8 + body.length);
  const view = new DataView(bytes.buffer);
  view.setInt32(0, length);
  view.setInt32(4, id);
  bytes.set(body, 8);
  return bytes;
}

/**
 * An unknown type gives an empty body, which a handler then sees as a message without a body.
 */
const message = <K extends keyof Messages>(name: K, fields: object): Uint8Array =>
  defineProtoClass(name)?.encode(fields as never) ?? new Uint8Array();

const join = (...parts: Uint8Array[]): Uint8Array => Uint8Array.from(parts.flatMap((part) => [...part]));

/** A seeded random generator, so that every run uses the same numbers. */
function seededRandom(seed: number): (below: number) => number {
  let state = seed;
  return (below) => {
    // Math.imul keeps the low 32 bits of the product, which a plain multiplication would round
    // above 2^53. The unsigned shift keeps the state between 0 and 2^32 - 1.
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    // The quotient stays below 1, so results run from 0 to below - 1. A state of 2^31 with below =
    // 256 gives 128.
    return Math.floor((state / 2 ** 32) * below);
  };
}

/**
 * Records its calls instead of decoding them. Several probes share one array, so the array shows
 * the order across handlers.
 */
class Probe extends SocketHandler {
  constructor(
    readonly name: string,
    readonly received: string[],
  ) {
    // A new object for each probe, because unregisterHandler() removes handlers by the identity of
    // their caller.
    super({});
  }
  /**
   * A call without arguments is recorded as 'A - ', and one with the body [8, 5] under 101202 as
   * 'A 101202 [8,5]'.
   */
  override explain(body?: Uint8Array, cmd?: number): void {
    this.received.push(`${this.name} ${cmd ?? '-'} ${body ? `[${body}]` : ''}`);
  }
}

const manager = (): WebSocketManager => WebSocketManager.ins;
/**
 * Collects the confirm callbacks of the notices. Its length counts the notices, and calling an
 * entry plays the player's confirmation.
 */
let lost: (() => void)[] = [];

async function connected(port = 1): Promise<TestSocket> {
  manager().connect('gate', port);
  // connect() opens the socket in a callback of the loadSchemas() promise. Advancing by 0 ms lets
  // that callback run, so the new socket is in TestSocket.opened.
  await vi.advanceTimersByTimeAsync(0);
  const socket = TestSocket.opened.at(-1) as TestSocket;
  socket.open();
  return socket;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('WebSocket', TestSocket);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // From here on frames advance through frames.step(), which the heartbeat tests use to let
  // seconds pass.
  frames.manual();
  TestSocket.opened = [];
  lost = [];
  provideNotices({ connectionLost: (_text, answered) => lost.push(answered), leaveGame() {}, closed() {} });
});

afterEach(() => {
  LoopManager.ins.removeLoop(manager());
  manager().closeSocket();
  manager().removeHeartReq();
  // Left on, a confirmed notice in a later test would open another connection.
  manager().reconnects = false;
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

describe('receiving', () => {
  // Hides the imported frames inside this block. The four cover a message without a body, one with
  // a body, an id without handlers, and a body under an id that also came without one.
  const frames = [
    frame(101201),
    frame(101202, new Uint8Array([8, 5])),
    frame(999999),
    frame(101201, new Uint8Array([13])),
  ];
  const received: string[] = [];
  const probes = [new Probe('A', received), new Probe('B', received)];

  beforeEach(() => {
    received.length = 0;
    // A is registered before B for both ids; the expected order below depends on it.
    for (const probe of probes) for (const id of [101201, 101202]) manager().registerHandler(id, probe);
  });
  afterEach(() => {
    for (const probe of probes)
      for (const id of [101201, 101202]) manager().unregisterHandler(id, probe.caller as object);
  });

  // Without a body the handlers run in the order of registration, with a body in reverse. The id
  // 999999 has no handlers, so it adds no job and costs no tick.
  const expected = ['A - ', 'B - ', 'B 101202 [8,5]', 'A 101202 [8,5]', 'B 101201 [13]', 'A 101201 [13]'];

  test('frames are complete and in order wherever the stream is split', async () => {
    const socket = await connected();
    const stream = join(...frames);
    // The stream has 35 bytes, so this makes 36 splits, including the two where one part is empty.
    for (let at = 0; at <= stream.length; at++) {
      received.length = 0;
      socket.receive(stream.subarray(0, at));
      // Two ticks of 10 ms pass between the parts, so handlers already run while the rest is
      // missing. The 80 ms after the second part leave room for all six jobs.
      vi.advanceTimersByTime(20);
      socket.receive(stream.subarray(at));
      vi.advanceTimersByTime(80);
      expect(received, `split at ${at}`).toEqual(expected);
    }
  });

  test('one handler runs in each tick, also after one that fails', async () => {
    const socket = await connected();
    vi.spyOn(console, 'error').mockImplementation(() => {});
    // Just the first call of A fails. It uses up the first tick without an entry, so the counts
    // start at 0 and stop at five instead of six.
    vi.spyOn(probes[0] as Probe, 'explain').mockImplementationOnce(() => {
      throw new Error('a fault in a handler');
    });
    socket.receive(join(...frames));
    // advanceTimersByTime() returns a truthy object, so the expression yields the count after each
    // 10 ms.
    const counts = [1, 2, 3, 4, 5, 6, 7].map(() => vi.advanceTimersByTime(10) && received.length);
    expect(counts).toEqual([0, 1, 2, 3, 4, 5, 5]);
  });

  // The first three lengths cannot even hold the 4-byte id, and the last is the largest signed
  // 32-bit number.
  test.each([-1, 0, 3, 2 ** 31 - 1])(
    'a frame of length %i closes the connection, and earlier frames are still handled',
    async (length) => {
      const socket = await connected();
      // The first frame is queued before the bad length is read, so both its handlers still run.
      // The third frame lies behind the bad one and is discarded with the buffer.
      socket.receive(
        join(frame(101202, new Uint8Array([8, 5])), frame(101201, new Uint8Array(), length), frame(101201)),
      );
      vi.advanceTimersByTime(100);
      expect([received, lost.length, manager().connected]).toEqual([['B 101202 [8,5]', 'A 101202 [8,5]'], 1, false]);
    },
  );

  test('an incomplete frame of a lost connection does not affect the next connection', async () => {
    const first = await connected();
    // Nine of the ten bytes. Without the clearing of the buffer on open, they would be put in
    // front of the next connection's first frame.
    first.receive(frame(101202, new Uint8Array([8, 5])).subarray(0, 9));
    first.onclose();
    const second = await connected();
    second.receive(frame(101201));
    vi.advanceTimersByTime(50);
    expect(received).toEqual(['A - ', 'B - ']);
  });

  test('100,000 corrupted inputs neither throw nor block', async () => {
    let socket = await connected();
    const answers: object[] = [];
    const owner = {};
    manager().registerHandler(
      105201,
      new (handlerOf(Protocol.RESP_PET_ALL_INFO))(owner, (answer) => answers.push(answer)),
    );
    const body = message('ResPetAllInfo', { petList: [{ petId: 2n ** 60n, skillList: [{ skillId: 1 }], lv: 3 }] });
    const chance = seededRandom(7);
    const noise = (length: number): Uint8Array => Uint8Array.from({ length }, () => chance(256));
    // with() changes a copy, so the same body can be spoiled again and again.
    const spoil = (bytes: Uint8Array): Uint8Array => bytes.with(chance(bytes.length), chance(256));
    // From pure noise to slight damage: no frame at all, noise in a valid frame, a body cut short,
    // one byte replaced in the body, and one replaced anywhere, including the length and the id.
    const kinds = [
      () => noise(chance(40)),
      () => frame(105201, noise(chance(40))),
      () => frame(105201, body.slice(0, chance(body.length))),
      () => frame(105201, spoil(body)),
      () => spoil(frame(105201, body)),
    ];
    for (let count = 0; count < 100_000; count++) {
      // Opening a live socket again clears the manager's buffer, so the remains of one input
      // cannot swallow the next. A dropped connection is replaced.
      if (manager().connected) socket.open();
      else socket = await connected();
      socket.receive(kinds[count % kinds.length]?.() ?? body);
      // 1000 ms give 100 ticks, one for each input since the last time.
      if (count % 100 === 0) vi.advanceTimersByTime(1000);
    }
    const dropped = vi.mocked(console.log).mock.calls.length;
    // Checking the smaller number proves that the run had both many decoded answers and many log
    // lines. A run with just one of them would leave a path untried.
    expect(Math.min(answers.length, dropped)).toBeGreaterThan(10_000);

    // Runs the jobs still queued, so that none of them adds an answer after the array is emptied.
    vi.advanceTimersByTime(1000);
    socket = await connected();
    answers.length = 0;
    socket.receive(frame(105201, body));
    vi.advanceTimersByTime(10);
    expect(answers).toMatchObject([{ petList: [{ petId: 2n ** 60n }] }]);
    manager().unregisterHandler(105201, owner);
  });
});

describe('answers', () => {
  // Delivers the bodies to a new handler and returns what it decoded. An undefined body becomes an
  // empty one through the default parameter of frame().
  const hear = async (...bodies: (Uint8Array | undefined)[]): Promise<unknown[]> => {
    const socket = await connected();
    const owner = {};
    const received: unknown[] = [];
    manager().registerHandler(105213, new (handlerOf(Protocol.RES_PET_LOCK))(owner, (answer) => received.push(answer)));
    for (const body of bodies) socket.receive(frame(105213, body));
    vi.advanceTimersByTime(100);
    manager().unregisterHandler(105213, owner);
    return received;
  };

  test('64-bit ids are decoded exactly, and a message without a body has defaults', async () => {
    // This id needs all 64 bits: a double would round it to 2^63, and a signed reading would make
    // it negative.
    const [answer, empty] = await hear(message('ResPetLock', { petId: 2n ** 63n + 1n, isLock: true }), undefined);
    expect(answer).toEqual({ petId: 2n ** 63n + 1n, isLock: true });
    expect([(empty as Messages['ResPetLock']).petId, (empty as Messages['ResPetLock']).isLock]).toEqual([0n, false]);
  });

  test('received records can be sent without conversion', () => {
    const type = defineProtoClass('ReqPetAlterGrid');
    const gridList = [2n ** 63n + 1n, 0n, 7n].map((petId, gridId) => ({ gridId, petId }));
    const came = type?.decode(type.encode({ type: 1, gridList }));
    expect(came?.gridList).toMatchObject(gridList);
    expect(type?.decode(type.encode({ gridList: came?.gridList ?? [] })).gridList).toEqual(came?.gridList);
  });

  test('an invalid body is dropped, and the next one is handled', async () => {
    const good = message('ResPetLock', { petId: 4n });
    // In protobuf the byte 9 announces field 1 with eight fixed bytes, but just two follow. The
    // good body after it arrives on the same connection, so a bad body does not close it.
    expect(await hear(new Uint8Array([9, 1, 2]), good)).toEqual([{ petId: 4n }]);
  });
});

describe('sending', () => {
  // Reads length, sequence number and id from a sent frame. XOR undoes itself, so applying the
  // length and the mask again gives back the number. The byteOffset matters when the bytes are a
  // view into a larger buffer.
  const read = (bytes: Uint8Array): number[] => {
    const view = new DataView(bytes.buffer, bytes.byteOffset);
    return [view.getInt32(0), view.getInt32(4) ^ view.getInt32(0) ^ FRAME_MASK, view.getInt32(8)];
  };

  test('frames carry length, sequence number and id; each connection counts its sent frames from 1', async () => {
    // Sent without a connection, so it is lost and must not shift the numbers expected below.
    ClientSender.reqAltarInfo();
    for (const _ of ['gate', 'game']) {
      const socket = await connected();
      ClientSender.reqAltarInfo();
      ClientSender.reqPetFree([1n, 2n]);
      // 3 is the CLOSED state. The request made now is dropped without using a number, so the mail
      // request gets 3 and not 4.
      socket.readyState = 3;
      ClientSender.reqAltarInfo();
      socket.readyState = TestSocket.OPEN;
      ClientSender.reqMailAward(0n);
      // The outgoing length covers the whole frame, so a request without a body has 12. The two
      // ids add 18 bytes, and the mail id 0n adds none.
      expect(socket.sent.map(read)).toEqual([
        [12, 1, Protocol.REQ_ALTAR_INFO],
        [12 + 18, 2, Protocol.REQ_PET_FREE],
        [12, 3, Protocol.REQ_MAIL_AWARD],
      ]);
    }
  });

  test('a double tap on a slow connection buys or fights once, until an answer, a refusal or a new connection', async () => {
    const socket = await connected();
    const buy = (goods: bigint) => ClientSender.reqShopBuy(4, goods);
    expect([buy(1n), buy(1n), buy(2n), buy(1n)]).toEqual([true, false, true, false]);
    // One answer releases the oldest waiting purchase, goods 1, while goods 2 stays blocked.
    socket.answer([Protocol.RES_SHOP_BUY, { id: 4 }]);
    expect([buy(1n), buy(1n), buy(2n)]).toEqual([true, false, false]);
    // A refusal does not name its request, so it releases both purchases.
    socket.answer([Protocol.RESP_OPREATE_FAIL, { code: 1 }]);
    expect([buy(1n), buy(2n), buy(1n)]).toEqual([true, true, false]);
    // Two sent at first, one after the answer and two after the refusal.
    expect(socket.sentIds.length).toBe(5);
    expect((await connected()) && buy(1n)).toBe(true);
    const attack = () => ClientSender.reqArenaFight(7n, 1, 2);
    expect([attack(), attack()]).toEqual([true, false]);
  });

  test('on a slow connection only the first of several fights is requested, whatever their kind and opponent', async () => {
    const socket = await connected();
    // Array elements are evaluated in order, so the first call takes the place that the other two
    // find occupied.
    const fights = () => [ClientSender.reqTfFight(7n), ClientSender.reqTfFight(8n), ClientSender.reqFriendFight(7n)];
    expect(fights()).toEqual([true, false, false]);
    socket.answer([Protocol.RES_TRUE_FIGHT_LOG_INFO, {}]);
    expect(fights()).toEqual([true, false, false]);
  });

  test('a request without an answer can be repeated once a later heartbeat is answered, however long that takes', async () => {
    const socket = await connected();
    const heartbeat = () => socket.answer([Protocol.RESP_SERV_HERT, { time: 1 }]);
    const draw = () => ClientSender.reqGacha(1, 2);
    manager().addHertReq();
    // Settles what has been sent so far, so the draw starts with nothing pending.
    socket.answer([Protocol.RESP_OPREATE_FAIL, { code: 1 }]);
    expect(draw()).toBe(true);
    // Sixty seconds send six more heartbeats after the draw.
    for (let second = 0; second < 60; second++) frames.step(1000);
    vi.advanceTimersByTime(60_000);
    expect(draw()).toBe(false);
    // This answer may belong to the heartbeat sent before the draw, so it proves nothing about the
    // draw. The second answer belongs to a later one, and by then the draw would have been
    // answered.
    heartbeat();
    expect(draw()).toBe(false);
    heartbeat();
    expect(draw()).toBe(true);
  });

  test.each([
    ['an applicant', () => ClientSender.reqFriendOperation(1, 7n)],
    ['an applicant to the clan', () => ClientSender.reqClansCheckApply(1, 7n)],
    ['a duel', () => ClientSender.reqPkApply(7n, 0)],
    ['a piece to take off', () => ClientSender.reqEquipUnLoading(7n, 8n)],
    ['dragons to release', () => ClientSender.reqPetFree([7n, 8n])],
    ["a gate's boss", () => ClientSender.reqMapSceneFight()],
    ['a gift code', () => ClientSender.reqCdkReward('LONG666')],
    ['a dragon made of fragments', () => ClientSender.reqPetCompound(7n)],
    ['a piece to split', () => ClientSender.reqEquipSplit([7n])],
    ['a dragon to train', () => ClientSender.reqDrillPet(0, 7n, 1)],
    ["a member's job", () => ClientSender.reqClansChangeJob(7n, 2)],
    ['a skill to learn', () => ClientSender.reqPetStudySkill(7n)],
    ['a quick match', () => ClientSender.reqPetSpeedMating(7n)],
    ['an application to withdraw', () => ClientSender.reqPetApplyMatingCancel(7n, 8n)],
    ['two dragons that change places', () => ClientSender.reqPetAlterGrid(3, [{ gridId: 0, heroId: 7n }])],
    ['a talent for fights', () => ClientSender.reqAlterGridSkill(1, { gridId: 1n, skillId: 7 })],
    ['chests to open', () => ClientSender.reqUse(7n, 2)],
    ['a gate to sweep', () => ClientSender.reqMapSweepFight(10001)],
    ['a clan to join', () => ClientSender.reqClansApplyJoin(7n)],
    ["a clan's new name", () => ClientSender.reqClansNoticeChange(1, '晨曦')],
    ['a new role', () => ClientSender.createPlayerReq(0, '晨曦')],
  ])('a double tap on a slow connection sends one request for %s', async (_what, request) => {
    await connected();
    expect([request(), request()]).toEqual([true, false]);
  });

  test('a double tap signs in once; if the server answers with a new month, the player can sign in again', async () => {
    const socket = await connected();
    const sign = () => ClientSender.ReqActivitySignUp();
    expect([sign(), sign()]).toEqual([true, false]);
    socket.answer([Protocol.RES_ACTIVITY_SIGN_UP_INFO, { month: 2 }]);
    expect([sign(), sign()]).toEqual([true, false]);
  });

  test('heartbeats are sent immediately and then every ten seconds until stopped', async () => {
    const socket = await connected();
    manager().addHertReq();
    // Within 25 seconds heartbeats go out at 0, 10 and 20 seconds, which makes three.
    for (let second = 0; second < 25; second++) frames.step(1000);
    expect(socket.sent.map((bytes) => read(bytes)[2])).toEqual([101102, 101102, 101102]);
    manager().removeHeartReq();
    for (let second = 0; second < 25; second++) frames.step(1000);
    expect(socket.sent.length).toBe(3);
  });

  test("the shell's login waits for the connection", async () => {
    ClientSender.ReqUserQuickLogin('7', 'c', 'u', 't');
    const socket = await connected();
    // Skips the 12 bytes of the header.
    const body = socket.sent[0]?.subarray(12);
    expect(defineProtoClass('ReqUserQuickLogin')?.decode(body)).toEqual({
      agentId: 7,
      channelId: 'c',
      channelUid: 'u',
      token: 't',
    });
  });
});

describe('a lost connection', () => {
  test('notifies the player once, and only the login screen reconnects', async () => {
    const socket = await connected();
    socket.onclose();
    expect(lost.length).toBe(1);
    lost[0]?.();
    await vi.advanceTimersByTimeAsync(0);
    expect(TestSocket.opened.length).toBe(1);
    manager().reconnects = true;
    // onclose() leaves the state of the test socket unchanged, and the manager reconnects only if
    // it does not count as connected.
    socket.readyState = 3;
    lost[0]?.();
    await vi.advanceTimersByTimeAsync(0);
    expect(TestSocket.opened.length).toBe(2);
  });

  test('does not notify the player when a new connection replaces it', async () => {
    const socket = await connected();
    const opened = vi.fn();
    EventManager.ins.addEvent(EventManager.SERVER_CONNECTED, opened, opened);
    await connected();
    // connect() has detached the manager from the old socket, so this late close reaches nobody.
    socket.onclose();
    expect([lost.length, opened.mock.calls.length]).toEqual([0, 1]);
    EventManager.ins.removeEvent(EventManager.SERVER_CONNECTED, opened);
  });
});
