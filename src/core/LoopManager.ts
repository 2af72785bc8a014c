import { host } from '../engine/clock';
import { guarded } from '../engine/errors';

/** All instances with the same `loopKey` share one timer. */
export interface LoopCaller {
  readonly loopKey: string;
}

/** Wall-clock timers: at most one per caller class, plus any number of independent one-shot timers. */
export class LoopManager {
  static readonly ins = new LoopManager();

  /** Functions that stop the running timers, by key. */
  private readonly loopIntervalDic = new Map<string, () => void>();
  private onceKeyInd = 0;

  /**
   * A repeating timer starts only if the class has none. A one-shot timer replaces the current one; with `isRecover`
   * false it is independent and can't be stopped.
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

  /** For tests that check for leaks. */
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
