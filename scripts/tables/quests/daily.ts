/*
 * Builds the daily quest table and the table of activity boxes. A quest's position in QUESTS sets
 * its sid, so a quest added in the middle renumbers those after it. The activity points of the
 * quests add up to 150, while the last box needs 100, so a player can reach it without finishing
 * the whole list.
 */
import type { QuestActiveConfig, QuestDailyConfig } from '../../../src/tables/rows';
import { items, table } from '../format.ts';

/** Text, target type, target value, activity points, experience, modules to open, and the gate that unlocks it. */
const QUESTS: readonly (readonly [string, number, number, number, number, string, number])[] = [
  ['向好友赠送三次礼物', 38, 3, 10, 400, '100001,100009', 10005],
  ['扫荡一次关卡', 1, 1, 15, 800, '100002', 10014],
  ['通过远征第五关', 3, 5, 15, 800, '100001,100018', 10032],
  ['完成三次讨伐任务', 4, 3, 10, 400, '100001,100010', 10014],
  ['在龙舍中快速匹配一次', 20, 1, 10, 800, '100001,100007', 10005],
  ['快速战斗一次', 10, 1, 15, 800, '100003', 10014],
  ['给恐龙喂食三次', 14, 3, 10, 400, '100004,200304', 10005],
  ['在驯龙场训练三次恐龙', 16, 3, 10, 600, '100001,100015', 10014],
  ['黑市购买一次物品', 22, 1, 5, 400, '100001,100016', 10005],
  ['分解一件装备', 24, 1, 10, 600, '100005,200402', 10019],
  ['打造一件装备', 25, 1, 10, 800, '100001,100008', 10019],
  ['强化一次装备', 26, 1, 10, 800, '100004', 10006],
  ['在龙蛋市场购买一次', 27, 1, 20, 1000, '100001,100006', 10005],
];

export const task = table<QuestDailyConfig>(
  'task',
  QUESTS.map(([name, targetType, targetValue, active, exp, turnId, sceneId], index) => ({
    sid: 10001 + index,
    icon: '0',
    name,
    lv: 1,
    targetType,
    targetValue,
    active,
    exp,
    gold: 5000,
    gems: 0,
    turnId,
    sceneId,
  })),
);

/**
 * Box 3, for example, gets sid 10003, num 75 and one item 401141003.
 */
export const taskActive = table<QuestActiveConfig>(
  'task_active',
  [1, 2, 3, 4].map((box) => ({ sid: 10000 + box, num: 25 * box, award: items([401141000 + box, 1]) })),
);
