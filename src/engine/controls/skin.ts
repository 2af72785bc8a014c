import { guarded } from '../errors';
import { pictures } from '../pictures';
import type { Texture } from '../textures';

/** The placeholder for a picture that still loads, by its path; none by default. */
let placeholderFor: (path: string) => string | undefined = () => undefined;
export function providePlaceholders(find: typeof placeholderFor): void {
  placeholderFor = find;
}

/** The picture that a control shows by its path. The newest path wins over one that is still on its way. */
export class Skin {
  path = '';
  texture: Texture | undefined;
  private hasFailed = false;

  /** `changed` is told whenever there is another picture to show, or none; `settled` when a path has come or failed. */
  constructor(
    private readonly changed: (isLate?: boolean) => void,
    private readonly settled?: (isLoaded: boolean, path: string) => void,
  ) {}

  set(path: string | undefined): void {
    const next = path ?? '';
    if (next === this.path) return;
    this.path = next;
    this.hasFailed = false;
    this.texture = next ? pictures.get(next) : undefined;
    if (next && !this.texture) pictures.watch(next, this, this.arrive);
    else pictures.unwatch(this);
    if (this.texture && this.settled) tellLater(this, next);
    this.changed();
  }

  arrive(texture: Texture | undefined): void {
    if (texture && texture !== this.texture) {
      this.texture = texture;
      this.changed(true);
    } else if (!texture) {
      this.hasFailed = true;
      this.changed();
    }
    this.settled?.(!!texture, this.path);
  }

  /** The placeholder until the picture is loaded. */
  get placeholder(): Texture | undefined {
    const path = this.hasFailed ? undefined : placeholderFor(this.path);
    return path === undefined ? undefined : pictures.get(path);
  }

  release(): void {
    pictures.unwatch(this);
    this.path = '';
    this.texture = undefined;
  }
}

/** Skins whose picture was there at once: their news comes after the call that set them, for all together. */
let present: [Skin, path: string][] = [];

function tellLater(skin: Skin, path: string): void {
  if (present.length === 0) queueMicrotask(tellAll);
  present.push([skin, path]);
}

function tellAll(): void {
  const skins = present;
  present = [];
  for (const [skin, path] of skins) if (skin.path === path) guarded(skin.arrive, skin, skin.texture);
}
