/** Skills that a dragon species can learn, from `pet_skill_group.xml`. */
export class HeroSkillGroupConfig {
  sid = 0;
  /** Skill ids with weights. */
  mainPool = '';
  subPool = '';

  // Used only by the server.
  emptyProb = 0;

  /** The skills of both pools, without duplicates. */
  getStudySkillIds(): number[] {
    const entries = `${this.mainPool};${this.subPool}`.split(';');
    return [...new Set(entries.map((entry) => Number(entry.split(',')[0])))];
  }
}
