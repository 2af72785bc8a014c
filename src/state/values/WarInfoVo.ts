import type { WarInfo } from '../../net/messages';
import { BaseVo } from './BaseVo';

/** A war pattern. */
export class WarInfoVo extends BaseVo {
  warId = 0n;
  configId = 0;
  isNew = false;
  /** Whether it is a reward for the first clearance of a gate. */
  isFirst = false;

  constructor(war?: WarInfo) {
    super();
    this.parseBaseData(war);
    this.isNew = false;
  }
}
