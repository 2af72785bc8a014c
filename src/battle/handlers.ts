import type { AlwaysOn } from '../state/GameDataManager';
import { ResFightEndHander } from './ResFightEndHander';

export const alwaysOn: AlwaysOn = [ResFightEndHander];
