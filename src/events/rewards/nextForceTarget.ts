import { GameDataManager } from '../../state';
import { ConfigManager, type PowerRewardConfig } from '../../tables';

/** The lowest power target that is not claimed yet; `undefined` when the offer is over. */
export function nextForceTarget(): PowerRewardConfig | undefined {
  const { ForceReceivedIDs, ForceRewardTime } = GameDataManager.ins;
  if (ForceRewardTime <= 0) return undefined;
  return ConfigManager.ins.powerDic.values.find(({ sid }) => !ForceReceivedIDs.includes(sid));
}

export const ownForce = (): number => Number(GameDataManager.ins.selfPlayerData.force ?? 0);
