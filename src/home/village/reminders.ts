import { GameDataManager } from '../../state/GameDataManager';
import { ownedCount } from '../../state/purse';
import { ConfigManager } from '../../tables/ConfigManager';

const player = () => GameDataManager.ins.selfPlayerData;

export const hasEggs = (): boolean => GameDataManager.ins.bagEggDic.keys.length > 0;

/** The next draw for gems or gold is a special one: the server counts down to 1. */
export const hasSpecialDraw = (): boolean =>
  [player().gachaGemsFreeNum, player().gachaGoldFreeNum].some((left) => left !== undefined && left <= 1n);

/** The player has the materials and a high enough level for the altar's next level. */
export function canRaiseAltar(altarId: number): boolean {
  const row = ConfigManager.ins.getAltarConfig(altarId);
  if (!row) return false;
  const { gold = 0n, level = 0n } = player();
  return gold >= row.gold && level > row.lv && row.getProp().every(({ id, num }) => ownedCount(id) >= num);
}
