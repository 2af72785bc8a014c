import { expect } from 'vitest';
import { fromText } from './json.ts';
import type { Player } from './Player.ts';
import type { PlayerState } from './PlayerState.ts';
import { type RunningServer, startServer } from './startServer.ts';
import { enterGame, type TestClient } from './testClient.ts';

/** Gives all dragons of a player the same force to strike and to stand. */
export function strengthen({ state }: Player, strength: number): void {
  for (const pet of state.pets) Object.assign(pet.attInfo ?? {}, { atk: strength, hp: strength });
}

/** A game server of its own for a test. */
export class TestWorld {
  private constructor(
    /** Goes only when a test moves it. */
    readonly clock: { now: number },
    readonly server: RunningServer,
  ) {}

  static async start(now = Date.now()): Promise<TestWorld> {
    const clock = { now };
    const server = await startServer({ port: 0, seed: 3, now: () => clock.now, hasResidents: false });
    return new TestWorld(clock, server);
  }

  async stop(): Promise<void> {
    this.checkSaved();
    await this.server.stop();
  }

  enter(name: string): Promise<TestClient> {
    return enterGame(this.server.port, name);
  }

  playerOf(name: string): Player {
    const player = this.server.world.all.find(({ state }) => state.name === name);
    if (!player) throw new Error(`${name} is nowhere`);
    return player;
  }

  /** Changes a player behind the rules' back. */
  change(name: string, work: (player: Player) => void): void {
    const player = this.playerOf(name);
    this.server.world.serve(player, () => work(player));
  }

  /** A rule that changes a player without asking for him with `edit` loses the change with the next restart. */
  private checkSaved(): void {
    const { store, world } = this.server;
    for (const { id, state } of world.all) expect(state).toMatchObject(fromText<PlayerState>(store.player(id) ?? ''));
  }
}
