import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { type Skill, talents } from '../fight/index.ts';
import type { Player } from '../Player.ts';

/** Separate sets of active talents for fights against monsters and against players. */
export enum TalentSet {
  PVE = 1,
  PVP = 2,
}

/** Active talents are used from the slots of a set. All others are passive. */
const ACTIVE = 1;

export const isActive = ({ world }: Player, sid: number): boolean =>
  world.tables.getRoleSkillConfig(sid)?.skillType === ACTIVE;

/** Players get one talent point per level. */
export const talentPoints = (player: Player): number =>
  player.attribute(RoleAttributeType.LV) - 1 - player.state.talents.spent;

/** The passive talents, and the active ones of a set. */
export function talentsFor(player: Player, set: TalentSet): Skill[] {
  const { learned, sets } = player.state.talents;
  return talents([...learned.filter((sid) => !isActive(player, sid)), ...(sets[set] ?? [])]);
}
