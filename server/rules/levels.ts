import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClientComData } from '../../src/tables/ClientComData.ts';
import type { Player } from '../Player.ts';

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
  if (level === player.attribute(RoleAttributeType.LV)) return;
  player.setAttribute(RoleAttributeType.LV, level);
  openCells(player);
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
