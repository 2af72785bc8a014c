/** The random generator of the server. All rules use it, so that a seed reproduces a run. */
export class Chance {
  constructor(
    /** Returns a number from 0 (inclusive) to 1 (exclusive). */
    readonly next: () => number = Math.random,
    /** Returns another generator that doesn't change the numbers of this one. */
    readonly another: () => Chance = () => new Chance(),
  ) {}

  static seeded(seed: number): Chance {
    let state = seed;
    const next = () => {
      state = (state + 0x6d2b79f5) | 0;
      let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
      mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
      return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
    };
    return new Chance(next, () => Chance.seeded(seed + 1));
  }

  /** `probability` is in ten-thousandths. */
  happens(probability: number): boolean {
    return this.next() * 10_000 < probability;
  }

  /** Called once a second, returns true every `seconds` seconds on average. */
  onceIn(seconds: number): boolean {
    return this.next() * seconds < 1;
  }

  /** Returns an integer from `least` to `most`, both inclusive. */
  between(least: number, most: number): number {
    return least + Math.floor(this.next() * (most - least + 1));
  }

  pick<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(this.next() * list.length)];
  }

  /** Draws an item by weight. */
  weighted<T>(list: readonly T[], weightOf: (item: T) => number): T | undefined {
    let left = this.next() * list.reduce((sum, item) => sum + weightOf(item), 0);
    return list.find((item) => {
      left -= weightOf(item);
      return left < 0;
    });
  }

  /** Draws several items without duplicates, by weight if given. */
  some<T>(list: readonly T[], count: number, weightOf: (item: T) => number = () => 1): T[] {
    const left = [...list];
    return Array.from({ length: Math.min(count, left.length) }, () => {
      const item = this.weighted(left, weightOf);
      return left.splice(left.indexOf(item as T), 1);
    }).flat();
  }

  /** Like `some`, but at least one item is new, if there is one. */
  someNew<T>(list: readonly T[], count: number, isNew: (item: T) => boolean, weightOf?: (item: T) => number): T[] {
    const [first] = this.some(list.filter(isNew), 1, weightOf);
    if (first === undefined) return this.some(list, count, weightOf);
    const others = list.filter((item) => item !== first);
    return [first, ...this.some(others, count - 1, weightOf)];
  }
}
