import { Sprite as PixiSprite } from 'pixi.js';
import { random } from './clock';
import { beside } from './fetching';
import './pictureFiles';
import type { ParticleFile } from './formats';
import { loader } from './loader';
import { type Player, players } from './players';
import { Sprite } from './sprite';
import type { Texture } from './textures';

const between = ([least, most]: readonly [number, number]): number => least + (most - least) * random();
const RADIANS = Math.PI / 180;

/** An emitter from a ".part" file; it starts by itself. */
export class Particle2D extends Sprite implements Player {
  #url: string | undefined;
  #file: ParticleFile | undefined;
  #textures: readonly Texture[] = [];
  readonly #flying: Speck[] = [];
  readonly #spare: Speck[] = [];
  /** Particles that are due, with the fraction that is left over. */
  #due = 0;

  get url(): string | undefined {
    return this.#url;
  }
  set url(url: string | undefined) {
    if (this.destroyed || url === this.#url) return;
    this.#url = url;
    players.stop(this);
    if (url) loader.load(url, { done: () => this.#loadPictures(url) });
  }

  advance(ms: number): void {
    const file = this.#file;
    if (!file) return;
    const seconds = ms / 1000;
    for (const speck of this.#flying.filter((speck) => !speck.fly(seconds, file))) this.#land(speck);
    this.#due = Math.min(this.#due + file.rate * seconds, file.most - this.#flying.length);
    for (; this.#due >= 1; this.#due--) this.#emit(file);
  }

  protected override onDestroy(): void {
    players.stop(this);
  }

  #loadPictures(url: string): void {
    const file = loader.cached<ParticleFile>(url);
    if (!file || this.#url !== url) return;
    const pictures = file.pictures.map((name) => beside(url, name));
    loader.load(pictures, {
      done: () => {
        if (this.destroyed || this.#url !== url) return;
        this.#file = file;
        this.#textures = pictures.flatMap((picture) => loader.texture(picture) ?? []);
        if (this.#textures.length) players.start(this);
      },
    });
  }

  #emit(file: ParticleFile): void {
    const texture = this.#textures[Math.floor(random() * this.#textures.length)];
    if (!texture) return;
    let speck = this.#spare.pop();
    if (!speck) {
      speck = new Speck();
      this.underlay(speck);
    }
    speck.start(texture, file);
    this.#flying.push(speck);
  }

  #land(speck: Speck): void {
    speck.visible = false;
    this.#flying.splice(this.#flying.indexOf(speck), 1);
    this.#spare.push(speck);
  }
}

/** One particle, used again after its life. */
class Speck extends PixiSprite {
  private age = 0;
  private life = 0;
  private speedX = 0;
  private speedY = 0;
  private spin = 0;
  /** Where it would be without its swing. */
  private middle = 0;

  constructor() {
    super({ anchor: 0.5 });
  }

  start(texture: Texture, { area, life, speed, direction, spin, size }: ParticleFile): void {
    const pace = between(speed);
    const angle = between(direction) * RADIANS;
    this.texture = texture.raw;
    this.visible = true;
    this.age = 0;
    this.life = between(life);
    this.speedX = Math.cos(angle) * pace;
    this.speedY = Math.sin(angle) * pace;
    this.spin = between(spin) * RADIANS;
    this.middle = area.x + area.width * random();
    this.position.set(this.middle, area.y + area.height * random());
    this.rotation = 2 * Math.PI * random();
    this.scale.set(between(size));
    this.alpha = 0;
  }

  /** Answers whether it still lives. */
  fly(seconds: number, { gravity, alpha: [first, last], sway }: ParticleFile): boolean {
    this.age += seconds;
    this.speedY += gravity * seconds;
    this.middle += this.speedX * seconds;
    const swing = sway ? Math.sin((2 * Math.PI * this.age) / sway.period) * sway.width : 0;
    this.position.set(this.middle + swing, this.y + this.speedY * seconds);
    this.rotation += this.spin * seconds;
    this.alpha = first + (last - first) * Math.min(1, this.age / this.life);
    return this.age < this.life;
  }
}
