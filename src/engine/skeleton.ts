import { Sprite } from './sprite';

export interface Bone {
  readonly name: string;
  readonly x: number;
  /** Upward. */
  readonly y: number;
}

/** A ".sk" file: any number of figures come from it. */
export declare class SkeletonFile {
  /** Calls `done` once, also when the file is missing; then `loaded` stays false. */
  load(url: string, done?: () => unknown): void;
  readonly loaded: boolean;
  readonly url: string;
  has(animation: string): boolean;
  readonly animations: readonly string[];
  /** `own`: with data of its own, so that its looks can change alone. */
  create(own?: boolean): Skeleton;
  /** Running figures go on. */
  destroy(): void;
}

/** One skeletal figure; its origin is the standing point. Event `pass` at the end of every pass. */
export declare class Skeleton extends Sprite {
  readonly animation: string | undefined;
  rate: number;
  play(name: string, loop?: boolean): void;
  /** Holds the present picture. */
  stop(): void;
  pause(): void;
  resume(): void;
  bones(): readonly Bone[];
}
