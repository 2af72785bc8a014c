import { guarded } from './errors';
import { isDestroyed, type Owner } from './listeners';
import { finite } from './numbers';

/**
 * The phases of a frame, in this order. In fast-forward, frames that aren't rendered have `skipped` instead of
 * `picture`.
 */
const phases = ['tweens', 'timers', 'players', 'lists', 'picture', 'skipped'] as const;
export type Phase = (typeof phases)[number];
type Step = (ms: number) => unknown;

/** Maximum duration of a frame, e.g. after the page was blocked. */
const MAX_FRAME = 1000;
const FAST_FRAME = 1000 / 60;
/** Time between rendered frames in fast-forward. */
const FAST_RENDER_INTERVAL = 1000;

const steps = new Map<Phase, Set<Step>>(phases.map((phase) => [phase, new Set()]));
let time = 0;
let delta = 0;
let frame = 0;
let isManual = false;
let isRunning = false;
let request = 0;
let lastTick: number | undefined;
let speed = 1;
let lastRender = 0;

function runPhase(phase: Phase, ms: number): void {
  for (const step of [...(steps.get(phase) ?? [])]) guarded(step, undefined, ms);
}

/** Runs all phases except rendering. */
function advance(ms: number): void {
  time += ms;
  delta = ms;
  frame++;
  for (const phase of phases) if (phase !== 'picture' && phase !== 'skipped') runPhase(phase, ms);
}

function run(ms: number): void {
  advance(ms);
  runPhase('picture', ms);
}

/** Splits a frame into shorter ones and renders only some of them. */
function runFast(ms: number, now: number): void {
  const count = Math.ceil(ms / FAST_FRAME);
  for (let i = 0; i < count; i++) {
    advance(ms / count);
    runPhase('skipped', ms / count);
  }
  if (now - lastRender < FAST_RENDER_INTERVAL) return;
  lastRender = now;
  runPhase('picture', ms);
}

function tick(now: number): void {
  request = requestAnimationFrame(tick);
  const ms = Math.min(now - (lastTick ?? now), MAX_FRAME);
  lastTick = now;
  if (speed === 1) run(ms);
  else runFast(ms * speed, now);
}

/** Frames run only while the page is visible. Engine time pauses meanwhile. */
function resume(): void {
  cancelAnimationFrame(request);
  lastTick = undefined;
  if (isRunning && !isManual && !document.hidden) request = requestAnimationFrame(tick);
}

/** The frame clock. Tests call `manual()` and then `step(ms)`. */
export const frames = {
  /** Engine time in milliseconds since the start. */
  get time(): number {
    return time;
  },
  /** Milliseconds since the previous frame. */
  get delta(): number {
    return delta;
  },
  /** Called by the stage when it can render. */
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
  /** Fast-forward for tests that play the whole client: runs `times` as fast and renders few frames. */
  setSpeed(times: number): void {
    speed = times;
  },
  automatic(): void {
    isManual = false;
    if (isRunning) resume();
  },
  /** Runs one frame of that duration. */
  step(ms: number): void {
    run(ms);
  },
  /** Runs a function in this phase of every frame until it is removed. */
  add(phase: Phase, step: Step): void {
    steps.get(phase)?.add(step);
  },
  remove(phase: Phase, step: Step): void {
    steps.get(phase)?.delete(step);
  },
};

type Callback<A extends unknown[]> = (...args: A) => unknown;

interface Options {
  /** Starts a second timer instead of replacing the one with the same owner and function. */
  apart?: boolean;
}

interface Timer {
  readonly unit: 'ms' | 'frames';
  readonly interval: number;
  readonly repeats: boolean;
  readonly fn: Callback<any[]>;
  readonly args: unknown[];
  /** The frame in which the timer was started, and its sequence number. */
  readonly startFrame: number;
  readonly order: number;
  due: number;
  stopped?: boolean;
}

const byOwner = new Map<Owner, Timer[]>();
let started = 0;

const clockOf = ({ unit }: Timer): number => (unit === 'frames' ? frame : time);
const isDue = (timer: Timer): boolean => timer.startFrame < frame && timer.due <= clockOf(timer);

/** Frame timers are due at the current time. */
const dueTime = ({ unit, due }: Timer): number => (unit === 'ms' ? due : time);
const inOrder = (a: Timer, b: Timer): number => dueTime(a) - dueTime(b) || a.order - b.order;

function start(
  timer: Pick<Timer, 'unit' | 'interval' | 'repeats' | 'fn'>,
  owner: Owner,
  args: unknown[] = [],
  options: Options = {},
): void {
  if (isDestroyed(owner)) return;
  if (!options.apart) timers.stop(owner, timer.fn);
  const now = timer.unit === 'frames' ? frame : time;
  const entry = { ...timer, args, startFrame: frame, order: started++, due: now + timer.interval };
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

/** Runs all due timers. Timers started by their callbacks run in a later frame at the earliest. */
function runTimers(): void {
  const due: [Owner, Timer][] = [];
  for (const [owner, list] of byOwner) for (const timer of list) if (isDue(timer)) due.push([owner, timer]);
  due.sort(([, a], [, b]) => inOrder(a, b));
  for (const [owner, timer] of due) {
    if (timer.stopped) continue;
    if (timer.repeats) scheduleNext(timer);
    else stop(owner, (other) => other === timer);
    guarded(timer.fn, owner, ...timer.args);
  }
}

/** The interval counts from the last due time, so timers don't drift. Missed intervals are dropped. */
function scheduleNext(timer: Timer): void {
  const { due, interval } = timer;
  const missed = interval > 0 ? Math.floor((clockOf(timer) - due) / interval) : 0;
  timer.due = due + (missed + 1) * interval;
}

frames.add('timers', runTimers);

const duration = (ms: number): number => Math.max(0, finite(ms));
const count = (n: number): number => Math.max(1, finite(n));

/** Timers on engine time. None runs synchronously, and each runs at most once per frame. */
export const timers = {
  once<A extends unknown[]>(ms: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void {
    start({ unit: 'ms', interval: duration(ms), repeats: false, fn }, owner, args, options);
  },
  every<A extends unknown[]>(ms: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void {
    start({ unit: 'ms', interval: duration(ms), repeats: true, fn }, owner, args, options);
  },
  onceFrames<A extends unknown[]>(n: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void {
    start({ unit: 'frames', interval: count(n), repeats: false, fn }, owner, args, options);
  },
  everyFrames<A extends unknown[]>(n: number, owner: Owner, fn: Callback<A>, args?: A, options?: Options): void {
    start({ unit: 'frames', interval: count(n), repeats: true, fn }, owner, args, options);
  },
  stop(owner: Owner, fn: Callback<any[]>): void {
    stop(owner, (timer) => timer.fn === fn);
  },
  stopOwner(owner: Owner): void {
    stop(owner, () => true);
  },
  /** For tests that check for leaks. */
  get count(): number {
    return [...byOwner.values()].reduce((sum, list) => sum + list.length, 0);
  },
};
