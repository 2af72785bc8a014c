import type { QuestEveryDayInfo as Message } from '../../net/messages';
import { BaseVo } from './BaseVo';

/** A daily task or a clan task. */
export class QuestEveryDayInfo extends BaseVo {
  questId = 0;
  /** Current progress. */
  targetValue = 0;
  /** 0 not achieved, 1 claimable, 2 claimed. */
  state = 0;

  constructor(info?: Message) {
    super();
    this.parseBaseData(info);
  }
}
