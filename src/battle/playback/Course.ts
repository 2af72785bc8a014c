import { reportError, stopTweensOf, timers } from '../../engine';

/** An asynchronous step: it belongs to `owner` and calls `wake` at its end. */
export type Moment = (wake: () => void, owner: object) => unknown;

/** A sequence of steps, written as a generator that yields what it has to wait for. */
export type Steps = Generator<Moment, void, void>;

export const pause =
  (ms: number): Moment =>
  (wake, owner) =>
    timers.once(ms, owner, wake);

/**
 * Runs a sequence of steps and calls `done` exactly once, even if a step fails or the course is ended early. All timers and
 * tweens of its steps belong to it and are cancelled with it.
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

  /** Skips the remaining steps. */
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

  /** Whether the step has ended at once; otherwise the course continues when it wakes. */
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
