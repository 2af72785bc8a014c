import { BattleType } from '../../src/core/enums/BattleType.ts';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { QuestDailyConfig } from '../../src/tables/rows/QuestDailyConfig.ts';
import type { Player } from '../Player.ts';
import { hasReached } from './unlocks.ts';

/** Target types of quests, with their ids in the tables. */
export enum Goal {
  SWEEP = 1,
  GATE = 2,
  EXPEDITION = 3,
  CRUSADE = 4,
  CLAN_HUNT = 6,
  ARENA = 8,
  QUICK_ADVENTURE = 10,
  CLAN_GIFT = 11,
  FEED = 14,
  TRAINING = 16,
  BREEDING = 20,
  BLACK_MARKET = 22,
  LEVEL = 23,
  SPLIT = 24,
  CRAFT = 25,
  INTENSIFY = 26,
  DRAW = 27,
  DRAGON_LEVEL = 28,
  INTENSIFY_LEVEL = 29,
  EQUIP_QUALITY = 30,
  DRAGON_QUALITY = 32,
  CLAN_SHOP = 35,
  FRIEND_GIFT = 38,
  DAILY_QUEST = 39,
}

const most = (values: readonly number[]): number => Math.max(0, ...values);

/** The last gate whose victory the player has seen. The highest gate reached has not been cleared yet. */
function clearedGate(player: Player): number {
  const unseen = player.state.fights.filter(({ type, isWin }) => type === BattleType.PVE_BOSS && isWin);
  return player.attribute(RoleAttributeType.MAP_SCENE_MAX_ID) - 1 - unseen.length;
}

/** Targets that refer to a current value rather than to a counter. */
const currentValues: Partial<Record<number, (player: Player) => number>> = {
  [Goal.GATE]: clearedGate,
  [Goal.LEVEL]: (player) => player.attribute(RoleAttributeType.LV),
  [Goal.DRAGON_LEVEL]: ({ state }) => most(state.pets.map(({ lv }) => lv)),
  [Goal.DRAGON_QUALITY]: ({ state }) => most(state.pets.map(({ qualityId }) => qualityId)),
  [Goal.INTENSIFY_LEVEL]: (player) => most(equipsOf(player).map(({ addLv }) => addLv)),
  [Goal.EQUIP_QUALITY]: (player) =>
    most(equipsOf(player).map(({ configId }) => player.world.tables.getEquipConfig(configId)?.quality ?? 0)),
};

const equipsOf = ({ state }: Player) => [...state.equips, ...state.pets.flatMap(({ equipList }) => equipList)];

const progress = (player: Player, goal: number, counted: Record<string, number>): number =>
  currentValues[goal]?.(player) ?? counted[goal] ?? 0;

/** The current growth quest and its progress. */
export function growthOf(player: Player): { questId: number; targetValue: number; isFinish: boolean } {
  const questId = player.state.growthQuest;
  const row = player.world.tables.getGrowTaskConfig(questId);
  if (!row) return { questId: 0, targetValue: 0, isFinish: false };
  const targetValue = progress(player, row.targetType, player.state.goals);
  return { questId, targetValue, isFinish: targetValue >= row.targetValue };
}

export const dailyProgress = (player: Player, { targetType }: QuestDailyConfig): number =>
  progress(player, targetType, player.state.today.goals);

export const isDailyDone = (player: Player, quest: QuestDailyConfig): boolean =>
  dailyProgress(player, quest) >= quest.targetValue;

/** Daily quests available at the player's level and gate. */
export const dailyQuests = (player: Player): QuestDailyConfig[] =>
  player.world.tables.questDailyConfigDic.values.filter(({ sceneId, lv }) => hasReached(player, sceneId, lv));

/** Number of daily quests with a reward to claim. */
export const dueDailyQuests = (player: Player): number =>
  dailyQuests(player).filter((quest) => isDailyDone(player, quest) && !player.state.today.quests.includes(quest.sid))
    .length;

interface QuestNews {
  growth: boolean;
  daily: number;
}

export const questNews = (player: Player): QuestNews => ({
  growth: growthOf(player).isFinish,
  daily: dueDailyQuests(player),
});

/** Notifies the player of quests completed since `before`. */
export function notifyOfQuests(player: Player, before: QuestNews): void {
  const { growth, daily } = questNews(player);
  if (growth && !before.growth) player.send(Protocol.RES_QUEST_MAIN_INFO, growthOf(player));
  if (daily > before.daily) player.send(Protocol.RES_QUEST_EVERYDAY_NEW_MSG, { isNewMsg: true });
}

/** Increases the counters of a target type. */
export function count({ state }: Player, goal: Goal, times = 1): void {
  for (const goals of [state.goals, state.today.goals]) goals[goal] = (goals[goal] ?? 0) + times;
}
