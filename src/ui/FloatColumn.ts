import { GameConfig } from '../core';
import { type Area, type Sprite, timers, tween } from '../engine';
import type { FloatLine } from './FloatLine';

const COMES = 180;
const RESTS = 1500;
const GOES = 300;
/** How far a line rises on its way in, and once more on its way out. */
const RISE = 70;
const GAP = 6;
/** The oldest goes early when there are more. */
const MOST = 8;
const MIDDLE = GameConfig.STAGE_HEIGHT / 2;
/** What a few lines need above the middle. */
const ROOM = 150;
/** From the middle of a line to what stands beneath it. */
const CLEARANCE = 38;

/** The lines that float in the middle of a layer. Each lifts those before it, so that all of them can be read. */
export class FloatColumn {
  /** The newest last. */
  private readonly lines: FloatLine[] = [];

  /** Where the newest comes to rest. */
  private foot = MIDDLE;

  constructor(private readonly layer: Sprite) {}

  add(line: FloatLine): void {
    this.layer.addChild(Object.assign(line, { x: GameConfig.STAGE_WIDTH / 2, y: this.foot + RISE, alpha: 0 }));
    tween(line, { alpha: 1 }, COMES);
    this.lines.push(line);
    this.arrange();
    this.stay(line);
    const [oldest] = this.lines;
    if (oldest && this.lines.length > MOST) this.leave(oldest);
  }

  /** Rises over what stands in the way. Once nothing does, the next line comes in the middle again. */
  keepOff(area?: Area): void {
    const isInTheWay = area !== undefined && area.y + area.height > MIDDLE - ROOM;
    this.foot = isInTheWay ? Math.min(area.y - CLEARANCE, MIDDLE) : MIDDLE;
    const newest = this.lines.at(-1);
    if (!newest || newest.y <= this.foot) return;
    for (const line of this.lines) this.layer.addChild(line);
    this.arrange();
  }

  private arrange(): void {
    let place = this.foot;
    for (const line of this.lines.toReversed()) {
      tween(line, { y: place }, COMES, { ease: 'expoOut' });
      place -= line.height + GAP;
    }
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
