/*
 * Decides by chance what a resident does for clan life in a tick. Clan members sometimes donate,
 * leaders also handle applicants and buildings, and residents without a clan look for one led by a
 * player. The chances turn average seconds into a roll per tick, so the pace depends on one tick
 * per second.
 */
import type { Player } from '../Player.ts';
import { ClanJob } from '../PlayerState.ts';
import { admit, applyForClan, decideApplication, Verdict } from '../rules/clanApplicants.ts';
import { upgradeBuilding } from '../rules/clanBuildings.ts';
import { giveByChance } from '../rules/clanDonations.ts';
import { type Clan, checkJoin, clanOf, clansOf, isFull, jobOf, leaderOf } from '../rules/clans.ts';

/** Average seconds between actions of each kind. */
const ACTION_SECONDS = { answering: 10, giving: 2400, building: 3600, choosing: 900, following: 40 };
/** Residents react to a clan's recruitment call for this many seconds. */
const CALL = 300;

/** Residents donate, upgrade buildings and answer applications. Those without a clan apply to clans led by players. */
export function tickResident(resident: Player): void {
  const { chance } = resident.world;
  const clan = clanOf(resident);
  if (!clan) seekClan(resident);
  else if (chance.onceIn(ACTION_SECONDS.giving)) giveByChance(resident, clan);
  else if (jobOf(resident) === ClanJob.LEADER) lead(resident, clan);
}

function lead(leader: Player, clan: Clan): void {
  const { chance, tables } = leader.world;
  // Takes just the first applicant per tick, so the queue empties one by one. A full clan rejects
  // instead of letting applicants wait.
  const [applicant] = clan.applicants;
  if (applicant && chance.onceIn(ACTION_SECONDS.answering)) {
    decideApplication(leader.world, clan, isFull(leader.world, clan) ? Verdict.REJECTED : Verdict.ACCEPTED, applicant);
  }
  if (!chance.onceIn(ACTION_SECONDS.building)) return;
  // Picks the first building in clan order that has a next level, suits the clan's level and can
  // be paid, which need not be the cheapest.
  const affordable = clan.buildings.find((sid) => {
    const row = tables.getClanBuild(sid);
    return row && row.nextBuild > 0 && row.clanLevel <= clan.lv && row.cost <= clan.money;
  });
  if (affordable) upgradeBuilding(leader, affordable);
}

function seekClan(resident: Player): void {
  const { world } = resident;
  const { chance } = world;
  if (!chance.onceIn(ACTION_SECONDS.following)) return;
  // A clan without a leader falls back to the resident itself, counts as led by a resident and is
  // left out.
  const led = clansOf(world).filter(({ id }) => !(leaderOf(world, id) ?? resident).isResident);
  // A call works for 299 seconds and has ended at 300.
  const calling = led.find(({ calledAt }) => world.seconds - calledAt < CALL);
  // This roll comes after the one above, so their rates multiply: 900 / 40 = 22.5, and 40 × 22.5
  // gives an average of 900 seconds. A calling clan skips it and is joined after about 40.
  const clan =
    calling ?? (chance.onceIn(ACTION_SECONDS.choosing / ACTION_SECONDS.following) ? chance.pick(led) : undefined);
  if (!clan) return;
  checkJoin(resident, clan);
  if (clan.isCheckJoin) applyForClan(resident, clan);
  else admit(resident, clan);
}
