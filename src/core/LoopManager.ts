import { host } from '../engine/clock';
import { guarded } from '../engine/errors';

/** Whoever uses the loop service names its class: all instances of a class share one loop. */
export interface LoopCaller {
  readonly loopKey: string;
}

/** Timers on the host's wall clock, at most one for each class of callers, beside any number of separate one-shots. */
export class LoopManager {
  static readonly ins = new LoopManager();

  /** How to stop each running timer. */
  private readonly loopIntervalDic = new Map<string, () => void>();
  private onceKeyInd = 0;

  /**
   * A repeating loop starts only while the class has no timer. A one-shot replaces what the class has running, unless
   * `isRecover` is false: then it runs beside the others, and nothing stops it.
   */
  addLoop<P, C extends LoopCaller>(
    delay: number,
    caller: C,
    callBack: (this: C, params: P) => unknown,
    params?: P,
    isOnce = false,
    isRecover = true,
  ): void {
    const call = () => {
      if (params === undefined || params === null) guarded(callBack as (this: C) => unknown, caller);
      else guarded(callBack as (...args: unknown[]) => unknown, caller, params);
    };
    if (!isOnce) this.repeat(caller.loopKey, delay, call);
    else if (isRecover) this.once(caller.loopKey, delay, call);
    else this.once(`${caller.loopKey}#${++this.onceKeyInd}`, delay, call);
  }

  removeLoop(caller: LoopCaller): void {
    this.stop(caller.loopKey);
  }

  /** How many timers run; for tests that look for left-overs. */
  get count(): number {
    return this.loopIntervalDic.size;
  }

  private repeat(key: string, delay: number, call: () => void): void {
    if (this.loopIntervalDic.has(key)) return;
    const handle = host.setInterval(call, delay);
    this.loopIntervalDic.set(key, () => host.clearInterval(handle));
  }

  private once(key: string, delay: number, call: () => void): void {
    this.stop(key);
    const handle = host.setTimeout(() => {
      call();
      if (this.loopIntervalDic.get(key) === stop) this.loopIntervalDic.delete(key);
    }, delay);
    const stop = () => host.clearTimeout(handle);
    this.loopIntervalDic.set(key, stop);
  }

  private stop(key: string): void {
    this.loopIntervalDic.get(key)?.();
    this.loopIntervalDic.delete(key);
  }
}
