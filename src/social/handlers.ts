/*
 * Connects the protocol messages for friends and mails to the rest of the program. Each class
 * comes from `on`, which pairs a message type with a callback. The callbacks pass the message to
 * GameDataManager, except for the one for another player's details, which returns a value instead
 * of changing the game state.
 */
import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { FriendDetailVo } from './FriendDetailVo';

export class ResFriendAllInfoHandler extends on(Protocol.RES_FRIEND_ALL_INFO, (message) =>
  GameDataManager.ins.onWebSocketResFriendAllInfo(message),
) {}

export class ResFriendOperationHandler extends on(Protocol.RES_FRIEND_OPERATION, (message) =>
  GameDataManager.ins.onWebSocketResFriendOperation(message),
) {}

export class ResFriendGiftHandler extends on(Protocol.RES_FRIEND_GIFT, (message) =>
  GameDataManager.ins.onWebSocketResFriendGift(message),
) {}

/**
 * Passes on another player's details with the place where they were requested; undefined if there is no such player.
 */
export class ResFriendMoreInfoHandler extends on(Protocol.RES_FRIEND_MORE_INFO, ({ type, moreInfo }) =>
  moreInfo ? { lookType: type, playerDetailInfo: new FriendDetailVo(moreInfo) } : undefined,
) {}

export class ResMailInfoHandler extends on(Protocol.RES_MAIL_INFO, (message) =>
  GameDataManager.ins.onWebSocketResMailInfo(message),
) {}

export class ResMailAwardHandler extends on(Protocol.RES_MAIL_AWARD, (message) =>
  GameDataManager.ins.onWebSocketResMailAward(message),
) {}

export class ResMailDeleteHandler extends on(Protocol.RES_MAIL_DELETE, (message) =>
  GameDataManager.ins.onWebSocketResMailDelete(message),
) {}

/**
 * Lists the handlers that pass their message to GameDataManager. ResFriendMoreInfoHandler isn't
 * among them, because it only returns its result.
 */
export const alwaysOn: AlwaysOn = [
  ResFriendAllInfoHandler,
  ResFriendOperationHandler,
  ResFriendGiftHandler,
  ResMailInfoHandler,
  ResMailAwardHandler,
  ResMailDeleteHandler,
];
