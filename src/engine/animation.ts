import { Sprite as PixiSprite, type Texture as PixiTexture } from 'pixi.js';
import { guarded } from './errors';
import type { TimelineFile } from './formats';
import { loader } from './loader';
import type { Sheet } from './pictureFiles';
import './pictureFiles';
import { type Player, players } from './players';
import { Sprite } from './sprite';

/**
 * Frame animation from an atlas and a timeline. Event `loaded` is sent when both files have loaded or failed, `end` once
 * per non-looping play, even if files are missing.
 */
export class Animation extends Sprite implements Player {
  readonly #view = new PixiSprite();
  #source: string | undefined;
  #autoPlay = false;
  /** Undefined while files are loading; playback waits for them. */
  #frames: readonly (PixiTexture | undefined)[] | undefined = [];
  /** Frames per second. */
  #rate = 0;
  #loops = false;
  /** The position on the timeline, in frames. */
  #position = 0;

  constructor() {
    super();
    this.underlay(this.#view);
  }

  /** A timeline "res/ani/X.ani". Also loads the atlas "res/atlas/ani/X.atlas". */
  get source(): string | undefined {
    return this.#source;
  }
  set source(url: string | undefined) {
    if (this.destroyed || url === this.#source) return;
    this.#source = url;
    this.#frames = url ? undefined : [];
    this.goTo(0);
    if (url) this.#load(url);
    this.#startAutoPlay();
  }

  /** Plays in a loop as soon as a source is set. */
  get autoPlay(): boolean {
    return this.#autoPlay;
  }
  set autoPlay(value: boolean) {
    this.#autoPlay = value;
    this.#startAutoPlay();
  }

  get frameCount(): number {
    return this.#frames?.length ?? 0;
  }

  get playing(): boolean {
    return players.has(this);
  }

  play(frame = 0, loop = false): void {
    if (this.destroyed) return;
    this.#position = frame;
    this.#loops = loop;
    this.#show();
    players.start(this);
  }

  /** Keeps showing the current frame. */
  stop(): void {
    players.stop(this);
  }

  goTo(frame: number): void {
    players.stop(this);
    this.#position = frame;
    this.#show();
  }

  advance(ms: number): void {
    if (!this.#frames) return;
    const count = this.frameCount;
    this.#position += (ms / 1000) * this.#rate;
    const ended = count === 0 || this.#position >= count;
    if (ended && this.#loops && count > 0) this.#position %= count;
    else if (ended) this.stop();
    this.#show();
    if (ended && !this.#loops) this.emit('end');
  }

  protected override onDestroy(): void {
    players.stop(this);
  }

  #load(url: string): void {
    const name = url.slice(url.lastIndexOf('/') + 1).replace(/\.ani$/, '');
    let timeline: TimelineFile | undefined;
    let sheet: Sheet | undefined;
    let pending = 2;
    const arrive = () => {
      if (--pending === 0 && url === this.#source && !this.destroyed) this.#loaded(timeline, sheet);
    };
    loader.fetch<TimelineFile>(url, (file) => {
      timeline = file;
      arrive();
    });
    loader.fetch<Sheet>(`res/atlas/ani/${name}.atlas`, (file) => {
      sheet = file;
      // Effects start all the time during a fight, so they wait for their own textures instead of blocking the stage.
      if (file && !file.isDecoded) void file.decode().then(() => guarded(arrive, this));
      else arrive();
    });
  }

  #loaded({ frames, rate, origin = [0.5, 0.5] }: TimelineFile = { frames: [], rate: 0 }, sheet?: Sheet): void {
    this.#frames = sheet ? frames.map((name) => sheet.frames.get(name ?? '')?.raw) : [];
    this.#rate = rate;
    this.#view.anchor.set(...origin);
    this.#show();
    this.emit('loaded');
  }

  #show(): void {
    const last = this.frameCount - 1;
    const texture = this.#frames?.[Math.max(0, Math.min(last, Math.floor(this.#position)))];
    this.#view.visible = texture !== undefined;
    if (texture) this.#view.texture = texture;
  }

  #startAutoPlay(): void {
    if (this.#autoPlay && this.#source) this.play(0, true);
  }
}
