import { Sprite } from '../../engine';
import { LayerManager } from '../../ui';
import type { BaseRole } from '../display';

/** The figures of a playback. Each grid row has its own container; nearer rows are on top. */
export class FightField {
  private readonly fightRoleDic = new Map<string, BaseRole>();
  private readonly roleLayerDic = new Map<number, Sprite>();

  constructor(
    readonly heroes: readonly BaseRole[],
    readonly enemies: readonly BaseRole[],
    private readonly layerId: number,
  ) {
    for (const role of this.roleAry) if (role.baseRoleVo) this.fightRoleDic.set(role.baseRoleVo.roleId, role);
    const rows = new Set([...this.fightRoleDic.values()].map(rowOf));
    for (const row of [...rows].sort((a, b) => a - b)) {
      const container = new Sprite();
      this.roleLayerDic.set(row, container);
      LayerManager.ins.addToLayer(container, layerId, false, true, false);
    }
    for (const role of this.fightRoleDic.values()) this.enterRow(role, rowOf(role));
  }

  get roleAry(): BaseRole[] {
    return [...this.heroes, ...this.enemies];
  }

  /** The figure of a fighter, unless it was returned to its pool. */
  role(fighterId: bigint): BaseRole | undefined {
    const role = this.fightRoleDic.get(String(fighterId));
    return role?.baseRoleVo && role;
  }

  /** Moves a figure into a row. */
  enterRow(role: BaseRole, row = rowOf(role)): void {
    this.roleLayerDic.get(row)?.addChild(role);
  }

  /** Returns a figure to its own position. */
  bringHome(role: BaseRole): void {
    this.enterRow(role);
    Object.assign(role, role.baseRoleVo?.posPoint);
  }

  /** Removes the rows but not the figures. */
  clear(): void {
    for (const row of this.roleLayerDic.values()) {
      row.removeChildren();
      LayerManager.ins.removeToLayer(row, this.layerId);
      row.destroy();
    }
    this.roleLayerDic.clear();
    this.fightRoleDic.clear();
  }
}

export const rowOf = ({ baseRoleVo }: BaseRole): number => baseRoleVo?.gridY ?? 0;
