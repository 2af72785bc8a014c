import { EquipAttType } from '../../core/enums';
import type { EquipAttInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import type { EquipConfig } from '../../tables/rows';
import { BaseVo } from './BaseVo';

/** What one point, or one whole per cent, of an attribute adds to a piece's power. */
const weights: Partial<Record<EquipAttType, number>> = {
  [EquipAttType.HP]: 1,
  [EquipAttType.DEFENSE]: 2,
  [EquipAttType.SPEED]: 3,
  [EquipAttType.ATT]: 6,
  [EquipAttType.CRIT_BFB]: 150,
  [EquipAttType.CRIT_DAMAGE_BFB]: 150,
  [EquipAttType.TENACITY_BFB]: 150,
  [EquipAttType.REDUCEDAMAGE_BFB]: 300,
  [EquipAttType.DODGE_BFB]: 300,
  [EquipAttType.HITBUFF_BFB]: 50,
  [EquipAttType.DODGEBUFF_BFB]: 50,
  [EquipAttType.HP_ADD_BFB]: 50,
};

/** A piece of equipment. It is built empty and then filled, also from another piece with its marks. */
export class EquipVo extends BaseVo {
  equipId = 0n;
  configId = 0;
  /** 1 once it has been worn. */
  binding = 0;
  lock = 0;
  /** The intensify level. */
  addLv = 0;
  /** The bonus as the server keeps it. */
  AddValue = 0;
  att: EquipAttInfo | undefined;
  /** Extra attributes. */
  attList: EquipAttInfo[] = [];
  /** The power last worked out. */
  Fight = -1;
  isNew = false;
  /** Given for the first clearance of a gate. */
  isFirst = false;

  getEquipConfig(): EquipConfig | undefined {
    return ConfigManager.ins.getEquipConfig(this.configId);
  }

  CalEquipFight(): number {
    const { type = 0, value = 0 } = this.att ?? {};
    const base = this.GetAttFight(type, value + this.bonusAt());
    this.Fight = this.attList.reduce((power, extra) => power + this.GetAttFight(extra.type, extra.value), base);
    return this.Fight;
  }

  GetAttFight(type: EquipAttType, value: number): number {
    const weight = weights[type] ?? 0;
    return type <= EquipAttType.SOURCE_DAMAGE_BFB ? (value * weight) / 100 : value * weight;
  }

  /** What a level adds to the piece's own attribute. */
  bonusAt(level: number = this.addLv): number {
    if (level <= 0) return 0;
    const quality = this.getEquipConfig()?.quality ?? 0;
    const row = ConfigManager.ins.getEquipIntensifyConfig((quality + 1) * 1000 + level - 1);
    return row?.getIntensifyVal(this.att?.value ?? 0) ?? 0;
  }
}
