import { timers } from '../../engine';
import type { Float } from './attributeChanges';

/** Time between two texts, so that each can be read. */
const PACE = 500;

/** Shows changes one after the other, the first at once. */
export class FloatQueue {
  private readonly waiting: Float[] = [];
  private isPausing = false;

  constructor(private readonly show: (float: Float) => unknown) {}

  add(...floats: Float[]): void {
    this.waiting.push(...floats);
    if (!this.isPausing) this.next();
  }

  /** Whether the same text is already in the queue. */
  has(text: string): boolean {
    return this.waiting.some((float) => float.text === text);
  }

  clear(): void {
    this.waiting.length = 0;
  }

  dispose(): void {
    timers.stopOwner(this);
  }

  private next(): void {
    const float = this.waiting.shift();
    this.isPausing = float !== undefined;
    if (!float) return;
    this.show(float);
    timers.once(PACE, this, this.next);
  }
}
