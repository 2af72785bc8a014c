import { Sprite as PixiSprite, type Texture as PixiTexture } from 'pixi.js';
import { guarded } from './errors';
import type { TimelineFile } from './formats';
import { loader } from './loader';
import { Sheet } from './pictureFiles';
import { type Player, players } from './players';
import { Sprite } from './sprite';

/**
 * Frame animation from an atlas and a timeline. Event `end` is sent once per non-looping play, even if files are
 * missing.
 */
export class Animation extends Sprite implements Player {
  readonly #view = new PixiSprite();
  #source: string | undefined;
  #autoPlay = false;
  #atlasUrl: string | undefined;
  #timelineUrl: string | undefined;
  /** URLs that are still loading; playback waits for them. */
  readonly #pendingFiles = new Set<string>();
  #sheet: Sheet | undefined;
  #timeline: TimelineFile | undefined;
  #frames: readonly (PixiTexture | undefined)[] = [];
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
    this.#clear();
    if (url) this.loadTimeline(url);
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
    return this.#frames.length;
  }

  get playing(): boolean {
    return players.has(this);
  }

  /** `done` is called once, even if the file is missing. */
  loadAtlas(url: string, done?: () => unknown): void {
    const isKnown = url === this.#atlasUrl;
    this.#atlasUrl = url;
    this.#load<Sheet>(url, isKnown, done, (sheet) => {
      if (url === this.#atlasUrl) this.#sheet = sheet;
    });
  }

  /** Also loads the atlas of the same name, unless `loadAtlas` was called before. */
  loadTimeline(url: string, done?: () => unknown): void {
    const name = url.slice(url.lastIndexOf('/') + 1).replace(/\.ani$/, '');
    if (!this.#atlasUrl) this.loadAtlas(`res/atlas/ani/${name}.atlas`);
    const isKnown = url === this.#timelineUrl;
    this.#timelineUrl = url;
    this.#load<TimelineFile>(url, isKnown, done, (timeline) => {
      if (url === this.#timelineUrl) this.#timeline = timeline;
    });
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
    if (this.#pendingFiles.size > 0) return;
    const count = this.frameCount;
    this.#position += (ms / 1000) * (this.#timeline?.rate ?? 0);
    const ended = count === 0 || this.#position >= count;
    if (ended && this.#loops && count > 0) this.#position %= count;
    else if (ended) this.stop();
    this.#show();
    if (ended && !this.#loops) this.emit('end');
  }

  protected override onDestroy(): void {
    players.stop(this);
  }

  /** Files that were requested before are not loaded again, even if they failed. */
  #load<T>(url: string, isKnown: boolean, done: (() => unknown) | undefined, keep: (file?: T) => void): void {
    if (this.destroyed) return;
    if (isKnown && !this.#pendingFiles.has(url)) {
      if (done) loader.load([], { done });
      return;
    }
    this.#pendingFiles.add(url);
    loader.fetch<T>(url, (file) => {
      const arrive = () => {
        this.#pendingFiles.delete(url);
        keep(file);
        this.#buildFrames();
        done?.();
      };
      // Effects start all the time during a fight, so they wait for their own textures instead of blocking the stage.
      if (file instanceof Sheet && !file.isDecoded) void file.decode().then(() => guarded(arrive, this));
      else arrive();
    });
  }

  /** Called when both files have loaded. */
  #buildFrames(): void {
    if (this.destroyed || this.#pendingFiles.size > 0) return;
    const { frames = [], origin = [0.5, 0.5] } = this.#timeline ?? {};
    const sheet = this.#sheet;
    this.#frames = sheet ? frames.map((name) => sheet.frames.get(name ?? '')?.raw) : [];
    this.#view.anchor.set(...origin);
    this.#show();
  }

  #show(): void {
    const last = this.frameCount - 1;
    const texture = this.#frames[Math.max(0, Math.min(last, Math.floor(this.#position)))];
    this.#view.visible = texture !== undefined;
    if (texture) this.#view.texture = texture;
  }

  #clear(): void {
    players.stop(this);
    this.#pendingFiles.clear();
    this.#atlasUrl = undefined;
    this.#timelineUrl = undefined;
    this.#sheet = undefined;
    this.#timeline = undefined;
    this.#frames = [];
    this.#position = 0;
    this.#show();
  }

  #startAutoPlay(): void {
    if (this.#autoPlay && this.#source) this.play(0, true);
  }
}
