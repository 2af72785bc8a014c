/** A talent skill of the player, from `hero_skill.xml`. */
export class RoleSkillConfig {
  sid = 0;
  elementType = 0;
  skillName = '';
  skillDescription = '';
  skillIcon = '';
  skillLevelLimit = 0;
  /** Cell in the talent tree. */
  skilPosition = 0;
  /** Skills that follow in the tree; "0" for none. */
  rearSkillId = '';
  /** Skills it can become at its highest level; 0 for none. */
  skillLink1 = 0;
  skillLink2 = 0;
  /** The first entry is the `SkillEffect`; "0" for none. */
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

  // Used only by the server.
  skillType = 0;
  skillLevel = 0;
  preSkillId = '';
  nextSkillId = 0;
  mp = 0;
  skillPoints = 0;
  cd = 0;
  skillCombination = '';
}
