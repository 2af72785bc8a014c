import { frames } from './time';

/** An animation that runs on engine time, even while it is hidden. */
export interface Player {
  advance(ms: number): void;
}

/** Each player with its start time. */
const running = new Map<Player, number>();

/** Players started during this phase begin in the next frame. */
frames.add('players', (ms) => {
  for (const [player, since] of [...running]) {
    if (since < frames.time && running.get(player) === since) player.advance(ms);
  }
});

export const players = {
  /** Starts with the next frame. */
  start(player: Player): void {
    running.set(player, frames.time);
  },
  /** Returns whether it was running. */
  stop(player: Player): boolean {
    return running.delete(player);
  },
  has(player: Player): boolean {
    return running.has(player);
  },
  /** For tests that check for leaks. */
  get count(): number {
    return running.size;
  },
};
