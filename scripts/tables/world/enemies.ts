import type { EnemyPropertyConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import type { MonsterKey } from '../names.ts';
import { BOSSES, CLAN_BOSSES } from './bosses.ts';
import { CRUSADERS } from './crusade.ts';
import { ALL_GATES, type Gate } from './maps.ts';
import { type EnemyRow, enemyRow, monster, playerForce, wildDragon } from './wild.ts';

/** Monsters and wild dragons of each chapter. */
const INHABITANTS: Record<number, { monsters: readonly MonsterKey[]; dragons: readonly string[] }> = {
  1001: { monsters: ['strawhopper', 'sporecap', 'bramblehog', 'sapsnail', 'hootwhistle'], dragons: ['嫩叶龙', '甲龙'] },
  1002: { monsters: ['sporecap', 'stumpwarden', 'sapsnail', 'hootwhistle', 'lanternbat'], dragons: ['掘地龙', '牛龙'] },
  1003: {
    monsters: ['stumpwarden', 'bramblehog', 'lanternbat', 'mirefrog', 'sporecap'],
    dragons: ['夜灯龙', '双冠龙'],
  },
  1004: { monsters: ['pebblebrute', 'cragram', 'geodecrab', 'bramblehog', 'hootwhistle'], dragons: ['剑龙', '三角龙'] },
  1005: { monsters: ['dustfox', 'strawhopper', 'bramblehog', 'cragram', 'hootwhistle'], dragons: ['火羽龙', '暴龙'] },
  1006: { monsters: ['hootwhistle', 'cragram', 'dustfox', 'strawhopper', 'lanternbat'], dragons: ['翼龙', '雷冠龙'] },
  1007: { monsters: ['geodecrab', 'dustfox', 'pebblebrute', 'lanternbat', 'cragram'], dragons: ['沧龙', '熔甲龙'] },
  1008: { monsters: ['strawhopper', 'mirefrog', 'sapsnail', 'hootwhistle', 'dustfox'], dragons: ['潮汐龙', '晨鹿龙'] },
  1009: { monsters: ['cragram', 'pebblebrute', 'hootwhistle', 'geodecrab', 'lanternbat'], dragons: ['霜鬃龙', '翼龙'] },
  1010: { monsters: ['dustfox', 'pebblebrute', 'bramblehog', 'cragram', 'geodecrab'], dragons: ['炉心龙', '暴龙'] },
  1011: { monsters: ['mirefrog', 'lanternbat', 'stumpwarden', 'sporecap', 'sapsnail'], dragons: ['骨角龙', '影环龙'] },
  1012: {
    monsters: ['geodecrab', 'lanternbat', 'pebblebrute', 'hootwhistle', 'cragram'],
    dragons: ['晶角龙', '星鲤龙'],
  },
  1013: {
    monsters: ['dustfox', 'strawhopper', 'geodecrab', 'bramblehog', 'pebblebrute'],
    dragons: ['火羽龙', '曜日龙'],
  },
};

/** Nicknames of the leaders, by gate. */
const NICKNAMES = ['贪睡的', '调皮的', '贪吃的', '爱吵的', '', '迷路的', '暴躁的', '逞强的', '老练的', ''];

/** Player levels that unlock the lineup slots. */
const SLOT_LEVELS = [1, 1, 3, 6, 20];

/** Additional strength of the last gate compared with the first gate at the highest player level. */
const MASTERY_BONUS = 0.36;

/**
 * Players who only follow the guide can win these first gates. Over the next `LEARNING` gates, the enemies grow to
 * their usual strength.
 */
const GUIDED = 30;
const LEARNING = 12;

/** Strength of the enemies relative to the player. It increases within each chapter. */
function shareOf({ order, place }: Gate): number {
  const guided = 0.66 - 0.009 * order;
  const usual = 0.62 + 0.29 * Math.min(1, order / 45) + 0.014 * place;
  const learnt = Math.max(0, Math.min(1, (order - GUIDED) / LEARNING));
  return guided + (usual - guided) * learnt;
}

/** There are never more enemies than the player has lineup slots. */
function forceOf(gate: Gate) {
  const { level, mastery } = gate;
  const count = SLOT_LEVELS.filter((slot) => slot <= level).length;
  return { force: playerForce(level) * shareOf(gate) * (1 + MASTERY_BONUS * mastery), companions: count - 1 };
}

const inhabitantsOf = (gate: Gate) => {
  const inhabitants = INHABITANTS[gate.map];
  if (!inhabitants) throw new Error(`Nobody lives in ${gate.map}`);
  return inhabitants;
};

/** The gate id followed by a three-digit position. The leader has position 1. */
const masterSid = (gate: Gate, place: number): number => 300000000 + gate.sid * 1000 + place;

export const mastersOf = (gate: Gate): number[] =>
  Array.from({ length: forceOf(gate).companions + 1 }, (_, place) => masterSid(gate, place + 1));

/** Every fifth gate is led by a wild dragon, the others by a monster that is stronger than its companions. */
function leaderRow(gate: Gate): EnemyRow {
  const { monsters, dragons } = inhabitantsOf(gate);
  const hasDragon = gate.place % 5 === 0;
  const leader = hasDragon
    ? wildDragon(dragons[gate.place === 5 ? 0 : 1] ?? '')
    : monster(monsters[gate.place % monsters.length] ?? 'sporecap');
  const name = hasDragon ? `荒野${leader.name}` : `${NICKNAMES[gate.place - 1]}${leader.name}`;
  return enemyRow(masterSid(gate, 1), name, leader, {
    level: gate.level,
    force: forceOf(gate).force * 1.12,
    bulk: hasDragon ? 1.55 : 1.4,
    quality: qualityOf(gate) + 1,
    skills: gate.order < 4 ? 1 : hasDragon ? 3 : 2,
    size: hasDragon ? 7600 : 7000,
  });
}

function companionRow(gate: Gate, place: number): EnemyRow {
  const { monsters } = inhabitantsOf(gate);
  const companion = monster(monsters[(gate.place + place) % monsters.length] ?? 'sporecap');
  return enemyRow(masterSid(gate, place + 1), companion.name, companion, {
    level: gate.level,
    force: forceOf(gate).force * 0.94,
    bulk: 1.2,
    quality: qualityOf(gate),
    skills: Math.min(2, Math.floor((gate.order + 12) / 18)),
    size: 5400,
  });
}

const qualityOf = ({ order }: Gate): number => Math.min(5, Math.floor(order / 11));

const mastersRows = (gate: Gate): EnemyRow[] =>
  mastersOf(gate).map((_, place) => (place === 0 ? leaderRow(gate) : companionRow(gate, place)));

/** The five enemies of a chapter in the idle fight. */
const idleEnemySid = (mapSid: number, place: number): number => 320000000 + mapSid * 1000 + place;
export const idleEnemiesOf = (mapSid: number): number[] => [1, 2, 3, 4, 5].map((place) => idleEnemySid(mapSid, place));

const idleEnemies = Object.entries(INHABITANTS).flatMap(([mapSid, { monsters }]) => {
  const level = ALL_GATES.find((gate) => gate.map === Number(mapSid))?.level ?? 1;
  return monsters.map((key, index) => {
    const wild = monster(key);
    const strength = { level, force: 0.6, quality: 0, skills: 0, size: 5400 };
    return enemyRow(idleEnemySid(Number(mapSid), index + 1), wild.name, wild, strength);
  });
});

export const enemyProperty = table<EnemyPropertyConfig>('enemy_property', [
  ...ALL_GATES.flatMap(mastersRows),
  ...idleEnemies,
  ...CRUSADERS,
  ...BOSSES,
  ...CLAN_BOSSES,
]);
