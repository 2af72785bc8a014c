import { guarded } from '../errors';
import { pictures } from '../pictures';
import type { Texture } from '../textures';

/** Returns the path of the placeholder for an image that is still loading. */
let placeholderFor: (path: string) => string | undefined = () => undefined;
export function providePlaceholders(find: typeof placeholderFor): void {
  placeholderFor = find;
}

/** The texture of a control, by path. Setting a new path cancels the previous one. */
export class Skin {
  path = '';
  texture: Texture | undefined;
  private hasFailed = false;

  /** `changed` is called when the texture changes, `settled` when the current path has loaded or failed. */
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
    if (next && !this.texture) pictures.watch(next, this, this.onLoaded);
    else pictures.unwatch(this);
    if (this.texture && this.settled) notifyLater(this, next);
    this.changed();
  }

  onLoaded(texture: Texture | undefined): void {
    if (texture && texture !== this.texture) {
      this.texture = texture;
      this.changed(true);
    } else if (!texture) {
      this.hasFailed = true;
      this.changed();
    }
    this.settled?.(!!texture, this.path);
  }

  /** Shown until the texture has loaded. */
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

/** Skins whose texture was already loaded. They are notified together, after the call that set them. */
let cachedSkins: [Skin, path: string][] = [];

function notifyLater(skin: Skin, path: string): void {
  if (cachedSkins.length === 0) queueMicrotask(notifyAll);
  cachedSkins.push([skin, path]);
}

function notifyAll(): void {
  const skins = cachedSkins;
  cachedSkins = [];
  for (const [skin, path] of skins) if (skin.path === path) guarded(skin.onLoaded, skin, skin.texture);
}
