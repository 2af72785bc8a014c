import { EquipAttVo } from '../EquipAttVo';
import { hooks } from '../hooks';
import { entriesOf } from '../lists';
import type { EquipConfig } from './EquipConfig';

/** An equipment set of `equip_set.xml`; its `sid` is how the ids of its pieces begin. */
export class EquipSuitConfig {
  sid = 0;
  name = '';
  /** Pieces worn, attribute and value of each bonus. */
  info = '';
  ids = '';

  suitInfoArr: EquipAttVo[] | undefined;
  /** How many pieces each bonus takes. */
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

  /** The set's pieces; one that no table holds leaves its place empty. */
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
