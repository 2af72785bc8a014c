/** A daily quest of `task.xml`. */
export class QuestDailyConfig {
  sid = 0;
  name = '';
  icon = '';
  targetValue = 0;
  /** The activity points that it brings. */
  active = 0;
  exp = 0;
  gold = 0;
  gems = 0;
  /** The modules on the way to it; "0" for none. */
  turnId = '';

  // The server's own.
  lv = 0;
  sceneId = 0;
  targetType = 0;
}
