/** One level and rank of a dragon's or an enemy's skill, of `pet_skill.xml`. */
export class HeroSkillConfig {
  sid = 0;
  icon = '';
  name = '';
  skillDesc = '';
  /** 1 to 5. */
  lv = 0;
  /** Rounds between two uses; 0 for a passive skill. */
  cd = 0;
  /** Proficiency that the next level takes. */
  exp = 0;
  /** The next level; 0 at the top. */
  nextId = 0;
  rankLv = 0;
  rankSkillName = '';
  /** In ten-thousandths. */
  upRankprobability = 0;
  /** The next rank; 0 at the top. */
  rankNextId = 0;
  /** Starts with its `SkillEffect`; "0" for none. */
  skillEffect1 = '';
  skillEffect2 = '';
  skillEffect3 = '';
  /** The effect of the cast. */
  modelId = '';
  /** The effect of the hit. */
  subModelId = '';
  /** The bone point of the cast's effect. */
  modelType = 0;
  subModelType = 0;
  /** In ten-thousandths of a second. */
  modelTime = 0;
  subModelTime = 0;
  action = '';
  sound = '';
}
