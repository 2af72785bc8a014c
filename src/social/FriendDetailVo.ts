import type { FriendMoreInfo, FriendPetInfo } from '../net/messages';
import { BaseVo } from '../state/values/BaseVo';

/** Details of another player for the player card. */
export class FriendDetailVo extends BaseVo {
  playerId = 0n;
  playerName = '';
  gender = 0;
  lv = 0;
  fashionBody = 0;
  fashionHand = 0;
  fashionBorder = 0;
  force = 0;
  clanName = '无';
  /** The dragons of the lineup. */
  petlist: FriendPetInfo[] = [];

  constructor(info?: FriendMoreInfo) {
    super();
    this.parseBaseData(info);
  }
}
