import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';
import { sendTalents } from './talents.ts';
import { openPlaces } from './training.ts';

const PLACES_ADDED = 1;

/** Adds experience to the player and raises the level. */
export function growPlayer(player: Player, exp: number): void {
  const { tables } = player.world;
  let level = player.attribute(RoleAttributeType.LV);
  let held = player.attribute(RoleAttributeType.EXP_HERO) + exp;
  let step = tables.getRoleLevelConfig(level)?.exp ?? 0;
  while (step > 0 && held >= step) {
    held -= step;
    level++;
    step = tables.getRoleLevelConfig(level)?.exp ?? 0;
  }
  player.setAttribute(RoleAttributeType.EXP_HERO, step > 0 ? held : 0);
  if (level !== player.attribute(RoleAttributeType.LV)) setLevel(player, level);
}

/** Changes the level, and tells the client what it has unlocked. */
export function setLevel(player: Player, level: number): void {
  const places = openPlaces(player);
  player.setAttribute(RoleAttributeType.LV, level);
  openCells(player);
  sendTalents(player);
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
