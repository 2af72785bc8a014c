import { BattleType, SkillEffect } from '../../core/enums';
import { battleLayout, cellCenter } from '../battleGrids';
import type { BuffInfo } from './BuffInfo';

/** Types that describe a hit rather than a lasting buff. */
const momentary: readonly number[] = [SkillEffect.TYPE66, SkillEffect.TYPE67];

/** A figure on a battle grid. It is created empty and then filled. */
export class BaseRoleVo {
  roleId = '';
  /** Name of the skeletal model. */
  modelId = '';
  scale = 1;
  /** Scale of the skeleton itself. */
  rootScale = 1;
  name = '';
  /** Slot in the lineup of its side; -1 for none. */
  lineupGrid = -1;
  isEnemy = false;
  hp = 0;
  /** True until a fight starts. */
  isDeath = true;

  gridX = 0;
  gridY = 0;
  posPoint = { x: 0, y: 0 };

  speed = 0;
  /** Hits it survives in the idle fight, and how many are left in this wave. */
  dieAttTimes = 0;
  battleDieAttTimes = 0;
  /** Whether it has attacked in this turn of the idle fight. */
  isAtted = false;

  private tempBuffs: readonly BuffInfo[] | undefined;

  parseBaseData(from: object | undefined): this {
    return Object.assign(this, from);
  }

  initBaseData(..._about: unknown[]): void {}

  /** Moves the figure to the cell of its slot for that fight type, or to the first cell if the slot has none. */
  initRowColPos(fight: BattleType = BattleType.PVE_FALSE): void {
    const layout = battleLayout(fight);
    if (!layout) return;
    const cells = this.isEnemy ? layout.battleEnemyGrid : layout.battleHeroGrid;
    const cell = cells[this.lineupGrid] ?? ([0, 0] as const);
    [this.gridX, this.gridY] = cell;
    this.posPoint = cellCenter(layout, cell);
  }

  /** Returns buffs that were not there at the previous call, one per type. The first call returns all. */
  getNewBuffs(buffs: readonly BuffInfo[]): BuffInfo[] {
    const before = this.tempBuffs;
    this.tempBuffs = [...buffs];
    if (!before) return [...buffs];
    const known = new Set([...momentary, ...before.map(({ type }) => type)]);
    const fresh = buffs.filter(({ type }) => !known.has(type));
    return [...new Map(fresh.map((buff) => [buff.type, buff])).values()];
  }
}
