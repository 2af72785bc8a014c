import { outline } from '../../kit/fills.ts';
import { path } from '../../kit/svg.ts';
import { chance, range } from '../../scenery/shapes.ts';
import type { Play } from '../effect.ts';

const [WIDTH, HEIGHT] = [750, 1334];

/** Slanting rain over the whole stage. Each drop falls its whole way once in a play, so the play can repeat. */
export const rain: Play = (t) => {
  const random = chance(7);
  const streaks = (count: number, length: number, width: number, opacity: number) => {
    const drop = () => {
      const [x, y] = [random() * (WIDTH + 200), (random() + t) % 1];
      const top = y * (HEIGHT + length) - length;
      return `M${(x - top * 0.16 - WIDTH / 2).toFixed(0)} ${(top - HEIGHT / 2).toFixed(0)}l${(-length * 0.16).toFixed(0)} ${length}`;
    };
    return path(range(count, drop).join(''), outline('#e6f8ff', width, { opacity }));
  };
  return [streaks(34, 90, 3, 0.5), streaks(22, 150, 5, 0.65)];
};
