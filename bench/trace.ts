interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds. */
  ts: number;
  /** Microseconds of the thread's own work, without the time in which other programs had the processor. */
  tdur?: number;
  args: { name?: string };
}

/** What the trace must be told to note. */
export const traced = { categories: ['toplevel', 'blink.user_timing'] };

const eventsOf = (trace: Buffer): TraceEvent[] => JSON.parse(trace.toString()).traceEvents;

/** All that the page does on its main thread, piece by piece. */
function worksOf(events: readonly TraceEvent[]): TraceEvent[] {
  const pages = events.filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  const isPage = ({ pid, tid }: TraceEvent) => pages.some((page) => page.pid === pid && page.tid === tid);
  return events.filter((event) => event.name === 'ThreadControllerImpl::RunTask' && isPage(event));
}

/** The page's longest piece of work in one go: milliseconds. */
export const longestWork = (trace: Buffer): number =>
  Math.max(...worksOf(eventsOf(trace)).map(({ tdur = 0 }) => tdur)) / 1000;

/** The page's work between each mark `from` and the `to` that follows: milliseconds. */
export function worksBetween(trace: Buffer, from: string, to: string): number[] {
  const events = eventsOf(trace);
  const works = worksOf(events);
  const times = (mark: string) => events.flatMap(({ name, ts }) => (name === mark ? ts : [])).sort((a, b) => a - b);
  const ends = times(to);
  return times(from).map((start, i) => {
    const end = ends[i] ?? 0;
    // A piece that a mark lies in counts as a whole.
    const between = works.filter(({ ts, tdur = 0 }) => ts + tdur > start && ts < end);
    return between.reduce((sum, { tdur = 0 }) => sum + tdur, 0) / 1000;
  });
}
