import { GameConfig } from '../core';
import { timers, tween } from '../engine';
import type { FloatLine } from './FloatLine';
import { LayerManager } from './LayerManager';

const COMES = 180;
const RESTS = 1500;
const GOES = 300;
/** How far a line rises on its way in, and once more on its way out. */
const RISE = 70;
const GAP = 6;
/** The oldest goes early when there are more. */
const MOST = 8;

/** The lines that float in the middle of the stage. Each lifts those before it, so that all of them can be read. */
export class FloatColumn {
  /** The newest last. */
  private readonly lines: FloatLine[] = [];

  add(line: FloatLine): void {
    const [x, y] = [GameConfig.STAGE_WIDTH / 2, GameConfig.STAGE_HEIGHT / 2];
    LayerManager.ins.tipLayer.addChild(Object.assign(line, { x, y: y + RISE, alpha: 0 }));
    tween(line, { alpha: 1 }, COMES);
    this.lines.push(line);
    let place = y;
    for (const other of this.lines.toReversed()) {
      tween(other, { y: place }, COMES, { ease: 'expoOut' });
      place -= other.height + GAP;
    }
    this.stay(line);
    const [oldest] = this.lines;
    if (oldest && this.lines.length > MOST) this.leave(oldest);
  }

  /** A text that still stands stays on, with a nod. Answers whether there was one. */
  renew(text: string): boolean {
    const line = this.lines.find((other) => other.text === text);
    if (!line) return false;
    Object.assign(line, { scaleX: 1.1, scaleY: 1.1 });
    tween(line, { scaleX: 1, scaleY: 1 }, COMES, { ease: 'backOut' });
    this.stay(line);
    return true;
  }

  private stay(line: FloatLine): void {
    timers.once(COMES + RESTS, line, this.leave, [line]);
  }

  private readonly leave = (line: FloatLine): void => {
    timers.stopOwner(line);
    this.lines.splice(this.lines.indexOf(line), 1);
    tween(line, { y: line.y - RISE, alpha: 0 }, GOES, { done: () => line.destroy() });
  };
}
