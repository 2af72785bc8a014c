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
  /** Upward. */
  readonly y: number;
}

const rigs = new WeakMap<SkeletonSource, Rig>();

function rigOf(source: SkeletonSource): Rig {
  const rig = rigs.get(source) ?? new Rig(source);
  rigs.set(source, rig);
  return rig;
}

/** A ".sk" file: any number of figures come from it. */
export class SkeletonFile {
  private rig: Rig | undefined;
  private address = '';

  get url(): string {
    return this.address;
  }

  get loaded(): boolean {
    return this.rig !== undefined;
  }

  /** Calls `done` once, also when the file is missing; then `loaded` stays false. */
  load(url: string, done?: () => unknown): void {
    this.address = url;
    this.rig = undefined;
    loader.fetch<SkeletonSource>(url, (source) => {
      if (source && this.address === url) this.rig = rigOf(source);
      done?.();
    });
  }

  get animations(): readonly string[] {
    return [...(this.rig?.motions.keys() ?? [])];
  }

  has(animation: string): boolean {
    return this.rig?.motions.has(animation) ?? false;
  }

  /** A new figure; without a loaded file it is an empty one that still ends its plays. */
  create(): Skeleton {
    return new Skeleton(this.rig);
  }

  /** Running figures go on. */
  destroy(): void {
    this.rig = undefined;
  }
}

/** One skeletal figure; its origin is the standing point. Event `pass` at the end of every pass. */
export class Skeleton extends Sprite implements Player {
  /** Speed: 2 plays twice as fast. */
  rate = 1;
  readonly #rig: Rig | undefined;
  readonly #limbs: readonly Limb[];
  #current: string | undefined;
  /** None while something plays that the file lacks: the picture stays then. */
  #motion: Motion | undefined;
  #loops = false;
  #isPaused = false;
  /** Seconds since the pass began. */
  #time = 0;

  constructor(rig: Rig | undefined) {
    super();
    this.#rig = rig;
    this.#limbs = (rig?.slots ?? []).map(({ joint }) => new Limb(joint));
    this.underlay(new Container({ children: [...this.#limbs] }));
    this.#motion = rig?.still;
    this.#pose();
  }

  get animation(): string | undefined {
    return this.#current;
  }

  /** Starts from the first frame, which shows at once. */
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

  /** Holds the present picture. */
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

  /** Name and place of each joint at this moment, before scaling. */
  bones(): readonly Bone[] {
    if (!this.#rig) return [];
    this.#rig.pose(this.#motion ?? this.#rig.still, this.#time);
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
    for (let i = 0; i < this.#limbs.length; i++) this.#limbs[i]?.follow(parts[i]);
  }
}

/** What one slot shows. It takes its matrix as the joint has it, not from a place, a turn and a scale. */
class Limb extends PixiSprite {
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
