import { type Sprite, timers } from '../../engine';

/** Original position of a shaking view, and the number of running shakes. */
interface ShakeState {
  readonly x: number;
  readonly y: number;
  shakes: number;
}

const shaking = new WeakMap<Sprite, ShakeState>();

function shakeStateOf(view: Sprite): ShakeState {
  const state = shaking.get(view) ?? { x: view.x, y: view.y, shakes: 0 };
  shaking.set(view, state);
  return state;
}

export class TankUtil {
  /** Shakes a view to both sides, two steps each, with decreasing strength, and restores its position. */
  static stageShake(
    view: Sprite,
    times = 2,
    offsetX = 12,
    offsetY = 0,
    speed = 32,
    isReduce = true,
    caller?: object,
    callBack?: () => unknown,
  ): void {
    const state = shakeStateOf(view);
    const steps = 4 * times + 2;
    let step = 0;
    state.shakes++;
    const shake = () => {
      const strength = isReduce ? Math.max(0, 1 - Math.floor(step / 4) / times) : 1;
      const side = step % 4 < 2 ? -strength : strength;
      view.x = state.x + side * offsetX;
      view.y = state.y + side * offsetY;
      step++;
      if (step < steps) return;
      timers.stop(view, shake);
      if (--state.shakes === 0) shaking.delete(view);
      callBack?.call(caller);
    };
    timers.every(speed, view, shake);
  }
}
