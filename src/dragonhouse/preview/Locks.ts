import { ClientComData } from '../../tables/ClientComData';
import { ConfigManager } from '../../tables/ConfigManager';
import { ATTRIBUTES, type Grades } from './ranges';

/** A parent whose skills can be kept for the child. */
export interface SkilledParent {
  readonly heroId: bigint;
  readonly qualityId: number;
  readonly skillList: readonly { readonly skillId: number }[];
}

export type ParentOfLocks = SkilledParent & Grades;

const ONLY_VIP = 'VIP才可锁定属性';
const NO_MORE = '不能锁定更多属性';

/** What the child is to keep of its parents: attributes that cannot fall, and all skills of one parent. */
export class Locks {
  private readonly rows = new Set<number>();
  private skilled: SkilledParent | undefined;

  constructor(
    private readonly parent: ParentOfLocks,
    /** The player's VIP level. */
    private readonly vip: number,
    /** Both parents are the player's, which allows more. */
    private readonly isOwnPair: boolean,
  ) {}

  /** The codes of the locked attributes, in the order of the screen. */
  get codes(): number[] {
    return ATTRIBUTES.filter((_, row) => this.rows.has(row)).map(({ code }) => code);
  }

  /** The parent whose skills are locked, 0 for none. */
  get skillPetId(): bigint {
    return this.skilled?.heroId ?? 0n;
  }

  has(row: number): boolean {
    return this.rows.has(row);
  }

  /** Answers why an attribute cannot be locked. */
  turnAttribute(row: number): string | undefined {
    if (this.vip < 1) return ONLY_VIP;
    if (this.rows.delete(row)) return undefined;
    if (this.rows.size >= this.allowed) return NO_MORE;
    this.rows.add(row);
    return undefined;
  }

  /** Answers why the skills cannot be locked. The lock of one parent has to go before the other can have it. */
  turnSkills(parent: SkilledParent): string | undefined {
    if (this.vip < ClientComData.lockingSkillVip) return ONLY_VIP;
    if (this.skilled?.heroId === parent.heroId) this.skilled = undefined;
    else this.skilled ??= parent;
    return undefined;
  }

  /** In gene potions. */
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
