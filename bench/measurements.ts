/**
 * Describes the benchmarks as data and provides the timing that several of them share. An entry
 * names a module of this folder and the function in it to run, which delivers a Times; `ours`
 * divided by `plain` is then held against the entry's `bound`. Because only the ratio counts,
 * `plain` can be a time for comparison work, a fixed limit or a count.
 */
export interface Measurement {
  group: string;
  name: string;
  /** Maximum ratio of `ours` to `plain`. */
  bound: number;
  /** Runs `run` of `module` in a page or in Node. */
  at: 'page' | 'node';
  /**
   * File name in this folder without its extension, while `run` is the name of an exported
   * function: 'kills' and 'wrongSums' stand for wrongSums in bench/kills.ts. Both are plain
   * strings, so renaming a function means changing its entry too.
   */
  module: string;
  run: string;
}

/** Milliseconds for the same work, or counts. */
export interface Times {
  /**
   * Both must have the same unit, as they are divided. A longest wait of 40 ms against a limit of
   * 50 gives 0.8, which is within a bound of 1.
   */
  ours: number;
  plain: number;
}

/**
 * Alternates both and takes the fastest round of each, since other load on the machine only adds time. `rest` follows
 * each round and isn't measured.
 */
export function fastest(ours: () => void, plain: () => void, rounds: number, rest = () => {}): Times {
  // The clock is read before `rest` runs, so work left over from one side is finished outside the
  // times and doesn't burden the other side.
  const timeOf = (work: () => void) => {
    const start = performance.now();
    work();
    const time = performance.now() - start;
    rest();
    return time;
  };
  // Properties are evaluated in order, so a round is ours, rest, plain, rest.
  const times = Array.from({ length: rounds }, () => ({ ours: timeOf(ours), plain: timeOf(plain) }));
  // The two minimums may come from different rounds: 5, 4 and 6 ms against 3, 2 and 4 ms give 4
  // and 2. `rounds` must be at least 1, since the minimum of nothing is Infinity.
  return { ours: Math.min(...times.map((one) => one.ours)), plain: Math.min(...times.map((one) => one.plain)) };
}

export const measurements: readonly Measurement[] = [
  {
    group: 'tables',
    name: 'reading all tables at the end of the preload against JSON.parse of the same rows',
    bound: 2,
    at: 'node',
    module: 'tables',
    run: 'readingAllTables',
  },
  {
    group: 'net',
    name: 'cutting and decoding 10,000 mixed answers',
    bound: 1.5,
    at: 'node',
    module: 'net',
    run: 'decodeAnswers',
  },
  {
    group: 'server',
    name: 'the longest wait for an answer among 1,000 players, against 50 ms',
    bound: 1,
    at: 'node',
    module: 'server',
    run: 'longestWait',
  },
  {
    group: 'kills',
    name: 'wrong sums after 200 hard kills of the server (a count)',
    bound: 0,
    at: 'node',
    module: 'kills',
    run: 'wrongSums',
  },
  {
    group: 'engine',
    name: '10 frames in which 2,000 pictures move',
    bound: 1.15,
    at: 'page',
    module: 'engine',
    run: 'movingPictures',
  },
  {
    group: 'engine',
    name: 'building a layout of 250 controls, ten times',
    bound: 2,
    at: 'page',
    module: 'engine',
    run: 'layouts',
  },
  {
    group: 'engine',
    // The renderer may keep the last views. Leaking one object per view would give a ratio near 10.
    name: 'what is left after opening a large view 200 times against 10 times (a count)',
    bound: 1.25,
    at: 'page',
    module: 'engine',
    run: 'leftovers',
  },
  {
    group: 'engine',
    name: '30 skeletons of 12 parts against sprites moved by hand',
    bound: 1.3,
    at: 'page',
    module: 'skeletons',
    run: 'skeletons',
  },
  {
    group: 'engine',
    name: 'scrolling a list of 10,000 entries against one of 50',
    bound: 1.15,
    at: 'page',
    module: 'lists',
    run: 'scrolling',
  },
  {
    group: 'chat',
    name: 'scrolling a chat of 5,000 lines against one of 50',
    bound: 1.2,
    at: 'page',
    module: 'chat',
    run: 'scrollingChat',
  },
  {
    group: 'battle',
    name: 'a frame of a fight of twelve figures against a bare scene of the same pictures',
    bound: 1.3,
    at: 'page',
    module: 'fight',
    run: 'twelveFigures',
  },
  {
    group: 'main',
    name: 'a frame of the home village while it is dragged against a bare scene of the same pictures',
    bound: 1.3,
    at: 'page',
    module: 'village',
    run: 'homeVillage',
  },
  {
    group: 'dragons',
    name: 'opening the dragon screen and scrolling its list, 200 dragons against five',
    bound: 2,
    at: 'page',
    module: 'dragons',
    run: 'manyDragons',
  },
  {
    group: 'items',
    name: 'opening the bag and scrolling it, 500 pieces against 150',
    bound: 1.15,
    at: 'page',
    module: 'bag',
    run: 'manyPieces',
  },
  {
    group: 'shop',
    name: 'a frame of a hunt for ten dragons against a bare scene of the same pictures',
    bound: 1.3,
    at: 'page',
    module: 'hunt',
    run: 'tenCages',
  },
];
