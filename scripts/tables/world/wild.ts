/*
 * Turns a monster key or a dragon name into a row of the enemy table. `monster` and `wildDragon`
 * both produce the same neutral description, so `enemyRow` treats the two alike, except that a
 * species number adds a born skill. The role then selects the proportions of the values, and the
 * given strength scales them. Nothing here keeps state, so rows can be created in any order.
 */
import type { EnemyPropertyConfig } from '../../../src/tables/rows';
import type { Columns } from '../format.ts';
import { ELEMENTS, MONSTERS, type MonsterKey, ROLES, type Role, SPECIES } from '../names.ts';
import { bornSkill, STUDY_FAMILIES, type StudySkill, skillSid } from '../skills/sids.ts';

/** An enemy: a monster or a wild dragon. */
interface Wild {
  readonly name: string;
  readonly model: string;
  readonly element: number;
  readonly role: Role;
  /**
   * In order of preference, because a low skill count keeps only the first ones.
   */
  readonly skills: readonly StudySkill[];
  /** Species number, for wild dragons. */
  readonly species?: number;
}

/**
 * With a skill count of 1, a monster has only the first skill listed after its role.
 */
const MONSTER_SKILLS: Record<MonsterKey, readonly [role: Role, ...skills: StudySkill[]]> = {
  sporecap: ['health', 'venomfang', 'dizzyfog'],
  bramblehog: ['attack', 'pounce', 'rend'],
  pebblebrute: ['defence', 'rockfall', 'taunt'],
  strawhopper: ['speed', 'tailsweep', 'windblade'],
  stumpwarden: ['defence', 'herbs', 'quake'],
  sapsnail: ['health', 'sweetrain', 'muzzle'],
  mirefrog: ['health', 'waterjet', 'herbs'],
  hootwhistle: ['speed', 'windblade', 'roar'],
  dustfox: ['speed', 'fireball', 'dizzyfog'],
  lanternbat: ['attack', 'shadowclaw', 'bloodthirst'],
  cragram: ['attack', 'armorbreak', 'rockfall'],
  geodecrab: ['defence', 'scaleshield', 'lightlance'],
};

/**
 * Elements are numbered from 1 by their position in `ELEMENTS`, so reordering that list changes
 * the rows.
 */
const elementNumber = (element: (typeof ELEMENTS)[number]): number => ELEMENTS.indexOf(element) + 1;

export function monster(key: MonsterKey): Wild {
  const { name, model, element } = MONSTERS[key];
  const [role, ...skills] = MONSTER_SKILLS[key];
  return { name, model, element: elementNumber(element), role, skills };
}

const DRAGON_SKILLS: Record<Role, readonly StudySkill[]> = {
  attack: ['pounce', 'warcry'],
  defence: ['taunt', 'armorbreak'],
  speed: ['windblade', 'frostbreath'],
  health: ['sweetrain', 'waterjet'],
};

export function wildDragon(name: string): Wild {
  const species = SPECIES.find((one) => one.name === name);
  // Fails while the tables are being built, so a misspelt name can't end up as an incomplete row.
  if (!species) throw new Error(`No dragon is called ${name}`);
  const { model, element, role, number } = species;
  return { name, model, element: elementNumber(element), role, skills: DRAGON_SKILLS[role], species: number };
}

/** Skills gain one level for every three levels of the enemy. */
function skillRow(family: number, level: number): number {
  // The 20 steps form four groups of five. Level 20 gives step 6, so the last two arguments are 2
  // and 2. From level 57 the step stays at 19, which gives 4 and 5.
  const step = Math.min(19, Math.floor(level / 3));
  return skillSid(family, 1 + Math.floor(step / 5), 1 + (step % 5));
}

function skillsOf(wild: Wild, level: number, count: number): string {
  // Dividing by 100 drops the last two digits of the born skill's id, leaving the family that
  // `skillRow` expects.
  const born = wild.species ? [skillRow(Math.floor(bornSkill(110000000 + wild.species) / 100), level)] : [];
  const learned = wild.skills.map((key) => skillRow(STUDY_FAMILIES[key], level));
  // The born skill comes first, so a dragon keeps it even with a count of 1. A count of 0 gives
  // '0'.
  return [...born, ...learned].slice(0, count).join(',') || '0';
}

/**
 * Factors on the base values in `enemyRow`, by role.
 */
const SHAPES: Record<Role, { hp: number; atk: number; def: number; speed: number }> = {
  attack: { hp: 0.95, atk: 1.15, def: 0.9, speed: 1 },
  defence: { hp: 1.1, atk: 0.9, def: 1.25, speed: 0.85 },
  speed: { hp: 0.9, atk: 1.02, def: 0.88, speed: 1.22 },
  health: { hp: 1.3, atk: 0.86, def: 1, speed: 0.9 },
};

/** Typical strength of a player's dragons at a level, relative to dragons without equipment and bonuses. */
export const playerForce = (level: number): number => 0.9 + 1.5 * ((level - 1) / 59) ** 1.1;

interface Strength {
  readonly level: number;
  /** Relative to a dragon of that level without equipment and bonuses. */
  readonly force: number;
  /** Factor on the hit points. */
  readonly bulk?: number;
  readonly quality: number;
  /**
   * Upper limit, not a promise: a monster has two skills at most, a dragon one more.
   */
  readonly skills: number;
  readonly size?: number;
}

/** Creates a row of `enemy_property.xml`. */
export function enemyRow(sid: number, name: string, wild: Wild, strength: Strength) {
  const { level, force, bulk = 1, quality, skills, size = 6000 } = strength;
  const shape = SHAPES[wild.role];
  // Linear in the level: at level 14 and force 1 this is 3, so an attacker without extra bulk has
  // 900 * 0.95 * 3 = 2565 hit points. Force scales attack, defence and speed as well, whereas bulk
  // affects hit points only.
  const grown = force * (1 + (level - 1) / 6.5);
  return {
    sid,
    name,
    icon: wild.model,
    level,
    quality,
    modelId: wild.model,
    modelSize: size,
    scale: 10000,
    image: '11,3333;21,3333;31,3334',
    skillKeys: skillsOf(wild, level, skills),
    franticSkill: 0,
    atkPosType: wild.role === 'defence' ? 2 : 1,
    professionType: ROLES.indexOf(wild.role) + 1,
    elementType: wild.element,
    hp: Math.round(900 * shape.hp * grown * bulk),
    atk: Math.round(170 * shape.atk * grown),
    def: Math.round(440 * shape.def * grown),
    speed: Math.round(320 * shape.speed * grown),
    evade: 300,
    heal: 0,
    hitEffectRate: 800 + level * 20,
    resist: 500 + level * 20,
    doubleAtk: 500 + level * 10,
    hurt: 0,
    tenacity: 300 + level * 10,
    injury: 0,
    franticHp: 0,
    elementLevel: Math.ceil(level / 10),
    elementValue: 0,
  } satisfies Columns<EnemyPropertyConfig>;
}

export type EnemyRow = ReturnType<typeof enemyRow>;
