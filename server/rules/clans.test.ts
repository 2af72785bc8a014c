/*
 * Tests the clan requests from end to end: each test sends them as Ann or Ben to a freshly started
 * world and checks the answer or the reason of the refusal. Preconditions such as jobs, clan money
 * or progress are written straight into the state with `world.change`, so a test need not earn
 * them through requests. Time comes from `world.clock`, which tests move forward to reach a new
 * day or a raid. The helpers look up players and the clan at each call, so expectations see the
 * state after the latest request.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType as Attribute } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { ClanJob } from '../PlayerState.ts';
import { Reason } from '../Refusal.ts';
import type { TestClient } from '../testClient.ts';
import { strengthen, TestWorld } from '../testWorld.ts';
import { Channel } from './chat.ts';
import { applyForClan } from './clanApplicants.ts';
import { type Clan, clanOf, found, join } from './clans.ts';

const { MEMBER, ELDER, VICE_LEADER, LEADER } = ClanJob;
const DAY = 86_400_000;

let world: TestWorld;
let ann: TestClient;
let ben: TestClient;

/** Ann leads a clan with Ben as a member. Cat has no clan. All have unlocked clans. */
beforeEach(async () => {
  // The order matters: Ann has to found the clan before Ben joins, because `clan()` finds it
  // through Ann. Cat enters once so that the player exists, and leaves again, so tests that need
  // Cat as a client enter again. `found` and `join` are called directly, which bypasses the
  // conditions in `checkJoin`.
  world = await TestWorld.start();
  [ann, ben] = [await world.enter('ann'), await world.enter('ben')];
  await world.leave('cat', await world.enter('cat'));
  world.change('ann', (player) => found(player, '云海'));
  world.change('ben', (player) => join(player, clan().id));
  for (const name of ['ann', 'ben']) world.change(name, rich);
  for (const name of ['ann', 'ben', 'cat'])
    world.change(name, (player) => player.setAttribute(Attribute.MAP_SCENE_MAX_ID, 10_023));
});

const idOf = (name: string) => world.playerOf(name).id;
const jobOf = (name: string) => world.playerOf(name).state.membership?.job;
const rich = (player: ReturnType<TestWorld['playerOf']>) =>
  [Attribute.GOLD, Attribute.GEMS].forEach((type) => void player.setAttribute(type, 100_000));

/**
 * Looks the clan up through Ann at each call, so it throws once Ann has quit or dissolved it.
 * Tests must not use it after that.
 */
function clan(): Clan {
  const own = clanOf(world.playerOf('ann'));
  if (!own) throw new Error('Ann has no clan');
  return own;
}

/**
 * Overwrites fields of Ann's clan, whoever `name` is. The assignment is shallow: a nested object
 * such as `today` is replaced as a whole, so callers spread the old one to keep its day and other
 * totals.
 */
const change = (name: string, state: Partial<Clan>) => world.change(name, () => Object.assign(clan(), state));
/**
 * Has no effect on a player without a membership, as the job is then written to an object that is
 * thrown away.
 */
const setJob = (name: string, job: ClanJob) =>
  world.change(name, ({ state }) => Object.assign(state.membership ?? {}, { job }));

// Columns: title, Ann's job, Ben's job, the job requested for Ben, and the expected refusal, where
// `undefined` means that the request succeeds. Job 0 asks for dismissal.
test.each([
  ['the leader raises a member', LEADER, MEMBER, ELDER, undefined],
  ['nobody is made a second leader', LEADER, VICE_LEADER, LEADER, Reason.BAD_CLAN_JOB],
  ['a vice leader makes an elder his equal', VICE_LEADER, ELDER, VICE_LEADER, undefined],
  ['equals cannot lower each other', VICE_LEADER, VICE_LEADER, ELDER, Reason.NOT_ALLOWED],
  ['an elder cannot dismiss anybody', ELDER, MEMBER, 0, Reason.NOT_ALLOWED],
])('%s', async (_what, own, theirs, job, refusal) => {
  setJob('ann', own);
  setJob('ben', theirs);
  const asked = [Protocol.REQ_CLANS_CHANGE_JOB, { playerId: idOf('ben'), job }] as const;
  if (refusal) expect(await ann.refused(...asked)).toBe(refusal);
  else await ann.ask(...asked, Protocol.RES_CLANS_CHANGE_JOB);
  // A refused request must also leave Ben's job as it was, so the state is checked in both cases.
  expect(jobOf('ben')).toBe(refusal ? theirs : job);
});

test('an expelled member has no clan', async () => {
  // Serves as both the request and the expected answer, which repeats the player and job 0.
  const expel = { playerId: idOf('ben'), job: 0 };
  expect(await ann.ask(Protocol.REQ_CLANS_CHANGE_JOB, expel, Protocol.RES_CLANS_CHANGE_JOB)).toMatchObject(expel);
  expect(await ben.refused(Protocol.REQ_CLANS_DONATE, { donateId: 1 })).toBe(Reason.NO_CLAN);
});

test('leadership can be transferred, including its permissions', async () => {
  setJob('ben', ELDER);
  const asked = { toPlayerId: idOf('ben') };
  const answer = await ann.ask(Protocol.REQ_CLANS_CHANGE_MASTER, asked, Protocol.RES_CLANS_CHANGE_MASTER);
  expect(answer).toMatchObject({ job: ELDER, toJob: LEADER });
  // Both refusals prove that permissions moved along with the title: Ann can no longer dissolve
  // the clan, and Ben, now its leader, cannot simply quit. Ann can, which leaves Ben alone in the
  // member list below.
  expect(await ann.refused(Protocol.REQ_CLANS_DELETE, {})).toBe(Reason.NOT_ALLOWED);
  expect(await ben.refused(Protocol.REQ_CLANS_QUIT, {})).toBe(Reason.NOT_ALLOWED);
  await ann.ask(Protocol.REQ_CLANS_QUIT, {}, Protocol.RESP_OPREATE_SUCCESS);
  const { memberList } = await ben.ask(Protocol.REQ_CLANS_MEMBER_LIST_INFO, {}, Protocol.RES_CLANS_MEMBER_LIST_INFO);
  expect(memberList).toMatchObject([{ playerName: 'ben', job: LEADER }]);
});

test('an application can be accepted only once', async () => {
  setJob('ben', ELDER);
  // Cat applies while offline, so the application has to be kept by the clan until somebody
  // decides on it.
  world.change('cat', (player) => applyForClan(player, clan()));
  const { applyList } = await ben.ask(Protocol.REQ_CLANS_APPLY_LIST, {}, Protocol.RES_CLANS_APPLY_LIST);
  expect(applyList).toMatchObject([{ playerId: idOf('cat'), playerName: 'cat' }]);
  const accept = { type: 1, playerId: idOf('cat') };
  await ann.ask(Protocol.REQ_CLANS_CHECK_APPLY, accept, Protocol.RES_CLANS_CHECK_APPLY);
  // Ben repeats the request that Ann has just completed. Cat is a member by then, so the second
  // acceptance fails with `HAS_CLAN` instead of joining Cat twice.
  expect(await ben.refused(Protocol.REQ_CLANS_CHECK_APPLY, accept)).toBe(Reason.HAS_CLAN);
  expect(clanOf(world.playerOf('cat'))).toBe(clan());
});

test('founding a clan withdraws the applications to others', async () => {
  const cat = await world.enter('cat');
  world.change('cat', rich);
  world.change('cat', (player) => applyForClan(player, clan()));
  // Sent as a request because `found` itself contains no step that removes the founder from the
  // applicants of other clans.
  await cat.ask(Protocol.REQ_CLANS_CREATE, { clansName: '星辉' }, Protocol.RES_CLANS_ENTER_INFO);
  expect(clan().applicants).toEqual([]);
});

test("a dissolved clan's chat is deleted", async () => {
  // A function and not a value, so that each expectation reads the store again. The second one
  // must see what was saved after the clan was dissolved.
  const saved = () => world.server.store.common('chat');
  await ben.ask(Protocol.REQ_CHAT, { type: Channel.CLAN, contents: '星光' }, Protocol.RES_CHAT);
  expect(saved()).toContain('星光');
  await ann.ask(Protocol.REQ_CLANS_DELETE, {}, Protocol.RESP_OPREATE_SUCCESS);
  expect(saved()).not.toContain('星光');
});

test("donations cost money, are limited per day, and add to the clan's money up to its limit", async () => {
  const give = (donateId: number) => ann.ask(Protocol.REQ_CLANS_DONATE, { donateId }, Protocol.RES_CLANS_DONATE);
  // Just below the next level: a single donation lifts the clan to level 2 and carries 50
  // experience over. It also costs Ann 10,000 of her 100,000 gold.
  change('ann', { exp: 2950 });
  expect(await give(1)).toMatchObject({ lv: 2, exp: 50, todayValue: 1, todayMoney: 100, doanteInfo: { num: 1 } });
  expect(world.playerOf('ann').attribute(Attribute.GOLD)).toBe(90_000);
  expect(world.playerOf('ann').attribute(Attribute.CLAN_COIN)).toBe(100);
  await give(1);
  await give(1);
  // Three donations of kind 1 have been made by now, which is the limit for a day.
  expect(await ann.refused(Protocol.REQ_CLANS_DONATE, { donateId: 1 })).toBe(Reason.BOUGHT_ALL);
  expect(await ann.refused(Protocol.REQ_CLANS_DONATE, { donateId: 3 })).toBe(Reason.VIP_TOO_LOW);
  // Leaves room for only 100 more, so the day's money stops at 6000. The spread keeps the progress
  // of 3 from the earlier donations, to which kind 2 adds 2, giving the expected 5.
  change('ann', { today: { ...clan().today, money: 5900 } });
  expect(await give(2)).toMatchObject({ todayValue: 5, todayMoney: 6000 });
  // On the next day the clan's totals and Ann's own count both start again, so kind 1 is available
  // once more.
  world.clock.now += DAY;
  expect(await give(1)).toMatchObject({ todayValue: 1, todayMoney: 100, doanteInfo: { num: 1 } });
});

test('every member can open the daily chests once', async () => {
  const open = [Protocol.REQ_CLANS_GET_DONATE_REWARD, { rewardId: 2 }] as const;
  expect(await ben.refused(...open)).toBe(Reason.GOAL_NOT_REACHED);
  // Progress belongs to the clan, so changing it through Ann opens the chest for Ben as well. What
  // has been claimed is checked when Ben asks a second time.
  change('ann', { today: { ...clan().today, progress: 50 } });
  const { goodsList } = await ben.ask(...open, Protocol.RES_CLANS_GET_DONATE_REWARD);
  expect(goodsList).toEqual([{ id: Attribute.CLAN_COIN, num: 100n }]);
  expect(await ben.refused(...open)).toBe(Reason.ALREADY_CLAIMED);
});

test('upgrading buildings requires clan level and money', async () => {
  const SHOP = { buildId: 11001 };
  const up = Protocol.REQ_CLANS_BUILD_UP;
  expect(await ben.refused(up, SHOP)).toBe(Reason.NOT_ALLOWED);
  expect(await ann.refused(up, SHOP)).toBe(Reason.CLAN_TOO_POOR);
  expect(await ann.refused(up, { buildId: 12001 })).toBe(Reason.CLAN_LEVEL_TOO_LOW);
  // The upgrade costs 3000, so 100 must remain.
  change('ann', { money: 3100 });
  const raised = { money: 100, buildInfo: { buildId: 11002, buildLv: 2 } };
  expect(await ann.ask(up, SHOP, Protocol.RES_CLANS_BUILD_UP)).toEqual(raised);
  // Building ids include the level. After the upgrade the clan owns 11002 in place of 11001, so
  // the same request no longer names a building it has.
  expect(await ann.refused(up, SHOP)).toBe(Reason.NO_CLAN_BUILDING);
});

test('a completed task is announced, can be claimed once and gives activity points', async () => {
  const TASK = { questId: 10003 };
  const award = Protocol.REQ_CLANS_QUEST_AWARD;
  expect(await ann.refused(award, TASK)).toBe(Reason.QUEST_NOT_DONE);
  // Drops what Ann has received so far, so that the announcement awaited below comes from the
  // donation. `notifyOfTasks` sends one only when the donation turns "nothing to claim" into
  // "something to claim".
  ann.heard.length = 0;
  ann.send(Protocol.REQ_CLANS_DONATE, { donateId: 2 });
  expect((await ann.next(Protocol.RES_CLANS_QUEST_NEWMSG)).isNewMsg).toBe(true);
  expect(await ann.ask(award, TASK, Protocol.RES_CLANS_QUEST_AWARD)).toMatchObject({ state: 2, active: 20 });
  expect(await ann.refused(award, TASK)).toBe(Reason.ALREADY_CLAIMED);
  // The 20 points from this one task are not enough even for this chest.
  expect(await ann.refused(Protocol.REQ_CLANS_QUEST_ACTIVE_AWARD, { activeId: 10001 })).toBe(
    Reason.TOO_LITTLE_ACTIVITY,
  );
});

test('the tasks that can be done are enough for the last chest', async () => {
  const HUNT = 10002;
  world.change('ann', (player) => player.setAttribute(Attribute.LV, 5));
  const { tables } = world.server.world;
  const { questList, activeList } = await ann.ask(Protocol.REQ_CLANS_QUEST_INFO, {}, Protocol.RES_CLANS_QUEST_INFO);
  expect(questList.map(({ questId }) => questId)).not.toContain(HUNT);
  // Missing rows make the test fail and not pass by accident: an unknown task adds 0 points, while
  // an unknown chest would need `Infinity`.
  const sum = questList.reduce((all, { questId }) => all + (tables.getClanTaskConfig(questId)?.active ?? 0), 0);
  const needed = activeList.map(({ activeId }) => tables.getClanTaskActiveConfig(activeId)?.num ?? Infinity);
  expect(sum).toBeGreaterThanOrEqual(Math.max(...needed));
});

// Type 1 changes the name, 2 the notice and 3 the manifesto. The taken name is the clan's own, so
// renaming a clan to its current name is refused too.
test.each([
  ['a new name costs gems', 1, '星辉之约', undefined],
  ['a name that is taken', 1, '云海', Reason.CLAN_NAME_TAKEN],
  ['a name of blanks', 1, '  ', Reason.BAD_REQUEST],
  ['a notice that is too long', 2, '啦'.repeat(41), Reason.BAD_REQUEST],
  ['a manifesto', 3, '星光所及，皆是我们的龙。', undefined],
])('%s', async (_what, type, content, refusal) => {
  const asked = [Protocol.REQ_CLANS_NOTICE_CHANGE, { type, content }] as const;
  // Ben is refused in every row, even those with a bad text, so the permission has to be checked
  // before the content.
  expect(await ben.refused(...asked)).toBe(Reason.NOT_ALLOWED);
  if (refusal) expect(await ann.refused(...asked)).toBe(refusal);
  else expect(await ann.ask(...asked, Protocol.RES_CLANS_NOTICE_CHANGE)).toEqual({ type, content });
  // Only a successful change of name costs gems. Refused names, notices and manifestos must leave
  // the balance at 100,000.
  const paid = type === 1 && !refusal ? 200 : 0;
  expect(world.playerOf('ann').attribute(Attribute.GEMS)).toBe(100_000 - paid);
});

test('the clan fights its own boss during raids and gets rewards by rank', async () => {
  const HOUR = DAY / 24;
  const BEAST = { bossId: 390110001 };
  // Noon of the following day in local time, so the clock only moves forward. One hour earlier the
  // raid is still closed.
  const noon = new Date(world.clock.now).setHours(12, 0, 0, 0) + DAY;
  world.change('ann', (player) => strengthen(player, 2000));
  world.change('ben', (player) => strengthen(player, 200));
  world.clock.now = noon - HOUR;
  expect(await ann.refused(Protocol.REQ_CLANS_BOSS_CHALLENGE, BEAST)).toBe(Reason.CLAN_RAID_OVER);
  world.clock.now = noon;
  expect(await ann.refused(Protocol.REQ_CLANS_BOSS_CHALLENGE, { bossId: 390110002 })).toBe(Reason.NO_CLAN_BEAST);
  // Ann fights twice but must appear only once in the ranking. Each fight has to be ended before
  // the boss info arrives.
  for (const client of [ann, ben, ann]) {
    await client.ask(Protocol.REQ_CLANS_BOSS_CHALLENGE, BEAST, Protocol.RES_TRUE_FIGHT_LOG_INFO);
    await client.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_CLANS_BOSS_INFO);
  }
  const { rankList } = await ben.ask(Protocol.REQ_CLANS_BOSS_RANK, BEAST, Protocol.RES_CLANS_BOSS_RANK);
  expect(rankList.map(({ playerName }) => playerName)).toEqual(['ann', 'ben']);
  const { bossList } = await ann.ask(Protocol.REQ_CLANS_BOSS_LISTINFO, {}, Protocol.RES_CLANS_BOSS_LISTINFO);
  const dealt = rankList.reduce((sum, { damage }) => sum + damage, 0);
  // Holds only if the ranking sums up all fights of a player: the boss's full health minus the
  // listed damage must equal what is left, including Ann's second fight.
  expect(bossList[0]?.hp).toBe((world.server.world.tables.getEnemyPropertyConfig(BEAST.bossId)?.hp ?? 0) - dealt);
  world.pass(HOUR);
  expect((await ben.next(Protocol.RES_MAIL_INFO)).mailList[0]?.title).toBe('巨兽讨伐奖励');
});

test('damage to a clan boss does not move along to another clan', async () => {
  const BEAST = { bossId: 390110001 };
  const challenge = Protocol.REQ_CLANS_BOSS_CHALLENGE;
  world.clock.now = new Date(world.clock.now).setHours(12, 0, 0, 0) + DAY;
  await ben.ask(challenge, BEAST, Protocol.RES_TRUE_FIGHT_LOG_INFO);
  await ben.ask(Protocol.REQ_CLANS_QUIT, {}, Protocol.RESP_OPREATE_SUCCESS);
  // Works right after quitting, although `checkJoin` would still refuse Ben for a day: that pause
  // applies to joining, not to founding.
  await ben.ask(Protocol.REQ_CLANS_CREATE, { clansName: '星辉' }, Protocol.RES_CLANS_ENTER_INFO);
  // The new clan has a boss of its own, but Ben has already fought for another clan today. The
  // same request succeeds a day later.
  expect(await ben.refused(challenge, BEAST)).toBe(Reason.OTHER_CLAN_BEAST_TODAY);
  world.clock.now += DAY;
  await ben.ask(challenge, BEAST, Protocol.RES_TRUE_FIGHT_LOG_INFO);
});
