import type { Container, Renderer, RenderGroup, Texture } from 'pixi.js';
import { PictureSource } from './pictureSource';
import { Quads } from './quads';
import { frames } from './time';

/** For so long the last frame stays while the next is made ready: a screen comes as a whole, not in pieces. */
const PATIENCE = 2000;
/** Milliseconds of a frame for texts that are new; more while nothing else is drawn. */
const IN_PASSING = 8;
const WHILE_WAITING = 20;
/** A picture that nobody has seen for so long leaves graphics memory; sooner when it was given back. */
const STAY = 60_000;
const STAY_GIVEN_BACK = 10_000;
const SWEEP = 5000;
/** Most pixels that are unpacked before a screen shows them: 32 MB of graphics memory. */
const ROOM_AHEAD = 2 ** 23;

/** What the renderer's objects show: sprites one picture, our own several. */
type View = Container &
  Partial<{
    texture: Texture;
    quads: readonly { texture: Texture }[];
    stamps: readonly Texture[];
  }>;

let sweepsAt = 0;
let looksAtAll = true;
let waitsSince: number | undefined;

/** Sees to it that what the stage shows is in graphics memory, and little else. */
export const supply = {
  /** Whether the next frame can be drawn. What it lacks is on its way, or made bit by bit: at once it would be felt. */
  isReady(stage: Container, renderer: Renderer): boolean {
    const end = frames.isManual
      ? Number.POSITIVE_INFINITY
      : performance.now() + (waitsSince === undefined ? IN_PASSING : WHILE_WAITING);
    if (frames.time >= sweepsAt) sweep(stage);
    const views = seenIn(looksAtAll ? [stage] : changedIn(stage.renderGroup));
    const missing = picturesOf(views).filter((source) => !source.isUnpacked);
    for (const source of missing) void source.unpack();
    const isPainted = paint(views, renderer, end);
    waitsSince = missing.length > 0 || !isPainted ? (waitsSince ?? frames.time) : undefined;
    const isReady = waitsSince === undefined || frames.time - waitsSince > PATIENCE;
    looksAtAll &&= !isReady;
    return isReady;
  },

  /** The pictures that a node and its descendants show now. */
  shownBy: (node: Container): readonly PictureSource[] => picturesOf(seenIn([node])),

  /** Unpacks the next of some pictures that are likely to be shown soon, one for each call, and keeps the earlier ones. */
  prepare(pictures: Iterable<PictureSource>): void {
    const isShown = ({ isUnpacked, seen }: PictureSource) => isUnpacked && seen >= sweepsAt - SWEEP;
    const keep = (source: PictureSource, seen = 0) => {
      source.seen = Math.max(seen, frames.time - STAY + STAY_GIVEN_BACK);
    };
    let room = ROOM_AHEAD;
    for (const source of pictures) {
      if (isShown(source)) continue;
      const pixels = source.pixelWidth * source.pixelHeight;
      if (pixels > room) continue;
      room -= pixels;
      if (!source.isUnpacked) {
        void source.unpack().then(() => keep(source));
        return;
      }
      keep(source, source.seen);
    }
  },

  giveBack(source: PictureSource): void {
    source.seen = Math.min(source.seen, frames.time - STAY + STAY_GIVEN_BACK);
  },

  /** Graphics memory was lost, and is there again, empty. */
  beginAnew(): void {
    PictureSource.loseAll();
    looksAtAll = true;
    waitsSince = undefined;
  },
};

function sweep(stage: Container): void {
  sweepsAt = frames.time + SWEEP;
  for (const source of picturesOf(seenIn([stage]))) source.seen = frames.time;
  for (const source of [...PictureSource.unpacked]) if (frames.time - source.seen > STAY) source.unload();
}

/** What came or changed since the last frame: only there can be something that was not shown before. */
function changedIn(group: RenderGroup | undefined): readonly Container[] {
  if (!group) return [];
  const { list, index } = group.childrenRenderablesToUpdate;
  const own = group.structureDidChange ? [group.root] : list.slice(0, index);
  return [...own, ...group.renderGroupChildren.flatMap(changedIn)];
}

const isSeen = ({ visible, parent }: Container): boolean => visible && (!parent || isSeen(parent));

/** The views with all below them, as far as they can be seen. */
function seenIn(views: readonly Container[]): readonly View[] {
  const found = new Set<View>();
  const add = (view: Container): void => {
    if (!view.visible || found.has(view)) return;
    found.add(view);
    for (const child of view.children) add(child);
  };
  for (const view of views) if (isSeen(view)) add(view);
  return [...found];
}

function picturesOf(views: readonly View[]): readonly PictureSource[] {
  const found = new Set<PictureSource>();
  const add = ({ source }: Texture) => source instanceof PictureSource && found.add(source);
  for (const { texture, quads, stamps } of views) {
    if (texture) add(texture);
    if (quads) for (const quad of quads) add(quad.texture);
    if (stamps) for (const stamp of stamps) add(stamp);
  }
  return [...found];
}

/** Paints new texts while there is time; answers whether there was. */
function paint(views: readonly View[], renderer: Renderer, end: number): boolean {
  for (const view of views) {
    if (view instanceof Quads && view.prepare(renderer) && performance.now() > end) return false;
  }
  return true;
}
