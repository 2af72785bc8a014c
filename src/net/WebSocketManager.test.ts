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

vi.mock('../engine/loader', () => ({ loader: {} }));
readSchemas(schemaFiles.map((file) => readFileSync(file, 'utf8')));

function frame(id: number, body: Uint8Array = new Uint8Array(), length = body.length + 4): Uint8Array {
  const bytes = new Uint8Array(8 + body.length);
  const view = new DataView(bytes.buffer);
  view.setInt32(0, length);
  view.setInt32(4, id);
  bytes.set(body, 8);
  return bytes;
}

const message = <K extends keyof Messages>(name: K, fields: object): Uint8Array =>
  defineProtoClass(name)?.encode(fields as never) ?? new Uint8Array();

const join = (...parts: Uint8Array[]): Uint8Array => Uint8Array.from(parts.flatMap((part) => [...part]));

/** The same numbers below a bound in every run. */
function dice(seed: number): (below: number) => number {
  let state = seed;
  return (below) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
}

class Probe extends SocketHandler {
  constructor(
    readonly name: string,
    readonly heard: string[],
  ) {
    super({});
  }
  override explain(body?: Uint8Array, cmd?: number): void {
    this.heard.push(`${this.name} ${cmd ?? '-'} ${body ? `[${body}]` : ''}`);
  }
}

const link = (): WebSocketManager => WebSocketManager.ins;
let lost: (() => void)[] = [];

async function connected(port = 1): Promise<TestSocket> {
  link().connect('gate', port);
  await vi.advanceTimersByTimeAsync(0);
  const line = TestSocket.opened.at(-1) as TestSocket;
  line.open();
  return line;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('WebSocket', TestSocket);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  frames.manual();
  TestSocket.opened = [];
  lost = [];
  provideNotices({ connectionLost: (_text, answered) => lost.push(answered), leaveGame() {}, closed() {} });
});

afterEach(() => {
  LoopManager.ins.removeLoop(link());
  link().closeSocket();
  link().removeHeartReq();
  link().reconnects = false;
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

describe('receiving', () => {
  const frames = [
    frame(101201),
    frame(101202, new Uint8Array([8, 5])),
    frame(999999),
    frame(101201, new Uint8Array([13])),
  ];
  const heard: string[] = [];
  const probes = [new Probe('A', heard), new Probe('B', heard)];

  beforeEach(() => {
    heard.length = 0;
    for (const probe of probes) for (const id of [101201, 101202]) link().registerHandler(id, probe);
  });
  afterEach(() => {
    for (const probe of probes) for (const id of [101201, 101202]) link().unregisterHandler(id, probe.caller as object);
  });

  const expected = ['A - ', 'B - ', 'B 101202 [8,5]', 'A 101202 [8,5]', 'B 101201 [13]', 'A 101201 [13]'];

  test('frames arrive whole and in order wherever the stream is split', async () => {
    const line = await connected();
    const stream = join(...frames);
    for (let at = 0; at <= stream.length; at++) {
      heard.length = 0;
      line.receive(stream.subarray(0, at));
      vi.advanceTimersByTime(20);
      line.receive(stream.subarray(at));
      vi.advanceTimersByTime(80);
      expect(heard, `split at ${at}`).toEqual(expected);
    }
  });

  test('one handler runs in each tick, also after one that fails', async () => {
    const line = await connected();
    vi.spyOn(console, 'error').mockImplementation(() => {});
    vi.spyOn(probes[0] as Probe, 'explain').mockImplementationOnce(() => {
      throw new Error('a fault in a handler');
    });
    line.receive(join(...frames));
    const counts = [1, 2, 3, 4, 5, 6, 7].map(() => vi.advanceTimersByTime(10) && heard.length);
    expect(counts).toEqual([0, 1, 2, 3, 4, 5, 5]);
  });

  test.each([-1, 0, 3, 2 ** 31 - 1])(
    'a frame of length %i ends the connection, not what came before it',
    async (length) => {
      const line = await connected();
      line.receive(join(frame(101202, new Uint8Array([8, 5])), frame(101201, new Uint8Array(), length), frame(101201)));
      vi.advanceTimersByTime(100);
      expect([heard, lost.length, link().connected]).toEqual([['B 101202 [8,5]', 'A 101202 [8,5]'], 1, false]);
    },
  );

  test('the rest of a broken connection does not spoil the next one', async () => {
    const first = await connected();
    first.receive(frame(101202, new Uint8Array([8, 5])).subarray(0, 9));
    first.onclose();
    const second = await connected();
    second.receive(frame(101201));
    vi.advanceTimersByTime(50);
    expect(heard).toEqual(['A - ', 'B - ']);
  });

  test('100,000 spoilt inputs neither throw nor stall', async () => {
    let line = await connected();
    const answers: object[] = [];
    const owner = {};
    link().registerHandler(
      105201,
      new (handlerOf(Protocol.RESP_PET_ALL_INFO))(owner, (answer) => answers.push(answer)),
    );
    const body = message('ResPetAllInfo', { petList: [{ petId: 2n ** 60n, skillList: [{ skillId: 1 }], lv: 3 }] });
    const chance = dice(7);
    const noise = (length: number): Uint8Array => Uint8Array.from({ length }, () => chance(256));
    const spoil = (bytes: Uint8Array): Uint8Array => bytes.with(chance(bytes.length), chance(256));
    const kinds = [
      () => noise(chance(40)),
      () => frame(105201, noise(chance(40))),
      () => frame(105201, body.slice(0, chance(body.length))),
      () => frame(105201, spoil(body)),
      () => spoil(frame(105201, body)),
    ];
    for (let count = 0; count < 100_000; count++) {
      if (link().connected) line.open();
      else line = await connected();
      line.receive(kinds[count % kinds.length]?.() ?? body);
      if (count % 100 === 0) vi.advanceTimersByTime(1000);
    }
    const dropped = vi.mocked(console.log).mock.calls.length;
    expect(Math.min(answers.length, dropped)).toBeGreaterThan(10_000);

    vi.advanceTimersByTime(1000);
    line = await connected();
    answers.length = 0;
    line.receive(frame(105201, body));
    vi.advanceTimersByTime(10);
    expect(answers).toMatchObject([{ petList: [{ petId: 2n ** 60n }] }]);
    link().unregisterHandler(105201, owner);
  }, 30_000);
});

describe('answers', () => {
  const hear = async (...bodies: (Uint8Array | undefined)[]): Promise<unknown[]> => {
    const line = await connected();
    const owner = {};
    const heard: unknown[] = [];
    link().registerHandler(105213, new (handlerOf(Protocol.RES_PET_LOCK))(owner, (answer) => heard.push(answer)));
    for (const body of bodies) line.receive(frame(105213, body));
    vi.advanceTimersByTime(100);
    link().unregisterHandler(105213, owner);
    return heard;
  };

  test('64-bit ids come bit for bit, and a message without body has its defaults', async () => {
    const [answer, empty] = await hear(message('ResPetLock', { petId: 2n ** 63n + 1n, isLock: true }), undefined);
    expect(answer).toEqual({ petId: 2n ** 63n + 1n, isLock: true });
    expect([(empty as Messages['ResPetLock']).petId, (empty as Messages['ResPetLock']).isLock]).toEqual([0n, false]);
  });

  test('records that came can be sent on as they are', () => {
    const type = defineProtoClass('ReqPetAlterGrid');
    const gridList = [2n ** 63n + 1n, 0n, 7n].map((petId, gridId) => ({ gridId, petId }));
    const came = type?.decode(type.encode({ type: 1, gridList }));
    expect(came?.gridList).toMatchObject(gridList);
    expect(type?.decode(type.encode({ gridList: came?.gridList ?? [] })).gridList).toEqual(came?.gridList);
  });

  test('a body that is no such message is dropped, the next one is heard', async () => {
    const good = message('ResPetLock', { petId: 4n });
    expect(await hear(new Uint8Array([9, 1, 2]), good)).toEqual([{ petId: 4n }]);
  });
});

describe('sending', () => {
  const read = (bytes: Uint8Array): number[] => {
    const view = new DataView(bytes.buffer, bytes.byteOffset);
    return [view.getInt32(0), view.getInt32(4) ^ view.getInt32(0) ^ FRAME_MASK, view.getInt32(8)];
  };

  test('frames carry length, place and id; each connection counts from 1, and what cannot be sent is not counted', async () => {
    ClientSender.reqAltarInfo();
    for (const _ of ['gate', 'game']) {
      const line = await connected();
      ClientSender.reqAltarInfo();
      ClientSender.reqPetFree([1n, 2n]);
      line.readyState = 3;
      ClientSender.reqAltarInfo();
      line.readyState = TestSocket.OPEN;
      ClientSender.reqMailAward(0n);
      expect(line.sent.map(read)).toEqual([
        [12, 1, Protocol.REQ_ALTAR_INFO],
        [12 + 18, 2, Protocol.REQ_PET_FREE],
        [12, 3, Protocol.REQ_MAIL_AWARD],
      ]);
    }
  });

  test('who taps twice on a slow line buys or fights once; the next time waits for the answer, a refusal or too long', async () => {
    const line = await connected();
    const buy = (goods: bigint) => ClientSender.reqShopBuy(4, goods);
    expect([buy(1n), buy(1n), buy(2n), buy(1n)]).toEqual([true, false, true, false]);
    line.answer([Protocol.RES_SHOP_BUY, { id: 4 }]);
    expect([buy(1n), buy(1n), buy(2n)]).toEqual([true, false, false]);
    line.answer([Protocol.RESP_OPREATE_FAIL, { code: 1 }]);
    expect([buy(1n), buy(2n), buy(1n)]).toEqual([true, true, false]);
    vi.advanceTimersByTime(10_000);
    expect([buy(1n), line.sentIds.length]).toEqual([true, 6]);
    expect((await connected()) && buy(1n)).toBe(true);
    const attack = () => ClientSender.reqArenaFight(7n, 1, 2);
    expect([attack(), attack()]).toEqual([true, false]);
  });

  test.each([
    ['an applicant', () => ClientSender.reqFriendOperation(1, 7n)],
    ['an applicant to the clan', () => ClientSender.reqClansCheckApply(1, 7n)],
    ['a duel', () => ClientSender.reqPkApply(7n, 0)],
  ])('two taps on a slow line decide once on %s', async (_what, decide) => {
    await connected();
    expect([decide(), decide()]).toEqual([true, false]);
  });

  test('a day is signed once; when the server tells of a new month instead, that one can be signed at once', async () => {
    const line = await connected();
    const sign = () => ClientSender.ReqActivitySignUp();
    expect([sign(), sign()]).toEqual([true, false]);
    line.answer([Protocol.RES_ACTIVITY_SIGN_UP_INFO, { month: 2 }]);
    expect([sign(), sign()]).toEqual([true, false]);
  });

  test('the heart beats at once and then every ten seconds until it is stopped', async () => {
    const line = await connected();
    link().addHertReq();
    for (let second = 0; second < 25; second++) frames.step(1000);
    expect(line.sent.map((bytes) => read(bytes)[2])).toEqual([101102, 101102, 101102]);
    link().removeHeartReq();
    for (let second = 0; second < 25; second++) frames.step(1000);
    expect(line.sent.length).toBe(3);
  });

  test("the shell's login waits for the connection", async () => {
    ClientSender.ReqUserQuickLogin('7', 'c', 'u', 't');
    const line = await connected();
    const body = line.sent[0]?.subarray(12);
    expect(defineProtoClass('ReqUserQuickLogin')?.decode(body)).toEqual({
      agentId: 7,
      channelId: 'c',
      channelUid: 'u',
      token: 't',
    });
  });
});

describe('a lost connection', () => {
  test('is told once, and only the login screen connects again', async () => {
    const line = await connected();
    line.onclose();
    expect(lost.length).toBe(1);
    lost[0]?.();
    await vi.advanceTimersByTimeAsync(0);
    expect(TestSocket.opened.length).toBe(1);
    link().reconnects = true;
    line.readyState = 3;
    lost[0]?.();
    await vi.advanceTimersByTimeAsync(0);
    expect(TestSocket.opened.length).toBe(2);
  });

  test('is not told when another one takes its place', async () => {
    const line = await connected();
    const opened = vi.fn();
    EventManager.ins.addEvent(EventManager.SERVER_CONNECTED, opened, opened);
    await connected();
    line.onclose();
    expect([lost.length, opened.mock.calls.length]).toEqual([0, 1]);
    EventManager.ins.removeEvent(EventManager.SERVER_CONNECTED, opened);
  });
});
