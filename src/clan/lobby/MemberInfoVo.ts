import type { MemberInfo } from '../../net';
import { BaseVo } from '../../state/values/BaseVo';

/** A member of the clan, with the details of the profile. */
export class MemberInfoVo extends BaseVo {
  playerId = 0n;
  playerName = '';
  /** 1 member, 2 elder, 3 vice leader, 4 leader. */
  job = 0;
  lv = 0;
  force = 0;
  gender = 0;
  fashionBody = 0;
  fashionBorder = 0;
  vipId = 0;
  /** Time of the last logout in seconds; 0 while online. */
  time = 0;

  constructor(info?: MemberInfo) {
    super();
    this.parseBaseData(info);
  }
}
