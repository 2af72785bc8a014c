import { ClientComData } from '../../tables/ClientComData';
import { ConfigManager } from '../../tables/ConfigManager';
import { ATTRIBUTES, type Grades } from './ranges';

/** A parent whose skills can be locked. */
export interface SkilledParent {
  readonly heroId: bigint;
  readonly qualityId: number;
  readonly skillList: readonly { readonly skillId: number }[];
}

export type ParentOfLocks = SkilledParent & Grades;

const ONLY_VIP = 'VIP才可锁定属性';
const NO_MORE = '不能锁定更多属性';

/** What the offspring is sure to inherit: attributes that cannot fall, and all skills of one parent. */
export class Locks {
  private readonly rows = new Set<number>();
  private skilled: SkilledParent | undefined;

  constructor(
    private readonly parent: ParentOfLocks,
    /** The player's VIP level. */
    private readonly vip: number,
    /** Both parents belong to the player, which allows more locks. */
    private readonly isOwnPair: boolean,
  ) {}

  /** Codes of the locked attributes, in the order of the screen. */
  get codes(): number[] {
    return ATTRIBUTES.filter((_, row) => this.rows.has(row)).map(({ code }) => code);
  }

  /** Id of the parent whose skills are locked, or 0. */
  get skillPetId(): bigint {
    return this.skilled?.heroId ?? 0n;
  }

  has(row: number): boolean {
    return this.rows.has(row);
  }

  /** Returns a message if the attribute cannot be locked. */
  toggleAttribute(row: number): string | undefined {
    if (this.vip < 1) return ONLY_VIP;
    if (this.rows.delete(row)) return undefined;
    if (this.rows.size >= this.allowed) return NO_MORE;
    this.rows.add(row);
    return undefined;
  }

  /** Returns a message if skills cannot be locked. While one parent's skills are locked, the other's cannot be. */
  toggleSkills(parent: SkilledParent): string | undefined {
    if (this.vip < ClientComData.lockingSkillVip) return ONLY_VIP;
    if (this.skilled?.heroId === parent.heroId) this.skilled = undefined;
    else this.skilled ??= parent;
    return undefined;
  }

  /** Price in gene potions. */
  get price(): number {
    const { petLockMePrice, petLockOtherPrice } = ClientComData;
    const prices = this.isOwnPair ? petLockMePrice : petLockOtherPrice;
    const attributes = ATTRIBUTES.map(({ grade }, row) => (this.has(row) ? (prices[this.parent[grade]] ?? 0) : 0));
    return attributes.reduce((sum, price) => sum + price, skillPrice(this.skilled));
  }

  private get allowed(): number {
    const { petLockOpenVipLv, petLockMeLimit, petLockOtherLimit } = ClientComData;
    const tiers = petLockOpenVipLv.findLastIndex((level) => level <= this.vip) + 1;
    return Math.min(tiers, this.isOwnPair ? petLockMeLimit : petLockOtherLimit);
  }
}

/** Each skill costs by its rank and by the quality of the dragon. */
function skillPrice(parent: SkilledParent | undefined): number {
  if (!parent) return 0;
  const tables = ConfigManager.ins;
  const percent = tables.getHeroQualityConfig(parent.qualityId)?.lockSkillPrice ?? 0;
  return parent.skillList.reduce((sum, { skillId }) => {
    const rank = tables.getHeroSkillConfig(skillId)?.rankLv ?? 1;
    return sum + Math.floor(((ClientComData.skillPriceByClass[rank - 1] ?? 0) * percent) / 100);
  }, 0);
}
