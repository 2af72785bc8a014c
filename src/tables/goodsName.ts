import { HeroAttributeType, RoleAttributeType } from '../core/enums';
import { ConfigManager } from './ConfigManager';

export type Names = Readonly<Partial<Record<number, string>>>;

const currencies: Names = {
  [RoleAttributeType.EXP_HERO]: '角色经验',
  [RoleAttributeType.GOLD]: '金贝',
  [HeroAttributeType.EXP_PET]: '宠物经验',
  [HeroAttributeType.SKILL_PET]: '宠物技能经验',
  [RoleAttributeType.EQUIP_SMELT]: '熔炼值',
  [RoleAttributeType.ARENA_COIN]: '竞技币',
  [RoleAttributeType.CLAN_COIN]: '部落币',
  [RoleAttributeType.EXPEDITION_COIN]: '远征币',
  [RoleAttributeType.DRAGON_FRIENDSHIP_COIN]: '龙之友谊',
  [RoleAttributeType.GEMS]: '钻石',
};

/**
 * The name of a currency, item, piece of equipment or egg. Rewards and prices refer to all of them by one id. `names`
 * overrides the default names.
 */
export function goodsName(id: number, names: Names = {}): string | undefined {
  const { ins } = ConfigManager;
  return names[id] ?? currencies[id] ?? (ins.getPropConfig(id) ?? ins.getEquipConfig(id) ?? ins.getEggConfig(id))?.name;
}
