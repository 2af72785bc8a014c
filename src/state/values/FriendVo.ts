import type { FriendInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import { BaseVo } from './BaseVo';
import { FriendGiftVo } from './FriendGiftVo';

/** A player in the friend, application or block list. If they were blocked as a stranger, only the id is known. */
export class FriendVo extends BaseVo {
  playerId = 0n;
  playerName = '';
  gender = 0;
  lv = 0;
  fashionBody = 0;
  fashionHand = 0;
  /** Avatar frame. */
  fashionBorder = 0;
  vipId = 0;
  force = 0;
  /** Friendship points between the two players. */
  near = 0;
  /** Time of the last logout in seconds; 0 while online. */
  time = 0;
  /** Gifts the player has given to this friend, with one entry per row of the gift table. */
  giftInfoList: FriendGiftVo[] = [];

  constructor(info?: Partial<FriendInfo>) {
    super();
    this.parseBaseData(info);
    this.giftInfoList = ConfigManager.ins.friendGiftDic.values.map(({ sid }) => {
      const given = info?.giftInfoList?.find(({ configId }) => configId === sid);
      return new FriendGiftVo({ configId: sid, num: given?.num ?? 0 });
    });
  }
}
