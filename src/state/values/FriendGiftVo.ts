import type { FriendGiftInfo } from '../../net/messages';
import { BaseVo } from './BaseVo';

/** How often a gift was given. */
export class FriendGiftVo extends BaseVo {
  /** The row of the gift table. */
  configId = 0;
  num = 0;

  constructor(gift?: FriendGiftInfo) {
    super();
    this.parseBaseData(gift);
  }
}
