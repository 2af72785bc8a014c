/** A help text, from `rule.xml`. */
export class RuleConfig {
  sid = 0;
  title = '';
  desc = '';
}
