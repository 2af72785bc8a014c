import { HeroAttributeType, RoleAttributeType } from '../../core';
import type { MailVo } from '../../state';
import { ConfigManager } from '../../tables';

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

/** What floats up when the attachments of a mail have been handed out. */
export function mailGains({ goodsList, equipList, eggList }: MailVo): string[] {
  const tables = ConfigManager.ins;
  const lines = [
    ...goodsList.map(({ id, num }) => `${names[id] ?? tables.getPropConfig(id)?.name ?? ''}×${num}`),
    ...equipList.flatMap(({ configId }) => tables.getEquipConfig(configId)?.name ?? []).map((name) => `${name}*1`),
    ...eggList.flatMap(({ configId }) => tables.getEggConfig(configId)?.name ?? []).map((name) => `${name}*1`),
  ];
  return lines.map((line) => `你获得了:${line}`);
}
