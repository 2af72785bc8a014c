/*
 * Defines the crusade stages and derives three tables from one list: the enemies, the stages shown
 * to players and the conditions for drawing them. A stage's position in `TARGETS` gives its sid,
 * the sids of its enemies and its entry in `OPEN_FROM`, so reordering the list changes all of them
 * together. Its stars set the enemies' level, strength and quality, and the draw weight.
 */
import type { CrusadeInfoConfig } from '../../../src/tables/rows';
import { type Amount, items, table } from '../format.ts';
import type { MonsterKey } from '../names.ts';
import { type EnemyRow, enemyRow, monster, playerForce, wildDragon } from './wild.ts';

interface Target {
  readonly name: string;
  readonly chief: string;
  /**
   * Exactly four, which with the chief makes the five places listed in `idGroup`. A monster may
   * appear twice, since sids depend on the place.
   */
  readonly band: readonly [MonsterKey, MonsterKey, MonsterKey, MonsterKey];
  /** The gate whose map is used as background. */
  readonly gate: number;
  /**
   * From 1 to 4. It indexes `LEVELS` and `FORCES`, and with 5 the draw weight would fall to 0.
   */
  readonly stars: number;
  readonly reward: readonly Amount[];
}

const PRAY = 401041001;

/** The ten crusade stages. Harder stages give more prayer stones. */
const TARGETS: readonly Target[] = [
  target('血流成河', '掘地龙', ['lanternbat', 'lanternbat', 'bramblehog', 'mirefrog'], 10011, 1, [
    [PRAY, 6],
    [401011002, 3],
  ]),
  target('麦田里的贼', '似鸟龙', ['strawhopper', 'strawhopper', 'hootwhistle', 'dustfox'], 10005, 1, [
    [PRAY, 6],
    [102, 8000],
  ]),
  target('毒蘑菇宴会', '水泡龙', ['sporecap', 'sporecap', 'mirefrog', 'sapsnail'], 10016, 1, [
    [PRAY, 7],
    [401021001, 5],
  ]),
  target('会走路的森林', '牛龙', ['stumpwarden', 'stumpwarden', 'sapsnail', 'sporecap'], 10021, 2, [
    [PRAY, 12],
    [401021003, 5],
  ]),
  target('乱石滩拦路虎', '剑龙', ['pebblebrute', 'cragram', 'geodecrab', 'bramblehog'], 10032, 2, [
    [PRAY, 12],
    [401011003, 3],
  ]),
  target('风哨响起时', '翼龙', ['hootwhistle', 'hootwhistle', 'lanternbat', 'strawhopper'], 10051, 2, [
    [PRAY, 13],
    [401031001, 15],
  ]),
  target('沙狐的账本', '火羽龙', ['dustfox', 'dustfox', 'cragram', 'lanternbat'], 10061, 3, [
    [PRAY, 20],
    [102, 60000],
  ]),
  target('双冠毒雾', '双冠龙', ['lanternbat', 'mirefrog', 'sporecap', 'sapsnail'], 10028, 3, [
    [PRAY, 20],
    [409993001, 3],
  ]),
  target('晶洞守门人', '晶角龙', ['geodecrab', 'geodecrab', 'pebblebrute', 'stumpwarden'], 10038, 4, [
    [PRAY, 32],
    [409991104, 2],
  ]),
  target('暴君的早餐', '暴龙', ['cragram', 'bramblehog', 'dustfox', 'pebblebrute'], 10048, 4, [
    [PRAY, 32],
    [409991003, 1],
  ]),
];

/**
 * A function declaration, so that `TARGETS` can call it further up.
 */
function target(
  name: string,
  chief: string,
  band: Target['band'],
  gate: number,
  stars: number,
  reward: readonly Amount[],
): Target {
  return { name, chief, band, gate, stars, reward };
}

/**
 * Place 0 is the chief, 1 to 4 the band. The first stage has 330001001 to 330001005, the tenth
 * 330010001 to 330010005.
 */
const memberSid = (index: number, place: number): number => 330000000 + (index + 1) * 1000 + place + 1;

/** Typical player level by number of stars, and the enemies' strength relative to that player's dragons. */
const LEVELS = [0, 11, 14, 32, 45];
/**
 * Index 0 is a filler, as stars start at 1.
 */
const FORCES = [0, 0.5, 0.6, 1, 1.1];

export const CRUSADERS: readonly EnemyRow[] = TARGETS.flatMap(({ chief, band, stars }, index) => {
  const level = LEVELS[stars] ?? 1;
  // With one star this is half of `playerForce(11)`; the band gets 0.9 of that, so 0.45.
  const force = playerForce(level) * (FORCES[stars] ?? 1);
  const leader = wildDragon(chief);
  return [
    enemyRow(memberSid(index, 0), `${leader.name}头目`, leader, {
      level,
      force,
      bulk: 1.5,
      quality: stars,
      skills: 2,
      size: 6800,
    }),
    ...band.map((key, place) => {
      const wild = monster(key);
      // Shifted by one because the chief has place 0. Quality is one below the chief's, hence 0 in
      // stages with one star.
      return enemyRow(memberSid(index, place + 1), wild.name, wild, {
        level,
        force: force * 0.9,
        quality: stars - 1,
        skills: 1,
      });
    }),
  ];
});

/**
 * `idGroup` repeats the sids of `CRUSADERS` through `memberSid`, chief first, so both must keep
 * using that function.
 */
export const crusadeInfo = table<CrusadeInfoConfig>(
  'crusade_info',
  TARGETS.map(({ name, gate, stars, reward }, index) => ({
    sid: index + 1,
    name,
    idGroup: [0, 1, 2, 3, 4].map((place) => memberSid(index, place)).join(','),
    map: gate,
    desc: stars,
    reward: items(...reward),
  })),
);

/**
 * Lowest player level of each stage. Beginners get two stages with two stars, since the board shows four different ones.
 */
const OPEN_FROM = [1, 1, 1, 1, 1, 13, 25, 25, 37, 37];

/** Draw conditions of the stages. The client loads this table but does not use it. */
export const crusadeEnemy = table<{ sid: number; level: number; weight: number }>(
  'crusade_enemy',
  TARGETS.map(({ stars }, index) => ({ sid: index + 1, level: OPEN_FROM[index] ?? 1, weight: 5000 - stars * 1000 })),
);
