/*
 * Fills a column of the chat panel with the stored notices, then adds a line for each notice that
 * arrives. Taps on links go to followLink.
 */
import { EventManager } from '../../core';
import { BaseMediator } from '../../ui';
import { ChatDataManager } from '../chat/ChatDataManager';
import type { LineColumn } from '../chat/lines/LineColumn';
import type { NoticeInfo } from '../chat/NoticeInfo';
import { followLink } from './followLink';
import { HtmlLine } from './HtmlLine';

/**
 * The markup is built here once, so a line keeps the text it was created with.
 */
const lineOf = (notice: NoticeInfo): HtmlLine => new HtmlLine(notice.getNoticeDataHtml(), followLink);

/** The notice channel in the chat panel. */
export class ChatNoticeMediator extends BaseMediator {
  constructor(private readonly column: LineColumn) {
    super();
  }

  protected initView(): void {
    this.column.fill(ChatDataManager.ins.noticeChatInfos.map(lineOf));
    this.listen(EventManager.SYSTEM_NOTICE_UPDATE, (notice) =>
      this.column.add(lineOf(notice), ChatDataManager.MSG_TOTAL),
    );
  }
}
