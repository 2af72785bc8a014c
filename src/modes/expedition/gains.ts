/*
 * Builds the reward lines for a chest from its table row: the expedition coins first, then the
 * parsed items in the order of their keys.
 */
import { RoleAttributeType } from '../../core';
import type { ExpeditionConfig } from '../../tables';
import { type Gain, gainsOf } from '../../ui';

/** The contents of a claimed chest, as floating lines. */
export function chestGains(row: ExpeditionConfig): Gain[] {
  const items = row.praseReward();
  const goods = items.keys.map((id) => ({ id: Number(id), num: items.get(id) ?? 0 }));
  return gainsOf([{ id: RoleAttributeType.EXPEDITION_COIN, num: row.money }, ...goods], { before: '您获得了' });
}
