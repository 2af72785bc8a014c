import { Container, Sprite as PixiSprite } from 'pixi.js';
import { loader } from './loader';
import type { SkeletonSource } from './pictureFiles';
import './pictureFiles';
import { type Player, players } from './players';
import { type Joint, type Motion, type Part, partsAt, Rig } from './rig';
import { Sprite } from './sprite';

export interface Bone {
  readonly name: string;
  readonly x: number;
  /** Points up. */
  readonly y: number;
}

const rigs = new WeakMap<SkeletonSource, Rig>();

function rigOf(source: SkeletonSource): Rig {
  const rig = rigs.get(source) ?? new Rig(source);
  rigs.set(source, rig);
  return rig;
}

/** A ".sk" file, from which any number of figures can be created. */
export class SkeletonFile {
  private rig: Rig | undefined;
  private path = '';

  get url(): string {
    return this.path;
  }

  get loaded(): boolean {
    return this.rig !== undefined;
  }

  /** `done` is called once. If the file is missing, `loaded` stays false. */
  load(url: string, done?: () => unknown): void {
    this.path = url;
    this.rig = undefined;
    loader.fetch<SkeletonSource>(url, (source) => {
      if (source && this.path === url) this.rig = rigOf(source);
      done?.();
    });
  }

  get animations(): readonly string[] {
    return [...(this.rig?.motions.keys() ?? [])];
  }

  has(animation: string): boolean {
    return this.rig?.motions.has(animation) ?? false;
  }

  /** Without a loaded file the figure is empty, but its animations still end. */
  create(): Skeleton {
    return new Skeleton(this.rig);
  }

  /** Figures that were created before continue to play. */
  destroy(): void {
    this.rig = undefined;
  }
}

/** A skeletal figure with its origin on the ground. Event `pass` is sent at the end of each pass of an animation. */
export class Skeleton extends Sprite implements Player {
  /** Playback speed: 2 is twice as fast. */
  rate = 1;
  readonly #rig: Rig | undefined;
  readonly #slots: readonly SlotSprite[];
  #current: string | undefined;
  /** Undefined if the file lacks the animation; the figure then keeps its pose. */
  #motion: Motion | undefined;
  #loops = false;
  #isPaused = false;
  /** Seconds since the start of the pass. */
  #time = 0;

  constructor(rig: Rig | undefined) {
    super();
    this.#rig = rig;
    this.#slots = (rig?.slots ?? []).map(({ joint }) => new SlotSprite(joint));
    this.underlay(new Container({ children: [...this.#slots] }));
    this.#motion = rig?.restPose;
    this.#pose();
  }

  get animation(): string | undefined {
    return this.#current;
  }

  /** Shows the first frame immediately. */
  play(name: string, loop = false): void {
    if (this.destroyed) return;
    this.#current = name;
    this.#motion = this.#rig?.motions.get(name);
    this.#loops = loop;
    this.#time = 0;
    this.#isPaused = false;
    this.#pose();
    players.start(this);
  }

  /** Keeps the current pose. */
  stop(): void {
    players.stop(this);
    this.#isPaused = false;
  }

  pause(): void {
    this.#isPaused ||= players.stop(this);
  }

  resume(): void {
    if (this.#isPaused) players.start(this);
    this.#isPaused = false;
  }

  advance(ms: number): void {
    const duration = this.#motion?.duration ?? 0;
    this.#time += (ms / 1000) * this.rate;
    const passed = this.#time >= duration;
    if (passed && this.#loops && this.#motion) this.#time %= duration;
    else if (passed) this.#finish(duration);
    this.#pose();
    if (passed) this.emit('pass');
  }

  /** Names and current positions of all joints, before scaling. */
  bones(): readonly Bone[] {
    if (!this.#rig) return [];
    this.#rig.pose(this.#motion ?? this.#rig.restPose, this.#time);
    return this.#rig.joints.map(({ name, left, top }) => ({ name, x: left, y: -top }));
  }

  protected override onDestroy(): void {
    players.stop(this);
  }

  #finish(duration: number): void {
    this.#time = duration;
    players.stop(this);
  }

  #pose(): void {
    if (!this.#rig || !this.#motion) return;
    this.#rig.pose(this.#motion, this.#time);
    const parts = partsAt(this.#motion, this.#time);
    for (let i = 0; i < this.#slots.length; i++) this.#slots[i]?.follow(parts[i]);
  }
}

/** Shows the part in a slot. Its transform is set directly from the joint's matrix. */
class SlotSprite extends PixiSprite {
  constructor(private readonly joint: Joint) {
    super();
  }

  override updateLocalTransform(): void {}

  follow(part: Part | undefined): void {
    if (!part) return;
    const { a, b, c, d, left, top, alpha } = this.joint;
    this.texture = part.texture;
    this.localTransform.set(a, b, c, d, left + a * part.x + c * part.y, top + b * part.x + d * part.y);
    this.alpha = alpha;
    this._onUpdate();
  }
}
