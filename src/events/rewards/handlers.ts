import { EventManager, fire } from '../../core/EventManager';
import { on } from '../../net/on';
import { Protocol } from '../../net/Protocol';
import { type AlwaysOn, GameDataManager } from '../../state/GameDataManager';

const ALL_CLAIMED = 0;

/** The next reward for time online, 0 when all are claimed. */
export class ResOnlineRewardHandler extends on(Protocol.RES_ONLINE_REWARD_INFO, ({ sid, time }) => {
  GameDataManager.ins.OnlineRewardId = sid;
  GameDataManager.ins.OnlineRewardTime = time;
  fire(EventManager.UPDATE_ONLINE_REWARD);
}) {}

/** Claimed rewards for power: all of them after the login, only the new one after a claim. */
export class ResForceRewardHandler extends on(Protocol.RES_FORCE_REWARD_INFO, ({ type, time, getList }) => {
  const state = GameDataManager.ins;
  const before = type === ALL_CLAIMED ? [] : state.ForceReceivedIDs;
  state.ForceRewardTime = time;
  state.ForceReceivedIDs = [...new Set([...before, ...getList])];
  fire(EventManager.UPDATE_FORCE_REWARD);
}) {}

export class ResGameSettingHandlers extends on(Protocol.RES_SET_GAME_SETTING, ({ isRejectPk }) => {
  GameDataManager.ins.selfPlayerData.isRejectPk = isRejectPk;
}) {}

export const alwaysOn: AlwaysOn = [ResOnlineRewardHandler, ResForceRewardHandler, ResGameSettingHandlers];
