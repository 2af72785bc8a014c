import type { EggInfo, EquipInfo, Goods, WarInfo } from '../net/messages';
import { GameDataManager } from './GameDataManager';
import { attributeFields } from './PlayerAttributes';

/** What a message hands out, in lists of their own. */
export interface RewardItems {
  goodsList?: readonly Goods[];
  equipList?: readonly EquipInfo[];
  warList?: readonly WarInfo[];
  eggList?: readonly EggInfo[];
}

/** How much the player has of what prices and costs name by an id: a currency, goods of the bag or fragments. */
export function ownedCount(id: number): number | bigint {
  const state = GameDataManager.ins;
  const currency = attributeFields[id];
  if (currency) return state.selfPlayerData[currency] ?? 0n;
  const places = [...state.bagGoodsDic.values, ...state.bagDebrisDic.values];
  return places.reduce((sum, { configId, num }) => sum + (configId === id ? num : 0), 0);
}

/** Whether the bag can take it all in. Goods need no room. */
export function hasRoom({ equipList = [], eggList = [], warList = [] }: RewardItems): boolean {
  const bag = GameDataManager.ins;
  return (
    bag.bagEquipDic.length + equipList.length <= bag.bagEquipLimit &&
    bag.bagEggDic.length + eggList.length <= bag.bagEggLimit &&
    bag.bagWarInfoDic.length + warList.length <= bag.bagWarInfoLimit
  );
}

/** What one more costs of something that gets dearer with each one bought today; past the list the last price holds. */
export const priceAfter = (bought: number, prices: readonly number[], limit: number = prices.at(-1) ?? 0): number =>
  prices[bought] ?? limit;
