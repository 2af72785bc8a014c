import { ChatChannelType } from '../../core/enums';
import type { ChatInfo } from './ChatInfo';
import type { NoticeInfo } from './NoticeInfo';
import { PrivateChatInfo } from './PrivateChatInfo';

/** Appends an entry and removes the oldest above `limit`. */
function appendLimited<T>(list: T[], entry: T, limit: number): void {
  list.push(entry);
  if (list.length > limit) list.shift();
}

/** Data of the chat: the latest lines of each channel, notices, and conversations with friends. */
export class ChatDataManager {
  /** Lines kept for each channel, and for each conversation. */
  static readonly MSG_TOTAL = 70;
  static readonly PRIVATE_MSG_TOTAL = 40;
  /** Maximum length of a line. */
  static readonly INPUT_CHAT_MAX_LIMIT = 40;
  static readonly MSG_FONT = 'Arial';
  static readonly MSG_FONT_SIZE = 20;
  static readonly MSG_COLOR = '#ebb0ad';
  static readonly PRIVATE_MSG_COLOR = '#574e3e';
  static readonly LINE_PADDING = 5;
  static readonly ITEM_PADDING = 5;
  static readonly FACE_WIDTH = 50;
  static readonly FACE_HEIGHT = 50;

  static readonly ins = new ChatDataManager();

  /** The `ChatChannelType` that the chat panel shows; 0 for none yet. */
  chatChannelType = 0;
  isBigWindow = false;
  worldChatInfos: ChatInfo[] = [];
  tribeChatInfos: ChatInfo[] = [];
  noticeChatInfos: NoticeInfo[] = [];
  /** Notices that the marquee has not shown yet. */
  systemNoticeInfos: NoticeInfo[] = [];
  /** By `PrivateChatInfo.privateKey`. */
  readonly privateChatInfoDic = new Map<string, PrivateChatInfo[]>();
  /** The friend whose conversation is open. */
  curToPlayerId: bigint | undefined;
  /** Text that was typed in the private chat but not sent. */
  unsentPrivateText = '';

  addWorldChatInfo(chatInfo: ChatInfo): void {
    chatInfo.parseChatData();
    appendLimited(this.worldChatInfos, chatInfo, ChatDataManager.MSG_TOTAL);
  }

  addTribeChatInfo(chatInfo: ChatInfo): void {
    chatInfo.parseChatData();
    appendLimited(this.tribeChatInfos, chatInfo, ChatDataManager.MSG_TOTAL);
  }

  addNoticeInfo(noticeInfo: NoticeInfo): void {
    appendLimited(this.noticeChatInfos, noticeInfo, ChatDataManager.MSG_TOTAL);
    appendLimited(this.systemNoticeInfos, noticeInfo, ChatDataManager.MSG_TOTAL);
  }

  addPrivateChatInfo(line: PrivateChatInfo): void {
    const lines = this.privateChatInfoDic.get(line.privateKey) ?? [];
    this.privateChatInfoDic.set(line.privateKey, lines);
    line.parseChatData();
    appendLimited(lines, line, ChatDataManager.PRIVATE_MSG_TOTAL);
  }

  getChatInfosByType(): ChatInfo[] {
    if (this.chatChannelType === ChatChannelType.WORLD) return this.worldChatInfos;
    return this.chatChannelType === ChatChannelType.TRIBE ? this.tribeChatInfos : [];
  }

  getCurPrivateChatInfos(): PrivateChatInfo[] | undefined {
    if (this.curToPlayerId === undefined) return undefined;
    return this.privateChatInfoDic.get(PrivateChatInfo.keyOf(this.curToPlayerId));
  }

  /** Whether a friend has written a line that was not shown yet. */
  isNewPrivateMsg(): boolean {
    return [...this.privateChatInfoDic.values()].flat().some(({ msgType }) => msgType === PrivateChatInfo.NEW);
  }

  getNoticeInfoById(id: bigint): NoticeInfo | undefined {
    return this.noticeChatInfos.find((notice) => notice.id === id);
  }

  /** Also called when the player leaves the game. */
  dispose(): void {
    this.chatChannelType = 0;
    this.isBigWindow = false;
    this.worldChatInfos = [];
    this.tribeChatInfos = [];
    this.noticeChatInfos = [];
    this.systemNoticeInfos = [];
    this.privateChatInfoDic.clear();
    this.curToPlayerId = undefined;
    this.unsentPrivateText = '';
  }

  clear(): void {
    this.dispose();
  }
}
