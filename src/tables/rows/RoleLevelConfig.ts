/** A player level of `hero_level.xml`. */
export class RoleLevelConfig {
  sid = 0;
  /** What leads to the next level; 0 at the top. */
  exp = 0;
  /** What one exchange of gems brings at this level. */
  gold = 0;
}
