import type { Sprite } from '../../engine';
import type { BossInfo } from '../../net';
import type { MapWorldViewUI } from './MapWorldViewUI';

/** Places the giant beasts on the lands. Implemented by the fight modes. */
export interface BossManager {
  /** `whenOver` is called when the beasts' time has run out. */
  setBossArrayInfo(box: Sprite, data: BossInfo, map: MapWorldViewUI, whenOver: () => unknown): void;
  destroyArr_Boss(): void;
}

let make: (() => BossManager) | undefined;

/** Sets the factory of boss managers. Each map gets its own. */
export function provideBossManager(makeManager: () => BossManager): void {
  make = makeManager;
}

export const newBossManager = (): BossManager | undefined => make?.();
