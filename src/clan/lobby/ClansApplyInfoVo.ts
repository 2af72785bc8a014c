import type { ClansApplyInfo } from '../../net';
import { BaseVo } from '../../state/values/BaseVo';

/** A player who wants to join the clan. */
export class ClansApplyInfoVo extends BaseVo {
  playerId = 0n;
  playerName = '';
  gender = 0;
  lv = 0;
  fashionBody = 0;
  fashionBorder = 0;
  vipId = 0;
  force = 0;
  /** When the player went offline, in seconds; 0 while online. */
  time = 0;

  constructor(info?: ClansApplyInfo) {
    super();
    this.parseBaseData(info);
  }

  /** Who is online stands first, then the more powerful. */
  getAuthorityVal(): number {
    return (this.time === 0 ? 1_000_000 : 0) + this.force / 1000;
  }
}
