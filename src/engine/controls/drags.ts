import { scrollBegan } from '../input';
import type { Sprite, StagePointerEvent } from '../sprite';
import { stage } from '../stage';
import { frames } from '../time';
import type { Scroller } from './scroller';

/** Minimum distance along a scrolling axis that starts a drag, in pixels. */
const MIN_DRAG = 10;
/** The release speed is that of the last milliseconds. */
const SPEED_WINDOW = 100;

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
  /** All scrollable axes under the pointer, innermost first. */
  readonly tracks: readonly Track[];
  /** Pointer positions since the press or, once content scrolls, since then. */
  moments: Moment[];
  track?: Track;
}

const scrolling = new Map<Sprite, Scrollers>();
let drag: Drag | undefined;

/** Makes the content of a node on the stage scrollable until `disableDrag` is called. */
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
  drag = { tracks: tracksAbove(press.target), moments: [momentOf(press)] };
  for (const { scroller } of drag.tracks) scroller.hold();
});

stage.on('move', scrolling, (move) => {
  if (!drag) return;
  const [first] = drag.moments;
  const last = drag.moments.at(-1);
  const now = momentOf(move);
  if (!first || !last) return;
  if (drag.track) {
    drag.track.scroller.drag(distanceAlong(drag.track, last, now));
    drag.moments.push(now);
  } else if (choose(drag, first, now)) scrollBegan();
});

stage.on('release', scrolling, () => {
  if (!drag) return;
  for (const { scroller } of drag.tracks) scroller.release(0);
  drag.track?.scroller.release(speedOf(drag.track, drag.moments));
  drag = undefined;
});

const momentOf = ({ stageX, stageY }: StagePointerEvent): Moment => ({ time: frames.time, stageX, stageY });

function tracksAbove(target: Sprite | undefined): Track[] {
  const tracks: Track[] = [];
  for (let node = target; node; node = node.parent)
    for (const [axis, scroller] of scrolling.get(node) ?? []) tracks.push({ node, axis, scroller });
  return tracks;
}

/** Selects the axis with the longest movement. Content that fits into its window doesn't take part. */
function choose(drag: Drag, from: Moment, to: Moment): boolean {
  const length = (track: Track) => Math.abs(distanceAlong(track, from, to));
  const ready = drag.tracks.filter((track) => length(track) >= MIN_DRAG && track.scroller.max > 0);
  const longest = Math.max(...ready.map(length));
  const track = ready.find((one) => length(one) === longest);
  if (track) Object.assign(drag, { track, moments: [to] });
  return track !== undefined;
}

/** In the node's coordinates. */
function distanceAlong({ node, axis }: Track, from: Moment, to: Moment): number {
  return node.fromStage(to.stageX, to.stageY)[axis] - node.fromStage(from.stageX, from.stageY)[axis];
}

/** Pixels per millisecond; 0 if the pointer rested before the release. */
function speedOf(track: Track, moments: readonly Moment[]): number {
  const start = moments.find(({ time }) => time >= frames.time - SPEED_WINDOW);
  const end = moments.at(-1);
  return start && end && frames.time > start.time ? distanceAlong(track, start, end) / (frames.time - start.time) : 0;
}
