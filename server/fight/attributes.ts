/*
 * Keeps attributes in one map keyed by number and converts it from and to a message. A single
 * field table drives both directions, so an attribute entered there is read and written alike.
 * Callers build a sum by adding map after map to it, then turn the finished sum into a message
 * that also carries its power.
 */
import { HeroAttributeType as Attribute } from '../../src/core/enums';
import type { AttAllInfo } from '../../src/net/messages';

/**
 * Values by `HeroAttributeType`: 1 to 13 are percentages in ten-thousandths, 14 to 17 absolute values. Missing
 * attributes are 0.
 */
export type Attributes = { [type: number]: number };

/** The attribute in each field of the message format. */
const FIELDS = {
  atk_Bfb: Attribute.ATT_BFB,
  crit_Bfb: Attribute.CRIT_BFB,
  critDamage_Bfb: Attribute.CRIT_DAMAGE_BFB,
  hp_Bfb: Attribute.HP_BFB,
  hpAdd_Bfb: Attribute.HP_ADD_BFB,
  dodgeBuff_Bfb: Attribute.DODGEBUFF_BFB,
  defense_Bfb: Attribute.DEFENSE_BFB,
  reduceDamage_Bfb: Attribute.REDUCEDAMAGE_BFB,
  tenacity_Bfb: Attribute.TENACITY_BFB,
  speed_Bfb: Attribute.SPEED_BFB,
  hitBuff_Bfb: Attribute.HITBUFF_BFB,
  dodge_Bfb: Attribute.DODGE_BFB,
  sourceDamage_Bfb: Attribute.SOURCE_DAMAGE_BFB,
  atk: Attribute.ATT,
  defense: Attribute.DEFENSE,
  speed: Attribute.SPEED,
  hp: Attribute.HP,
} satisfies Partial<Record<keyof AttAllInfo, Attribute>>;

type Field = keyof typeof FIELDS;
const fields = Object.entries(FIELDS) as [Field, Attribute][];

/**
 * Fields outside the table, such as `sourceType`, `sourceLv` and `force`, are dropped here.
 */
export const attributesOf = (info: AttAllInfo): Attributes =>
  Object.fromEntries(fields.map(([field, type]) => [type, info[field]]));

/**
 * Changes `sum` in place and leaves `more` as it is. `Object.entries` returns the keys as strings,
 * hence the conversion.
 */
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

/**
 * Attributes without a worth add nothing. For example, 100 hit points and 10 attack give 100 * 1 +
 * 10 * 6 = 160.
 */
export const powerOf = (attributes: Attributes): number =>
  Math.round(Object.entries(attributes).reduce((sum, [type, value]) => sum + value * (WORTH[Number(type)] ?? 0), 0));

/** Converts attributes to the message format. */
export function attInfoOf(attributes: Attributes, sourceType: number, sourceLv: number): AttAllInfo {
  const values = fields.map(([field, type]) => [field, Math.round(attributes[type] ?? 0)]);
  const info: Record<Field, number> = Object.fromEntries(values);
  // The power is taken from the unrounded attributes, not from the rounded values in `info`.
  return { ...info, sourceType, sourceLv, force: powerOf(attributes) };
}
