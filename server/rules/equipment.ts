import { EquipAttType } from '../../src/core/enums/EquipAttType.ts';
import type { EquipInfo } from '../../src/net/messages.ts';
import { entriesOf } from '../../src/tables/lists.ts';
import type { EquipIntensifyConfig } from '../../src/tables/rows/EquipIntensifyConfig.ts';
import type { Player } from '../Player.ts';
import { need, needOne, Reason } from '../Refusal.ts';
import { dragonOf } from './dragons.ts';

/** Extra attributes: type, and maximum value at the lowest quality in ten-thousandths. */
const EXTRAS: readonly (readonly [EquipAttType, number])[] = [
  [EquipAttType.CRIT_BFB, 200],
  [EquipAttType.CRIT_DAMAGE_BFB, 400],
  [EquipAttType.DODGE_BFB, 150],
  [EquipAttType.TENACITY_BFB, 200],
  [EquipAttType.REDUCEDAMAGE_BFB, 120],
  [EquipAttType.HITBUFF_BFB, 300],
  [EquipAttType.DODGEBUFF_BFB, 300],
  [EquipAttType.HP_ADD_BFB, 300],
];

/** Creates a piece of equipment with one extra attribute per quality step above the lowest. */
export function createEquip(player: Player, configId: number): EquipInfo {
  const { chance, tables } = player.world;
  const row = need(tables.getEquipConfig(configId), Reason.BAD_REQUEST);
  const [[type = 0, value = 0] = []] = entriesOf(row.baseProperty).map((entry) => entry.map(Number));
  return {
    equipId: player.newId(),
    configId,
    binding: 0,
    lock: 0,
    addLv: 0,
    AddValue: 0,
    att: { type, value },
    attList: chance
      .some(EXTRAS, row.quality)
      .map(([extra, most]) => ({ type: extra, value: chance.between(Math.ceil(most / 2), most) * (1 + row.quality) })),
  };
}

/** Returns a piece worn by a dragon, or one in the bag if `petId` is 0. */
export function pieceOf(player: Player, petId: bigint, equipId: bigint): EquipInfo {
  const pieces = petId ? dragonOf(player, petId).equipList : player.state.equips;
  return needOne(pieces, (piece) => piece.equipId === equipId, Reason.NO_EQUIPMENT);
}

/**
 * Returns the costs of the next intensify level, or undefined at the highest level. They depend on the seventh digit of
 * the row id rather than on quality, so a mutated piece has the same costs and limit as the normal one.
 */
export function stepOf({ world }: Player, { configId }: EquipInfo, level: number): EquipIntensifyConfig | undefined {
  const series = Math.floor(configId / 100) % 10;
  const row = world.tables.getEquipIntensifyConfig((series + 1) * 1000 + level);
  return row && level < row.lvLimit ? row : undefined;
}
