/** A daily quest, from `task.xml`. */
export class QuestDailyConfig {
  sid = 0;
  name = '';
  icon = '';
  targetValue = 0;
  /** Activity points gained. */
  active = 0;
  exp = 0;
  gold = 0;
  gems = 0;
  /** Modules to open to reach the quest's target; "0" for none. */
  turnId = '';

  // Used only by the server.
  lv = 0;
  sceneId = 0;
  targetType = 0;
}
