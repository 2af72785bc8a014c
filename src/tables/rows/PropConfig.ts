/** An item, from `prop.xml`. Equipment and currencies are not items. */
export class PropConfig {
  sid = 0;
  name = '';
  /** Lines are separated by a literal "\n". */
  desc = '';
  icon = '';
  quality = 0;
  /** Purpose of the item, a `PropType`. */
  effect = 0;
  /** Food: experience. Fragments: species of the dragon. Blueprint: displayed attribute type. */
  number1 = 0;
  /** Fragments: number needed for a whole. Blueprint: displayed attribute value. */
  number2 = 0;
  /** Fragments: minimum aptitude grade of the dragon. Blueprint: required mastery level. */
  number3 = 0;
  /** Fragments: name of the dragon. Blueprint: set of the crafted piece. */
  number5 = '';

  // Used only by the server.
  number4 = 0;
  intro = '';
  sortId = 0;
}
