import type { MemberSimpleInfo } from '../../net';
import { BaseVo } from '../../state/values/BaseVo';

/** A member of the clan, as shown in the member list. */
export class MemberSimpleInfoVo extends BaseVo {
  playerId = 0n;
  playerName = '';
  /** 1 member, 2 elder, 3 vice leader, 4 leader. */
  job = 0;
  /** Contribution to the clan. */
  gx = 0;
  /** Time of the last logout in seconds; 0 while online. */
  time = 0;

  constructor(info?: MemberSimpleInfo) {
    super();
    this.parseBaseData(info);
  }

  /** Sort key: online members first, then by job, then by contribution. */
  getAuthorityVal(): number {
    return (this.time === 0 ? 1_000_000 : 0) + this.job * 100_000 + this.gx / 10_000;
  }
}
