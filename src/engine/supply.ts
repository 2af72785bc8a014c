import type { Container, RenderGroup, Texture } from 'pixi.js';
import { handOver, PictureSource } from './pictureSource';
import { frames } from './time';

/** For so long the last frame stays while pictures of the next are unpacked: a screen comes as a whole, not in pieces. */
const PATIENCE = 500;
/** A picture that nobody has seen for so long leaves graphics memory; sooner when it was given back. */
const STAY = 60_000;
const STAY_GIVEN_BACK = 10_000;
const SWEEP = 5000;

/** What the renderer's objects show: sprites one picture, our own several. */
type View = Partial<{
  texture: Texture;
  quads: readonly { texture: Texture }[];
  stamps: readonly Texture[];
}>;

let sweepsAt = 0;
let looksAtAll = true;
let waitsSince: number | undefined;

/** Sees to it that what the stage shows is in graphics memory, and little else. */
export const supply = {
  /** Whether the next frame can be drawn; what it lacks is on its way. */
  isReady(stage: Container): boolean {
    const hasWorked = handOver();
    if (frames.time >= sweepsAt) sweep(stage);
    const shown = looksAtAll ? picturesOf([stage]) : picturesOf(changedIn(stage.renderGroup));
    const missing = shown.filter((source) => !source.isUnpacked);
    for (const source of missing) void source.unpack();
    // One frame takes the last pictures, the next one draws: together they would be felt.
    const waits = missing.length > 0 || (hasWorked && waitsSince !== undefined);
    waitsSince = waits ? (waitsSince ?? frames.time) : undefined;
    const isReady = waitsSince === undefined || frames.time - waitsSince > PATIENCE;
    looksAtAll &&= !isReady;
    return isReady;
  },

  giveBack(source: PictureSource): void {
    source.seen = Math.min(source.seen, frames.time - STAY + STAY_GIVEN_BACK);
  },

  /** Phones take the graphics memory from a game in the background, with all that lay there. */
  beginAnew(): void {
    for (const source of [...PictureSource.unpacked]) source.unload();
    looksAtAll = true;
  },
};

function sweep(stage: Container): void {
  sweepsAt = frames.time + SWEEP;
  for (const source of picturesOf([stage])) source.seen = frames.time;
  for (const source of [...PictureSource.unpacked]) if (frames.time - source.seen > STAY) source.unload();
}

/** What came or changed since the last frame: only there can be a picture that was not shown before. */
function changedIn(group: RenderGroup | undefined): readonly Container[] {
  if (!group) return [];
  const { list, index } = group.childrenRenderablesToUpdate;
  const own = group.structureDidChange ? [group.root] : list.slice(0, index);
  return [...own, ...group.renderGroupChildren.flatMap(changedIn)];
}

const isSeen = ({ visible, parent }: Container): boolean => visible && (!parent || isSeen(parent));

function picturesOf(views: readonly Container[]): readonly PictureSource[] {
  const found = new Set<PictureSource>();
  for (const view of views) if (isSeen(view)) collect(view, found);
  return [...found];
}

function collect(view: Container, found: Set<PictureSource>): void {
  if (!view.visible) return;
  const { texture, quads, stamps } = view as View;
  if (texture) add(texture, found);
  if (quads) for (const quad of quads) add(quad.texture, found);
  if (stamps) for (const stamp of stamps) add(stamp, found);
  for (const child of view.children) collect(child, found);
}

function add({ source }: Texture, found: Set<PictureSource>): void {
  if (source instanceof PictureSource) found.add(source);
}
