/*
 * Writes the server's quest messages into GameDataManager, from where the screens draw. Growth
 * quests go through one setter that also announces the change, while daily tasks and chests are
 * stored or updated in place. Award handlers change the state and then show the gains, or return
 * the message so that a screen can. The list at the end gathers all six handlers.
 */
import { fire } from '../../core/EventManager';
import { on } from '../../net/on';
import { Protocol } from '../../net/Protocol';
import { ENTRIES_UPDATE } from '../../state/entries';
import { type AlwaysOn, GameDataManager } from '../../state/GameDataManager';
import { chestsOf, claimChest, claimTask, fullActivity } from '../../state/questBoard';
import { QuestEveryDayInfo } from '../../state/values/QuestEveryDayInfo';
import { ConfigManager } from '../../tables/ConfigManager';
import { CommonUtil, floatTaskGains } from '../../ui';

/**
 * The three fields describe one quest and are set together before the event fires, so listeners
 * don't see a new id with old progress.
 */
function setGrowthQuest(questId: number, progress: number, isDone: boolean): void {
  const state = GameDataManager.ins;
  state.taskMainId = questId;
  state.taskMianNum = progress;
  state.isTaskMainOk = isDone;
  fire(ENTRIES_UPDATE);
}

/** An empty message leaves the current growth quest unchanged. */
export class ResQuestMainInfoHandler extends on(Protocol.RES_QUEST_MAIN_INFO, ({ questId, targetValue, isFinish }) => {
  // A message counts as empty only if all three values are falsy; an id with progress 0 is still
  // stored.
  if (questId || targetValue || isFinish) setGrowthQuest(questId, targetValue, isFinish);
}) {}

/** Stores the next growth quest, and passes on the rewards. */
export class ResQuestMainAwardHandler extends on(Protocol.RES_QUEST_MAIN_AWARD, (message) => {
  // After the last quest the id stored is 0.
  setGrowthQuest(message.nextQuestId, message.targetValue, message.isFinish);
  return message;
}) {}

export class ResQuestEveryDayInfoHandler extends on(
  Protocol.RES_QUEST_EVERYDAY_INFO,
  ({ active, activeList, questList }) => {
    const state = GameDataManager.ins;
    state.dailyActive = active;
    // The maximum is worked out from the received chests together with the config table, so it is
    // renewed with each full list.
    state.dailyActiveMax = fullActivity(activeList, ConfigManager.ins.questActiveConfigDic.values);
    state.activeDailyList = chestsOf(activeList);
    state.questDailyList = questList.map((info) => new QuestEveryDayInfo(info));
  },
) {}

/** The server only sends `true`. The mark is cleared when the player opens the screen. */
export class ResQuestEveryDayNewMsgHandler extends on(Protocol.RES_QUEST_EVERYDAY_NEW_MSG, ({ isNewMsg }) => {
  if (!isNewMsg) return;
  GameDataManager.ins.isDailyNewMsg = true;
  fire(ENTRIES_UPDATE);
}) {}

export class ResQuestEveryDayAwardHandler extends on(Protocol.RES_QUEST_EVERYDAY_AWARD, (message) => {
  const state = GameDataManager.ins;
  // claimTask tells whether this claim is new. A repeated answer must not add its points again: 20
  // points on top of 50 give 70 once, not 90. The chests are replaced in either case.
  const isNew = claimTask(state.questDailyList, message.questId, message.state);
  if (isNew) state.dailyActive += message.active;
  state.activeDailyList = chestsOf(message.activeList);
  floatTaskGains(message);
}) {}

export class ResQuestEveryDayActiveAwardHandler extends on(Protocol.RES_QUEST_EVERYDAY_ACTIVE_AWARD, (message) => {
  // The chest is updated in the stored list before the goods are shown, so a later redraw finds
  // its new state.
  claimChest(GameDataManager.ins.activeDailyList, message.activeInfo);
  CommonUtil.showGoodsTips(message.goodsList);
}) {}

export const alwaysOn: AlwaysOn = [
  ResQuestMainInfoHandler,
  ResQuestMainAwardHandler,
  ResQuestEveryDayInfoHandler,
  ResQuestEveryDayNewMsgHandler,
  ResQuestEveryDayAwardHandler,
  ResQuestEveryDayActiveAwardHandler,
];
