import type { NoticeInfo as Message } from '../../net/messages';
import { BaseVo } from '../../state/values/BaseVo';
import { noticeHtml } from '../notice/noticeHtml';

/** A notice of the system. */
export class NoticeInfo extends BaseVo {
  id = 0n;
  /** The row of its template; 0 for a free text, which stands in `args`. */
  configId = 0;
  /** What the template's places are filled with, and the ids behind their links. */
  args: string[] = [];
  urlArgs: string[] = [];

  constructor(notice?: Message) {
    super();
    this.parseBaseData(notice);
  }

  /** The notice as rich text, with links to whom and what it tells of. */
  getNoticeDataHtml(): string {
    return noticeHtml(this);
  }
}
