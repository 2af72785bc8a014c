import type { FriendVo } from '../../state';
import type { FriendGiftConfig } from '../../tables';

/** How often a friend received a gift today. */
export const timesGiven = ({ giftInfoList }: FriendVo, { sid }: FriendGiftConfig): number =>
  giftInfoList.find(({ configId }) => configId === sid)?.num ?? 0;

export const canGetMore = (friend: FriendVo, gift: FriendGiftConfig): boolean => timesGiven(friend, gift) < gift.times;
