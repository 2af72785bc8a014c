/** A chest for daily activity, of `task_active.xml`. */
export class QuestActiveConfig {
  sid = 0;
  /** The points that open it. */
  num = 0;
  award = '';
}
