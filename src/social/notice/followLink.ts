import { consoleLog, LookPlayerType } from '../../core';
import { ClientSender } from '../../net';
import { ChatDataManager } from '../chat/ChatDataManager';
import { idOf } from '../chat/lines/sharedThing';
import { look } from '../chat/look';
import { NoticeKind } from './NoticeKind';

const askPlayer = (playerId: bigint): void => ClientSender.reqFriendMoreInfo(LookPlayerType.CHAT, playerId);

/** What a tap on a link asks for, from the ids of its player and thing. */
const asks: Partial<Record<number, (playerId: bigint, thingId: bigint) => unknown>> = {
  [NoticeKind.DRAWN]: look.dragon,
  [NoticeKind.HATCHED]: look.dragon,
  [NoticeKind.REGISTERED]: look.dragon,
  [NoticeKind.FORGED]: look.equipment,
  [NoticeKind.CHAMPION]: askPlayer,
  [NoticeKind.DUEL]: askPlayer,
  [NoticeKind.TAUNT_1]: askPlayer,
  [NoticeKind.TAUNT_2]: askPlayer,
  [NoticeKind.TAUNT_3]: askPlayer,
};

/** Follows a link of a notice, "notice,place". One that is no longer kept leads nowhere. */
export function followLink(link: string): void {
  const [noticeId, place] = link.split(',');
  const notice = ChatDataManager.ins.getNoticeInfoById(idOf(noticeId) ?? 0n);
  if (!notice) return;
  consoleLog(`点击超链接：${place}`, notice.args);
  const [playerId, thingId = 0n] = (notice.urlArgs[Number(place)] ?? '').split(',').map(idOf);
  if (playerId !== undefined) asks[notice.configId]?.(playerId, thingId);
}
