import type { Dictionary } from '../engine/platform/dictionary';
import { timers } from '../engine/time';
import { tableLines } from './reader';

const LINES_PER_FRAME = 100;
/** The rest of the declaration's line, the root and the type line. */
const HEAD_LINES = 3;

/** Reads the block words little by little while the player logs in: there are some ten thousand. */
export class BlockWordReader {
  private blockWordDatas: string[] = [];
  private blockWordInd = HEAD_LINES;

  constructor(private readonly blockwordDic: Dictionary<string>) {}

  blockWordToObject(str: string): void {
    this.blockWordDatas = tableLines(str);
    this.blockWordTime();
    if (this.blockWordDatas.length > 0) timers.everyFrames(1, this, this.blockWordTime);
  }

  /** Words may hold any character but the quotes around them. */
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
