/*
 * Checks the buttons for each place the card opens from, combined with friend, blocked and
 * stranger; self is checked from the chat only.
 */
import { expect, test } from 'vitest';
import { LookPlayerType } from '../../core/enums';
import { playerActions } from './playerActions';

const { CHAT, FRIEND, ARENA } = LookPlayerType;

test.each([
  [CHAT, 'friend', 'btnDel btnBlackMenu btnPK'],
  [CHAT, 'blocked', 'btnBlackMenu btnAddFriend btnPK'],
  [CHAT, 'stranger', 'btnBlackMenu btnAddFriend btnPK'],
  [FRIEND, 'friend', 'btnDel btnBlackMenu btnChallenge'],
  [FRIEND, 'blocked', 'btnBlackMenu btnAddFriend'],
  [FRIEND, 'stranger', 'btnBlackMenu btnAddFriend'],
  [ARENA, 'friend', 'btnDel btnBlackMenu btnChallenge'],
  [ARENA, 'blocked', 'btnBlackMenu btnAddFriend'],
  [ARENA, 'stranger', 'btnBlackMenu btnAddFriend btnChallenge'],
  [CHAT, 'self', ''],
] as const)('from %i a %s gets the buttons %s', (from, relation, buttons) => {
  // Joining the names makes the order count as well, and the order decides which button gets the
  // main place.
  expect(playerActions(from, relation).join(' ')).toBe(buttons);
});
