/** Milliseconds until waiting requests are handled. */
const SLICE = 8;

/** Runs a long task step by step, with requests in between. Returns a function that cancels the rest. */
export function inSlices(steps: Iterator<unknown>, done: () => void = () => {}): () => void {
  let next: NodeJS.Immediate | undefined;
  const run = () => {
    const end = performance.now() + SLICE;
    while (performance.now() < end) if (steps.next().done) return done();
    next = setImmediate(run);
  };
  run();
  return () => clearImmediate(next);
}
