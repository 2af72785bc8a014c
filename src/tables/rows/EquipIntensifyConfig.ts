import { Dictionary } from '../../engine/platform/dictionary';
import { entriesOf } from '../lists';

/** An intensify level at one quality, of `equip_intensify.xml`; its `sid` is (quality + 1) × 1000 + level. */
export class EquipIntensifyConfig {
  sid = 0;
  quality = 0;
  lv = 0;
  /** The highest level at this quality. */
  lvLimit = 0;
  /** In gold, for the next level. */
  cost = 0;
  prop = '';
  /** The chance of success in ten-thousandths. */
  prob = 0;
  /** How the bonus grows with the square of the level, with the level, and from the start, in ten-thousandths. */
  add1 = 0;
  add2 = 0;
  add3 = 0;

  // The server's own.
  extraProb = 0;
  extraPool = '';
  restore = '';

  propDic: Dictionary<string | undefined, string> | undefined;

  /** What this level adds to a piece's base attribute. */
  getIntensifyVal(baseVal: number): number {
    const square = (this.lv * this.lv * this.add1) / 10000;
    const linear = (this.lv * this.add2) / 10000;
    return Math.ceil(baseVal * (square + linear + this.add3 / 10000));
  }

  /** The stones for the next step with their counts, in the order of the column. */
  parseProp(): Dictionary<string | undefined, string> {
    if (this.propDic) return this.propDic;
    this.propDic = new Dictionary();
    for (const [id, count] of entriesOf(this.prop)) if (id) this.propDic.set(id, count);
    return this.propDic;
  }
}
