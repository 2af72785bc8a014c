import type { BossInfo } from '../../net';
import { BaseVo } from '../../state';
import { type BossAwards, ConfigManager, type EnemyPropertyConfig, type HeroSkillConfig } from '../../tables';

/** Smaller ids are clan bosses. */
const FIRST_WORLD_BOSS = 401_011_000;

/** A boss. The map, the boss screen and the rewards share one object, so that all have its current hit points. */
export class BossVo extends BaseVo {
  bossId = 0;
  /** 0 when killed. */
  hp = 0;

  constructor({ bossId, hp }: BossInfo) {
    super();
    this.parseBaseData({ bossId, hp });
  }

  get isClan(): boolean {
    return this.bossId < FIRST_WORLD_BOSS;
  }

  get enemyPropertyConfig(): EnemyPropertyConfig | undefined {
    return ConfigManager.ins.getEnemyPropertyConfig(this.bossId);
  }

  /** Current hit points as a share of the maximum. */
  get health(): number {
    const { hp = 0 } = this.enemyPropertyConfig ?? {};
    return hp > 0 ? Math.min(1, Math.max(0, this.hp / hp)) : 0;
  }

  /** The ordinary skills, then the frenzy skill; ids without a table row are undefined. */
  get arr_Skill(): (HeroSkillConfig | undefined)[] {
    const { skillKeys = '', franticSkill = 0 } = this.enemyPropertyConfig ?? {};
    const ids = [...String(skillKeys).split(','), franticSkill].map(Number).filter((id) => id > 0);
    return ids.map((id) => ConfigManager.ins.getHeroSkillConfig(id));
  }

  /** The rewards for the kill and for the damage ranks. */
  get awards(): BossAwards | undefined {
    const tables = ConfigManager.ins;
    return this.isClan ? tables.getClanBossLocationConfig(this.bossId) : tables.getBossLocationConfig(this.bossId);
  }
}
