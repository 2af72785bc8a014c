import type { Owner } from './sprite';

export type Ease = 'linear' | 'expoOut' | 'backIn' | 'backOut' | 'backInOut' | 'bounceOut' | 'elasticOut';

type Numbers<T> = { [K in keyof T as T[K] extends number | undefined ? K : never]?: number };

export interface TweenOptions {
  ease?: Ease;
  delay?: number;
  owner?: Owner;
  done?: () => unknown;
}

/** A running motion. */
export interface Tween {
  readonly target: object;
}

/** Moves numeric properties from what they are when the motion begins to exactly `values`, then calls `done` once. */
export declare function tween<T extends object>(
  target: T,
  values: Numbers<T>,
  ms: number,
  options?: TweenOptions,
): Tween;
export declare function stopTween(handle: Tween | undefined): void;
/** Ends all motions of a target without calling anyone. */
export declare function stopTweens(target: object): void;
export declare function stopTweensOf(owner: Owner): void;
