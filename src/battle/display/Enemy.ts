import { EventManager, fire, GameConfig } from '../../core';
import type { Sprite } from '../../engine';
import { BaseRole, type RoleValue } from './BaseRole';

/** A figure of the opposing side. */
export class Enemy extends BaseRole {
  /** Without a container, as in the idle fight, it starts half a stage to the right and walks in. */
  override initRole(...setUp: Parameters<BaseRole['initRole']>): void {
    super.initRole(...setUp);
    const [value, , , parentDis] = setUp;
    const { x, y } = (this.baseRoleVo ?? value).posPoint;
    this.moveTo({ x: parentDis ? x : x + GameConfig.STAGE_WIDTH / 2, y });
  }

  /** A dragon of the opponent in a duel. Its position is shifted half a cell to the left, also in `baseRoleVo`. */
  initPvpRole(
    baseRoleVo: RoleValue,
    showPriority: number,
    scale?: number,
    parentDis?: Sprite,
    showBloodBar?: boolean,
  ): void {
    super.initRole(baseRoleVo, showPriority, scale, parentDis, showBloodBar);
    baseRoleVo.posPoint.x -= GameConfig.PVP_LINEUP_GRID_WIDTH / 2;
    this.moveTo(baseRoleVo.posPoint);
  }

  override moveByMap(way: number): void {
    const goal = this.baseRoleVo?.posPoint.x;
    if (goal === undefined || this.x <= goal) return;
    this.x = Math.max(goal, this.x - way);
    if (this.x <= goal) fire(EventManager.ENEMY_RUNTO_COMPLETE);
  }
}
