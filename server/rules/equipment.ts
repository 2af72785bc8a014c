import { EquipAttType } from '../../src/core/enums/EquipAttType.ts';
import type { EquipInfo } from '../../src/net/messages.ts';
import { entriesOf } from '../../src/tables/lists.ts';
import type { Player } from '../Player.ts';
import { need, Reason } from '../Refusal.ts';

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
