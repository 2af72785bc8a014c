/** The template of a system notice, of `broadcast_info.xml`. */
export class BroadCastInfoConfig {
  sid = 0;
  /** Each "%s" is filled in order. */
  model = '';
}
