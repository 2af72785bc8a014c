import { EquipAttType } from '../core/enums';

/** An attribute bonus of equipment. */
export class EquipAttVo {
  /** An `EquipAttType`. */
  type = 0;
  value = 0;
  /** Whether the value is in ten-thousandths. */
  IsPer = false;

  constructor(info?: { type: number; value: number }) {
    if (!info) return;
    this.type = info.type;
    this.value = info.value;
    this.GetIsPer();
  }

  GetIsPer(): boolean {
    this.IsPer = this.type >= EquipAttType.ATT_BFB && this.type <= EquipAttType.SOURCE_DAMAGE_BFB;
    return this.IsPer;
  }
}
