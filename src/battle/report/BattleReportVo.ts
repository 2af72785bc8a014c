import type { BattleReportDataType } from '../../core';
import { lines } from './lines';

/** A reward in the report. */
export interface ReportReward {
  readonly name: string;
  readonly num: number | bigint | string;
  readonly qualityInd: number;
}

/** One entry of the battle report; each kind uses some of its fields. */
export class BattleReportVo {
  atkName = '';
  defName = '';
  /** Damage, healing or the value of a buff, without a sign. */
  hurt = 0;
  skillName: string | undefined;
  buffInfos: readonly { readonly type: number }[] = [];
  /** The gate of the fight. */
  sceneName = '';
  rewardDatas: readonly ReportReward[] = [];

  constructor(
    readonly type: BattleReportDataType,
    about: Partial<Omit<BattleReportVo, 'type'>> = {},
  ) {
    Object.assign(this, about);
    this.hurt = Math.abs(this.hurt);
  }

  /** The line as rich text. */
  getReportDataHtml(): string {
    return lines[this.type](this);
  }
}
