/*
 * Builds three reward and price tables from short literal lists. Training options are written out
 * in full, while the arena and expedition rows get their ids and part of their values from their
 * position in a list. Moving or inserting an entry therefore renumbers every row after it.
 */
import type { ArenaRankRewardConfig, ExpeditionConfig, TrainingConfig } from '../../../src/tables/rows';
import { type Amount, items, table } from '../format.ts';

export const dragonTraining = table<TrainingConfig>('dragon_training', [
  { sid: 1, moneyType: 102, moneyAmount: 2000, trainingTime: 120, dragonExp: 6, dragonskillExp: 6, elementType: 1 },
  { sid: 2, moneyType: 999, moneyAmount: 100, trainingTime: 240, dragonExp: 12, dragonskillExp: 12, elementType: 2 },
  { sid: 3, moneyType: 999, moneyAmount: 300, trainingTime: 720, dragonExp: 15, dragonskillExp: 15, elementType: 3 },
]);

const TYRANT = 401079903;

/** Rewards by rank bracket: gold, arena coins, gems, and fragments of the tyrant dragon. */
const ARENA = [
  [150000, 600, 250, 3],
  [100000, 550, 200, 2],
  [50000, 500, 180, 1],
  [30000, 400, 150],
  [25000, 300, 120],
  [20000, 250, 100],
  [18000, 200, 80],
  [16000, 150, 60],
  [14000, 100, 40],
  [12000, 70, 20],
  [10000, 40],
  [8000, 20],
  [6000, 10],
  [5000, 0],
] as const;

export const pvpReward = table<ArenaRankRewardConfig>(
  'pvp_reward',
  ARENA.map(([goldNum, pvpNum, gems, fragments], index) => {
    // Brackets from the eleventh on list no gems, and those from the fourth on no fragments. The
    // missing values are undefined here and add no item.
    const extra: Amount[] = [
      ...(gems ? [[999, gems] as const] : []),
      ...(fragments ? [[TYRANT, fragments] as const] : []),
    ];
    return { sid: index + 1, goldNum, pvpNum, extraItem: items(...extra) };
  }),
);

/** The item in each expedition chest, in addition to gold. */
const CHESTS: readonly (Amount | undefined)[] = [
  [401011002, 2],
  undefined,
  [401021002, 4],
  [401031001, 10],
  [409999001, 1],
  [401011003, 2],
  [401021004, 4],
  [401041001, 10],
  [409991103, 2],
  [409999002, 1],
  [401021006, 4],
  [409993001, 2],
  [409991104, 2],
  [401021008, 4],
  [409991003, 1],
];

/**
 * Gold and `money` grow with the position: the first chest has 3500 gold and 35, the fifteenth
 * 21000 and 105. An undefined entry leaves a chest with gold alone.
 */
export const expeditionReward = table<ExpeditionConfig>(
  'expedition_reward',
  CHESTS.map((item, index) => ({
    sid: index + 1,
    money: 35 + 5 * index,
    item: items([102, 3500 + 1250 * index], ...(item ? [item] : [])),
  })),
);
