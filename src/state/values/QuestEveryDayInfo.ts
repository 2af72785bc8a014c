import type { QuestEveryDayInfo as Message } from '../../net/messages';
import { BaseVo } from './BaseVo';

/** A task of the day or of the clan. */
export class QuestEveryDayInfo extends BaseVo {
  questId = 0;
  /** How far it has come. */
  targetValue = 0;
  /** 0 not achieved, 1 claimable, 2 claimed. */
  state = 0;

  constructor(info?: Message) {
    super();
    this.parseBaseData(info);
  }
}
