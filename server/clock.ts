import type { Player } from './Player.ts';
import { modules } from './registry.ts';
import { inSlices } from './slices.ts';
import type { World } from './World.ts';

const SECOND = 1000;

/** The steps of one tick. Each runs in its own transaction. */
function* tickSteps(world: World, from: number, to: number): Generator<void> {
  for (const { tickWorld } of modules) {
    if (tickWorld) yield world.runTick(() => tickWorld(world, from, to));
  }
  for (const player of world.all) {
    yield world.runTick(() => {
      for (const { tickPlayer } of modules) tickPlayer?.(player, from, to);
    });
    if (player.isResident) yield* residentSteps(player);
  }
}

function* residentSteps(resident: Player): Generator<void> {
  for (const { tickResident } of modules) {
    if (tickResident) yield resident.world.runTick(() => tickResident(resident.edit()));
  }
}

/** Runs a whole tick at once, for tests. */
export function tick(world: World, from: number, to: number): void {
  const steps = tickSteps(world, from, to);
  while (!steps.next().done);
}

/** Ticks once a second. Returns a function that stops the clock. */
export function startClock(world: World): () => void {
  let last = world.now();
  let isBusy = false;
  let cancelTick = () => {};
  const timer = setInterval(() => {
    // If a tick takes longer than a second, it is finished first. The next one covers the elapsed time.
    if (isBusy) return;
    const from = last;
    last = world.now();
    isBusy = true;
    cancelTick = inSlices(tickSteps(world, from, last), () => {
      isBusy = false;
    });
  }, SECOND);
  return () => {
    clearInterval(timer);
    cancelTick();
  };
}
