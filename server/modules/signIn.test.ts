/*
 * Tests the monthly sign-in and the midnight reset through a test client, with a clock that the
 * tests move themselves. Each test starts in a new world, two days before a month ends. look
 * requests the sign-in page and sign claims a day. In a month that the player has not seen yet,
 * look has to come first, because a claim then returns the page and no reward.
 */
import { beforeEach, expect, test } from 'vitest';
import { RoleAttributeType } from '../../src/core/enums/RoleAttributeType.ts';
import { Protocol } from '../../src/net/Protocol.ts';
import { Reason } from '../Refusal.ts';
import type { TestClient } from '../testClient.ts';
import { TestWorld } from '../testWorld.ts';

const DAY = 86_400_000;
const SIGN_IN = 10005;

let world: TestWorld;
let ann: TestClient;

beforeEach(async () => {
  // Months count from 0, so this is 30 January. Starting at noon keeps every added day well away
  // from midnight.
  world = await TestWorld.start(new Date(2027, 0, 30, 12).getTime());
  ann = await world.enter('ann');
});

const look = () =>
  ann.ask(Protocol.REQ_SINGLE_ACTIVITY_INFO, { activityId: SIGN_IN }, Protocol.RES_ACTIVITY_SIGN_UP_INFO);
const sign = () => ann.ask(Protocol.REQ_ACTIVITY_SIGN_UP, {}, Protocol.RES_ACTIVITY_SIGN_UP);

test("each sign-in claims the next day's reward, regardless of missed days, and each month starts again", async () => {
  expect(await look()).toMatchObject({ month: 1, signupDays: 0, isSign: 0 });
  expect(await sign()).toMatchObject({ sid: 1, signupDays: 1 });
  expect(await ann.refused(Protocol.REQ_ACTIVITY_SIGN_UP, {})).toBe(Reason.ALREADY_CLAIMED);
  world.clock.now += DAY;
  expect(await sign()).toMatchObject({ sid: 2, signupDays: 2 });
  // The second day counts as a login although ann entered only once.
  expect(world.playerOf('ann').state.loginDays).toBe(2);

  // The page still shows January, so the request returns February instead of a reward that the player has not seen.
  world.clock.now += DAY;
  const february = await ann.ask(Protocol.REQ_ACTIVITY_SIGN_UP, {}, Protocol.RES_ACTIVITY_SIGN_UP_INFO);
  expect(february).toMatchObject({ month: 2, signupDays: 0, isSign: 0 });
  // The sid runs on through the year: January has 31 rows, so 1 February is 32.
  expect(await sign()).toMatchObject({ sid: 32, signupDays: 1 });
  world.clock.now += 3 * DAY;
  // It is 4 February by now, but this is the second sign-in of the month, so it gets the row of
  // day 2.
  expect(await sign()).toMatchObject({ sid: 33, signupDays: 2 });

  world.clock.now += 365 * DAY;
  // This is 4 February 2028. The month is again 2, so only the year tells it apart from the one
  // with two sign-ins.
  expect(await look()).toMatchObject({ month: 2, signupDays: 0, isSign: 0, AddUpGotList: [] });
});

test.each([
  ['once', 1, 100],
  ['twice from VIP 1 on', 2, 200],
])("the second day's gems are paid %s", async (_, vip, gems) => {
  const { VIP, GEMS } = RoleAttributeType;
  world.change('ann', (player) => player.setAttribute(VIP, vip));
  await look();
  await sign();
  world.clock.now += DAY;
  // Read after the first claim, so that the difference holds the second day's gems alone.
  const before = world.playerOf('ann').attribute(GEMS);
  await sign();
  expect(world.playerOf('ann').attribute(GEMS) - before).toBe(gems);
});

test('midnight resets daily limits, also for players who send no requests', async () => {
  const { GEM_TO_GOLD_TIME } = RoleAttributeType;
  world.change('ann', (player) => player.setAttribute(GEM_TO_GOLD_TIME, 5));
  // Takes the message about the change to 5, so that the next one awaited is that of the reset.
  await ann.next(Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL);
  world.pass(DAY);
  const { playerAttributeList } = await ann.next(Protocol.RESP_PLAYER_ATTRIBUTE_EQUAL);
  expect(playerAttributeList.find(({ attType }) => attType === GEM_TO_GOLD_TIME)?.attValue).toBe(0n);
});
