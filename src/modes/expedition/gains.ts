import { RoleAttributeType } from '../../core';
import { ConfigManager, type ExpeditionConfig } from '../../tables';
import type { Gain } from '../../ui';

const { GOLD, EXPEDITION_COIN } = RoleAttributeType;

/** What floats up when a chest is opened. */
export function gainsOf(row: ExpeditionConfig): Gain[] {
  const items = row.praseReward();
  const nameOf = (id: number) => (id === GOLD ? '金贝' : (ConfigManager.ins.getPropConfig(id)?.name ?? ''));
  return [
    { id: EXPEDITION_COIN, text: `您获得了远征币*${row.money}` },
    ...items.keys.map(Number).map((id) => ({ id, text: `您获得了${nameOf(id)}*${items.get(id)}` })),
  ];
}
