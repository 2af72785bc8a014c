/*
 * Builds the chain of growth quests as the `task_main` table. Small helpers turn a goal and a
 * number into a Quest, QUESTS puts them in order, and the final map adds ids and rewards. Position
 * carries meaning: it sets the sid, the link to the next quest, the experience and the choice of
 * rewards. Inserting or moving a quest therefore changes the rows after it. The order must also
 * suit the module gates, which rows.test.ts checks by walking the finished table.
 */
import { GameConfig } from '../../../src/core/GameConfig';
import type { MainTaskConfig } from '../../../src/tables/rows';
import { type Amount, items, table } from '../format.ts';
import { MAPS } from '../names.ts';

/** Target types, as counted by the server. */
const GOAL = {
  sweep: 1,
  gate: 2,
  expedition: 3,
  crusade: 4,
  arena: 8,
  training: 16,
  breeding: 20,
  level: 23,
  split: 24,
  craft: 25,
  intensify: 26,
  draw: 27,
  petLevel: 28,
  intensifyLevel: 29,
  equipQuality: 30,
  petQuality: 32,
  daily: 39,
} as const;

interface Quest {
  readonly name: string;
  readonly target: string;
  readonly type: number;
  readonly value: number;
  /**
   * Comma-separated module ids, written to `targetUI`. The order test looks up these ids to find
   * the gate that opens each module.
   */
  readonly leads: string;
  /** Rewards in addition to the usual experience, gold, gems and stones. */
  readonly extra?: readonly Amount[];
}

/**
 * Leaves out `extra`. Quests that need it, or a different text or lead, spread the result and
 * override the field.
 */
const quest = (name: string, target: string, type: number, value: number, leads: string): Quest => ({
  name,
  target,
  type,
  value,
  leads,
});

/** "通过13-10关" is the tenth gate of chapter 13. */
function gate(land: number, place: number): Quest {
  // Gates are numbered through all chapters, ten to a chapter: gate(13, 10) gives order 130 and
  // target value 10130. `land` counts from 1 and needs an entry in MAPS, as the chapter name comes
  // from there.
  const order = (land - 1) * 10 + place;
  return quest(`通过${land}-${place}关`, `通关${MAPS[land - 1]?.name}第${place}关`, GOAL.gate, 10000 + order, '100003');
}

const level = (value: number, leads = '100003') =>
  quest(`玩家等级达到${value}级`, `玩家等级达到${value}级`, GOAL.level, value, leads);
const petLevel = (value: number) =>
  quest(`拥有一只${value}级的宠物（最高等级）`, `将一只恐龙升到${value}级`, GOAL.petLevel, value, '100004,200304');
/**
 * `id` is what becomes the target value; `grade` appears only in the texts.
 */
const petQuality = (grade: string, id: number) =>
  quest(`拥有一只${grade}品质的宠物`, `拥有一只${grade}品质的宠物`, GOAL.petQuality, id, '100001,200202');
const intensify = (times: number) =>
  quest(`强化装备${times}次`, `为装备强化${times}次`, GOAL.intensify, times, '100004');
/**
 * The target is the level a single piece of equipment reaches, unlike `intensify`, whose target is
 * a number of times.
 */
const intensifyLevel = (value: number) =>
  quest(`拥有一件+${value}的装备`, `将一件装备强化到${value}级`, GOAL.intensifyLevel, value, '100004');
const split = (times: number, leads = '100005,200402') =>
  quest(`分解装备${times}次`, `在背包分解${times}件装备`, GOAL.split, times, leads);
const craft = (times: number) =>
  quest(`打造装备${times}次`, `在铁匠铺打造${times}件装备`, GOAL.craft, times, '100001,100008');
function equipQuality(value: number): Quest {
  // The same number picks the displayed name and serves as the target value, so the text follows
  // the goal.
  const name = GameConfig.QUALITY_NAME[value];
  return quest(`拥有一件${name}装备`, `拥有一件${name}品质以上的装备`, GOAL.equipQuality, value, '100001,100008');
}

/** The growth quests. Each one unlocks the next. */
const QUESTS: readonly Quest[] = [
  quest('勇往直前', '通关边陲之地的第1关', GOAL.gate, 10001, '100003'),
  { ...petLevel(2), extra: [[401011001, 5]] },
  gate(1, 2),
  gate(1, 3),
  quest('孵出新伙伴', '在龙蛋市场狩猎1次', GOAL.draw, 1, '100001,100006'),
  gate(1, 4),
  quest('小龙的家', '在龙舍繁衍1次', GOAL.breeding, 1, '100001,100007'),
  { ...petLevel(5), extra: [[401011001, 10]] },
  { ...intensify(1), target: '为装备强化1次' },
  gate(1, 7),
  gate(2, 1),
  quest('今日事今日毕', '完成3个每日任务', GOAL.daily, 3, '100003'),
  quest('故地重游', '扫荡关卡1次', GOAL.sweep, 1, '100002'),
  gate(2, 3),
  quest('接下悬赏', '完成1次讨伐', GOAL.crusade, 1, '100001,100010'),
  level(12, '100020'),
  gate(2, 8),
  quest('初登擂台', '在竞技场获胜1次', GOAL.arena, 1, '100001,100012'),
  split(1),
  {
    ...craft(1),
    extra: [
      [401021001, 10],
      [401021003, 5],
    ],
  },
  level(18, '100020'),
  gate(2, 10),
  { ...petLevel(15), leads: '100001,200304' },
  intensify(5),
  gate(3, 5),
  quest('操场见', '在驯龙场训练1次', GOAL.training, 1, '100001,100015'),
  gate(3, 6),
  intensifyLevel(3),
  level(25),
  gate(3, 10),
  quest('走向远方', '在远征中获胜1次', GOAL.expedition, 1, '100001,100018'),
  gate(4, 3),
  split(5, '100005,200401'),
  gate(4, 6),
  equipQuality(3),
  petQuality('A', 10010),
  gate(4, 10),
  petLevel(30),
  intensify(10),
  gate(5, 3),
  quest('远征老手', '在远征中获胜10次', GOAL.expedition, 10, '100001,100018'),
  gate(5, 6),
  level(35),
  gate(5, 10),
  quest('龙舍的常客', '在龙舍繁衍10次', GOAL.breeding, 10, '100001,200202'),
  intensifyLevel(6),
  gate(6, 5),
  petLevel(45),
  gate(6, 10),
  petQuality('S', 10014),
  craft(5),
  gate(7, 2),
  intensify(30),
  split(20, '200401'),
  level(45),
  gate(7, 10),
  gate(8, 5),
  equipQuality(4),
  gate(8, 10),
  gate(9, 10),
  split(50),
  gate(10, 10),
  petQuality('SS', 10015),
  intensifyLevel(10),
  gate(11, 10),
  gate(12, 5),
  gate(12, 10),
  gate(13, 10),
];

const GOLD: Amount = [102, 1000];
/**
 * The gems and stones given from the ninth quest on, unless a quest brings its own `extra`.
 */
const SOON: readonly Amount[] = [
  [999, 5],
  [401031001, 3],
];

/** Experience grows from 100 for the first quest to 500. */
const experience = (index: number): number => Math.min(500, 100 * Math.floor(1 + index / 6.5));

function award({ extra = [] }: Quest, index: number): string {
  // Tied to the position of the quest for three daily tasks, the twelfth in the list. It is the
  // one quest without GOLD, so this index must move along with it.
  const isDaily = index === 11;
  // A non-empty `extra` takes the place of SOON. The first eight quests get only what they list
  // themselves.
  const more = extra.length || index < 8 ? extra : SOON;
  // The first craft quest has index 19: floor(1 + 19 / 6.5) is 3, so it gives 300 experience, 1000
  // gold and its two extra items.
  return items([101, experience(index)], ...(isDaily ? [] : [GOLD]), ...more);
}

/**
 * Index 0 becomes sid 1000001 with nextId 1000002. The last of the 68 quests, sid 1000068, gets
 * nextId 0, which ends the chain.
 */
export const taskMain = table<MainTaskConfig>(
  'task_main',
  QUESTS.map((one, index) => ({
    sid: 1000001 + index,
    nextId: index + 1 < QUESTS.length ? 1000002 + index : 0,
    name: one.name,
    target: one.target,
    targetType: one.type,
    targetValue: one.value,
    targetUI: one.leads,
    award: award(one, index),
  })),
);
