/** A dragon level of `pet_level.xml`. */
export class HeroLevelConfig {
  sid = 0;
  /** What leads to the next level; 0 at the top. */
  exp = 0;
}
