import type { EggInfo, EquipInfo, Goods, WarInfo } from '../net/messages';
import { GameDataManager } from './GameDataManager';
import { attributeFields } from './PlayerAttributes';

/** The items that a message grants, by kind. */
export interface RewardItems {
  goodsList?: readonly Goods[];
  equipList?: readonly EquipInfo[];
  warList?: readonly WarInfo[];
  eggList?: readonly EggInfo[];
}

/** How many the player owns of a currency, item or fragment. Prices and costs refer to all of them by one id. */
export function ownedCount(id: number): number | bigint {
  const state = GameDataManager.ins;
  const currency = attributeFields[id];
  if (currency) return state.selfPlayerData[currency] ?? 0n;
  const places = [...state.bagGoodsDic.values, ...state.bagDebrisDic.values];
  return places.reduce((sum, { configId, num }) => sum + (configId === id ? num : 0), 0);
}

/** Whether the items fit into the bag. Goods have no limit. */
export function hasRoom({ equipList = [], eggList = [], warList = [] }: RewardItems): boolean {
  const bag = GameDataManager.ins;
  return (
    bag.bagEquipDic.length + equipList.length <= bag.bagEquipLimit &&
    bag.bagEggDic.length + eggList.length <= bag.bagEggLimit &&
    bag.bagWarInfoDic.length + warList.length <= bag.bagWarInfoLimit
  );
}

/** The price of the next purchase, given how many were bought today. After the end of the list, `limit` applies. */
export const priceAfter = (bought: number, prices: readonly number[], limit: number = prices.at(-1) ?? 0): number =>
  prices[bought] ?? limit;
