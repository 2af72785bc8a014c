/** A row of `activity.xml`. The meaning of the arguments depends on the activity. */
export class ActivityConfig {
  sid = 0;
  /** Rules text; "0" for none. */
  desc = '';
  title = '';
  /** Activities are listed in descending order. */
  sortId = 0;
  arg1 = '';
  arg2 = '';
  arg3 = '';

  // Used only by the server.
  begin = '';
  end = '';
  endType = 0;
  icon = '';
  intro = '';
  arg4 = '';
  arg5 = '';
}
