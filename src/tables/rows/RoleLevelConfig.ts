/** A player level, from `hero_level.xml`. */
export class RoleLevelConfig {
  sid = 0;
  /** Experience for the next level; 0 at the highest level. */
  exp = 0;
  /** Gold received for one exchange of gems. */
  gold = 0;
}
