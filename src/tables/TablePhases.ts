import type { Dictionary } from '../engine/platform/dictionary';
import { timers } from '../engine/time';
import { takeTable } from './hooks';
import { readRows } from './reader';

type Parse = () => void;

/** Reads the tables in two phases. Within a phase they are parsed in the order of declaration. */
export abstract class TablePhases {
  private readonly firstParses: Parse[] = [];
  private readonly preloadParses: Parse[] = [];

  /** Phase 1, during login: one table every 10 ms. */
  parseGameConfigs(): void {
    for (const [place, parse] of this.firstParses.entries()) timers.once(place * 10, this, parse);
  }

  /** Phase 2, after each preload: all other tables at once. */
  parsePreLoadConfigs(): void {
    for (const parse of this.preloadParses) parse();
  }

  /** Both phases at once, for programs without frames. */
  parseAll(): void {
    for (const parse of [...this.firstParses, ...this.preloadParses]) parse();
  }

  /** Reads the rows of a table. A row replaces an earlier one with the same key. */
  xmlToObjcet<R extends { sid: number }>(
    str: string,
    DineClass: new () => R,
    keyPro: keyof R,
    dic: Pick<Dictionary<R>, 'set'>,
  ): void {
    for (const row of readRows(str, DineClass)) dic.set(row[keyPro] as number, row);
  }

  protected first(parse: Parse): Parse {
    this.firstParses.push(parse);
    return parse;
  }

  protected preload(parse: Parse): Parse {
    this.preloadParses.push(parse);
    return parse;
  }

  protected read<R extends { sid: number }>(
    file: string,
    Row: new () => R,
    dic: Pick<Dictionary<R>, 'set'>,
    key: keyof R = 'sid',
  ): void {
    this.xmlToObjcet(takeTable(file), Row, key, dic);
  }
}
