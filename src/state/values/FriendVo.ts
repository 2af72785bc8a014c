import type { FriendInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import { BaseVo } from './BaseVo';
import { FriendGiftVo } from './FriendGiftVo';

/** Another player in one of the player's lists. Of one blocked as a stranger only the id is known. */
export class FriendVo extends BaseVo {
  playerId = 0n;
  playerName = '';
  gender = 0;
  lv = 0;
  fashionBody = 0;
  fashionHand = 0;
  /** The head frame. */
  fashionBorder = 0;
  vipId = 0;
  /** The player's power. */
  force = 0;
  /** How close the two players are. */
  near = 0;
  /** When the player went offline, in seconds; 0 while online. */
  time = 0;
  /** What the player was given, one entry for each gift of the table. */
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
