import { type Player, players } from './players';
import type { Sprite } from './sprite';

/** Keyframes of a property, with linear interpolation. */
type Track = readonly (readonly [frame: number, value: number])[];

/** An animation of a layout's named controls. */
export interface Timeline {
  /** Frames per second. */
  readonly rate: number;
  /** Control name to property name to keyframes. */
  readonly tracks: Readonly<Record<string, Readonly<Record<string, Track>>>>;
}

/** Plays a timeline on a layout. Stops when the layout is destroyed. */
export class TimelinePlayer implements Player {
  readonly #last: number;
  #frame = 0;
  #loops = false;

  constructor(
    private readonly layout: Sprite,
    private readonly timeline: Timeline,
  ) {
    const tracks = Object.values(timeline.tracks).flatMap((properties) => Object.values(properties));
    this.#last = Math.max(0, ...tracks.flat().map(([frame]) => frame));
  }

  play(frame = 0, loop = false): void {
    if (this.layout.destroyed) return;
    this.#frame = frame;
    this.#loops = loop;
    this.#show();
    players.start(this);
  }

  /** Keeps the current frame. */
  stop(): void {
    players.stop(this);
  }

  advance(ms: number): void {
    this.#frame += (ms * this.timeline.rate) / 1000;
    if (this.layout.destroyed || (this.#frame >= this.#last && !this.#loops)) this.stop();
    else if (this.#last > 0) this.#frame %= this.#last;
    this.#show();
  }

  #show(): void {
    for (const [name, properties] of Object.entries(this.timeline.tracks)) {
      const control = (this.layout as unknown as Record<string, Record<string, number>>)[name];
      for (const [key, track] of Object.entries(properties)) if (control) control[key] = valueAt(track, this.#frame);
    }
  }
}

function valueAt(track: Track, frame: number): number {
  const next = track.findIndex(([at]) => at > frame);
  const [from = 0, start = 0] = track.at(next < 0 ? -1 : Math.max(0, next - 1)) ?? [];
  const [to, end] = track[next] ?? [from, start];
  return to > from ? start + ((end - start) * (frame - from)) / (to - from) : start;
}
