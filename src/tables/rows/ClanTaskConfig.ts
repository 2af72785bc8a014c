/** A clan quest, from `clan_task.xml`. */
export class ClanTaskConfig {
  sid = 0;
  name = '';
  targetValue = 0;
  /** Activity points gained. */
  active = 0;
  exp = 0;
  gold = 0;
  /** Modules to open to reach the quest's target; "0" for none. */
  turnId = '';

  // Used only by the server.
  icon = '';
  lv = 0;
  targetType = 0;
}
