export interface UncaughtError {
  message: string;
  source: string;
  line: number;
}

let hook: ((error: UncaughtError) => void) | undefined;

/** One slot for errors that no handler caught; a new handler replaces the old, none restores plain logging. */
export function onUncaughtError(handler: ((error: UncaughtError) => void) | undefined): void {
  hook = handler;
}

/** Reports a failure of one callback; the callbacks after it still run. */
export function reportError(error: unknown, source = '', line = 0): void {
  console.error(error);
  hook?.({ message: error instanceof Error ? error.message : String(error), source, line });
}

/** Runs a callback and keeps its failure to itself. */
export function guarded<A extends unknown[]>(fn: (...args: A) => unknown, self: unknown, ...args: A): void {
  try {
    fn.apply(self, args);
  } catch (error) {
    reportError(error);
  }
}
