/** An item that is neither equipment nor currency, of `prop.xml`. */
export class PropConfig {
  sid = 0;
  name = '';
  /** Lines separated by a backslash and an "n". */
  desc = '';
  icon = '';
  quality = 0;
  /** What the item is for, a `PropType`. */
  effect = 0;
  /** The experience in food; the attribute that a blueprint promises. */
  number1 = 0;
  /** How many fragments make one whole; the value of that attribute. */
  number2 = 0;
  /** The mastery that a blueprint asks for. */
  number3 = 0;
  /** What the fragments become; the set of a blueprint's piece. */
  number5 = '';

  // The server's own.
  number4 = 0;
  intro = '';
  sortId = 0;
}
