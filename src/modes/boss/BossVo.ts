import type { BossInfo } from '../../net';
import { BaseVo } from '../../state';
import { type BossAwards, ConfigManager, type EnemyPropertyConfig, type HeroSkillConfig } from '../../tables';

/** Beasts with smaller ids belong to clans. */
const FIRST_OF_THE_WORLD = 401_011_000;

/** A giant beast. Its stand on the map, its screen and its rewards share one, so that all know how it fares. */
export class BossVo extends BaseVo {
  bossId = 0;
  /** 0 when killed. */
  hp = 0;

  constructor({ bossId, hp }: BossInfo) {
    super();
    this.parseBaseData({ bossId, hp });
  }

  get isClan(): boolean {
    return this.bossId < FIRST_OF_THE_WORLD;
  }

  get enemyPropertyConfig(): EnemyPropertyConfig | undefined {
    return ConfigManager.ins.getEnemyPropertyConfig(this.bossId);
  }

  /** The share of its hit points that is left. */
  get health(): number {
    const { hp = 0 } = this.enemyPropertyConfig ?? {};
    return hp > 0 ? Math.min(1, Math.max(0, this.hp / hp)) : 0;
  }

  /** Its ordinary skills, and behind them the one that it uses in its frenzy; unknown ones leave their place empty. */
  get arr_Skill(): (HeroSkillConfig | undefined)[] {
    const { skillKeys = '', franticSkill = 0 } = this.enemyPropertyConfig ?? {};
    const ids = [...String(skillKeys).split(','), franticSkill].map(Number).filter((id) => id > 0);
    return ids.map((id) => ConfigManager.ins.getHeroSkillConfig(id));
  }

  /** What the last blow and the ranks bring. */
  get awards(): BossAwards | undefined {
    const tables = ConfigManager.ins;
    return this.isClan ? tables.getClanBossLocationConfig(this.bossId) : tables.getBossLocationConfig(this.bossId);
  }
}
