import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import type { QuestActiveInfo, QuestEveryDayInfo } from '../../src/net/messages.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { ClanTaskConfig } from '../../src/tables/rows/ClanTaskConfig.ts';
import type { Player } from '../Player.ts';
import { dailySection } from '../sections.ts';
import { clanOf } from './clans.ts';
import { Goal } from './goals.ts';
import { RewardState, stateOf } from './rewards.ts';

/** Clan tasks and chests that the player has claimed today. */
export const claims = dailySection('clanTasks', () => ({
  tasks: [] as number[],
  chests: [] as number[],
  activity: 0,
}));

/** Tasks available at the player's level. The clan hunt has no entrance, so its task could not be done. */
export const tasksOf = (player: Player): ClanTaskConfig[] =>
  player.world.tables.clanTaskDic.values.filter(
    ({ lv, targetType }) => player.attribute(Attribute.LV) >= lv && targetType !== Goal.CLAN_HUNT,
  );

export function taskInfo(player: Player, { sid, targetType, targetValue }: ClanTaskConfig): QuestEveryDayInfo {
  const reached = player.state.today.goals[targetType] ?? 0;
  const state = stateOf(reached >= targetValue, claims(player).tasks.includes(sid));
  return { questId: sid, targetValue: Math.min(reached, targetValue), state };
}

export function chestInfos(player: Player): QuestActiveInfo[] {
  const { chests, activity } = claims(player);
  return player.world.tables.clanTaskActiveDic.values.map(({ sid, num }) => ({
    activeId: sid,
    state: stateOf(activity >= num, chests.includes(sid)),
  }));
}

const canClaim = (player: Player): boolean =>
  tasksOf(player).some((task) => taskInfo(player, task).state === RewardState.DUE);

/** Runs `work` and notifies the player if it has completed a clan task. */
export function notifyOfTasks(player: Player, work: () => void): void {
  const before = canClaim(player);
  work();
  if (!before && canClaim(player)) sendTaskState(player);
}

export function sendTaskState(player: Player): void {
  if (clanOf(player)) player.send(Protocol.RES_CLANS_QUEST_NEWMSG, { isNewMsg: canClaim(player) });
}
