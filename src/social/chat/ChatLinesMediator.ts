/*
 * Fills the column with the stored lines of one channel, then appends new ones as they are
 * announced. The two steps don't overlap, since the stored list is read before listening starts.
 */
import { ChatChannelType, EventManager } from '../../core';
import { BaseMediator } from '../../ui';
import { ChatDataManager } from './ChatDataManager';
import { ChatItemView } from './ChatItemView';
import type { LineColumn } from './lines/LineColumn';

/** The world or clan channel in the chat panel. */
export class ChatLinesMediator extends BaseMediator {
  constructor(
    private readonly column: LineColumn,
    private readonly channel: ChatChannelType,
  ) {
    super();
  }

  protected initView(): void {
    const { worldChatInfos, tribeChatInfos } = ChatDataManager.ins;
    const lines = this.channel === ChatChannelType.WORLD ? worldChatInfos : tribeChatInfos;
    this.column.fill(lines.map((line) => new ChatItemView(line)));
    this.listen(EventManager.CHAT_MSG_UPDATE, ({ type, chatInfo }) => {
      // The event carries lines of other channels too, which must not appear in this column.
      if (type === this.channel) this.column.add(new ChatItemView(chatInfo), ChatDataManager.MSG_TOTAL);
    });
  }
}
