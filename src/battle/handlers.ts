import { BagItemType, HeroAttributeType, RoleAttributeType } from '../core/enums';
import type { EquipInfo, Goods, WarInfo } from '../net/messages';
import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { EquipVo } from '../state/values/EquipVo';
import { GoodsVo } from '../state/values/GoodsVo';
import { WarInfoVo } from '../state/values/WarInfoVo';

export type Spoil = GoodsVo | EquipVo | WarInfoVo;

/** These are shown first, in this order. */
const firstShown: readonly number[] = [
  RoleAttributeType.EXP_HERO,
  HeroAttributeType.EXP_PET,
  RoleAttributeType.GOLD,
  RoleAttributeType.GEMS,
];

/** Adds equipment and war patterns to the bag. Currencies and goods arrive in messages of their own. */
function take(goods: readonly Goods[], equips: readonly EquipInfo[], wars: readonly WarInfo[]): Spoil[] {
  const bag = GameDataManager.ins;
  for (const equip of equips) bag.addBagItem(BagItemType.EQUIP, equip);
  for (const war of wars) bag.addBagItem(BagItemType.WAR_INFO, war);
  return [
    ...goods.map((entry) => new GoodsVo(entry)),
    ...equips.map((equip) => new EquipVo().parseBaseData(equip)),
    ...wars.map((war) => new WarInfoVo(war)),
  ];
}

const rankOf = (spoil: Spoil): number => {
  const rank = spoil instanceof GoodsVo ? firstShown.indexOf(spoil.id) : -1;
  return rank < 0 ? firstShown.length : rank;
};

/** The rewards of a fight. Passes on the kind of fight and the rewards in display order. */
export class ResFightEndHander extends on(Protocol.RES_FIGHT_END, (message) => {
  const items = take(message.goodsList, message.equipList, message.warList);
  const firsts = take(message.firstGoodsList, message.firstEquipList, message.firstWarList);
  for (const first of firsts) first.isFirst = true;
  items.push(...firsts);
  return { type: message.type, items: items.sort((a, b) => rankOf(a) - rankOf(b)) };
}) {}

export const alwaysOn: AlwaysOn = [ResFightEndHander];
