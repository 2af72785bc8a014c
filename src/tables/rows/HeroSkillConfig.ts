/** A skill of a dragon or enemy at one level and rank, from `pet_skill.xml`. */
export class HeroSkillConfig {
  sid = 0;
  icon = '';
  name = '';
  skillDesc = '';
  /** 1 to 5. */
  lv = 0;
  /** Cooldown in rounds; 0 for a passive skill. */
  cd = 0;
  /** Proficiency for the next level. */
  exp = 0;
  /** Row id of the next level; 0 at the highest level. */
  nextId = 0;
  rankLv = 0;
  rankSkillName = '';
  /** Chance of a rank advance, in ten-thousandths. */
  upRankprobability = 0;
  /** Row id of the next rank; 0 at the highest rank. */
  rankNextId = 0;
  /** The first entry is the `SkillEffect`; "0" for none. */
  skillEffect1 = '';
  skillEffect2 = '';
  skillEffect3 = '';
  /** Effect of the cast. */
  modelId = '';
  /** Effect of the hit. */
  subModelId = '';
  /** Bone point of the cast effect. */
  modelType = 0;
  subModelType = 0;
  /** In ten-thousandths of a second. */
  modelTime = 0;
  subModelTime = 0;
  action = '';
  sound = '';
}
