import type { Player } from './Player.ts';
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

  stop(): Promise<void> {
    return this.server.stop();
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
}
