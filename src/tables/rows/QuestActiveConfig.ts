/** A chest for daily activity points, from `task_active.xml`. */
export class QuestActiveConfig {
  sid = 0;
  /** Required activity points. */
  num = 0;
  award = '';
}
