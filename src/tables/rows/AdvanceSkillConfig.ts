/** A row of `advance_skill.xml`, used only by the server. */
export class AdvanceSkillConfig {
  sid = 0;
  elementType = 0;
  skillLevel = 0;
  skillName = '';
  skillIcon = '';
  skillEffect1 = '';
  skillEffect2 = '';
  skillEffect3 = '';
  skillCombination = '';
}
