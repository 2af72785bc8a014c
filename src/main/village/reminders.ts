import { GameDataManager } from '../../state/GameDataManager';
import { ConfigManager } from '../../tables/ConfigManager';

const player = () => GameDataManager.ins.selfPlayerData;

/** How many of an item the bag holds, over all its places. */
const held = (id: number): number =>
  GameDataManager.ins.bagGoodsDic.values.reduce((sum, { configId, num }) => sum + (configId === id ? num : 0), 0);

export const hasEggs = (): boolean => GameDataManager.ins.bagEggDic.keys.length > 0;

/** The next draw for gems or for gold brings something special. */
export const hasSpecialDraw = (): boolean => player().gachaGemsFreeNum === 0n || player().gachaGoldFreeNum === 0n;

/** The player can pay for the altar's next level and stands above it. */
export function canRaiseAltar(altarId: number): boolean {
  const row = ConfigManager.ins.getAltarConfig(altarId);
  if (!row) return false;
  const { gold = 0n, level = 0n } = player();
  return gold >= row.gold && level > row.lv && row.getProp().every(({ id, num }) => held(id) >= num);
}
