import { ConfigManager, type HeroSkillConfig, type RoleSkillConfig } from '../../tables';
import { RoleSpineAinName } from '../../ui/roles';

/** An effect at one of the bone points of a figure. */
export interface Effect {
  /** "0" for none. */
  readonly modelId: string;
  readonly bone: number;
  /** Delay in milliseconds. */
  readonly delay: number;
}

/** How a skill looks and sounds. */
export interface SkillShow {
  readonly name: string;
  /** The name in the battle report. */
  readonly hitName: string;
  readonly action: string;
  readonly sound: string;
  readonly cast: Effect;
  /** Its delay also applies to the hits. */
  readonly hit: Effect;
  /** The `SkillEffect` types of its effect columns. */
  readonly effectTypes: readonly number[];
}

const BODY = 5;

/** Used for skills without a table row. */
const unknownSkill: SkillShow = {
  name: '普攻',
  hitName: '受击',
  action: RoleSpineAinName.ATTACK,
  sound: '',
  cast: { modelId: 'common_attack', bone: BODY, delay: 500 },
  hit: { modelId: 'common_bite', bone: BODY, delay: 500 },
  effectTypes: [],
};

/** Table times are in ten-thousandths of a second. */
const milliseconds = (time: number): number => time / 10;

function showOf(row: HeroSkillConfig | RoleSkillConfig, name: string, action: string, sound: string): SkillShow {
  return {
    name,
    hitName: name,
    action,
    sound: sound === '0' ? '' : sound,
    cast: { modelId: row.modelId, bone: row.modelType, delay: milliseconds(row.modelTime) },
    hit: { modelId: row.subModelId, bone: row.subModelType, delay: milliseconds(row.subModelTime) },
    effectTypes: [row.skillEffect1, row.skillEffect2, row.skillEffect3].map((column) => Number.parseInt(column, 10)),
  };
}

/** A dragon's or monster's skill, or a talent of the player. */
export function skillShow(skillId: number, isTalent: boolean): SkillShow {
  if (isTalent) {
    const row = ConfigManager.ins.getRoleSkillConfig(skillId);
    return row ? showOf(row, row.skillName, row.heroAction, row.heroSound) : unknownSkill;
  }
  const row = ConfigManager.ins.getHeroSkillConfig(skillId);
  return row ? showOf(row, row.name, row.action, row.sound) : unknownSkill;
}
