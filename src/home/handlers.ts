import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';

/** Stores the idle fight's earnings while the player was offline. */
export class OffLineAwardHandler extends on(Protocol.RES_OFF_LINE_AWARD_INFO, (message) =>
  GameDataManager.ins.onWebSocketResOffLineAwardInfo(message),
) {}

export const alwaysOn: AlwaysOn = [OffLineAwardHandler];
