import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { RankPlayerInfo } from '../../src/net/messages.ts';
import type { Player } from '../Player.ts';
import type { World } from '../World.ts';
import { clanOf } from './clans.ts';

const SHOWN = 50;

/** All players by descending value. Players with value 0 are not ranked. */
export const rankedBy = ({ all }: World, valueOf: (one: Player) => number): Player[] =>
  all.filter((one) => valueOf(one) > 0).sort((a, b) => valueOf(b) - valueOf(a));

/** The player's rank by a value, and the first ranked players. */
export function ranking(
  player: Player,
  valueOf: (one: Player) => number,
): { place: number | undefined; rankList: RankPlayerInfo[] } {
  const ranked = rankedBy(player.world, valueOf);
  const place = ranked.indexOf(player) + 1;
  return { place: place || undefined, rankList: boardOf(ranked, valueOf) };
}

/** The first ranked players, with the displayed value. */
export const boardOf = (ranked: readonly Player[], valueOf: (one: Player) => number): RankPlayerInfo[] =>
  ranked.slice(0, SHOWN).map((one) => lineOf(one, valueOf(one)));

const lineOf = (player: Player, num: number): RankPlayerInfo => ({
  playerId: player.id,
  playerName: player.state.name,
  gender: player.state.gender,
  fashionBody: player.attribute(RoleAttributeType.FASHION_BODY),
  fashionBorder: player.attribute(RoleAttributeType.FASHION_BORDER),
  clanName: clanOf(player)?.name ?? '',
  vipId: player.attribute(RoleAttributeType.VIP),
  num,
});
