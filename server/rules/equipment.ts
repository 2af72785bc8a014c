import { EquipAttType } from '../../src/core/enums/EquipAttType.ts';
import type { EquipInfo } from '../../src/net/messages.ts';
import { entriesOf } from '../../src/tables/lists.ts';
import type { EquipIntensifyConfig } from '../../src/tables/rows/EquipIntensifyConfig.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';
import { dragonOf } from './dragons.ts';

/** What a better piece may carry besides its own attribute: up to so many ten-thousandths at the plainest quality. */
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

/** A new piece; from the second quality on it carries one extra attribute for each step. */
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

/** A piece that a dragon wears, or one in the bag, which goes by the dragon 0. */
export function pieceOf(player: Player, petId: bigint, equipId: bigint): EquipInfo {
  const pieces = petId ? dragonOf(player, petId).equipList : player.state.equips;
  return need(
    pieces.find((piece) => piece.equipId === equipId),
    Reason.NO_EQUIPMENT,
  );
}

/**
 * What the step from a level to the next takes. Pieces go by their series, the seventh digit of their ids: a mutation costs
 * no more than the plain piece, and ends at the same level.
 */
export function stepOf({ world }: Player, { configId }: EquipInfo, level: number): EquipIntensifyConfig | undefined {
  const series = Math.floor(configId / 100) % 10;
  const row = world.tables.getEquipIntensifyConfig((series + 1) * 1000 + level);
  return row && level < row.lvLimit ? row : undefined;
}

/** What a piece's level adds to its own attribute; this goes by its quality. */
export function bonusOf({ world }: Player, { configId, addLv, att }: EquipInfo): number {
  const quality = world.tables.getEquipConfig(configId)?.quality ?? 0;
  const row = addLv > 0 ? world.tables.getEquipIntensifyConfig((quality + 1) * 1000 + addLv - 1) : undefined;
  return row?.getIntensifyVal(att?.value ?? 0) ?? 0;
}
