/** A template for system notices, from `broadcast_info.xml`. */
export class BroadCastInfoConfig {
  sid = 0;
  /** The arguments replace each "%s" in order. */
  model = '';
}
