import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { ClansDonateLogInfo, Goods } from '../../src/net/messages.ts';
import type { ClanDonateConfig } from '../../src/tables/rows/ClanDonateConfig.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { dailySection } from '../sections.ts';
import type { World } from '../World.ts';
import { type Clan, clanOf } from './clans.ts';
import { notifyOfTasks } from './clanTasks.ts';
import { add, pay } from './currencies.ts';
import { dayOf } from './days.ts';
import { count, Goal } from './goals.ts';
import { give, goodsOf } from './rewards.ts';

const KEPT = 50;

/** The player's donations of the day by id, and the chests they have opened. */
export const gifts = dailySection('clanGifts', () => ({
  given: {} as Record<string, number>,
  chests: [] as number[],
}));

/** The clan's donation totals of the day. */
export function todayOf({ now }: World, clan: Clan): Clan['today'] {
  const day = dayOf(now());
  if (clan.today.day !== day) clan.today = { day, progress: 0, money: 0 };
  return clan.today;
}

/** Donates to the clan, within the daily limit. */
export function donate(player: Player, donateId: number): ClansDonateLogInfo {
  const clan = need(clanOf(player), Reason.NO_CLAN);
  const kind = need(player.world.tables.getClanDonate(donateId), Reason.BAD_REQUEST);
  if (player.attribute(Attribute.VIP) - 1 < kind.vipLv) refuse(Reason.VIP_TOO_LOW);
  if ((gifts(player).given[donateId] ?? 0) >= kind.count) refuse(Reason.BOUGHT_ALL);
  pay(player, kind.costType, kind.costNum);
  return contribute(player, clan, kind);
}

/** Adds a donation that has been paid for. */
function contribute(player: Player, clan: Clan, kind: ClanDonateConfig): ClansDonateLogInfo {
  const { world, state } = player;
  const { given } = gifts(player);
  given[kind.sid] = (given[kind.sid] ?? 0) + 1;
  if (state.membership) state.membership.gx += kind.clanGx;
  add(player, Attribute.CLAN_COIN, kind.clanGx);
  addWealth(world, clan, kind);
  const entry = { playerName: state.name, donateId: kind.sid, time: world.seconds };
  clan.donations = [entry, ...clan.donations].slice(0, KEPT);
  notifyOfTasks(player, () => count(player, Goal.CLAN_GIFT));
  return entry;
}

/** Makes a random donation of a resident, within the daily limits but free of charge. */
export function giveByChance(resident: Player, clan: Clan): void {
  const { tables, chance } = resident.world;
  const { given } = gifts(resident);
  const kinds = tables.clanDonateDic.values.filter(({ sid, count: most }) => (given[sid] ?? 0) < most);
  const kind = chance.pick(kinds);
  if (kind) contribute(resident, clan, kind);
}

/** Adds money and experience to the clan, up to the daily limit. */
function addWealth(world: World, clan: Clan, { progress, clanMoney }: ClanDonateConfig): void {
  const today = todayOf(world, clan);
  const limit = world.tables.getClanLevel(clan.lv)?.donateLimitMoney ?? 0;
  const gain = Math.min(clanMoney, Math.max(0, limit - today.money));
  today.progress += progress;
  today.money += gain;
  clan.money += gain;
  clan.exp += gain;
  for (let next = needed(world, clan); next > 0 && clan.exp >= next; next = needed(world, clan)) {
    clan.exp -= next;
    clan.lv++;
  }
}

/** Experience for the next level; 0 at the highest level. */
const needed = ({ tables }: World, { lv }: Clan): number => tables.getClanLevel(lv)?.exp ?? 0;

/** Opens a chest that the clan's donations of the day have unlocked. */
export function openChest(player: Player, rewardId: number): Goods[] {
  const { world } = player;
  const clan = need(clanOf(player), Reason.NO_CLAN);
  const chest = need(world.tables.getClanDonateReward(rewardId), Reason.NO_REWARD);
  const { chests } = gifts(player);
  if (todayOf(world, clan).progress < chest.count) refuse(Reason.GOAL_NOT_REACHED);
  if (chests.includes(rewardId)) refuse(Reason.ALREADY_CLAIMED);
  chests.push(rewardId);
  return give(player, goodsOf(chest.reward));
}
