import type { SignInConfig } from '../../../src/tables/rows';
import { type Amount, items, table } from '../format.ts';

/** Days per month in a leap year. */
const MONTHS = [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];
const JULY = 7;

/** Rewards repeat every five days: gold, gems, ribs, stones or a blueprint, and a gold purse. */
const GEMS = [100, 120, 140, 160, 180, 200];
const FOURTH: readonly Amount[] = [
  [401031001, 100],
  [401081013, 1],
  [401081014, 1],
  [401031001, 150],
  [401081015, 1],
  [401081016, 1],
];

function rewardOf(day: number): Amount {
  const cycle = Math.floor((day - 1) / 5);
  switch ((day - 1) % 5) {
    case 0:
      return [102, 50000 * (cycle + 1)];
    case 1:
      return [999, GEMS[cycle] ?? 200];
    case 2:
      return [401011003, 10 + 5 * cycle];
    case 3:
      return FOURTH[cycle] ?? [401031001, 200];
    default:
      return [409999003, day >= 25 ? 10 : 5];
  }
}

/** Additional rewards by number of days signed in this month. */
const CHESTS: Partial<Record<number, readonly Amount[]>> = {
  5: [
    [999, 100],
    [401021001, 15],
    [401021002, 5],
  ],
  10: [
    [102, 100000],
    [401021003, 15],
    [401021004, 5],
  ],
  15: [
    [999, 150],
    [401021005, 15],
    [401021006, 5],
    [409991003, 1],
  ],
  20: [
    [102, 200000],
    [401021007, 15],
    [401021008, 5],
    [409991003, 1],
  ],
  25: [
    [102, 300000],
    [999, 200],
    [409991201, 1],
    [409991003, 1],
  ],
};

/** Days with a doubled reward. Their positions are the required VIP levels, starting at 1. */
const VIP_DAYS = [2, 5, 7, 10, 12, 15, 17, 20, 22, 25, 27, 30];

/** In July the daily rewards are shifted by one day, starting with that of a 31st. The additional rewards are not. */
const patternDay = (month: number, day: number): number => (month === JULY ? ((day + 29) % 31) + 1 : day);

const days = MONTHS.flatMap((length, index) =>
  Array.from({ length }, (_, day) => ({ month: index + 1, day: day + 1, pattern: patternDay(index + 1, day + 1) })),
);

export const signup = table<SignInConfig>(
  'signup',
  days.map(({ month, day, pattern }, index) => ({
    sid: index + 1,
    month,
    day,
    normalReward: items(rewardOf(pattern)),
    specialReward: items(...(CHESTS[day] ?? [])),
    vipRequest: VIP_DAYS.indexOf(day) + 1,
  })),
);
