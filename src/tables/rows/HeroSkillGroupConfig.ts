/** The skills that a dragon kind can study, of `pet_skill_group.xml`. */
export class HeroSkillGroupConfig {
  sid = 0;
  /** Skills with their weights. */
  mainPool = '';
  subPool = '';

  // The server's own.
  emptyProb = 0;

  /** Every skill of both pools, once. */
  getStudySkillIds(): number[] {
    const entries = `${this.mainPool};${this.subPool}`.split(';');
    return [...new Set(entries.map((entry) => Number(entry.split(',')[0])))];
  }
}
