interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Start in microseconds. */
  ts: number;
  /** CPU time of the thread in microseconds. */
  tdur?: number;
  args: { name?: string };
}

/** Categories to record. */
export const traced = { categories: ['toplevel', 'blink.user_timing'] };

const eventsOf = (trace: Buffer): TraceEvent[] => JSON.parse(trace.toString()).traceEvents;

/** All tasks on the page's main thread. */
function worksOf(events: readonly TraceEvent[]): TraceEvent[] {
  const pages = events.filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  const isPage = ({ pid, tid }: TraceEvent) => pages.some((page) => page.pid === pid && page.tid === tid);
  return events.filter((event) => event.name === 'ThreadControllerImpl::RunTask' && isPage(event));
}

/** Longest task of the page in milliseconds. */
export const longestWork = (trace: Buffer): number =>
  Math.max(...worksOf(eventsOf(trace)).map(({ tdur = 0 }) => tdur)) / 1000;

/** The page's CPU time between each mark `from` and the next `to`, in milliseconds. */
export function worksBetween(trace: Buffer, from: string, to: string): number[] {
  const events = eventsOf(trace);
  const works = worksOf(events);
  const times = (mark: string) => events.flatMap(({ name, ts }) => (name === mark ? ts : [])).sort((a, b) => a - b);
  const ends = times(to);
  return times(from).map((start, i) => {
    const end = ends[i] ?? 0;
    // Tasks that contain a mark count in full.
    const between = works.filter(({ ts, tdur = 0 }) => ts + tdur > start && ts < end);
    return between.reduce((sum, { tdur = 0 }) => sum + tdur, 0) / 1000;
  });
}
