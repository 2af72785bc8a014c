import type { NoticeInfo as Message } from '../../net/messages';
import { BaseVo } from '../../state/values/BaseVo';
import { noticeHtml } from '../notice/noticeHtml';

export class NoticeInfo extends BaseVo {
  id = 0n;
  /** Row of the template; 0 for free text, which is in `args`. */
  configId = 0;
  /** Values for the template's placeholders, and the ids for their links. */
  args: string[] = [];
  urlArgs: string[] = [];

  constructor(notice?: Message) {
    super();
    this.parseBaseData(notice);
  }

  /** The notice as rich text with links. */
  getNoticeDataHtml(): string {
    return noticeHtml(this);
  }
}
