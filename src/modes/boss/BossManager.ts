import type { Sprite } from '../../engine';
import type { BossManager as Beasts } from '../../home/map/beasts';
import type { MapWorldViewUI } from '../../home/map/MapWorldViewUI';
import type { BossInfo } from '../../net';
import { BossStandMedator } from './BossStandMedator';
import { BossVo } from './BossVo';

/** Adds the stands of a raid's bosses to the world map and removes them together. */
export class BossManager implements Beasts {
  private arr_Boss: BossStandMedator[] = [];

  /**
   * A boss without table rows is skipped, and so is one that already has a stand: the list arrives twice if the player
   * has left the map and returned before the first answer.
   */
  setBossArrayInfo(box: Sprite, data: BossInfo, map: MapWorldViewUI, whenOver: () => unknown): void {
    const boss = new BossVo(data);
    if (!boss.awards || !boss.enemyPropertyConfig) return;
    if (this.arr_Boss.some(({ bossVo }) => bossVo.bossId === boss.bossId)) return;
    this.arr_Boss.push(new BossStandMedator(box, boss, map, whenOver).open());
  }

  destroyArr_Boss(): void {
    for (const stand of this.arr_Boss.splice(0)) stand.dispose();
  }
}
