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
export function reportError(error: unknown): void {
  console.error(error);
  tell(error);
}

/** Runs a callback and keeps its failure to itself. */
export function guarded<A extends unknown[]>(fn: (...args: A) => unknown, self: unknown, ...args: A): void {
  try {
    fn.apply(self, args);
  } catch (error) {
    reportError(error);
  }
}

function tell(error: unknown, place = placeOf(error)): void {
  hook?.({ message: error instanceof Error ? error.message : String(error), ...place });
}

/** File and line where an error was made, from the first line of its stack that names them. */
function placeOf(error: unknown): { source: string; line: number } {
  const [, source = '', line = 0] =
    /((?:\w+:)?\/[^\s()]*):(\d+):\d+/.exec((error as Error | undefined)?.stack ?? '') ?? [];
  return { source, line: Number(line) };
}

if (globalThis.document) {
  window.addEventListener('error', ({ error, message, filename, lineno }) =>
    tell(error ?? message, { source: filename, line: lineno }),
  );
  window.addEventListener('unhandledrejection', ({ reason }) => tell(reason));
}
