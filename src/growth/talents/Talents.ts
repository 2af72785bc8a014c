import { ConfigManager } from '../../tables/ConfigManager';
import type { RoleSkillConfig } from '../../tables/rows';

const ACTIVE = 1;

/** A talent keeps its line while it rises; its tier tells which of the two ways it has gone at its top. */
const lineOf = (sid: number): number => Math.floor(sid / 100);
const tierOf = (sid: number): number => Math.floor(sid / 10) % 10;

/** One step of a talent, as the server is asked for it; 0 stands for one that is not learned yet. */
export interface Step {
  skillId: number;
  toSkillId: number;
}

/** The talents that the player has learned, of all elements: one row a line. */
export class Talents {
  private readonly learned = new Map<number, RoleSkillConfig>();

  get isEmpty(): boolean {
    return this.learned.size === 0;
  }

  learn(sid: number): RoleSkillConfig | undefined {
    const row = ConfigManager.ins.getRoleSkillConfig(sid);
    if (row) this.learned.set(lineOf(sid), row);
    return row;
  }

  clear(): void {
    this.learned.clear();
  }

  /** What the player has of a talent, whatever its level. */
  of({ sid }: RoleSkillConfig): RoleSkillConfig | undefined {
    return this.learned.get(lineOf(sid));
  }

  /** An element's talents in the order of the tree, each as the player has it or as it begins. */
  treeOf(rows: readonly RoleSkillConfig[]): RoleSkillConfig[] {
    return rows
      .filter(({ sid, skillLevel }) => tierOf(sid) === 1 && skillLevel === 1)
      .map((row) => this.of(row) ?? row);
  }

  /** Those that can be used in fights, in the order of the tree. */
  get forFights(): RoleSkillConfig[] {
    const place = ({ sid }: RoleSkillConfig): number => lineOf(sid) % 1000;
    return [...this.learned.values()].filter((row) => row.skillType === ACTIVE).sort((a, b) => place(a) - place(b));
  }

  /** Why a talent cannot be raised now. */
  obstacle(row: RoleSkillConfig, points: number): string | undefined {
    if (points <= 0) return '技能点不足';
    if (!this.isOpen(row)) return '该技能前置技能未满级';
    return row.skillLevel >= row.skillLevelLimit ? '该技能已经满级啦' : undefined;
  }

  /** The step to a talent that is new or goes one of its two ways, or else to its next level. */
  stepTo(row: RoleSkillConfig): Step {
    const held = this.of(row);
    if (!held) return { skillId: 0, toSkillId: row.sid };
    if (tierOf(held.sid) !== tierOf(row.sid)) return { skillId: held.sid, toSkillId: row.sid };
    return { skillId: row.sid, toSkillId: row.sid + 1 };
  }

  /** One of the talents before it is full, or has gone further. */
  private isOpen({ preSkillId }: RoleSkillConfig): boolean {
    if (preSkillId === '0') return true;
    return preSkillId.split(',').some((text) => {
      const before = Number(text);
      const held = this.learned.get(lineOf(before));
      return held !== undefined && (held.sid === before || tierOf(held.sid) > tierOf(before));
    });
  }
}
