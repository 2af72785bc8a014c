import { reportError, stopTweensOf, timers } from '../../engine';

/** Something that takes time: it starts, belongs to `owner` and calls `wake` when it is over. */
export type Moment = (wake: () => void, owner: object) => unknown;

/** What happens one after the other, written as a generator that yields whatever it has to wait for. */
export type Steps = Generator<Moment, void, void>;

export const pause =
  (ms: number): Moment =>
  (wake, owner) =>
    timers.once(ms, owner, wake);

/**
 * Plays steps in time and then calls `done`, exactly once: also when a step fails or the course is ended early. All timers
 * and motions that its moments start belong to it and are called off with it.
 */
export class Course {
  private isOver = false;

  constructor(
    private readonly steps: Steps,
    private readonly done: () => void,
  ) {}

  run(): void {
    while (!this.isOver) {
      const moment = this.next();
      if (!moment) this.end();
      else if (!this.isOver && !this.passes(moment)) return;
    }
  }

  /** Leaves out what is still to come. */
  end(): void {
    if (this.isOver) return;
    this.cancel();
    this.done();
  }

  cancel(): void {
    this.isOver = true;
    timers.stopOwner(this);
    stopTweensOf(this);
  }

  private next(): Moment | undefined {
    try {
      return this.steps.next().value ?? undefined;
    } catch (error) {
      reportError(error);
      return undefined;
    }
  }

  /** Whether the moment is over at once; otherwise the course goes on when it first wakes. */
  private passes(moment: Moment): boolean {
    let isAwake = false;
    let isWaiting = false;
    moment(() => {
      if (isAwake) return;
      isAwake = true;
      if (isWaiting) this.run();
    }, this);
    isWaiting = true;
    return isAwake;
  }
}
