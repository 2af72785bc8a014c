/** A chest for clan activity points, from `clan_task_active.xml`. */
export class ClanTaskActiveConfig {
  sid = 0;
  /** Required activity points. */
  num = 0;
  award = '';
}
