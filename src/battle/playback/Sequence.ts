import { reportError, stopTweensOf, timers } from '../../engine';

/** An asynchronous step: it belongs to `owner` and calls `resume` at its end. */
export type AsyncStep = (resume: () => void, owner: object) => unknown;

/** A sequence of steps, written as a generator that yields what it has to wait for. */
export type Steps = Generator<AsyncStep, void, void>;

export const pause =
  (ms: number): AsyncStep =>
  (resume, owner) =>
    timers.once(ms, owner, resume);

/**
 * Runs a sequence of steps and calls `done` exactly once, even if a step fails or the sequence is ended early. All
 * timers and tweens of its steps belong to it and are cancelled with it.
 */
export class Sequence {
  private isEnded = false;

  constructor(
    private readonly steps: Steps,
    private readonly done: () => void,
  ) {}

  run(): void {
    while (!this.isEnded) {
      const step = this.next();
      if (!step) this.end();
      else if (!this.isEnded && !this.runStep(step)) return;
    }
  }

  /** Skips the remaining steps. */
  end(): void {
    if (this.isEnded) return;
    this.cancel();
    this.done();
  }

  cancel(): void {
    this.isEnded = true;
    timers.stopOwner(this);
    stopTweensOf(this);
  }

  private next(): AsyncStep | undefined {
    try {
      return this.steps.next().value ?? undefined;
    } catch (error) {
      reportError(error);
      return undefined;
    }
  }

  /** Returns whether the step has already ended. Otherwise the sequence continues when the step calls `resume`. */
  private runStep(step: AsyncStep): boolean {
    let hasEnded = false;
    let isWaiting = false;
    step(() => {
      if (hasEnded) return;
      hasEnded = true;
      if (isWaiting) this.run();
    }, this);
    isWaiting = true;
    return hasEnded;
  }
}
