import { GameDataManager } from '../../state';
import { TipsManager } from '../../ui';

/** Whoever has cleared this gate may talk and share. */
export const TALK_GATE = 10007;

export const hasReached = (gate: number): boolean =>
  Number(GameDataManager.ins.selfPlayerData.mapSceneMaxId ?? 0n) >= gate;

export const FROM_TALK_GATE = '到达边陲之地7后开放';

export const tellTalkGate = (): void => TipsManager.ins.showCenterFloatMsg(FROM_TALK_GATE);
