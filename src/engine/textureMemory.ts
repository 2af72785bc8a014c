import type { Container, Renderer, RenderGroup, Texture } from 'pixi.js';
import type { Size } from './geometry';
import { PictureSource } from './pictureSource';
import { Quads } from './quads';
import { frames } from './time';

/** Maximum time the previous frame stays while textures of the next are prepared. */
const MAX_WAIT = 2000;
/** Milliseconds per frame for rendering new text, and the same while the previous frame stays. */
const PAINT_BUDGET = 8;
const WAITING_PAINT_BUDGET = 20;
/** How long an unused texture stays in graphics memory, normally and after `release`. */
const UNUSED_LIFETIME = 60_000;
const RELEASED_LIFETIME = 10_000;
const CLEANUP_INTERVAL = 5000;
/** Limit for textures decoded in advance: 16 MB of graphics memory. */
const MAX_PREPARED_PIXELS = 2 ** 22;

/** The textures of renderer objects: one in sprites, several in our own classes. */
type View = Container &
  Partial<{
    texture: Texture;
    quads: readonly { texture: Texture }[];
    textures: readonly Texture[];
  }>;

let nextCleanup = 0;
let checksAll = true;
let waitingSince: number | undefined;
/** Called when the next frame has all its textures. */
const waiting: (() => void)[] = [];

/** Loads the textures of visible nodes into graphics memory and unloads unused ones. */
export const textureMemory = {
  /**
   * Whether all textures of the next frame are ready. Starts to decode missing ones, those far outside the screen last,
   * and renders new text within a time budget.
   */
  isReady(stage: Container, renderer: Renderer): boolean {
    const end = frames.isManual
      ? Number.POSITIVE_INFINITY
      : performance.now() + (waitingSince === undefined ? PAINT_BUDGET : WAITING_PAINT_BUDGET);
    if (frames.time >= nextCleanup) cleanUp(stage);
    const views = visibleViews(checksAll ? [stage] : changedViews(stage.renderGroup));
    const missing = missingIn(views);
    const needed = missing.length > 0 ? missingIn(views.filter((view) => isNear(view, renderer.screen))) : missing;
    for (const source of needed.length > 0 ? needed : missing) void source.decode();
    const isPainted = paint(views, renderer, end);
    waitingSince = needed.length > 0 || !isPainted ? (waitingSince ?? frames.time) : undefined;
    const isReady = waitingSince === undefined || frames.time - waitingSince > MAX_WAIT;
    checksAll &&= !isReady;
    if (isReady) for (const next of waiting.splice(0)) next();
    return isReady;
  },

  /** Decodes textures after those that the next frame needs, so that they don't delay it. */
  async decodeLater(sources: readonly PictureSource[]): Promise<void> {
    if (sources.every(({ isDecoded }) => isDecoded)) return;
    if (waitingSince !== undefined) await new Promise<void>((next) => waiting.push(next));
    await Promise.all(sources.map((source) => source.decode()));
  },

  /** The textures that a node and its descendants currently show. */
  sourcesIn: (node: Container): readonly PictureSource[] => sourcesOf(visibleViews([node])),

  /** Decodes the next of the expected textures, one per call, and keeps the previous ones. */
  prepare(pictures: Iterable<PictureSource>): void {
    const isShown = ({ isDecoded, lastShown }: PictureSource) =>
      isDecoded && lastShown >= nextCleanup - CLEANUP_INTERVAL;
    const keep = (source: PictureSource, lastShown = 0) => {
      source.lastShown = Math.max(lastShown, frames.time - UNUSED_LIFETIME + RELEASED_LIFETIME);
    };
    let room = MAX_PREPARED_PIXELS;
    for (const source of pictures) {
      if (isShown(source)) continue;
      const pixels = source.pixelWidth * source.pixelHeight;
      if (pixels > room) continue;
      room -= pixels;
      if (!source.isDecoded) {
        void source.decode().then(() => keep(source));
        return;
      }
      keep(source, source.lastShown);
    }
  },

  release(source: PictureSource): void {
    source.lastShown = Math.min(source.lastShown, frames.time - UNUSED_LIFETIME + RELEASED_LIFETIME);
  },

  /** Call it after the graphics context was lost and restored. */
  reset(): void {
    PictureSource.onContextLost();
    checksAll = true;
    waitingSince = undefined;
  },
};

function cleanUp(stage: Container): void {
  nextCleanup = frames.time + CLEANUP_INTERVAL;
  for (const source of sourcesOf(visibleViews([stage]))) source.lastShown = frames.time;
  for (const source of [...PictureSource.decoded])
    if (frames.time - source.lastShown > UNUSED_LIFETIME) source.unload();
}

/** Only objects that changed since the last frame can need new textures. */
function changedViews(group: RenderGroup | undefined): readonly Container[] {
  if (!group) return [];
  const { list, index } = group.childrenRenderablesToUpdate;
  const own = group.structureDidChange ? [group.root] : list.slice(0, index);
  return [...own, ...group.renderGroupChildren.flatMap(changedViews)];
}

const isVisible = ({ visible, parent }: Container): boolean => visible && (!parent || isVisible(parent));

/** The given objects and their descendants, without invisible ones. */
function visibleViews(views: readonly Container[]): readonly View[] {
  const found = new Set<View>();
  const add = (view: Container): void => {
    if (!view.visible || found.has(view)) return;
    found.add(view);
    for (const child of view.children) add(child);
  };
  for (const view of views) if (isVisible(view)) add(view);
  return [...found];
}

function sourcesOf(views: readonly View[]): readonly PictureSource[] {
  const found = new Set<PictureSource>();
  const add = ({ source }: Texture) => source instanceof PictureSource && found.add(source);
  for (const { texture, quads, textures } of views) {
    if (texture) add(texture);
    if (quads) for (const quad of quads) add(quad.texture);
    if (textures) for (const each of textures) add(each);
  }
  return [...found];
}

const missingIn = (views: readonly View[]) => sourcesOf(views).filter((source) => !source.isDecoded);

/** Whether a view is on the screen or within half a screen of it, so that it could slide in at any moment. */
function isNear(view: View, { width, height }: Size): boolean {
  const { minX, minY, maxX, maxY, isValid } = view.getBounds();
  const isBeside = (min: number, max: number, size: number) => max > -size / 2 && min < 1.5 * size;
  return !isValid || (isBeside(minX, maxX, width) && isBeside(minY, maxY, height));
}

/** Renders new text until `end`. Returns whether all of it is done. */
function paint(views: readonly View[], renderer: Renderer, end: number): boolean {
  for (const view of views) {
    if (view instanceof Quads && view.prepare(renderer) && performance.now() > end) return false;
  }
  return true;
}
