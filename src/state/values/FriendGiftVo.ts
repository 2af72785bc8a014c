import type { FriendGiftInfo } from '../../net/messages';
import { BaseVo } from './BaseVo';

/** How often a gift has been given. */
export class FriendGiftVo extends BaseVo {
  /** Row id in the gift table. */
  configId = 0;
  num = 0;

  constructor(gift?: FriendGiftInfo) {
    super();
    this.parseBaseData(gift);
  }
}
