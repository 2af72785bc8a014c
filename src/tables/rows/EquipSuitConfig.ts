import { EquipAttVo } from '../EquipAttVo';
import { hooks } from '../hooks';
import { entriesOf } from '../lists';
import type { EquipConfig } from './EquipConfig';

/** An equipment set, from `equip_set.xml`. `sid` is the common prefix of the ids of its pieces. */
export class EquipSuitConfig {
  sid = 0;
  name = '';
  /** Bonuses: number of equipped pieces, attribute type and value. */
  info = '';
  ids = '';

  suitInfoArr: EquipAttVo[] | undefined;
  /** Number of equipped pieces for each bonus. */
  suitInfoCaseArr: number[] = [];
  infoCount = 0;
  suitCaseArr: (EquipConfig | undefined)[] | undefined;
  suitCaseCount = 0;

  GetSuitInfo(): EquipAttVo[] {
    this.GetSuitLength();
    if (this.suitInfoArr) return this.suitInfoArr;
    const bonuses = entriesOf(this.info);
    this.suitInfoCaseArr = bonuses.map(([pieces]) => Number(pieces));
    this.suitInfoArr = bonuses.map(([, type, value]) => new EquipAttVo({ type: Number(type), value: Number(value) }));
    return this.suitInfoArr;
  }

  /** The pieces of the set; undefined where a piece has no row. */
  GetSuitCase(): (EquipConfig | undefined)[] {
    this.GetSuitCaseLength();
    this.suitCaseArr ??= this.ids.split(',').map((id) => hooks.equip(id));
    return this.suitCaseArr;
  }

  GetSuitLength(): number {
    this.infoCount = this.info.split(';').length;
    return this.infoCount;
  }

  GetSuitCaseLength(): number {
    this.suitCaseCount = this.ids.split(',').length;
    return this.suitCaseCount;
  }
}
