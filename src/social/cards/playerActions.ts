import { LookPlayerType } from '../../core';

/** Relation to the player on the card. */
export type Relation = 'self' | 'friend' | 'blocked' | 'stranger';

export type PlayerAction = 'btnDel' | 'btnBlackMenu' | 'btnAddFriend' | 'btnChallenge' | 'btnPK';

/** Buttons of the card, by where it was opened. The main action is the last. */
export function playerActions(from: LookPlayerType, relation: Relation): PlayerAction[] {
  const isFromChat = from === LookPlayerType.CHAT;
  const fight = isFromChat ? 'btnPK' : 'btnChallenge';
  switch (relation) {
    case 'self':
      return [];
    case 'friend':
      return ['btnDel', 'btnBlackMenu', fight];
    case 'blocked':
      return isFromChat ? ['btnBlackMenu', 'btnAddFriend', fight] : ['btnBlackMenu', 'btnAddFriend'];
    case 'stranger':
      // Friendly fights are only possible between friends.
      return from === LookPlayerType.FRIEND
        ? ['btnBlackMenu', 'btnAddFriend']
        : ['btnBlackMenu', 'btnAddFriend', fight];
  }
}
