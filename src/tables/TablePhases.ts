import type { Dictionary } from '../engine/platform/dictionary';
import { timers } from '../engine/time';
import { takeTable } from './hooks';
import { readRows } from './reader';

type Parse = () => void;

/** Reads the tables in two phases, each table by a parse of its own, in the order in which they are declared. */
export abstract class TablePhases {
  private readonly firstParses: Parse[] = [];
  private readonly preloadParses: Parse[] = [];

  /** Phase 1, while the player logs in: one table after the other, 10 ms apart. */
  parseGameConfigs(): void {
    for (const [place, parse] of this.firstParses.entries()) timers.once(place * 10, this, parse);
  }

  /** Phase 2, at the end of each preload: all other tables at once. */
  parsePreLoadConfigs(): void {
    for (const parse of this.preloadParses) parse();
  }

  /** Both phases in one go, for programs that show no frames. */
  parseAll(): void {
    for (const parse of [...this.firstParses, ...this.preloadParses]) parse();
  }

  /** Reads the rows of a table; a row whose key is there already takes the older one's place. */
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
