/*
 * Generates the tables that define the dragons: attributes and growth per grade, minimum grades at
 * birth, and general data with fighting chances. Species and elders are first brought into the
 * common form `Kind`, and all three tables are built from that one list. An attribute is a product
 * of the hit points of the grade, the share of the attribute, the shape of the role or species,
 * and a bonus for rarity. The tables refer to each other by ids computed here, so a change to an
 * id formula must be made wherever it is used.
 */
import type { HeroOriConfig, HeroPropertyConfig, HeroTypeConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import { ELEMENTS, ROLES, type Role, roar, SPECIES, type Species } from '../names.ts';
import { bornSkill } from '../skills/sids.ts';
import { groupOf, recommendedFor } from '../skills/study.ts';
import { GRADES, qualityOf } from './grades.ts';
import { skinsOf } from './looks.ts';

/**
 * Species 7 gets 110000007. Ids above 110001000 count as elders in `petType`, so species numbers
 * must not exceed 1000.
 */
export const kindSid = (number: number): number => 110000000 + number;

/** Hit points at level 1 by aptitude grade. The other attributes are a share of them. */
const HIT_POINTS = [611, 738, 872, 1014, 1163, 1320, 1484, 1656];
/**
 * Relative to hit points: at grade 0, a shape factor of 1 and no rarity bonus, attack is 611 ×
 * 0.19, rounded to 116.
 */
const SHARE = { hp: 1, atk: 0.19, def: 0.5, spd: 0.36 };

type Shape = Record<keyof typeof SHARE, number>;

/**
 * Factors applied to `SHARE`. Each role has its highest factor in its main attribute, the one that
 * `leastGrades` favours too.
 */
const SHAPES: Record<Role, Shape> = {
  attack: { hp: 1, atk: 1.22, def: 0.9, spd: 1.04 },
  defence: { hp: 1.1, atk: 0.92, def: 1.32, spd: 0.88 },
  speed: { hp: 0.96, atk: 1.08, def: 0.88, spd: 1.3 },
  health: { hp: 1.36, atk: 0.88, def: 1.04, spd: 0.94 },
};

/** Differences of a species from the average of its role. */
const DIFFERENCES: Partial<Record<string, Partial<Shape>>> = {
  焰尾龙: { hp: 0.94, atk: 1.3 },
  暴龙: { hp: 1.1, atk: 1.3, spd: 0.9 },
  甲龙: { def: 1.42, spd: 0.8 },
  牛龙: { hp: 1.46, spd: 0.84 },
  云绒龙: { hp: 0.86, spd: 1.42 },
  掘地龙: { def: 1.04, spd: 0.94 },
  长颈龙: { hp: 1.26, def: 1.2 },
  剑龙: { atk: 1.06, def: 1.26 },
  火羽龙: { atk: 1.26, spd: 1.12, def: 0.8 },
  似鸟龙: { atk: 1, spd: 1.36 },
  龟背龙: { hp: 1.2, def: 1.4, spd: 0.74 },
  夜灯龙: { hp: 1.02, atk: 0.98 },
  炉心龙: { def: 1.12 },
  三角龙: { atk: 1.04, spd: 0.96 },
  翼龙: { atk: 1.16, def: 0.82 },
  双冠龙: { spd: 1.14 },
  霜鬃龙: { spd: 1.02, def: 1.24 },
  沧龙: { hp: 1.16, spd: 0.94 },
  熔甲龙: { hp: 1.16, atk: 1, spd: 0.8 },
  骨角龙: { hp: 1.22 },
  雷冠龙: { atk: 1.28, spd: 1.16, hp: 0.92 },
  影环龙: { atk: 1.32, def: 0.86, spd: 1.12 },
  曜日龙: { hp: 1.08, atk: 1.34 },
};

interface Kind extends Species {
  readonly sid: number;
  /** The first eight digits of its row ids in `pet_property.xml`. */
  readonly properties: number;
  readonly restriction: number;
  readonly modelSize: number;
}

const SIZES = { wyrmling: 5600, biped: 6000, quadruped: 6200, serpent: 6000 };
/** How many dragons of a species the lineup may hold, if more than one. */
const LINEUP_LIMITS: Partial<Record<number, number>> = { 9: 3, 10: 5 };

/**
 * Property ids of the elders start at 10100242, so a species number above 32 would collide with
 * them.
 */
const kinds: Kind[] = SPECIES.map((species) => ({
  ...species,
  sid: kindSid(species.number),
  properties: 10100209 + species.number,
  restriction: LINEUP_LIMITS[species.number] ?? 1,
  modelSize: SIZES[species.build],
}));

/** The two adult dragons in the fight before the player gets the first egg. */
const ELDERS = [
  { sid: 110001001, name: '远古迅猛龙', like: 1 },
  { sid: 110001002, name: '远古暴龙', like: 3 },
] as const;

const elders: Kind[] = ELDERS.map(({ sid, name, like }, index) => {
  // Species are found by position, here and in `shapeOf`. `SPECIES` must therefore be sorted by
  // number, starting at 1 without gaps.
  const species = kinds[like - 1];
  if (!species) throw new Error(`No kind ${like}`);
  // Role, element, model and `number` stay those of the species; the fields after the spread
  // replace its values.
  return { ...species, sid, name, properties: 10100242 + index, modelSize: 7200, rarity: 5 };
});

/**
 * A difference replaces the factor of the role and isn't multiplied with it. The name is looked up
 * by `number`, because an elder has a name of its own but shares the differences of its species.
 */
const shapeOf = ({ role, number }: Kind): Shape => ({
  ...SHAPES[role],
  ...DIFFERENCES[SPECIES[number - 1]?.name ?? ''],
});

/** Rare species are slightly stronger. */
const strength = (kind: Kind): number => 1 + 0.03 * Math.max(0, kind.rarity - 1);

function propertyRow(kind: Kind, grade: number) {
  const shape = shapeOf(kind);
  // Grade 4, rarity 3 and the plain attack shape give 1163 × 0.19 × 1.22 × 1.06, rounded to 286
  // attack.
  const base = (name: keyof Shape) => Math.round((HIT_POINTS[grade] ?? 0) * SHARE[name] * shape[name] * strength(kind));
  /** Maximum and minimum growth per level. */
  const most = (name: keyof Shape) => Math.round(base(name) / 6);
  // For a base of 286, growth is between 36 and 48 per level.
  const least = (name: keyof Shape) => Math.round(base(name) / 8);
  // The grade is the last digit of the id. `quality` in `petType` lists the same ids in order of
  // grade, so both formulas must agree.
  return {
    sid: kind.properties * 10 + grade,
    qsName: GRADES[grade]?.toUpperCase() ?? '',
    baseHp: base('hp'),
    baseAtk: base('atk'),
    baseDef: base('def'),
    baseSpd: base('spd'),
    hpMin: least('hp'),
    hpMax: most('hp'),
    atkMin: least('atk'),
    atkMax: most('atk'),
    defMin: least('def'),
    defMax: most('def'),
    spdMin: least('spd'),
    spdMax: most('spd'),
  };
}

const allKinds = [...kinds, ...elders];

export const petProperty = table<HeroPropertyConfig>(
  'pet_property',
  allKinds.flatMap((kind) => GRADES.map((_, grade) => propertyRow(kind, grade))),
);

/** Minimum aptitude grades of a new dragon. The grade of its role's main attribute is one higher. */
function leastGrades(kind: Kind): Shape {
  const least = [0, 1, 1, 2, 3, 4][kind.rarity] ?? 0;
  const gift = { attack: 'atk', defence: 'def', speed: 'spd', health: 'hp' } as const;
  // The computed key comes last and so overrides the general minimum. At rarity 3, an attack
  // dragon gets 3 for attack and 2 for the rest.
  return { hp: least, atk: least, def: least, spd: least, [gift[kind.role]]: least + 1 };
}

export const petOri = table<HeroOriConfig>(
  'pet_ori',
  allKinds.map((kind) => {
    const { hp, atk, def, spd } = leastGrades(kind);
    // Type ids start at 1, in the order of `ELEMENTS`; reordering that list changes them.
    const typeId = ELEMENTS.indexOf(kind.element) + 1;
    return { sid: kind.sid, typeId, atkQuality: atk, defQuality: def, hpQuality: hp, spdQuality: spd };
  }),
);

/** Initial chances by role, in ten-thousandths. Critical hits always do 50 % more damage, plus `hurt`. */
const specials = (role: Role) => ({
  evade: role === 'speed' ? 500 : 200,
  hitEffectRate: role === 'speed' ? 800 : 400,
  resist: role === 'defence' ? 1000 : 500,
  doubleAtk: role === 'attack' ? 1000 : 400,
  hurt: role === 'attack' ? 500 : 0,
  tenacity: role === 'health' ? 600 : 200,
  injury: role === 'defence' ? 300 : 0,
  heal: role === 'health' ? 1200 : 0,
});

/**
 * One to five stars for a shape factor: 0.88 gives 1, 1 gives 2 and 1.32 gives 5.
 */
const stars = (share: number): number => Math.max(1, Math.min(5, Math.round((share - 0.7) * 8)));
/**
 * Also adds up minimum grades, which have the same form: rarity 3 gives 2 + 2 + 2 + 3 = 9, so
 * `lowest` is quality 10010.
 */
const sum = (shape: Shape): number => shape.hp + shape.atk + shape.def + shape.spd;

export const petType = table<HeroTypeConfig>(
  'pet_type',
  allKinds.map((kind) => {
    const shape = shapeOf(kind);
    const isElder = kind.sid > 110001000;
    return {
      sid: kind.sid,
      name: kind.name,
      icon: kind.model,
      modelId: kind.model,
      modelSize: kind.modelSize,
      scale: 10000,
      professionTypeKey: ROLES.indexOf(kind.role) + 1,
      quality: GRADES.map((_, grade) => kind.properties * 10 + grade).join(','),
      skillKey: bornSkill(kind.sid),
      matingLimit: 1,
      atkStar: stars(shape.atk),
      defStar: stars(shape.def),
      hpStar: stars(shape.hp),
      spdStar: stars(shape.spd),
      skillGroup: groupOf(kind.sid),
      atkPosType: kind.build === 'biped' ? 2 : 1,
      dragonRoaring: roar(kind.model),
      rarity: kind.rarity,
      recommendSkill: recommendedFor(kind.role).join(','),
      restriction: kind.restriction,
      skins: isElder ? '0' : skinsOf(kind.sid).join(','),
      lowest: qualityOf(sum(leastGrades(kind))),
      debrisCount: fragmentsOf(kind.rarity),
      exterior: '11,7000;21,2000;31,1000',
      ...specials(kind.role),
    };
  }),
);

/** Number of fragments needed for a dragon, by rarity. */
export function fragmentsOf(rarity: number): number {
  // A rarity outside 0 to 5 needs as many fragments as the highest one.
  return [10, 20, 20, 30, 40, 50][rarity] ?? 50;
}
