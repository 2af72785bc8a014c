import { BattleType, SkillEffect } from '../../core/enums';
import { battleLayout, cellCenter } from '../battleGrids';
import type { BuffInfo } from './BuffInfo';

/** Types that tell what happened in a hit and never stay on a fighter. */
const momentary: readonly number[] = [SkillEffect.TYPE66, SkillEffect.TYPE67];

/** Anything that stands on a battle grid. It is built empty and then filled. */
export class BaseRoleVo {
  roleId = '';
  /** The skeletal model. */
  modelId = '';
  scale = 1;
  /** Of the skeleton itself. */
  rootScale = 1;
  name = '';
  /** The slot in its side's lineup; -1 outside. */
  lineupGrid = -1;
  isEnemy = false;
  hp = 0;
  /** Until a fight brings the figure to life. */
  isDeath = true;

  gridX = 0;
  gridY = 0;
  posPoint = { x: 0, y: 0 };

  speed = 0;
  /** Hits that it takes before it falls in the idle fight, and how many of them are left in this wave. */
  dieAttTimes = 0;
  battleDieAttTimes = 0;
  /** It has attacked in this turn of the idle fight. */
  isAtted = false;

  private tempBuffs: readonly BuffInfo[] | undefined;

  parseBaseData(from: object | undefined): this {
    return Object.assign(this, from);
  }

  initBaseData(..._about: unknown[]): void {}

  /** Stands on its slot's cell for that kind of fight, or in the corner when there are more fighters than cells. */
  initRowColPos(fight: BattleType = BattleType.PVE_FALSE): void {
    const layout = battleLayout(fight);
    if (!layout) return;
    const cells = this.isEnemy ? layout.battleEnemyGrid : layout.battleHeroGrid;
    const cell = cells[this.lineupGrid] ?? ([0, 0] as const);
    [this.gridX, this.gridY] = cell;
    this.posPoint = cellCenter(layout, cell);
  }

  /** The buffs that a hit has newly put on the fighter, one for each type; at first all of them. */
  getNewBuffs(buffs: readonly BuffInfo[]): BuffInfo[] {
    const before = this.tempBuffs;
    this.tempBuffs = [...buffs];
    if (!before) return [...buffs];
    const known = new Set([...momentary, ...before.map(({ type }) => type)]);
    const fresh = buffs.filter(({ type }) => !known.has(type));
    return [...new Map(fresh.map((buff) => [buff.type, buff])).values()];
  }
}
