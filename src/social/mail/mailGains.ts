import { HeroAttributeType, RoleAttributeType } from '../../core';
import type { MailVo } from '../../state';
import { ConfigManager } from '../../tables';
import type { Gain } from '../../ui';

const names: Partial<Record<number, string>> = {
  [RoleAttributeType.EXP_HERO]: '人物经验',
  [RoleAttributeType.GOLD]: '金贝',
  [RoleAttributeType.GEMS]: '钻石',
  [HeroAttributeType.EXP_PET]: '宠物经验',
  [RoleAttributeType.EQUIP_SMELT]: '精炼值',
  [RoleAttributeType.ARENA_COIN]: '竞技币',
  [RoleAttributeType.CLAN_COIN]: '部落币',
  [RoleAttributeType.EXPEDITION_COIN]: '远征币',
  [RoleAttributeType.DRAGON_FRIENDSHIP_COIN]: '龙之友谊',
};

const nameOf = (id: number): string => {
  const tables = ConfigManager.ins;
  return (tables.getPropConfig(id) ?? tables.getEquipConfig(id) ?? tables.getEggConfig(id))?.name ?? '';
};

/** What floats up when the attachments of a mail have been handed out. */
export function mailGains({ goodsList, equipList, eggList }: MailVo): Gain[] {
  const tables = ConfigManager.ins;
  const piece = (id: number, row: { name: string } | undefined) => (row ? { id, text: `你获得了:${row.name}*1` } : []);
  return [
    ...goodsList.map(({ id, num }) => {
      return { id, text: `你获得了:${names[id] ?? nameOf(id)}×${num}` };
    }),
    ...equipList.flatMap(({ configId }) => piece(configId, tables.getEquipConfig(configId))),
    ...eggList.flatMap(({ configId }) => piece(configId, tables.getEggConfig(configId))),
  ];
}
