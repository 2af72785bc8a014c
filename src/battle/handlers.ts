import { Protocol } from '../net/Protocol';
import type { AlwaysOn } from '../state/GameDataManager';
import { ResFightEndHander } from './ResFightEndHander';

export const alwaysOn: AlwaysOn = [[Protocol.RES_FIGHT_END, ResFightEndHander]];
