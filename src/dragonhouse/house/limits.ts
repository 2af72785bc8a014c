/*
 * Counts the player's registered and applying dragons and stops at the first limit met. When both
 * kinds are asked for, the order of the dragons decides which message is returned.
 */
import { TimerManager } from '../../core/TimerManager';
import { GameDataManager } from '../../state/GameDataManager';
import { ClientComData } from '../../tables/ClientComData';
import { isApplying, isRegistered } from '../breedingStatus';

/**
 * `max` is a function, so the table value is read at each check and not when the module loads.
 */
const limits = {
  registered: { isCounted: isRegistered, max: () => ClientComData.shelvesNumber, tip: '您登记的龙数量已达上限' },
  applied: { isCounted: isApplying, max: () => ClientComData.applicationsNumber, tip: '您申请的龙数量已达上限' },
};

/** Message of the first limit that the player's dragons reach, or undefined if another dragon can wait. */
export function limitReached(...kinds: (keyof typeof limits)[]): string | undefined {
  const now = TimerManager.getServerMillisecond();
  const counts = { registered: 0, applied: 0 };
  for (const hero of GameDataManager.ins.selfPlayerData.heroVoDic.values)
    for (const kind of kinds) {
      const { isCounted, max, tip } = limits[kind];
      if (!isCounted(hero, now)) continue;
      counts[kind]++;
      if (counts[kind] >= max()) return tip;
    }
  return undefined;
}
