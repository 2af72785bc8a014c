/** A chest for the clan's activity, of `clan_task_active.xml`. */
export class ClanTaskActiveConfig {
  sid = 0;
  /** The points that open it. */
  num = 0;
  award = '';
}
