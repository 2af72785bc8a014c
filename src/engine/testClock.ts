import { host, provideHost } from './clock';
import { frames } from './time';

interface Timer {
  due: number;
  readonly fn: () => void;
  /** Undefined for one-shot timers. */
  readonly interval: number | undefined;
}

/** A manual clock for frames and the host's timers. */
export class TestClock {
  private readonly timers = new Set<Timer>();

  constructor(private time = 1_700_000_000_000) {
    frames.manual();
    const start = (fn: () => void, ms: number, interval?: number): Timer => {
      const timer = { due: this.time + ms, fn, interval };
      this.timers.add(timer);
      return timer;
    };
    const { clearTimeout } = host;
    // Timers that were started before belong to the previous host.
    const stop = (timer: unknown) => this.timers.delete(timer as Timer) || clearTimeout(timer);
    provideHost({
      now: () => this.time,
      setTimeout: (fn, ms) => start(fn, ms),
      setInterval: (fn, ms) => start(fn, ms, Math.max(1, ms)),
      clearTimeout: stop,
      clearInterval: stop,
    });
  }

  /** Runs all host timers that are due, then one frame. */
  step(ms: number): void {
    const end = this.time + ms;
    for (let next = this.next(end); next; next = this.next(end)) {
      this.time = next.due;
      if (next.interval === undefined) this.timers.delete(next);
      else next.due += next.interval;
      next.fn();
    }
    this.time = end;
    frames.step(ms);
  }

  private next(end: number): Timer | undefined {
    const due = [...this.timers].filter((timer) => timer.due <= end);
    return due.sort((a, b) => a.due - b.due)[0];
  }
}
