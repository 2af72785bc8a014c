/*
 * Compares the player's `mapSceneMaxId` with a gate, a missing value counting as 0, and shows the
 * tip for `TALK_GATE`.
 */
import { GameDataManager } from '../../state';
import { TipsManager } from '../../ui';

/** Gate that opens chat and sharing. */
export const TALK_GATE = 10007;

export const hasReached = (gate: number): boolean =>
  Number(GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0n) >= gate;

export const TALK_GATE_TIP = '到达边陲之地7后开放';

export const showTalkGateTip = (): void => TipsManager.ins.showCenterFloatMsg(TALK_GATE_TIP);
