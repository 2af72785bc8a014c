/** One evolution step at one quality, of `pet_evo.xml`. */
export class HeroEvoConfig {
  sid = 0;
  level = 0;
  quality = 0;
  /** How many of the evolution item it takes. */
  num = 0;
  goldRatio = 0;

  // The server's own.
  reqQuality = 0;
  item = 0;
}
