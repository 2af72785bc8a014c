import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';
import { Reason, refuse } from '../Refusal.ts';

const shortageReasons: Partial<Record<number, Reason>> = {
  [RoleAttributeType.GEMS]: Reason.TOO_FEW_GEMS,
  [RoleAttributeType.GOLD]: Reason.TOO_LITTLE_GOLD,
  [RoleAttributeType.EQUIP_SMELT]: Reason.TOO_LITTLE_SMELT,
  [RoleAttributeType.ARENA_COIN]: Reason.TOO_FEW_ARENA_COINS,
  [RoleAttributeType.CLAN_COIN]: Reason.TOO_FEW_CLAN_COINS,
  [RoleAttributeType.EXPEDITION_COIN]: Reason.TOO_FEW_EXPEDITION_COINS,
  [RoleAttributeType.DRAGON_FRIENDSHIP_COIN]: Reason.TOO_LITTLE_FRIENDSHIP,
};

export function add(player: Player, currency: number, amount: number): void {
  if (amount !== 0) player.setAttribute(currency, player.attribute(currency) + amount);
}

/** Takes a deposit. As it can be given back, it does not count as spent yet. */
export function take(player: Player, currency: number, amount: number): void {
  if (player.attribute(currency) < amount) refuse(shortageReasons[currency] ?? Reason.TOO_LITTLE);
  add(player, currency, -amount);
}

/** Counts gems towards the spending rewards. */
export function countSpent({ state }: Player, currency: number, amount: number): void {
  if (currency === RoleAttributeType.GEMS) state.spentGems += amount;
}

export function pay(player: Player, currency: number, amount: number): void {
  take(player, currency, amount);
  countSpent(player, currency, amount);
}

/** Price of the next purchase of the day. After the end of the list, `last` applies. */
export const priceOf = (prices: readonly number[], made: number, last = prices.at(-1) ?? 0): number =>
  prices[made] ?? last;
