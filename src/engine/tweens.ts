import { type Ease, easings } from './easings';
import { guarded } from './errors';
import { isOver, type Owner } from './listeners';
import { finite } from './numbers';
import { frames } from './time';

export type { Ease } from './easings';

export interface TweenOptions {
  ease?: Ease;
  delay?: number;
  owner?: Owner;
  /** Goes back the same way, and on to and fro until it is stopped. */
  sways?: boolean;
  done?: () => unknown;
}

/** A running motion. */
export interface Tween {
  readonly target: object;
}

interface Track {
  readonly key: string;
  readonly from: number;
  readonly to: number;
}

type Properties = Record<string, number>;

const motions = new Set<Motion>();

class Motion implements Tween {
  private readonly begin: number;
  private tracks: Track[] | undefined;

  constructor(
    readonly target: object,
    private readonly values: Properties,
    private readonly length: number,
    readonly options: TweenOptions,
  ) {
    this.begin = frames.time + Math.max(0, finite(options.delay ?? 0));
  }

  /** Starts from what the properties are now, and takes them over from the motions that move them. */
  startIfDue(): void {
    if (this.tracks || frames.time < this.begin) return;
    for (const other of motions) if (other.target === this.target) other.leave(this.values);
    const now = this.target as Properties;
    this.tracks = Object.entries(this.values).map(([key, to]) => ({ key, from: now[key] ?? 0, to: finite(to) }));
  }

  update(): void {
    if (!this.tracks) return;
    const { ease = 'linear', sways } = this.options;
    const way = this.length > 0 ? (frames.time - this.begin) / this.length : 1;
    if (sways) this.show(this.tracks, easings[ease](1 - Math.abs((way % 2) - 1)));
    else if (way >= 1) this.finish(this.tracks);
    else this.show(this.tracks, easings[ease](way));
  }

  private leave(taken: Properties): void {
    this.tracks = this.tracks?.filter(({ key }) => !(key in taken));
  }

  private show(tracks: readonly Track[], share: number): void {
    const target = this.target as Properties;
    for (const { key, from, to } of tracks) target[key] = from + (to - from) * share;
  }

  private finish(tracks: readonly Track[]): void {
    const target = this.target as Properties;
    for (const { key, to } of tracks) target[key] = to;
    motions.delete(this);
    if (this.options.done) guarded(this.options.done, this.options.owner);
  }
}

frames.add('tweens', () => {
  for (const motion of motions) motion.startIfDue();
  for (const motion of [...motions]) if (motions.has(motion)) guarded(motion.update, motion);
});

/** Moves numeric properties from what they are when the motion begins to exactly `values`, then calls `done` once. */
export function tween<V extends Properties>(
  target: { [K in keyof V]: number | undefined },
  values: V,
  ms: number,
  options: TweenOptions = {},
): Tween {
  const motion = new Motion(target, values, finite(ms), options);
  if (!isOver(target) && !isOver(options.owner ?? target)) motions.add(motion);
  return motion;
}

export function stopTween(handle: Tween | undefined): void {
  motions.delete(handle as Motion);
}

/** Ends all motions of a target without calling anyone. */
export function stopTweens(target: object): void {
  for (const motion of motions) if (motion.target === target) motions.delete(motion);
}

export function stopTweensOf(owner: Owner): void {
  for (const motion of motions) if (motion.options.owner === owner) motions.delete(motion);
}
