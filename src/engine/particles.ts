/*
 * Emits pictures from a node and moves them until their life ends. Setting `url` loads the ".part"
 * file, then its pictures, and only then registers the node as a player. Each `advance` moves the
 * living particles, recycles the finished ones and fills the free places. The sprites change
 * between an active list and a pool but stay attached to the node, so a running emitter soon
 * creates no new ones.
 */
import { Sprite as PixiSprite } from 'pixi.js';
import { random } from './clock';
import { siblingUrl } from './fetching';
import './pictureFiles';
import type { ParticleFile } from './formats';
import { loader } from './loader';
import { type Player, players } from './players';
import { Sprite } from './sprite';
import type { Texture } from './textures';

const randomIn = ([least, most]: readonly [number, number]): number => least + (most - least) * random();
const RADIANS = Math.PI / 180;

/** A particle emitter from a ".part" file. It starts when the file has loaded. */
export class Particle2D extends Sprite implements Player {
  #url: string | undefined;
  #file: ParticleFile | undefined;
  #textures: readonly Texture[] = [];
  readonly #active: ParticleSprite[] = [];
  /**
   * Hidden sprites that are ready for reuse.
   */
  readonly #pool: ParticleSprite[] = [];
  /** Particles to emit, including the remaining fraction. */
  #pending = 0;

  get url(): string | undefined {
    return this.#url;
  }
  set url(url: string | undefined) {
    if (this.destroyed || url === this.#url) return;
    this.#url = url;
    players.stop(this);
    // The callback keeps the URL it was made for, so that a late answer can be told from the
    // current one.
    if (url) loader.load(url, { done: () => this.#loadPictures(url) });
  }

  advance(ms: number): void {
    const file = this.#file;
    if (!file) return;
    const seconds = ms / 1000;
    // `filter` moves all particles and returns a new array before the first is recycled, so
    // `#recycle` can remove entries from `#active` during the loop.
    for (const particle of this.#active.filter((particle) => !particle.advance(seconds, file))) this.#recycle(particle);
    // At a rate of 10, a frame of 16 ms adds 0.16, so the seventh frame emits one particle and
    // keeps 0.12. The limit is the number of free places, so no backlog builds up while the
    // emitter is full.
    this.#pending = Math.min(this.#pending + file.rate * seconds, file.most - this.#active.length);
    for (; this.#pending >= 1; this.#pending--) this.#emit(file);
  }

  protected override onDestroy(): void {
    players.stop(this);
  }

  #loadPictures(url: string): void {
    const file = loader.cached<ParticleFile>(url);
    // The file may have failed, or another URL may have been set meanwhile.
    if (!file || this.#url !== url) return;
    const pictures = file.pictures.map((name) => siblingUrl(url, name));
    loader.load(pictures, {
      done: () => {
        // A destroyed node keeps its `#url`, so it needs a check of its own.
        if (this.destroyed || this.#url !== url) return;
        this.#file = file;
        // Pictures that failed are left out. The emitter runs with the others, and doesn't start
        // if there are none.
        this.#textures = pictures.flatMap((picture) => loader.texture(picture) ?? []);
        if (this.#textures.length) players.start(this);
      },
    });
  }

  #emit(file: ParticleFile): void {
    const texture = this.#textures[Math.floor(random() * this.#textures.length)];
    if (!texture) return;
    let particle = this.#pool.pop();
    if (!particle) {
      particle = new ParticleSprite();
      this.underlay(particle);
    }
    particle.start(texture, file);
    this.#active.push(particle);
  }

  #recycle(particle: ParticleSprite): void {
    particle.visible = false;
    this.#active.splice(this.#active.indexOf(particle), 1);
    this.#pool.push(particle);
  }
}

/**
 * A picture with its own motion, in pixels and radians per second. It doesn't know its emitter:
 * `advance` only reports when its life is over.
 */
class ParticleSprite extends PixiSprite {
  private age = 0;
  private life = 0;
  private speedX = 0;
  private speedY = 0;
  private spin = 0;
  /** The x position without `sway`. */
  private middle = 0;

  constructor() {
    super({ anchor: 0.5 });
  }

  /**
   * Sets all state anew, since the sprite may come from the pool with the values of its previous
   * life.
   */
  start(texture: Texture, { area, life, speed, direction, spin, size }: ParticleFile): void {
    const pixelsPerSecond = randomIn(speed);
    const angle = randomIn(direction) * RADIANS;
    this.texture = texture.raw;
    this.visible = true;
    this.age = 0;
    this.life = randomIn(life);
    this.speedX = Math.cos(angle) * pixelsPerSecond;
    this.speedY = Math.sin(angle) * pixelsPerSecond;
    this.spin = randomIn(spin) * RADIANS;
    this.middle = area.x + area.width * random();
    this.position.set(this.middle, area.y + area.height * random());
    this.rotation = 2 * Math.PI * random();
    this.scale.set(randomIn(size));
    // Invisible until the first `advance`, which computes the real alpha from the age.
    this.alpha = 0;
  }

  /** Returns whether the particle is still alive. */
  advance(seconds: number, { gravity, alpha: [first, last], sway }: ParticleFile): boolean {
    this.age += seconds;
    this.speedY += gravity * seconds;
    this.middle += this.speedX * seconds;
    // The swing is added to `middle` for display only, so it doesn't accumulate. With a period of
    // 2 seconds and a width of 10, it is 10 at an age of 0.5 and 0 again at 1.
    const swing = sway ? Math.sin((2 * Math.PI * this.age) / sway.period) * sway.width : 0;
    this.position.set(this.middle + swing, this.y + this.speedY * seconds);
    this.rotation += this.spin * seconds;
    // With an alpha from 1 to 0 and a life of 2 seconds, an age of 0.5 gives 0.75. The minimum
    // stops the last step from going beyond the final value.
    this.alpha = first + (last - first) * Math.min(1, this.age / this.life);
    return this.age < this.life;
  }
}
