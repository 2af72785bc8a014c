/*
 * Turns a row of the enemy table into a figure for the enemy side of the grid.
 */
import { ConfigManager } from '../../tables/ConfigManager';
import { BaseRoleVo } from './BaseRoleVo';

/** An enemy of the idle fight. */
export class MasterNPCVo extends BaseRoleVo {
  override isEnemy = true;
  /** Row id in the enemy table. */
  sid = 0;

  override initBaseData(sid: number): void {
    this.sid = sid;
    // `lineupGrid` must be set by now; it tells apart enemies that share a row.
    this.roleId = `${sid}_${this.lineupGrid}`;
    this.dieAttTimes = 3;
    const enemy = ConfigManager.ins.getEnemyPropertyConfig(sid);
    if (!enemy) return;
    this.modelId = `${enemy.modelId}${enemy.getWeightImage()}`;
    this.scale = enemy.modelSize / 10000;
    this.rootScale = enemy.scale / 10000;
    this.name = enemy.name;
  }
}
