import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { type Skill, talents } from '../fight/index.ts';
import type { Player } from '../Player.ts';

/** Talents for fights against monsters and against players are chosen apart. */
export enum TalentSet {
  PVE = 1,
  PVP = 2,
}

/** Used in a fight from a place of a set; all others help without. */
const ACTIVE = 1;

export const isActive = ({ world }: Player, sid: number): boolean =>
  world.tables.getRoleSkillConfig(sid)?.skillType === ACTIVE;

/** Each new level brings a point. */
export const talentPoints = (player: Player): number =>
  player.attribute(RoleAttributeType.LV) - 1 - player.state.talents.spent;

/** What the player brings into a fight. */
export function talentsFor(player: Player, set: TalentSet): Skill[] {
  const { learned, sets } = player.state.talents;
  return talents([...learned.filter((sid) => !isActive(player, sid)), ...(sets[set] ?? [])]);
}
