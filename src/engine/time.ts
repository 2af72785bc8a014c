import type { Owner } from './sprite';

type Callback<A extends unknown[]> = (...args: A) => unknown;
interface Options {
  /** Starts a timer beside the one that the same owner and function already run. */
  apart?: boolean;
}

/** Timers on engine time: none runs inside the call that starts it, at most once a frame, never catching up. */
export declare const timers: {
  once<A extends unknown[]>(ms: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void;
  every<A extends unknown[]>(ms: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void;
  onceFrames<A extends unknown[]>(frames: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void;
  everyFrames<A extends unknown[]>(frames: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void;
  endOfFrame<A extends unknown[]>(owner: Owner, fn: Callback<A>, args?: A): void;
  stop(owner: Owner, fn: Callback<any[]>): void;
  stopOwner(owner: Owner): void;
  /** How many timers run; for tests that look for left-overs. */
  readonly count: number;
};

/** The frame clock. Tests take it over with `manual()` and drive it with `step(ms)`. */
export declare const frames: {
  /** Engine time in milliseconds since the start. */
  readonly time: number;
  manual(): void;
  automatic(): void;
  step(ms: number): void;
};
