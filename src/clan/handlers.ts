import { Protocol } from '../net/Protocol';
import { handlerOf } from '../net/SocketHandler';
import { changeOf } from '../state/changeOf';
import { type AlwaysOn, GameDataManager } from '../state/GameDataManager';
import { chestsOf, claimChest, claimTask, fullActivity, gainLines } from '../state/questBoard';
import { QuestEveryDayInfo } from '../state/values/QuestEveryDayInfo';
import { ConfigManager } from '../tables/ConfigManager';
import { CommonUtil, TipsManager } from '../ui';

/** The player is in a clan. */
export class ResClansEnterInfoHandler extends changeOf('ResClansEnterInfo', (message) =>
  GameDataManager.ins.onWebSocketResClansEnterInfo(message),
) {}

/** The player is in none, and these can be joined. */
export class ResClansListHandler extends changeOf('ResClansList', (message) =>
  GameDataManager.ins.onWebSocketResClansList(message),
) {}

export class ResClansQuestInfoHandler extends changeOf('ResClansQuestInfo', ({ active, activeList, questList }) => {
  const state = GameDataManager.ins;
  state.clanDailyActive = active;
  state.clanDailyActiveMax = fullActivity(activeList, ConfigManager.ins.clanTaskActiveDic.values);
  state.clanActiveDailyList = chestsOf(activeList);
  state.clanQuestDailyList = questList.map((info) => new QuestEveryDayInfo(info));
}) {}

export class ResClansQuestAwardHandler extends changeOf('ResClansQuestAward', (message) => {
  const state = GameDataManager.ins;
  const isNew = claimTask(state.clanQuestDailyList, message.questId, message.state);
  if (isNew) state.clanDailyActive += message.active;
  state.clanActiveDailyList = chestsOf(message.activeList);
  TipsManager.ins.showCenterFloatMsgsByDelTime(gainLines(message), 22, '#EDE8DA');
}) {}

export class ResClansQuestActiveAwardHandler extends changeOf(
  'ResClansQuestActiveAward',
  ({ activeInfo, goodsList }) => {
    claimChest(GameDataManager.ins.clanActiveDailyList, activeInfo);
    CommonUtil.showGoodsTips(goodsList);
  },
) {}

export class ResClansSearchHandler extends handlerOf('ResClansSearch') {}
export class ResClansMemberInfoHandler extends handlerOf('ResClansMemberInfo') {}
export class ResClansMemberListInfoHandler extends handlerOf('ResClansMemberListInfo') {}
export class ResClansApplyListHandler extends handlerOf('ResClansApplyList') {}
export class ResClansCheckApplyHandler extends handlerOf('ResClansCheckApply') {}
export class ResClansCheckInfoHandler extends handlerOf('ResClansCheckInfo') {}
export class ResClansChangeJobHandler extends handlerOf('ResClansChangeJob') {}
export class ResClansChangeMasterHandler extends handlerOf('ResClansChangeMaster') {}
export class ResClansNoticeInfoHandler extends handlerOf('ResClansNoticeInfo') {}
export class ResClansNoticeMoreHandler extends handlerOf('ResClansNoticeMore') {}
export class ResClansNoticeChangeHandler extends handlerOf('ResClansNoticeChange') {}
export class ResClansDonateHandler extends handlerOf('ResClansDonate') {}
export class ResClansGetDonateRewardHandler extends handlerOf('ResClansGetDonateReward') {}
export class ResClansBuildInfoHandler extends handlerOf('ResClansBuildInfo') {}
export class ResClansBuildUpHandler extends handlerOf('ResClansBuildUp') {}
export class ResClansListRefreshHandler extends handlerOf('ResClansListRefresh') {}

export const alwaysOn: AlwaysOn = [
  [Protocol.RES_CLANS_ENTER_INFO, ResClansEnterInfoHandler],
  [Protocol.RES_CLANS_LIST, ResClansListHandler],
  [Protocol.RES_CLANS_QUEST_INFO, ResClansQuestInfoHandler],
  [Protocol.RES_CLANS_QUEST_AWARD, ResClansQuestAwardHandler],
  [Protocol.RES_CLANS_QUEST_ACTIVE_AWARD, ResClansQuestActiveAwardHandler],
];
