import { Dictionary } from '../../engine/platform/dictionary';
import { entriesOf } from '../lists';

/** An intensify level at a quality, from `equip_intensify.xml`. `sid` is (quality + 1) × 1000 + level. */
export class EquipIntensifyConfig {
  sid = 0;
  quality = 0;
  lv = 0;
  /** Highest level for this quality. */
  lvLimit = 0;
  /** Price of the next level in gold. */
  cost = 0;
  prop = '';
  /** Chance of success, in ten-thousandths. */
  prob = 0;
  /** Coefficients of the bonus, in ten-thousandths: quadratic, linear and constant. */
  add1 = 0;
  add2 = 0;
  add3 = 0;

  // Used only by the server.
  extraProb = 0;
  extraPool = '';
  restore = '';

  propDic: Dictionary<string | undefined, string> | undefined;

  /** The bonus to the main attribute at this level. */
  getIntensifyVal(baseVal: number): number {
    const square = (this.lv * this.lv * this.add1) / 10000;
    const linear = (this.lv * this.add2) / 10000;
    return Math.ceil(baseVal * (square + linear + this.add3 / 10000));
  }

  /** Counts by stone id for the next level, in column order. */
  parseProp(): Dictionary<string | undefined, string> {
    if (this.propDic) return this.propDic;
    this.propDic = new Dictionary();
    for (const [id, count] of entriesOf(this.prop)) if (id) this.propDic.set(id, count);
    return this.propDic;
  }
}
