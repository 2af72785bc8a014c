import type { QuestActiveInfo as Message } from '../../net/messages';
import { BaseVo } from './BaseVo';

/** A chest for activity points, of the daily or the clan tasks. */
export class QuestActiveInfo extends BaseVo {
  activeId = 0;
  /** 0 not achieved, 1 claimable, 2 claimed. */
  state = 0;

  constructor(info?: Message) {
    super();
    this.parseBaseData(info);
  }
}
