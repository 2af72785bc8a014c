import { Protocol } from '../net/Protocol';
import { changeOf } from '../state/changeOf';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';

/** What the idle fight has earned while nobody watched. */
export class OffLineAwardHandler extends changeOf('ResOffLineAwardInfo', (message) =>
  GameDataManager.ins.onWebSocketResOffLineAwardInfo(message),
) {}

export const alwaysOn: AlwaysOn = [[Protocol.RES_OFF_LINE_AWARD_INFO, OffLineAwardHandler]];
