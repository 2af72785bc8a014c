/** A clan quest of `clan_task.xml`. */
export class ClanTaskConfig {
  sid = 0;
  name = '';
  targetValue = 0;
  /** The activity points that it brings. */
  active = 0;
  exp = 0;
  gold = 0;
  /** The modules on the way to it; "0" for none. */
  turnId = '';

  // The server's own.
  icon = '';
  lv = 0;
  targetType = 0;
}
