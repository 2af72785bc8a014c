/** A dragon level, from `pet_level.xml`. */
export class HeroLevelConfig {
  sid = 0;
  /** Experience for the next level; 0 at the highest level. */
  exp = 0;
}
