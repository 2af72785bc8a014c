/** A talent skill of the player, of `hero_skill.xml`. */
export class RoleSkillConfig {
  sid = 0;
  elementType = 0;
  skillName = '';
  skillDescription = '';
  skillIcon = '';
  skillLevelLimit = 0;
  /** The skill's cell in the talent tree. */
  skilPosition = 0;
  /** The skills that follow; "0" for none. */
  rearSkillId = '';
  /** What the skill can turn into at its top level; 0 for nothing. */
  skillLink1 = 0;
  skillLink2 = 0;
  /** Starts with its `SkillEffect`; "0" for none. */
  skillEffect1 = '';
  skillEffect2 = '';
  skillEffect3 = '';
  modelType = 0;
  subModelType = 0;
  /** In ten-thousandths of a second. */
  modelTime = 0;
  subModelTime = 0;
  modelId = '';
  subModelId = '';
  heroAction = '';
  heroSound = '';

  // The server's own.
  skillType = 0;
  skillLevel = 0;
  preSkillId = '';
  nextSkillId = 0;
  mp = 0;
  skillPoints = 0;
  cd = 0;
  skillCombination = '';
}
