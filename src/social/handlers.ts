import { Protocol } from '../net/Protocol';
import { changeOf } from '../state/changeOf';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { FriendDetailVo } from './FriendDetailVo';

export class ResFriendAllInfoHandler extends changeOf('ResFriendAllInfo', (message) =>
  GameDataManager.ins.onWebSocketResFriendAllInfo(message),
) {}

export class ResFriendOperationHandler extends changeOf('ResFriendOperation', (message) =>
  GameDataManager.ins.onWebSocketResFriendOperation(message),
) {}

export class ResFriendGiftHandler extends changeOf('ResFriendGift', (message) =>
  GameDataManager.ins.onWebSocketResFriendGift(message),
) {}

/** The owner gets another player's details, and from where they were asked for; none when there is no such player. */
export class ResFriendMoreInfoHandler extends changeOf('ResFriendMoreInfo', ({ type, moreInfo }) =>
  moreInfo ? { lookType: type, playerDetailInfo: new FriendDetailVo(moreInfo) } : undefined,
) {}

export class ResMailInfoHandler extends changeOf('ResMailInfo', (message) =>
  GameDataManager.ins.onWebSocketResMailInfo(message),
) {}

export class ResMailAwardHandler extends changeOf('ResMailAward', (message) =>
  GameDataManager.ins.onWebSocketResMailAward(message),
) {}

export class ResMailDeleteHandler extends changeOf('ResMailDelete', (message) =>
  GameDataManager.ins.onWebSocketResMailDelete(message),
) {}

export const alwaysOn: AlwaysOn = [
  [Protocol.RES_FRIEND_ALL_INFO, ResFriendAllInfoHandler],
  [Protocol.RES_FRIEND_OPERATION, ResFriendOperationHandler],
  [Protocol.RES_FRIEND_GIFT, ResFriendGiftHandler],
  [Protocol.RES_MAIL_INFO, ResMailInfoHandler],
  [Protocol.RES_MAIL_AWARD, ResMailAwardHandler],
  [Protocol.RES_MAIL_DELETE, ResMailDeleteHandler],
];
