/*
 * Replaces a clan's building by its next level, paid from the clan's money. Each level is a table
 * row with its own id.
 */
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, Reason, refuse } from '../Refusal.ts';
import { clanWith } from './clanJobs.ts';

/** Upgrades a building with the clan's money. */
export function upgradeBuilding(player: Player, buildId: number): void {
  const { tables } = player.world;
  const clan = clanWith(player, 'isBuilding');
  const place = clan.buildings.indexOf(buildId);
  // A building the clan lacks has place -1, which turns the lookup into `false` and is refused.
  const row = need(place >= 0 && tables.getClanBuild(buildId), Reason.NO_CLAN_BUILDING);
  const next = need(tables.getClanBuild(row.nextBuild), Reason.CLAN_BUILDING_TOP);
  // Level and cost come from the current row, not the next. All refusals precede the payment.
  if (clan.lv < row.clanLevel) refuse(Reason.CLAN_LEVEL_TOO_LOW);
  if (clan.money < row.cost) refuse(Reason.CLAN_TOO_POOR);
  clan.money -= row.cost;
  clan.buildings[place] = next.sid;
  const buildInfo = { buildId: next.sid, buildLv: next.level };
  player.send(Protocol.RES_CLANS_BUILD_UP, { money: clan.money, buildInfo });
}
