/*
 * Adds up what a dragon gets from its species, growth, altar, features and equipment. Each source
 * yields a map of its own, which is added to one running sum, so the order of the sources doesn't
 * matter. The sum is rounded only at the end, when it becomes a message. Sources without a table
 * row contribute nothing.
 */
import { HeroAttributeType as Attribute } from '../../src/core/enums';
import type { AttAllInfo, EquipInfo, PetInfo } from '../../src/net/messages';
import { ConfigManager } from '../../src/tables/ConfigManager';
import { type Attributes, addAttributes, attInfoOf } from './attributes';

/**
 * Lists just the fields that the calculation reads, so that a caller can pass a made-up dragon
 * without a complete `PetInfo`.
 */
type Dragon = Pick<
  PetInfo,
  | 'configId'
  | 'lv'
  | 'atkQuality'
  | 'defQuality'
  | 'hpQuality'
  | 'spdQuality'
  | 'atkGrow'
  | 'defGrow'
  | 'hpGrow'
  | 'spdGrow'
  | 'featureList'
  | 'equipList'
  | 'attInfo'
>;

/**
 * Reads the instance at each call, not on import, so this module can be imported before the tables
 * are loaded.
 */
const tables = () => ConfigManager.ins;

/**
 * All attributes of a dragon: from aptitudes, level, equipment, features and the player's altar. It keeps its element,
 * which may differ from that of its species.
 */
export function dragonAttributes(dragon: Dragon, altarLevel = 0): AttAllInfo {
  const kind = tables().getHeroTypeConfig(dragon.configId);
  const sum: Attributes = kind
    ? {
        [Attribute.DODGE_BFB]: kind.evade,
        [Attribute.HITBUFF_BFB]: kind.hitEffectRate,
        [Attribute.DODGEBUFF_BFB]: kind.resist,
        [Attribute.CRIT_BFB]: kind.doubleAtk,
        [Attribute.CRIT_DAMAGE_BFB]: kind.hurt,
        [Attribute.TENACITY_BFB]: kind.tenacity,
        [Attribute.REDUCEDAMAGE_BFB]: kind.injury,
        [Attribute.HP_ADD_BFB]: kind.heal,
      }
    : {};
  // `quality` is a comma-separated list of property ids, and each aptitude of the dragon is an
  // index into it.
  addAttributes(sum, grownAttributes(dragon, kind?.quality.split(',') ?? []));
  addAttributes(sum, altarAttributes(altarLevel));
  for (const id of dragon.featureList) addAttributes(sum, pairs(tables().getHeroFeatureConfig(id)?.effect));
  for (const equip of dragon.equipList) addAttributes(sum, equipAttributes(equip));
  addAttributes(sum, setAttributes(dragon.equipList));
  // The stored element comes first, then that of the species, then 1.
  const element = dragon.attInfo?.sourceType ?? tables().heroOriDic.get(dragon.configId)?.typeId ?? 1;
  // Levels 1 to 10 give 1, levels 11 to 20 give 2.
  return attInfoOf(sum, element, Math.ceil(dragon.lv / 10));
}

/** Base values by aptitude grade, plus growth per level. */
function grownAttributes(dragon: Dragon, properties: readonly string[]): Attributes {
  const grade = (quality: number) => tables().getHeroPropertyConfig(properties[quality]);
  // Level 1 has no growth yet. At level 9, a growth of 150 adds 150 * 8 = 1200.
  const levels = dragon.lv - 1;
  return {
    [Attribute.HP]: (grade(dragon.hpQuality)?.baseHp ?? 0) + dragon.hpGrow * levels,
    [Attribute.ATT]: (grade(dragon.atkQuality)?.baseAtk ?? 0) + dragon.atkGrow * levels,
    [Attribute.DEFENSE]: (grade(dragon.defQuality)?.baseDef ?? 0) + dragon.defGrow * levels,
    [Attribute.SPEED]: (grade(dragon.spdQuality)?.baseSpd ?? 0) + dragon.spdGrow * levels,
  };
}

function altarAttributes(level: number): Attributes {
  // The rows are offset by one: altar level 0 reads row 1.
  const row = tables().getAltarConfig(level + 1);
  return row
    ? { [Attribute.HP]: row.hp, [Attribute.ATT]: row.atk, [Attribute.DEFENSE]: row.def, [Attribute.SPEED]: row.spd }
    : {};
}

/** Parses entries such as "14,25;2,80". */
function pairs(text = ''): Attributes {
  const sum: Attributes = {};
  for (const entry of text.split(';')) {
    // Adding instead of assigning lets a type occur twice: "2,80;2,20" gives 100 for type 2.
    const [type = 0, value = 0] = entry.split(',').map(Number);
    addAttributes(sum, { [type]: value });
  }
  return sum;
}

function equipAttributes(equip: EquipInfo): Attributes {
  const { att, attList } = equip;
  // The intensify bonus raises the main attribute only. An entry of `attList` with the same type
  // is added to it.
  const sum: Attributes = att ? { [att.type]: att.value + bonusOf(equip) } : {};
  for (const { type, value } of attList) addAttributes(sum, { [type]: value });
  return sum;
}

/** The bonus to the main attribute at the current intensify level. It depends on the quality. */
export function bonusOf({ configId, addLv, att }: EquipInfo): number {
  const quality = tables().getEquipConfig(configId)?.quality ?? 0;
  // Each quality has its own block of a thousand ids, and the first level is at its start: quality
  // 3 at level 5 reads row 4 * 1000 + 4 = 4004. Level 0 has no bonus.
  const row = addLv > 0 ? tables().getEquipIntensifyConfig((quality + 1) * 1000 + addLv - 1) : undefined;
  return row?.getIntensifyVal(att?.value ?? 0) ?? 0;
}

/** Bonuses of equipment sets with enough pieces. */
function setAttributes(equips: readonly EquipInfo[]): Attributes {
  const worn = new Map<number, number>();
  for (const { configId } of equips) {
    // The last two digits of the id tell the pieces of a set apart: 12301 and 12304 both belong to
    // set 123. Two equal pieces count twice.
    const set = Math.floor(configId / 100);
    worn.set(set, (worn.get(set) ?? 0) + 1);
  }
  const sum: Attributes = {};
  for (const [set, count] of worn) {
    // Each bonus has its required number of pieces at the same index. With 2 and 4 required, three
    // pieces give the first bonus and four give both. A bonus without a requirement is never
    // granted.
    const row = tables().getEquipSuitConfig(set);
    for (const [index, { type, value }] of (row?.GetSuitInfo() ?? []).entries()) {
      if (count >= (row?.suitInfoCaseArr[index] ?? Number.POSITIVE_INFINITY)) addAttributes(sum, { [type]: value });
    }
  }
  return sum;
}
