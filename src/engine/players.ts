import { frames } from './time';

/** Something that plays on engine time, seen or not. */
export interface Player {
  advance(ms: number): void;
}

/** Each player with the moment of its start. */
const running = new Map<Player, number>();

/** Who plays in this frame is fixed at its start; what begins or ends meanwhile is left out. */
frames.add('players', (ms) => {
  for (const [player, since] of [...running]) {
    if (since < frames.time && running.get(player) === since) player.advance(ms);
  }
});

export const players = {
  /** From the next frame on. */
  start(player: Player): void {
    running.set(player, frames.time);
  },
  /** Answers whether it was running. */
  stop(player: Player): boolean {
    return running.delete(player);
  },
  has(player: Player): boolean {
    return running.has(player);
  },
  /** How many play; for tests that look for left-overs. */
  get count(): number {
    return running.size;
  },
};
