/*
 * Plays through the home features as a client would: training, daily tasks, talents, the altar,
 * world bosses and clans. Each test gets a new world in which ann has just entered. `world.change`
 * sets up a player's state directly, `ask` and `refused` send requests and give the answer or the
 * reason of refusal, and `next` waits for messages of the server. Time moves only when a test
 * moves the world's clock, so durations can be checked to the second.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { RoleAttributeType as Attribute } from '../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../src/net/Protocol.ts';
import type { Player } from './Player.ts';
import { Reason } from './Refusal.ts';
import { clanOf } from './rules/clans.ts';
import { createDragon } from './rules/dragons.ts';
import { count, Goal } from './rules/goals.ts';
import { give, goodsOf } from './rules/rewards.ts';
import { talentsFor } from './rules/talents.ts';
import type { TestClient } from './testClient.ts';
import { TestWorld } from './testWorld.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const NOON = new Date(2026, 4, 20, 12).getTime();

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  // Nine in the morning, three hours before the bosses appear.
  world = await TestWorld.start(NOON - 3 * HOUR);
  ann = await world.enter('ann');
});

test('training costs money, gives experience for its duration and blocks the dragon for other uses', async () => {
  world.change('ann', (player) => {
    player.setAttribute(Attribute.LV, 3);
    // A further dragon that is not in the lineup, because those in the lineup are refused for
    // training.
    player.state.pets.push(createDragon(player, { configId: 110000009 }));
  });
  const { pets, lineup } = world.playerOf('ann').state;
  const petId = pets.at(-1)?.petId ?? 0n;
  // `id` is the training place and not the dragon.
  const start = (id: number, one: bigint) => ({ id, petId: one, drillId: 1 });
  expect(await ann.refused(Protocol.REQ_DRILL_PET, start(0, lineup[0]?.petId ?? 0n))).toBe(Reason.IN_LINEUP);
  expect(await ann.refused(Protocol.REQ_DRILL_PET, start(3, petId))).toBe(Reason.PLACE_CLOSED);

  const gold = world.playerOf('ann').attribute(Attribute.GOLD);
  const started = await ann.ask(Protocol.REQ_DRILL_PET, start(2, petId), Protocol.RES_DRILL_GRID_INFO);
  expect(started).toMatchObject({ type: 3, gridList: [{ id: 2, petId, drillId: 1, time: 7200 }] });
  expect(world.playerOf('ann').attribute(Attribute.GOLD)).toBe(gold - 2000);
  // Another place, but the same dragon: it can train only once at a time.
  expect(await ann.refused(Protocol.REQ_DRILL_PET, start(1, petId))).toBe(Reason.IN_TRAINING);
  expect(await ann.refused(Protocol.REQ_PET_FREE, { petIdList: [petId] })).toBe(Reason.FREE_IN_TRAINING);
  const fighting = { type: 1, gridList: [{ gridId: 0, petId }] };
  expect(await ann.refused(Protocol.REQ_PET_ALTER_GRID, fighting)).toBe(Reason.IN_TRAINING);

  // 90 of the 120 minutes have passed, so nothing is finished yet. The hour after that goes beyond
  // the end.
  world.clock.now += 90 * MINUTE;
  expect((await ann.ask(Protocol.REQ_DRILL_NEW_MSG, {}, Protocol.RES_DRILL_NEW_MSG)).isNewMsg).toBe(false);
  world.pass(HOUR);
  // Sent by the server without a request.
  expect((await ann.next(Protocol.RES_DRILL_NEW_MSG)).isNewMsg).toBe(true);
  const end = await ann.ask(Protocol.REQ_DRILL_PET_END, { id: 2 }, Protocol.RES_DRILL_PET_END);
  // 150 minutes have passed, but only the 7200 seconds of the training count. They give 720
  // experience, one for every ten seconds. The place is empty again, which `petId` 0 shows.
  expect(end).toMatchObject({ petId, exp: 720, skillExp: 720, time: 7200, grid: { id: 2, petId: 0n } });
  expect(world.playerOf('ann').state.pets.at(-1)?.lv).toBeGreaterThan(1);
  expect(await ann.refused(Protocol.REQ_DRILL_PET_END, { id: 2 })).toBe(Reason.NOT_IN_TRAINING);
});

test('every completed daily task is announced, even while another can be claimed', async () => {
  world.change('ann', (player) => {
    player.setAttribute(Attribute.MAP_SCENE_MAX_ID, 10014);
    // Completes one task beforehand, so that something can already be claimed when the next one is
    // completed.
    count(player, Goal.QUICK_ADVENTURE);
  });
  await ann.ask(Protocol.REQ_GACHA, { type: 0, numType: 0 }, Protocol.RESP_GACHA);
  expect((await ann.next(Protocol.RES_QUEST_EVERYDAY_NEW_MSG)).isNewMsg).toBe(true);
});

test('talents must be learned in order, and the selected ones are used in fights', async () => {
  const learn = (skillId: number, toSkillId: number) => ({ skillList: [{ skillId, toSkillId }] });
  // The levels of a talent have consecutive ids: `root + 3` is the fourth level of the first
  // talent.
  const [root, spark] = [150010911, 150010111];
  expect(await ann.refused(Protocol.REQ_UP_SKILL, learn(0, root))).toBe(Reason.NO_SKILL_POINTS);
  world.change('ann', (player) => player.setAttribute(Attribute.LV, 12));
  // There are enough points now, but the talent before it has not been learned.
  expect(await ann.refused(Protocol.REQ_UP_SKILL, learn(0, spark))).toBe(Reason.BAD_REQUEST);
  // Each step names the present level and the next one, with 0 for a talent that is not learned
  // yet. The second talent is accepted only after the first has reached its fourth level.
  for (const [from, to] of [
    [0, root],
    [root, root + 1],
    [root + 1, root + 2],
    [root + 2, root + 3],
    [0, spark],
  ] as const) {
    await ann.ask(Protocol.REQ_UP_SKILL, learn(from, to), Protocol.RESP_UP_SKILL);
  }
  const { pveGridList } = await ann.ask(Protocol.REQ_FIGHT_SKILL_LIST, {}, Protocol.RESP_FIGHT_SKILL_LIST);
  expect(pveGridList).toHaveLength(2);
  const choose = (skillId: number) => ({ type: 1, grid: { gridId: pveGridList[1]?.gridId ?? 0n, skillId } });
  // The first talent has been learned but cannot be selected. It works without a place, as the
  // fights below show.
  expect(await ann.refused(Protocol.REQ_ALTER_GRID_SKILL, choose(root + 3))).toBe(Reason.NO_SKILL);
  const chosen = await ann.ask(Protocol.REQ_ALTER_GRID_SKILL, choose(spark), Protocol.RESP_ALTER_GRID_SKILL);
  expect(chosen).toMatchObject(choose(spark));
  const again = { type: 1, grid: { gridId: pveGridList[0]?.gridId ?? 0n, skillId: spark } };
  // A talent cannot take both places of the same set.
  expect(await ann.refused(Protocol.REQ_ALTER_GRID_SKILL, again)).toBe(Reason.SKILL_IN_USE);
  const raised = await ann.ask(Protocol.REQ_UP_SKILL, learn(spark, spark + 1), Protocol.RESP_UP_SKILL);
  // Level 12 gives 11 points, and six steps have been paid: five in the loop and this one.
  expect(raised.skillCount).toBe(5);

  const inFights = () => [1, 2].map((set) => talentsFor(world.playerOf('ann'), set).map(({ id }) => id));
  // The second talent was selected for set 1 only, and its place follows it to the new level. The
  // first talent is used in both sets.
  expect(inFights()).toEqual([[root + 3, spark + 1], [root + 3]]);
  const { skillCount } = await ann.ask(Protocol.REQ_RESET_SKILL, {}, Protocol.RESP_RESET_SKILL);
  expect(skillCount).toBe(11);
  // A reset returns all 11 points and also empties the selection.
  expect(inFights()).toEqual([[], []]);
});

test("the altar costs gold and stones, strengthens all dragons and cannot exceed the player's level", async () => {
  world.change('ann', (player) => void give(player, goodsOf('401041001,4')));
  // A copy is needed because the state is changed in place. Without it, the values before and
  // after would be the same object.
  const before = structuredClone(world.playerOf('ann').state);
  const { altarId, petAttList } = await ann.ask(Protocol.REQ_ALTAR_UP, {}, Protocol.RES_ALTAR_UP);
  expect(altarId).toBe(2);
  expect(petAttList.map(({ atk }) => atk)).toEqual(before.pets.map(({ attInfo }) => (attInfo?.atk ?? 0) + 17));
  const after = world.playerOf('ann');
  expect(after.attribute(Attribute.GOLD)).toBe((before.attributes[Attribute.GOLD] ?? 0) - 500);
  expect(after.attribute(Attribute.FORCE)).toBe((before.attributes[Attribute.FORCE] ?? 0) + 2 * 102);
  // The altar is at 2 now, and the player's level does not allow more.
  expect(await ann.refused(Protocol.REQ_ALTAR_UP, {})).toBe(Reason.LEVEL_TOO_LOW);
  world.change('ann', (player) => player.setAttribute(Attribute.LV, 5));
  await ann.ask(Protocol.REQ_ALTAR_UP, {}, Protocol.RES_ALTAR_UP);
  // The four stones were enough for two steps. This time the level is not the obstacle.
  expect(await ann.refused(Protocol.REQ_ALTAR_UP, {})).toBe(Reason.TOO_FEW_ITEMS);
});

describe('world bosses', () => {
  const [FIRST, SECOND] = [500211001, 500211002];

  // A challenge answers with the log of the fight. The boss's new state is asked for by the second
  // request, which ends the fight.
  const fight = async (client: TestClient) => {
    await client.ask(Protocol.REQ_BOSS_CHALLENGE, { bossId: FIRST }, Protocol.RES_TRUE_FIGHT_LOG_INFO);
    return client.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_BOSS_INFO);
  };

  test('appear at fixed hours, share damage between all players, and give rewards by rank afterwards', async () => {
    const ben = await world.enter('ben');
    for (const [name, atk] of [
      ['ann', 9000],
      ['ben', 900],
    ] as const) {
      world.change(name, ({ state }) => {
        // Ann is ten times as strong as ben, which settles their ranks. The high health lets the
        // dragons last through the fights.
        for (const pet of state.pets) Object.assign(pet.attInfo ?? {}, { atk, hp: 999_999 });
      });
    }
    const list = () => ann.ask(Protocol.REQ_BOSS_LISTINFO, {}, Protocol.RES_BOSS_LISTINFO);
    // `startTime` is the number of seconds until the bosses appear, here from nine o'clock to
    // noon.
    expect(await list()).toMatchObject({ startTime: 3 * 3600, bossList: [] });
    expect(await ann.refused(Protocol.REQ_BOSS_CHALLENGE, { bossId: FIRST })).toBe(Reason.RAID_OVER);

    world.pass(3 * HOUR + MINUTE);
    expect((await ann.next(Protocol.RES_CHAT_NOTICE)).notice?.configId).toBe(7);
    const fresh = await list();
    expect(fresh).toMatchObject({ startTime: 0, bossId: 0 });
    expect(fresh.bossList).toHaveLength(3);
    // This boss needs more progress on the map. The next test sets that progress first.
    expect(await ann.refused(Protocol.REQ_BOSS_CHALLENGE, { bossId: SECOND })).toBe(Reason.BEAST_TOO_FAR);

    const first = await fight(ann);
    // One of three challenges is used. The raid lasts an hour, of which one minute is over.
    expect(first).toMatchObject({ isFightEnd: true, rank: 1, num: 2, endTime: 59 * 60 });
    await fight(ann);
    const his = await fight(ben);
    const hers = await fight(ann);
    expect(his.damage).toBeGreaterThan(0);
    // `damage` is the sum of a player's fights, so ann's last answer covers all three of hers.
    // Together with ben's single fight it must explain all the health that the boss has lost.
    expect(hers.hp).toBe((fresh.bossList[0]?.hp ?? 0) - hers.damage - his.damage);
    expect(await ann.refused(Protocol.REQ_BOSS_CHALLENGE, { bossId: FIRST })).toBe(Reason.NO_CHALLENGES);
    const { rankList } = await ben.ask(Protocol.REQ_BOSS_RANK, { bossId: FIRST }, Protocol.RES_BOSS_RANK);
    expect(rankList.map(({ playerName }) => playerName)).toEqual(['ann', 'ben']);

    // 59 minutes after 12:01 the raid ends, and the rewards are sent by mail.
    world.pass(HOUR - MINUTE);
    const rewards = await Promise.all([ann, ben].map(async (one) => (await one.next(Protocol.RES_MAIL_INFO)).mailList));
    expect(rewards.map(([mail]) => mail?.goodsList.find(({ id }) => id === Attribute.GOLD)?.num)).toEqual([
      250_000n,
      200_000n,
    ]);
  });

  test('reward the player with the last hit, and each player can fight only one per day', async () => {
    world.clock.now = NOON;
    world.change('ann', (player) => {
      player.setAttribute(Attribute.MAP_MAX_ID, 1002);
      // Enough attack to kill the boss in a single fight.
      for (const pet of player.state.pets) Object.assign(pet.attInfo ?? {}, { atk: 99_999_999, hp: 99_999_999 });
    });
    // Forgets earlier messages, so that the mail below is one caused by this fight.
    ann.heard.length = 0;
    // Sent without waiting for the log, because the mail is expected before the client has ended
    // the fight.
    ann.send(Protocol.REQ_BOSS_CHALLENGE, { bossId: FIRST });
    expect((await ann.next(Protocol.RES_MAIL_INFO)).mailList[0]?.title).toBe('巨兽终结者');
    expect((await ann.ask(Protocol.REQ_TRUE_FIGHT_END, {}, Protocol.RES_BOSS_INFO)).hp).toBe(0);
    expect(await ann.refused(Protocol.REQ_BOSS_CHALLENGE, { bossId: FIRST })).toBe(Reason.BEAST_KILLED);
    // A later raid on the same day. The second boss is within reach now, so only the fight at noon
    // stands in the way.
    world.clock.now = NOON + 8 * HOUR;
    expect(await ann.refused(Protocol.REQ_BOSS_CHALLENGE, { bossId: SECOND })).toBe(Reason.OTHER_BEAST_TODAY);
    // No challenge is left for the second boss, although only one was used on the first.
    expect((await ann.ask(Protocol.REQ_BOSS_INFO, { bossId: SECOND }, Protocol.RES_BOSS_INFO)).num).toBe(0);
  });
});

test('a clan can be founded, joined under its conditions, left and dissolved', async () => {
  const ben = await world.enter('ben');
  const unlockClans = (player: Player) => player.setAttribute(Attribute.MAP_SCENE_MAX_ID, 10_023);
  // The answer depends on the player: a list of clans for those without one, the clan itself for
  // its members.
  const enter = [Protocol.REQ_CLANS_ENTER_INFO, { isNoCheck: false }] as const;
  expect(await ben.ask(...enter, Protocol.RES_CLANS_LIST)).toMatchObject({ joinTime: 0, clansInfoList: [] });
  // The space at the end is deliberate: the clan must be listed without it.
  const create = { clansName: '云海 ' };
  expect(await ann.refused(Protocol.REQ_CLANS_CREATE, create)).toBe(Reason.NOT_OPEN);
  world.change('ann', unlockClans);
  const founded = await ann.ask(Protocol.REQ_CLANS_CREATE, create, Protocol.RES_CLANS_ENTER_INFO);
  expect(founded).toMatchObject({ isCreate: true, job: 4, memberNum: 1 });
  // Founding the clan takes all the gems that ann has at the start.
  expect(world.playerOf('ann').attribute(Attribute.GEMS)).toBe(0);
  const { clansId } = founded;
  expect(await ben.refused(Protocol.REQ_CLANS_APPLY_JOIN, { clansId })).toBe(Reason.NOT_OPEN);
  world.change('ben', unlockClans);
  expect(await ben.refused(Protocol.REQ_CLANS_CREATE, create)).toBe(Reason.CLAN_NAME_TAKEN);

  const { clansInfoList } = await ben.ask(...enter, Protocol.RES_CLANS_LIST);
  expect(clansInfoList).toMatchObject([{ clansId, clansName: '云海', masterName: 'ann' }]);
  // Sets the lowest level for joining to 5, which ben does not have until his level is changed
  // below.
  world.change('ann', (player) => Object.assign(clanOf(player) ?? {}, { checkLv: 5 }));
  expect(await ben.refused(Protocol.REQ_CLANS_APPLY_JOIN, { clansId })).toBe(Reason.UNFIT_FOR_CLAN);
  world.change('ben', (player) => player.setAttribute(Attribute.LV, 5));
  const joined = await ben.ask(Protocol.REQ_CLANS_APPLY_JOIN, { clansId }, Protocol.RES_CLANS_ENTER_INFO);
  expect(joined).toMatchObject({ job: 1, memberNum: 2, isCreate: false });

  await ben.ask(Protocol.REQ_CLANS_QUIT, {}, Protocol.RESP_OPREATE_SUCCESS);
  // The clan still exists and ben still meets its condition. Only his recent departure keeps him
  // out.
  expect(await ben.refused(Protocol.REQ_CLANS_APPLY_JOIN, { clansId })).toBe(Reason.LEFT_CLAN_LATELY);
  // The founder cannot leave the clan, only dissolve it.
  expect(await ann.refused(Protocol.REQ_CLANS_QUIT, {})).toBe(Reason.NOT_ALLOWED);
  await ann.ask(Protocol.REQ_CLANS_DELETE, {}, Protocol.RESP_OPREATE_SUCCESS);
  // Ann gets the list again instead of a clan, so she is no longer a member, and the clan is gone
  // from the list.
  expect((await ann.ask(...enter, Protocol.RES_CLANS_LIST)).clansInfoList).toEqual([]);
});
