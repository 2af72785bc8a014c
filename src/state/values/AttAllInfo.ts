import { HeroAttributeType } from '../../core/enums';
import { GameConfig } from '../../core/GameConfig';
import { Dictionary } from '../../engine/platform/dictionary';
import type { AttAllInfo as Message } from '../../net/messages';

const share = (tenThousandths: number): number => tenThousandths / GameConfig.ATTRIBUTE_BFB_TIMES;

/** A dragon's attributes, with percentages as fractions. */
export class AttAllInfo {
  atk = 0;
  defense = 0;
  speed = 0;
  hp = 0;
  atkBfb = 0;
  defenseBfb = 0;
  speedBfb = 0;
  hpBfb = 0;
  /** Chance to dodge a hit. */
  dodgeBfb = 0;
  /** Chance to apply a debuff. */
  hitBuffBfb = 0;
  /** Chance to resist a debuff. */
  dodgeBuffBfb = 0;
  tenacity_Bfb = 0;
  crit_Bfb = 0;
  critDamage_Bfb = 0;
  reduceDamage_Bfb = 0;
  /** Bonus to healing cast by this dragon. */
  hpAdd_Bfb = 0;
  /** Damage bonus against a weaker element. */
  sourceDamage_Bfb = 0;
  /** The element, an `OrignAttrType`. */
  sourceType = 0;
  sourceLv = 0;
  /** The dragon's power. */
  force = 0;

  parse(message: Message): void {
    this.atk = message.atk;
    this.defense = message.defense;
    this.speed = message.speed;
    this.hp = message.hp;
    this.atkBfb = share(message.atk_Bfb);
    this.defenseBfb = share(message.defense_Bfb);
    this.speedBfb = share(message.speed_Bfb);
    this.hpBfb = share(message.hp_Bfb);
    this.dodgeBfb = share(message.dodge_Bfb);
    this.hitBuffBfb = share(message.hitBuff_Bfb);
    this.dodgeBuffBfb = share(message.dodgeBuff_Bfb);
    this.tenacity_Bfb = share(message.tenacity_Bfb);
    this.crit_Bfb = share(message.crit_Bfb);
    this.critDamage_Bfb = share(message.critDamage_Bfb);
    this.reduceDamage_Bfb = share(message.reduceDamage_Bfb);
    this.hpAdd_Bfb = share(message.hpAdd_Bfb);
    this.sourceDamage_Bfb = share(message.sourceDamage_Bfb);
    this.sourceType = message.sourceType;
    this.sourceLv = message.sourceLv;
    this.force = message.force;
  }

  copyVal(from: AttAllInfo): void {
    Object.assign(this, from);
  }

  /** The attributes of the attribute tab, in display order. */
  getSpecialAttributes(): Dictionary<number, HeroAttributeType> {
    const attributes = new Dictionary<number, HeroAttributeType>();
    attributes.set(HeroAttributeType.HP_ADD_BFB, this.hpAdd_Bfb);
    attributes.set(HeroAttributeType.DODGEBUFF_BFB, this.dodgeBuffBfb);
    attributes.set(HeroAttributeType.REDUCEDAMAGE_BFB, this.reduceDamage_Bfb);
    attributes.set(HeroAttributeType.TENACITY_BFB, this.tenacity_Bfb);
    attributes.set(HeroAttributeType.HITBUFF_BFB, this.hitBuffBfb);
    attributes.set(HeroAttributeType.DODGE_BFB, this.dodgeBfb);
    attributes.set(HeroAttributeType.CRIT_BFB, this.crit_Bfb);
    attributes.set(HeroAttributeType.CRIT_DAMAGE_BFB, this.critDamage_Bfb);
    return attributes;
  }
}
