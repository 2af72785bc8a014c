import { guarded } from './errors';
import { isOver, type Owner } from './listeners';
import { finite } from './numbers';

/** The steps of a frame, in this order. A hurried game skips most pictures, and takes them as seen. */
const phases = ['tweens', 'timers', 'players', 'end', 'lists', 'picture', 'skipped'] as const;
export type Phase = (typeof phases)[number];
type Step = (ms: number) => unknown;

/** A page that stood still for longer goes on as if this had passed. */
const LONGEST_FRAME = 1000;
const SMOOTH_FRAME = 1000 / 60;
/** Between two pictures of a hurried game. */
const HURRIED_PICTURE = 1000;

const steps = new Map<Phase, Set<Step>>(phases.map((phase) => [phase, new Set()]));
let time = 0;
let passed = 0;
let frame = 0;
let isManual = false;
let isRunning = false;
let request = 0;
let last: number | undefined;
let speed = 1;
let drawn = 0;

function runPhase(phase: Phase, ms: number): void {
  for (const step of [...(steps.get(phase) ?? [])]) guarded(step, undefined, ms);
}

/** All of a frame but its picture. */
function advance(ms: number): void {
  time += ms;
  passed = ms;
  frame++;
  for (const phase of phases) if (phase !== 'picture' && phase !== 'skipped') runPhase(phase, ms);
}

function run(ms: number): void {
  advance(ms);
  runPhase('picture', ms);
}

/** What the browser gives as one frame, played in smaller ones; only now and then one is drawn. */
function runFast(ms: number, now: number): void {
  const count = Math.ceil(ms / SMOOTH_FRAME);
  for (let i = 0; i < count; i++) {
    advance(ms / count);
    runPhase('skipped', ms / count);
  }
  if (now - drawn < HURRIED_PICTURE) return;
  drawn = now;
  runPhase('picture', ms);
}

function tick(now: number): void {
  request = requestAnimationFrame(tick);
  const ms = Math.min(now - (last ?? now), LONGEST_FRAME);
  last = now;
  if (speed === 1) run(ms);
  else runFast(ms * speed, now);
}

/** Frames run while somebody watches; after a pause all goes on from where it stood. */
function resume(): void {
  cancelAnimationFrame(request);
  last = undefined;
  if (isRunning && !isManual && !document.hidden) request = requestAnimationFrame(tick);
}

/** The frame clock. Tests take it over with `manual()` and drive it with `step(ms)`. */
export const frames = {
  /** Engine time in milliseconds since the start. */
  get time(): number {
    return time;
  },
  /** How many of them this frame takes: for what moves in every frame. */
  get passed(): number {
    return passed;
  },
  /** The stage starts the clock when it can draw. */
  start(): void {
    if (!isRunning) document.addEventListener('visibilitychange', resume);
    isRunning = true;
    resume();
  },
  get isManual(): boolean {
    return isManual;
  },
  manual(): void {
    isManual = true;
    if (isRunning) resume();
  },
  /** Lets the game run so many times as fast as the clock, with few pictures: for tests that play the whole client. */
  hurry(times: number): void {
    speed = times;
  },
  automatic(): void {
    isManual = false;
    if (isRunning) resume();
  },
  /** One frame of that length. */
  step(ms: number): void {
    run(ms);
  },
  /** Runs a step in every frame until it is removed: players, lists that wait for drawing, the picture itself. */
  add(phase: Phase, step: Step): void {
    steps.get(phase)?.add(step);
  },
  remove(phase: Phase, step: Step): void {
    steps.get(phase)?.delete(step);
  },
};

type Callback<A extends unknown[]> = (...args: A) => unknown;

interface Options {
  /** Starts a timer beside the one that the same owner and function already run. */
  apart?: boolean;
}

interface Timer {
  /** Engine time, frames, or the end of this frame. */
  readonly unit: 'ms' | 'frames' | 'end';
  readonly interval: number;
  readonly repeats: boolean;
  readonly fn: Callback<any[]>;
  readonly args: unknown[];
  /** The frame and the place in the order in which timers were started. */
  readonly begun: number;
  readonly order: number;
  due: number;
  stopped?: boolean;
}

const byOwner = new Map<Owner, Timer[]>();
let started = 0;

const clockOf = ({ unit }: Timer): number => (unit === 'frames' ? frame : time);
const isDue = (timer: Timer): boolean => timer.begun < frame && timer.due <= clockOf(timer);

/** Frame timers fall due now, those by the clock at their own time. */
const dueTime = ({ unit, due }: Timer): number => (unit === 'ms' ? due : time);
const inOrder = (a: Timer, b: Timer): number => dueTime(a) - dueTime(b) || a.order - b.order;

function start(
  timer: Pick<Timer, 'unit' | 'interval' | 'repeats' | 'fn'>,
  owner: Owner,
  args: unknown[] = [],
  options: Options = {},
): void {
  if (isOver(owner)) return;
  if (!options.apart) timers.stop(owner, timer.fn);
  const now = timer.unit === 'frames' ? frame : time;
  const entry = { ...timer, args, begun: frame, order: started++, due: now + timer.interval };
  const list = byOwner.get(owner);
  if (list) list.push(entry);
  else byOwner.set(owner, [entry]);
}

function stop(owner: Owner, matches: (timer: Timer) => boolean): void {
  const list = byOwner.get(owner);
  if (!list) return;
  for (const timer of list) timer.stopped ||= matches(timer);
  const rest = list.filter((timer) => !timer.stopped);
  if (rest.length) byOwner.set(owner, rest);
  else byOwner.delete(owner);
}

/** Runs what is due now; what these callbacks start waits for a later frame. */
function runTimers(matches: (timer: Timer) => boolean): void {
  const due: [Owner, Timer][] = [];
  for (const [owner, list] of byOwner) for (const timer of list) if (matches(timer)) due.push([owner, timer]);
  due.sort(([, a], [, b]) => inOrder(a, b));
  for (const [owner, timer] of due) {
    if (timer.stopped) continue;
    if (timer.repeats) keepBeat(timer);
    else stop(owner, (other) => other === timer);
    guarded(timer.fn, owner, ...timer.args);
  }
}

/** The next beat counts from the last one; beats that were missed whole are dropped. */
function keepBeat(timer: Timer): void {
  const { due, interval } = timer;
  const missed = interval > 0 ? Math.floor((clockOf(timer) - due) / interval) : 0;
  timer.due = due + (missed + 1) * interval;
}

frames.add('timers', () => runTimers((timer) => timer.unit !== 'end' && isDue(timer)));
frames.add('end', () => runTimers((timer) => timer.unit === 'end'));

const length = (ms: number): number => Math.max(0, finite(ms));
const count = (n: number): number => Math.max(1, finite(n));

/** Timers on engine time: none runs inside the call that starts it, at most once a frame, never catching up. */
export const timers = {
  once<A extends unknown[]>(ms: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void {
    start({ unit: 'ms', interval: length(ms), repeats: false, fn }, owner, args, options);
  },
  every<A extends unknown[]>(ms: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void {
    start({ unit: 'ms', interval: length(ms), repeats: true, fn }, owner, args, options);
  },
  onceFrames<A extends unknown[]>(n: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void {
    start({ unit: 'frames', interval: count(n), repeats: false, fn }, owner, args, options);
  },
  everyFrames<A extends unknown[]>(n: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void {
    start({ unit: 'frames', interval: count(n), repeats: true, fn }, owner, args, options);
  },
  /** Once, at the end of this frame or, between frames, of the next. */
  endOfFrame<A extends unknown[]>(owner: Owner, fn: Callback<A>, args?: A): void {
    start({ unit: 'end', interval: 0, repeats: false, fn }, owner, args);
  },
  stop(owner: Owner, fn: Callback<any[]>): void {
    stop(owner, (timer) => timer.fn === fn);
  },
  stopOwner(owner: Owner): void {
    stop(owner, () => true);
  },
  /** How many timers run; for tests that look for left-overs. */
  get count(): number {
    return [...byOwner.values()].reduce((sum, list) => sum + list.length, 0);
  },
};
