/*
 * Turns received goods into lines of text with name and amount. A fixed table supplies names for
 * currencies and experience, and other ids are looked up among the props.
 */
import { HeroAttributeType, RoleAttributeType } from '../../core';
import type { Goods } from '../../net';
import { ConfigManager } from '../../tables';
import type { Gain } from '../../ui';

/**
 * Names here win over the prop table. An id found in neither gives an empty name, leaving just the
 * amount.
 */
const names: Partial<Record<number, string>> = {
  [RoleAttributeType.EXP_HERO]: '角色经验',
  [RoleAttributeType.GOLD]: '金贝',
  [HeroAttributeType.EXP_PET]: '宠物经验',
  [HeroAttributeType.SKILL_PET]: '宠物技能经验',
  [RoleAttributeType.EQUIP_SMELT]: '熔炼值',
  [RoleAttributeType.ARENA_COIN]: '竞技币',
  [RoleAttributeType.CLAN_COIN]: '部落币（贡献）',
  [RoleAttributeType.EXPEDITION_COIN]: '远征币',
  [RoleAttributeType.GEMS]: '钻石',
};

/** What a growth quest has brought, one line for each. */
export const questGains = (goods: readonly Goods[]): Gain[] =>
  goods.map(({ id, num }) => ({
    id,
    text: `${names[id] ?? ConfigManager.ins.getPropConfig(id)?.name ?? ''}   X${num}`,
  }));
