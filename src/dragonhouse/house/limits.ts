import { TimerManager } from '../../core/TimerManager';
import { GameDataManager } from '../../state/GameDataManager';
import { ClientComData } from '../../tables/ClientComData';
import { isApplying, isRegistered } from '../standing';

const limits = {
  registered: { holds: isRegistered, most: () => ClientComData.shelvesNumber, tip: '您登记的龙数量已达上限' },
  applied: { holds: isApplying, most: () => ClientComData.applicationsNumber, tip: '您申请的龙数量已达上限' },
};

/** Why no further dragon may wait in one of these ways: the limit that the player's dragons reach first. */
export function limitReached(...kinds: (keyof typeof limits)[]): string | undefined {
  const now = TimerManager.getServerMillisecond();
  const counts = { registered: 0, applied: 0 };
  for (const hero of GameDataManager.ins.selfPlayerData.heroVoDic.values)
    for (const kind of kinds) {
      const { holds, most, tip } = limits[kind];
      if (!holds(hero, now)) continue;
      counts[kind]++;
      if (counts[kind] >= most()) return tip;
    }
  return undefined;
}
