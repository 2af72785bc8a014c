import { LookPlayerType } from '../../core';

/** How the player stands to the one on the card. */
export type Standing = 'self' | 'friend' | 'blocked' | 'stranger';

export type PlayerAct = 'btnDel' | 'btnBlackMenu' | 'btnAddFriend' | 'btnChallenge' | 'btnPK';

/** What can be done with somebody, by where the card was opened from; the main act comes last. */
export function playerActs(from: LookPlayerType, standing: Standing): PlayerAct[] {
  const isFromChat = from === LookPlayerType.CHAT;
  const fight = isFromChat ? 'btnPK' : 'btnChallenge';
  switch (standing) {
    case 'self':
      return [];
    case 'friend':
      return ['btnDel', 'btnBlackMenu', fight];
    case 'blocked':
      return isFromChat ? ['btnBlackMenu', 'btnAddFriend', fight] : ['btnBlackMenu', 'btnAddFriend'];
    case 'stranger':
      // Only friends spar.
      return from === LookPlayerType.FRIEND
        ? ['btnBlackMenu', 'btnAddFriend']
        : ['btnBlackMenu', 'btnAddFriend', fight];
  }
}
