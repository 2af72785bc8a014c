import { GameConfig } from '../core';
import { type Area, type Sprite, timers, tween } from '../engine';
import type { FloatLine } from './FloatLine';

const ENTER_MS = 180;
const STAY_MS = 1500;
const LEAVE_MS = 300;
/** Distance that a line rises while it fades in, and again while it fades out. */
const RISE = 70;
const GAP = 6;
/** With more lines, the oldest leaves early. */
const MAX_LINES = 8;
const MIDDLE = GameConfig.STAGE_HEIGHT / 2;
/** Height that a few lines need above the middle. */
const LINES_HEIGHT = 150;
/** Distance between the middle of the lowest line and an area beneath it. */
const CLEARANCE = 38;

/** Column of floating lines in the middle of a layer. New lines push earlier ones up, so they never overlap. */
export class FloatColumn {
  /** Newest last. */
  private readonly lines: FloatLine[] = [];

  /** Final y of the newest line. */
  private baseline = MIDDLE;

  constructor(private readonly layer: Sprite) {}

  add(line: FloatLine): void {
    this.layer.addChild(Object.assign(line, { x: GameConfig.STAGE_WIDTH / 2, y: this.baseline + RISE, alpha: 0 }));
    tween(line, { alpha: 1 }, ENTER_MS);
    this.lines.push(line);
    this.arrange();
    this.restartTimer(line);
    const [oldest] = this.lines;
    if (oldest && this.lines.length > MAX_LINES) this.leave(oldest);
  }

  /** Moves the lines above an area that they would cover. Without an area, the next line starts in the middle again. */
  avoidArea(area?: Area): void {
    const isCovered = area !== undefined && area.y + area.height > MIDDLE - LINES_HEIGHT;
    this.baseline = isCovered ? Math.min(area.y - CLEARANCE, MIDDLE) : MIDDLE;
    const newest = this.lines.at(-1);
    if (!newest || newest.y <= this.baseline) return;
    for (const line of this.lines) this.layer.addChild(line);
    this.arrange();
  }

  private arrange(): void {
    let place = this.baseline;
    for (const line of [...this.lines].reverse()) {
      tween(line, { y: place }, ENTER_MS, { ease: 'expoOut' });
      place -= line.height + GAP;
    }
  }

  /** If the text is still visible, pulses it and restarts its timer. Returns whether it was. */
  extend(text: string): boolean {
    const line = this.lines.find((other) => other.text === text);
    if (!line) return false;
    Object.assign(line, { scaleX: 1.1, scaleY: 1.1 });
    tween(line, { scaleX: 1, scaleY: 1 }, ENTER_MS, { ease: 'backOut' });
    this.restartTimer(line);
    return true;
  }

  private restartTimer(line: FloatLine): void {
    timers.once(ENTER_MS + STAY_MS, line, this.leave, [line]);
  }

  private readonly leave = (line: FloatLine): void => {
    timers.stopOwner(line);
    this.lines.splice(this.lines.indexOf(line), 1);
    tween(line, { y: line.y - RISE, alpha: 0 }, LEAVE_MS, { done: () => line.destroy() });
  };
}
