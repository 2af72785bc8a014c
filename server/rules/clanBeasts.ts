import { BattleType } from '../../src/core/enums/BattleType.ts';
import type { ClansBossLocationConfig } from '../../src/tables/rows/ClansBossLocationConfig.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { section } from '../sections.ts';
import type { World } from '../World.ts';
import { buildingLevel, type Clan, clanOf } from './clans.ts';
import { tellTaskNews } from './clanTasks.ts';
import { dayOf } from './days.ts';
import { fight, monsters } from './fights.ts';
import { count, Goal } from './goals.ts';
import { rewardHunter, rewardKiller } from './raidRewards.ts';
import { isOn, nextRaid } from './raids.ts';

/** The building whose level calls the beasts, by its `buildType`. */
const LURE = 3;
/** Fights that each member has in a raid. */
const FIGHTS = 3;

/** What a member did to one of the clan's beasts, and in which raid. */
export const huntOf = section('clanHunt', () => ({
  /** When the raid began and ended, in milliseconds. */
  raid: 0,
  end: 0,
  clan: 0,
  bossId: 0,
  fights: 0,
  damage: 0,
  isPaid: true,
}));

/** The beasts that a clan can fight; they come with those of the whole world. */
export const beastsOf = (world: World, clan: Clan): ClansBossLocationConfig[] =>
  world.tables.clanbossLocationDic.values.filter(({ buildLv }) => buildLv <= buildingLevel(world, clan, LURE));

/** Those who fought a clan's beast in a raid, the strongest first. */
export const huntersOf = (world: World, clan: number, bossId: number, raid = nextRaid(world.now()).begin): Player[] =>
  world.all
    .filter((one) => {
      const hunt = huntOf(one);
      return hunt.raid === raid && hunt.clan === clan && hunt.bossId === bossId;
    })
    .sort((a, b) => huntOf(b).damage - huntOf(a).damage);

export function healthOf(world: World, clan: number, bossId: number, raid?: number): number {
  const taken = huntersOf(world, clan, bossId, raid).reduce((sum, one) => sum + huntOf(one).damage, 0);
  return Math.max(0, (world.tables.getEnemyPropertyConfig(bossId)?.hp ?? 0) - taken);
}

/** The player's part in the raid that is on. */
const currentHunt = (player: Player) => {
  const hunt = huntOf(player);
  return hunt.raid === nextRaid(player.world.now()).begin ? hunt : undefined;
};

export const fightsLeft = (player: Player): number => FIGHTS - (currentHunt(player)?.fights ?? 0);

/** Fights a beast of the clan for as much damage as possible. */
export function attack(player: Player, bossId: number): void {
  const { world } = player;
  const clan = need(clanOf(player), Reason.NO_CLAN);
  const raid = nextRaid(world.now());
  const before = huntOf(player);
  if (!beastsOf(world, clan).some(({ sid }) => sid === bossId)) refuse(Reason.NO_CLAN_BEAST);
  if (!isOn(raid, world.now())) refuse(Reason.CLAN_RAID_OVER);
  if (before.bossId !== bossId && dayOf(before.raid) === dayOf(world.now())) refuse(Reason.OTHER_CLAN_BEAST_TODAY);
  if (fightsLeft(player) <= 0) refuse(Reason.NO_CHALLENGES);
  const left = need(healthOf(world, clan.id, bossId), Reason.CLAN_BEAST_KILLED);
  const { damage } = fight(player, BattleType.PVE_CLAN_GAINT, monsters(player, [bossId], left), bossId);
  const { fights, damage: sum } = currentHunt(player) ?? { fights: 0, damage: 0 };
  const { begin, end } = raid;
  const made = { fights: fights + 1, damage: sum + damage };
  Object.assign(before, { raid: begin, end, clan: clan.id, bossId, isPaid: false, ...made });
  tellTaskNews(player, () => count(player, Goal.CLAN_HUNT));
  if (healthOf(world, clan.id, bossId) === 0) rewardKiller(player, bossId);
}

/** Pays everybody who fought in a raid that is over, each beast's hunters by their rank. */
export function payHunters(world: World): void {
  const isDue = (one: Player) => !huntOf(one).isPaid && huntOf(one).end <= world.now();
  for (let due = world.all.find(isDue); due; due = world.all.find(isDue)) {
    const { clan, bossId, raid } = huntOf(due);
    const isKilled = healthOf(world, clan, bossId, raid) === 0;
    for (const [at, { id }] of huntersOf(world, clan, bossId, raid).entries()) {
      const hunter = need(world.edit(id), Reason.NO_PLAYER);
      huntOf(hunter).isPaid = true;
      rewardHunter(hunter, bossId, at + 1, isKilled);
    }
  }
}
