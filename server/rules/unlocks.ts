import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import type { Player } from '../Player.ts';

export const hasReached = (player: Player, gate: number, level: number): boolean =>
  player.attribute(RoleAttributeType.MAP_SCENE_MAX_ID) >= gate && player.attribute(RoleAttributeType.LV) >= level;

/** Whether the player has unlocked a module, by its id in `module.xml`. */
export function isUnlocked(player: Player, moduleId: number): boolean {
  const module = player.world.tables.getModuleConfig(moduleId);
  return !module || hasReached(player, module.openScene, module.openLv);
}
