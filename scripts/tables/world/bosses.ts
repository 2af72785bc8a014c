import type { BossAwardConfig, BossLocationConfig, ClansBossLocationConfig } from '../../../src/tables/rows';
import { items, table } from '../format.ts';
import { bornSkill, STUDY_FAMILIES, skillSid } from '../skills/sids.ts';
import { type EnemyRow, enemyRow, monster, wildDragon } from './wild.ts';

/**
 * The world bosses. Players who fight one can win fragments of its species. Below 30 % of its hit points, a boss also
 * uses the skill of species `ragesLike`.
 */
const BEASTS = [
  { dragon: '迅猛龙', name: '苍岚·迅猛龙王', level: 20, bulk: 900, map: 1001, ragesLike: 28 },
  { dragon: '焰尾龙', name: '赤燎·焰尾龙王', level: 35, bulk: 1300, map: 1002, ragesLike: 25 },
  { dragon: '暴龙', name: '撼山·暴龙王', level: 50, bulk: 1800, map: 1003, ragesLike: 32 },
];

const clanMonsters = [
  { name: '守库石墩怪', wild: monster('pebblebrute'), level: 15 },
  { name: '林间树桩王', wild: monster('stumpwarden'), level: 28 },
  { name: '提灯蝠女王', wild: monster('lanternbat'), level: 42 },
  { name: '晶洞巨蟹', wild: monster('geodecrab'), level: 56 },
];

/** Bosses have a fixed skin and an additional skill for low hit points. */
const raging = (row: EnemyRow, frantic: number): EnemyRow => ({
  ...row,
  image: '11,10000',
  franticSkill: frantic,
  franticHp: 3000,
});

/** The first level of the skill's highest rank. */
const highestRank = (first: number): number => first + 30;

const warcry = skillSid(STUDY_FAMILIES.warcry, 4, 1);

export const BOSSES: readonly EnemyRow[] = BEASTS.map(({ dragon, name, level, bulk, ragesLike }, index) => {
  const wild = wildDragon(dragon);
  const strength = { level, force: 1.3, bulk, quality: 5, skills: 2, size: 6000 };
  return raging(enemyRow(500211001 + index, name, wild, strength), highestRank(bornSkill(110000000 + ragesLike)));
});

export const CLAN_BOSSES: readonly EnemyRow[] = clanMonsters.map(({ name, wild, level }, index) => ({
  ...raging(
    enemyRow(390110001 + index, name, wild, { level, force: 1.2, bulk: 700, quality: 4, skills: 2, size: 6000 }),
    warcry,
  ),
  image: '31,10000',
}));

const tiers = (first: number): string => Array.from({ length: 7 }, (_, index) => first + index).join(',');
const KILL = { propId: 401011001, propNum: 1, gold: 1000 };

export const bossLocation = table<BossLocationConfig>(
  'boss_location',
  BEASTS.map(({ level, map }, index) => ({
    sid: 500211001 + index,
    level,
    mapId: map,
    ...KILL,
    winAwardId: tiers(1),
    loseAwardId: tiers(8),
  })),
);

export const bossClanLocation = table<ClansBossLocationConfig>(
  'boss_clan_location',
  clanMonsters.map((_, index) => ({
    sid: 390110001 + index,
    buildLv: index + 1,
    ...KILL,
    winAwardId: tiers(15),
    loseAwardId: tiers(22),
  })),
);

/** Rewards by rank bracket: gold, gems, awakening fruits, fragments. */
const KILLED = [
  [500000, 200, 2, 10],
  [400000, 150, 2, 8],
  [300000, 120, 1, 6],
  [200000, 100, 1, 5],
  [150000, 80, 1, 4],
  [100000, 50, 0, 3],
  [50000, 20, 0, 2],
] as const;

type Tier = (typeof KILLED)[number];

/** Rewards are halved if the boss survives. Clan bosses give no fragments. */
function awardRow(sid: number, [gold, gems, fruits, fragments]: Tier, share: number, isClan: boolean) {
  return {
    sid,
    gold: gold * share,
    gems: gems * share,
    propItem: fruits > 0 ? items([409991003, Math.ceil(fruits * share)]) : items([401011003, Math.ceil(10 * share)]),
    groupId: isClan ? 0 : 40107,
    groupNum: isClan ? 0 : Math.ceil(fragments * share),
  };
}

const brackets = (first: number, share: number, isClan: boolean) =>
  KILLED.map((tier, index) => awardRow(first + index, tier, share, isClan));

export const bossRankReward = table<BossAwardConfig>('boss_rank_reward', [
  ...brackets(1, 1, false),
  ...brackets(8, 0.5, false),
  ...brackets(15, 1, true),
  ...brackets(22, 0.5, true),
]);
