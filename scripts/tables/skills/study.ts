/*
 * Gives the numbers and looks of the skills that any dragon can learn, and builds the pools from
 * which a species draws them. `STUDY_DESIGNS` maps each key to cooldown, cast and effects, while
 * the ids come from `STUDY_FAMILIES`, so the key alone ties the two together. For the pools,
 * `group` sets the six skills recommended for a role apart and fills the rest of the group from a
 * seeded shuffle. `groupOf` computes a group id from a species id and must number the groups as
 * `petSkillGroup` does.
 */
import type { HeroSkillGroupConfig } from '../../../src/tables/rows';
import { chance, shuffled } from '../chance.ts';
import { table } from '../format.ts';
import { ACTIVE_SKILLS, PASSIVE_SKILLS, type Role, SPECIES } from '../names.ts';
import type { Design } from './born.ts';
import { attack, cast, NO_CAST, support } from './casts.ts';
import {
  bleed,
  cleanse,
  control,
  dispel,
  type Effect,
  heal,
  hit,
  lifesteal,
  lower,
  passiveEffect,
  permanent,
  poison,
  raise,
  shield,
  TARGET,
  taunt,
} from './effects.ts';
import { STUDY_FAMILIES, type StudySkill, skillSid } from './sids.ts';

const { self, ownSide, enemy, twoEnemies, threeEnemies, enemies, weakestFriend } = TARGET;
const bite = cast('z_z_yao', 'common_attack', 'common_bite', 'skill_bite');
/**
 * Effects keep the order in which they are passed, as in `bloodthirst`, where the lifesteal stands
 * before the hit.
 */
const act = (cd: number, look: Design['cast'], ...effects: Effect[]): Design => ({ cd, cast: look, effects });
const passive = (...effects: Effect[]): Design => ({ cd: 0, cast: NO_CAST, effects });

/**
 * The `Record` type makes the compiler demand a design for every key in `ACTIVE_SKILLS` and
 * `PASSIVE_SKILLS`. The order here has no influence on the ids, which follow the key order of
 * those two lists. In the texts of passive effects, `{s}` goes with a `share` and `{p}` with a
 * `value`.
 */
export const STUDY_DESIGNS: Record<StudySkill, Design> = {
  pounce: act(2, bite, hit(enemy, 14000, 50)),
  fireball: act(3, attack('fire', 'z_z_buff'), hit(enemy, 13000, 60), bleed(enemy, 2000, 15, 2, 5000)),
  rockfall: act(3, attack('land', 'z_z_caidi'), hit(twoEnemies, 8800, 45)),
  windblade: act(3, attack('wind', 'z_z_buff'), hit(threeEnemies, 6100, 35)),
  waterjet: act(3, attack('water', 'z_z_buff'), hit(enemy, 13000, 55), lower(10, enemy, 1500, 2, 6000)),
  shadowclaw: act(3, attack('dark', 'z_z_yao'), hit(enemy, 14500, 60), lower(7, enemy, 1200, 2, 6000)),
  lightlance: act(3, attack('light', 'z_z_touchui'), hit(enemy, 15000, 65)),
  tailsweep: act(3, attack('wind', 'z_z_saowei', true), hit(enemies, 4000, 30)),
  rend: act(3, bite, hit(enemy, 11000, 40), bleed(enemy, 2800, 25, 3, 8000)),
  venomfang: act(
    3,
    cast('z_z_yao', 'common_attack', 'dark_strike', 'skill_bite'),
    hit(enemy, 10500, 40),
    poison(enemy, 700, 3, 8000),
  ),
  quake: act(4, attack('land', 'z_z_caidi', true), hit(threeEnemies, 4800, 30), control(25, threeEnemies, 1, 2500)),
  roar: act(4, cast('z_z_buff', '0', 'weaken', 'skill_roar'), lower(1, enemies, 1500, 2, 8500)),
  taunt: act(4, cast('z_z_buff', 'shield', 'shield', 'skill_roar'), taunt(2), raise(7, self, 1800, 2)),
  armorbreak: act(
    3,
    cast('z_z_touchui', 'common_attack', 'land_strike', 'skill_land'),
    hit(enemy, 11500, 45),
    lower(7, enemy, 2200, 2, 8500),
  ),
  frostbreath: act(4, attack('water', 'z_z_buff', true), hit(enemies, 3400, 25), lower(10, enemies, 1500, 2, 6500)),
  dizzyfog: act(4, cast('z_z_buff', 'dark_aura', 'weaken', 'skill_curse'), control(24, twoEnemies, 1, 5500)),
  muzzle: act(
    4,
    cast('z_z_buff', 'dark_aura', 'weaken', 'skill_curse'),
    control(23, enemy, 2, 8000),
    lower(1, enemy, 1000, 2),
  ),
  herbs: act(3, support('land', 'heal', 'skill_heal'), heal(weakestFriend, 11000, 60)),
  sweetrain: act(4, support('water', 'heal', 'skill_heal'), heal(ownSide, 5500, 35)),
  scaleshield: act(4, support('land', 'shield', 'skill_shield'), shield(weakestFriend, 240, 2)),
  cleanse: act(4, support('light', 'cleanse'), cleanse(ownSide, 1), heal(ownSide, 2500, 20)),
  dispel: act(
    4,
    cast('z_z_buff', 'light_aura', 'dispel', 'skill_light'),
    dispel(enemies, 1),
    lower(8, enemies, 500, 2),
  ),
  warcry: act(4, cast('z_z_buff', '0', 'rally', 'skill_roar'), raise(1, ownSide, 1400, 2)),
  bloodthirst: act(3, cast('z_z_yao', 'drain', 'common_bite', 'skill_bite'), lifesteal(3500, 2), hit(enemy, 12500, 50)),

  might: passive(permanent(1, 500)),
  guard: passive(permanent(7, 600)),
  vigor: passive(permanent(4, 500)),
  swift: passive(permanent(10, 400)),
  keenness: passive(permanent(2, 400)),
  ferocity: passive(permanent(3, 1000)),
  nimble: passive(permanent(12, 300)),
  ironbones: passive(permanent(8, 250)),
  affinity: passive(permanent(13, 250)),
  focus: passive(permanent(11, 700)),
  willpower: passive(permanent(6, 700)),
  tenacity: passive(permanent(9, 500)),
  gentleness: passive(permanent(5, 800)),
  thorns: passive(passiveEffect(31, '反弹所受技能伤害的{s}', { share: 600 })),
  leech: passive(passiveEffect(20, '造成伤害时恢复其{s}的生命', { share: 500 })),
  regrowth: passive(passiveEffect(47, '受到伤害后恢复生命上限的{s}', { share: 80 })),
  feast: passive(passiveEffect(48, '击倒敌人后恢复生命上限的{s}', { share: 1000 })),
  laststand: passive(passiveEffect(40, '每损失1%生命，防御提升{p}', { value: 30 })),
  shellburst: passive(passiveEffect(49, '护盾破碎时，对全体敌人造成攻击力{s}的伤害', { share: 4000 })),
  firststep: passive(passiveEffect(43, '己方平均速度更快时，下次攻击获得速度差{s}的攻击力', { share: 3000 })),
};

/**
 * Key order matters twice: it numbers the families in `STUDY_FAMILIES` and is the input of the
 * shuffle in `group`. A key inserted in the middle shifts the ids after it and changes the pools.
 */
const ACTIVE = Object.keys(ACTIVE_SKILLS) as (keyof typeof ACTIVE_SKILLS)[];
const PASSIVE = Object.keys(PASSIVE_SKILLS) as (keyof typeof PASSIVE_SKILLS)[];

/**
 * Skills recommended in the handbook, by role: first those that strengthen it, then those that compensate for its
 * weakness.
 */
const RECOMMENDED: Record<Role, readonly [StudySkill, StudySkill, StudySkill, StudySkill, StudySkill, StudySkill]> = {
  attack: ['might', 'keenness', 'ferocity', 'pounce', 'lightlance', 'bloodthirst'],
  defence: ['guard', 'ironbones', 'thorns', 'taunt', 'scaleshield', 'laststand'],
  speed: ['swift', 'nimble', 'firststep', 'windblade', 'frostbreath', 'muzzle'],
  health: ['vigor', 'gentleness', 'regrowth', 'herbs', 'sweetrain', 'cleanse'],
};

/**
 * Pools and handbook name a skill by its row at rank 1 and level 1. The first active skill has
 * family 1311101 and thus row 1311101 * 100 + 10 + 1 = 131110111.
 */
const firstRow = (key: StudySkill): number => skillSid(STUDY_FAMILIES[key], 1, 1);

export const recommendedFor = (role: Role): number[] => RECOMMENDED[role].map(firstRow);

/**
 * Groups are numbered by the last three digits of the species id: 110001001 gives 1000000 + 100 +
 * 1 = 1000101. The extra 100 keeps kinds above 110001000 apart, as long as the other species
 * numbers do not exceed 100.
 */
const FIRST_GROUP = 1000000;

/** Each species has its own group of skills. */
export const groupOf = (kindSid: number): number => FIRST_GROUP + (kindSid > 110001000 ? 100 : 0) + (kindSid % 1000);

/** Exceptions from the usual group size of 20. */
const SIZES: Record<number, number> = { 1000024: 19, 1000101: 10, 1000102: 11 };

/**
 * The recommended skills of the role are drawn more often. The others are selected at random, with the species as seed.
 */
function group(sid: number, role: Role) {
  const own = RECOMMENDED[role];
  // One random source serves both shuffles, so the actives must be drawn before the passives for
  // the pools to stay the same. The fixed seed makes them repeatable, which the test that compares
  // the written tables relies on.
  const random = chance(sid);
  // Recommended skills are left out, so that no skill is in both pools.
  const left = (keys: readonly StudySkill[]) =>
    shuffled(
      keys.filter((key) => !own.includes(key)),
      random,
    );
  const size = SIZES[sid] ?? 20;
  const actives = left(ACTIVE);
  // With the usual size of 20, 14 places remain after the six recommended skills: seven actives,
  // then seven passives. The actives at the end are used only if the passives run out. A group of
  // 10 has just four places left, and all go to actives.
  const others = [...actives.slice(0, 7), ...left(PASSIVE), ...actives.slice(7)].slice(0, size - own.length);
  const pool = (keys: readonly StudySkill[], weight: number) =>
    keys.map((key) => `${firstRow(key)},${weight}`).join(';');
  return { sid, mainPool: pool(own, 600), subPool: pool(others, 300), emptyProb: 1000 };
}

/**
 * Kinds 110001001 and 110001002 get their groups by hand, since the line for `SPECIES` does not
 * add the 100 that `groupOf` adds for them.
 */
export const petSkillGroup = table<HeroSkillGroupConfig>('pet_skill_group', [
  ...SPECIES.map(({ number, role }) => group(FIRST_GROUP + number, role)),
  group(1000101, 'attack'),
  group(1000102, 'attack'),
]);
