import { EventManager } from '../../core/EventManager';
import { TimerManager } from '../../core/TimerManager';
import type { AttAllInfo as AttMessage, PetSkillInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import type { HeroTypeConfig } from '../../tables/rows';
import { AttAllInfo } from './AttAllInfo';
import { BaseRoleVo } from './BaseRoleVo';
import type { EquipVo } from './EquipVo';
import { HeroSkillVo } from './HeroSkillVo';

/** A dragon hardly ever falls in the idle fight. */
const IDLE_HITS = 1000;

const MAX_SKILLS = 6;

type LoopBattleData = Pick<HeroVo, 'battleDieAttTimes' | 'isDeath' | 'isAtted'>;

/** A dragon of the player. */
export class HeroVo extends BaseRoleVo {
  heroId = 0n;
  /** The kind. */
  configId = 0;
  lv = 0;
  exp = 0;
  gender = 0;
  /** Matings done and allowed. */
  mating = 0;
  matingLimit = 0;
  /** Aptitude grades. */
  atkQuality = 0;
  defQuality = 0;
  hpQuality = 0;
  spdQuality = 0;
  atkGrow = 0;
  defGrow = 0;
  hpGrow = 0;
  spdGrow = 0;
  /** How often each growth was evolved. */
  atkGrowNum = 0;
  defGrowNum = 0;
  hpGrowNum = 0;
  spdGrowNum = 0;
  /** Skill points left. */
  skillCount = 0;
  /** The look, appended to model and icon names. */
  image = 0;
  /** Server times in milliseconds: how long it stands on the breeding market, and how long it applies; 0 for not. */
  nextRegisterTime = 0n;
  nextReqTime = 0n;
  qualityId = 0;
  isLock = false;
  isTraining = false;
  isExpedition = false;
  /** Got since the login and not seen yet. */
  isNew = false;
  attInfo: AttAllInfo | undefined;
  skillList: HeroSkillVo[] = [];
  featureList: number[] = [];
  equipList: EquipVo[] = [];
  /** The letters and the number of its quality, once `calQualityData` has looked them up. */
  qualityStr = '';
  qualityInd = 0;

  /** Takes over new attributes. Who hears of the changed power still sees the old ones on the dragon. */
  setAttInfo(attInfo: AttMessage): void {
    const before = this.attInfo?.force;
    if (before !== undefined && before !== attInfo.force)
      EventManager.ins.dispatchEvent(EventManager.HERO_FORCE_CHANGE, [this.heroId, before, attInfo.force]);
    this.attInfo ??= new AttAllInfo();
    this.attInfo.parse(attInfo);
  }

  setSkillVos(skills: readonly PetSkillInfo[]): void {
    this.skillList.push(...skills.map((skill) => new HeroSkillVo().parseBaseData(skill)));
  }

  /** What the tables say of the dragon; without its kind's row it keeps the default model. */
  override initBaseData(): void {
    this.roleId = String(this.heroId);
    this.speed = this.attInfo?.speed ?? 0;
    this.dieAttTimes = IDLE_HITS;
    const kind = this.getHeroTypeConfig();
    if (!kind) return;
    this.modelId = `${kind.modelId}${this.image}`;
    this.scale = kind.modelSize / 10000;
    this.rootScale = kind.scale / 10000;
    this.name = kind.name;
  }

  /** How the dragon stands in the idle fight. */
  loopBattleData(): LoopBattleData {
    const { battleDieAttTimes, isDeath, isAtted } = this;
    return { battleDieAttTimes, isDeath, isAtted };
  }

  /** Goes on in the idle fight where the dragon that stood in its slot has left off, or starts afresh. */
  copyLoopBattleData(previous: LoopBattleData | undefined): void {
    if (!previous) this.initBaseData();
    Object.assign(this, previous ?? { battleDieAttTimes: IDLE_HITS, isDeath: false, isAtted: false });
  }

  /** Takes the place of an older record of the same dragon, with what only the client knows of it. */
  copyClientState(before: HeroVo): void {
    const { lineupGrid, gridX, gridY, posPoint, isTraining, isExpedition } = before;
    Object.assign(this, { lineupGrid, gridX, gridY, posPoint, isTraining, isExpedition }, before.loopBattleData());
  }

  getHeroTypeConfig(): HeroTypeConfig | undefined {
    return ConfigManager.ins.getHeroTypeConfig(this.configId);
  }

  /** It has a skill point and room for a skill. */
  get canLearnSkill(): boolean {
    return this.skillCount > 0 && this.skillList.length < MAX_SKILLS;
  }

  calQualityData(): void {
    const quality = ConfigManager.ins.getHeroQualityConfig(this.qualityId);
    this.qualityStr = quality?.name ?? '';
    this.qualityInd = quality?.property ?? 0;
  }

  /** Which frame and colour show the quality. */
  getShowQualityInd(): number {
    return Math.max(0, this.qualityInd - 1);
  }

  /** It stands on the breeding market or applies to another dragon. */
  isMatingTimeLock(): boolean {
    const now = BigInt(TimerManager.getServerTime());
    return now < this.nextRegisterTime / 1000n || now < this.nextReqTime / 1000n;
  }
}
