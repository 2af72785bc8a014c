import { expect, onTestFinished, vi } from 'vitest';
import { tick } from './clock.ts';
import { fromText } from './json.ts';
import type { Player } from './Player.ts';
import type { PlayerState } from './PlayerState.ts';
import { type RunningServer, type ServerOptions, startServer } from './startServer.ts';
import { enterGame, type TestClient } from './testClient.ts';

/** Sets attack and hit points of all dragons of a player. */
export function strengthen({ state }: Player, strength: number): void {
  for (const pet of state.pets) Object.assign(pet.attInfo ?? {}, { atk: strength, hp: strength });
}

/** On a weekday, hours before the next raid, visit of the merchant and midnight. */
const MORNING = new Date(2026, 4, 20, 7).getTime();

/** A separate game server for a test. Timed events happen only in `pass`. */
export class TestWorld {
  private constructor(
    /** Advanced only by the test. */
    readonly clock: { now: number },
    readonly server: RunningServer,
  ) {}

  /** Starts a server that stops after the current test. */
  static async start(...options: Parameters<typeof TestWorld.open>): Promise<TestWorld> {
    const world = await TestWorld.open(...options);
    onTestFinished(() => world.stop());
    return world;
  }

  /** Starts a server for several tests. */
  static async open(now = MORNING, options: Partial<ServerOptions> = {}): Promise<TestWorld> {
    const clock = { now };
    const quiet = { hasResidents: false, hasClock: false };
    const server = await startServer({ port: 0, seed: 3, now: () => clock.now, ...quiet, ...options });
    return new TestWorld(clock, server);
  }

  /** Lets time pass, with the timed events of that span. */
  pass(ms: number): void {
    const from = this.clock.now;
    this.clock.now += ms;
    tick(this.server.world, from, this.clock.now);
  }

  async stop(): Promise<void> {
    this.checkSaved();
    await this.server.stop();
  }

  enter(name: string): Promise<TestClient> {
    return enterGame(this.server.port, name);
  }

  /** Closes a player's connection, and waits until the server has noticed. */
  async leave(name: string, client: TestClient): Promise<void> {
    client.close();
    await vi.waitUntil(() => !this.playerOf(name).connection, 30_000);
  }

  playerOf(name: string): Player {
    const player = this.server.world.all.find(({ state }) => state.name === name);
    if (!player) throw new Error(`${name} is nowhere`);
    return player;
  }

  /** Changes a player directly, bypassing the rules. */
  change(name: string, work: (player: Player) => void): void {
    const player = this.playerOf(name);
    this.server.world.runTransaction(player, () => work(player));
  }

  /** Fails if a rule has changed a player without `edit`. Such changes would be lost on a restart. */
  private checkSaved(): void {
    const { store, world } = this.server;
    for (const { id, state } of world.all) expect(state).toMatchObject(fromText<PlayerState>(store.player(id) ?? ''));
  }
}
