/*
 * Holds the tables for clans: jobs with their permissions, levels, donations, buildings, tasks and
 * the rewards for activity. The floors of a building are chained by id through `nextBuild`. Levels
 * and floors get their ids from their position in an array, so a row inserted between others
 * shifts the ids of those after it.
 */
import type {
  ClanBuildConfig,
  ClanDonateConfig,
  ClanDonateRewardConfig,
  ClanLevelConfig,
  ClanMemberConfig,
  ClanTaskActiveConfig,
  ClanTaskConfig,
} from '../../../src/tables/rows';
import { items, table } from '../format.ts';
import { CLAN_BUILDING } from '../names.ts';

/** Permissions of clan jobs, in the order of the columns. */
const RIGHTS = [
  'isHandover',
  'isExpel',
  'isApproval',
  'isChangeRank',
  'isChangeInfo',
  'isDelete',
  'isBuilding',
  'isQuit',
  'isChangeName',
] as const;

/**
 * Writes each permission as 1 or 0 instead of leaving out those not granted, so that all rows have
 * the same columns.
 */
const job = (sid: number, name: string, ...rights: (typeof RIGHTS)[number][]) => ({
  sid,
  name,
  ...Object.fromEntries(RIGHTS.map((right) => [right, rights.includes(right) ? 1 : 0])),
});

/**
 * The leader has every permission but `isQuit`, which the other three jobs have.
 */
export const clanMember = table<ClanMemberConfig>('clan_member', [
  job(1, '成员', 'isQuit'),
  job(2, '长老', 'isApproval', 'isQuit'),
  job(3, '副首领', 'isExpel', 'isApproval', 'isChangeRank', 'isChangeInfo', 'isBuilding', 'isQuit'),
  job(4, '首领', ...RIGHTS.filter((right) => right !== 'isQuit')),
]);

/**
 * The level is the position in the list plus one. The last of the seven has `exp` 0, as no level
 * follows.
 */
export const clanLevel = table<ClanLevelConfig>(
  'clan_level',
  [
    [3000, 20, 2, 3, 3000],
    [10000, 25, 2, 4, 6000],
    [30000, 30, 3, 5, 7500],
    [80000, 35, 3, 6, 9000],
    [150000, 40, 3, 7, 12000],
    [300000, 45, 4, 8, 15000],
    [0, 50, 4, 8, 15000],
  ].map(([exp, maxNum, subLeaderNum, elderNum, donateLimitMoney], index) => ({
    sid: index + 1,
    exp,
    maxNum,
    subLeaderNum,
    elderNum,
    donateLimitMoney,
  })),
);

export const clanDonate = table<ClanDonateConfig>('clan_donate', [
  {
    sid: 1,
    name: '普通捐赠',
    costType: 102,
    costNum: 10000,
    clanGx: 100,
    clanMoney: 100,
    progress: 1,
    count: 3,
    vipLv: 0,
  },
  {
    sid: 2,
    name: '高级捐赠',
    costType: 999,
    costNum: 20,
    clanGx: 200,
    clanMoney: 200,
    progress: 2,
    count: 3,
    vipLv: 0,
  },
  {
    sid: 3,
    name: '豪华捐赠',
    costType: 999,
    costNum: 100,
    clanGx: 1000,
    clanMoney: 1000,
    progress: 3,
    count: 1,
    vipLv: 1,
  },
]);

export const clanDonateReward = table<ClanDonateRewardConfig>('clan_donate_reward', [
  { sid: 1, count: 25, reward: items([102, 5000]) },
  { sid: 2, count: 50, reward: items([107, 100]) },
  { sid: 3, count: 75, reward: items([102, 10000]) },
  { sid: 4, count: 100, reward: items([107, 300]) },
]);

/** Required clan level and cost of the next upgrade, and the description of this level. */
type Floor = readonly [clanLevel: number, cost: number, desc: string];

const LATER = '后续版本开放';

const SHOP: readonly Floor[] = [
  [1, 3000, '出售烤肉串、强化石、祈愿石与牛龙碎片'],
  [2, 6000, '新增基因药剂与龙蛋券'],
  [3, 25000, '新增剑龙碎片与精良装备碎片'],
  [4, 80000, '新增香草烤鱼与幸运石'],
  [5, 150000, '新增霜鬃龙碎片与觉醒果实'],
  [6, 300000, '新增晶角龙碎片与史诗装备碎片'],
  [7, 0, `${LATER}（商店每日0点补货）`],
];
/**
 * The required clan levels 10 to 13 lie above the seven levels of `clanLevel`, which keeps these
 * upgrades out of reach.
 */
const TASKS: readonly Floor[] = [
  [10, 1, '每日可领取部落任务，完成后获得活跃度与奖励'],
  [11, 1, LATER],
  [12, 1, LATER],
  [13, 1, LATER],
  [0, 0, LATER],
];
const CRUSADE: readonly Floor[] = [1, 1, 1, 1, 0].map((cost) => [10, cost, LATER]);

/**
 * Ids start at 1000 * (10 + type): the shop has 11001 to 11007, the tasks 12001 to 12005. Each
 * floor points to the next, 11001 to 11002, and the last has 0. With more than 999 floors a
 * building would run into the ids of the next type.
 */
function building(buildType: number, name: string, floors: readonly Floor[]) {
  const first = 1000 * (10 + buildType);
  return floors.map(([level, cost, desc], index) => ({
    sid: first + index + 1,
    buildType,
    level: index + 1,
    nextBuild: index + 1 < floors.length ? first + index + 2 : 0,
    clanLevel: level,
    cost,
    name,
    icon: CLAN_BUILDING.icon,
    desc,
  }));
}

export const clanBuild = table<ClanBuildConfig>('clan_build', [
  ...building(1, '部落商店', SHOP),
  ...building(2, '部落任务', TASKS),
  ...building(3, '部落讨伐', CRUSADE),
]);

const clanQuest = (sid: number, name: string, lv: number, targetType: number, targetValue: number, active: number) => ({
  sid,
  icon: '0',
  name,
  lv,
  targetType,
  targetValue,
  active,
  exp: 0,
  gold: 0,
  turnId: '100001,100014',
});

/**
 * The three tasks with `lv` 1 give 30 + 20 + 50 = 100 `active`, exactly the highest `num` in
 * `clanTaskActive`. The two with `lv` 5 add 40.
 */
export const clanTask = table<ClanTaskConfig>('clan_task', [
  clanQuest(10001, '在部落捐赠3次', 1, 11, 3, 30),
  clanQuest(10002, '参与部落围猎1次', 5, 6, 1, 20),
  clanQuest(10003, '在部落捐赠捐赠1次', 1, 11, 1, 20),
  clanQuest(10004, '在部落商店购买3次', 1, 35, 3, 50),
  clanQuest(10005, '在部落捐赠5次', 5, 11, 5, 20),
]);

export const clanTaskActive = table<ClanTaskActiveConfig>('clan_task_active', [
  { sid: 10001, num: 25, award: items([102, 2000]) },
  { sid: 10002, num: 50, award: items([102, 5000]) },
  { sid: 10003, num: 75, award: items([999, 5]) },
  { sid: 10004, num: 100, award: items([999, 10]) },
]);
