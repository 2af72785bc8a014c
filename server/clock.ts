import type { Player } from './Player.ts';
import { need, Reason } from './Refusal.ts';
import { modules } from './registry.ts';
import { inSlices } from './slices.ts';
import type { World } from './World.ts';

const SECOND = 1000;

/** The steps of one tick. Each runs in its own transaction. */
function* happenings(world: World, from: number, to: number): Generator<void> {
  for (const { turn } of modules) {
    if (turn) yield world.serve(undefined, () => turn(world, from, to));
  }
  for (const player of world.all) {
    yield world.serve(undefined, () => {
      for (const { pass } of modules) pass?.(player, from, to);
    });
    if (player.state.userId === 0n) yield* live(player);
  }
}

function* live({ world, id }: Player): Generator<void> {
  for (const { live } of modules) {
    if (live) yield world.serve(undefined, () => live(need(world.edit(id), Reason.NO_PLAYER)));
  }
}

/** Ticks once a second. Returns a function that stops the clock. */
export function startClock(world: World): () => void {
  let last = world.now();
  let isBusy = false;
  let breakOff = () => {};
  const timer = setInterval(() => {
    // If a tick takes longer than a second, it is finished first. The next one covers the elapsed time.
    if (isBusy) return;
    const from = last;
    last = world.now();
    isBusy = true;
    breakOff = inSlices(happenings(world, from, last), () => {
      isBusy = false;
    });
  }, SECOND);
  return () => {
    clearInterval(timer);
    breakOff();
  };
}
