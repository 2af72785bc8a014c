/** A skin of a dragon species, from `skin.xml`. */
export class HeroSkinConfig {
  sid = 0;
  petConfigId = 0;
  /** Skin number, appended to the species' icon and model names. */
  image = 0;
  boxColor = 0;
  /** Item id and count of the reward for collecting the skin. */
  award = '';
  /** Lines are separated by a literal "\n". */
  accessWay = '';
}
