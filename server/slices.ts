/** After so many milliseconds requests are answered before the work goes on. */
const SLICE = 8;

/** Does a long work step by step, with requests in between. Answers how to break it off. */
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
