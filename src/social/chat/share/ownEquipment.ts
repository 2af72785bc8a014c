import { type EquipVo, GameDataManager } from '../../../state';

/** All equipment of the player: worn by dragons first, then in the bag. */
export function ownEquipment(): EquipVo[] {
  const { selfPlayerData, bagEquipDic } = GameDataManager.ins;
  return [...selfPlayerData.heroVoDic.values.flatMap(({ equipList }) => equipList), ...bagEquipDic.values];
}
