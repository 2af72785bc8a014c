import type { Sprite } from '../../engine';
import type { BossInfo } from '../../net';
import type { MapWorldViewUI } from './MapWorldViewUI';

/** Stands the giant beasts on the lands. They belong to the fight modes. */
export interface BossManager {
  /** `whenOver` is called when the time of the beasts has run out. */
  setBossArrayInfo(box: Sprite, data: BossInfo, map: MapWorldViewUI, whenOver: () => unknown): void;
  destroyArr_Boss(): void;
}

let make: (() => BossManager) | undefined;

/** Sets the factory of boss managers; each map gets its own manager. */
export function provideBossManager(makeManager: () => BossManager): void {
  make = makeManager;
}

export const newBossManager = (): BossManager | undefined => make?.();
