/*
 * Checks both orders on one list, whose players are told apart by `near`.
 */
import { expect, test } from 'vitest';
import { byPresence, friendOrder } from './presence';

const players = [
  { time: 900, near: 99 },
  { time: 0, near: 10 },
  { time: 500, near: 1 },
  { time: 0, near: 30 },
  { time: 0, near: 20 },
];

test('online players come first: friends by closeness, others as the server lists them; then offline ones, the longest absent first', () => {
  // Time 500 is earlier than 900, so 1 precedes 99: closeness doesn't count offline.
  expect(friendOrder(players).map(({ near }) => near)).toEqual([30, 20, 10, 1, 99]);
  expect(byPresence(players).map(({ near }) => near)).toEqual([10, 30, 20, 1, 99]);
});
