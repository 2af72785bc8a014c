/** A skin of a dragon kind, of `skin.xml`. */
export class HeroSkinConfig {
  sid = 0;
  petConfigId = 0;
  /** Appended to the kind's icon and model names. */
  image = 0;
  boxColor = 0;
  /** One item and its count, given for collecting the skin. */
  award = '';
  /** Lines separated by a backslash and an "n". */
  accessWay = '';
}
