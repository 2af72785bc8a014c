/** An activity of `activity.xml`; what its arguments mean is the activity's own matter. */
export class ActivityConfig {
  sid = 0;
  /** The rules; "0" for none. */
  desc = '';
  title = '';
  /** The larger, the further up in the list. */
  sortId = 0;
  arg1 = '';
  arg2 = '';
  arg3 = '';

  // The server's own.
  begin = '';
  end = '';
  endType = 0;
  icon = '';
  intro = '';
  arg4 = '';
  arg5 = '';
}
