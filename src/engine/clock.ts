/** Clock, random numbers and wall-clock timers, replaceable in tests. These timers continue while no frames run. */
export interface Host {
  now(): number;
  random(): number;
  setTimeout(fn: () => void, ms: number): unknown;
  clearTimeout(handle: unknown): void;
  setInterval(fn: () => void, ms: number): unknown;
  clearInterval(handle: unknown): void;
}

const real: Host = {
  now: () => Date.now(),
  random: () => Math.random(),
  setTimeout: (fn, ms) => globalThis.setTimeout(fn, ms),
  clearTimeout: (handle) => globalThis.clearTimeout(handle as number),
  setInterval: (fn, ms) => globalThis.setInterval(fn, ms),
  clearInterval: (handle) => globalThis.clearInterval(handle as number),
};

export const host: Host = { ...real };

/** Replaces parts of the host in tests. Without an argument the real host is restored. */
export function provideHost(parts: Partial<Host> = real): void {
  Object.assign(host, real, parts);
}

/** Wall-clock milliseconds. */
export const now = (): number => host.now();

/** Uniform in [0, 1). */
export const random = (): number => host.random();
