/*
 * Serves clan buildings and the daily tasks with their activity chests. A claimed task adds
 * activity, and enough activity opens chests. What was claimed is kept in the record from
 * `claims`, which the handlers change in place before giving the goods, so later reads in the same
 * request see the new state.
 */
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import type { Player } from '../Player.ts';
import { need, needOne, Reason, refuse } from '../Refusal.ts';
import type { Requests } from '../requests.ts';
import { upgradeBuilding } from '../rules/clanBuildings.ts';
import { clanOf } from '../rules/clans.ts';
import { chestInfos, claims, sendTaskState, taskInfo, tasksOf } from '../rules/clanTasks.ts';
import { give, goodsOf, RewardState } from '../rules/rewards.ts';

const ownClan = (player: Player) => need(clanOf(player), Reason.NO_CLAN);

/** Clan buildings and daily clan tasks. */
export const requests: Requests = {
  [Protocol.REQ_CLANS_BUILD_INFO](player) {
    const { money, buildings } = ownClan(player);
    // A building is stored as the id of its row, which holds the level. An id without a row counts
    // as level 0.
    const levelOf = (sid: number) => player.world.tables.getClanBuild(sid)?.level ?? 0;
    const buildList = buildings.map((sid) => ({ buildId: sid, buildLv: levelOf(sid) }));
    player.send(Protocol.RES_CLANS_BUILD_INFO, { money, buildList });
  },

  [Protocol.REQ_CLANS_BUILD_UP](player, { buildId }) {
    upgradeBuilding(player, buildId);
  },

  [Protocol.REQ_CLANS_QUEST_INFO](player) {
    // Called only to refuse players without a clan; the result is not used.
    ownClan(player);
    player.send(Protocol.RES_CLANS_QUEST_INFO, {
      active: claims(player).activity,
      activeList: chestInfos(player),
      questList: tasksOf(player).map((task) => taskInfo(player, task)),
    });
  },

  [Protocol.REQ_CLANS_QUEST_AWARD](player, { questId }) {
    ownClan(player);
    const task = needOne(tasksOf(player), ({ sid }) => sid === questId, Reason.NO_REWARD);
    const { state } = taskInfo(player, task);
    if (state === RewardState.OPEN) refuse(Reason.QUEST_NOT_DONE);
    if (state === RewardState.CLAIMED) refuse(Reason.ALREADY_CLAIMED);
    // The claim is noted before the goods are given, so the same task is refused the next time.
    const claimed = claims(player);
    claimed.tasks.push(questId);
    claimed.activity += task.active;
    const { active, exp, gold } = task;
    // Builds the text form that `goodsOf` reads, pairs of type and amount split by semicolons.
    // With 100 experience and 50 gold the amounts 100 and 50 follow their attribute numbers.
    give(player, goodsOf(`${Attribute.EXP_HERO},${exp};${Attribute.GOLD},${gold}`));
    // Read after the activity has risen, so a chest opened by this very task already shows as
    // open.
    const activeList = chestInfos(player);
    player.send(Protocol.RES_CLANS_QUEST_AWARD, { questId, state: RewardState.CLAIMED, active, exp, gold, activeList });
  },

  [Protocol.REQ_CLANS_QUEST_ACTIVE_AWARD](player, { activeId }) {
    ownClan(player);
    const chest = need(player.world.tables.getClanTaskActiveConfig(activeId), Reason.NO_REWARD);
    const { activity, chests } = claims(player);
    // Reaching the number exactly is enough: a chest for 60 opens at 60, not at 59. Activity is
    // compared but not spent, so one total can open several chests.
    if (activity < chest.num) refuse(Reason.TOO_LITTLE_ACTIVITY);
    if (chests.includes(activeId)) refuse(Reason.ALREADY_CLAIMED);
    chests.push(activeId);
    const goodsList = give(player, goodsOf(chest.award));
    player.send(Protocol.RES_CLANS_QUEST_ACTIVE_AWARD, {
      activeInfo: { activeId, state: RewardState.CLAIMED },
      goodsList,
    });
  },
};

export { sendTaskState as onLogin };
