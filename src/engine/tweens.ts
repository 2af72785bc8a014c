/*
 * Animates numeric properties of objects, driven by a callback registered with `frames`. `tween`
 * puts an entry into the shared set `running`; the callback first lets due entries read their
 * start values and take properties over from others, then updates the entries. An entry goes on
 * only while it is in `running`: finishing deletes it, and so do the stop functions.
 */
import { type Ease, easings } from './easings';
import { guarded } from './errors';
import { isDestroyed, type Owner } from './listeners';
import { finite } from './numbers';
import { frames } from './time';

export type { Ease } from './easings';

export interface TweenOptions {
  ease?: Ease;
  delay?: number;
  owner?: Owner;
  /** Plays forwards and backwards until it is stopped. */
  yoyo?: boolean;
  done?: () => unknown;
}

interface Track {
  readonly key: string;
  readonly from: number;
  readonly to: number;
}

type Properties = Record<string, number>;

const running = new Set<Tween>();

export class Tween {
  private readonly startTime: number;
  private tracks: Track[] | undefined;

  constructor(
    readonly target: object,
    private readonly values: Properties,
    private readonly length: number,
    readonly options: TweenOptions,
  ) {
    // Progress counts from this time, not from the frame that reads the start values. With a delay
    // of 100 and a length of 200, a first frame at 120 already shows a progress of 0.1.
    this.startTime = frames.time + Math.max(0, finite(options.delay ?? 0));
  }

  /** Starts from the current values. Other tweens of the same target stop changing these properties. */
  startIfDue(): void {
    if (this.tracks || frames.time < this.startTime) return;
    // This entry is in the set too, but has no tracks yet and so releases nothing of its own.
    // Entries still waiting for their delay lose nothing either, and take the properties over when
    // they start.
    for (const other of running) if (other.target === this.target) other.releaseProperties(this.values);
    const now = this.target as Properties;
    this.tracks = Object.entries(this.values).map(([key, to]) => ({ key, from: now[key] ?? 0, to: finite(to) }));
  }

  update(): void {
    if (!this.tracks) return;
    const { ease = 'linear', yoyo } = this.options;
    const progress = this.length > 0 ? (frames.time - this.startTime) / this.length : 1;
    // Folds progress into a wave: 0.5 gives 0.5, 1 gives 1, 1.5 gives 0.5 again and 2 gives 0.
    // This branch comes first, so a yoyo tween never reaches `finish`.
    if (yoyo) this.show(this.tracks, easings[ease](1 - Math.abs((progress % 2) - 1)));
    else if (progress >= 1) this.finish(this.tracks);
    else this.show(this.tracks, easings[ease](progress));
  }

  private releaseProperties(taken: Properties): void {
    // An entry that has lost all its tracks stays in `running`; without `yoyo` it still calls
    // `done` at its usual end.
    this.tracks = this.tracks?.filter(({ key }) => !(key in taken));
  }

  private show(tracks: readonly Track[], share: number): void {
    const target = this.target as Properties;
    for (const { key, from, to } of tracks) target[key] = from + (to - from) * share;
  }

  private finish(tracks: readonly Track[]): void {
    const target = this.target as Properties;
    for (const { key, to } of tracks) target[key] = to;
    running.delete(this);
    if (this.options.done) guarded(this.options.done, this.options.owner);
  }
}

frames.add('tweens', () => {
  for (const one of running) one.startIfDue();
  // Goes through a copy because `done` may start or stop tweens. The check skips those stopped
  // earlier in this pass; new ones wait for the next.
  for (const one of [...running]) if (running.has(one)) guarded(one.update, one);
});

/**
 * Animates numeric properties to `values`. The start values are read after the delay; `done` is called once, after the
 * exact end values are set.
 */
export function tween<V extends Properties>(
  target: { [K in keyof V]: number | undefined },
  values: V,
  ms: number,
  options: TweenOptions = {},
): Tween {
  const entry = new Tween(target, values, finite(ms), options);
  // For a destroyed target or owner the handle is returned but never runs, so `done` is not
  // called.
  if (!isDestroyed(target) && !isDestroyed(options.owner ?? target)) running.add(entry);
  return entry;
}

export function stopTween(handle: Tween | undefined): void {
  if (handle) running.delete(handle);
}

/** Stops all tweens of a target without calling `done`. */
export function stopTweens(target: object): void {
  for (const one of running) if (one.target === target) running.delete(one);
}

export function stopTweensOf(owner: Owner): void {
  // Compares the `owner` option only: a tween started without one goes on, even if its target is
  // this owner.
  for (const one of running) if (one.options.owner === owner) running.delete(one);
}
