/*
 * Turns stored dragons and rows of the enemy table into the same kind of combatant, so that a
 * fight needn't know where a fighter comes from. Both ways produce the display data, the attribute
 * map and the parsed skills. Dragons bring their own ids, while enemies get theirs from their
 * place in the list.
 */
import { HeroAttributeType as Attribute } from '../../src/core/enums';
import type { PetInfo } from '../../src/net/messages';
import { ConfigManager } from '../../src/tables/ConfigManager';
import { weightedOf } from '../../src/tables/draws';
import type { Chance } from '../Chance';
import { type Attributes, attributesOf } from './attributes';
import { dragonAttributes } from './dragonAttributes';
import { dragonSkills } from './effects';
import type { Combatant } from './Fighter';

/** Prepares a dragon for a fight. `health` is the share of its hit points. */
export function dragonCombatant(pet: PetInfo, health = 1): Combatant {
  // Attributes stored with the dragon take precedence. They are only calculated if there are none,
  // and then without an altar bonus.
  const attributes = attributesOf(pet.attInfo ?? dragonAttributes(pet));
  const maxHp = healthOf(attributes);
  // Any health above 0 leaves at least one hit point: 0.001 of 300 would round to 0 and kill the
  // dragon. A health of 0 stays 0.
  return {
    info: {
      petId: pet.petId,
      configId: pet.configId,
      suitId: 0,
      maxHp,
      image: pet.image,
      hp: health > 0 ? Math.max(1, Math.round(maxHp * health)) : 0,
      sourceType: pet.attInfo?.sourceType ?? 1,
    },
    attributes,
    skills: dragonSkills(pet.skillList.map(({ skillId }) => skillId)),
  };
}

/**
 * With 1000 hit points and a bonus of 2000 ten-thousandths, the result is 1000 * 1.2 = 1200.
 */
const healthOf = (attributes: Attributes): number =>
  Math.round((attributes[Attribute.HP] ?? 0) * (1 + (attributes[Attribute.HP_BFB] ?? 0) / 10000));

/** Above the ids of all players and dragons. */
const FIRST_MONSTER = 1n << 60n;

/** Creates enemies from rows of `enemy_property.xml`. Ids without a row are skipped. */
export function enemyCombatants(sids: readonly number[], chance: Chance, hp?: number): Combatant[] {
  // `place` counts skipped ids too, and keeps the fighter ids distinct when the same enemy appears
  // twice. The numbering starts again with each call.
  return sids.flatMap((sid, place) => {
    const row = ConfigManager.ins.getEnemyPropertyConfig(sid);
    if (!row) return [];
    const attributes: Attributes = {
      [Attribute.HP]: row.hp,
      [Attribute.ATT]: row.atk,
      [Attribute.DEFENSE]: row.def,
      [Attribute.SPEED]: row.speed,
      [Attribute.DODGE_BFB]: row.evade,
      [Attribute.HITBUFF_BFB]: row.hitEffectRate,
      [Attribute.DODGEBUFF_BFB]: row.resist,
      [Attribute.CRIT_BFB]: row.doubleAtk,
      [Attribute.CRIT_DAMAGE_BFB]: row.hurt,
      [Attribute.TENACITY_BFB]: row.tenacity,
      [Attribute.REDUCEDAMAGE_BFB]: row.injury,
    };
    // The comparison also removes entries that aren't numbers, because NaN > 0 is false.
    const skills = [...row.skillKeys.split(',').map(Number), row.franticSkill].filter((id) => id > 0);
    // `hp` replaces only the current hit points, so an enemy can enter wounded with its full
    // maximum. An `hp` of 0 is kept, too.
    return [
      {
        info: {
          petId: FIRST_MONSTER + BigInt(place),
          configId: sid,
          suitId: 0,
          maxHp: row.hp,
          image: Number(chance.weighted(weightedOf(row.image), ({ weight }) => weight)?.key ?? 11),
          hp: hp ?? row.hp,
          sourceType: row.elementType,
        },
        attributes,
        skills: dragonSkills(skills),
      },
    ];
  });
}
