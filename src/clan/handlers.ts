/*
 * Passes the server's clan answers on to GameDataManager, where the state outlives a single
 * screen. The quest answer sets the activity, chests and tasks afresh, and the two award answers
 * then work on the lists it stored. Awards also show the player what was gained.
 */
import { on } from '../net/on';
import { Protocol } from '../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { chestsOf, claimChest, claimTask, fullActivity } from '../state/questBoard';
import { QuestEveryDayInfo } from '../state/values/QuestEveryDayInfo';
import { ConfigManager } from '../tables/ConfigManager';
import { CommonUtil, floatTaskGains } from '../ui';

/** The answer for members of a clan. */
export class ResClansEnterInfoHandler extends on(Protocol.RES_CLANS_ENTER_INFO, (message) =>
  GameDataManager.ins.onWebSocketResClansEnterInfo(message),
) {}

/** The answer for players without a clan: clans that they can join. */
export class ResClansListHandler extends on(Protocol.RES_CLANS_LIST, (message) =>
  GameDataManager.ins.onWebSocketResClansList(message),
) {}

/**
 * Replaces the whole quest state in one go, so nothing of an earlier answer remains.
 * ClanMainMediator waits for this same handler to open the task window.
 */
export class ResClansQuestInfoHandler extends on(Protocol.RES_CLANS_QUEST_INFO, ({ active, activeList, questList }) => {
  const state = GameDataManager.ins;
  state.clanDailyActive = active;
  state.clanDailyActiveMax = fullActivity(activeList, ConfigManager.ins.clanTaskActiveDic.values);
  state.clanActiveDailyList = chestsOf(activeList);
  state.clanQuestDailyList = questList.map((info) => new QuestEveryDayInfo(info));
}) {}

export class ResClansQuestAwardHandler extends on(Protocol.RES_CLANS_QUEST_AWARD, (message) => {
  const state = GameDataManager.ins;
  // The result decides whether the activity grows, so a repeated award does not count twice: 30
  // plus a new 10 gives 40, and a repeat leaves 40. The chests are replaced either way, because
  // the answer brings their full list.
  const isNew = claimTask(state.clanQuestDailyList, message.questId, message.state);
  if (isNew) state.clanDailyActive += message.active;
  state.clanActiveDailyList = chestsOf(message.activeList);
  floatTaskGains(message);
}) {}

export class ResClansQuestActiveAwardHandler extends on(
  Protocol.RES_CLANS_QUEST_ACTIVE_AWARD,
  ({ activeInfo, goodsList }) => {
    // Works on the list stored by the latest quest or task award answer, not on a list of its own.
    claimChest(GameDataManager.ins.clanActiveDailyList, activeInfo);
    CommonUtil.showGoodsTips(goodsList);
  },
) {}

/**
 * Declaring a class above does not put it here; a new handler has to be added by hand.
 */
export const alwaysOn: AlwaysOn = [
  ResClansEnterInfoHandler,
  ResClansListHandler,
  ResClansQuestInfoHandler,
  ResClansQuestAwardHandler,
  ResClansQuestActiveAwardHandler,
];
