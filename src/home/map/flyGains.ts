import { type Point, type Sprite, tween } from '../../engine';

const FLIGHT_MS = 400;
const DELAY_MS = 70;

/** Rewards of a sweep fly one after the other from the gate to their cells in the report. */
export function flyGains(icons: readonly Sprite[], gate: Point): void {
  for (const [i, icon] of icons.entries()) {
    const { x, y, parent } = icon;
    Object.assign(icon, { ...parent?.fromStage(gate.x, gate.y), scaleX: 0.3, scaleY: 0.3 });
    const delay = i * DELAY_MS;
    tween(icon, { x, scaleX: 1, scaleY: 1 }, FLIGHT_MS, { delay });
    tween(icon, { y }, FLIGHT_MS, { delay, ease: 'expoOut' });
  }
}
