export interface UncaughtError {
  message: string;
  source: string;
  line: number;
}

let hook: ((error: UncaughtError) => void) | undefined;

/** Sets the handler for uncaught errors. It replaces the previous one; undefined restores plain logging. */
export function onUncaughtError(handler: ((error: UncaughtError) => void) | undefined): void {
  hook = handler;
}

/** Reports an error of a callback without stopping the caller. */
export function reportError(error: unknown): void {
  console.error(error);
  callHook(error);
}

/** Calls a function and reports its errors instead of throwing them. */
export function guarded<A extends unknown[]>(fn: (...args: A) => unknown, self: unknown, ...args: A): void {
  try {
    fn.apply(self, args);
  } catch (error) {
    reportError(error);
  }
}

function callHook(error: unknown, location = locationOf(error)): void {
  hook?.({ message: error instanceof Error ? error.message : String(error), ...location });
}

/** File and line from the first stack frame that has them. */
function locationOf(error: unknown): { source: string; line: number } {
  const [, source = '', line = 0] =
    /((?:\w+:)?\/[^\s()]*):(\d+):\d+/.exec((error as Error | undefined)?.stack ?? '') ?? [];
  return { source, line: Number(line) };
}

if (globalThis.document) {
  window.addEventListener('error', ({ error, message, filename, lineno }) =>
    callHook(error ?? message, { source: filename, line: lineno }),
  );
  window.addEventListener('unhandledrejection', ({ reason }) => callHook(reason));
}
