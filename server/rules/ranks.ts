import type { Player } from '../Player.ts';
import { clanOf } from './clans.ts';
import { faceOf } from './faces.ts';

const SHOWN = 50;

/** The player's rank by a value, and the first ranked players. Players with value 0 are not ranked. */
export function ranking(player: Player, valueOf: (one: Player) => number) {
  const ranked = player.world.all.filter((one) => valueOf(one) > 0).sort((a, b) => valueOf(b) - valueOf(a));
  return { place: ranked.indexOf(player) + 1, rankList: boardOf(ranked, valueOf) };
}

/** The first ranked players, with the displayed value. */
export const boardOf = (ranked: readonly Player[], valueOf: (one: Player) => number) =>
  ranked.slice(0, SHOWN).map((one) => ({ ...faceOf(one), clanName: clanOf(one)?.name ?? '', num: valueOf(one) }));
