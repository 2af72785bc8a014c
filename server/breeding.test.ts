/*
 * Plays breeding stories between three players and checks after each step that the server and
 * Ann's real client agree on the state of her dragon. Steps are named actions in `acts`; `ways`
 * chains them with the standing expected after each. The whole set runs once per entry of
 * `deliveries`, against a fresh world but with the same client singletons, which therefore have to
 * be cleared and detached between the blocks.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { GameConfig } from '../src/core/GameConfig.ts';
import { LoopManager } from '../src/core/LoopManager.ts';
import { TimerManager } from '../src/core/TimerManager.ts';
import { type BreedingStatus, breedingStatusOf } from '../src/dragonhouse/breedingStatus.ts';
import { alwaysOn as breeding } from '../src/dragonhouse/handlers.ts';
import { alwaysOn as dragons } from '../src/dragons/handlers.ts';
import { alwaysOn as bag } from '../src/items/handlers.ts';
import { ClientSender } from '../src/net/ClientSender.ts';
import { Protocol } from '../src/net/Protocol.ts';
import { session } from '../src/net/session.ts';
import { WebSocketManager } from '../src/net/WebSocketManager.ts';
import { GameDataManager } from '../src/state/GameDataManager.ts';
import { classOf, createDragon } from './rules/dragons.ts';
import { sessionOf, type TestClient } from './testClient.ts';
import { TestWorld } from './testWorld.ts';

// Vitest hoists this above the imports, so the client modules already load with the empty loader.
vi.mock('../src/engine/loader', () => ({ loader: {} }));
// The client code opens its connection through the global `WebSocket`; this must be in place
// before `link.connect`.
vi.stubGlobal('WebSocket', WebSocket);

const HOUR = 3_600_000;
const GAINED = 1;
/** High enough for all quality classes. */
const OLD_ENOUGH = 60;
/**
 * Wait for up to 15 seconds and look every 20 milliseconds. The limit has to exceed the delays in
 * `deliveries` by far.
 */
const SOON = { timeout: 15_000, interval: 20 };

const link = WebSocketManager.ins;
const state = GameDataManager.ins;
let world: TestWorld;
/** Ann uses the real client code, the other players only send requests. */
let ben: TestClient;
let cleo: TestClient;

/** The dragons of a test case: Ann's two, and one suitable partner of each other player. */
let [hers, mate, his, rival] = [0n, 0n, 0n, 0n];

/**
 * Puts a dragon straight into the owner's state and announces it, so that Ann's client learns of
 * it without a request. The id is returned through a variable set in the callback, which relies on
 * `world.change` running it before it returns.
 */
function addDragon(owner: string, configId: number, gender: number): bigint {
  let petId = 0n;
  world.change(owner, (player) => {
    const petInfo = createDragon(player, { configId, gender, lv: OLD_ENOUGH });
    player.state.pets.push(petInfo);
    player.send(Protocol.RESP_PET_RANDOM_CREATE, { type: GAINED, petInfo });
    petId = petInfo.petId;
  });
  return petId;
}

/** The state of Ann's dragon on the server and in her client. */
function pictures() {
  const ann = world.playerOf('ann');
  const pet = ann.state.pets.find(({ petId }) => petId === hers);
  const hero = state.getHeroVoByHeroId(hers);
  // During polling this only causes another try; it fails the test once the time is up.
  if (!pet || !hero) throw new Error('the dragon is lost');
  hero.calQualityData();
  // Gives the server's dragon the field names of the client's, for instance `nextReqTime` for
  // `nextApplyTime`, so that `breedingStatusOf` can judge both.
  const known = { ...pet, heroId: hers, qualityInd: classOf(ann, pet), nextReqTime: pet.nextApplyTime };
  const tell = (
    dragon: typeof known | typeof hero,
    eggs: readonly { eggId: bigint; petId: bigint }[],
    now: bigint,
  ) => ({
    standing: breedingStatusOf(dragon, eggs, now),
    mating: dragon.mating,
    until: [dragon.nextRegisterTime, dragon.nextReqTime],
    eggs: eggs.map(({ eggId }) => eggId),
  });
  // Each side is judged by its own clock and its own eggs, so a client with a wrong time or a
  // missing egg shows up as a difference.
  return {
    server: tell(known, ann.state.eggs, BigInt(world.clock.now)),
    client: tell(hero, state.bagEggDic.values, TimerManager.getServerMillisecond()),
  };
}

/**
 * The names are more than labels: the test waits for Ben's connection after each step whose name
 * starts with "Ben".
 */
const acts = {
  'Ann registers it': () => ClientSender.reqPetRegister(hers, false, 0n, []),
  'Ann registers it for the first to come': () => ClientSender.reqPetRegister(hers, true, 0n, []),
  'Ann takes it back': () => ClientSender.reqPetRegisterCancel(hers),
  'Ann lets it search': () => ClientSender.reqPetSpeedMating(hers),
  'Ann applies to Ben': () => ClientSender.reqPetApplyMating(hers, his, 0n, []),
  'Ann withdraws': () => ClientSender.reqPetApplyMatingCancel(hers, his),
  'Ann takes Ben': () => ClientSender.ReqPetMatingConsent(hers, his),
  'Ann breeds her two': () => ClientSender.reqPetMating(hers, mate, 0n, []),
  'Ann opens the egg': () => ClientSender.reqPetHatch(state.bagEggDic.values.at(-1)?.eggId ?? 0n),
  'Ben applies': () => ben.send(Protocol.REQ_PET_APPLY_MATING, { petId: his, toPetId: hers }),
  'Ben registers his': () => ben.send(Protocol.REQ_PET_REGISTER, { petId: his }),
  'Ben registers his for the first to come': () =>
    ben.send(Protocol.REQ_PET_REGISTER, { petId: his, isAutoMating: true }),
  'Ben lets his search': () => ben.send(Protocol.REQ_PET_SPEEDMATING, { petId: his }),
  'Ben takes his home': () => ben.send(Protocol.REQ_PET_REGISTER_CANCEL, { petId: his }),
  'Ben takes Ann': () => ben.send(Protocol.REQ_PET_MATING_CONSENT, { petId: his, toPetId: hers }),
  'Ben takes Cleo': async () => {
    // Cleo and Ben use different connections, so her application must have reached the server
    // before he accepts it. `act` does not await this promise; the polling in the test covers the
    // time until it is done.
    cleo.send(Protocol.REQ_PET_APPLY_MATING, { petId: rival, toPetId: his });
    await vi.waitUntil(() => world.playerOf('cleo').state.applications.length > 0, SOON);
    ben.send(Protocol.REQ_PET_MATING_CONSENT, { petId: his, toPetId: rival });
  },
  'a day passes': () => {
    // Server and client clocks move by the same 90,000,000 milliseconds. Moving only one would
    // make the two sides disagree on whether a registration or application is over.
    world.clock.now += 25 * HOUR;
    TimerManager.SERVER_TIME_LATER += 25 * HOUR;
  },
} satisfies Record<string, () => unknown>;

/**
 * The standing is that of Ann's first dragon, whoever acts. So "Ben registers his" is followed by
 * "free".
 */
type Way = readonly (readonly [act: keyof typeof acts, standing: BreedingStatus])[];

/**
 * The position of an entry decides which kind of dragon it uses, see `configId` below.
 */
const ways: Record<string, Way> = {
  'on the market, and taken back': [
    ['Ann registers it', 'registered'],
    ['Ann takes it back', 'free'],
  ],
  'on the market until its time is over': [
    ['Ann registers it', 'registered'],
    ['a day passes', 'free'],
  ],
  'on the market, asked for and given': [
    ['Ann registers it', 'registered'],
    ['Ben applies', 'registered'],
    ['Ann takes Ben', 'egg'],
    ['Ann opens the egg', 'spent'],
  ],
  'on the market for the first to come': [
    ['Ann registers it for the first to come', 'registered'],
    ['Ben applies', 'egg'],
  ],
  'searching, and called back': [
    ['Ann lets it search', 'registered'],
    ['Ann takes it back', 'free'],
  ],
  'searching until somebody comes': [
    ['Ann lets it search', 'registered'],
    ['Ben lets his search', 'egg'],
  ],
  'searching where somebody waits': [
    ['Ben registers his for the first to come', 'free'],
    ['Ann lets it search', 'egg'],
  ],
  'applying, and withdrawn': [
    ['Ben registers his', 'free'],
    ['Ann applies to Ben', 'applied'],
    ['Ann withdraws', 'free'],
  ],
  'applying, and refused': [
    ['Ben registers his', 'free'],
    ['Ann applies to Ben', 'applied'],
    ['Ben takes his home', 'free'],
  ],
  'applying where another is taken': [
    ['Ben registers his', 'free'],
    ['Ann applies to Ben', 'applied'],
    ['Ben takes Cleo', 'free'],
  ],
  'applying until its time is over': [
    ['Ben registers his', 'free'],
    ['Ann applies to Ben', 'applied'],
    ['a day passes', 'free'],
  ],
  'applying, and taken': [
    ['Ben registers his', 'free'],
    ['Ann applies to Ben', 'applied'],
    ['Ben takes Ann', 'egg'],
  ],
  'with one of its own house': [
    ['Ann breeds her two', 'egg'],
    ['Ann opens the egg', 'spent'],
  ],
};

/** Ways in which answers can reach the client. An open screen may handle them too, and closes before they arrive. */
const deliveries = {
  'at once': () => {},
  // A function, because `world` is only set in `beforeAll`.
  late: () => Object.assign(world.server.faults, { delay: 150 }),
  twice: () => Object.assign(world.server.faults, { repeat: Number.POSITIVE_INFINITY }),
  'after the screen has closed': () => Object.assign(world.server.faults, { delay: 50 }),
};

describe.each(Object.entries(deliveries))('answers that arrive %s', (delivery, spoil) => {
  beforeAll(async () => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    // Each block gets its own server, so faults set for one kind of delivery do not carry over to
    // the next.
    world = await TestWorld.open(undefined, { hasClock: true });
    // The client adds this offset to the real time to get the server's time.
    TimerManager.SERVER_TIME_LATER = world.clock.now - Date.now();
    [ben, cleo] = await Promise.all([world.enter('ben'), world.enter('cleo')]);
    // Creates Ann's player through a test client and leaves again, so that the real client can log
    // in to an existing player.
    (await world.enter('ann')).close();
    GameConfig.isResLoaded = true;
    state.clearAll();
    // Before connecting, so that no answer to the login arrives without a handler.
    state.registerHandlers([...breeding, ...dragons, ...bag]);
    link.connect('127.0.0.1', world.server.port);
    await vi.waitUntil(() => link.connected, SOON);
    session.code = await sessionOf(world.server.port, 'ann');
    ClientSender.loginServReq(1);
    // The first dragons and the bag show that the login data has arrived.
    await vi.waitUntil(() => state.selfPlayerData.heroVoDic.length > 0 && state.BagInfo, SOON);
    // Last, so that only the answers to the steps are disturbed and not the login.
    spoil();
  });

  afterAll(async () => {
    link.closeSocket();
    // The link outlives this block. Handlers left on it would process the answers of the next one
    // a second time.
    for (const { id } of [...breeding, ...dragons, ...bag]) link.unregisterHandler(id, state);
    LoopManager.ins.removeLoop(link);
    await world.stop();
  });

  /** Runs an action while a screen is open that handles all answers. */
  function act(name: keyof typeof acts): void {
    const screen = { heard: vi.fn() };
    // The screen is given handlers only for this delivery. They are removed right after the
    // request is sent, while the answer is held back for 50 milliseconds, so the permanent
    // handlers alone must bring the client up to date.
    if (delivery === 'after the screen has closed')
      for (const Handler of breeding) link.registerHandler(Handler.id, new Handler(screen, screen.heard));
    acts[name]();
    for (const { id } of breeding) link.unregisterHandler(id, screen);
  }

  test.each(Object.entries(ways))('%s', async (name, way) => {
    // A separate kind for each way: the first uses 110000001, the third 110000003. Dragons left
    // over from earlier ways thus differ in kind from the four created here.
    const configId = 110000001 + Object.keys(ways).indexOf(name);
    // Genders are chosen so that `hers` can mate with `mate` or `his`, and `rival` with `his`.
    [hers, mate] = [addDragon('ann', configId, 0), addDragon('ann', configId, 1)];
    [his, rival] = [addDragon('ben', configId, 1), addDragon('cleo', configId, 0)];
    // `mate` was announced after `hers`, so once it is known, both are.
    await vi.waitUntil(() => state.getHeroVoByHeroId(mate), SOON);
    for (const [step, standing] of way) {
      act(step);
      // Requests on different connections may be reordered. An answer to Ben proves that the server has handled his
      // request.
      if (step.startsWith('Ben')) await ben.ask(Protocol.REQ_SERV_HERT, {}, Protocol.RESP_SERV_HERT);
      // Retries until both checks hold, since Ann's answers may be late or repeated.
      await vi.waitFor(() => {
        const { server, client } = pictures();
        expect(server.standing, step).toBe(standing);
        // Compares mating state, end times and egg ids as well, so a client that reaches the right
        // standing with stale data still fails.
        expect(client, step).toEqual(server);
      }, SOON);
    }
  });
});
