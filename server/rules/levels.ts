import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { openPlaces } from './training.ts';

const PLACES_ADDED = 1;

/**
 * Converts experience to levels. `neededAt` returns the experience for the next level; 0 at the highest, where none is
 * kept.
 */
export function climb(
  lv: number,
  exp: number,
  neededAt: (lv: number) => number | undefined,
): [lv: number, exp: number] {
  const needed = neededAt(lv);
  if (!needed) return [lv, 0];
  return exp < needed ? [lv, exp] : climb(lv + 1, exp - needed, neededAt);
}

/** Adds experience to the player and raises the level. */
export function growPlayer(player: Player, gained: number): void {
  const { LV, EXP_HERO } = RoleAttributeType;
  const before = player.attribute(LV);
  const needed = (lv: number) => player.world.tables.getRoleLevelConfig(lv)?.exp;
  const [lv, exp] = climb(before, player.attribute(EXP_HERO) + gained, needed);
  player.setAttribute(EXP_HERO, exp);
  if (lv !== before) setLevel(player, lv);
}

/** Changes the level, and tells the client what it has unlocked. */
export function setLevel(player: Player, level: number): void {
  const places = openPlaces(player);
  player.setAttribute(RoleAttributeType.LV, level);
  openCells(player);
  if (openPlaces(player) > places) player.send(Protocol.RES_DRILL_GRID_INFO, { type: PLACES_ADDED, gridList: [] });
}

/** Unlocks the lineup cells of the player's level. */
export function openCells(player: Player): void {
  const { lineup } = player.state;
  const levels = ClientComData.petSlotUnlockLv.split(',').map(Number);
  const gridList = levels
    .map((level, gridId) => ({ level, gridId, petId: 0n }))
    .filter(({ level, gridId }) => level <= player.attribute(RoleAttributeType.LV) && !lineup[gridId])
    .map(({ gridId, petId }) => ({ gridId, petId }));
  lineup.push(...gridList);
  if (gridList.length > 0) player.send(Protocol.RESP_PET_GRID_INFO, { type: 1, gridList });
}
