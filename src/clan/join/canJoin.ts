import type { ClansInfo } from '../../net';
import { GameDataManager } from '../../state';
import { TipsManager } from '../../ui';

/**
 * Returns whether the player meets a clan's terms, or shows why not. `wait` is the time in seconds until the player may
 * join any clan.
 */
export function canJoin({ checkLv, checkForce }: ClansInfo, wait: number): boolean {
  const { level = 0n, force = 0n } = GameDataManager.ins.selfPlayerData;
  if (wait > 0) TipsManager.ins.showCenterFloatMsg('暂时不能加入部落');
  else if (level < checkLv) TipsManager.ins.showCenterFloatMsg('等级不满足该帮派条件');
  else if (force < checkForce) TipsManager.ins.showCenterFloatMsg('战力不满足该帮派条件');
  else return true;
  return false;
}
