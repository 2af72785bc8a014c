import { type Point, type Sprite, tween } from '../../engine';

const FLIGHT = 400;
const DELAY = 70;

/** What a sweep has won flies out of its gate, one after the other, to its place in the report. */
export function flyGains(icons: readonly Sprite[], gate: Point): void {
  for (const [i, icon] of icons.entries()) {
    const { x, y, parent } = icon;
    Object.assign(icon, { ...parent?.fromStage(gate.x, gate.y), scaleX: 0.3, scaleY: 0.3 });
    const delay = i * DELAY;
    tween(icon, { x, scaleX: 1, scaleY: 1 }, FLIGHT, { delay });
    tween(icon, { y }, FLIGHT, { delay, ease: 'expoOut' });
  }
}
