import type { MasterNPCVo } from './MasterNPCVo';

/** One wave of the idle fight. */
export class EnemyData {
  masterNPCVos: MasterNPCVo[] = [];

  get enemySum(): number {
    return this.masterNPCVos.length;
  }
}
