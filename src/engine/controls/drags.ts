import { type StagePointerEvent, scrollBegan } from '../input';
import type { Sprite } from '../sprite';
import { stage } from '../stage';
import { frames } from '../time';
import type { Scroller } from './scroller';

/** A drag begins after this way along an axis that scrolls. */
const THRESHOLD = 10;
/** The speed of a release is that of its last milliseconds. */
const RECENT = 100;

export type Axis = 'x' | 'y';
export type Scrollers = ReadonlyMap<Axis, Scroller>;

interface Track {
  readonly node: Sprite;
  readonly axis: Axis;
  readonly scroller: Scroller;
}

interface Moment {
  readonly time: number;
  readonly stageX: number;
  readonly stageY: number;
}

interface Drag {
  /** All that could follow the finger, innermost first. */
  readonly tracks: readonly Track[];
  /** The finger's way since the press, then since the content follows it. */
  way: Moment[];
  track?: Track;
}

const scrolling = new Map<Sprite, Scrollers>();
let drag: Drag | undefined;

/** Lets a node on the stage follow the finger, until it leaves. */
export function enableDrag(node: Sprite, scrollers: Scrollers): void {
  scrolling.set(node, scrollers);
}

export function disableDrag(node: Sprite): void {
  scrolling.delete(node);
}

frames.add('lists', (ms) => {
  for (const scrollers of scrolling.values()) for (const scroller of scrollers.values()) scroller.step(ms);
});

stage.on('press', scrolling, (press) => {
  drag = { tracks: tracksAbove(press.target), way: [momentOf(press)] };
  for (const { scroller } of drag.tracks) scroller.hold();
});

stage.on('move', scrolling, (move) => {
  if (!drag) return;
  const [first] = drag.way;
  const last = drag.way.at(-1);
  const now = momentOf(move);
  if (!first || !last) return;
  if (drag.track) {
    drag.track.scroller.drag(wayAlong(drag.track, last, now));
    drag.way.push(now);
  } else if (choose(drag, first, now)) scrollBegan();
});

stage.on('release', scrolling, () => {
  if (!drag) return;
  for (const { scroller } of drag.tracks) scroller.release(0);
  drag.track?.scroller.release(speedOf(drag.track, drag.way));
  drag = undefined;
});

const momentOf = ({ stageX, stageY }: StagePointerEvent): Moment => ({ time: frames.time, stageX, stageY });

function tracksAbove(target: Sprite | undefined): Track[] {
  const tracks: Track[] = [];
  for (let node = target; node; node = node.parent)
    for (const [axis, scroller] of scrolling.get(node) ?? []) tracks.push({ node, axis, scroller });
  return tracks;
}

/** The finger's direction decides who follows it; content that fits its window leaves the drag to others. */
function choose(drag: Drag, from: Moment, to: Moment): boolean {
  const length = (track: Track) => Math.abs(wayAlong(track, from, to));
  const ready = drag.tracks.filter((track) => length(track) >= THRESHOLD && track.scroller.max > 0);
  const longest = Math.max(...ready.map(length));
  const track = ready.find((one) => length(one) === longest);
  if (track) Object.assign(drag, { track, way: [to] });
  return track !== undefined;
}

/** In the node's own pixels. */
function wayAlong({ node, axis }: Track, from: Moment, to: Moment): number {
  return node.fromStage(to.stageX, to.stageY)[axis] - node.fromStage(from.stageX, from.stageY)[axis];
}

/** Pixels a millisecond; a finger that rested before it was lifted leaves none. */
function speedOf(track: Track, way: readonly Moment[]): number {
  const start = way.find(({ time }) => time >= frames.time - RECENT);
  const end = way.at(-1);
  return start && end && frames.time > start.time ? wayAlong(track, start, end) / (frames.time - start.time) : 0;
}
