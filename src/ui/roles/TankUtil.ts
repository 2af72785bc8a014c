import { type Sprite, timers } from '../../engine';

/** Where a view that shakes belongs, and how many shakes it is in. */
interface Rest {
  readonly x: number;
  readonly y: number;
  shakes: number;
}

const resting = new WeakMap<Sprite, Rest>();

function restOf(view: Sprite): Rest {
  const rest = resting.get(view) ?? { x: view.x, y: view.y, shakes: 0 };
  resting.set(view, rest);
  return rest;
}

export class TankUtil {
  /** Throws a view to and fro, two steps each way, weaker with each round; then it stands where it stood before. */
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
    const rest = restOf(view);
    const steps = 4 * times + 2;
    let step = 0;
    rest.shakes++;
    const shake = () => {
      const strength = isReduce ? Math.max(0, 1 - Math.floor(step / 4) / times) : 1;
      const side = step % 4 < 2 ? -strength : strength;
      view.x = rest.x + side * offsetX;
      view.y = rest.y + side * offsetY;
      step++;
      if (step < steps) return;
      timers.stop(view, shake);
      if (--rest.shakes === 0) resting.delete(view);
      callBack?.call(caller);
    };
    timers.every(speed, view, shake);
  }
}
