import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { FriendGiftConfig } from '../../src/tables/rows/index.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { propOf, takeProp } from './bag.ts';
import { pay } from './currencies.ts';
import { friendOf } from './friendship.ts';
import { count, Goal } from './goals.ts';
import { sendMail } from './mails.ts';
import { give } from './rewards.ts';

/** Gold for the receiver per friendship point. */
const GOLD = 100;

/** How often the player has given a gift today, to one friend or to all. */
export function timesGiven({ state }: Player, giftId: number, friendId?: bigint): number {
  const { gifts } = state.today;
  const receivers = friendId === undefined ? Object.keys(gifts) : [String(friendId)];
  return receivers.reduce((sum, id) => sum + (gifts[id]?.[giftId] ?? 0), 0);
}

/** Sends a gift to a friend by mail. It increases their friendship, and the giver gets a reward. */
export function giveGift(player: Player, friend: Player, gift: FriendGiftConfig): void {
  const theirs = need(friendOf(player, friend.id), Reason.NO_FRIEND);
  const { sid, item, price, point, awardsId, awardsNum } = gift;
  const given = timesGiven(player, sid, friend.id);
  if (timesGiven(player, sid) >= gift.sumTimes) refuse(Reason.NO_GIFTS_LEFT);
  if (given >= gift.times) refuse(Reason.FRIEND_HAS_ALL_GIFTS);
  if (item && propOf(player, item)) takeProp(player, item, 1);
  else pay(player, Attribute.GEMS, price);
  const { gifts } = player.state.today;
  gifts[String(friend.id)] = { ...gifts[String(friend.id)], [sid]: given + 1 };
  theirs.near += point;
  const own = friendOf(friend, player.id);
  if (own) own.near = theirs.near;
  give(player, [{ id: awardsId, num: BigInt(awardsNum) }]);
  count(player, Goal.FRIEND_GIFT);
  sendMail(friend, {
    title: '好友赠礼',
    content: `${player.state.name}送来了${item ? gift.name : '一份心意'}，你们的友情更深了。`,
    goodsList: [{ id: Attribute.GOLD, num: BigInt(point * GOLD) }],
  });
}
