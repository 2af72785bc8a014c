import { goodsIn } from '../lists';

/** A level of the altar, of `altar.xml`; its `sid` is the level + 1. */
export class AltarCoinfig {
  sid = 0;
  lv = 0;
  /** What leaving the level costs. */
  gold = 0;
  prop = '';
  atk = 0;
  def = 0;
  spd = 0;
  hp = 0;

  // The server's own.
  modelId = '';

  /** The items that leaving the level costs besides the gold. */
  getProp(): { id: number; num: number }[] {
    return goodsIn(this.prop);
  }
}
