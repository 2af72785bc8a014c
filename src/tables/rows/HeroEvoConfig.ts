/** An evolution step at a quality, from `pet_evo.xml`. */
export class HeroEvoConfig {
  sid = 0;
  level = 0;
  quality = 0;
  /** Required number of evolution items. */
  num = 0;
  goldRatio = 0;

  // Used only by the server.
  reqQuality = 0;
  item = 0;
}
