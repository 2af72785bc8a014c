import { HeroAttributeType as Attribute } from '../../src/core/enums';
import type { AttAllInfo } from '../../src/net/messages';

/**
 * Values by `HeroAttributeType`: 1 to 13 are percentages in ten-thousandths, 14 to 17 absolute values. Missing
 * attributes are 0.
 */
export type Attributes = { [type: number]: number };

export const attributesOf = (info: AttAllInfo): Attributes => ({
  [Attribute.ATT_BFB]: info.atk_Bfb,
  [Attribute.CRIT_BFB]: info.crit_Bfb,
  [Attribute.CRIT_DAMAGE_BFB]: info.critDamage_Bfb,
  [Attribute.HP_BFB]: info.hp_Bfb,
  [Attribute.HP_ADD_BFB]: info.hpAdd_Bfb,
  [Attribute.DODGEBUFF_BFB]: info.dodgeBuff_Bfb,
  [Attribute.DEFENSE_BFB]: info.defense_Bfb,
  [Attribute.REDUCEDAMAGE_BFB]: info.reduceDamage_Bfb,
  [Attribute.TENACITY_BFB]: info.tenacity_Bfb,
  [Attribute.SPEED_BFB]: info.speed_Bfb,
  [Attribute.HITBUFF_BFB]: info.hitBuff_Bfb,
  [Attribute.DODGE_BFB]: info.dodge_Bfb,
  [Attribute.SOURCE_DAMAGE_BFB]: info.sourceDamage_Bfb,
  [Attribute.ATT]: info.atk,
  [Attribute.DEFENSE]: info.defense,
  [Attribute.SPEED]: info.speed,
  [Attribute.HP]: info.hp,
});

export function addAttributes(sum: Attributes, more: Attributes): void {
  for (const [type, value] of Object.entries(more)) sum[Number(type)] = (sum[Number(type)] ?? 0) + value;
}

/** Power per point of an attribute, or per 0.01 % for percentages. */
const WORTH: Attributes = {
  [Attribute.HP]: 1,
  [Attribute.DEFENSE]: 2,
  [Attribute.SPEED]: 3,
  [Attribute.ATT]: 6,
  [Attribute.CRIT_BFB]: 1.5,
  [Attribute.CRIT_DAMAGE_BFB]: 1.5,
  [Attribute.TENACITY_BFB]: 1.5,
  [Attribute.REDUCEDAMAGE_BFB]: 3,
  [Attribute.DODGE_BFB]: 3,
  [Attribute.HITBUFF_BFB]: 0.5,
  [Attribute.DODGEBUFF_BFB]: 0.5,
  [Attribute.HP_ADD_BFB]: 0.5,
};

export const powerOf = (attributes: Attributes): number =>
  Math.round(Object.entries(attributes).reduce((sum, [type, value]) => sum + value * (WORTH[Number(type)] ?? 0), 0));

/** Converts attributes to the message format. */
export function attInfoOf(attributes: Attributes, sourceType: number, sourceLv: number): AttAllInfo {
  const of = (type: Attribute) => Math.round(attributes[type] ?? 0);
  return {
    atk: of(Attribute.ATT),
    defense: of(Attribute.DEFENSE),
    speed: of(Attribute.SPEED),
    hp: of(Attribute.HP),
    atk_Bfb: of(Attribute.ATT_BFB),
    defense_Bfb: of(Attribute.DEFENSE_BFB),
    speed_Bfb: of(Attribute.SPEED_BFB),
    hp_Bfb: of(Attribute.HP_BFB),
    dodge_Bfb: of(Attribute.DODGE_BFB),
    hitBuff_Bfb: of(Attribute.HITBUFF_BFB),
    dodgeBuff_Bfb: of(Attribute.DODGEBUFF_BFB),
    tenacity_Bfb: of(Attribute.TENACITY_BFB),
    crit_Bfb: of(Attribute.CRIT_BFB),
    critDamage_Bfb: of(Attribute.CRIT_DAMAGE_BFB),
    reduceDamage_Bfb: of(Attribute.REDUCEDAMAGE_BFB),
    hpAdd_Bfb: of(Attribute.HP_ADD_BFB),
    sourceDamage_Bfb: of(Attribute.SOURCE_DAMAGE_BFB),
    sourceType,
    sourceLv,
    force: powerOf(attributes),
  };
}
