import type { BuffInfo as Message } from '../../net/messages';
import { BaseVo } from './BaseVo';

/** A buff on a fighter in a fight log. */
export class BuffInfo extends BaseVo {
  /** A `SkillEffect`. */
  type = 0;
  value = 0;
  /** Remaining rounds. */
  num = 0;

  constructor(buff?: Message) {
    super();
    this.parseBaseData(buff);
  }
}
