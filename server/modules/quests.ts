/*
 * Hands out rewards for the growth quest, for daily quests and for chests opened by activity
 * points. Claiming a daily quest raises `today.activity`, and that total unlocks the chests, so
 * the reply to such a claim includes the chests' new states. The lists in `today` record what has
 * been claimed, and states are derived from them whenever they are needed.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { QuestActiveInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { QuestActiveConfig } from '../../src/tables/rows/QuestActiveConfig.ts';
import type { Player } from '../Player.ts';
import { need, needOne, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { count, dailyProgress, dailyQuests, dueDailyQuests, Goal, growthOf, isDailyDone } from '../rules/goals.ts';
import { give, goodsOf, RewardState, stateOf } from '../rules/rewards.ts';

/** The growth quest, daily quests and chests for activity points. */
export const requests: Requests = {
  [Protocol.REQ_QUEST_MAIN_AWARD](player) {
    const { questId, isFinish } = growthOf(player);
    const row = need(player.world.tables.getGrowTaskConfig(questId), Reason.NO_REWARD);
    if (!isFinish) refuse(Reason.GOAL_NOT_REACHED);
    // Moved on before the second `growthOf` call, which then describes the following quest.
    player.state.growthQuest = row.nextId;
    const goodsList = give(player, goodsOf(row.award));
    const next = growthOf(player);
    // `questId` after the spread replaces the id of the following quest with the claimed one; the
    // following id travels as `nextQuestId`.
    player.send(Protocol.RES_QUEST_MAIN_AWARD, { ...next, questId, goodsList, nextQuestId: next.questId });
  },

  [Protocol.REQ_QUEST_EVERYDAY_INFO](player) {
    const { today } = player.state;
    // `targetValue` in the reply is the progress, capped at the target: 7 of 5 is reported as 5.
    const questList = dailyQuests(player).map((quest) => ({
      questId: quest.sid,
      targetValue: Math.min(dailyProgress(player, quest), quest.targetValue),
      state: stateOf(isDailyDone(player, quest), today.quests.includes(quest.sid)),
    }));
    player.send(Protocol.RES_QUEST_EVERYDAY_INFO, { active: today.activity, activeList: chestsOf(player), questList });
  },

  [Protocol.REQ_QUEST_EVERYDAY_AWARD](player, { questId }) {
    const { today } = player.state;
    const quest = needOne(dailyQuests(player), ({ sid }) => sid === questId, Reason.NO_REWARD);
    if (!isDailyDone(player, quest)) refuse(Reason.QUEST_NOT_DONE);
    if (today.quests.includes(questId)) refuse(Reason.ALREADY_CLAIMED);
    // Both must be updated before `chestsOf` runs below, or a chest unlocked by this quest would
    // still be shown as closed.
    today.quests.push(questId);
    today.activity += quest.active;
    count(player, Goal.DAILY_QUEST);
    const { active, exp, gold, gems } = quest;
    // Builds the `id,number` list that `goodsOf` reads, as the quest's rewards are separate
    // columns.
    give(player, goodsOf(`${Attribute.EXP_HERO},${exp};${Attribute.GOLD},${gold};${Attribute.GEMS},${gems}`));
    const activeList = chestsOf(player);
    player.send(Protocol.RES_QUEST_EVERYDAY_AWARD, {
      questId,
      state: RewardState.CLAIMED,
      active,
      exp,
      gold,
      gems,
      activeList,
    });
  },

  [Protocol.REQ_QUEST_EVERYDAY_ACTIVE_AWARD](player, { activeId }) {
    const { today } = player.state;
    const chest = need(player.world.tables.getQuestActiveConfig(activeId), Reason.NO_REWARD);
    // Points are compared and not spent: with 40 points, chests at 20 and at 40 can both be
    // opened.
    if (today.activity < chest.num) refuse(Reason.TOO_LITTLE_ACTIVITY);
    if (today.chests.includes(activeId)) refuse(Reason.ALREADY_CLAIMED);
    today.chests.push(activeId);
    const goodsList = give(player, goodsOf(chest.award));
    player.send(Protocol.RES_QUEST_EVERYDAY_ACTIVE_AWARD, { activeInfo: chestOf(player, chest), goodsList });
  },
};

const chestsOf = (player: Player): QuestActiveInfo[] =>
  player.world.tables.questActiveConfigDic.values.map((chest) => chestOf(player, chest));

const chestOf = ({ state: { today } }: Player, { sid, num }: QuestActiveConfig): QuestActiveInfo => ({
  activeId: sid,
  state: stateOf(today.activity >= num, today.chests.includes(sid)),
});

export function onLogin(player: Player): void {
  player.send(Protocol.RES_QUEST_MAIN_INFO, growthOf(player));
  player.send(Protocol.RES_QUEST_EVERYDAY_NEW_MSG, { isNewMsg: dueDailyQuests(player) > 0 });
}
