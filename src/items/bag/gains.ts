/*
 * Turns goods into lines of text with a name and an amount, the name taken from the currencies
 * first, then from the tables, then from a general phrase.
 */
import { HeroAttributeType, RoleAttributeType } from '../../core';
import type { Goods } from '../../net';
import { ConfigManager } from '../../tables';
import type { Gain } from '../../ui/FloatLine';

/**
 * Looked up by the same id as goods, before any table.
 */
const currencies: Readonly<Record<number, string>> = {
  [RoleAttributeType.EXP_HERO]: '角色经验',
  [RoleAttributeType.GOLD]: '金贝',
  [RoleAttributeType.GEMS]: '钻石',
  [HeroAttributeType.EXP_PET]: '宠物经验',
  [RoleAttributeType.ARENA_COIN]: '竞技币',
  [RoleAttributeType.CLAN_COIN]: '部落币',
  [RoleAttributeType.EQUIP_SMELT]: '装备精炼值',
};

/**
 * The first two digits choose the table: 401011001 begins with 40 and is looked up among the
 * items.
 */
const rowOf = (id: number) =>
  String(id).startsWith('41') ? ConfigManager.ins.getEquipConfig(id) : ConfigManager.ins.getPropConfig(id);

/** What a chest held, line by line. */
export const gainsOf = (goods: readonly Goods[]): Gain[] =>
  goods.map(({ id, num }) => ({ id, text: `${currencies[id] ?? rowOf(id)?.name ?? '获得了'}*${num}` }));
