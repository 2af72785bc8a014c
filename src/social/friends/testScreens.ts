/*
 * Maps screen names to functions that create and open a mediator. The gift screen also needs a
 * friend, so it gets a sample one.
 */
import { FriendVo } from '../../state';
import { FriendPushMediator } from './FriendPushMediator';
import { FriendSearchMediator } from './FriendSearchMediator';
import { GiveGiftMediator } from './GiveGiftMediator';

const friend = Object.assign(new FriendVo(), { playerId: 10_002n, playerName: '阿青' });

export default {
  FriendPushMediator: () => new FriendPushMediator().open(),
  FriendSearchMediator: () => new FriendSearchMediator().open(),
  GiveGiftMediator: () => new GiveGiftMediator(friend).open(),
};
