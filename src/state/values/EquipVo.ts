import { EquipAttType } from '../../core/enums';
import type { EquipAttInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import type { EquipConfig } from '../../tables/rows';
import { BaseVo } from './BaseVo';

/** Power gained per point of an attribute, or per whole percent. */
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

/** A piece of equipment. It is created empty and then filled from a message or another piece. */
export class EquipVo extends BaseVo {
  equipId = 0n;
  configId = 0;
  /** 1 once the piece has been equipped. */
  binding = 0;
  lock = 0;
  /** Intensify level. */
  addLv = 0;
  /** The intensify bonus as sent by the server. */
  AddValue = 0;
  att: EquipAttInfo | undefined;
  /** Extra attributes. */
  attList: EquipAttInfo[] = [];
  /** The last result of `CalEquipFight`. */
  Fight = -1;
  isNew = false;
  /** Whether it is a reward for the first clearance of a gate. */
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

  /** The bonus that an intensify level adds to the main attribute. */
  bonusAt(level: number = this.addLv): number {
    if (level <= 0) return 0;
    const quality = this.getEquipConfig()?.quality ?? 0;
    const row = ConfigManager.ins.getEquipIntensifyConfig((quality + 1) * 1000 + level - 1);
    return row?.getIntensifyVal(this.att?.value ?? 0) ?? 0;
  }
}
