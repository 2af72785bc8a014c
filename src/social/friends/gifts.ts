import type { FriendVo } from '../../state';
import type { FriendGiftConfig } from '../../tables';

/** How often a friend was given something today. */
export const givenTo = ({ giftInfoList }: FriendVo, { sid }: FriendGiftConfig): number =>
  giftInfoList.find(({ configId }) => configId === sid)?.num ?? 0;

export const canGetMore = (friend: FriendVo, gift: FriendGiftConfig): boolean => givenTo(friend, gift) < gift.times;
