import { goodsIn } from '../lists';

/** An altar level, from `altar.xml`. `sid` is the level + 1. */
export class AltarCoinfig {
  sid = 0;
  lv = 0;
  /** Price of the upgrade to the next level. */
  gold = 0;
  prop = '';
  atk = 0;
  def = 0;
  spd = 0;
  hp = 0;

  // Used only by the server.
  modelId = '';

  /** Items required for the upgrade in addition to gold. */
  getProp(): { id: number; num: number }[] {
    return goodsIn(this.prop);
  }
}
