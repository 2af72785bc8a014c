import type { ClansApplyInfo } from '../../net';
import { BaseVo } from '../../state/values/BaseVo';

export class ClansApplyInfoVo extends BaseVo {
  playerId = 0n;
  playerName = '';
  gender = 0;
  lv = 0;
  fashionBody = 0;
  fashionBorder = 0;
  vipId = 0;
  force = 0;
  /** Time of the last logout in seconds; 0 while online. */
  time = 0;

  constructor(info?: ClansApplyInfo) {
    super();
    this.parseBaseData(info);
  }

  /** Sort key: higher for players who are online, then for more power. */
  getAuthorityVal(): number {
    return (this.time === 0 ? 1_000_000 : 0) + this.force / 1000;
  }
}
