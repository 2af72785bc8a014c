/*
 * Turns the server's chat messages into value objects, stores them in `ChatDataManager` and then
 * fires events for open views. Storing comes first, so a listener that reads the store finds the
 * new line there. The record handler fires nothing itself. The two look handlers return a value
 * instead, which `ChatMediator` receives through `answer`.
 */
import { EventManager, fire } from '../../core/EventManager';
import { ChatChannelType } from '../../core/enums';
import { on } from '../../net/on';
import { Protocol } from '../../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../../state/GameDataManager';
import { hooks } from '../../state/hooks';
import { EquipVo } from '../../state/values/EquipVo';
import { ChatDataManager } from './ChatDataManager';
import { ChatInfo } from './ChatInfo';
import { NoticeInfo } from './NoticeInfo';
import { PrivateChatInfo } from './PrivateChatInfo';

/** Earlier lines, sent at the login with the newest first. */
export class ResChatRecordHandler extends on(Protocol.RES_CHAT_RECORD, (message) => {
  const chat = ChatDataManager.ins;
  // Newest-first 3, 2, 1 is added as 1, 2, 3, so earlier lines go in the same order as live ones.
  // The copy is needed because `reverse` works in place and would change the message.
  for (const line of [...message.worldChatList].reverse()) chat.addWorldChatInfo(new ChatInfo(line));
  for (const line of [...message.clanChatList].reverse()) chat.addTribeChatInfo(new ChatInfo(line));
  for (const notice of [...message.noticeList].reverse()) chat.addNoticeInfo(new NoticeInfo(notice));
}) {}

/** A new line. The player's own lines also arrive this way. */
export class ResChatHandler extends on(Protocol.RES_CHAT, ({ type, chatInfo: line }) => {
  if (!line) return;
  const chatInfo = new ChatInfo(line);
  if (type === ChatChannelType.WORLD) ChatDataManager.ins.addWorldChatInfo(chatInfo);
  else if (type === ChatChannelType.TRIBE) ChatDataManager.ins.addTribeChatInfo(chatInfo);
  // Fired for any channel type, including those not stored above, so listeners have to check
  // `type`.
  fire(EventManager.CHAT_MSG_UPDATE, { type, chatInfo });
  if (chatInfo.isSelf()) hooks.saidInChat(type, chatInfo.content);
}) {}

export class ResChatNoticeHandler extends on(Protocol.RES_CHAT_NOTICE, ({ notice }) => {
  if (!notice) return;
  const noticeInfo = new NoticeInfo(notice);
  ChatDataManager.ins.addNoticeInfo(noticeInfo);
  fire(EventManager.SYSTEM_NOTICE_UPDATE, noticeInfo);
}) {}

/** A line between friends. Only the first unread one fires `PRIVATE_CHAT_NEW_UPDATE`. */
export class ResFriendChatHandler extends on(Protocol.RES_FRIEND_CHAT, (message) => {
  const chat = ChatDataManager.ins;
  // Read before the line is added, since afterwards the new line itself could count as unread.
  const hadNew = chat.isNewPrivateMsg();
  const line = new PrivateChatInfo(message);
  chat.addPrivateChatInfo(line);
  fire(EventManager.PRIVATE_CHAT_UPDATE, line);
  // Checked again after `PRIVATE_CHAT_UPDATE`: if a listener has marked the line as shown by then,
  // or the line is the player's own and nothing else is unread, no second event follows.
  if (!hadNew && chat.isNewPrivateMsg()) fire(EventManager.PRIVATE_CHAT_NEW_UPDATE);
}) {}

/** Passes on the dragon that another player shares. */
export class ResChatLookPetHandler extends on(Protocol.RES_CHAT_LOOK_PET, ({ petInfo }) =>
  petInfo ? GameDataManager.ins.parseHeroVo(petInfo) : undefined,
) {}

/** Passes on the equipment that another player shares. */
export class ResChatLookEquipHandler extends on(Protocol.RES_CHAT_LOOK_EQUIP, ({ equip }) =>
  equip ? new EquipVo().parseBaseData(equip) : undefined,
) {}

export const accountState = ChatDataManager.ins;

export const alwaysOn: AlwaysOn = [ResChatRecordHandler, ResChatHandler, ResChatNoticeHandler, ResFriendChatHandler];
