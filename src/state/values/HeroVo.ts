import { EventManager, fire } from '../../core/EventManager';
import { TimerManager } from '../../core/TimerManager';
import type { AttAllInfo as AttMessage, PetSkillInfo } from '../../net/messages';
import { ConfigManager } from '../../tables/ConfigManager';
import type { HeroTypeConfig } from '../../tables/rows';
import { AttAllInfo } from './AttAllInfo';
import { BaseRoleVo } from './BaseRoleVo';
import type { EquipVo } from './EquipVo';
import { HeroSkillVo } from './HeroSkillVo';

/** So high that dragons practically never die in the idle fight. */
const IDLE_HITS = 1000;

const MAX_SKILLS = 6;

type LoopBattleData = Pick<HeroVo, 'battleDieAttTimes' | 'isDeath' | 'isAtted'>;

export class HeroVo extends BaseRoleVo {
  heroId = 0n;
  /** Row id of the species. */
  configId = 0;
  lv = 0;
  exp = 0;
  gender = 0;
  /** Matings done, and the maximum. */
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
  /** Number of evolutions per growth attribute. */
  atkGrowNum = 0;
  defGrowNum = 0;
  hpGrowNum = 0;
  spdGrowNum = 0;
  /** Unused skill points. */
  skillCount = 0;
  /** Skin number, appended to the names of models and icons. */
  image = 0;
  /** Server times in milliseconds at which its market registration and its mating application end; 0 for none. */
  nextRegisterTime = 0n;
  nextReqTime = 0n;
  qualityId = 0;
  isLock = false;
  isTraining = false;
  isExpedition = false;
  /** Received since the login and not viewed yet. */
  isNew = false;
  attInfo: AttAllInfo | undefined;
  skillList: HeroSkillVo[] = [];
  featureList: number[] = [];
  equipList: EquipVo[] = [];
  /** Name and number of the quality, set by `calQualityData`. */
  qualityStr = '';
  qualityInd = 0;

  /** Updates the attributes. `HERO_FORCE_CHANGE` is dispatched while the dragon still has the old ones. */
  setAttInfo(attInfo: AttMessage): void {
    const before = this.attInfo?.force;
    if (before !== undefined && before !== attInfo.force)
      fire(EventManager.HERO_FORCE_CHANGE, [this.heroId, before, attInfo.force]);
    this.attInfo ??= new AttAllInfo();
    this.attInfo.parse(attInfo);
  }

  setSkillVos(skills: readonly PetSkillInfo[]): void {
    this.skillList.push(...skills.map((skill) => new HeroSkillVo().parseBaseData(skill)));
  }

  /** Fills in the table data. Without a row for its species, the dragon keeps the default model. */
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

  /** The dragon's state in the idle fight. */
  loopBattleData(): LoopBattleData {
    const { battleDieAttTimes, isDeath, isAtted } = this;
    return { battleDieAttTimes, isDeath, isAtted };
  }

  /** Takes over the idle fight state of the previous dragon in this slot, or starts fresh. */
  copyLoopBattleData(previous: LoopBattleData | undefined): void {
    if (!previous) this.initBaseData();
    Object.assign(this, previous ?? { battleDieAttTimes: IDLE_HITS, isDeath: false, isAtted: false });
  }

  /** Copies the state that only the client knows from an older record of the same dragon. */
  copyClientState(before: HeroVo): void {
    const { lineupGrid, gridX, gridY, posPoint, isTraining, isExpedition } = before;
    Object.assign(this, { lineupGrid, gridX, gridY, posPoint, isTraining, isExpedition }, before.loopBattleData());
  }

  getHeroTypeConfig(): HeroTypeConfig | undefined {
    return ConfigManager.ins.getHeroTypeConfig(this.configId);
  }

  /** Whether it has a skill point and a free skill slot. */
  get canLearnSkill(): boolean {
    return this.skillCount > 0 && this.skillList.length < MAX_SKILLS;
  }

  calQualityData(): void {
    const quality = ConfigManager.ins.getHeroQualityConfig(this.qualityId);
    this.qualityStr = quality?.name ?? '';
    this.qualityInd = quality?.property ?? 0;
  }

  /** Index of the frame and color for this quality. */
  getShowQualityInd(): number {
    return Math.max(0, this.qualityInd - 1);
  }

  /** Whether it is registered on the breeding market or has applied to another dragon. */
  isMatingTimeLock(): boolean {
    const now = BigInt(TimerManager.getServerTime());
    return now < this.nextRegisterTime / 1000n || now < this.nextReqTime / 1000n;
  }
}
