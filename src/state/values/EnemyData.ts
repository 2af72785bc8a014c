import type { MasterNPCVo } from './MasterNPCVo';

/** A wave of enemies in the idle fight. */
export class EnemyData {
  masterNPCVos: MasterNPCVo[] = [];

  get enemySum(): number {
    return this.masterNPCVos.length;
  }
}
