import type { Sprite } from '../../engine';
import type { BossInfo } from '../../net';
import type { MapWorldViewUI } from './MapWorldViewUI';

/** Stands the giant beasts on the lands. They belong to the fight modes. */
export interface BossManager {
  /** `callBack` is called when a beast's time is over. */
  setBossArrayInfo(box: Sprite, data: BossInfo, map: MapWorldViewUI, caller: object, callBack: () => unknown): void;
  destroyArr_Boss(): void;
}

let make: (() => BossManager) | undefined;

/** The fight modes bring theirs at the start; each map gets its own. */
export function useBossManager(makeManager: () => BossManager): void {
  make = makeManager;
}

export const newBossManager = (): BossManager | undefined => make?.();
