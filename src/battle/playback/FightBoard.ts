import { type BattleReportDataType, EventManager, fire } from '../../core';
import type { BaseRole } from '../display';
import { BattleReportData } from '../report/BattleReportData';
import type { BattleReportVo } from '../report/BattleReportVo';
import type { BloodUpdate } from './BossBattleData';

/** Shows turns, hit points and buffs of a playback, and writes the battle report. */
export interface FightBoard {
  turn(atkId: string): void;
  update(role: BaseRole, change: BloodUpdate): void;
  report(type: BattleReportDataType, about: Partial<BattleReportVo>): void;
}

/** On the battle tab: the HP panel and the battle report. */
export const panelBoard: FightBoard = {
  turn(atkId) {
    fire(EventManager.PVE_BOSS_BLOOD_ATK_UPDATE, { atkId });
  },
  update(_role, change) {
    fire(EventManager.PVE_BOSS_BLOOD_UPDATE, change);
  },
  report(type, about) {
    BattleReportData.ins.addBattleReportVo(type, about);
  },
};

/** On fight screens: bars and buffs over the figures. */
export const overheadBoard: FightBoard = {
  turn() {},
  update(role, { percent, buffList }) {
    if (buffList) role.updateBuffView(buffList);
    if (percent !== undefined) role.setBlood(1 - percent);
  },
  report() {},
};
