import { type EquipVo, GameDataManager } from '../../../state';

/** All the player's equipment: what the dragons wear, then what lies in the bag. */
export function ownEquipment(): EquipVo[] {
  const { selfPlayerData, bagEquipDic } = GameDataManager.ins;
  return [...selfPlayerData.heroVoDic.values.flatMap(({ equipList }) => equipList), ...bagEquipDic.values];
}
