import { Sprite } from './sprite';

/** Frame animation from an atlas and a timeline. Event `end` once for each play without loop, also when files are missing. */
export declare class Animation extends Sprite {
  /** "res/ani/X.ani"; loads the atlas "res/atlas/ani/X.atlas" with it. */
  source: string | undefined;
  autoPlay: boolean;
  readonly frameCount: number;
  readonly playing: boolean;
  loadAtlas(url: string, done?: () => unknown): void;
  loadTimeline(url: string, done?: () => unknown): void;
  play(frame?: number, loop?: boolean): void;
  stop(): void;
  /** Shows one frame and stops. */
  goTo(frame: number): void;
}
