import type { MemberSimpleInfo } from '../../net';
import { BaseVo } from '../../state/values/BaseVo';

/** A line of the clan's member list. */
export class MemberSimpleInfoVo extends BaseVo {
  playerId = 0n;
  playerName = '';
  /** 1 member, 2 elder, 3 vice leader, 4 leader. */
  job = 0;
  /** What the member has contributed. */
  gx = 0;
  /** When the member went offline, in seconds; 0 while online. */
  time = 0;

  constructor(info?: MemberSimpleInfo) {
    super();
    this.parseBaseData(info);
  }

  /** Online members stand first, then the higher post, then the greater contribution. */
  getAuthorityVal(): number {
    return (this.time === 0 ? 1_000_000 : 0) + this.job * 100_000 + this.gx / 10_000;
  }
}
