/*
 * Keeps applications and friendships in the players' states. An application is stored only with
 * its receiver, while a friendship has an entry on both sides, which must be added and removed
 * together. Refusals come before any change, so a refused call leaves both players as they were.
 */
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import type { PlayerState } from '../PlayerState.ts';
import { Reason, refuse } from '../Refusal.ts';

const NEW_APPLICATION = 20001;

/**
 * Returns the stored entry itself, so changing its `near` changes the player's state.
 */
export const friendOf = ({ state }: Player, id: bigint): PlayerState['friends'][number] | undefined =>
  state.friends.find((friend) => friend.id === id);

const isFull = ({ state }: Player): boolean => state.friends.length >= ClientComData.friendLimit;

/** Sends a friend application. */
export function apply(player: Player, other: Player): void {
  const { applicants, blocked } = other.state;
  if (other === player) refuse(Reason.BEFRIEND_SELF);
  if (friendOf(player, other.id)) refuse(Reason.ALREADY_FRIENDS);
  if (isFull(player)) refuse(Reason.FRIENDS_FULL);
  if (player.state.blocked.includes(other.id)) refuse(Reason.IS_BLOCKED);
  if (blocked.includes(player.id)) refuse(Reason.BLOCKED_BY_THEM);
  // Repeating an application does nothing, even if the receiver's list is full by now.
  if (applicants.includes(player.id)) return;
  if (applicants.length >= ClientComData.applyLimit) refuse(Reason.THEIR_APPLICATIONS_FULL);
  applicants.push(player.id);
  other.send(Protocol.RESP_OPREATE_SUCCESS, { code: NEW_APPLICATION });
}

/** Accepts a friend application. */
export function befriend(player: Player, applicant: Player): void {
  if (!player.state.applicants.includes(applicant.id)) refuse(Reason.DID_NOT_APPLY);
  // Either list may have filled up since the application was sent.
  if (isFull(player)) refuse(Reason.FRIENDS_FULL);
  if (isFull(applicant)) refuse(Reason.THEIR_FRIENDS_FULL);
  for (const [one, other] of [
    [player, applicant],
    [applicant, player],
  ] as const) {
    // Clears both directions, in case each had applied to the other.
    one.state.applicants = one.state.applicants.filter((id) => id !== other.id);
    if (!friendOf(one, other.id)) one.state.friends.push({ id: other.id, near: 0 });
  }
}

/** Ends a friendship for both players. */
export function forget(player: Player, friend: Player): void {
  if (!friendOf(player, friend.id)) refuse(Reason.NOT_A_FRIEND);
  // `near` is lost with the entry, so a renewed friendship starts at 0.
  player.state.friends = player.state.friends.filter(({ id }) => id !== friend.id);
  friend.state.friends = friend.state.friends.filter(({ id }) => id !== player.id);
}
