import type { Dictionary } from '../engine/platform/dictionary';
import { timers } from '../engine/time';
import { tableLines } from './reader';

const LINES_PER_FRAME = 100;
/** The end of the declaration line, the root element and the type line. */
const HEADER_LINES = 3;

/** Reads the block words over many frames during login, because there are about ten thousand. */
export class BlockWordReader {
  private blockWordDatas: string[] = [];
  private blockWordInd = HEADER_LINES;

  constructor(private readonly blockwordDic: Dictionary<string>) {}

  blockWordToObject(str: string): void {
    this.blockWordDatas = tableLines(str);
    this.blockWordTime();
    if (this.blockWordDatas.length > 0) timers.everyFrames(1, this, this.blockWordTime);
  }

  /** A word may contain any character except quotes. */
  blockWordTime(): void {
    const end = this.blockWordInd + LINES_PER_FRAME;
    for (const line of this.blockWordDatas.slice(this.blockWordInd, end)) {
      const word = line.includes('name=') && line.split("'")[1];
      if (word) this.blockwordDic.set(word, word);
    }
    this.blockWordInd = end;
    if (end < this.blockWordDatas.length) return;
    this.blockWordDatas = [];
    timers.stop(this, this.blockWordTime);
  }
}
