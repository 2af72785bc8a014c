/*
 * Turns a tapped link in a notice into a request to the server. The link carries only the notice's
 * id and a placeholder's number; the ids to ask for are looked up in the stored notice.
 */
import { consoleLog, LookPlayerType } from '../../core';
import { ClientSender } from '../../net';
import { ChatDataManager } from '../chat/ChatDataManager';
import { idOf } from '../chat/lines/sharedThing';
import { NoticeKind } from './NoticeKind';

const { reqChatLookPet, reqChatLookEquip, reqFriendMoreInfo } = ClientSender;

/**
 * Takes only the owner's id; the second argument of a request is ignored.
 */
const requestPlayer = (playerId: bigint): void => reqFriendMoreInfo(LookPlayerType.CHAT, playerId);

/** Request behind a link, by the notice's kind. */
const requests: Partial<Record<number, (ownerId: bigint, thingId: bigint) => unknown>> = {
  [NoticeKind.DRAWN]: reqChatLookPet,
  [NoticeKind.HATCHED]: reqChatLookPet,
  [NoticeKind.REGISTERED]: reqChatLookPet,
  [NoticeKind.FORGED]: reqChatLookEquip,
  [NoticeKind.CHAMPION]: requestPlayer,
  [NoticeKind.DUEL]: requestPlayer,
  [NoticeKind.TAUNT_1]: requestPlayer,
  [NoticeKind.TAUNT_2]: requestPlayer,
  [NoticeKind.TAUNT_3]: requestPlayer,
};

/** Follows a link of the form "notice,placeholder". Links of removed notices do nothing. */
export function followLink(link: string): void {
  const [noticeId, place] = link.split(',');
  const notice = ChatDataManager.ins.getNoticeInfoById(idOf(noticeId) ?? 0n);
  if (!notice) return;
  consoleLog(`点击超链接：${place}`, notice.args);
  // With `urlArgs[2]` as '7,55', place 2 gives owner 7n and thing 55n; with '7' the thing is 0n.
  const [ownerId, thingId = 0n] = (notice.urlArgs[Number(place)] ?? '').split(',').map(idOf);
  // Nothing is sent without an owner's id, or for a kind that has no entry.
  if (ownerId !== undefined) requests[notice.configId]?.(ownerId, thingId);
}
