import { Sprite as PixiSprite, type Texture as PixiTexture } from 'pixi.js';
import { guarded } from './errors';
import type { TimelineFile } from './formats';
import { loader } from './loader';
import { Sheet } from './pictureFiles';
import { type Player, players } from './players';
import { Sprite } from './sprite';

/** Frame animation from an atlas and a timeline. Event `end` once for each play without loop, also when files are missing. */
export class Animation extends Sprite implements Player {
  readonly #view = new PixiSprite();
  #source: string | undefined;
  #autoPlay = false;
  #atlasUrl: string | undefined;
  #timelineUrl: string | undefined;
  /** Files on their way: a play waits for them. */
  readonly #awaited = new Set<string>();
  #sheet: Sheet | undefined;
  #timeline: TimelineFile | undefined;
  #frames: readonly (PixiTexture | undefined)[] = [];
  #loops = false;
  /** Place on the timeline, in frames. */
  #at = 0;

  constructor() {
    super();
    this.underlay(this.#view);
  }

  /** "res/ani/X.ani"; loads the atlas "res/atlas/ani/X.atlas" with it. */
  get source(): string | undefined {
    return this.#source;
  }
  set source(url: string | undefined) {
    if (this.destroyed || url === this.#source) return;
    this.#source = url;
    this.#clear();
    if (url) this.loadTimeline(url);
    this.#playByItself();
  }

  /** Plays in a loop as soon as there is a source. */
  get autoPlay(): boolean {
    return this.#autoPlay;
  }
  set autoPlay(value: boolean) {
    this.#autoPlay = value;
    this.#playByItself();
  }

  get frameCount(): number {
    return this.#frames.length;
  }

  get playing(): boolean {
    return players.has(this);
  }

  /** `done` comes once, also when the file is missing. */
  loadAtlas(url: string, done?: () => unknown): void {
    const isKnown = url === this.#atlasUrl;
    this.#atlasUrl = url;
    this.#load<Sheet>(url, isKnown, done, (sheet) => {
      if (url === this.#atlasUrl) this.#sheet = sheet;
    });
  }

  /** Brings the atlas of the same name along, unless another was asked for. */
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
    this.#at = frame;
    this.#loops = loop;
    this.#show();
    players.start(this);
  }

  /** Holds the present frame. */
  stop(): void {
    players.stop(this);
  }

  /** Shows one frame and stops. */
  goTo(frame: number): void {
    players.stop(this);
    this.#at = frame;
    this.#show();
  }

  advance(ms: number): void {
    if (this.#awaited.size > 0) return;
    const count = this.frameCount;
    this.#at += (ms / 1000) * (this.#timeline?.rate ?? 0);
    const ended = count === 0 || this.#at >= count;
    if (ended && this.#loops && count > 0) this.#at %= count;
    else if (ended) this.stop();
    this.#show();
    if (ended && !this.#loops) this.emit('end');
  }

  protected override onDestroy(): void {
    players.stop(this);
  }

  /** What was asked for before is here already, or missing for good. */
  #load<T>(url: string, isKnown: boolean, done: (() => unknown) | undefined, keep: (file?: T) => void): void {
    if (this.destroyed) return;
    if (isKnown && !this.#awaited.has(url)) {
      if (done) loader.load([], { done });
      return;
    }
    this.#awaited.add(url);
    loader.fetch<T>(url, (file) => {
      const arrive = () => {
        this.#awaited.delete(url);
        keep(file);
        this.#arrange();
        done?.();
      };
      // In a fight effects come all the time: they wait for their pixels, not the whole stage.
      if (file instanceof Sheet && !file.isUnpacked) void file.unpack().then(() => guarded(arrive, this));
      else arrive();
    });
  }

  /** Lines up the frames when both files are there. */
  #arrange(): void {
    if (this.destroyed || this.#awaited.size > 0) return;
    const { frames = [], origin = [0.5, 0.5] } = this.#timeline ?? {};
    const sheet = this.#sheet;
    this.#frames = sheet ? frames.map((name) => sheet.frames.get(name ?? '')?.raw) : [];
    this.#view.anchor.set(...origin);
    this.#show();
  }

  #show(): void {
    const last = this.frameCount - 1;
    const texture = this.#frames[Math.max(0, Math.min(last, Math.floor(this.#at)))];
    this.#view.visible = texture !== undefined;
    if (texture) this.#view.texture = texture;
  }

  #clear(): void {
    players.stop(this);
    this.#awaited.clear();
    this.#atlasUrl = undefined;
    this.#timelineUrl = undefined;
    this.#sheet = undefined;
    this.#timeline = undefined;
    this.#frames = [];
    this.#at = 0;
    this.#show();
  }

  #playByItself(): void {
    if (this.#autoPlay && this.#source) this.play(0, true);
  }
}
