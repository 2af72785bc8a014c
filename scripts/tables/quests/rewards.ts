/*
 * Builds the reward chains for time online and for power. In both, rows are numbered from 1 and
 * linked through `nextId`.
 */
import type { OnlineRewardConfig, PowerRewardConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';

/** Seconds online required for each reward, and the id of its box. */
const ONLINE = [
  [300, 36],
  [600, 38],
  [900, 39],
  [1800, 40],
  [3600, 41],
  [7200, 42],
  [14400, 43],
  [28800, 37],
  [43200, 44],
  [43200, 45],
] as const;

/**
 * The sid of the following row is index + 2, because sids start at 1. The last row gets 0.
 */
const next = (index: number, list: readonly unknown[]): number => (index + 1 < list.length ? index + 2 : 0);

export const onlineReward = table<OnlineRewardConfig>(
  'online_reward',
  ONLINE.map(([time, rewardId], index) => ({ sid: index + 1, nextId: next(index, ONLINE), time, rewardId })),
);

const POWERS = [30000, 40000, 60000, 80000, 100000, 120000, 140000, 160000, 180000, 200000, 220000];

/**
 * The ids run from 46 to 56, directly after the 36 to 45 used in ONLINE, so a longer ONLINE list
 * must not continue into them.
 */
export const powerReward = table<PowerRewardConfig>(
  'power_reward',
  POWERS.map((power, index) => ({ sid: index + 1, nextId: next(index, POWERS), power, rewardId: 46 + index })),
);
