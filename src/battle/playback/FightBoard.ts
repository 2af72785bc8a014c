import { type BattleReportDataType, EventManager, fire } from '../../core';
import { guarded } from '../../engine';
import type { BaseRole } from '../display';
import { BattleReportData } from '../report/BattleReportData';
import type { BattleReportVo } from '../report/BattleReportVo';
import type { BloodUpdate } from './BossBattleData';

/** Where a played fight shows whose turn it is, hit points and buffs, and where it is written down. */
export interface FightBoard {
  turn(atkId: string): void;
  update(role: BaseRole, change: BloodUpdate): void;
  report(type: BattleReportDataType, about: Partial<BattleReportVo>): void;
}

/** Fights on the battle tab have the HP panel, whose failures do not stop the fight, and the battle report. */
export const panelBoard: FightBoard = {
  turn(atkId) {
    guarded(() => fire(EventManager.PVE_BOSS_BLOOD_ATK_UPDATE, { atkId }), undefined);
  },
  update(_role, change) {
    guarded(() => fire(EventManager.PVE_BOSS_BLOOD_UPDATE, change), undefined);
  },
  report(type, about) {
    BattleReportData.ins.addBattleReportVo(type, about);
  },
};

/** On a fight screen everything hangs over the figures. */
export const overheadBoard: FightBoard = {
  turn() {},
  update(role, { percent, buffList }) {
    if (buffList) role.updateBuffView(buffList);
    if (percent !== undefined) role.setBlood(1 - percent);
  },
  report() {},
};
