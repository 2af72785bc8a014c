import type { EnemyPropertyConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';
import type { MonsterKey } from '../names.ts';
import { BOSSES, CLAN_BOSSES } from './bosses.ts';
import { CRUSADERS } from './crusade.ts';
import { ALL_GATES, type Gate } from './maps.ts';
import { type EnemyRow, enemyRow, keepersForce, monster, wildDragon } from './wild.ts';

/** Who lives in a land, and the wild dragon that rules it. */
const FOLK: Record<number, { monsters: readonly MonsterKey[]; rulers: readonly string[] }> = {
  1001: { monsters: ['strawhopper', 'sporecap', 'bramblehog', 'sapsnail', 'hootwhistle'], rulers: ['嫩叶龙', '甲龙'] },
  1002: { monsters: ['sporecap', 'stumpwarden', 'sapsnail', 'hootwhistle', 'lanternbat'], rulers: ['掘地龙', '牛龙'] },
  1003: { monsters: ['stumpwarden', 'bramblehog', 'lanternbat', 'mirefrog', 'sporecap'], rulers: ['夜灯龙', '双冠龙'] },
  1004: { monsters: ['pebblebrute', 'cragram', 'geodecrab', 'bramblehog', 'hootwhistle'], rulers: ['剑龙', '三角龙'] },
  1005: { monsters: ['dustfox', 'strawhopper', 'bramblehog', 'cragram', 'hootwhistle'], rulers: ['火羽龙', '暴龙'] },
  1006: { monsters: ['hootwhistle', 'cragram', 'dustfox', 'strawhopper', 'lanternbat'], rulers: ['翼龙', '雷冠龙'] },
  1007: { monsters: ['geodecrab', 'dustfox', 'pebblebrute', 'lanternbat', 'cragram'], rulers: ['沧龙', '熔甲龙'] },
  1008: { monsters: ['strawhopper', 'mirefrog', 'sapsnail', 'hootwhistle', 'dustfox'], rulers: ['潮汐龙', '晨鹿龙'] },
  1009: { monsters: ['cragram', 'pebblebrute', 'hootwhistle', 'geodecrab', 'lanternbat'], rulers: ['霜鬃龙', '翼龙'] },
  1010: { monsters: ['dustfox', 'pebblebrute', 'bramblehog', 'cragram', 'geodecrab'], rulers: ['炉心龙', '暴龙'] },
  1011: { monsters: ['mirefrog', 'lanternbat', 'stumpwarden', 'sporecap', 'sapsnail'], rulers: ['骨角龙', '影环龙'] },
  1012: {
    monsters: ['geodecrab', 'lanternbat', 'pebblebrute', 'hootwhistle', 'cragram'],
    rulers: ['晶角龙', '星鲤龙'],
  },
  1013: {
    monsters: ['dustfox', 'strawhopper', 'geodecrab', 'bramblehog', 'pebblebrute'],
    rulers: ['火羽龙', '曜日龙'],
  },
};

/** Leaders are remembered by their ways. */
const NICKNAMES = ['贪睡的', '调皮的', '贪吃的', '爱吵的', '', '迷路的', '暴躁的', '逞强的', '老练的', ''];

/** The keeper levels that let another dragon into the lineup. */
const SLOT_LEVELS = [1, 1, 3, 6, 20];

/** How much stronger the last gate is than the first one of the highest level. */
const MASTERED = 0.36;

/** So many gates are won by who only does what the guide says. From then on it takes, ever more, all that keepers learn. */
const GUIDED = 30;
const LEARNING = 12;

/** What the enemies have of a keeper's force. A land begins gently and ends with its ruler. */
function shareOf({ order, place }: Gate): number {
  const guided = 0.66 - 0.009 * order;
  const usual = 0.62 + 0.29 * Math.min(1, order / 45) + 0.014 * place;
  const learnt = Math.max(0, Math.min(1, (order - GUIDED) / LEARNING));
  return guided + (usual - guided) * learnt;
}

/** Nobody is ever outnumbered. */
function forceOf(gate: Gate) {
  const { level, mastery } = gate;
  const count = SLOT_LEVELS.filter((slot) => slot <= level).length;
  return { force: keepersForce(level) * shareOf(gate) * (1 + MASTERED * mastery), companions: count - 1 };
}

const folkOf = (gate: Gate) => {
  const folk = FOLK[gate.map];
  if (!folk) throw new Error(`Nobody lives in ${gate.map}`);
  return folk;
};

/** Three digits of the place follow the gate: the leader first. */
const masterSid = (gate: Gate, place: number): number => 300000000 + gate.sid * 1000 + place;

export const mastersOf = (gate: Gate): number[] =>
  Array.from({ length: forceOf(gate).companions + 1 }, (_, place) => masterSid(gate, place + 1));

/** Every fifth gate is held by a wild dragon, the others by the land's folk, who are strongest where they lead. */
function leaderRow(gate: Gate): EnemyRow {
  const { monsters, rulers } = folkOf(gate);
  const isRuled = gate.place % 5 === 0;
  const leader = isRuled
    ? wildDragon(rulers[gate.place === 5 ? 0 : 1] ?? '')
    : monster(monsters[gate.place % monsters.length] ?? 'sporecap');
  const name = isRuled ? `荒野${leader.name}` : `${NICKNAMES[gate.place - 1]}${leader.name}`;
  return enemyRow(masterSid(gate, 1), name, leader, {
    level: gate.level,
    force: forceOf(gate).force * 1.12,
    bulk: isRuled ? 1.55 : 1.4,
    quality: qualityOf(gate) + 1,
    skills: gate.order < 4 ? 1 : isRuled ? 3 : 2,
    size: isRuled ? 7600 : 7000,
  });
}

function companionRow(gate: Gate, place: number): EnemyRow {
  const { monsters } = folkOf(gate);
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

/** The idle fight's five enemies of a land. */
const strollerSid = (mapSid: number, place: number): number => 320000000 + mapSid * 1000 + place;
export const strollersOf = (mapSid: number): number[] => [1, 2, 3, 4, 5].map((place) => strollerSid(mapSid, place));

const strollers = Object.entries(FOLK).flatMap(([mapSid, { monsters }]) => {
  const level = ALL_GATES.find((gate) => gate.map === Number(mapSid))?.level ?? 1;
  return monsters.map((key, index) => {
    const wild = monster(key);
    const strength = { level, force: 0.6, quality: 0, skills: 0, size: 5400 };
    return enemyRow(strollerSid(Number(mapSid), index + 1), wild.name, wild, strength);
  });
});

export const enemyProperty = table<EnemyPropertyConfig>('enemy_property', [
  ...ALL_GATES.flatMap(mastersRows),
  ...strollers,
  ...CRUSADERS,
  ...BOSSES,
  ...CLAN_BOSSES,
]);
