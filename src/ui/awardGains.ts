/*
 * Turns claimed goods into lines for the floating gains: a name comes from the fixed map below
 * first, then from the prop table, then from the equipment table.
 */
import { HeroAttributeType, RoleAttributeType } from '../core';
import { ConfigManager } from '../tables';
import type { Gain } from './FloatLine';

const names: Partial<Record<number, string>> = {
  [RoleAttributeType.EXP_HERO]: '角色经验',
  [RoleAttributeType.GOLD]: '金贝',
  [RoleAttributeType.GEMS]: '钻石',
  [HeroAttributeType.EXP_PET]: '宠物经验',
  [HeroAttributeType.SKILL_PET]: '宠物技能经验',
  [RoleAttributeType.EQUIP_SMELT]: '熔炼值',
  [RoleAttributeType.ARENA_COIN]: '竞技币',
  [RoleAttributeType.CLAN_COIN]: '部落币',
  [RoleAttributeType.EXPEDITION_COIN]: '远征币',
};

/** What a claimed reward has brought, one line for each thing, such as "钻石x50". */
export const awardGains = (goods: readonly { id: number; num: number | bigint }[], times = 'x'): Gain[] =>
  goods.flatMap(({ id, num }) => {
    const tables = ConfigManager.ins;
    const name = names[id] ?? (tables.getPropConfig(id) ?? tables.getEquipConfig(id))?.name;
    // The empty array makes flatMap drop goods without a name, so the result can be shorter than
    // `goods`.
    return name ? { id, text: `${name}${times}${num}` } : [];
  });
