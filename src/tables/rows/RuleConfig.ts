/** The text of an explanation, of `rule.xml`. */
export class RuleConfig {
  sid = 0;
  title = '';
  desc = '';
}
