import { ConfigManager } from '../../tables/ConfigManager';
import type { RoleSkillConfig } from '../../tables/rows';

const ACTIVE = 1;

/** A talent keeps its line id through all levels. Its tier is 1 until it advances on one of two paths. */
const lineOf = (sid: number): number => Math.floor(sid / 100);
const tierOf = (sid: number): number => Math.floor(sid / 10) % 10;

/** One level of a talent, in the form of the server's request. 0 stands for a talent that is not learned yet. */
export interface Step {
  skillId: number;
  toSkillId: number;
}

/** The learned talents of all elements. There is one row per line. */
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

  /** The learned row of a talent, at any level. */
  learnedRow({ sid }: RoleSkillConfig): RoleSkillConfig | undefined {
    return this.learned.get(lineOf(sid));
  }

  /** An element's talents in the order of the tree: the learned row, or else the first level. */
  treeOf(rows: readonly RoleSkillConfig[]): RoleSkillConfig[] {
    return rows
      .filter(({ sid, skillLevel }) => tierOf(sid) === 1 && skillLevel === 1)
      .map((row) => this.learnedRow(row) ?? row);
  }

  /** Learned talents that can be used in fights, in the order of the tree. */
  get forFights(): RoleSkillConfig[] {
    const place = ({ sid }: RoleSkillConfig): number => lineOf(sid) % 1000;
    return [...this.learned.values()].filter((row) => row.skillType === ACTIVE).sort((a, b) => place(a) - place(b));
  }

  /** Message why a talent cannot be raised, or undefined if it can. */
  refusal(row: RoleSkillConfig, points: number): string | undefined {
    if (points <= 0) return '技能点不足';
    if (!this.isOpen(row)) return '该技能前置技能未满级';
    return row.skillLevel >= row.skillLevelLimit ? '该技能已经满级啦' : undefined;
  }

  /** The next step: to a new talent, to one of its two paths, or to the next level. */
  stepTo(row: RoleSkillConfig): Step {
    const current = this.learnedRow(row);
    if (!current) return { skillId: 0, toSkillId: row.sid };
    if (tierOf(current.sid) !== tierOf(row.sid)) return { skillId: current.sid, toSkillId: row.sid };
    return { skillId: row.sid, toSkillId: row.sid + 1 };
  }

  /** Whether one of the preceding talents is at its top level or has advanced. */
  private isOpen({ preSkillId }: RoleSkillConfig): boolean {
    if (preSkillId === '0') return true;
    return preSkillId.split(',').some((text) => {
      const before = Number(text);
      const current = this.learned.get(lineOf(before));
      return current !== undefined && (current.sid === before || tierOf(current.sid) > tierOf(before));
    });
  }
}
